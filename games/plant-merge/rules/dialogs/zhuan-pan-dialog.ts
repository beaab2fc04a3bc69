import { Signal } from '#engine/signal';
import { drawByWeight } from '#kit/chance/draw-by-weight';
import { getBuyBestCost } from '../../player/prices';
import { Amount } from '../../shell/amount';
import { decimalFormat } from '../../shell/decimal-format';
import { Dialog } from './dialog';

export const freeMaxTimes = 2;
export const adMaxTimes = 10;

export const TURN_MS = 2500;
const PAY_AFTER_MS = 700;
/** On top of a gold prize, for each level won. */
const GOLD_PER_LEVEL = 150;

interface Sector {
  readonly name: string;
  readonly money: 'gold' | 'diamond';
  /** Diamonds, or a factor on the dearest plant on offer. */
  readonly size: number;
  readonly percent: number;
  /** How far the wheel turns until the pointer stands here, in degrees. */
  readonly angle: number;
  /** Pictures that fly to the counter, at least. */
  readonly pieces: number;
}

export const sectors: readonly Sector[] = [
  { name: '少量金币', money: 'gold', size: 1.2, percent: 15, angle: 0, pieces: 7 },
  { name: '中量金币', money: 'gold', size: 1.5, percent: 20, angle: 240, pieces: 12 },
  { name: '大量金币', money: 'gold', size: 1.9, percent: 15, angle: 120, pieces: 17 },
  { name: '少量钻石', money: 'diamond', size: 30, percent: 13, angle: 180, pieces: 7 },
  { name: '中量钻石', money: 'diamond', size: 50, percent: 25, angle: 60, pieces: 12 },
  { name: '大量钻石', money: 'diamond', size: 70, percent: 12, angle: 300, pieces: 17 },
];

/** The lucky wheel: two free turns a day, then ten for a video each. */
export class ZhuanPanDialog extends Dialog {
  /** The wheel starts to turn to this sector. */
  readonly turned = new Signal<[sector: Sector]>();
  /** The wheel stands still and the prize is on its way. */
  readonly landed = new Signal<[sector: Sector]>();
  /** While it turns it takes no further turn. */
  optioning = false;

  override onOpened(): void {
    this.hasVideo = this.game.videos.canPlay;
  }

  get isFree(): boolean {
    return this.game.gameData.userData.zhuanpanFreeTimes < freeMaxTimes;
  }

  /** Turns left today, of those that are offered now. */
  get timesLeft(): number {
    const { zhuanpanAdTimes, zhuanpanFreeTimes } = this.game.gameData.userData;
    return Math.max(0, this.isFree ? freeMaxTimes - zhuanpanFreeTimes : adMaxTimes - zhuanpanAdTimes);
  }

  getMoneyByType(type: number): Amount {
    const { money, size } = sectors[type]!;
    if (money === 'diamond') return new Amount(size);
    const { gameData } = this.game;
    return getBuyBestCost(gameData)
      .times(size)
      .plus(GOLD_PER_LEVEL * gameData.guanka);
  }

  onFree(): void {
    if (this.optioning) return;
    if (!this.isFree) {
      this.game.core.tipMsg('今日免费次数已用完！');
      return;
    }
    this.game.gameData.userData.zhuanpanFreeTimes += 1;
    this.doChouJiang();
    this.game.reports.add('zhuanpanmianfei');
  }

  onShare(): void {
    if (this.optioning) return;
    const { core, gameData } = this.game;
    if (gameData.userData.zhuanpanAdTimes >= adMaxTimes) {
      core.tipMsg('今日视频次数已用完！');
      return;
    }
    this.watch(() => {
      gameData.userData.zhuanpanAdTimes += 1;
      this.doChouJiang();
    });
  }

  /** The prize is drawn and stored before anything moves: a page that closes now hands it out at the next start. */
  private doChouJiang(): void {
    const { engine, gameData, messages } = this.game;
    const type = drawByWeight(
      engine.random,
      sectors.map(({ percent }) => percent),
    );
    const sector = sectors[type]!;
    const amount = this.getMoneyByType(type);
    const settle = gameData.debts.owe(sector.money, { amount });
    gameData.upload();
    this.optioning = true;
    this.turned.send(sector);
    messages.dispatch('zhuanpan_times_change');
    engine.timers.after(this, TURN_MS, () => {
      this.optioning = false;
      this.landed.send(sector);
      engine.timers.after(this, PAY_AFTER_MS, () => this.pay(sector, amount, settle));
    });
  }

  private pay({ money, name }: Sector, amount: Amount, settle: () => unknown): void {
    const { core, gameData, messages, videos } = this.game;
    core.tipMsg(`恭喜获得${name}${decimalFormat(amount)}`);
    settle();
    if (money === 'gold') gameData.addGold(amount);
    else gameData.addDiamond(amount);
    if (videos.canPlay) return;
    messages.dispatch('no_ad');
    this.hasVideo = false;
    this.close();
  }
}
