import { Matrix, type PointData } from 'pixi.js';
import type { Clip, Key } from './clip';
import type { Rig } from './rig';

/** Degrees, shift, stretch, alpha: what a key says after its time. */
const VALUES = 6;
const AT_REST = [0, 0, 0, 1, 1, 1] as const;
const RADIANS = Math.PI / 180;

/** Where all bones of a rig stand. It is worked out from a clip and a time, and needs no display nodes. */
export class Pose {
  /** One for each bone, in the figure's own space. */
  readonly places: readonly Matrix[];
  private readonly parents: readonly (Matrix | undefined)[];
  private readonly names: ReadonlyMap<string, number>;
  private readonly tracks: (readonly Key[] | undefined)[];
  private readonly values: Float64Array;
  /** How the bones stood when the clip was changed. */
  private readonly before: Float64Array;

  constructor(private readonly rig: Rig) {
    this.names = new Map(rig.bones.map(({ name }, index) => [name, index]));
    this.places = rig.bones.map(() => new Matrix());
    this.parents = rig.bones.map(({ parent }) => (parent === undefined ? undefined : this.placeOf(parent)));
    this.tracks = rig.bones.map(() => undefined);
    this.values = Float64Array.from(rig.bones.flatMap(() => AT_REST));
    this.before = this.values.slice();
  }

  /** From now on the bones follow this clip; the way they stand now is kept to blend from. */
  follow(clip: Clip | undefined): void {
    this.before.set(this.values);
    const { bones } = this.rig;
    for (let i = 0; i < bones.length; i++) this.tracks[i] = clip?.tracks[bones[i]!.name];
  }

  /** `time` runs from 0 to 1 over the clip, `share` from 0 (as it stood before the clip) to 1 (all the clip's). */
  set(time: number, loop: boolean, share = 1): void {
    const { values, before } = this;
    const { bones } = this.rig;
    for (let bone = 0; bone < bones.length; bone++) {
      const first = bone * VALUES;
      readTrack(this.tracks[bone], time, loop, values, first);
      if (share < 1) {
        for (let i = first; i < first + VALUES; i++) values[i] = before[i]! + (values[i]! - before[i]!) * share;
      }
      this.place(bone, first);
    }
  }

  alphaOf(bone: number): number {
    return this.values[bone * VALUES + 5]!;
  }

  indexOf(bone: string): number {
    const index = this.names.get(bone);
    if (index === undefined) throw new Error(`No bone is called ${bone}`);
    return index;
  }

  placeOf(bone: string): Matrix {
    return this.places[this.indexOf(bone)]!;
  }

  /** A point of the rig, such as the muzzle, in the figure's own space. */
  point<P extends PointData>(name: string, out: P): P {
    const point = this.rig.points?.[name];
    if (point) return this.placeOf(point.bone).apply(point, out);
    out.x = 0;
    out.y = 0;
    return out;
  }

  private place(bone: number, first: number): void {
    const { values } = this;
    const { x, y } = this.rig.bones[bone]!;
    const angle = values[first]! * RADIANS;
    const cos = Math.cos(angle);
    const sin = Math.sin(angle);
    const wide = values[first + 3]!;
    const high = values[first + 4]!;
    const place = this.places[bone]!;
    place.set(cos * wide, sin * wide, -sin * high, cos * high, x + values[first + 1]!, y + values[first + 2]!);
    const parent = this.parents[bone];
    if (parent) place.prepend(parent);
  }
}

/** Writes what a track says at a time; without one the bone stands as the rig has it. */
export function readTrack(
  track: readonly Key[] | undefined,
  time: number,
  loop: boolean,
  out: Float64Array | number[],
  first: number,
): void {
  if (!track || track.length === 0) {
    for (let i = 0; i < VALUES; i++) out[first + i] = AT_REST[i]!;
    return;
  }
  const last = track.length - 1;
  let after = 0;
  while (after <= last && track[after]![0] <= time) after++;
  // Before the first key and behind the last a loop goes round, and everything else stands still.
  const from = track[after > 0 ? after - 1 : loop ? last : 0]!;
  const to = track[after <= last ? after : loop ? 0 : last]!;
  const start = after > 0 ? from[0] : from[0] - 1;
  const end = after <= last ? to[0] : to[0] + 1;
  const way = from === to ? 0 : (time - start) / (end - start);
  const soft = way * way * (3 - 2 * way);
  for (let i = 0; i < VALUES; i++) {
    const rest = AT_REST[i]!;
    const a = from[i + 1] ?? rest;
    out[first + i] = a + ((to[i + 1] ?? rest) - a) * soft;
  }
}
