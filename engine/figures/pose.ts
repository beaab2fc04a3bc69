import { Matrix, type PointData } from 'pixi.js';
import type { Clip, Key } from './clip';
import type { Rig } from './rig';
import { AT_REST, readTrack, VALUES } from './track';

const RADIANS = Math.PI / 180;

/** Where the bones of a rig stand. It is worked out from a clip and a time, and needs no display nodes. */
export class Pose {
  /** The place of each bone, in the figure's own space. */
  readonly places: readonly Matrix[];
  private readonly parents: readonly (Matrix | undefined)[];
  private readonly tracks: (readonly Key[] | undefined)[];
  /** Whether the clip was made to go round, however often it is played. */
  private round = false;
  /** Degrees, shift, stretch and alpha of each bone, one after another. */
  private readonly values: Float64Array;
  /** The same when the clip was changed. */
  private readonly before: Float64Array;

  constructor(private readonly rig: Rig) {
    const { bones } = rig;
    this.places = bones.map(() => new Matrix());
    this.parents = bones.map(({ parent }) => (parent === undefined ? undefined : this.placeOf(parent)));
    this.tracks = bones.map(() => undefined);
    this.values = Float64Array.from(bones.flatMap(() => AT_REST));
    this.before = this.values.slice();
  }

  /** The bones go over to this clip, starting from how they stand now. Without one they go back to rest. */
  follow(clip: Clip | undefined): void {
    this.before.set(this.values);
    this.round = clip?.loop ?? false;
    this.rig.bones.forEach(({ name }, bone) => {
      this.tracks[bone] = clip?.tracks[name];
    });
  }

  /** `time` runs from 0 to 1 over the clip; `share` from 0, as it stood before the clip, to 1, all as the clip has it. */
  set(time: number, share: number): void {
    const { places, tracks, values, before, round } = this;
    for (let bone = 0; bone < places.length; bone++) {
      const first = bone * VALUES;
      readTrack(tracks[bone], time, round, values, first);
      if (share < 1) {
        for (let i = first; i < first + VALUES; i++) values[i] = before[i]! + (values[i]! - before[i]!) * share;
      }
      this.place(bone, first);
    }
  }

  /** How solid the pictures on a bone are. */
  alphaOf(bone: number): number {
    return this.values[bone * VALUES + 5]!;
  }

  /** -1 when the rig has no such bone. */
  indexOf(bone: string): number {
    return this.rig.bones.findIndex(({ name }) => name === bone);
  }

  placeOf(bone: string): Matrix | undefined {
    return this.places[this.indexOf(bone)];
  }

  /** A point of the rig, in the figure's own space; its origin when there is no such point. */
  point<P extends PointData>(name: string, out: P): P {
    const point = this.rig.points?.[name];
    const { x, y } = point ?? { x: 0, y: 0 };
    out.x = x;
    out.y = y;
    return (point && this.placeOf(point.bone)?.apply(out, out)) ?? out;
  }

  private place(bone: number, first: number): void {
    const { values } = this;
    const { x, y } = this.rig.bones[bone]!;
    const angle = values[first]! * RADIANS;
    const cos = Math.cos(angle);
    const sin = Math.sin(angle);
    const stretchX = values[first + 3]!;
    const stretchY = values[first + 4]!;
    const place = this.places[bone]!;
    place.a = cos * stretchX;
    place.b = sin * stretchX;
    place.c = -sin * stretchY;
    place.d = cos * stretchY;
    place.tx = x + values[first + 1]!;
    place.ty = y + values[first + 2]!;
    const parent = this.parents[bone];
    if (parent) place.prepend(parent);
  }
}
