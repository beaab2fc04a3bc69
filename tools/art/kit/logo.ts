/*
 * Composes two logos as SVG text by joining drawn parts, where a later part lies over an earlier
 * one. That order is the only depth there is: heads go in before the board or the words they look
 * over, and hands come after them, so that the figures seem to hold on. Skins and heads come from
 * the same cast, which keeps hands and faces matched.
 */
import { flame } from './details';
import { at, bead, type Color, poly, rrect, type Svg, soft, stroke, vol } from './draw';
import { hand } from './figures/body';
import { cast } from './figures/cast';
import { hero, heroes } from './figures/hero';
import type { Look } from './figures/look';
import { pet, pets } from './figures/pet';
import { zombie } from './figures/zombie';
import { helpers } from './plants/helpers';
import { headOf } from './scene';
import { INK } from './ui/ink';
import { lettering } from './ui/lettering';

// Logos, their middle at (0, 0).

const guest = (look: Look): Svg => headOf(zombie({ ...look, turn: 0.1 }));

/** A wooden toy box with zombies and plants in it, its name across the front. About 560 x 470. */
export function boxLogo(): Svg {
  const grain = stroke('M-300 -8H300M-300 46H300M-300 100H300M-300 154H300', '#a85f2a', 4);
  const front = vol('-240 -42 .1, 240 -42 .1, 222 150 .2, -222 150 .2', '#e08a3c', {
    soft: 12,
    ink: INK,
    line: 6,
    inside: grain + stroke('M-120 20h70M60 76h90M-40 128h50', '#b9743a', 4),
  });
  // A plate 40 wide, centred on its point. At (206, 120) it spans 186 to 226, close to where the
  // slanting side of the front runs at that height, near 225.
  const corner = (x: number, y: number): Svg =>
    vol(rrect(x - 20, y - 20, 40, 40, 9), '#ffc42e', { soft: 5, ink: INK, line: 3.4 }) +
    bead(x, y, 5, '#a86a12', { line: 0 });
  // The outer heads come first and lean outward; the boss comes last and lies over his neighbours
  // where they meet.
  const crowd =
    at([-158, -70, 0.92, -10], guest(cast.diver)) +
    at([160, -70, 0.92, 10], guest(cast.sleeper)) +
    at([-82, -86, 0.98, -5], guest(cast.farmer)) +
    at([86, -84, 0.98, 5], headOf(hero(heroes.mika))) +
    at([4, -74, 1.02], guest(cast.boss));
  // Each hand takes its skin from a zombie in the crowd and sits near its owner's x. The hands are
  // joined after the front, whose upper edge is at -42, or the board would hide them.
  const fingers: [number, Color][] = [
    [-150, cast.diver.skin],
    [-36, cast.farmer.skin],
    [44, cast.boss.skin],
    [140, cast.sleeper.skin],
  ];
  const colors: Color[] = ['#7fd44a', '#58c4d8', '#ff7a4a', '#ffb31f', '#e070d8'];
  return (
    soft(0, 160, 270, 34, '#1b0b35', 0.5) +
    vol(poly('-236 -40, -214 -92 |'), '#7a3d1c', { soft: 8, ink: INK, line: 5 }) +
    crowd +
    at([-196, -24, 0.62, -16], helpers.trumpet(3)) +
    at([206, -20, 0.74, 10], headOf(pet(pets.fox))) +
    front +
    corner(-206, 120) +
    corner(206, 120) +
    fingers.map(([x, skin]) => at([x, -46, 0.8], hand(skin))).join('') +
    lettering(0, 52, '僵尸玩具盒', 108, { rim: 0.1, bend: 12, turn: 6, gap: 1, colors })
  );
}

/** Cold zombie colours above, fire below; a zombie holds on to the upper word. About 480 x 340. */
export const gunLogo = (): Svg =>
  at([146, -104, 0.82, 12], guest(cast.punk)) +
  flame(196, 66, 2.3, 22) +
  flame(-150, 96, 2, -58) +
  lettering(-30, -72, '尸潮', 160, { colors: ['#7fd44a', '#46bfae'], rim: 0.12, bend: 0, turn: 6 }) +
  lettering(14, 76, '火线', 172, { colors: ['#ff5f2a', '#ffa91f'], rim: 0.12, bend: 10, turn: 5 }) +
  at([112, -138, 0.84, -8], hand(cast.punk.skin));
