/*
 * Tries the strip of other games on a page with the `app` setting off, since the strip does
 * nothing when it is on. The first test builds a strip by itself over a host that notes where each
 * tap leads. The second goes through the page's own rooms and watches the strip come and go with
 * the shop of cards.
 */
import { expect, it } from 'vitest';
import type { ViewMgr } from '../../pages/view-mgr';
import { platform } from '../../shell/platform';
import { openedPage } from '../../testing/opened-page';
import { type Host, noHost, Place } from '../platform/host';
import { Rooms } from '../rooms';
import { EAwardStae } from '../trials/ad-mgr';
import { GuessYouLike } from './guess-you-like';

it('shows the first four of six games, those that have paid last, and pays for none of them again', async () => {
  const { engine, game } = await openedPage({}, { settings: { ...platform, app: false } });
  const games = ['a', 'b', 'c', 'd', 'e', 'f'].map((appid) => ({ appid, title: appid, icon: 'icon/gift' }));
  const gone: unknown[] = [];
  const Ad: Host['Ad'] = {
    ...noHost.Ad,
    getExcitationList: async () => games,
    click: ({ appid }, place) => void gone.push([appid, place]),
    clickSync: ({ appid }, place) => void gone.push([appid, place]),
  };
  const rooms = new Rooms(game, { ...noHost, Ad });
  const strip = new GuessYouLike(engine, rooms, game.windows as ViewMgr);
  rooms.trials.checkLastRestFreeEardDate();
  // Three of the six are marked as paid, so sorting brings d to place 0 and a to place 3, the last
  // one shown.
  for (const appid of ['a', 'b', 'c']) rooms.trials.setGameState(appid, EAwardStae.Play);
  strip.showGuessYouLike(true);
  // The host's list comes by a promise, so the strip has no cells until that has been waited for.
  await Promise.resolve();
  engine.drive.step(30);
  const { x, y } = engine.drive.find('list_Game')!;
  // Cells lie 160 apart and are tapped 80 in. Place 4 is past the fourth cell, so its tap must add
  // nothing.
  for (const place of [0, 3, 4]) {
    for (const kind of ['down', 'up'] as const) {
      engine.touches.report({ kind, id: 1, x: x + 80 + 160 * place, y: y + 60, isSure: true });
    }
    engine.drive.step(2);
  }
  expect(gone).toEqual([
    ['d', Place.STRIP],
    ['a', Place.PAID],
  ]);
  strip.showGuessYouLike(false);
  expect(engine.drive.find('list_Game')).toBe(null);
});

it('lies below the shop of cards for as long as that is open', async () => {
  const { engine, game } = await openedPage({}, { settings: { ...platform, app: false } });
  const view = game.windows as ViewMgr;
  await view.fetchRooms();
  view.showWindow('WinCardShop');
  const isThere = () => engine.drive.find('list_Game') !== null;
  const before = isThere();
  view.getWindow('WinCardShop')!.Hide();
  expect([before, isThere()]).toEqual([true, false]);
});
