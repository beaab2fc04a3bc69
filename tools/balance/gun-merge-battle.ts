/**
 * A scripted player fights the gun-merge stages: `npx tsx tools/balance/gun-merge-battle.ts [stages] [seed] [gun]`.
 * Without a gun he takes the one that a usual player has by then.
 */
import { argv } from 'node:process';
import { type BattleReport, campaign } from '../../games/gun-merge/testing/campaign';
import { newBattle } from '../../games/gun-merge/testing/new-battle';

const [stages = 18, seed = 1, onlyGun = 0] = argv.slice(2).map(Number);

/** Players merge their first guns quickly, then about one level a stage. */
const usualGun = (stage: number): number => Math.min(50, 2 + Math.round(0.8 * stage));

const cells = ({ stage, isBoss, gun, isWin, seconds, kills, heartsLost }: BattleReport): string[] => [
  `${stage}${isBoss ? ' boss' : ''}`,
  String(gun),
  isWin ? 'won' : 'lost',
  `${seconds} s`,
  String(kills),
  String(heartsLost),
];
const print = (row: readonly string[]): void => console.log(row.map((cell) => cell.padStart(9)).join(''));

const start = performance.now();
let seconds = 0;
print(['stage', 'gun', '', 'time', 'kills', 'hearts']);
for (const report of campaign(newBattle({ seed }), stages, (stage) => onlyGun || usualGun(stage))) {
  print(cells(report));
  seconds += report.seconds;
}
const took = (performance.now() - start) / 1000;
console.log(
  `${Math.round(seconds / 60)} min of battle in ${took.toFixed(1)} s, ${Math.round(seconds / took)} times as fast as real time`,
);
