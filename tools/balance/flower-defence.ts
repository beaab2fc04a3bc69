/**
 * A simulated player goes his way through the garden, from the first plant on:
 * `npx tsx tools/balance/flower-defence.ts [level] [players] [all]`. Minutes are minutes of play. With `all` he takes every
 * reward as if he had watched a video for it, but leaves the free gems of the menu alone.
 */
import { argv } from 'node:process';
import { type CareerStep, Gardener } from '../../games/flower-defence/testing/gardener';

const [last = 40, players = 2] = argv.slice(2, 4).map(Number);
const takesAll = argv.includes('all');
/** Nobody plays longer than this. */
const MOST = 1500;

const mean = (values: readonly number[]): number => values.reduce((sum, value) => sum + value, 0) / values.length;

const steps: CareerStep[][] = [];
for (let seed = 1; seed <= players; seed++) {
  const began = performance.now();
  let at = 0;
  for (const step of new Gardener(seed, takesAll).career(MOST)) {
    steps[step.level] = [...(steps[step.level] ?? []), step];
    at = step.at;
    if (step.level === last) break;
  }
  const speed = (at * 60_000) / (performance.now() - began);
  console.log(`Player ${seed}: ${at.toFixed(0)} minutes of play, ${speed.toFixed(0)} times faster than real time`);
}

console.log('level  at minute  best plant  lost');
for (const [level, all] of steps.entries()) {
  if (!all) continue;
  const columns = [
    `${level}`.padStart(5),
    mean(all.map(({ at }) => at))
      .toFixed(0)
      .padStart(10),
    mean(all.map(({ best }) => best))
      .toFixed(0)
      .padStart(11),
    ` ${all.map(({ losses }) => losses).join(' ')}`,
  ];
  console.log(columns.join(' '));
}
