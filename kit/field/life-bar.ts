import { type ColorSource, Container, Sprite, type Texture } from 'pixi.js';

/** How much of what was lost goes at each step. */
const LAG = 0.12;

export interface LifeBarLook {
  readonly back: Texture;
  /** A full life. It shrinks to its left edge. */
  readonly fill: Texture;
  readonly colour: ColorSource;
  /** What was just lost stays seen for a moment. */
  readonly lost?: ColorSource;
  /** The size of the fill, where its picture has none of its own. */
  readonly size?: readonly [wide: number, high: number];
}

/** A small bar over a figure's head. */
export class LifeBar extends Container {
  private readonly lost: Sprite;
  private readonly left: Sprite;
  private readonly full: number;
  private shown = 1;

  constructor({ back, fill, colour, lost = '#fff2c0', size: [wide, high] = [fill.width, fill.height] }: LifeBarLook) {
    super({ label: 'life', eventMode: 'none' });
    const bar = (tint: ColorSource): Sprite => {
      const sprite = new Sprite({ texture: fill, tint, anchor: { x: 0, y: 0.5 }, x: -wide / 2 });
      sprite.setSize(wide, high);
      return sprite;
    };
    this.lost = bar(lost);
    this.left = bar(colour);
    this.full = this.left.scale.x;
    this.addChild(new Sprite({ texture: back, anchor: 0.5 }), this.lost, this.left);
  }

  /** Told at each step how much is left, from 0 to 1. */
  follow(share: number): void {
    const left = Math.max(0, share);
    this.shown = Math.max(left, this.shown - (this.shown - left) * LAG);
    this.left.scale.x = this.full * left;
    this.lost.scale.x = this.full * this.shown;
  }

  set colour(colour: ColorSource) {
    this.left.tint = colour;
  }
}
