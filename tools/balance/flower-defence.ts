/**
 * Simulated players go through the garden, from the first plant on:
 * `npx tsx tools/balance/flower-defence.ts [level] [players] [free|all]`. Minutes are minutes of play. With `free` they
 * take what windows give without a video, with `all` every reward as if they had watched one; they leave the free gems
 * of the menu alone.
 */
import { argv } from 'node:process';
import { type CareerStep, Gardener } from '../../games/flower-defence/testing/gardener';
import { mean, table } from './table';

const [last = 40, players = 2] = argv.slice(2, 4).map(Number);
const takes = (['free', 'all'] as const).find((what) => argv.includes(what));
/** Careers end here. */
const MOST = 1500;

const steps: CareerStep[][] = [];
for (let seed = 1; seed <= players; seed++) {
  const began = performance.now();
  const gardener = new Gardener(seed, takes);
  let at = 0;
  for (const step of gardener.career(MOST)) {
    steps[step.level] = [...(steps[step.level] ?? []), step];
    at = step.at;
    if (step.level === last) break;
  }
  const speed = (at * 60_000) / (performance.now() - began);
  console.log(`Player ${seed}: ${at.toFixed(0)} minutes of play, ${speed.toFixed(0)} times faster than real time`);
  const again = `${(100 * gardener.boughtAgain).toFixed(0)} % bought like the one before`;
  console.log(`  ${again}, ${gardener.longestWait.toFixed(0)} minutes without anything new`);
}

const print = table('level', 'at minute', 'best plant', 'lost');
for (const [level, all] of steps.entries()) {
  if (!all) continue;
  const minute = mean(all.map(({ at }) => at));
  const plant = mean(all.map(({ best }) => best));
  print(level, minute.toFixed(0), plant.toFixed(0), all.map(({ losses }) => losses).join(' '));
}
