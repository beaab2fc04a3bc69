/*
 * Checks which effects reach the sound player at home, in battle and after switching off, with one
 * ordinary and one forced effect.
 */
import { expect, test } from 'vitest';
import { newPlayer } from '../testing/new-player';

test('the demonstration is silent, a battle is heard, and nothing at all once sounds are off', () => {
  const player = newPlayer();
  const { played } = player.world.sound;
  const heard = (gameStatus: number): string[] => {
    // Emptied in place, because `played` is the very array into which the world's sound records.
    played.length = 0;
    player.battle = { gameStatus, tryGunId: 0, isFought: false };
    player.playSound('boom1');
    player.playSound('merge', true);
    return played.map(({ name }) => name);
  };
  expect([heard(0), heard(1)]).toEqual([['merge'], ['boom1', 'merge']]);
  player.soundOff();
  expect(heard(1)).toEqual([]);
});
