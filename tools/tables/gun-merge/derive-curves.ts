/**
 * Finds how guns must grow so that an average player gets them in good time, and writes the figures into the tables:
 * `npx tsx tools/tables/gun-merge/derive-curves.ts`. Run it again whenever a rule of the park changes.
 */
import { writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { seeded } from '#engine/seams/random';
import { gunLayout } from '../../../games/gun-merge/tables/records';
import { type GunCurve, gunsFrom } from '../../../games/gun-merge/tables/rows/guns';
import { writeTable } from '../../../games/gun-merge/tables/table-text';
import { newPlayer } from '../../../games/gun-merge/testing/new-player';
import { playPark } from './simulated-player';

/** When an average player shall hold the last gun, in minutes of play: about at stage 130. */
const LAST_GUN_AT = 330;
const LEVELS = 50;
const SEEDS = [1, 2, 3, 4, 5];

/** Each gun pays so much more than the one before. Prices rise faster: how much is what this script finds out. */
const OUTPUT = { first: 2, growth: 2.05 };
const FIRST_PRICE = 60;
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

function curvesOf(priceGrowth: number): GunCurve[] {
  return Array.from({ length: LEVELS }, (_, i) => ({
    power: power(i + 1),
    coinPrice: rounded(FIRST_PRICE * priceGrowth ** i),
    diamondPrice: 14 + 2 * i,
    output: rounded(OUTPUT.first * OUTPUT.growth ** i),
    lvlupReward: 5 * Math.ceil((i + 6) / 5),
  }));
}

/** Minutes until each level, for the middle one of some players. */
function pace(curves: readonly GunCurve[]): number[] {
  const gun = writeTable(gunsFrom(curves), gunLayout);
  const runs = SEEDS.map((seed) => {
    const times = Array<number>(LEVELS).fill(Number.POSITIVE_INFINITY);
    const player = newPlayer({ random: seeded(seed), texts: { gun } });
    playPark(player, 2 * LAST_GUN_AT * 60, (level, at) => {
      times[level - 1] = at / 60;
    });
    return times;
  });
  return runs.sort((a, b) => a.at(-1)! - b.at(-1)!)[Math.floor(runs.length / 2)]!;
}

function findPriceGrowth(): number {
  let [low, high] = [OUTPUT.growth, 3];
  for (let round = 0; round < 12; round++) {
    const middle = (low + high) / 2;
    if (pace(curvesOf(middle)).at(-1)! < LAST_GUN_AT) low = middle;
    else high = middle;
  }
  return (low + high) / 2;
}

const growth = findPriceGrowth();
const curves = curvesOf(growth);
const times = pace(curves).map((minutes, i) => `${i + 1}: ${minutes.toFixed(0)}`);
console.log(
  `Each gun costs ${growth.toFixed(3)} times the one before. Minutes to each level: ${times.slice(1).join(', ')}`,
);

const rows = curves.map((curve) => {
  // As the formatter writes it.
  const fields = Object.entries(curve).map(([name, value]) => `${name}: ${`${value}`.replace('e+', 'e')}`);
  return `  { ${fields.join(', ')} },\n`;
});
const target = fileURLToPath(new URL('../../../games/gun-merge/tables/rows/gun-curves.ts', import.meta.url));
writeFileSync(
  target,
  `import type { GunCurve } from './guns';

/** Level by level. Written by tools/tables/gun-merge/derive-curves.ts: change the figures there. */
export const gunCurves: readonly GunCurve[] = [
${rows.join('')}];
`,
);
