/**
 * What each plant of the plant-merge game is worth, and how much more than the one it was merged from:
 * `npx tsx tools/balance/plants.ts`.
 */
import { worthOf } from '../../games/plant-merge/testing/worth';
import { plants } from '../tables/plant-merge/plants';

let last = 0;
console.log('plant  damage a second');
for (const { id, level, name } of plants()) {
  const worth = worthOf(id);
  const gain = level === 1 || last === 0 ? '' : `x ${(worth / last).toFixed(2)}`;
  console.log(`${id}  ${worth.toFixed(1).padStart(10)}  ${gain.padEnd(7)} ${name}`);
  last = worth;
}
