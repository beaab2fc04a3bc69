import { type Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';

const looks = {
  sun: { picture: 'ui/rays', alpha: 0.5, size: 5 },
  rain: { picture: 'page/burst', alpha: 0.6, size: 1 },
} as const;

/** Milliseconds in which the sun's rays turn once. */
const TURN_MS = 60_000;

/** Light from the upper right corner, or drops all over the garden. */
export class Weather {
  private readonly shown = new Map<keyof typeof looks, Sprite>();

  constructor(
    private readonly engine: Engine,
    private readonly layer: Container,
  ) {
    engine.onStep((ms) => {
      const sun = this.shown.get('sun');
      if (sun) sun.rotation += (2 * Math.PI * ms) / TURN_MS;
    });
  }

  set(kind: keyof typeof looks, isOn: boolean): void {
    const known = this.shown.get(kind);
    if (isOn === (known !== undefined)) return;
    if (known) {
      known.destroy();
      this.shown.delete(kind);
      return;
    }
    const { picture, alpha, size } = looks[kind];
    const { width, height } = this.engine.stage;
    const place =
      kind === 'sun' ? { x: width + 40, y: -40, blendMode: 'add' as const } : { x: width / 2, y: height / 2 };
    const sprite = new Sprite({
      texture: this.engine.files.picture(picture),
      anchor: 0.5,
      alpha,
      scale: size,
      ...place,
    });
    this.shown.set(kind, this.layer.addChild(sprite));
  }
}
