import type { Point } from '../shell/game-def';

/** The middle of the hamster's hole. */
export const hamsterPlace: Point = { x: 383, y: 1200 };
