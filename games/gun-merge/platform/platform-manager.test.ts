/*
 * These tests drive a `PlatformManager` against a `TestHost` whose `close` plays the end of a
 * video, with time that moves only through `pass`. The usual path is a request, the host's close,
 * a countdown of 2400 ms and then the handler. Recorded page calls show the toasts, while the
 * player's counters and its `owed` entries show what was really paid.
 */
import { expect, test, vi } from 'vitest';
import { SilentSound } from '#engine/sound/silent-sound';
import { TestHost } from '#kit/testing/test-host';
import { newPlayer } from '../testing/new-player';
import { recordingPages } from '../testing/recording-pages';
import { PlatformManager } from './platform-manager';

/**
 * `pass` moves timers and clock by the same amount, because the manager is given the clock while
 * its countdown and search run on the player's timers.
 */
function framed() {
  const { screens, calls } = recordingPages();
  const player = newPlayer({ screens });
  const host = new TestHost();
  const { timers, clock } = player.world;
  const pass = (ms: number) => {
    timers.step(ms);
    clock.pass(ms);
  };
  const platform = new PlatformManager({ sound: new SilentSound(), clock }, player, host);
  return { player, calls, host, pass, platform };
}

test('between the end of a video and its reward three toasts count down', () => {
  const { player, calls, host, pass, platform } = framed();
  const handler = vi.fn();
  expect(platform.tryShowAwardAd(8, handler)).toBe(true);
  host.QV_ShowTips2!('稍等');
  expect(calls.at(-1)).toEqual(['tip.showTip', '稍等', 2]);
  pass(60_000);
  host.close();
  // Toasts come at 0, 800 and 1600 ms after the close, so two steps show all three and the reward
  // is still 800 ms away.
  pass(800);
  pass(800);
  expect(calls.filter(([name]) => name === 'tip.showTip').map(([, text]) => text)).toEqual([
    '稍等',
    '奖励广告播放中...3',
    '奖励广告播放中...2',
    '奖励广告播放中...1',
  ]);
  expect(handler).not.toHaveBeenCalled();
  pass(800);
  // A second close without a new request pays nothing: the handler has still been called just once
  // after five more seconds.
  host.close();
  pass(5000);
  expect(handler.mock.calls).toEqual([[true, false]]);
  expect(player.watchAdCount).toBe(1);
  expect(player.owed.get('video')).toBeUndefined();
});

test('a video that ends during the countdown of another one waits for its own', () => {
  const { player, host, pass, platform } = framed();
  const paid: string[] = [];
  for (const name of ['first', 'second']) {
    platform.tryShowAwardAd(1, () => paid.push(name));
    pass(1000);
    platform.videos.touched();
  }
  // The first close starts the countdown of 'second', and the next one arrives 1000 ms into it.
  // That pays 'second' at once and starts a full countdown for 'first', which therefore pays after
  // 2400 ms and not a millisecond sooner.
  host.close();
  pass(1000);
  host.close();
  expect(paid).toEqual(['second']);
  pass(2399);
  expect(paid).toEqual(['second']);
  pass(1);
  expect(paid).toEqual(['second', 'first']);
  expect(player.watchAdCount).toBe(2);
});

test('who leaves during the countdown finds the reward at the next start', () => {
  const { player, host, pass, platform } = framed();
  platform.tryShowAwardAd(8, () => player.addCoinNum(500), { coins: 500 });
  host.close();
  // 2000 of the 2400 ms have passed, so the handler hasn't run. The new player shares only the
  // storage, so the coins and the counted video must come from what was kept there as owed.
  pass(2000);
  const next = newPlayer({ storage: player.world.storage });
  next.onEnterGame();
  expect(next).toMatchObject({ coinNum: 500, watchAdCount: 1 });
  expect(next.owed.get('video')).toBeUndefined();
});

test('without a host a page may offer a share, which succeeds after two seconds', () => {
  const { player, host, pass, platform } = framed();
  host.parent = undefined;
  const [onVideo, onShare] = [vi.fn(), vi.fn()];
  // Both taps pass the same handler and so share one request, which owns the search timer; the
  // handler hears of the failure once, not twice.
  for (let tap = 0; tap < 2; tap++) platform.tryShowAwardAd(8, onVideo);
  expect(onVideo).not.toHaveBeenCalled();
  pass(1500);
  expect(onVideo.mock.calls).toEqual([[false, false]]);
  platform.shareGame(onShare);
  pass(1999);
  expect(onShare).not.toHaveBeenCalled();
  pass(1);
  expect(onShare.mock.calls).toEqual([[true]]);
  expect([player.watchAdCount, player.shareCount]).toEqual([0, 1]);
});
