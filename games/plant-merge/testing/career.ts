import { Player } from './player';
import { SteppedGame } from './stepped-game';

/** After so many minutes of play a player puts the phone away until the next day. */
export const DAY = 40;

/** How a player got past a level, or didn't. */
export interface CareerStep {
  level: number;
  /** False when it took longer than a day: there the career ends. */
  isWon: boolean;
  /** Minutes of play that it took, with all defeats, and minutes since the first one. */
  took: number;
  at: number;
  losses: number;
  videos: number;
  /** The best plants, as they stand on the grid. */
  plants: readonly number[];
}

/** Level after level, from the first plant on. */
export function* career({ seed = 1, videos = false }): Generator<CareerStep> {
  const stepped = new SteppedGame({ seed, videos });
  const player = new Player(stepped);
  const { gameControl, gameData } = stepped.game;
  for (let level = 1; ; level++) {
    const before = { time: gameControl.onlineTime, losses: player.losses, videos: player.videos };
    const isWon = player.playTo(level, DAY);
    if (stepped.errors.length > 0) throw stepped.errors[0];
    yield {
      level,
      isWon,
      took: (gameControl.onlineTime - before.time) / 60_000,
      at: gameControl.onlineTime / 60_000,
      losses: player.losses - before.losses,
      videos: player.videos - before.videos,
      plants: gameControl.plantList.map(({ data }) => data.id).sort((a, b) => (b % 100) - (a % 100)),
    };
    if (!isWon || level === gameData.game.confings.lastGuanka) return;
  }
}
