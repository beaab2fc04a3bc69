import { expect, test, vi } from 'vitest';
import { newPlayer } from '../testing/new-player';
import { recordingScreens } from '../testing/recording-screens';
import type { HostPage } from './host-page';
import { PlatformManager } from './platform-manager';

function framed(parent: HostPage['parent'] = { showAD: () => {} }) {
  const { screens, calls } = recordingScreens();
  const player = newPlayer({ screens });
  const page: HostPage = { QV_ShowAds: vi.fn(), parent };
  const pass = (ms: number) => player.world.timers.step(ms);
  return { player, calls, page, pass, platform: new PlatformManager(player, page) };
}

test('one request, one reward, however often the host closes', () => {
  const { player, calls, page, pass, platform } = framed();
  const handler = vi.fn();
  expect(platform.tryShowAwardAd(8, handler)).toBe(true);
  expect(page.QV_ShowAds).toHaveBeenCalledOnce();
  pass(60_000);
  expect(handler).not.toHaveBeenCalled();

  page.QV_CloseAdVideo!();
  page.QV_CloseAdVideo!();
  pass(800);
  pass(800);
  expect(calls.filter(([name]) => name === 'tip.showTip').map(([, text]) => text)).toEqual([
    '奖励广告播放中...3',
    '奖励广告播放中...2',
    '奖励广告播放中...1',
  ]);
  expect(handler).not.toHaveBeenCalled();
  pass(800);
  page.QV_CloseAdVideo!();
  pass(5000);
  expect(handler.mock.calls).toEqual([[true, false]]);
  expect(player.watchAdCount).toBe(1);
  expect(player.owed.get('video')).toBeUndefined();
});

test('each close pays the newest open request once, also while the countdown of another one runs', () => {
  const { player, calls, page, pass, platform } = framed();
  const paid: string[] = [];
  for (const name of ['first', 'second', 'third']) platform.tryShowAwardAd(1, () => paid.push(name));
  page.QV_ShowTips2!('稍等');
  expect(calls.at(-1)).toEqual(['tip.showTip', '稍等', 2]);
  page.QV_CloseAdVideo!();
  pass(2400);
  expect(paid).toEqual(['third']);
  page.QV_CloseAdVideo!();
  pass(1000);
  page.QV_CloseAdVideo!();
  expect(paid).toEqual(['third', 'second']);
  pass(2399);
  page.QV_CloseAdVideo!();
  expect(paid).toHaveLength(2);
  pass(1);
  expect(paid).toEqual(['third', 'second', 'first']);
  pass(5000);
  expect(player.watchAdCount).toBe(3);
});

test('who leaves during the countdown finds the reward at the next start', () => {
  const { player, page, pass, platform } = framed();
  platform.tryShowAwardAd(8, () => player.addCoinNum(500), { coins: 500 });
  page.QV_CloseAdVideo!();
  pass(2000);
  const next = newPlayer({ storage: player.world.storage });
  next.onEnterGame();
  expect(next).toMatchObject({ coinNum: 500, watchAdCount: 1 });
  expect(next.owed.get('video')).toBeUndefined();
});

test('without a host a page may offer a share, which succeeds after two seconds', () => {
  const { player, pass, platform } = framed({});
  const [onVideo, onShare] = [vi.fn(), vi.fn()];
  platform.tryShowAwardAd(8, onVideo);
  pass(1500);
  expect(onVideo.mock.calls).toEqual([[false, false]]);
  platform.shareGame(onShare);
  pass(1999);
  expect(onShare).not.toHaveBeenCalled();
  pass(1);
  expect(onShare.mock.calls).toEqual([[true]]);
  expect([player.watchAdCount, player.shareCount]).toEqual([0, 1]);
});
