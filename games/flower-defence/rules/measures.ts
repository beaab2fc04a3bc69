import type { Point } from '../shell/game-def';

// How large figures are, and where shots leave. Rules go by these, and figures are drawn to them.

/** The board shows zombies smaller than they are. */
export const ZOMBIE_SCALE = 0.75;

/** They are drawn large, for their posters. On the path one sees the plants behind them. */
export const ZOMBIE_FIGURE = 0.66;

/** Their bodies are all alike. Hats, and what they carry, stick out and can't be hit. */
export const zombieSize = { wide: 193 * ZOMBIE_FIGURE, high: 309 * ZOMBIE_FIGURE } as const;

/** The middle of the hamster's hole. */
export const hamsterPlace: Point = { x: 383, y: 1200 };

/** Counted from the foot of a plant that looks to the left. Each family has four levels, and grows. */
const muzzles: readonly Point[] = [
  { x: -39, y: -21 },
  { x: -44, y: -35 },
  { x: -46, y: -38 },
  { x: -48, y: -39 },
];

export const muzzleOf = (level: number): Point => muzzles[(level - 1) % muzzles.length]!;
