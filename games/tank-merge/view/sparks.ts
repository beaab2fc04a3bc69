import { type Container, Sprite } from 'pixi.js';
import { Digits } from '#engine/controls/digits';
import type { Engine } from '#engine/engine';
import { seeded } from '#engine/seams/random';
import type { Clockwork } from '#engine/time/clockwork';
import { GUtil } from '../shell/g-util';
import type { Point } from '../shell/point';

/** The field stays readable: no more numbers than these at a time. */
const MOST_NUMBERS = 10;
/** They rise so far, and none climbs into the display: the cards at its right side hang lower. */
const RISE = 44;
const roofAt = (x: number): number => (x > 500 ? 430 : 350) + RISE;
/** Of a zombie that has hardly come out below the display no number is seen. */
const BODY = 90;
const LEAVES = 9;

/** What flashes up for a moment: hits, their numbers, and the light in which two plants become one. */
export class Sparks {
  private numbers = 0;
  /** Only for looks: the rules' chance is not touched by what is seen. */
  private readonly random = seeded(7);

  constructor(
    private readonly engine: Engine,
    private readonly clock: Clockwork,
    private readonly layer: Container,
    /** Below the display: no number covers what the player owns. */
    private readonly numberLayer: Container,
    /** It moves with the deck when the phone is turned. */
    private readonly deck: Container,
  ) {}

  hit({ x, y }: Point): void {
    const spark = this.add(this.layer, 'field/spark', x, y);
    spark.rotation = this.random() * 3;
    spark.scale.set(0.4);
    this.clock.tweens.to(spark.scale, { x: 0.85, y: 0.85 }, 90, { owner: spark, ease: 'cubicOut' });
    this.clock.tweens.to<{ alpha: number }>(spark, { alpha: 0 }, 110, { delay: 70, done: () => spark.destroy() });
  }

  /** Heavy blows are larger and golden. */
  number(x: number, top: number, damage: number, share: number): void {
    const roof = roofAt(x);
    if (this.numbers >= MOST_NUMBERS || top + BODY < roof) return;
    this.numbers++;
    const y = Math.max(top, roof);
    const isHeavy = share >= 0.5;
    const [size, fill] = isHeavy ? [34, '#ffe14a'] : [25, '#ffffff'];
    const number = new Digits({ size, fill, align: 'center' }, GUtil.BigNumber(damage));
    number.fit(0, 0);
    number.position.set(x + (this.random() - 0.5) * 50, y);
    this.numberLayer.addChild(number);
    this.clock.tweens.to<{ y: number }>(number, { y: y - RISE }, 560, { ease: 'cubicOut' });
    this.clock.tweens.to<{ alpha: number }>(number, { alpha: 0 }, 180, {
      delay: 380,
      done: () => {
        this.numbers--;
        number.destroy({ children: true });
      },
    });
  }

  /** Runs on while the battle stands still for the announcement of a new plant. */
  union({ x, y }: Point): void {
    const { tweens } = this.engine;
    const light = this.add(this.deck, 'field/union', x, y - 20);
    light.scale.set(0.3);
    tweens.to(light.scale, { x: 1.3, y: 1.3 }, 260, { owner: light, ease: 'cubicOut' });
    tweens.to<{ alpha: number; rotation: number }>(light, { alpha: 0, rotation: 0.5 }, 300, {
      delay: 120,
      done: () => light.destroy(),
    });
    for (let i = 0; i < LEAVES; i++) this.leaf(x, y - 20, (i / LEAVES) * 2 * Math.PI);
  }

  private leaf(x: number, y: number, way: number): void {
    const leaf = this.add(this.deck, 'field/leaf', x, y);
    const far = 60 + this.random() * 50;
    const to = { x: x + Math.cos(way) * far, y: y + Math.sin(way) * far + 24, rotation: this.random() * 8 };
    this.engine.tweens.to<{ x: number; y: number; rotation: number }>(leaf, to, 520, { ease: 'quadOut' });
    this.engine.tweens.to<{ alpha: number }>(leaf, { alpha: 0 }, 200, { delay: 340, done: () => leaf.destroy() });
  }

  private add(layer: Container, picture: string, x: number, y: number): Sprite {
    const sprite = new Sprite({ texture: this.engine.files.picture(picture), anchor: 0.5, x, y, eventMode: 'none' });
    return layer.addChild(sprite);
  }
}
