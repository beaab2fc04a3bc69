import type { AirDropRow, LevelRow, ZombieBalanceRow } from '../../../games/flower-defence/tables/rows';
import { growing, levels } from './columns';

/**
 * Up to level 27 each asks for nearly one new plant, soon for half of one. No career gets beyond 110.
 * `tools/balance/flower-defence.ts` tells how long nothing new comes.
 */
const hitPoints = growing(
  [60, 150, 300, 600],
  [10, 1.81294],
  [14, 1.62],
  [27, 2],
  [32, 1.7],
  [110, 1.48048],
  [150, 1.01],
);
const coins = growing(
  [150, 300, 600, 900, 1350],
  [10, 1.43654],
  [14, 1.9],
  [26, 2.2],
  [30, 2.3],
  [60, 1.69],
  [110, 1.62859],
  [150, 1.01],
);

export const balance: readonly ZombieBalanceRow[] = levels(150).map((Level) => {
  const row = { Level, HP: hitPoints(Level), Coin: coins(Level) };
  if (Level === 1) return row;
  const Coin3 = (row.Coin * 56) / 15;
  return { ...row, Coin1: 0.75 * Coin3, Coin2: Coin3 / 2.2, Coin3, Coin4: 45 * Coin3, Diamond: 50 };
});

interface Waves {
  /** Ordinary zombies of each wave. One companion follows them, and after the last wave comes the boss. */
  readonly counts: readonly number[];
  readonly hard: readonly number[];
}

const short: Waves = { counts: [3, 5], hard: [1, 1.5] };
const longer: Waves = { counts: [4, 6, 8], hard: [1, 1.3, 1.6] };
const full: Waves = { counts: [5, 7, 9, 11], hard: [1, 1.3, 1.5, 1.8] };

const wavesOf = (level: number): Waves => (level < 6 ? short : level < 10 ? longer : full);

/** Evenly from the first to the tenth level, then always the same. */
const rising = (level: number, from: number, to: number): number =>
  from + ((to - from) * (Math.min(level, 10) - 1)) / 9;

const last = 109;

export const levelWaves: readonly LevelRow[] = levels(last)
  .flatMap((Level) => {
    const { counts, hard } = wavesOf(Level);
    const speed = rising(Level, 1, 1.4);
    const common = { Level, HP1: Level, Speed1: speed, Speed2: speed, Goblin: 20 };
    const waves = counts.map((Count1, index) => ({
      ...common,
      Wave: index + 1,
      Enemy1: 2000 + Level,
      Count1,
      HpMulti1: hard[index]!,
      SPMulti1: 1.5,
      Enemy2: 22001 + Level,
      Count2: 1,
      HP2: Level + 1,
      HpMulti2: hard[index]!,
      SPMulti2: 1.5,
    }));
    const boss = {
      ...common,
      Wave: counts.length + 1,
      Enemy1: 12000 + Level,
      Count1: 1,
      HpMulti1: rising(Level, 10, 20),
      SPMulti1: rising(Level, 20, 40),
    };
    return [...waves, boss];
  })
  .map((row, index) => ({ ID: index + 1, ...row }));

const freeOf = (level: number): number =>
  level <= 5 ? 1 : level <= 9 ? 2 : level === 10 ? 3 : level <= 14 ? 4 : level - 10;

/** A second level that is as likely. */
const others: Readonly<Record<number, number>> = { 4: 2, 5: 2, 10: 4, 13: 5, 15: 6 };

/** What the bee brings from these levels on, evenly between. */
const bee = [
  [1, 1],
  [4, 1],
  [10, 4],
  [13, 7],
  [15, 9],
  [20, 13],
  [64, 55],
] as const;

/** Plants that come several at once: from the bee, and from the wheel. */
export function paidOf(level: number): number {
  const next = bee.findIndex(([from]) => level <= from);
  const [to, high] = bee[next]!;
  const [from, low] = bee[next - 1] ?? bee[0];
  return to === from ? high : Math.round(low + ((high - low) * (level - from)) / (to - from));
}

export const deliveries: readonly AirDropRow[] = levels(64).map((Level) => ({
  Level,
  FreePlant1: freeOf(Level),
  FreePlant2: others[Level] ?? 0,
  PaidPlant1: paidOf(Level),
}));
