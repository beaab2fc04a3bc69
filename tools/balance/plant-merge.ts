/**
 * Lets a simulated player fight the plant-merge levels and prints how it went:
 * `npx tsx tools/balance/plant-merge.ts [levels] [seed] [videos]`.
 */
import { argv } from 'node:process';
import { Player } from '../../games/plant-merge/testing/player';
import { SteppedGame } from '../../games/plant-merge/testing/stepped-game';

const [levels = 12, seed = 1] = argv.slice(2, 4).map(Number);
const videos = argv.includes('videos');

const stepped = new SteppedGame({ seed, videos });
const player = new Player(stepped);
const { gameControl, gameData } = stepped.game;
const began = performance.now();

console.log(`Levels 1 to ${levels}, seed ${seed}, ${videos ? 'with' : 'without'} videos`);
console.log('level  minutes  lost  videos  best plants            gold');
for (let level = 1; level <= levels; level++) {
  const before = { time: gameControl.onlineTime, losses: player.losses, videos: player.videos };
  if (!player.playTo(level)) {
    console.log(`Level ${level} is a wall`);
    break;
  }
  const best = [...gameControl.plantList].sort((a, b) => b.data.level - a.data.level).slice(0, 4);
  const columns = [
    `${level}`.padStart(5),
    ((gameControl.onlineTime - before.time) / 60_000).toFixed(1).padStart(8),
    `${player.losses - before.losses}`.padStart(5),
    `${player.videos - before.videos}`.padStart(7),
    `  ${best.map(({ data }) => data.id).join(' ')}`.padEnd(25),
    gameData.gold.toFixed(0),
  ];
  console.log(columns.join(' '));
}
const real = performance.now() - began;
console.log(`${(gameControl.onlineTime / 60_000).toFixed(0)} minutes in ${(real / 1000).toFixed(1)} s`);
console.log(
  `${Math.round(gameControl.onlineTime / real)} times faster than real time, ${stepped.errors.length} errors`,
);
