import { expect, it } from 'vitest';
import { playedGame } from './testing/played-game';

it('starts a new player at home, with the demonstration behind', async () => {
  const errors: unknown[] = [];
  const log = { note: () => {}, error: (text: string, cause?: unknown) => void errors.push([text, cause]) };
  const { engine, game } = await playedGame({ log });
  for (let i = 0; i < 600; i++) engine.step();
  expect(game.pages.isPageVisible('PageMain')).toBe(true);
  expect(game.guide.isGuiding).toBe(true);
});
