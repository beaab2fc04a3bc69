/*
 * Plays the list pages through a simulated home screen: each test starts from chosen saved values,
 * opens a page, taps its rows and lets time pass, then compares the rows with the player's data.
 * The cases cover buying and equipping guns, the free gun, upgrades, achievement stages, scroll
 * positions and the ways to unlock heroes and pets. Rows are reached by index through rowAt(), and
 * host.close() ends a video that a tap has started.
 */
import { expect, it } from 'vitest';
import { atHome } from '../../testing/at-home';
import type { GoalRow } from './goal-page';
import type { GunRow } from './page-shop';
import type { UpgradeRow } from './upgrade-page';

// The numbers lie on both sides of the shop's threshold: below top level 6 the first gun alone is
// sold, from 6 on all up to top - 2, so 6 gives 4 and 20 gives 18.
it.each([
  { top: 5, sold: 1 },
  { top: 6, sold: 4 },
  { top: 20, sold: 18 },
])('at top level $top the shop sells guns 1 to $sold; all up to the top can be put on', async ({ top, sold }) => {
  const home = await atHome({ gunMaxLvl: String(top), gunId: '1', coinNum: '1000000000000', diamondNum: '100000' });
  const { game } = home;
  const { playerData, pages, tables } = game;
  const shop = pages.showPage('PageShop');
  const list = shop.parts['ImgBg/ItemList'];
  // Must come after showPage(), since opening the shop picks a free gun when there is none. With 0
  // no button leads to a video, and the purchases below are paid for.
  playerData.curFreeCarId = 0;
  const rows = tables.gun.getAllConfig().map(({ level }) => {
    list.showIndex(level - 1);
    // The shop shows nothing but rows of this kind.
    const { parts } = list.rowAt(level - 1) as GunRow;
    const price = parts['BtnBuy/LabelPrice'].text;
    // A locked gun has a disabled button and question marks for a price. An unknown gun's icon is
    // tinted, so any colour but white means a shadow.
    return { level, sold: parts.BtnBuy.enabled && price !== '？？？', isShadow: parts.Icon.colour !== 0xffffff, parts };
  });
  expect(rows.filter((row) => row.sold).map(({ level }) => level)).toEqual(
    Array.from({ length: sold }, (_, i) => i + 1),
  );
  expect(rows.filter((row) => !row.isShadow).map(({ level }) => level)).toHaveLength(top);

  list.showIndex(top - 1);
  // Looks the row up at each call, so the list has to be scrolled to that level first.
  const at = (level: number) => (list.rowAt(level - 1) as GunRow).parts;
  home.pass(0.5);
  // A drag that begins and ends on the same part serves as a tap on just this row; tap() takes a
  // name, and rows share their names.
  home.drag(at(top).Name, at(top).Name);
  expect(playerData.carId).toBe(top);
  // Choosing a gun makes the page ignore touches for a moment; without the wait the next tap would
  // prove nothing.
  home.pass(0.5);
  home.drag(at(top).BtnBuy, at(top).BtnBuy);
  list.showIndex(top);
  home.drag(at(top + 1).Name, at(top + 1).Name);
  // Neither the unsold top gun nor the unknown one above it reacts: the gun in hand stays, and the
  // park still holds its one gun.
  expect([playerData.carId, playerData.haveCarCountInPark()]).toEqual([top, 1]);
  list.showIndex(sold - 1);
  home.drag(at(sold).BtnBuy, at(sold).BtnBuy);
  // Gun 4 stands in the first slot from the beginning, so the bought one goes into the second.
  expect(playerData.carParkList.slice(0, 2)).toEqual([4, sold]);
});

it('brings the free gun that was asked for, though the list has moved on', async () => {
  const { game, host, pass, ...home } = await atHome({ gunMaxLvl: '20' });
  const { playerData, pages } = game;
  const shop = pages.showPage('PageShop');
  const list = shop.parts['ImgBg/ItemList'];
  const free = playerData.curFreeCarId;
  list.showIndex(free - 1);
  pass(0.5);
  const { BtnBuy, 'BtnBuy/LabelPrice': price } = (list.rowAt(free - 1) as GunRow).parts;
  expect([price.text, BtnBuy.skin]).toEqual(['免费', 'video']);
  home.drag(BtnBuy, BtnBuy);
  // The second tap must not bring a second gun, which is why the third slot is expected to be 0.
  home.drag(BtnBuy, BtnBuy);
  // Scrolls far from the asked row while the video is still open, so the reward can't depend on
  // what the list shows when it ends.
  list.showIndex(45);
  pass(1);
  host.close();
  host.close();
  pass(5);
  expect(playerData.carParkList.slice(0, 3)).toEqual([4, free, 0]);
  expect(playerData.curFreeCarId).toBe(0);
});

it.each([
  { page: 'PagePet', key: 'petList' },
  { page: 'PageCharacter', key: 'characterList' },
  { page: 'PageSkill', key: 'skillList' },
] as const)(
  '$page: one level costs what its button says, two for a video stop at the highest',
  async ({ page, key }) => {
    // The first entry starts at level 8: the purchase makes it 9, and the two levels of the video
    // would make 11 but stop at 10.
    const { game, host, pass, ...home } = await atHome({ [key]: '1,8', diamondNum: '1000' });
    const { playerData, pages } = game;
    const shown = pages.showPage(page);
    pass(0.5);
    const row = () => (shown.parts['ImgBg/ItemList'].rowAt(0) as UpgradeRow).parts;
    const level = () => Number(/LV\.(\d+)/.exec(row().Name.text)![1]);
    // Read before the tap, because the button shows another price once the level has risen.
    const price = Number(row()['BtnBuy/LabelPrice'].text);
    home.drag(row().BtnBuy, row().BtnBuy);
    expect([level(), row().lvMax.visible, playerData.diamondNum]).toEqual([9, false, 1000 - price]);
    pass(0.5);
    home.drag(row().BtnUp2Lv, row().BtnUp2Lv);
    host.close();
    pass(2.5);
    expect([level(), row().lvMax.visible, row().BtnBuy.visible]).toEqual([10, true, false]);
    // The same sum as after the purchase: the video levels cost no diamonds.
    expect(playerData.diamondNum).toBe(1000 - price);
  },
);

it('pays an achievement stage by stage, and shows the last one when all are paid', async () => {
  const home = await atHome({ diamondNum: '0', killEnemyCount: '40000' });
  const { game, pass } = home;
  const { playerData, pages, tables } = game;
  // Brings the achievement records up to the saved count before the page reads them.
  tables.achievement.checkKillEnemyCnt();
  const { 'ImgBg/ItemList': list } = pages.showPage('PageAchi').parts;
  const chain = tables.achievement.getAllConfig().filter(({ type }) => type === 5);
  // The page has one row per chain, placed by its first stage, so this index stays right while the
  // stages move on.
  const index = tables.achievement.getAllConfigPrevNull().indexOf(chain[0]!);
  const row = () => (list.rowAt(index) as GoalRow).parts;
  // Returns what the row shows after the tap and how many diamonds the tap brought. Name and deed
  // are joined again with the colon at which the row had split them.
  const claim = (): unknown[] => {
    const before = playerData.diamondNum;
    home.drag(row().ImgGet, row().ImgGet);
    pass(0.5);
    return [`${row().name.text}：${row().deed.text}`, playerData.diamondNum - before];
  };
  pass(0.5);
  // For three stages this expects the second name with the first award, the third name with the
  // second award, then the third name with 0, as 40000 kills don't reach the last stage.
  expect(chain.map(claim)).toEqual(
    chain.map(({ award }, i) => [(chain[i + 1] ?? chain.at(-1)!).name, i < chain.length - 1 ? award : 0]),
  );
  // The same with the last one reached.
  playerData.addKillEnemyCount(60_000);
  tables.achievement.checkKillEnemyCnt();
  list.refresh();
  expect(claim()).toEqual([chain.at(-1)!.name, chain.at(-1)!.award]);
  expect([row().LabelOver.visible, row().ImgGet.visible]).toEqual([true, false]);
});

it('opens the shop where one left it, and heroes and pets at the top', async () => {
  const { game, pass } = await atHome();
  const offsets = (['PageShop', 'PageCharacter', 'PagePet'] as const).map((name) => {
    const page = game.pages.showPage(name);
    const { 'ImgBg/ItemList': list } = page.parts;
    pass(0.5);
    // Scrolls down before hiding, so that the offset after reopening tells a kept position from a
    // reset one.
    list.showIndex(5);
    page.hide();
    pass(0.5);
    page.show();
    return list.offset > 0;
  });
  expect(offsets).toEqual([true, false, false]);
});

it('leads from a hero who comes by checking in to the check-in', async () => {
  const home = await atHome();
  const { pages } = home.game;
  const { 'ImgBg/ItemList': list } = pages.showPage('PageCharacter').parts;
  home.pass(0.5);
  // The third hero is won by checking in, so his row offers this button in place of the one for
  // the wheel.
  const { 'ImgUnlock/BtnUnlockCheckIn': button } = (list.rowAt(2) as UpgradeRow).parts;
  home.drag(button, button);
  home.pass(0.5);
  expect([pages.isPageVisible('PageCharacter'), pages.isPageVisible('PageCheckIn')]).toEqual([false, true]);
});

it('counts a video watched for a pet towards the next one at once', async () => {
  const home = await atHome({ watchAdCount: '4' });
  const { parts } = home.game.pages.showPage('PagePet');
  // The page shows nothing but rows of this kind.
  const next = (parts['ImgBg/ItemList'].rowAt(1) as UpgradeRow).parts;
  // One whole video: ask for it on an upgrade button, close it, and wait for the reward to arrive.
  const watch = (): void => {
    home.tap('BtnUp2Lv');
    home.host.close();
    home.pass(3);
  };
  // The saved count of 4 becomes 5 here and 6 with the next video, which is what the second pet
  // takes. Its row is held from before, so it must be redrawn in place.
  watch();
  expect(next['ImgUnlock/unlockTip'].text).toBe('看视频5/6次解锁');
  watch();
  expect([next.ImgUnlock.visible, next.BtnBuy.visible]).toEqual([false, true]);
});

it('shows a hero as won who came from the wheel that his own row had opened', async () => {
  const home = await atHome();
  const { pages, playerData } = home.game;
  const { parts } = pages.showPage('PageCharacter');
  playerData.lotteryYesBigCnt = 0;
  home.pass(0.5);
  // The page shows nothing but rows of this kind.
  const locked = (parts['ImgBg/ItemList'].rowAt(1) as UpgradeRow).parts;
  // A tap on the row itself, not on its unlock button, opens the wheel and leaves the hero page
  // beneath it. That page has to redraw the row when the wheel is gone.
  home.drag(locked.Name, locked.Name);
  home.pass(0.5);
  home.tap('ImgGet');
  home.pass(6);
  for (const way of ['ImgOK', 'ImgClose']) home.tap(way);
  expect([locked.ImgUnlock.visible, locked.BtnBuy.visible]).toEqual([false, true]);
});
