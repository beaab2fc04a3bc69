/*
 * Builds a whole `Look` from one seed: the same seed gives the same zombie as long as the code and
 * its lists stay the same. All choices draw from a single stream of random numbers, in the order
 * in which they are written. Adding, removing or moving a draw therefore changes what comes after
 * it, and a longer or reordered list changes what is picked from it.
 */
import { type Random, seeded } from '#engine/seams/random';
import type { Color } from '../draw';
import type { Look, Wear } from './look';
import { PRINTS } from './prints';
import * as wear from './wear';

const SKINS: Color[] = ['#74b4cc', '#b79ae4', '#92a8ee', '#6fc4b4', '#c89ad6', '#7cc0e4', '#d6a0b8', '#a3b3d6'];
const CLOTH: Color[] = [
  '#f2603c',
  '#f7b52c',
  '#3d8fe0',
  '#58b548',
  '#e8488a',
  '#7a5fd0',
  '#2fa7a0',
  '#f5f0ff',
  '#c9553f',
];
const TROUSERS: Color[] = ['#3d6fc4', '#54506e', '#8a5a3a', '#4a8a7a', '#6b5b8c', '#c9a86a'];
const HAIR: Color[] = ['#5a3a4a', '#7a4a2c', '#e0a33a', '#3d4a7a', '#c9553f', '#d9d3e8'];
const IRIS: Color[] = ['#e8702a', '#5ab52f', '#d4409a', '#3f8ad8', '#f0a020', '#c93a3a'];

/**
 * Needs numbers from 0 up to but not including 1: with six entries 0.99 gives index 5, while 1
 * would fall off the end. An empty list gives undefined in spite of the type.
 */
const picker =
  (random: Random) =>
  <T>(list: readonly T[]): T =>
    list[Math.floor(random() * list.length)]!;

/** A zombie from dice, for far rows and as a source of ideas. The named cast is picked by hand. */
export function stranger(seed: number): Look {
  const random = seeded(seed * 7919 + 13);
  const pick = picker(random);
  const color = pick(CLOTH);
  // Leaves out the first colour, so that prints and trims stand out from the cloth.
  const second = pick(CLOTH.filter((other) => other !== color));
  const hair = pick(HAIR);
  // Functions, so that only the chosen headgear is drawn, and only when `wear` is called.
  const heads: (() => Wear)[] = [
    () => ({ hat: wear.beanie(color, second) }),
    () => ({ hat: wear.cap(color, second) }),
    () => ({ hair: wear.bob(hair) }),
    () => ({ hair: wear.curls(hair) }),
    () => ({ hair: wear.sides(hair) }),
    () => ({ hair: wear.bun(hair) }),
    () => ({ hair: wear.tuft(hair) }),
    () => ({ hair: wear.tuft(hair), hat: wear.headband(color, '#ffffff') }),
    () => ({ hat: wear.toast() }),
    () => ({ hat: wear.mushroomCap(color) }),
    () => ({ hair: wear.mohawk(second) }),
    () => ({ hat: wear.nightcap(color, '#ffe27a') }),
  ];
  // One number for three features, so that no face gets two of them: below 0.14 a moustache, from
  // 0.74 to 0.86 glasses, above that a beard, and nothing for the 60 percent in between.
  const face = random();
  const print = pick(Object.values(PRINTS));
  return {
    skin: pick(SKINS),
    shape: pick(['round', 'long', 'wide', 'pear', 'egg'] as const),
    nose: pick(['snub', 'long', 'flat', 'hook'] as const),
    mouth: pick(['gape', 'tusks', 'comb', 'buck', 'tongue', 'bite'] as const),
    marks: [pick(['stitch', 'moss', 'plaster', 'freckles', 'bruise'] as const)],
    browTilt: random() * 7 - 2,
    eyes: {
      big: 16 + random() * 5,
      small: 13 + random() * 6,
      lid: pick([
        [0.1, 0.08],
        [0.3, 0.2],
        [0.36, 0.28],
        [0.6, 0.5],
      ]),
      tilt: [-random() * 0.3, random() * 0.3],
      iris: pick(IRIS),
      near: random() < 0.08 ? 'button' : 'open',
      far: random() < 0.08 ? 'shut' : 'open',
    },
    ...(face < 0.14 && { face: wear.moustache(hair) }),
    ...(face > 0.74 && face < 0.86 && { face: wear.glasses(second) }),
    ...(face > 0.86 && { beard: wear.beard(hair) }),
    top: { color, bare: random() < 0.25, inside: print(second) },
    legs: { color: pick(TROUSERS), short: random() < 0.35 },
    ...(random() > 0.12 && { shoes: pick(CLOTH) }),
    ...(random() < 0.25 && { cuff: second }),
    w: 26 + random() * 11,
    h: 58 + random() * 8,
    belly: random() * 12,
    armR: 10 + random() * 3,
    wear: pick(heads),
  };
}
