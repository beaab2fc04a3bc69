/*
 * Two small scenes for the end of a boss fight are put together here from shared drawings. The
 * flag and the cloth serve both puppets, with the cloth hung on the pole at the same offset, so a
 * change to either shows in victory and in defeat. The winning scene adds the beaten boss, a glint
 * and eight papers; bones and tracks of the papers come from the same function, which keeps their
 * names matched.
 */
import { at, type Color, cord, ellipse, flat, rrect, type Svg, spark, vol } from '../../kit/draw';
import { clip } from '../../kit/figures/clips';
import type { Actor } from '../../kit/figures/figure-file';
import { puppet } from '../../kit/figures/parts';
import { frame } from '../../kit/figures/rig';
import { bosses } from './bosses';
import { but } from './moves';

const boss = bosses['scrap-king'];
const calm = but(boss.clips.dead!, { armF: '0 28', foreF: '0 40' });
/**
 * A new object with a filtered list, so the boss's own puppet keeps its club.
 */
const unarmed = { ...boss.puppet, parts: boss.puppet.parts.filter(({ name }) => name !== 'club') };
/**
 * The pose is flattened into one picture here, so the track of the bone 'boss' squeezes him as a
 * whole and his own limbs stay still.
 */
const fallen: Svg = at([-86, -6, 0.78], frame(unarmed, calm, 1));

const flag: Svg = cord('M0 0V-150', '#e8b67c', 7, '#3a1a2e', 13) + vol(ellipse(0, -156, 8), '#ffd23f', { soft: 3 });

const cloth: Svg = vol('0 0 .2, 36 -10, 70 4, 104 -8 .2, 98 28, 104 62 .2, 70 70, 36 58, 0 66 .2', '#3f9af2', {
  soft: 9,
  inside: flat('M52 10L59 24L75 26L63 36L67 52L52 44L38 52L41 36L30 26L45 24Z', '#ffffff'),
});

const SHEETS: readonly Color[] = [
  '#ffd23f',
  '#58c8ff',
  '#ff6ab0',
  '#7ee04a',
  '#a35cf0',
  '#ff8a2a',
  '#ffffff',
  '#ff5a4a',
];

/** One piece of coloured paper that falls for ever. */
const paper = (i: number): readonly [name: string, x: number, svg: Svg, track: string] => {
  // A fraction below 1 that spreads the starts: i = 3 gives 1.11 % 1 = 0.11. The latest is i = 5
  // with 0.85, whose fall runs from 0.255 to 0.915, so its last key still lies inside the round.
  const start = (i * 0.37) % 1;
  const side = i % 2 ? 14 : -14;
  // Two rounds of keys would be needed for a start in mid-air: it begins its fall at its own time instead.
  const fall = `0 0 0 0 1 1 0, ${start * 0.3} 0 0 0 1 1 0, ${start * 0.3 + 0.04} 40 0 10 1 1 1, ${start * 0.3 + 0.22} 160 ${side} 90 1 -1, ${start * 0.3 + 0.4} 250 ${-side} 180 1 1, ${start * 0.3 + 0.58} 340 ${side} 262 1 -1 1, ${start * 0.3 + 0.66} 380 0 290 1 1 0`;
  return [`paper${i}`, -190 + i * 54, flat(rrect(-8, -5, 16, 10, 2), SHEETS[i % SHEETS.length]!), fall];
};

/** The flag of the winner stands on the king of scrap. */
const won: Actor = {
  puppet: puppet<string>(0, [
    { bone: 'pole', x: 6, y: -66, svg: flag },
    { bone: 'cloth', parent: 'pole', x: 4, y: -140, svg: cloth },
    { bone: 'boss', x: 0, y: 0, svg: fallen },
    { bone: 'glint', x: -96, y: -150, svg: spark(0, 0, 20, '#fff2a0') },
    ...Array.from({ length: 8 }, (_, i) => {
      const [bone, x, svg] = paper(i);
      return { bone, x, y: -290, svg };
    }),
  ]),
  clips: {
    play: clip<string>(
      3000,
      {
        boss: '0 0 0 0 1 1, .25 0 0 0 1.02 .97, .5 0 0 0 1 1, .75 0 0 0 1.02 .97',
        pole: '0 -4, .5 3',
        cloth:
          '0 0 0 0 1 1, .12 -3 0 0 .95 1.03, .25 0 0 0 1 1, .37 -3 0 0 .95 1.03, .5 0 0 0 1 1, .62 -3 0 0 .95 1.03, .75 0 0 0 1 1, .87 -3 0 0 .95 1.03',
        glint: '0 0 0 0 0 0, .1 40 0 0 1 1, .2 80 0 0 0 0, .5 0 190 20 0 0, .6 40 190 20 1 1, .7 80 190 20 0 0',
        ...Object.fromEntries(Array.from({ length: 8 }, (_, i) => [paper(i)[0], paper(i)[3]])),
      },
      { loop: true },
    ),
  },
};

/** The flag lies on the ground. */
const lost: Actor = {
  puppet: puppet<string>(0, [
    { bone: 'pole', x: 60, y: -10, svg: flag },
    { bone: 'cloth', parent: 'pole', x: 4, y: -140, svg: cloth },
  ]),
  clips: { play: clip<string>(900, { pole: '0 -10, .5 -84, .62 -74, .74 -84, 1 -84', cloth: '0 0, .5 30, 1 4' }) },
};

export const results = { win_boss: won, loss_boss: lost };
