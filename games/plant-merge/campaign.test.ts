import { describe, expect, it } from 'vitest';
import { Player } from './testing/player';
import { Pupil } from './testing/pupil';
import { SteppedGame } from './testing/stepped-game';

/** Lets a player win so many levels and returns what is stored then. */
function play(levels: number, seed: number, videos: boolean) {
  const stepped = new SteppedGame({ seed, videos });
  const player = new Player(stepped);
  // The processor's time, since others may be busy on it.
  const began = process.cpuUsage();
  expect(player.playTo(levels)).toBe(true);
  const pace = stepped.game.gameControl.onlineTime / (process.cpuUsage(began).user / 1000);
  expect(stepped.errors).toEqual([]);
  stepped.game.gameData.upload();
  return { pace, record: stepped.storage.get('udataCache'), videos: player.videos };
}

describe('a newcomer who does only what lessons and hands show', () => {
  const seeds = [1, 2, 3, 4, 5, 6];
  const pupilOf = (seed: number) => new Pupil(new SteppedGame({ seed, videos: seed % 2 === 0 }));

  it.each(seeds)('wins the first battles, and gets on for half an hour (seed %i)', (seed) => {
    const pupil = pupilOf(seed);
    expect([pupil.playTo(5, 10), pupil.losses]).toEqual([true, 0]);
    expect(pupil.playTo(10, 30)).toBe(true);
    pupil.playTo(99, 30);
    expect(pupil.longestWait).toBeLessThan(90_000);
  });

  it('loses at level 9 or 10 by doing nothing more from level 7 on', () => {
    const lostAt = seeds.map((seed) => {
      const pupil = pupilOf(seed);
      pupil.playTo(6, 10);
      return pupil.watchUntilLost();
    });
    // Some garden or other is lucky, or has an open lane.
    expect(lostAt.filter((level) => level < 9 || level > 10).length).toBeLessThan(2);
  });
});

describe('a player fights levels 1 to 12', () => {
  it('without videos, far faster than real time, and alike for the same seed', () => {
    const first = play(12, 2, false);
    // It is some hundred times on an idle machine.
    expect(first.pace).toBeGreaterThan(40);
    expect(first.videos).toBe(0);
    expect(play(12, 2, false).record).toBe(first.record);
    expect(play(12, 3, false).record).not.toBe(first.record);
  });

  it('with videos', () => {
    expect(play(12, 2, true).videos).toBeGreaterThan(10);
  });
});
