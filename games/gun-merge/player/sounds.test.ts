import { expect, test } from 'vitest';
import { newPlayer } from '../testing/new-player';
import { recordingPages } from '../testing/recording-pages';

test('the demonstration is silent, a battle is heard, and nothing at all once sounds are off', () => {
  const { screens, calls } = recordingPages();
  const player = newPlayer({ screens });
  const heard = (gameStatus: number): unknown[] => {
    calls.length = 0;
    player.battle = { gameStatus, tryGunId: 0 };
    player.playSound('boom1');
    player.playSound('merge', true);
    return calls.map(([, name]) => name);
  };
  expect([heard(0), heard(1)]).toEqual([['merge'], ['boom1', 'merge']]);
  player.soundOff();
  expect(heard(1)).toEqual([]);
});
