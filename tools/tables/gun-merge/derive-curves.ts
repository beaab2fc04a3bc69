/**
 * Finds how fast prices must grow so that an average player gets the guns in good time:
 * `npx tsx tools/tables/gun-merge/derive-curves.ts`. Run it again whenever a rule of the park changes.
 */
import { seeded } from '#engine/seams/random';
import { gunLayout } from '../../../games/gun-merge/tables/records';
import { type GunCurve, gunCurves, OUTPUT } from '../../../games/gun-merge/tables/rows/gun-curves';
import { gunsFrom } from '../../../games/gun-merge/tables/rows/guns';
import { writeTable } from '../../../games/gun-merge/tables/table-text';
import { newPlayer } from '../../../games/gun-merge/testing/new-player';
import { playPark } from './simulated-player';

/** When an average player shall hold the last gun, in minutes of play: about at stage 130. */
const LAST_GUN_AT = 330;
const SEEDS = [1, 2, 3, 4, 5];

/** Minutes until each level, for the middle one of some players. */
function pace(curves: readonly GunCurve[]): number[] {
  const gun = writeTable(gunsFrom(curves), gunLayout);
  const runs = SEEDS.map((seed) => {
    const times = Array<number>(curves.length).fill(Number.POSITIVE_INFINITY);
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
    if (pace(gunCurves(middle)).at(-1)! < LAST_GUN_AT) low = middle;
    else high = middle;
  }
  return (low + high) / 2;
}

const growth = findPriceGrowth();
const times = pace(gunCurves(growth)).map((minutes, i) => `${i + 1}: ${minutes.toFixed(0)}`);
console.log(`PRICE_GROWTH in games/gun-merge/tables/rows/gun-curves.ts should be ${growth.toFixed(4)}.`);
console.log(`Minutes to each level: ${times.slice(1).join(', ')}`);
