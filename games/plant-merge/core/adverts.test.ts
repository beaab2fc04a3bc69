/*
 * Plays adverts against a stepped game to pin down which request each close pays.
 */
import { expect, it } from 'vitest';
import { SteppedGame } from '../testing/stepped-game';

it('pays each request once, the newest first, though the box tells every close to whoever asked last', () => {
  const { game, portal } = new SteppedGame({ videos: true });
  const heard: string[] = [];
  for (const name of ['first', 'second']) {
    game.adverts.playAd(
      () => heard.push(name),
      () => heard.push('over'),
    );
  }
  // Three closes for two requests: the first pays 'second', the next falls back to 'first', the
  // last finds none open.
  for (let close = 0; close < 3; close++) portal.answer();
  expect(heard).toEqual(['second', 'over', 'first', 'over']);

  game.adverts.playAd(() => heard.push('failed'));
  portal.answer(10010);
  portal.answer();
  expect(heard).not.toContain('failed');
});
