/** What grows from level to level. */
export interface GunCurve {
  /** Damage a second to an enemy in front. */
  power: number;
  coinPrice: number;
  diamondPrice: number;
  /** Coins a second in the park. */
  output: number;
  lvlupReward: number;
}

const LEVELS = 50;
const FIRST_PRICE = 60;
/** Each gun costs so many times the one before. tools/tables/gun-merge/derive-curves.ts finds the right figure. */
const PRICE_GROWTH = 2.5991;
export const OUTPUT = { first: 2, growth: 2.05 };
/**
 * The first guns grow fast: a player who keeps the first one is stuck before stage 10. From then on they keep pace with
 * the enemies of the stage that a player has reached by then.
 */
const POWER = { first: 40, growth: 1.19, fastUpTo: 6, laterGrowth: 1.0685 };

/** Prices have two digits that matter: more are hard to remember. */
const rounded = (value: number): number => (value < 10 ? Math.round(value) : Number(value.toPrecision(2)));

function power(level: number): number {
  const { first, growth, fastUpTo, laterGrowth } = POWER;
  const fast = Math.min(level, fastUpTo);
  return Math.round(first * growth ** (fast - 1) * laterGrowth ** (level - fast));
}

/** Level by level. */
export const gunCurves = (priceGrowth = PRICE_GROWTH): GunCurve[] =>
  Array.from({ length: LEVELS }, (_, i) => ({
    power: power(i + 1),
    coinPrice: rounded(FIRST_PRICE * priceGrowth ** i),
    diamondPrice: 14 + 2 * i,
    output: rounded(OUTPUT.first * OUTPUT.growth ** i),
    lvlupReward: 5 * Math.ceil((i + 6) / 5),
  }));
