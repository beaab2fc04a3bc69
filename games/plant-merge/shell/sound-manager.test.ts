/*
 * Checks through a stepped game that repeated sounds are thinned out and that muting covers
 * effects and music alike.
 */
import { expect, it } from 'vitest';
import { SteppedGame } from '../testing/stepped-game';

it('fifteen plants that fire at once are heard as two, and again after those have ended', () => {
  const { game, sound } = new SteppedGame();
  const fire = (): number => {
    for (let plant = 0; plant < 15; plant++) game.sounds.playName('plant_01');
    return sound.played.length;
  };
  game.sounds.playName('0');
  expect([fire(), fire()]).toEqual([2, 2]);
  // One of the two copies ends, so one more fits: 2 + 1 = 3.
  sound.played[0]!.stop();
  expect(fire()).toBe(3);
  game.sounds.muteAudio = true;
  // Muting stops all that sounds, so later two new copies start: 3 + 2 = 5.
  expect([fire(), sound.musicOn]).toEqual([3, false]);
  game.sounds.muteAudio = false;
  expect([fire(), sound.musicOn]).toEqual([5, true]);
});
