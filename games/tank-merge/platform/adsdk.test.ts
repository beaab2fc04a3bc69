/*
 * Checks how a rewarded video pauses, mutes, pays and counts, in a game whose time and portal
 * answers are driven by hand. Each test asks for a video, feeds in answer codes and compares the
 * outcome. Here 10001 ends a video with its reward, and 10010 is a failure.
 */
import { expect, it } from 'vitest';
import { SteppedGame } from '../testing/stepped-game';

it('pays a video once, counts it once, and lets the game go on as it was', () => {
  for (const wasPaused of [false, true]) {
    const one = new SteppedGame();
    const { ads, time, data } = one.game;
    if (wasPaused) time.Pause();
    let paid = 0;
    ads.ShowVideoAD_KDS(() => paid++);
    expect([time._pause, one.sound.muted]).toEqual([true, true]);
    // Dropped because the first video still holds the lock; had it been paid, the sum would be
    // over 100.
    ads.ShowVideoAD_KDS(() => (paid += 100));
    // The second 10001 and the late failure must change nothing.
    for (const code of [10001, 10001, 10010]) one.portal.answer(code);
    expect([paid, data.GetRefreshData('Task_3'), time._pause, one.sound.muted]).toEqual([1, 1, wasPaused, false]);
  }
});

// Both answers arrive before playAd has returned.
it('takes a video that ends within the call', () => {
  const one = new SteppedGame();
  one.portal.playAd = (answer) => {
    answer({ code: 10000, message: '' });
    answer({ code: 10001, message: '' });
  };
  let paid = 0;
  one.game.ads.ShowVideoAD_KDS(() => paid++);
  expect([paid, one.game.data.GetRefreshData('Task_3'), one.game.time._pause]).toEqual([1, 1, false]);
});

it('goes on at the next touch when nobody answers, and a late end still pays', () => {
  const one = new SteppedGame();
  const { ads, time } = one.game;
  let paid = 0;
  ads.ShowVideoAD_KDS(() => paid++);
  // Too soon after the request: the game stays paused. After two seconds a touch releases it.
  ads.videos.touched();
  expect(time._pause).toBe(true);
  one.seconds(2);
  ads.videos.touched();
  expect([time._pause, ads._VideoADLock]).toEqual([false, false]);
  one.seconds(60);
  one.portal.answer();
  expect([paid, time._pause]).toEqual([1, false]);
});

// Only the failure callback runs, and the game goes on.
it('gives nothing for a video that fails', () => {
  const one = new SteppedGame();
  const said: string[] = [];
  one.game.ads.ShowVideoAD_KDS(
    () => said.push('paid'),
    () => said.push('failed'),
  );
  one.portal.answer(10010);
  expect([said, one.game.time._pause]).toEqual([['failed'], false]);
});
