import { Container, Graphics, GraphicsContext } from 'pixi.js';

const HIGH = 9;
const RIM = 3;
/** What was just lost stays seen for a moment. */
const LAG = 0.12;

/** Bars of one width share their shapes. */
const shapes = new Map<number, { readonly back: GraphicsContext; readonly fill: GraphicsContext }>();

function shapesOf(wide: number) {
  let shape = shapes.get(wide);
  if (!shape) {
    const [w, h] = [wide + 2 * RIM, HIGH + 2 * RIM];
    shape = {
      back: new GraphicsContext().roundRect(-w / 2, -h / 2, w, h, h / 2).fill('#3b1a36'),
      fill: new GraphicsContext().roundRect(0, -HIGH / 2, wide, HIGH, HIGH / 2).fill('#ffffff'),
    };
    shapes.set(wide, shape);
  }
  return shape;
}

/** A small bar over somebody's head. */
export class HealthBar extends Container {
  private readonly lost: Graphics;
  private readonly fill: Graphics;
  private shown = 1;

  constructor(wide: number, colour: string) {
    super({ label: 'hpBar' });
    const { back, fill } = shapesOf(wide);
    const x = -wide / 2;
    this.lost = new Graphics({ context: fill, x, tint: '#fff2c0' });
    this.fill = new Graphics({ context: fill, x, tint: colour });
    this.addChild(new Graphics({ context: back }), this.lost, this.fill);
  }

  set value(value: number) {
    const now = Math.max(0, value);
    this.fill.scale.x = now;
    this.shown = Math.max(now, this.shown - (this.shown - now) * LAG);
    this.lost.scale.x = this.shown;
  }

  set colour(colour: string) {
    this.fill.tint = colour;
  }
}
