/**
 * A simulated player merges, buys and rises in the tank squad, without a video, and never rests:
 * `npx tsx tools/balance/tank-merge.ts [minutes] [seed]`. Breaches are those since the line before.
 */
import { argv } from 'node:process';
import { Player } from '../../games/tank-merge/testing/player';
import { SteppedGame } from '../../games/tank-merge/testing/stepped-game';

const [minutes = 60, seed = 1] = argv.slice(2).map(Number);
/** Each of the first minutes, then every fifth. */
const FIRST = 10;

const one = new SteppedGame({ seed });
const { data, field, ranks } = one.game;
const player = new Player(one);
let breaches = 0;
field.breached.on(field, () => breaches++);

console.log('minute  rank  best plant  power  for the next rank  breaches');
for (let minute = 1; minute <= minutes; minute++) {
  player.play(1);
  if (minute > FIRST && minute % 5 !== 0) continue;
  const { lv, highestTank } = data.role;
  const columns = [minute, lv, highestTank, field.PlayerPower(), ranks.next.rightPower, breaches];
  console.log(columns.map((value, i) => String(value).padStart([6, 5, 11, 6, 18, 9][i]!)).join(' '));
  breaches = 0;
}
