import type { Color, Svg } from '../draw';
import type { HeadShape, Mark, Mouth, Nose } from './head';

/** How the eyes look: sizes, how far the lids hang (0 open to 1 shut) and slant, each as [far, near]. */
export interface Eyes {
  big?: number;
  small?: number;
  lid?: readonly [far: number, near: number];
  tilt?: readonly [far: number, near: number];
  iris?: Color;
  /** Where they look, in radii of the eyeball. */
  look?: readonly [x: number, y: number];
  far?: EyeKind;
  near?: EyeKind;
}
export type EyeKind = 'open' | 'button' | 'shut';

/** Draws onto a torso of half width `w` and height `h`; `f` is how far its middle has slid to the side it faces. */
export type OnTorso = (w: number, h: number, f: number) => Svg;

export interface Top {
  color: Color;
  /** Sleeves of their own colour; none at all when `bare`. */
  sleeve?: Color;
  bare?: boolean;
  /** Under the shading, so that it follows the form: stripes, prints, zips. */
  inside?: OnTorso;
  /** On top: bibs, collars, buckles. */
  over?: OnTorso;
  /** On both shoulders. */
  pad?: Svg;
}

export interface Legs {
  color: Color;
  short?: boolean;
  inside?: Svg;
}

/** What a figure wears and carries. Head pieces use the head's joint: skull x -55 to 55, its top at y -118, brows near y -88. */
export interface Wear {
  /** A part of its own: it can be shot off. */
  hat?: Svg;
  hair?: Svg;
  hairBack?: Svg;
  /** In the near and in the far hand. */
  hold?: Svg;
  holdB?: Svg;
  /** Behind and in front of the torso. */
  back?: Svg;
  belt?: Svg;
}

/** One row describes one figure; what is left out is drawn as on most. All measures in units. */
export interface Look {
  skin: Color;
  /** 1 looks to the left, 0.12 faces the player. */
  turn?: number;
  shape?: HeadShape;
  nose?: Nose;
  mouth?: Mouth;
  eyes?: Eyes;
  marks?: readonly Mark[];
  brow?: Color;
  browW?: number;
  browTilt?: number;
  /** Hair on the face; `f` is how far the face has slid to the side. */
  face?: (f: number) => Svg;
  beard?: (f: number) => Svg;
  top: Top;
  legs: Legs;
  /** Without shoes it shows its toes. */
  shoes?: Color;
  sole?: Color;
  lace?: Color;
  cuff?: Color;
  /** Its hands are closed around what they hold. */
  grip?: boolean;
  /** Half width and height of the torso, height of the hips, how far the belly sticks out. */
  w?: number;
  h?: number;
  hip?: number;
  belly?: number;
  /** Radius of the arms, and factors for their length, the hands and the head. */
  armR?: number;
  armL?: number;
  handS?: number;
  headS?: number;
  legR?: number;
  /** Neat hems instead of torn ones. */
  tidy?: boolean;
  /** Whether the hat throws a shadow on the brow; glass doesn't. */
  hatShade?: boolean;
  wear?: (turn: number) => Wear;
}

/** A row with its commonest measures filled in. */
export type Body = Look & Required<Pick<Look, 'turn' | 'w' | 'h' | 'hip'>>;
