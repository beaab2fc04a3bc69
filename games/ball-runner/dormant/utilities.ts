import type { Container } from 'pixi.js';
import type { Engine } from '#engine/engine';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

const format = (n: number): string => (n < 10 ? `0${n}` : String(n));

export const TimeUtil = {
  SECOND,
  MINUTE,
  HOUR,
  DAY: 24 * HOUR,
  format,
  /** Hours go on beyond a day: 25:00:00. */
  getHourMinuteSecond: (ms: number): string =>
    [ms / HOUR, (ms / MINUTE) % 60, (ms / SECOND) % 60].map((part) => format(Math.floor(part))).join(':'),
};

export const uiUtil = ({ stage }: Engine) => ({
  scale: 1,
  adapt(_view: unknown): void {},
  addToStage: (node: Container): void => void stage.root.addChild(node),
  getStageHeight: (): number => stage.height,
});

interface Clearable {
  clear(): void;
}

const pools = new Map<string, object[]>();

function take<T extends object>(sign: string, Kind: new () => T): T {
  return (pools.get(sign)?.pop() as T | undefined) ?? new Kind();
}

function put(sign: string, thing: object | null | undefined): void {
  if (thing) pools.set(sign, [...(pools.get(sign) ?? []), thing]);
}

/** Things that are used again, by a sign of their own. */
export const Pool = {
  get: take,
  recover(sign: string, thing: Clearable | null | undefined): void {
    thing?.clear();
    put(sign, thing);
  },
  getSysObj: take,
  recoverSysObj: put,
};

/** One entry in the search for opponents: whose picture appears, and when. */
export class MatchPlayerData implements Clearable {
  icon = '';
  matchTime = 0;

  clear(): void {
    this.icon = '';
    this.matchTime = 0;
  }

  destroy(): void {}
}
