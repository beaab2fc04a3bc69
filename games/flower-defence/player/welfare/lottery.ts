import { drawByWeight } from '#kit/chance/draw-by-weight';
import { RandomBetweenInt } from '../../shell/math-utils';
import { ReportDef } from '../../shell/report-def';
import type { Household } from '../household';

export const TYPE_GEM = 0;
export const TYPE_PHONE = 1;
export const TYPE_RED = 2;

/** A prize as one number: its kind + 1, how many (two digits), and its weight (two digits). */
export type LotteryPrizeCode = number;

/** In the order of the cells. */
const LOTTERIES: readonly LotteryPrizeCode[] = [10124, 20505, 20110, 20208, 10125, 30110, 30208, 30505];
const PHONE_PIECES = [5, 10, 15, 20, 25, 30, 35] as const;
const GEM_MIN = 100;
const GEM_MAX = 150;

export const getLotteryType = (code: LotteryPrizeCode): number => Math.floor(code / 10_000) - 1;
export const getLotteryCount = (code: LotteryPrizeCode): number => Math.floor((code % 10_000) / 100);
export const getLotteryWeight = (code: LotteryPrizeCode): number => code % 100;

export function getLotteryDiscribe(code: LotteryPrizeCode): string {
  const type = getLotteryType(code);
  if (type === TYPE_GEM) return '大量钻石';
  return `${type === TYPE_PHONE ? '手机碎片' : '红包碎片'}*${getLotteryCount(code)}`;
}

const codeOf = (type: number, count: number): LotteryPrizeCode => 10_000 * (type + 1) + 100 * count;

/** A draw. All of it is the player's already. */
export interface Draw {
  readonly code: LotteryPrizeCode;
  readonly cell: number;
  /** Shows the player what it has brought. */
  give(): void;
}

/** A draw for each boss, and seven days of pieces. They are collected for fun. */
export class Lottery {
  readonly lotteries = LOTTERIES;
  readonly phonePieces: readonly number[] = PHONE_PIECES;

  constructor(private readonly parts: Household) {}

  get lotteryCount(): number {
    return this.parts.own.lotteryCount;
  }

  set lotteryCount(count: number) {
    this.parts.own.lotteryCount = count;
    this.changed();
  }

  get hasLotteryRed(): boolean {
    return this.parts.own.lotteryRed > 0;
  }

  get hasLotteryPhone(): boolean {
    return this.parts.own.lotteryPhone > 0;
  }

  get redCount(): number {
    return this.parts.own.redPieces;
  }

  get phoneCount(): number {
    return this.parts.own.phonePieces;
  }

  get signCount(): number {
    return this.parts.own.lotterySignCount;
  }

  get hasSigned(): boolean {
    return this.parts.own.lotterySigned;
  }

  /** Something waits behind its button. */
  get isLit(): boolean {
    return this.lotteryCount > 0 || (!this.hasSigned && this.signCount < PHONE_PIECES.length);
  }

  /** A kind whose stock is used up is drawn no more. */
  getLotteryResult(): LotteryPrizeCode {
    const available = LOTTERIES.filter((code) => {
      const type = getLotteryType(code);
      return type === TYPE_GEM || (type === TYPE_PHONE ? this.hasLotteryPhone : this.hasLotteryRed);
    });
    return available[drawByWeight(this.parts.engine.random, available.map(getLotteryWeight))]!;
  }

  draw(): Draw {
    return this.take(this.getLotteryResult());
  }

  /** Takes a ticket, and books its prize before any light runs. */
  take(code: LotteryPrizeCode): Draw {
    const type = getLotteryType(code);
    const give = type === TYPE_GEM ? this.oweGems() : this.takePieces(type, getLotteryCount(code));
    this.parts.common.mpsdk.reportEvent(ReportDef.PHONE_LOTTERY);
    this.lotteryCount = Math.max(0, this.lotteryCount - 1);
    return { code, cell: LOTTERIES.indexOf(code), give };
  }

  /** The next of the seven steps. The call that comes back shows what it has given. */
  sign(): (() => void) | undefined {
    const pieces = PHONE_PIECES[this.signCount];
    if (this.hasSigned || pieces === undefined) return undefined;
    this.parts.own.lotterySignCount += 1;
    this.parts.own.lotterySigned = true;
    this.parts.own.phonePieces += pieces;
    this.parts.common.mpsdk.reportEvent(ReportDef.PHONE_SIGN);
    this.changed();
    return () => this.parts.windows.showWindow('WinWelfareGet', codeOf(TYPE_PHONE, pieces));
  }

  showTips(type: number): void {
    this.parts.windows.showWindow('WinWelfareTips', type);
  }

  private oweGems(): () => void {
    const amount = RandomBetweenInt(this.parts.engine.random, GEM_MIN, GEM_MAX + 1);
    const settle = this.parts.owed.owe('prize', { gems: amount });
    return () => {
      if (settle()) this.parts.events.event('GET_MANY_GEM', { amount, eventID: -1 });
    };
  }

  /** The last draw may take more than the stock holds. */
  private takePieces(type: number, count: number): () => void {
    const { own } = this.parts;
    if (type === TYPE_PHONE) {
      own.lotteryPhone -= count;
      own.phonePieces += count;
    } else {
      own.lotteryRed -= count;
      own.redPieces += count;
    }
    return () => this.parts.windows.showWindow('WinWelfareGet', codeOf(type, count));
  }

  private changed(): void {
    this.parts.events.event('MAIN_PHONE_UPDATE');
    this.parts.gameMgr.SaveData();
  }
}
