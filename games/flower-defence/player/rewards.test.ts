/*
 * Wins prizes, ends videos by hand and restarts on the same storage, to check that a prize reaches
 * the purse once and a failed video costs nothing.
 */
import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { TestHost } from '#kit/testing/test-host';
import { SteppedGame, saved } from '../testing/stepped-game';
import { times } from './rewards';

const hundred = { coins: 100 };

/**
 * The purse starts at zero, which the record accepts as a real amount, so the totals below are the
 * rewards alone.
 */
function start(storage = new MemoryStorage(saved({ player: { coinAmount: 0, gemAmount: 0 } }))) {
  const page = new TestHost();
  const stepped = new SteppedGame({ storage, page });
  return { ...stepped, stepped, page, storage, player: stepped.game.player };
}

it('pays the best of all ways once, however late the videos end', () => {
  const { game, page, player } = start();
  const reward = game.win(hundred);
  const five = () => game.share.ask(reward.video(5, times(5, hundred)));
  five();
  five();
  game.share.ask(reward.video(3, times(3, hundred)));
  expect(player.Coin).toBe(0);
  reward.take();
  expect(player.Coin).toBe(100);
  page.close();
  page.close();
  page.close();
  // 100 were paid plainly, the fivefold video adds the missing 400, and the threefold one adds
  // nothing beyond that. In the other order it would be 100 + 200 + 200, again 500.
  expect(player.Coin).toBe(500);
});

it('pays at the next start what was left untaken, and never twice', () => {
  const { game, stepped, storage } = start();
  game.win({ coins: 100, gems: 5 });
  game.win({ gems: 7 }).take();
  game.win({ gems: 1000 }).refuse();
  stepped.step(2);
  const later = start(storage);
  // The untaken prize arrives now with 100 coins and 5 gems; the other 7 gems were taken before.
  // The refused 1000 are no longer owed.
  expect([later.player.Coin, later.player.Gem]).toEqual([100, 12]);
  later.stepped.step(2);
  expect(start(storage).player.Gem).toBe(12);
});

it('holds the battle during a video, and its reward for 3 s', () => {
  const { game, page, stepped } = start();
  const paid: string[] = [];
  game.events.on('UI_WINFAILVIDEOOK', paid, () => paid.push('counted'));
  const info = { shareid: 1, pay: () => paid.push('paid') };
  game.share.forceVideo(info);
  page.close();
  stepped.wait(2900);
  expect([game.gameMgr.IsPause, paid]).toEqual([true, []]);
  // 2900 + 150 ms passes the 3 s. The payment has to come before the event that reports it.
  stepped.wait(150);
  expect([game.gameMgr.IsPause, paid]).toEqual([false, ['paid', 'counted']]);
});

it('says so when no video comes, and takes and stops nothing', () => {
  const { game, page, stepped } = start();
  // Without a parent there is nobody to play the video, so both requests must fail at once.
  page.parent = undefined;
  const failed: string[] = [];
  const info = { shareid: 1, pay() {}, failed: () => failed.push('failed') };
  game.share.forceVideo(info);
  game.share.forceVideo(info);
  expect([game.gameMgr.IsPause, failed.length, stepped.told]).toEqual([
    false,
    2,
    ['视频无法播放，过一会再试试吧。', '视频无法播放，过一会再试试吧。'],
  ]);
});
