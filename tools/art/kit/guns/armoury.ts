import { at, type Svg } from '../draw';
import type { Pictures, Piece } from '../sheet';
import type { Family } from './modules';
import { candy, cask, fox, tin, whirl } from './toys';
import { dragon, eel, frost, gold, thunder } from './wonders';

/** From the first to the last; each has five guns. */
const families: readonly Family[] = [tin, candy, cask, fox, whirl, eel, frost, dragon, thunder, gold];

/** Guns are drawn level and lie at a slant, on the diagonal of their picture. */
const SLANT = 35;
const RATIO = Math.tan((SLANT * Math.PI) / 180);

/** Where the hand lies on the diagonal: a little before the point around which the gun turns. */
const HAND = 0.58;
/** So far before the muzzle lies the corner: room for the muzzle itself, and for the first spark. */
const AHEAD = 9;

/**
 * Gun 1 to 50. Every five levels another family comes, and within one each step adds a part, so a merge always shows.
 * The muzzle lies in the upper left corner and the bore on the diagonal: turned around any other point of it,
 * the barrel still points straight away from there.
 */
function armoury(level: number): Piece {
  const { svg, muzzle } = families[Math.floor((level - 1) / 5)]!((level - 1) % 5);
  const w = 104 + level;
  const h = Math.round(w * RATIO);
  const scale = (HAND * Math.hypot(w, h) - AHEAD) / -muzzle;
  const drawing: Svg = svg.filter((part) => part !== false).join('');
  return {
    svg: at([0, 0, 1, SLANT], at([AHEAD, 0, scale], at([-muzzle, 24], drawing))),
    w,
    h,
    anchor: [0.5, 0.5],
    spill: 30,
  };
}

/** All of them as pictures: `gun/1` and so on. */
export const guns: Pictures = Object.fromEntries(
  Array.from({ length: families.length * 5 }, (_, i) => [`gun/${i + 1}`, armoury(i + 1)]),
);
