import type { BuyType, PlantsUpgradeRow, ShopSortRow } from '../../../games/flower-defence/tables/rows';
import { paidOf } from './battle';
import { levels } from './columns';

/** The offers from a best plant on: that plant itself, then those below it. */
const offers: readonly (readonly [from: number, types: string])[] = [
  [1, 'M'],
  [2, 'U M'],
  [3, 'U M M'],
  [4, 'U M M M'],
  [5, 'U U M M M'],
  [6, 'U U M M M M'],
  [7, 'U U M M M M M'],
  [8, 'U U AD M M M M M'],
  [11, 'U U G AD M M M M'],
  [26, 'U U G G AD M M M'],
  [40, 'U U G G M AD M M'],
  [60, 'U U G G M M AD M'],
];

const typesOf = (level: number): BuyType[] =>
  offers
    .filter(([from]) => from <= level)
    .at(-1)![1]
    .split(' ') as BuyType[];

/** The best plant that is had for coins or a video. */
export const bestSold = (level: number): number =>
  level - typesOf(level).findIndex((type) => type === 'M' || type === 'AD');

export const shopSort: readonly ShopSortRow[] = levels(64).map((level) => {
  const types = typesOf(level);
  const columns = types.map((type, below) => [below === 0 ? 'MAX' : `MAX_${below}`, type] as const);
  const video = types.indexOf('AD');
  return {
    level,
    ...Object.fromEntries(columns),
    ...(video > 0 ? { [`MAX_WEIGHT${video}`]: 1 } : {}),
    TurnLevel: paidOf(level),
  };
});

/** Offers after a merge to grow by more than one level at once. */
export const upgrades: readonly PlantsUpgradeRow[] = [
  { id: 1, Level: -3, Limit: 5, probabilty: 0.3, LevelUp: [2, 3] },
  { id: 2, Level: -2, Limit: 4, probabilty: 0.2, LevelUp: [2, 2] },
  { id: 3, Level: -1, Limit: 3, probabilty: 0.15, LevelUp: [1, 1] },
  { id: 4, Level: 0, Limit: 2, probabilty: 0.05, LevelUp: [1, 1] },
];
