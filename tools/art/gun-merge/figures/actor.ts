import type { Clip } from '#engine/figures/clip';
import { ellipse, flat, smooth, soft, stroke, vol } from '../../kit/draw';
import { cross, type Extra, extended, HIDDEN } from '../../kit/figures/extras';
import type { Actor } from '../../kit/figures/figure-file';
import type { Look } from '../../kit/figures/look';
import { grounded } from '../../kit/figures/rig';
import { zombie } from '../../kit/figures/zombie';
import { topple } from './falls';

export type Clips = Readonly<Record<string, Clip>>;

/** Lies over the eyes of the fallen. */
const knockedOut: Extra = {
  name: 'crosses',
  parent: 'head',
  x: 0,
  y: 0,
  svg: cross(-37, -61, 20, 9) + cross(7, -62, 21, 9),
  over: 'head',
  track: HIDDEN,
};

/** It leaves its owner for good, and rather gladly. */
const soul: Extra = {
  name: 'soul',
  x: 20,
  y: -40,
  svg:
    soft(0, -16, 40, 42, '#ffffff', 0.55) +
    stroke(ellipse(0, -52, 15, 5), '#ffd23f', 4) +
    flat(
      smooth('16 -18 .3, 34 -34 .1, 44 -22, 38 -8, 20 -6 .3') +
        smooth('-16 -18 .3, -34 -34 .1, -44 -22, -38 -8, -20 -6 .3'),
      '#ffffff',
    ) +
    vol('0 -42, 20 -30, 20 -6, 24 12 .1, 8 6, 0 14 .1, -9 6, -22 12 .1, -20 -8, -20 -30', '#f4f8ff', {
      soft: 5,
      line: 2,
      ink: '#8a9ad0',
    }) +
    flat(ellipse(-9, -22, 3, 5) + ellipse(5, -22, 3, 5), '#4a3a6a') +
    stroke('M-7 -12Q-2 -7 3 -12', '#4a3a6a', 2.6),
  track: HIDDEN,
};

/** An enemy: how it looks, how it moves, and what else it has. All can fall, most of them over backwards. */
export function enemy(look: Look, moves: Clips, extras: readonly Extra[] = []): Actor {
  const puppet = zombie(look);
  const clips = Object.entries({ ...moves, dead: moves.dead ?? topple }).map(([name, data]): [string, Clip] => [
    name,
    data.tracks.hip ? data : grounded(puppet, data),
  ]);
  return extended({ puppet, clips: Object.fromEntries(clips) }, [knockedOut, soul, ...extras]);
}
