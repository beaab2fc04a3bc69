import type { Point } from '../shell/game-def';

// How large everybody is, and where shots leave. Rules go by these, and figures are drawn to them.

interface Size {
  readonly wide: number;
  readonly high: number;
}

const size = (wide: number, high: number): Size => ({ wide, high });

/** The board shows zombies smaller than they are drawn. */
export const ZOMBIE_SCALE = 0.75;

/** By the names of their figures. */
export const zombieSizes: Readonly<Record<string, Size>> = {
  sleeper: size(206, 308),
  jogger: size(188, 298),
  farmer: size(186, 314),
  chef: size(186, 340),
  swimmer: size(180, 288),
  punk: size(176, 318),
  courier: size(196, 316),
  diver: size(190, 294),
  rival: size(186, 340),
  angler: size(206, 298),
  beekeeper: size(208, 300),
  streamer: size(208, 316),
};

/** The middle of the hamster's hole. */
export const hamsterPlace: Point = { x: 383, y: 1200 };

/** Counted from the foot of a plant that looks to the left, by the number of its figure. */
const muzzles: readonly (readonly [x: number, y: number])[] = [
  [-37, -18],
  [-41, -33],
  [-44, -35],
  [-46, -36],
  [-43, -28],
  [-46, -38],
  [-49, -41],
  [-50, -43],
  [-48, -17],
  [-55, -31],
  [-60, -34],
  [-63, -35],
  [-34, -21],
  [-41, -36],
  [-45, -40],
  [-48, -41],
];

export function muzzleOf(level: number): Point {
  const [x, y] = muzzles[(level - 1) % muzzles.length]!;
  return { x, y };
}
