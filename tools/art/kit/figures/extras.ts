import type { Clip } from '#engine/figures/clip';
import type { RigPoint } from '#engine/figures/rig';
import { at, ellipse, type Svg, stroke, vol } from '../draw';
import { clip } from './clips';
import type { Actor } from './figure-file';
import type { Puppet } from './parts';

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

/** Lies over an eye of the fallen. */
export const cross = (x: number, y: number, r: number, arm: number): Svg =>
  vol(ellipse(x, y, r), '#fff6cf', { line: 2.6, soft: 8, shade: 0.45 }) +
  stroke(`M${x - arm} ${y - arm}L${x + arm} ${y + arm}M${x + arm} ${y - arm}L${x - arm} ${y + arm}`, '#3a1a3e', 6);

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

/** Its points, as far from their joints. */
export const sizedPoints = (points: Readonly<Record<string, RigPoint>>, scale: number): Record<string, RigPoint> =>
  Object.fromEntries(
    Object.entries(points).map(([name, { bone, x, y }]) => [
      name,
      { bone, x: Math.round(x * scale), y: Math.round(y * scale) },
    ]),
  );
