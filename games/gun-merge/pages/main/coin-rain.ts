import { Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';

const COINS = 26;

interface Drop {
  readonly coin: Sprite;
  speed: number;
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
    for (const { coin, speed, spin } of this.drops) {
      coin.y += speed * ms;
      coin.scale.x = 0.5 * Math.cos(coin.y * spin);
    }
    while (this.drops[0] && this.drops[0].coin.y > height + 40) this.recycle(this.drops.shift()!);
  }

  private add(): void {
    const coin = new Sprite({
      texture: this.engine.files.picture('s1/icon_coin'),
      anchor: 0.5,
      scale: 0.5,
      alpha: 0.85,
    });
    const drop = { coin: this.layer.addChild(coin), speed: 0.32, spin: 0 };
    this.drop(drop);
    this.drops.push(drop);
  }

  private recycle(drop: Drop): void {
    if (this.on) {
      this.drop(drop);
      this.drops.push(drop);
    } else drop.coin.destroy();
  }

  private drop(drop: Drop): void {
    const { random, stage } = this.engine;
    drop.coin.position.set(random() * stage.width, -40);
    drop.spin = 0.01 + random() * 0.02;
  }
}
