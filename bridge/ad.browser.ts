/*
 * Runs the bridge from both ends: what the host is asked for, and which slots of the page hear its
 * calls. One test has the page framed by the noting host, the other opens it alone.
 */
import { expect, test } from 'vitest';
import { openPage } from '#tools/browser/open-page';
import { openHosted } from './hosted-page';

test.each([
  ['game/zombie1/index.html', 'zombie1触发广告'],
  ['game/zombie3/index.html', 'zombie3触发广告'],
])('%s asks the host with its own text and hears of the close', async (path, text) => {
  const { host, page } = await openHosted(path);
  const heard = await page.evaluate(() => {
    const calls: unknown[] = [];
    // Nothing has been asked for yet: a close and a tip go nowhere.
    window.QV_CloseAd!();
    window.QV_ShowTips!('早了');
    window.QV_ShowAds!();
    window.QV_CloseAdVideo = (value) => calls.push(['first', value]);
    window.QV_ShowAds!();
    // The bridge looks up the slot at each close, so this one replaces the first and hears both
    // closes, with 7 and with nothing.
    window.QV_CloseAdVideo = (value) => calls.push(['second', value]);
    window.QV_ShowTips2 = (tip) => calls.push(tip);
    window.QV_CloseAd!(7);
    window.QV_CloseAd!();
    window.QV_ShowTips!('<b>提示</b>');
    return calls;
  });
  expect(heard).toEqual([['second', 7], ['second', undefined], '<b>提示</b>']);
  expect(await host.evaluate(() => window.asked)).toEqual([text, text]);
});

test('a page without a host asks nobody and throws nothing', async () => {
  const page = await openPage('game/zombie1/index.html', { site: 'standIns' });
  expect(await page.evaluate(() => window.QV_ShowAds!())).toBeUndefined();
});
