import { type Container, type PointData, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';

/** What can fly to a counter. */
export const EnumFlyer = { Diamond: 'icon/diamond', Prop: 'run/diamond' } as const;
export type EnumFlyer = (typeof EnumFlyer)[keyof typeof EnumFlyer];

/** Small ones are as large as that on their counter. */
const SIZE: Readonly<Record<EnumFlyer, number>> = { [EnumFlyer.Diamond]: 0.76, [EnumFlyer.Prop]: 1 };

const TURN = 0.1;

export interface Flight {
  readonly start: PointData;
  readonly end: PointData;
  /** The icon first darts this way; without it the curve begins at once. */
  readonly offset?: PointData;
  /** Makes the whole flight longer or shorter. 0 leaves it as it is. */
  readonly timeScale?: number;
  readonly done: () => void;
}

/** An icon that turns as it flies along a curve. It is gone when it has arrived. */
export class FlyUnit extends Sprite {
  private turning = TURN;

  constructor(
    private readonly engine: Engine,
    flyer: EnumFlyer,
    layer: Container,
  ) {
    super({ texture: engine.files.picture(flyer), anchor: 0.5, scale: SIZE[flyer] });
    this.eventMode = 'none';
    layer.addChild(this);
  }

  fly({ start, end, offset, timeScale, done }: Flight): void {
    const pace = timeScale || 1;
    this.position.copyFrom(start);
    const middle = offset ? { x: start.x + offset.x, y: start.y + offset.y } : { x: 2 * start.x, y: 2 * start.y };
    const curve = (): void => this.curve(start, middle, end, 800 * pace, done);
    if (offset) this.engine.tweens.to(this, { ...middle }, 200 * pace, { ease: 'quartIn', done: curve });
    else {
      // It turns up edge first. One that darts is in full view already.
      this.scale.x = 0;
      curve();
    }
  }

  private curve(start: PointData, middle: PointData, end: PointData, ms: number, done: () => void): void {
    const from = { x: this.x, y: this.y };
    const control = controlPoint(start, middle, end, this.engine.stage.width);
    const flight = { factor: 0 };
    const { scale } = this;
    this.engine.tweens.to(flight, { factor: 1 }, ms, {
      ease: 'quadIn',
      owner: this,
      each: () => {
        this.x = onCurve(from.x, control.x, end.x, flight.factor);
        this.y = onCurve(from.y, control.y, end.y, flight.factor);
        if (Math.abs(scale.x) >= scale.y) this.turning = -TURN * Math.sign(scale.x);
        scale.x += this.turning;
      },
      done: () => {
        this.destroy();
        done();
      },
    });
  }
}

const onCurve = (a: number, b: number, c: number, t: number): number =>
  (1 - t) ** 2 * a + 2 * t * (1 - t) * b + t ** 2 * c;

/** The curve leans to the side on which the icon set out, and stays on the stage. */
function controlPoint(start: PointData, middle: PointData, end: PointData, width: number): PointData {
  const side = (start.x - end.x) * (middle.y - end.y) - (start.y - end.y) * (middle.x - end.x);
  const centre = { x: (start.x + end.x) / 2, y: (start.y + end.y) / 2 };
  const lean = 3 * (start.x - middle.x);
  if (side > 0) return { x: Math.min(width - 20, centre.x + Math.max(lean, 200)), y: centre.y };
  if (side < 0) return { x: Math.max(centre.x + Math.max(lean, -200), 20), y: centre.y };
  return { x: end.x + middle.x - start.x, y: end.y + middle.y - start.y };
}
