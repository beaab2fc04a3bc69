/*
 * Builds the table through which the rules of the game open windows without knowing the page
 * classes. An entry makes a new page from the arguments it is given and puts it on the screen with
 * AddUI, so callbacks go straight from the caller to the page. Some entries first look at the open
 * dialogs and do nothing when a page of their class is among them. Messages take another way: they
 * share one Toasts and make no page.
 */
import { Toasts } from '#kit/toasts/toasts';
import type { UI } from '../shell/ui';
import { UIActiveBag } from './ui-active-bag';
import { UIADBox } from './ui-ad-box';
import { UIAlert } from './ui-alert';
import { UIAutoCompose } from './ui-auto-compose';
import { UIBank } from './ui-bank';
import type { Pages } from './ui-base';
import { UIBuyDiamond } from './ui-buy-diamond';
import { UIPopDialog, UISellPopDialog } from './ui-dialogs';
import { UIDungeon } from './ui-dungeon';
import { UIDungeonReward } from './ui-dungeon-reward';
import { UIEnterDungeon } from './ui-enter-dungeon';
import { UIFlyBoxReward } from './ui-fly-box-reward';
import { UIFreeOrBuyTank } from './ui-free-or-buy-tank';
import { UIFreeTankUp } from './ui-free-tank-up';
import { UILuckyBag } from './ui-lucky-bag';
import { UILuckyWheel } from './ui-lucky-wheel';
import { UINewTank } from './ui-new-tank';
import { UIOfflineReward } from './ui-offline-reward';
import { UIPopReward } from './ui-pop-reward';
import { tipsLook } from './ui-pop-tips';
import { UIRank } from './ui-rank';
import { UISetting } from './ui-setting';
import { UIShop } from './ui-shop';
import { UISignDay } from './ui-sign-day';
import { UISpdUp } from './ui-spd-up';
import { UITask } from './ui-task';

/** Opens each page, by the names under which rules know them. The darkness between two scenes is the view's. */
export function pageOpeners(pages: Pages): Omit<UI, 'BlackMark'> {
  const { engine, screens } = pages;
  // Made once with the table, so messages from all callers go through the same toasts.
  const tips = new Toasts(engine, screens.layers.top, tipsLook);
  // A function and not a list: each call asks for the dialogs that are open at that moment. A list
  // taken here would be as old as the table.
  const open = screens.in.bind(screens, 'dialog');
  return {
    UIPopTips: { ShowTips: (text) => tips.show(text) },
    UIPopDialog: {
      ShowOKOnly: (text, image, onOK) => new UIPopDialog(pages, { text, image, onOK }).AddUI(),
      ShowOKCANCEL: (text, image, onOK, onCANCEL) => new UIPopDialog(pages, { text, image, onOK, onCANCEL }).AddUI(),
    },
    UISellPopDialog: {
      // Only the price is taken from the seed, as it is at the time of the call.
      Show: ({ lv, sd }, onSucc, onFail) => new UISellPopDialog(pages, lv, sd.price, onSucc, onFail).AddUI(),
    },
    UIAlert: { Show: (desc, img, num, onOk) => new UIAlert(pages, desc, img, num, onOk).AddUI() },
    UINewTank: { Show: (level) => new UINewTank(pages, level).AddUI() },
    UIRank: { Show: () => new UIRank(pages).AddUI() },
    UIFreeTankUp: {
      // The page takes these by name, so their order matters only to the caller.
      Show: (onSucc, onFail, clv, nextlv) => new UIFreeTankUp(pages, { onSucc, onFail, clv, nextlv }).AddUI(),
    },
    UIADBox: { Show: (onVideo) => new UIADBox(pages, onVideo).AddUI() },
    UIFlyBoxReward: {
      // Both rewards share one class, and the word tells it which of them to offer.
      ShowBoxReward: () => new UIFlyBoxReward(pages, 'boxes').AddUI(),
      ShowBuffReward: () => new UIFlyBoxReward(pages, 'buff').AddUI(),
    },
    UIFreeOrBuyTank: { Show: (level) => new UIFreeOrBuyTank(pages, level).AddUI() },
    UIBuyDiamond: { Show: () => new UIBuyDiamond(pages).AddUI() },
    UIOfflineReward: {
      Show: () => {
        // A second call while the first page is open must not lay another one over it.
        if (!open().some((screen) => screen instanceof UIOfflineReward)) new UIOfflineReward(pages).AddUI();
      },
    },
    UISignDay: {
      Show: () => {
        if (!open().some((screen) => screen instanceof UISignDay)) new UISignDay(pages).AddUI();
      },
    },
    UISpdUp: { Show: () => new UISpdUp(pages).AddUI() },
    UIAutoCompose: { Show: () => new UIAutoCompose(pages).AddUI() },
    UIBank: { Show: () => new UIBank(pages).AddUI() },
    UIShop: { Show: (page = 'plants') => new UIShop(pages, page).AddUI() },
    UISetting: { Show: () => new UISetting(pages).AddUI() },
    UIDungeon: { Show: () => new UIDungeon(pages).AddUI() },
    UIEnterDungeon: {
      Show: (text) => {
        // When one is open already, the new text is dropped and the window keeps its first one.
        if (!open().some((screen) => screen instanceof UIEnterDungeon)) new UIEnterDungeon(pages, text).AddUI();
      },
    },
    UIDungeonReward: { Show: (stars, take, leave) => new UIDungeonReward(pages, stars, take, leave).AddUI() },
    UITask: { Show: () => new UITask(pages).AddUI() },
    UIPopReward: { Show: (reward, take) => new UIPopReward(pages, reward, take).AddUI() },
    UILuckyWheel: { Show: () => new UILuckyWheel(pages).AddUI() },
    UILuckyBag: { Show: () => new UILuckyBag(pages).AddUI() },
    UIActiveBag: { Show: () => new UIActiveBag(pages).AddUI() },
  };
}
