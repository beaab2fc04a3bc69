import { together } from '#kit/dormant/together';
import type { GunMerge } from '../gun-merge';
import { pageTypes } from '../pages/page-types';
import type { PageName } from '../shell/pages';
import { unnamed } from './try-by-name';

/** Every page for whoever drives the game from outside. It is made when somebody asks for it. */
export function pagesByName(game: GunMerge): object {
  const byName = {};
  for (const name of Object.keys(pageTypes) as PageName[]) {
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
  const whole = together(openers(game)[name] ?? {}, page, ...(parts[name]?.(game) ?? []));
  return together(
    {
      NAME: name,
      /** Only while the page is open. */
      get instance() {
        return page.visible ? whole : null;
      },
    },
    whole,
  );
}

const partsOfHome = ({ pages }: GunMerge): object[] => {
  const { park, drag, merging, recommended, giftBoxes, mergeTip, counters, ...others } = pages.page('PageMain');
  const { offers, onlinePrize, airGift, redPoints, sidePanel, road, unlocks } = others;
  return [
    ...[park, drag, merging, recommended, giftBoxes, mergeTip, counters],
    ...[offers, onlinePrize, airGift, redPoints, sidePanel, road, unlocks],
  ];
};

/** The battle page draws what the battle itself knows. */
const partsOfBattle = ({ gameManager: { hud, enemyOutManager } }: GunMerge): object[] => {
  const { waveBar, skills } = hud;
  const bar = {
    get progressData() {
      return enemyOutManager.getProgressInfo();
    },
    get outEnemyCntList() {
      return waveBar.waves.map(({ come }) => come);
    },
    setProgress: (value: number) => {
      waveBar.progressV = Math.min(1, Math.max(0, value));
    },
  };
  for (const button of skills) Object.defineProperty(bar, `skill${button.skill}CDTime`, { get: () => button.cooldown });
  return [bar, waveBar, hud];
};

/** What the pages take as one offer, value by value. */
const openers = ({ pages, gameManager, playerData }: GunMerge): Partial<Record<PageName, object>> => ({
  PageAdReward: {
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
