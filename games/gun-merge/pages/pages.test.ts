/*
 * Tests the pages inside a whole game instead of one by one. The first test opens and closes pages
 * many times and compares what is still alive, the second checks which page greets a player with a
 * given save, and the third reads the texts that a known save must produce. `atHome` and
 * `playedGame` set up the game; pages are then driven through `pages`, or through `screens` as the
 * rules do.
 */
import type { Container } from 'pixi.js';
import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { numberToString } from '../shell/number-text';
import { atHome } from '../testing/at-home';
import { pageStates, progress } from '../testing/page-states';
import { playedGame } from '../testing/played-game';
import type { UpgradeRow } from './lists/upgrade-page';
import type { PageName } from './page-names';

/**
 * The sum starts at 1 for the node itself, so a root with two childless children counts 3.
 */
const countNodes = (node: Container): number => node.children.reduce((sum, child) => sum + countNodes(child), 1);

it('opens and closes every page 200 times and leaves nothing behind', async () => {
  const { game, engine, pass } = await atHome({ ...progress, coinNum: '1e15', curOnlinePStep: '11' });
  const { pages, gameManager } = game;
  const open = Object.values(pageStates);
  // Closes everything but home. It goes over the pages twice, because showing home or leaving it
  // alone may bring up another page by itself.
  const home = (): void => {
    for (const page of pages.openPages()) if (page.pageName !== 'PageMain') page.hide();
    game.guide.clearGuideMask();
    pages.showPage('PageMain');
    for (const page of pages.openPages()) if (page.pageName !== 'PageMain') page.hide();
    // What a fight leaves behind is none of theirs.
    gameManager.stopUpdate = true;
  };
  // Shows each state for one step, then clears up. A battle that still has status 1 at the end is
  // brought to its result page, which the last `home` closes.
  const round = (): void => {
    for (const show of open) {
      show(game);
      engine.step();
      home();
    }
    if (gameManager.gameStatus === 1) gameManager.outcome.showFinishPage(false);
    home();
  };
  // Enemies are removed and time passes before counting, so that fades and other movements under
  // way are not mistaken for leftovers.
  const leftAfter = (rounds: number): Record<string, number> => {
    for (let i = 0; i < rounds; i++) round();
    gameManager.enemies.destroyAllEnemy();
    pass(10);
    return {
      timers: engine.timers.count,
      tweens: engine.tweens.count,
      movements: engine.motion.count,
      figures: engine.animations.count,
      nodes: countNodes(engine.stage.root),
    };
  };
  // Pages are made once and kept, so the first rounds may rightly add nodes. Two rounds set the
  // measure, and 198 more make up the 200.
  const few = leftAfter(2);
  const many = leftAfter(198);
  // One timer forgotten in each round would leave about 198 more than `few`. The second argument
  // of `expect` names the count that failed.
  for (const [what, count] of Object.entries(many)) expect(count, what).toBeLessThanOrEqual(few[what]!);
});

/**
 * In seconds, while `Date.UTC` gives milliseconds. Its months count from 0, so the 0 here is the
 * same month as the '1' in `checkedIn`.
 */
const now = Date.UTC(2026, 0, 5, 4) / 1000;
const settled = { gunMaxLvl: '4', gunList: '4,0|', petList: '1,1', skillList: '1,1' };
const checkedIn = { preCheckInYear: '2026', preCheckInMonth: '1', preCheckInDate: '5' };
const spinsUsed = { preLotteryRefreshTime: String(now), randomPrizeCnt: '2' };

// Neighbouring rows differ in little, which shows the order of precedence: at stage 5 the check-in
// comes before the prize page, and the prize page appears once the check-in is done. With the
// spins used as well, nothing opens.
it.each<{ who: string; saved: Record<string, string>; opens: PageName[] }>([
  { who: 'a player from stage 5 on', saved: { stageId: '5' }, opens: ['PageCheckIn'] },
  { who: 'a player of stage 4', saved: { stageId: '4' }, opens: ['PageRandomPrize'] },
  { who: 'one who has checked in', saved: { stageId: '5', ...checkedIn }, opens: ['PageRandomPrize'] },
  { who: 'one who has done all', saved: { stageId: '5', ...checkedIn, ...spinsUsed }, opens: [] },
  { who: 'one who was away', saved: { stageId: '5', logouttime: String(now - 60) }, opens: ['PageOfflineReward'] },
  { who: 'a player without the first pet', saved: { stageId: '5', petList: '' }, opens: ['PageRewardItem'] },
])('greets $who with $opens', async ({ saved, opens }) => {
  // The row's values are spread last and win over `settled`: the last row empties `petList` that
  // way.
  const { game } = await playedGame({ storage: new MemoryStorage({ ...settled, ...saved }) });
  const open = game.pages.openPages().map(({ pageName }) => pageName);
  // Home and the blocker are left out, as they are no greeting. The whole list is compared, so a
  // second page opening on top would fail too.
  expect(open.filter((page) => page !== 'PageMain' && page !== 'PageBlock')).toEqual(opens);
});

it('writes the right numbers everywhere', async () => {
  const { game } = await atHome({
    gunMaxLvl: '8',
    gunList: '8,0|8,1|',
    coinNum: '1234567',
    diamondNum: '999',
    characterList: '1,2|2,1',
    petList: '1,4',
    skillList: '1,9|2,5|3,4',
    watchAdCount: '2',
    shareCount: '1',
  });
  const { pages, playerData, tables, screens } = game;
  const main = pages.page('PageMain').parts;
  // Taken from the player data, not written out: this checks that the page shows the income in the
  // right form, not how it is worked out.
  const income = numberToString(playerData.currCarOutputPerSec);
  expect([main['ImgCoin/LabelCoin'].text, main['ImgDiamond/LabelDiamond'].text]).toEqual(['1.2M', '999']);
  expect(main.LabelCoinOutput.text).toBe(`+${income}/秒`);

  const double = pages.showPage('PageDoubleProfit').parts;
  // Doubled before it is made into text, so rounding happens once, on the doubled amount.
  expect([double['ImgBg1/Desc1/Text1'].text, double['ImgBg1/Desc2/Text1'].text]).toEqual([
    `${income}/秒`,
    `${numberToString(2 * playerData.currCarOutputPerSec)}/秒`,
  ]);

  const row = (page: 'PageSkill' | 'PagePet' | 'PageCharacter', index: number): string[] => {
    // `showPage` leaves an open page as it is, so asking for several rows of one page is harmless.
    const { parts } = pages.showPage(page).parts['ImgBg/ItemList'].rowAt(index) as UpgradeRow;
    return [parts.Name.text, parts.Desc1.text, parts.Desc2.text];
  };
  // The saved list '1,9|2,5|3,4' holds pairs of id and level, hence levels 9, 5 and 4 in rows 0 to
  // 2.
  expect([0, 1, 2].map((index) => row('PageSkill', index))).toEqual([
    ['狂暴：双倍射速 LV.9', '冷却时间：21秒  持续时间：9.4秒', '射速倍数：1.9倍'],
    ['冰冻：冻结敌人 LV.5', '冷却时间：35秒  持续时间：4.0秒', ''],
    ['轰炸弹：范围轰炸 LV.4', '冷却时间：56秒  持续时间：4.4秒', '伤害范围：240'],
  ]);
  const fox = tables.pet.getConfig(1)!;
  // 35 × 1.2 is 42, already whole, so rounding up leaves 42.
  expect(row('PagePet', 0)[2]).toBe(`攻击力：${Math.ceil(35 * 1.2)}  攻击频率：${60 / fox.attackFreq}`);
  const raccoon = pages.page('PagePet').parts['ImgBg/ItemList'].rowAt(1) as UpgradeRow;
  // The save holds only pet 1, so the second row is locked. Its 3 agrees with the saved 2 videos
  // and 1 share.
  expect(raccoon.parts['ImgUnlock/unlockTip'].text).toBe('看视频3/6次解锁');
  expect([0, 1].map((index) => row('PageCharacter', index))).toEqual([
    ['阿橙 LV.2', '生命：4  速度：175', '暴击率：28%'],
    ['小紫 LV.1', '生命：4  速度：185', '闪避：6%'],
  ]);

  const offline = { amount: 36000, amountText: numberToString(36000), takeDouble: () => {}, takePlain: () => {} };
  // Nothing is awaited before the label is read, so the dialogs' pictures must be loaded by now;
  // otherwise `announce` would put the page off.
  screens.offers.showOfflineReward(offline);
  expect(pages.page('PageOfflineReward').parts['ImgIcon/LabelName'].text).toBe('×36.0K');
});
