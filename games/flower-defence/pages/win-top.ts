import { Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { Screen } from '#engine/screens/screen';
import type { FlowerDefence } from '../flower-defence';
import type { RewardFlight } from '../shell/events';
import { changeCompanyNumber } from '../shell/math-utils';
import { fui_win_head } from './components/rewards';

/** So many icons fly; they stand for a moment before they leave. */
const REWARD_MAX = 10;
const STAND_MS = 600;
const FLY_MS = 500;
const SCATTER = 70;

type Money = 'n4' | 'n5' | 'n22';

/** Coins, gems and play money, above all windows. What is won flies here. */
export class WinTop extends Screen<typeof fui_win_head> {
  override readonly entrance = 'none';
  private flying: Sprite[] = [];

  constructor(
    engine: Engine,
    private readonly game: FlowerDefence,
  ) {
    super(engine, fui_win_head);
    const { events } = game;
    events.on('UPDATE_GOLD', this, this.count);
    events.on('UPDATE_DIAMOND', this, this.count);
    events.on('GET_MANY_COIN', this, (flight) => this.fly('n4', flight));
    events.on('GET_MANY_GEM', this, (flight) => this.fly('n5', flight));
    events.on('GET_RED', this, () => this.fly('n22'));
    events.on('UI_GET_REDPACKET', this, this.showMoney);
    this.count();
    this.showMoney();
  }

  private count(): void {
    const { player } = this.game;
    const { label_gold, label_diamond, n4, n5 } = this.parts;
    for (const [label, icon, amount] of [
      [label_gold, n4, player.Coin],
      [label_diamond, n5, player.Gem],
    ] as const) {
      const text = changeCompanyNumber(amount);
      if (text === label.text) continue;
      if (label.text) this.engine.motion.play('nod', { number: icon });
      label.text = text;
    }
  }

  private showMoney(): void {
    this.parts.label_red.text = `${this.game.player.balance.toFixed(2)}元`;
  }

  /** A newer flight takes the place of the one before. The purse has it all already. */
  private fly(to: Money, flight?: RewardFlight): void {
    const { engine, root } = this;
    const { height, width } = engine.stage;
    const start = flight?.point ?? { x: width / 2, y: height / 2 };
    const icon = this.parts[to];
    const end = root.toLocal({ x: icon.wide / 2, y: icon.high / 2 }, icon);
    for (const old of this.flying) old.destroy();
    this.flying = Array.from({ length: REWARD_MAX }, (_, index) => {
      const sprite = new Sprite({ texture: engine.files.picture(icon.src), eventMode: 'none' });
      sprite.anchor.set(0.5);
      sprite.position.copyFrom(root.toLocal(start, engine.stage.root));
      root.addChild(sprite);
      const angle = (index / REWARD_MAX) * 2 * Math.PI;
      const out = { x: sprite.x + SCATTER * Math.cos(angle), y: sprite.y + SCATTER * Math.sin(angle) };
      engine.tweens.to(sprite, out, STAND_MS / 3, { ease: 'cubicOut' });
      engine.tweens.to(sprite, { x: end.x, y: end.y }, FLY_MS, {
        delay: STAND_MS + 20 * index,
        ease: 'cubicIn',
        done: () => sprite.destroy(),
      });
      return sprite;
    });
    this.game.policy.playSound('COIN');
  }
}
