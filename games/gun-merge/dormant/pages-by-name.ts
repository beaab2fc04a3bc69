/*
 * Gives each page a flat view under its own name, for use through `window.drive`. pagesByName
 * defines one getter for each page type; reading it joins the page with its openers and, for the
 * home and battle pages, with the parts that hold their state. Openers turn separate values into
 * the single offer object that a page takes. Values that change during play are mostly getters, so
 * a view that is kept still tells the present state.
 */
import { together } from '#kit/dormant/together';
import type { GunMerge } from '../gun-merge';
import { newEnemyOf } from '../pages/main/new-enemy';
import type { PageName } from '../pages/page-names';
import * as pageTypes from '../pages/page-types';
import { numberToString } from '../shell/number-text';
import { unnamed } from './try-by-name';

/** Every page as `window.drive` shows it, made when it is first read. */
export function pagesByName(game: GunMerge): object {
  const byName = {};
  for (const name of Object.keys(pageTypes) as PageName[]) {
    // A getter, so listing the names builds no page. Nothing is stored here: pageByName runs at
    // each read.
    Object.defineProperty(byName, name, { enumerable: true, get: () => pageByName(game, name) });
  }
  return byName;
}

function pageByName(game: GunMerge, name: PageName): object {
  const page = game.pages.page(name);
  const parts: Partial<Record<PageName, (game: GunMerge) => object[]>> = {
    PageMain: partsOfHome,
    PageGaming: partsOfBattle,
  };
  // Openers stand before the page because both can hold the same name: PageAdReward has its own
  // showWith, which takes one object instead of separate values.
  const whole = together(openers(game)[name] ?? {}, page, ...(parts[name]?.(game) ?? []));
  return together(
    {
      NAME: name,
      /** Only while the page is open. */
      get instance() {
        // Turns null again when the page closes, while the members beside it can be reached at any
        // time.
        return page.visible ? whole : null;
      },
    },
    whole,
  );
}

const partsOfHome = ({ pages, playerData }: GunMerge): object[] => {
  const { park, drag, merging, recommended, giftBoxes, mergeTip, counters, ...others } = pages.page('PageMain');
  const { offers, onlinePrize, airGift, redPoints, sidePanel, road, unlocks } = others;
  // Adds the player's stage mode at the moment of the call, so the caller gives only the stage.
  const getNewEnemy = (stage: number): number => newEnemyOf(stage, playerData.stageMode);
  return [
    { getNewEnemy },
    ...[park, drag, merging, recommended, giftBoxes, mergeTip, counters],
    ...[offers, onlinePrize, airGift, redPoints, sidePanel, road, unlocks],
  ];
};

/** The battle page draws what the battle itself knows. */
const partsOfBattle = ({ engine, pages, gameManager }: GunMerge): object[] => {
  const { hud, enemyOutManager, enemies } = gameManager;
  const { waveBar, skills } = hud;
  const { parts } = pages.page('PageGaming');
  // Writes the amount it is given and doesn't read the player's purse, so the caller must pass the
  // new total, not the gain.
  const refresh = (counter: 'ImgCoin' | 'ImgDiamond', amount: number): void => {
    parts[`${counter}/LabelNum`].text = numberToString(amount);
    engine.motion.play('count', { number: parts[`${counter}/Img`] });
  };
  /** For testers, and hidden. It always tells how many there are. */
  const labelCnt = {
    visible: false,
    get text() {
      return String(enemies.getEnemyCnt());
    },
  };
  const bar = {
    get progressData() {
      return enemyOutManager.getProgressInfo();
    },
    get outEnemyCntList() {
      return waveBar.waves.map(({ come }) => come);
    },
    labelCnt,
    // Has nothing to do, as labelCnt counts the enemies whenever its text is read.
    refreshEnemyCntUI() {},
    refreshCoinNum: (amount: number) => refresh('ImgCoin', amount),
    refreshDiamondNum: (amount: number) => refresh('ImgDiamond', amount),
    // Keeps the bar between 0 and 1: 1.4 becomes 1, and -0.2 becomes 0.
    setProgress: (value: number) => {
      waveBar.progressV = Math.min(1, Math.max(0, value));
    },
  };
  // Skill 2 becomes skill2CDTime. These can only be read, and don't appear when the bar's keys are
  // listed.
  for (const button of skills) Object.defineProperty(bar, `skill${button.skill}CDTime`, { get: () => button.cooldown });
  return [bar, waveBar, hud];
};

/** What the pages take as one offer, value by value. */
const openers = ({ pages, gameManager, playerData }: GunMerge): Partial<Record<PageName, object>> => ({
  PageAdReward: {
    // _tip is dropped but must keep its place, or the icon and onSuccess would shift. The reward
    // is empty, so whatever the player gets has to come from onSuccess.
    showWith: (
      adPos: number,
      title: string,
      amountText: string,
      _tip: string,
      icon: string,
      onSuccess: () => void,
      button = '免费获得',
    ) => pages.page('PageAdReward').showWith({ adPos, title, amountText, icon, button, reward: {}, onSuccess }),
  },
  PageOfflineReward: {
    get wasShow() {
      return playerData.offlineRewardWasShown;
    },
    // The amount is 0 because only its text is known here; the two callbacks must do the paying.
    showWith: (amountText: string, takeDouble: () => void, takePlain: () => void) =>
      pages.page('PageOfflineReward').showWith({ amount: 0, amountText, takeDouble, takePlain }),
  },
  PageParkBonus: {
    showWith: (onFinish: () => void, coins: number, diamonds: number, gunId: number, slot: number) =>
      pages.page('PageParkBonus').showWith({ onFinish, coins, diamonds, gunId, slot }),
  },
  PageFeeTry: {
    setUI: (offer: Readonly<Record<string, unknown>>) => pages.page('PageFeeTry').setUI(unnamed(offer)),
  },
  PageFinish: { showWithData: (isWin: boolean) => gameManager.outcome.showResult(isWin) },
  PageAirGift: { onEmptyPark: () => pages.page('PageMain').giftBoxes.onEmptyPark() },
});
