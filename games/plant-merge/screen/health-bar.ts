import { Container, Sprite, Texture } from 'pixi.js';

/** A small bar over somebody's head. */
export class HealthBar extends Container {
  private readonly fill: Sprite;

  constructor(
    private readonly wide: number,
    colour: string,
  ) {
    super({ label: 'hpBar' });
    const back = new Sprite({ texture: Texture.WHITE, width: wide + 6, height: 14, tint: '#3b1a36', anchor: 0.5 });
    this.fill = new Sprite({ texture: Texture.WHITE, height: 8, tint: colour, anchor: { x: 0, y: 0.5 }, x: -wide / 2 });
    this.addChild(back, this.fill);
  }

  set value(value: number) {
    this.fill.width = this.wide * Math.max(0, value);
  }

  set colour(colour: string) {
    this.fill.tint = colour;
  }
}
