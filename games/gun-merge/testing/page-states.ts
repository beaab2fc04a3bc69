/*
 * Holds two sets of saved values, both plain strings, and a table of functions that each bring a
 * started game into one state worth looking at. `late` spreads `progress` and overrides it, so a
 * key it leaves out, such as `petId`, keeps the earlier value. Most states open a page through
 * `game.pages`; others go through the offers, the tips or the guide, as the game itself would. The
 * callbacks handed to pages here are empty, so pressing their buttons hands out nothing through
 * them.
 */
import type { GunMerge } from '../gun-merge';
import type { PageName } from '../pages/page-names';
import { numberToString } from '../shell/number-text';

/** A player who has seen most of the game: what the pages show is full. */
export const progress: Readonly<Record<string, string>> = {
  coinNum: '12500000',
  diamondNum: '860',
  gunMaxLvl: '12',
  gunId: '11',
  gunList: '12,0|11,1|10,2|9,3|8,4|7,5|7,6|6,7|5,8|',
  stageId: '12',
  petList: '1,3|2,1',
  petId: '1',
  skillList: '1,4|2,2',
  characterList: '1,4|2,1',
  watchAdCount: '6',
};

/** At the end of the game: amounts are as wide as they get. */
export const late: Readonly<Record<string, string>> = {
  ...progress,
  coinNum: '8.888e20',
  diamondNum: '88888',
  gunMaxLvl: '50',
  gunId: '49',
  gunList: '48,0|48,1|49,2|47,3|46,4|45,5|44,6|47,7|38,8|28,9|',
  gunBuyCountList: Array.from({ length: 47 }, (_, i) => `${i + 1},20`).join('|'),
  curRecommendGunId: '46',
  stageId: '188',
  petList: '1,10|2,10|3,9',
  skillList: '1,10|2,9|3,9',
  characterList: '1,10|2,10|3,10|4,9',
  watchAdCount: '40',
};

/**
 * The page's name is bound when the table is built, the game only when the state is shown, so one
 * table serves any number of games.
 */
const open =
  (page: PageName) =>
  (game: GunMerge): void => {
    game.pages.showPage(page);
  };

/**
 * The fight begins through the main page's own button handler. The two pages are hidden after it,
 * not before, so that neither covers the field if the start has opened it.
 */
const battle = (game: GunMerge): void => {
  game.pages.page('PageMain').onClickStartBtn();
  game.pages.hidePage('PageNewZombie');
  game.pages.hidePage('PageFeeTry');
};

/** Home without what opens there by itself. */
const home = ({ pages }: GunMerge): void => {
  for (const page of ['PageCheckIn', 'PageRandomPrize'] as const) pages.hidePage(page);
};

/** Every page in its main states, for a look at all of them at once. */
export const pageStates: Readonly<Record<string, (game: GunMerge) => void>> = {
  home,
  shop: open('PageShop'),
  heroes: open('PageCharacter'),
  pets: open('PagePet'),
  skills: open('PageSkill'),
  tasks: open('PageDailyTask'),
  achievements: open('PageAchi'),
  'check-in': open('PageCheckIn'),
  wheel: open('PageRandomPrize'),
  'double time': open('PageDoubleProfit'),
  settings: open('PageSetting'),
  battle,
  back: (game) => {
    battle(game);
    // Set after `battle`, on the page of a running fight. Only this part is switched on; the call
    // that would normally show it isn't made.
    game.pages.page('PageGaming').parts.ImgWait.visible = true;
  },
  // Two enemies stand at the hero's height, one on either side: with him at x = 20 they are at 170
  // and -130. Both are hit at once, so they are seen already hurt. `createEnemy` may return
  // nothing, hence the `?.`.
  boss: (game) => {
    battle(game);
    const { enemies, hero, outcome } = game.gameManager;
    // Set before the enemies are created, so that they already find this mode.
    outcome.lastStageMode = 1;
    enemies.createEnemy(7, hero.role.x + 150, hero.role.y, true, true)?.onBeAttack(900);
    enemies.createEnemy(6, hero.role.x - 150, hero.role.y, true, true)?.onBeAttack(300);
  },
  'new enemy': ({ pages }) => pages.page('PageNewZombie').showWith(13),
  'large new enemy': ({ pages }) => pages.page('PageNewZombie').showWith(7),
  'free try': ({ pages }) =>
    pages.page('PageFeeTry').setUI([
      { isGun: false, id: 3 },
      { isGun: false, id: 4 },
      { isGun: true, id: 14 },
      { isGun: true, id: 15 },
    ]),
  // The reward shown is the player's whole purse, read at the moment of showing, so a rich save
  // also tests how wide a number the page can hold.
  won: ({ pages, playerData: { coinNum: coins } }) =>
    pages.page('PageFinish').showWithData({ isWin: true, coins, diamonds: 6, collect: () => {} }),
  lost: ({ pages, playerData: { coinNum: coins } }) =>
    pages.page('PageFinish').showWithData({ isWin: false, coins, diamonds: 0, collect: () => {} }),
  revive: ({ pages }) => pages.page('PageRevive').showWith({ revive: () => {}, noRevive: () => {} }),
  'lucky box': ({ pages }) => pages.page('PageLuckyBonus').showWith(1, () => {}),
  'free coins': ({ playerData, screens }) =>
    screens.offers.showFreeReward({
      adPos: 4,
      title: '免费金币',
      amountText: numberToString(playerData.coinNum),
      icon: 's2/SomeCoin',
      reward: {},
      onSuccess: () => {},
    }),
  prize: ({ pages }) => pages.page('PageRewardItem').showWith('×200', 's2/SomeDiamond'),
  'new pet': ({ pages }) => pages.page('PageRewardItem').showWithPetUnlock(2),
  'new hero': ({ pages }) => pages.page('PageRewardItem').showWithHeroUnlock(3),
  'new gun': ({ pages }) => pages.page('PageLvUp').showWith(12),
  'lucky merge': ({ pages }) => pages.page('PageGunUpLvPro').showWith({ curUpLvCarId: 8, curParkIdx: 4, newLv: 11 }),
  // The number and its text come from the same purse and have to agree: the page gets both and the
  // text isn't derived from `amount` for it.
  offline: ({ playerData, screens }) =>
    screens.offers.showOfflineReward({
      amount: playerData.coinNum,
      amountText: numberToString(playerData.coinNum),
      takeDouble: () => {},
      takePlain: () => {},
    }),
  'air gift': ({ pages, tables }) =>
    pages.page('PageAirGift').showPageAirGift(tables.airGift.getRandomConfig()?.id ?? 1),
  question: ({ pages }) => pages.page('PageConfirm').showConfirm('现在退出战斗？'),
  // No step of the game passes between the three calls, so the tips must cope with one another.
  toasts: ({ tip }) => {
    tip.showTip('已装备：木桶火枪');
    tip.showTip('位置已满，请合成或回收枪');
    tip.showWarningTip('金币不足');
  },
  // The button is looked up when the state is shown, because it belongs to the page of this one
  // game.
  lesson: ({ guide, pages }) => guide.showNow('buy', pages.page('PageMain').parts.ImgBuy),
};
