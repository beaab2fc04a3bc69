import type { Timeline } from '../time/play-head';

/**
 * How a bone stands at one moment (`at` runs from 0 to 1 over the clip): turned clockwise by degrees, shifted,
 * stretched along its own axes, and how solid its pictures are. What is left out is as the rig has it.
 */
export type Key = readonly [
  at: number,
  degrees: number,
  dx?: number,
  dy?: number,
  stretchX?: number,
  stretchY?: number,
  alpha?: number,
];

/** One movement of a figure: keys by the name of the bone. */
export interface Clip extends Timeline {
  readonly tracks: Readonly<Record<string, readonly Key[]>>;
}
