import type { Clip } from '#engine/figures/clip';
import { at, ellipse, flat, type Svg, smooth, soft, stroke, vol } from '../../kit/draw';
import { clip } from '../../kit/figures/clips';
import type { Actor } from '../../kit/figures/figure-file';
import type { Look } from '../../kit/figures/look';
import type { Puppet } from '../../kit/figures/parts';
import { grounded } from '../../kit/figures/rig';
import { zombie } from '../../kit/figures/zombie';
import { topple } from './falls';

export type Clips = Readonly<Record<string, Clip>>;

/** A part that only some figures have, on a bone of its own. */
export interface Extra {
  readonly name: string;
  /** The bone that carries it; none for what stands on the ground. */
  readonly parent?: string;
  readonly x: number;
  readonly y: number;
  readonly svg: Svg;
  /** The part in front of which it is drawn; otherwise it is in front of all. Over 'nothing' it is behind all. */
  readonly over?: string;
  /** How it moves in clips that don't say anything else. */
  readonly track?: string;
}

/** Hidden, until a clip shows it. */
export const HIDDEN = '0 0 0 0 1 1 0';

/** The figure with more parts, which move in all of its clips. */
export function extended({ puppet, clips }: Actor, extras: readonly Extra[]): Actor {
  const parts = [...puppet.parts];
  for (const { name, parent, x, y, svg, over } of extras) {
    const place = over === undefined ? parts.length : parts.findIndex((part) => part.name === over) + 1;
    parts.splice(place, 0, { name, bone: name, parent, x, y, svg });
  }
  const own = clip<string>(1, Object.fromEntries(extras.map(({ name, track = '0 0' }) => [name, track]))).tracks;
  const moved = Object.entries(clips).map(([name, data]): [string, Clip] => [
    name,
    { ...data, tracks: { ...own, ...data.tracks } },
  ]);
  return { puppet: { ...puppet, parts }, clips: Object.fromEntries(moved) };
}

/** The figure drawn larger or smaller. */
export const sized = (figure: Puppet, scale: number): Puppet => ({
  hip: figure.hip * scale,
  parts: figure.parts.map((part) => ({
    ...part,
    x: part.x * scale,
    y: part.y * scale,
    svg: at([0, 0, scale], part.svg),
  })),
});

const cross = (x: number, y: number, r: number): Svg =>
  vol(ellipse(x, y, r), '#fff6cf', { line: 2.6, soft: 8, shade: 0.45 }) +
  stroke(`M${x - 9} ${y - 9}L${x + 9} ${y + 9}M${x + 9} ${y - 9}L${x - 9} ${y + 9}`, '#3a1a3e', 6);

/** Lies over the eyes of the fallen. */
const knockedOut: Extra = {
  name: 'crosses',
  parent: 'head',
  x: 0,
  y: 0,
  svg: cross(-37, -61, 20) + cross(7, -62, 21),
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
