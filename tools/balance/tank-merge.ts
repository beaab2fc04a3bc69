/**
 * Simulated players of the tank squad, who come for 40 minutes a day, watch no video and spend their diamonds:
 * `npx tsx tools/balance/tank-merge.ts [days] [players]`. Aims are rank 10 on the first day, 15 within ten days,
 * 20 within three weeks.
 */
import { argv } from 'node:process';
import { Regular } from '../../games/tank-merge/testing/regular';

const [days = 21, players = 1] = argv.slice(2).map(Number);

for (let seed = 1; seed <= players; seed++) {
  const regular = new Regular(seed);
  const { data, field } = regular.one.game;
  let breaches = 0;
  field.breached.on(field, () => breaches++);
  let rank = 1;
  console.log(`player ${seed}\n day  minute  rank  best plant  power  breaches  diamonds`);
  for (let day = 1; day <= days; day++) {
    regular.day((minute) => {
      if (regular.rank === rank && minute < 40) return;
      rank = regular.rank;
      const columns = [
        day,
        minute,
        rank,
        data.role.highestTank,
        field.PlayerPower().toExponential(1),
        breaches,
        data.role.star,
      ];
      console.log(columns.map((value, i) => String(value).padStart([4, 7, 5, 11, 8, 8, 9][i]!)).join(' '));
      breaches = 0;
    });
  }
}
