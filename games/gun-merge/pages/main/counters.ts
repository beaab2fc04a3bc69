import { Container } from 'pixi.js';
import { Area } from '#engine/controls/area';
import { Digits } from '#engine/controls/digits';
import { Picture } from '#engine/controls/picture';
import { letThrough } from '#engine/touch/touch';
import { flyTo } from '#kit/gains/fly-to';
import { numberToString } from '../../shell/number-text';
import type { Home } from './main-layout';
import type { Park } from './park';

const PLAIN = '#f8f1f1';
const DOUBLED = '#fff400';

/** So many icons show a gain at most. One of them carries the number, and takes its time, so that it can be read. */
const SWARM = 6;
const RISE_MS = 300;
const FLIGHT_MS = 1500;
/** Coins and diamonds that are won together would cover each other's numbers: the second ones leave later. */
const BEHIND_MS = 250;
/** They are many, and heard one after another. */
const CLINK = 0.5;

/** The coin of an income, and the room that it has over its slot. */
const COIN = 30;
const WIDEST = 100;

const counterLabels = { ImgCoin: 'ImgCoin/LabelCoin', ImgDiamond: 'ImgDiamond/LabelDiamond' } as const;
type Counter = keyof typeof counterLabels;

/** Coins, diamonds, income a second, and everything that flies to them. */
export class Counters {
  /** Gains on their way, each in a layer of its own, and what of them hasn't arrived. */
  private readonly flying = new Map<Container, { readonly counter: Counter; left: number }>();
  /** Incomes rise here. It keeps to the lower edge as the park does, also when the phone is turned. */
  private readonly incomes = letThrough(new Area({ label: 'incomes' }));

  constructor(private readonly page: Home & { readonly park: Park }) {
    const { playerData } = page.game;
    page.root.lay(this.incomes, { l: 0, r: 0, b: 0, h: 0 });
    playerData.onTotalOutputPerSecChange.push((coins) => this.onTotalCarOutputPerSec(coins));
    playerData.onCarOutput.push((coins, _, slot) => this.onCarOutput(coins, slot));
  }

  open(): void {
    this.onTotalCarOutputPerSec(this.page.game.playerData.currCarOutputPerSec);
  }

  close(): void {
    for (const money of ['ImgCoin', 'ImgDiamond'] as const)
      this.page.engine.motion.clear(this.page.parts[`${money}/Img`]);
    // Nothing flies on into a battle.
    for (const layer of this.flying.keys()) this.land(layer);
  }

  /** The player owns it already, but the counters don't show it yet. */
  get inTheAir(): Readonly<Record<Counter, number>> {
    const sum = { ImgCoin: 0, ImgDiamond: 0 };
    for (const { counter, left } of this.flying.values()) sum[counter] += left;
    return sum;
  }

  /** The icon of a gain grows where it came from and flies to its counter. */
  playCoinFlyEffect(amount: number, from?: Area): void {
    this.fly('ImgCoin', 'icon/coin', amount, from);
  }

  playDiamondFlyEffect(amount: number, from?: Area): void {
    this.fly('ImgDiamond', 'icon/diamond', amount, from);
  }

  private onTotalCarOutputPerSec(coins: number): void {
    if (!this.page.visible) return;
    const doubled = this.page.game.playerData.doubleRemainTime > 0;
    const label = this.page.parts.LabelCoinOutput;
    label.text = `+${numberToString(doubled ? coins * 2 : coins)}/秒`;
    label.fill = doubled ? DOUBLED : PLAIN;
  }

  /** A gun has paid: its coins rise from the slot. */
  private onCarOutput(coins: number, index: number): void {
    const { page } = this;
    if (!page.visible) return;
    const doubled = page.game.playerData.doubleRemainTime > 0;
    const gain = letThrough(new Container());
    const text = `${numberToString(coins)}${doubled ? 'x2' : ''}`;
    const label = new Digits({ size: 27, fill: doubled ? DOUBLED : '#fdfdfd', align: 'left' }, text);
    const coin = new Picture(page.engine.files, 's1/icon_coin');
    const wide = COIN + label.extent.wide;
    coin.fit(COIN, COIN);
    coin.position.set((COIN - wide) / 2, 0);
    label.position.set(COIN - wide / 2, 0);
    gain.addChild(label, coin);
    const { x, y } = page.park.slots[index]!.node.middleIn(this.incomes);
    gain.position.set(x, y - 30);
    // Those of neighbours would run into each other.
    gain.scale.set(Math.min(1, WIDEST / wide));
    this.incomes.addChild(gain);
    page.engine.tweens.to(gain, { y: y - 80, alpha: 0 }, 1800, {
      ease: 'sineInOut',
      done: () => gain.destroy({ children: true }),
    });
    page.engine.motion.play('pop', { thing: gain });
    page.engine.motion.play('squash', { thing: page.park.slots[index]!.car });
    page.engine.motion.play('nod', { number: page.parts['ImgCoin/LabelCoin'] });
  }

  private fly(counter: Counter, icon: string, amount: number, from?: Area): void {
    const { page } = this;
    if (!page.visible || amount <= 0) return;
    const { engine, game, parts } = page;
    const layer = game.pages.screens.layers.top.addChild(letThrough(new Container()));
    const start = from ? from.middleIn(layer) : { x: engine.stage.width / 2, y: engine.stage.height / 2 };
    const count = Math.max(1, Math.min(SWARM, Math.floor(amount)));
    const delay = RISE_MS + (this.flying.size > 0 ? BEHIND_MS : 0);
    const gain = { counter, left: amount };
    this.flying.set(layer, gain);
    const each = (): void => {
      gain.left -= amount / count;
      game.purse?.run();
      game.playerData.playSoundSetVolum('get_coin', CLINK, true);
      engine.motion.play('count', { number: parts[counterLabels[counter]] });
    };
    flyTo(engine, layer, parts[`${counter}/Img`], { icon, from: start, count: count - 1, each });
    const leader = layer.addChild(this.amountOf(icon, amount));
    leader.position.copyFrom(start);
    const { x, y } = parts[`${counter}/Img`].middleIn(layer);
    const { tweens, motion } = engine;
    const done = (): void => {
      each();
      motion.play('count', { number: parts[`${counter}/Img`] });
      this.land(layer);
    };
    tweens.to(leader.scale, { x: 1, y: 1 }, RISE_MS, { owner: leader });
    tweens.to(leader.scale, { x: 0.6, y: 0.6 }, FLIGHT_MS, { owner: leader, delay });
    tweens.to(leader, { x }, FLIGHT_MS, { delay });
    tweens.to(leader, { y }, FLIGHT_MS, { ease: 'cubicIn', delay, done });
    game.purse?.run();
  }

  /** The icon that carries the number. */
  private amountOf(icon: string, amount: number): Container {
    const picture = new Picture(this.page.engine.files, icon);
    const label = new Digits({ size: 35, fill: '#fdfdfd', align: 'left' }, numberToString(amount));
    picture.fit(60, 60);
    picture.position.set(0, 0);
    label.position.set(36, 0);
    return new Container({ scale: 0, children: [picture, label] });
  }

  private land(layer: Container): void {
    this.flying.delete(layer);
    layer.destroy({ children: true });
    this.page.game.purse?.run();
  }
}
