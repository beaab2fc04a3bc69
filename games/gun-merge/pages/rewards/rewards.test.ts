/*
 * Plays the reward pages in a running game, with a host that the test tells when a video closes.
 * Time moves only through pass, in seconds, and through single engine steps, so delays can be
 * checked exactly. The cases cover paying once, falling back to a share, videos that outlast their
 * page, the row of waiting gains, and debts that survive a restart.
 */
import { expect, it } from 'vitest';
import { type AtHome, atHome } from '../../testing/at-home';
import { newPlayer } from '../../testing/new-player';

/**
 * An empty purse, so that the final numbers are just what was paid.
 */
const cooked = { coinNum: '0', diamondNum: '0' };

it('pays a watched video once, 2.4 s after the host has closed it, however often that happens', async () => {
  const home = await atHome(cooked);
  const { engine, game, host, pass } = home;
  const { playerData } = game;
  home.tap('ImgGetFree');
  home.tap('ImgAdGet');
  expect([host.asked, engine.sound.muted]).toEqual([1, true]);
  // A minute goes by without a close: time alone doesn't count as a watched video.
  pass(60);
  expect(playerData.watchAdCount).toBe(0);
  // Guns in the park may have earned during that minute. Purse and park are emptied so that only
  // the reward can change the sums.
  Object.assign(playerData, { coinNum: 0, diamondNum: 0, carParkList: playerData.carParkList.fill(0) });
  host.close();
  host.close();
  pass(1.7);
  expect(home.toasts()).toEqual(['3', '2', '1'].map((left) => `奖励广告播放中...${left}`));
  // 1.7 and 0.6 make 2.3 s, just too early: nothing is paid and the block still stands. The next
  // 0.1 s completes the 2.4.
  pass(0.6);
  expect([playerData.coinNum + playerData.diamondNum, game.block.visible]).toEqual([0, true]);
  pass(0.1);
  // A third close, after the payment, must not count either.
  host.close();
  pass(3);
  expect([playerData.watchAdCount, game.block.visible, engine.sound.muted]).toEqual([1, false, false]);
  const { offlineCarsProfit } = playerData;
  // The offer pays one of two amounts. As the purse was empty, the sum of both currencies finds it
  // without asking which one it was.
  expect([300 * offlineCarsProfit.call(playerData, true), 10]).toContain(playerData.coinNum + playerData.diamondNum);
  // A debt left here would be paid a second time at the next start.
  expect(playerData.owed.get('video')).toBeUndefined();
});

it('offers a share once a video has failed, and a video again at the next opening', async () => {
  const home = await atHome(cooked);
  const { game, host, pass } = home;
  // Without a parent the video can't be requested, which is why host.asked stays 0 below.
  host.parent = undefined;
  const { parts } = game.pages.page('PageAdReward');
  home.tap('ImgGetFree');
  home.tap('ImgAdGet');
  pass(1.1);
  expect([parts.ImgAdGet.skin, game.playerData.watchAdCount]).toEqual(['share', 0]);
  home.tap('ImgAdGet');
  pass(2);
  expect([host.asked, game.playerData.shareCount]).toEqual([0, 1]);
  expect(game.pages.isPageVisible('PageAdReward')).toBe(false);
  pass(31);
  home.tap('ImgGetFree');
  // Opening the page turns the offer back from share to video.
  expect(parts.ImgAdGet.skin).toBe('video');
});

/** Pages that were left before the video ended. */
it.each([
  {
    what: 'an offline reward: its second half',
    open: ({ game }: AtHome) => {
      const { playerData, screens } = game;
      const take = (times: number) => () => void playerData.addCoinNum(times * 500);
      // The plain claim pays 500 and the late video must add 500. Calling takeDouble then would
      // make 1500 instead of 1000.
      screens.offers.showOfflineReward({ amount: 500, amountText: '500', takeDouble: take(2), takePlain: take(1) });
    },
    tap: 'ImgDoubleGet',
    leave: 'LabelReward',
    paid: { coinNum: 1000 },
  },
  {
    what: 'the check-in: its second half',
    // The second half brings diamonds but must not count as a second day.
    open: ({ game }: AtHome) => game.pages.showPage('PageCheckIn'),
    tap: 'ImgDoubleGet',
    leave: 'LabelReward',
    paid: { diamondNum: 40, totalCheckInDays: 1 },
  },
  {
    what: 'the wheel: the next spin',
    // A spin is used and its time renewed first, so that the free spin expected below comes from
    // the video.
    open: ({ game }: AtHome) => {
      game.playerData.cutLotteryCnt();
      game.playerData.refreshLotteryTime();
      game.pages.showPage('PageRandomPrize');
    },
    tap: 'ImgGet',
    leave: 'ImgClose',
    paid: { randomPrizeCnt: 4, isFree: true },
  },
  {
    what: 'a declined offer: nothing',
    // Declining empties the offer, and PageAdReward then grants nothing, unlike the pages above.
    open: (home: AtHome) => home.tap('ImgGetFree'),
    tap: 'ImgAdGet',
    leave: 'ImgClose',
    paid: { coinNum: 0, diamondNum: 0 },
  },
])('a video that ends late pays for $what', async ({ open, tap, leave, paid }) => {
  const home = await atHome(cooked);
  const { playerData } = home.game;
  playerData.carParkList.fill(0);
  playerData.coinNum = 0;
  open(home);
  // Long enough for a plain button that comes late to be there for the tap.
  home.pass(2.5);
  // Tapping twice may bring two videos, but only one reward.
  home.tap(tap);
  home.tap(tap);
  home.tap(leave);
  home.host.close();
  home.host.close();
  home.pass(3);
  // isFree is worked out by a method, so it is added by hand. Only the keys named in paid are
  // compared.
  expect({ ...playerData, isFree: playerData.isLotteryFree() }).toMatchObject(paid);
  expect(home.game.block.visible).toBe(false);
});

it('shows all gains one after another, whatever comes between them', async () => {
  const { game, pass, engine } = await atHome();
  const popup = game.pages.page('PageRewardItem');
  const taken: string[] = [];
  const gain = (name: string): void => popup.showWith(name, 's2/SomeCoin', () => taken.push(name));
  for (const name of ['a', 'b', 'c', 'd']) gain(name);
  const seen: string[] = [];
  // Six gains and a last round that finds the popup closed.
  for (let i = 0; i < 7; i++) {
    seen.push(popup.visible ? popup.parts.RewardName.text : '');
    if (i === 0) game.pages.page('PageMain').unlocks.showPetUnlockTipDialog(2);
    engine.drive.tap('ImgOK');
    engine.step();
    // b has just been taken and c is in its 100 ms wait, so this gain finds the popup closed and
    // shows at once. When c's turn comes the popup is busy, and c goes behind d.
    if (i === 1) gain('between');
    pass(1);
  }
  // The gain that was next when the other one came goes to the end.
  expect(taken).toEqual(['a', 'b', 'between', 'd', 'c']);
  // The pet's unlock has no callback, so it appears here but not in taken.
  expect(seen).toEqual(['a', 'b', 'between', 'd', 'c', game.tables.pet.getConfig(2)!.name, '']);
  expect(popup.isShowingOrCacheNotEmpty).toBe(false);
});

// Two guns of level 3 make a 4, paid at once; two of level 5 make a 6, the first level that asks
// for a video.
it.each([
  { top: 3, gain: 'PageRewardItem', button: 'ImgOK' },
  { top: 5, gain: 'PageAdReward', button: 'ImgAdGet' },
] as const)('pays for a gun above level $top through $gain, also after a restart', async ({ top, gain, button }) => {
  const home = await atHome({ ...cooked, gunMaxLvl: String(top), gunList: `${top},0|${top},1|` });
  const { game, host, pass } = home;
  const { park } = game.pages.page('PageMain');
  home.drag(park.slots[0]!.car, park.slots[1]!.car);
  pass(0.9);
  expect(game.pages.isPageVisible('PageLvUp')).toBe(false);
  const reward = game.tables.gun.getConfigByLv(top + 1)!.lvlupReward;
  // A second player starts from what is saved before the page has even opened. The low level is
  // already owed by then, the high one is not.
  const restarted = newPlayer({ storage: home.saved() });
  restarted.onEnterGame();
  expect(restarted.diamondNum).toBe(gain === 'PageRewardItem' ? reward : 0);
  pass(0.6);
  home.tap('ImgOK');
  expect(game.pages.isPageVisible(gain)).toBe(true);
  home.tap(button);
  host.close();
  pass(3);
  // Exactly one reward: the debt and the popup must not both pay.
  expect(game.playerData.diamondNum).toBe(reward);
});
