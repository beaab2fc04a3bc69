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

/** Whether the buy button keeps to one plant, and how long nothing new comes: no plant, and no level. */
function watch({ stepped: { engine, game } }: Gardener): () => string {
  const bought: number[] = [];
  const news = [0];
  const note = (): void => void news.push(engine.steps / 3600);
  game.events.on('GET_PLANTS', bought, (plant) => void bought.push(plant!.level));
  for (const event of ['UNLOCK_NEW_PLANT', 'GAME_PASSLEVEL'] as const) game.events.on(event, news, note);
  return () => {
    const again = bought.filter((level, index) => level === bought[index - 1]).length / bought.length;
    const waits = news.slice(1).map((at, index) => at - news[index]!);
    return `${(100 * again).toFixed(0)} % bought like the one before, ${Math.max(...waits).toFixed(0)} minutes without anything new`;
  };
}

const steps: CareerStep[][] = [];
for (let seed = 1; seed <= players; seed++) {
  const began = performance.now();
  const gardener = new Gardener(seed, takes);
  const told = watch(gardener);
  let at = 0;
  for (const step of gardener.career(MOST)) {
    steps[step.level] = [...(steps[step.level] ?? []), step];
    at = step.at;
    if (step.level === last) break;
  }
  const speed = (at * 60_000) / (performance.now() - began);
  console.log(`Player ${seed}: ${at.toFixed(0)} minutes of play, ${speed.toFixed(0)} times faster than real time`);
  console.log(`  ${told()}`);
}

const print = table('level', 'at minute', 'best plant', 'lost');
for (const [level, all] of steps.entries()) {
  if (!all) continue;
  const minute = mean(all.map(({ at }) => at));
  const plant = mean(all.map(({ best }) => best));
  print(level, minute.toFixed(0), plant.toFixed(0), all.map(({ losses }) => losses).join(' '));
}
