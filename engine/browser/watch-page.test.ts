/*
 * Plays a page being hidden and shown on stubbed browser objects, with a clock moved by hand, and
 * notes in order what the game is told.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Headless } from '../headless';
import { tellGame } from './watch-page';

afterEach(() => {
  vi.unstubAllGlobals();
});

it('tells a game of each absence how long it was, and stores its last words', () => {
  const page = Object.assign(new EventTarget(), { hidden: false });
  vi.stubGlobal('document', page);
  vi.stubGlobal('window', new EventTarget());
  const engine = new Headless({ design: { width: 750, height: 1334, fit: 'width' } });
  const heard: unknown[] = [];
  tellGame(engine, {
    start: async () => {},
    classes: {},
    // Puts its word off, so 'stored' is heard only because leaving flushes after hide.
    hide: () => engine.later.call(engine, () => heard.push('stored')),
    comeBack: (awayMs) => heard.push(awayMs),
  });
  for (const ms of [3000, 7_200_000]) {
    // This minute of play must not count as absence: the time of leaving is taken anew at each
    // hiding.
    engine.clock.pass(60_000);
    page.hidden = true;
    page.dispatchEvent(new Event('visibilitychange'));
    engine.clock.pass(ms);
    page.hidden = false;
    page.dispatchEvent(new Event('visibilitychange'));
  }
  expect(heard).toEqual(['stored', 3000, 'stored', 7_200_000]);
});
