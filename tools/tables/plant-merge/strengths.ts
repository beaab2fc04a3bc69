import type { ShuZhiCfg } from '../../../games/plant-merge/tables/rows';
import { type Anchors, curve, line, round } from './curve';

const STRENGTHS = 50;

/** Steps up (or down) at certain strengths: the last one reached holds. */
type Steps<T> = Readonly<Record<number, T>>;

function reached<T>(steps: Steps<T>, strength: number): T {
  const from = Object.keys(steps)
    .map(Number)
    .filter((each) => each <= strength);
  return steps[from.at(-1)!]!;
}

/**
 * What special monsters carry. Plants cost twice as much with each level, so this rises far faster than what an
 * ordinary monster pays: it is what the player grows by. `npx tsx tools/balance/plant-merge.ts` shows how fast.
 */
const fortune: Anchors = {
  1: 100,
  2: 900,
  3: 4500,
  4: 25000,
  5: 300000,
  6: 3e6,
  7: 16e6,
  8: 60e6,
  9: 200e6,
  10: 600e6,
  50: 1e20,
};

/**
 * Ordinary monsters and bosses pay little in their first rows. Once they are this strong, they come as veterans from
 * some rows further on, which change lanes more often and carry so many fortunes.
 */
export const veterans: Readonly<Record<number, { from: number; rowsOn: number; fortunes: number }>> = {
  101: { from: 4, rowsOn: 10, fortunes: 0.4 },
  105: { from: 6, rowsOn: 30, fortunes: 8 },
};

interface Kind {
  readonly id: number;
  readonly name: string;
  readonly monsterid: number;
  readonly speed: Steps<number>;
  readonly big: number;
  /** Gold for a kill: a curve of its own, or so many fortunes. */
  readonly money: Anchors | number;
  /** Gold for the weakest of them, where it is less. */
  readonly firstMoney?: number;
  readonly hp?: Anchors;
  readonly moonWalk?: Steps<string>;
  /** What makes it special. */
  readonly more?: (strength: number) => Partial<ShuZhiCfg>;
}

const ordinary = {
  money: { 1: 70, 10: 2540, 11: 3367, 50: 316000 },
  hp: { 1: 50, 10: 2318, 11: 2994, 50: 1039302 },
} satisfies Record<string, Anchors>;

const kinds: readonly Kind[] = [
  {
    id: 101,
    name: '普通僵尸',
    monsterid: 13,
    speed: { 1: 0.55, 2: 0.5, 3: 0.45, 4: 0.4 },
    big: 0.55,
    money: ordinary.money,
    moonWalk: { 1: '0', 11: '6,20', 20: '6,15' },
  },
  { id: 102, name: '带刀僵尸', monsterid: 14, speed: { 1: 0.75 }, big: 0.6, money: 0.8, firstMoney: 63 },
  {
    id: 103,
    name: '大妈僵尸',
    monsterid: 15,
    speed: { 1: 0.46, 2: 0.42, 3: 0.38, 4: 0.36 },
    big: 0.65,
    money: 1,
    firstMoney: 140,
    hp: { 1: 70, 50: 1455022 },
    moonWalk: { 1: '0', 11: '6,20', 21: '6,18', 31: '6,15', 41: '6,13' },
  },
  {
    id: 104,
    name: '道士僵尸',
    monsterid: 16,
    speed: { 1: 0.38 },
    big: 0.65,
    money: { 1: 52, 10: 1880, 50: 234405 },
    more: (strength) => ({
      type: 2,
      invisible: reached({ 1: '1,2', 5: '2,3', 16: '2.5,4', 31: '3,4' }, strength),
      // A tenth of a second less every two levels.
      invisibleCD: round(Math.max(3, 4.5 - 0.1 * Math.floor((strength - 1) / 2)), 1),
    }),
  },
  {
    id: 105,
    name: '吊瓶实验体',
    monsterid: 17,
    speed: { 1: 0.28 },
    big: 1.5,
    // Some ten fortunes for the first ones: a felled boss pays for a round of shopping.
    money: { 1: 2450, 2: 9000, 3: 45000, 4: 250000, 5: 1.8e6, 6: 2.8e6, 33: 3145870 },
    hp: { 1: 1000, 33: 3197340 },
    moonWalk: { 1: '6,20', 11: '6,17', 21: '6,15', 31: '6,13' },
    more: () => ({ isBoss: 1 }),
  },
  {
    id: 106,
    name: '魔毯僵尸',
    monsterid: 18,
    speed: { 1: 0.45, 4: 0.4 },
    big: 0.6,
    money: 1.2,
    more: (strength) => ({ type: 3, flash: round(line({ 1: 8, 50: 4 }, strength), 1) }),
  },
  {
    id: 107,
    name: '僵尸长老',
    monsterid: 19,
    speed: { 1: 0.4, 4: 0.36 },
    big: 0.6,
    money: 1.5,
    more: (strength) => ({ type: 7, shieldCount: reached({ 1: 1, 9: 2, 25: 3 }, strength), shieldHP: 0.4 }),
  },
  { id: 108, name: '迷你灯神', monsterid: 8, speed: { 1: 0.6 }, big: 0.4, money: 0.3, more: () => ({ type: 9 }) },
  {
    id: 109,
    name: '灯神僵尸',
    monsterid: 7,
    speed: { 1: 0.42, 4: 0.38 },
    big: 0.65,
    money: 1.2,
    more: (strength) => ({ type: 4, fission: reached({ 1: 2, 15: 3 }, strength), fissionID: 10800 + strength }),
  },
  { id: 110, name: '僵尸农场主', monsterid: 11, speed: { 1: 0.36 }, big: 0.65, money: 1.6, more: () => ({ type: 5 }) },
  { id: 111, name: '僵尸暴走族', monsterid: 12, speed: { 1: 0.6 }, big: 0.65, money: 1.3, more: () => ({ type: 6 }) },
  { id: 112, name: '小丑僵尸', monsterid: 10, speed: { 1: 0.42 }, big: 0.6, money: 1.4, more: () => ({ type: 8 }) },
  // These two come on gold levels only, and pay for the plants that the next levels ask for.
  { id: 113, name: '招财僵尸', monsterid: 21, speed: { 1: 0.5 }, big: 0.55, money: 12 },
  { id: 114, name: '进宝僵尸', monsterid: 22, speed: { 1: 0.45 }, big: 0.55, money: 15 },
];

function moneyOf({ firstMoney, id, money }: Kind, strength: number): number {
  const veteran = veterans[id];
  if (veteran && strength >= veteran.from + veteran.rowsOn) {
    return veteran.fortunes * curve(fortune, strength - veteran.rowsOn);
  }
  if (strength === 1 && firstMoney) return firstMoney;
  return typeof money === 'number' ? money * curve(fortune, strength) : curve(money, strength);
}

function row(kind: Kind, strength: number): ShuZhiCfg {
  const { id, name, monsterid, hp = ordinary.hp, moonWalk = { 1: '0' } } = kind;
  return {
    id: id * 100 + strength,
    name,
    type: 1,
    monsterid,
    isBoss: 0,
    level: strength,
    hp: round(curve(hp, strength)),
    speed: reached(kind.speed, strength),
    money: round(moneyOf(kind, strength)),
    big: kind.big,
    moonWalk: reached(moonWalk, strength),
    flash: 0,
    invisible: '0',
    invisibleCD: 0,
    fission: 0,
    fissionID: 0,
    shieldCount: 0,
    shieldHP: 0,
    ...kind.more?.(strength),
  };
}

export const strengths = (): ShuZhiCfg[] =>
  kinds.flatMap((kind) => Array.from({ length: STRENGTHS }, (_, index) => row(kind, index + 1)));
