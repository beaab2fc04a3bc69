import type { Area } from '#engine/controls/area';

/**
 * A ball that a screen shows in 3D: the screen moves it step by step, and the view draws it. Places are those
 * of the race: x to the right, y up, the way ahead along -z. Angles are degrees.
 */
export class BallPreview {
  readonly ball = { x: 0, y: 1.3, z: 0, roll: 0 };
  readonly camera = { y: 2, z: 0, pitch: -10 };
  /** How many times larger than through the plain camera. */
  zoom = 1;
  /** How far the world bends aside. */
  bend = 0;
  shown = true;
  /** The ribbon behind the ball lives so long; 0 for none. */
  trailMs = 0;

  constructor(
    /** Which ball it is. */
    public texture: number,
    /** The part of a stage of 750 × 1334 that is drawn; the area that shows it has this size. */
    readonly cut: { readonly x: number; readonly y: number; readonly w: number; readonly h: number },
  ) {}
}

export interface BallStage {
  /** Shows the preview in this area until the area is destroyed. */
  show(preview: BallPreview, area: Area): void;
}
