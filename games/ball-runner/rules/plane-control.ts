import { blend, type Colour } from './colour';
import type { Road } from './road';
import { PLANE_COLORS } from './skin-manager';

/** The sign-in's ground keeps its first colour. */
const CALM_SCENE = 2;
const BLEND_STEP = 0.001;
const BLEND_END = 0.3;

/** Lays the ground in tiles of 100 and lets its colour wander from one to the next. */
export class PlaneControl {
  /** Which colour the ground goes towards. */
  colorIndex = 0;
  /** The colour of all tiles that change together. */
  private planeColor: Colour | null = null;
  private planeCount = 0;
  /** The share of the way that the next step takes; null while the colour rests. */
  private planeColorLerp: number | null = null;

  constructor(
    private readonly road: Road,
    private readonly sceneIndex: () => number,
  ) {}

  get goal(): Colour {
    return PLANE_COLORS[this.colorIndex]!;
  }

  createPlane(z: number): void {
    this.planeCount += 1;
    if (this.planeCount === 2) {
      this.planeCount = 0;
      this.colorIndex = (this.colorIndex + 1) % PLANE_COLORS.length;
    }
    this.road.planes.push({ x: 0, y: 0, z, colour: this.nextColour() });
  }

  /** One step of the wandering colour. */
  onPlaneColor(): void {
    if (this.planeColorLerp === null || !this.planeColor) return;
    const last = this.planeColorLerp >= BLEND_END;
    this.planeColorLerp += BLEND_STEP;
    blend(this.planeColor, this.goal, this.planeColorLerp);
    if (last) this.planeColorLerp = null;
  }

  /** The colour stays as it is. */
  clearTimer(): void {
    this.planeColorLerp = null;
  }

  private nextColour(): Colour {
    if (this.sceneIndex() === CALM_SCENE) {
      this.clearTimer();
      this.planeColor = { ...PLANE_COLORS[0]! };
    } else if (this.planeColor) this.planeColorLerp = 0;
    else this.planeColor = { ...this.goal };
    return this.planeColor;
  }
}
