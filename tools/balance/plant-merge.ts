/**
 * Simulated players go through the plant-merge levels, from the first plant on:
 * `npx tsx tools/balance/plant-merge.ts [levels] [players] [videos]`. With `videos` they watch all that are offered.
 * Minutes are minutes of play. A player held up by one level for more than a day of play stops there.
 */
import { argv } from 'node:process';
import { type CareerStep, career } from '../../games/plant-merge/testing/career';

const [levels = 20, players = 4] = argv.slice(2).map(Number).filter(Number.isFinite);
const videos = argv.includes('videos');

const mean = (values: readonly number[]): number => values.reduce((sum, value) => sum + value, 0) / values.length;

const steps: CareerStep[][] = [];
for (let seed = 1; seed <= players; seed++) {
  for (const step of career({ seed, videos })) {
    if (step.level > levels) break;
    steps[step.level] = [...(steps[step.level] ?? []), step];
    if (!step.isWon) console.log(`Player ${seed} is stuck on level ${step.level} after ${step.at.toFixed(0)} minutes`);
  }
}

console.log('level  at minute  took  longest  videos  best plants       lost');
for (const [level, all] of steps.entries()) {
  if (!all) continue;
  const columns = [
    `${level}`.padStart(5),
    mean(all.map(({ at }) => at))
      .toFixed(0)
      .padStart(10),
    mean(all.map(({ took }) => took))
      .toFixed(1)
      .padStart(5),
    Math.max(...all.map(({ took }) => took))
      .toFixed(1)
      .padStart(8),
    mean(all.map((step) => step.videos))
      .toFixed(0)
      .padStart(7),
    ` ${all[0]!.plants.slice(0, 3).join(' ')}`.padEnd(18),
    all.map(({ losses, isWon }) => (isWon ? losses : '-')).join(' '),
  ];
  console.log(columns.join(' '));
}
