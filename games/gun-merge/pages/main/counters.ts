import { Container, type PointData } from 'pixi.js';
import type { Area } from '#engine/controls/area';
import { Digits } from '#engine/controls/digits';
import { Picture } from '#engine/controls/picture';
import { letThrough } from '#engine/touch/touch';
import { numberToString } from '../../shell/number-text';
import type { PageMain } from './page-main';

const PLAIN = '#f8f1f1';
const DOUBLED = '#fff400';

/** A gain is shown by so many more coins around the one that carries the number. */
const SWARM = 5;
const SPREAD = 62;
/** Each of them leaves so much later than the one before. */
const APART_MS = 55;
const RISE_MS = 300;
/** The one with the number takes its time, so that it can be read; the others are home long before. */
const FLIGHT_MS = { leader: 1500, swarm: 520 };
/** They are many, and heard one after another. */
const CLINK = 0.5;

/** The coin of an income, and the room that it has over its slot. */
const COIN = 30;
const WIDEST = 100;

type Counter = 'ImgCoin' | 'ImgDiamond';

/** Coins, diamonds, income a second, and everything that flies to them. */
export class Counters {
  /** What flies, and its share of the gain. */
  private readonly flying = new Map<Container, readonly [counter: Counter, share: number]>();

  constructor(private readonly page: PageMain) {
    const { playerData } = page.game;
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
    for (const gain of this.flying.keys()) this.land(gain);
  }

  /** The player owns it already, but the counters don't show it yet. */
  get inTheAir(): Readonly<Record<Counter, number>> {
    const sum = { ImgCoin: 0, ImgDiamond: 0 };
    for (const [counter, share] of this.flying.values()) sum[counter] += share;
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
    const { x, y } = page.park.middleOf(page.park.slots[index]!);
    gain.position.set(x, y - 30);
    // Those of neighbours would run into each other.
    gain.scale.set(Math.min(1, WIDEST / wide));
    page.root.addChild(gain);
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
    const { files, stage } = page.engine;
    const layer = page.game.pages.screens.layers.top;
    const start = from ? from.middleIn(layer) : { x: stage.width / 2, y: stage.height / 2 };
    const companions = Math.max(0, Math.min(SWARM, Math.floor(amount) - 1));
    const make = (): Container => {
      const gain = letThrough(new Container());
      const picture = gain.addChild(new Picture(files, icon));
      picture.fit(60, 60);
      picture.position.set(0, 0);
      gain.scale.set(0);
      gain.position.copyFrom(start);
      this.flying.set(gain, [counter, amount / (companions + 1)]);
      return layer.addChild(gain);
    };
    for (let i = 0; i < companions; i++) {
      const turn = (i / SWARM) * 2 * Math.PI;
      const place = { x: start.x + SPREAD * Math.cos(turn), y: start.y + SPREAD * Math.sin(turn) };
      this.send(make(), counter, place, FLIGHT_MS.swarm, (i + 1) * APART_MS);
    }
    const leader = make();
    const label = new Digits({ size: 35, fill: '#fdfdfd', align: 'left' }, numberToString(amount));
    label.position.set(36, 0);
    leader.addChild(label);
    this.send(leader, counter, start, FLIGHT_MS.leader);
    page.game.purse?.run();
  }

  /** It grows on its way to a place, waits for its turn and flies to the counter. */
  private send(gain: Container, counter: Counter, { x, y }: PointData, ms: number, delay = 0): void {
    const { page } = this;
    const { tweens } = page.engine;
    const target = page.parts[`${counter}/Img`].middleIn(gain.parent!);
    const arrived = (): void => {
      this.land(gain);
      this.beat(counter);
      page.game.playerData.playSoundSetVolum('get_coin', CLINK, true);
    };
    tweens.to(gain, { x, y }, RISE_MS, { ease: 'cubicOut' });
    tweens.to(gain.scale, { x: 1, y: 1 }, RISE_MS, {
      owner: gain,
      done: () => {
        tweens.to(gain, { y: target.y }, ms, { ease: 'cubicIn', delay, done: arrived });
        tweens.to(gain, { x: target.x }, ms, { delay });
        tweens.to(gain.scale, { x: 0.6, y: 0.6 }, ms, { owner: gain, delay });
      },
    });
  }

  private land(gain: Container): void {
    this.flying.delete(gain);
    this.page.game.purse?.run();
    gain.destroy({ children: true });
  }

  /** The counter takes note of a gain. */
  private beat(counter: Counter): void {
    const { parts, engine } = this.page;
    const label = counter === 'ImgCoin' ? parts['ImgCoin/LabelCoin'] : parts['ImgDiamond/LabelDiamond'];
    engine.motion.play('count', { number: label });
    engine.motion.play('count', { number: parts[`${counter}/Img`] });
  }
}
