/**
 * Simulated players go through the gun-merge stages, from the first battle on:
 * `npx tsx tools/balance/gun-merge.ts [stages] [players] [gun] [child]`. With a gun they never take another one.
 * Minutes are minutes of play. A player held up by one battle for more than a day of play stops there.
 */
import { argv } from 'node:process';
import { type CareerStep, career } from '../../games/gun-merge/testing/career';
import { REACTION } from '../../games/gun-merge/testing/fighter';
import { newBattle } from '../../games/gun-merge/testing/new-battle';
import { mean, table } from './table';

const [stages = 20, players = 6, onlyGun = 0] = argv.slice(2).map(Number).filter(Number.isFinite);
const reaction = argv.includes('child') ? REACTION.child : REACTION.average;

const nameOf = ({ stage, isBoss }: CareerStep): string => `${isBoss ? 'boss ' : ''}${stage}`;

const battles = new Map<string, CareerStep[]>();
for (let seed = 1; seed <= players; seed++) {
  for (const step of career(newBattle({ seed }), { onlyGun, reaction })) {
    if (step.stage > stages) break;
    const name = nameOf(step);
    battles.set(name, [...(battles.get(name) ?? []), step]);
    if (!step.isWon) console.log(`Player ${seed} is stuck at ${name} after ${step.at.toFixed(0)} minutes`);
  }
}

const print = table('  stage', 'gun', 'at minute', 'longest', 'tries');
for (const [name, steps] of battles) {
  print(
    name,
    mean(steps.map(({ gun }) => gun)).toFixed(0),
    mean(steps.map(({ at }) => at)).toFixed(0),
    Math.max(...steps.map(({ took }) => took)).toFixed(1),
    steps.map(({ tries, isWon }) => (isWon ? tries : '-')).join(' '),
  );
}
