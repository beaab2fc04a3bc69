import type { Clip } from '#engine/figures/clip';
import { type Color, flat, rrect, soft, star, stroke } from '../../kit/draw';
import { clip } from '../../kit/figures/clips';
import type { Actor } from '../../kit/figures/figure-file';
import { heroes as cast, type HeroLook, hero } from '../../kit/figures/hero';
import type { OnTorso } from '../../kit/figures/look';
import { neckline } from '../../kit/figures/prints';
import { but, run } from './moves';

/** Height of the neck above the ground: the game turns the head there. */
const NECK = 100;

/** Both hands meet where the game hangs the gun, and stay there: it sways with the chest as they do. */
const hold = { armF: '0 -6', foreF: '0 79', armB: '0 -48', foreB: '0 110' };

const idle = clip(
  1500,
  {
    ...hold,
    hip: '0 0 0 0, .5 0 0 1.6',
    torso: '0 0, .5 -2',
    head: '.1 1, .6 -1',
    legB: '0 16',
    footB: '0 -16',
    legF: '0 -14',
    footF: '0 14',
  },
  { loop: true },
);

const walk: Clip = but(run(560), {
  ...hold,
  torso: '0 -5, .25 -3, .5 -5, .75 -3',
  head: '.06 4, .31 1, .56 4, .81 1',
});

/** Without a gun: the game gives him one. */
function someone(look: HeroLook): Actor {
  const figure = hero({ ...look, h: 41 });
  const parts = figure.parts.map((part) => (part.name === 'head' ? { ...part, x: 0, y: 61 - NECK } : part));
  return { puppet: { ...figure, parts }, clips: { idle, walk } };
}

const coat =
  (edge: Color, shirt: Color): OnTorso =>
  (_w, h, f) =>
    neckline(f, h, shirt) + stroke(`M${f} ${-h * 0.3}V10`, edge, 3);

const knots: OnTorso = (_w, h, f) =>
  stroke(`M${f} ${-h}V10`, '#ffd042', 4) +
  [0.7, 0.4].map((k) => stroke(`M${f - 9} ${-h * k}H${f + 9}`, '#ffd042', 4)).join('');

const glowingStar: OnTorso = (_w, h, f) =>
  soft(f, -h * 0.5, 20, 20, '#ffe66a', 1) +
  flat(star(5, 11, 5, f, -h * 0.5), '#ffb51f') +
  flat(rrect(-60, -8, 120, 20), '#a35cf0');

const looks = {
  'hero-orange': cast.mika,
  'hero-violet': cast.lin,
  'hero-helmet': cast.bo,
  'hero-doctor': {
    style: 'wild',
    hair: '#f4f4ff',
    brow: '#b8b8d8',
    skin: '#ffcfa3',
    iris: '#3d8fe0',
    top: { color: '#fbfbff', inside: coat('#c0c4e0', '#58b548') },
    legs: { color: '#7a5a3a' },
    glove: '#58b548',
    scarf: '#3d8fe0',
    shoes: '#5a3a2a',
  },
  'hero-kungfu': {
    style: 'buns',
    hair: '#2f2350',
    brow: '#2f2350',
    skin: '#ffd9b8',
    iris: '#c93a3a',
    top: { color: '#f4493f', inside: knots },
    legs: { color: '#3a2a55' },
    glove: '#ffe0c0',
    scarf: '#ffd042',
    shoes: '#2a1f3a',
    sole: '#ffffff',
  },
  'hero-space': {
    style: 'antennas',
    hair: '#58c8f0',
    brow: '#2a7ab0',
    skin: '#ffd9c0',
    iris: '#a35cf0',
    w: 28,
    top: { color: '#eef2ff', inside: glowingStar },
    legs: { color: '#dfe4fa' },
    glove: '#a35cf0',
    scarf: '#a35cf0',
    shoes: '#a35cf0',
    sole: '#5a3a9a',
  },
} satisfies Record<string, HeroLook>;
type Name = keyof typeof looks;

const each = <T>(make: (look: HeroLook) => T): Record<Name, T> =>
  Object.fromEntries(Object.entries(looks).map(([name, look]) => [name, make(look)])) as Record<Name, T>;

/** By the names of the table, in its order. */
export const heroes = each(someone);

/** The head of a hero that was just hit. It takes the place of the other one. */
export const hurtHeads = each(
  (look) => someone({ ...look, hurts: true }).puppet.parts.find(({ name }) => name === 'head')!.svg,
);
