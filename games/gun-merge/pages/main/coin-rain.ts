import { Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';

const COINS = 26;
/** Pixels a millisecond. */
const SPEED = 0.32;
/** So far above and below the stage none is seen. */
const EDGE = 40;

interface Drop {
  readonly coin: Sprite;
  spin: number;
}

/** Coins that fall over the whole stage while the park pays twice. Those in the air still land when it ends. */
export class CoinRain {
  on = false;
  private readonly layer = new Container({ label: 'coin-rain', eventMode: 'none' });
  private readonly drops: Drop[] = [];

  constructor(private readonly engine: Engine) {
    engine.stage.root.addChild(this.layer);
    engine.onStep((ms) => this.step(ms));
  }

  private step(ms: number): void {
    if (this.on && this.drops.length < COINS && this.engine.steps % 4 === 0) this.add();
    const { height } = this.engine.stage;
    for (const { coin, spin } of this.drops) {
      coin.y += SPEED * ms;
      coin.scale.x = 0.5 * Math.cos(coin.y * spin);
    }
    while (this.drops[0] && this.drops[0].coin.y > height + EDGE) this.recycle(this.drops.shift()!);
  }

  private add(): void {
    const coin = new Sprite({
      texture: this.engine.files.picture('s1/icon_coin'),
      anchor: 0.5,
      scale: 0.5,
      alpha: 0.85,
    });
    const drop = { coin: this.layer.addChild(coin), spin: 0 };
    this.drop(drop, -EDGE);
    this.drops.push(drop);
  }

  /** Coins keep their distance: many are below the stage at once when that becomes lower. */
  private recycle(drop: Drop): void {
    const { coin } = drop;
    if (this.on) {
      this.drop(drop, coin.y - this.engine.stage.height - 2 * EDGE);
      this.drops.push(drop);
    } else coin.destroy();
  }

  private drop(drop: Drop, y: number): void {
    const { random, stage } = this.engine;
    drop.coin.position.set(random() * stage.width, y);
    drop.spin = 0.01 + random() * 0.02;
  }
}
