import type { Clip } from '#engine/figures/clip';
import { at, bead, type Color, ellipse, flat, smooth, soft, stroke, vol } from '../kit/draw';
import { clip, clips } from '../kit/figures/clips';
import type { Actor } from '../kit/figures/figure-file';
import { type HeroLook, hero, heroes } from '../kit/figures/hero';
import type { PetBone } from '../kit/figures/parts';
import { puppet } from '../kit/figures/parts';
import { type PetLook, pet } from '../kit/figures/pet';
import { grounded } from '../kit/figures/rig';
import { zombie } from '../kit/figures/zombie';
import * as fx from '../kit/fx';
import type { Sheet } from '../kit/sheet';
import { enemies } from './enemies';
import { heroLooks, petLooks } from './friends';

/** What every enemy can do. A throw lets go at 700 ms, a long wind-up at 920. */
const strike = (ms: number): Clip => ({ ...clips.attack, ms, labels: [{ at: Math.round(ms * 0.48), name: 'hit' }] });

function enemy(name: keyof typeof enemies): Actor {
  const figure = zombie(enemies[name]);
  const walk = grounded(figure, clips.walk);
  return {
    puppet: figure,
    clips: {
      walk,
      attack: strike(1000),
      dead: clips.dead,
      walk_e: walk,
      attack_e: strike(1000),
      dead_2: { ...clips.dead, ms: 600 },
      attack_2: strike(1300),
      walkAttack: walk,
      jump: { ...walk, ms: 500 },
    },
  };
}

const strolling = grounded(hero(heroes.mika), { ...clips.walk, ms: 640 });
const steady = { idle: { ...clips.idle, tracks: { ...clips.idle.tracks } }, walk: strolling };
const someone = (look: HeroLook): Actor => ({ puppet: hero(look), clips: steady });

const petClips = {
  idle: clip<PetBone>(
    1200,
    { torso: '0 0, .5 0 0 1', head: '0 -2, .5 3', tail: '0 -8, .25 14, .5 -8, .75 14' },
    { loop: true },
  ),
  walk: clip<PetBone>(
    460,
    {
      torso: '0 0 0 0, .25 0 0 -4, .5 0 0 0, .75 0 0 -4',
      head: '0 4, .5 -4',
      tail: '0 -10, .5 18',
      legBL: '0 30, .5 -30',
      legFR: '0 30, .5 -30',
      legBR: '0 -30, .5 30',
      legFL: '0 -30, .5 30',
    },
    { loop: true },
  ),
  attack: clip<PetBone>(500, { torso: '0 0, .3 12 -8, .5 -14 18, 1 0', head: '0 0, .3 -16, .5 20, 1 0' }),
  show: clip<PetBone>(1500, { torso: '0 0 0 40, .6 0 0 -10, 1 0' }),
};
const friend = (look: PetLook): Actor => ({ puppet: pet(look), clips: petClips });

/** One drawing that grows, turns or fades. */
const effect = (svg: string, ms: number, track: string): Actor => ({
  puppet: puppet(0, [{ bone: 'torso', parent: 'hip', x: 0, y: 0, svg }]),
  clips: { play: clip(ms, { torso: track }) },
});

const balloon =
  stroke('M-26 -52L-12 0M26 -52L12 0', '#8a5a3a', 3) +
  vol(smooth('0 -150, 44 -136, 56 -96, 32 -58, 0 -46, -32 -58, -56 -96, -44 -136'), '#f4493f', {
    soft: 12,
    inside: stroke('M0 -160V-40', '#ffe9c2', 20),
  }) +
  vol(smooth('-22 -6 .2, 22 -6 .2, 17 24 .2, -17 24 .2'), '#c98f57', { soft: 6 }) +
  bead(0, -8, 9, '#ffd23f');

const ringOf = (color: Color): string =>
  soft(0, 0, 60, 26, color, 0.5) +
  stroke(ellipse(0, 0, 52, 22), color, 6) +
  stroke(ellipse(0, 0, 40, 16), '#ffffff', 2.5);

const burst = '0 0 0 0 .3 .3 1, .3 10 0 0 1.1 1.1 1, 1 20 0 0 1.5 1.5 0';

const crowd = Object.fromEntries(Object.keys(enemies).map((name) => [name, enemy(name as keyof typeof enemies)]));

export default {
  figures: {
    ...crowd,
    ...Object.fromEntries(Object.entries(heroLooks).map(([name, look]) => [name, someone(look)])),
    ...Object.fromEntries(Object.entries(petLooks).map(([name, look]) => [name, friend(look)])),
    win_boss: { puppet: zombie(enemies['scrap-king']), clips: { play: clips.dead } },
    loss_boss: { puppet: zombie(enemies['scrap-king']), clips: { play: clips.attack } },
    reqiqiu: {
      puppet: puppet(0, [{ bone: 'torso', parent: 'hip', x: 0, y: 0, svg: balloon }]),
      clips: { idle: clip(2600, { torso: '0 -4, .5 4' }, { loop: true }) },
    },
    a04_dj_xrz: effect(fx.hit(), 240, burst),
    d01_baozha: effect(fx.hit('#ffb52e'), 420, burst),
    d02_baozha: effect(at(0, 0, 1.6, fx.hit('#ff6a2a')), 500, burst),
    b04_dj_dzh: effect(fx.puff(), 420, burst),
    js01_jssb_zhada: effect(at(0, 0, 1.4, fx.flash()), 500, burst),
    jbhc: effect(fx.hit('#ffd23f'), 400, burst),
    jbhc_blue: effect(fx.hit('#58c8ff'), 400, burst),
    c04_bullet: effect(ringOf('#f4493f'), 900, '0 0 0 0 .4 .4 1, .8 0 0 0 1 1 1, 1 0 0 0 1.1 1.1 0'),
    c04_bullet_red: effect(ringOf('#ff2a2a'), 700, '0 0 0 0 .4 .4 1, .8 0 0 0 1 1 1, 1 0 0 0 1.1 1.1 0'),
    a03_zd_dl: effect(fx.shot(70), 600, '0 0 -60 0, 1 0 60 0'),
    kuangbao_icon: effect(flat(smooth('0 -30, 24 12, -24 12'), '#f4493f'), 700, burst),
  },
  scale: 1.2,
} satisfies Sheet;
