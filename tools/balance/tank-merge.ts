/**
 * Simulated players of the tank squad, who come for 40 minutes a day, watch no video and spend their diamonds:
 * `npx tsx tools/balance/tank-merge.ts [days] [players] [dares]`. Aims are rank 10 on the first day, 15 within ten days,
 * 20 within three weeks. They rise with half of the recommended power; with 1 for `dares` they wait for all of it, and
 * should have close fights, but hardly a breach.
 */
import { argv } from 'node:process';
import { Regular } from '../../games/tank-merge/testing/regular';
import { table } from './table';

const [days = 21, players = 1, dares] = argv.slice(2).map(Number);

for (let seed = 1; seed <= players; seed++) {
  const regular = new Regular(seed, dares);
  const { data, field } = regular.one.game;
  let breaches = 0;
  let fights = 0;
  field.breached.on(field, () => breaches++);
  let rank = 1;
  console.log(`player ${seed}`);
  const print = table('day', 'minute', 'rank', 'best plant', '  power', 'close fights', 'breaches', 'diamonds');
  for (let day = 1; day <= days; day++) {
    regular.day((minute) => {
      if (regular.rank === rank && minute < 40) return;
      rank = regular.rank;
      print(
        day,
        minute,
        rank,
        data.role.highestTank,
        field.PlayerPower().toExponential(1),
        regular.player.closeFights - fights,
        breaches,
        data.role.star,
      );
      breaches = 0;
      fights = regular.player.closeFights;
    });
  }
}
