/*
 * Checks that the search returns the frame that has `window.drive`, be it the page itself or one
 * nested inside.
 */
import { expect, test } from 'vitest';
import { games } from '../../box/games';
import { gameFrame } from './game-frame';
import { openPage } from './open-page';

test('a game is found in its page, in a frame of that page, and in the box', async () => {
  const { 'gun-merge': alone, 'tank-merge': framed } = games;
  // An init script runs in every frame, so without the check of the path an outer page would have
  // `window.drive` too and could be found first.
  const before = (path: string) => (context: { addInitScript(script: string): Promise<unknown> }) =>
    context.addInitScript(`if (location.pathname.endsWith('${path}')) window.drive = {};`);
  const inner = 'game/zombie4/gameIndex3.html';
  for (const [address, path] of [
    [alone.page, alone.page],
    [framed.page, inner],
    ['#tank-merge', inner],
  ] as const) {
    const page = await openPage(address, { site: 'standIns', before: before(path) });
    expect(new URL((await gameFrame(page)).url()).pathname).toBe(`/${path}`);
  }
});
