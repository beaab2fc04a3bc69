/**
 * Simulated players go through the plant-merge levels, from the first plant on:
 * `npx tsx tools/balance/plant-merge.ts [levels] [players] [videos]`. With `videos` they watch all that are offered.
 * Minutes are minutes of play. A player held up by one level for more than a day of play stops there.
 */
import { argv } from 'node:process';
import { type CareerStep, career } from '../../games/plant-merge/testing/career';
import { mean, table } from './table';

const [levels = 20, players = 4] = argv.slice(2).map(Number).filter(Number.isFinite);
const videos = argv.includes('videos');

const steps: CareerStep[][] = [];
for (let seed = 1; seed <= players; seed++) {
  for (const step of career({ seed, videos })) {
    if (step.level > levels) break;
    steps[step.level] = [...(steps[step.level] ?? []), step];
    if (!step.isWon) console.log(`Player ${seed} is stuck on level ${step.level} after ${step.at.toFixed(0)} minutes`);
  }
}

const print = table('level', 'at minute', 'took', 'longest', 'videos', '      best plants', 'lost');
for (const [level, all] of steps.entries()) {
  if (!all) continue;
  const times = all.map(({ took }) => took);
  print(
    level,
    mean(all.map(({ at }) => at)).toFixed(0),
    mean(times).toFixed(1),
    Math.max(...times).toFixed(1),
    mean(all.map((step) => step.videos)).toFixed(0),
    all[0]!.plants.slice(0, 3).join(' '),
    all.map(({ losses, isWon }) => (isWon ? losses : '-')).join(' '),
  );
}
