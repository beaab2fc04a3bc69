import type { Svg } from '../draw';

/**
 * One drawing of a figure, with its joint at (0, 0), and where that joint hangs on the parent bone.
 * Two parts may ride on one bone: the first of them places it.
 */
export interface FigurePart<Bone extends string = string> {
  readonly name: string;
  readonly bone: Bone;
  /** None for what stands on the ground by itself. */
  readonly parent?: Bone | 'hip' | undefined;
  readonly x: number;
  readonly y: number;
  readonly svg: Svg;
}

/** A figure in pieces, drawn from back to front. Everything hangs on the hip, which stands `hip` above the ground. */
export interface Puppet<Bone extends string = string> {
  readonly hip: number;
  readonly parts: readonly FigurePart<Bone>[];
}

/** The bones of all figures on two legs. B is the far side, F the near one. */
export type BodyBone =
  'torso' | 'head' | 'jaw' | 'hat' | 'gun' | 'armB' | 'armF' | 'foreB' | 'foreF' | 'legB' | 'legF' | 'footB' | 'footF';

export type PetBone = 'torso' | 'head' | 'tail' | 'legBL' | 'legBR' | 'legFL' | 'legFR';

type Draft<Bone extends string> = Omit<FigurePart<Bone>, 'name' | 'svg'> & { name?: string; svg: Svg | undefined };

/** Leaves out what a figure doesn't have; a part without a name is called like its bone. */
export const puppet = <Bone extends string>(hip: number, parts: readonly Draft<Bone>[]): Puppet<Bone> => ({
  hip,
  parts: parts.flatMap((part) => (part.svg ? [{ ...part, name: part.name ?? part.bone, svg: part.svg }] : [])),
});
