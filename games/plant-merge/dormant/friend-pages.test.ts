/*
 * Opens dialogs in a running game, puts the pages with friend buttons on them, and taps those
 * buttons. What a tap does is read from the commands posted to a host that only records them, or
 * from the game's latest report. Frames must be stepped after each change, since pages and taps
 * take effect as the engine runs.
 */
import { expect, it } from 'vitest';
import { Screens } from '#engine/screens/screens';
import type { DialogPage } from '../pages/dialog-page';
import { GuankaFailPage } from '../pages/guanka-fail-page';
import { RankPage } from '../pages/rank-page';
import type { GuankaFailDialog } from '../rules/dialogs/guanka-fail-dialog';
import type { InviteNewPlayerDialog } from '../rules/dialogs/invite-new-player-dialog';
import type { RankView } from '../rules/dialogs/rank-dialog';
import { openedPage } from '../testing/opened-page';
import { openAny } from './dialogs/all-dialogs';
import type { DailyAwardDialog } from './dialogs/daily-award-dialog';
import { addButtons, addPages, FriendDailyPage, FriendInvitationsPage } from './friend-pages';
import { Friends } from './friends';

it('pages for hosts that know the player’s friends have buttons for them', async () => {
  const { engine, game } = await openedPage();
  const turned: string[] = [];
  const friends = new Friends(game, { postMsg: ({ command }) => turned.push(command) });
  const screens = new Screens(engine);
  const opened = <D>(
    path: 'dialog/Rank.scene' | 'dialog/InviteNewPlayer.scene' | 'dialog/DailyAward.scene' | 'dialog/GuankaFail.scene',
  ): D => {
    openAny(game, path);
    engine.drive.step(2);
    return game.layers.dialogs.at(-1) as D;
  };
  // Shows a page, taps the buttons in order and tells for each whether it was there to be tapped.
  // The page is dropped again so that it cannot catch later taps.
  const tap = (page: DialogPage, ...buttons: string[]): boolean[] => {
    screens.show(page, 'top');
    engine.drive.step(60);
    const taps = buttons.map((button) => {
      const isThere = engine.drive.tap(button);
      engine.drive.step();
      return isThere;
    });
    screens.drop(page);
    engine.drive.step(60);
    return taps;
  };
  engine.drive.step(60);
  game.guide.hideGuide();
  const ranking = new RankPage(engine, opened<RankView>('dialog/Rank.scene'));
  addPages(ranking, friends);
  tap(ranking, 'nextBtn', 'preBtn');
  expect(turned).toEqual(['next', 'pre']);
  const invitations = opened<InviteNewPlayerDialog>('dialog/InviteNewPlayer.scene');
  const daily = opened<DailyAwardDialog>('dialog/DailyAward.scene');
  for (const [page, event] of [
    [new FriendInvitationsPage(engine, invitations, friends), 'zuliyaoqinganniu'],
    [new FriendDailyPage(engine, daily, friends), 'meirizuanshiyaoqing'],
  ] as const) {
    screens.show(page, 'top');
    engine.drive.step(60);
    // The last button of the first row.
    const { x, y, width } = engine.drive.find('list')!;
    // Down and up under one id make a tap. 70 from the right edge and 50 down falls inside the
    // button on both pages: it begins 14 from the edge, is at least 114 wide, and has its middle
    // at 50 in a row of 106.
    for (const kind of ['down', 'up'] as const) engine.touches.report({ kind, id: 1, x: x + width - 70, y: y + 50 });
    engine.drive.step();
    expect(game.reports.all.at(-1)!.event).toBe(event);
  }
  const lost = new GuankaFailPage(engine, opened<GuankaFailDialog>('dialog/GuankaFail.scene'));
  addButtons(lost, friends);
  // The friends have nothing behind these two buttons yet, so both stay hidden and no tap finds
  // them.
  expect(tap(lost, 'strongBtn', 'btnAddprogram')).toEqual([false, false]);
});
