import type { Clip } from './clip';

/** A joint. All distances are in units of the drawing, which are pixels of the design. */
export interface Bone {
  readonly name: string;
  /** The bone that carries it; none for those that stand on the ground. */
  readonly parent?: string;
  readonly x: number;
  readonly y: number;
}

/** A picture on a bone. Its anchor is the joint. */
export interface Part {
  readonly name: string;
  readonly bone: string;
  /** A picture's name; none for a part that starts empty, such as a hand that will get a gun. */
  readonly picture?: string;
}

/** A place that rides on a bone: the muzzle, the mouth. */
export interface RigPoint {
  readonly bone: string;
  readonly x: number;
  readonly y: number;
}

export interface Rig {
  /** Parents before children. */
  readonly bones: readonly Bone[];
  /** From back to front. */
  readonly parts: readonly Part[];
  readonly points?: Readonly<Record<string, RigPoint>>;
}

export interface Bounds {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** All that makes a figure, apart from its pictures: plain data that rules can read without any drawing. */
export interface FigureData {
  readonly name: string;
  readonly rig: Rig;
  /** By name; their order gives them their numbers. */
  readonly clips: Readonly<Record<string, Clip>>;
  /** The room that it takes standing, around its origin on the ground. */
  readonly bounds: Bounds;
}
