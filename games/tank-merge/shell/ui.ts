import type { Point } from './point';

/** A plant, its level and its price. */
interface ForSale {
  readonly lv: number;
  readonly sd: { readonly price: number };
}

/** The pages that rules open, by the names of their classes. */
export interface UI {
  readonly UIPopTips: { ShowTips(text: string): void };
  readonly UIPopDialog: {
    ShowOKOnly(text: string, image: string | null, onOK?: () => void): void;
    ShowOKCANCEL(text: string, image: string | null, onOK: () => void, onCANCEL: () => void): void;
  };
  /** Something was won: its picture, and how many unless there is just one. */
  readonly UIAlert: { Show(desc: string, img: string, num: number, onOk?: () => void): void };
  /** Shall this plant be sold? */
  readonly UISellPopDialog: { Show(tank: ForSale, onSucc: () => void, onFail: () => void): void };
  readonly UINewTank: { Show(level: number): void };
  readonly UIRank: { Show(): void };
  /** A higher level for a video, or the plain one. */
  readonly UIFreeTankUp: { Show(onVideo: () => void, onClose: () => void, level: number, higher: number): void };
  /** More boxes for a video. */
  readonly UIADBox: { Show(onVideo: () => void): void };
  readonly UIFreeOrBuyTank: { Show(level: number): void };
  readonly UIBuyDiamond: { Show(): void };
  /** The flying box was hit. */
  readonly UIFlyBoxReward: { ShowBoxReward(): void; ShowBuffReward(): void };
  readonly UIOfflineReward: { Show(): void };
  readonly UISignDay: { Show(): void };
  readonly UISpdUp: { Show(): void };
  readonly UIAutoCompose: { Show(): void };
  readonly UIBank: { Show(): void };
  readonly UIShop: { Show(page?: 'plants' | 'cards'): void };
  readonly UISetting: { Show(): void };
  /** All levels of the bosses. */
  readonly UIDungeon: { Show(): void };
  /** The next boss fight for a video. */
  readonly UIEnterDungeon: { Show(text: string): void };
  /** A boss fight is won: so many diamonds to take, once or threefold, before the player leaves. */
  readonly UIDungeonReward: {
    Show(stars: number, take: (times: number, from: Point) => void, leave: () => void): void;
  };
  /** The screen turns black, changes unseen, and turns light again. */
  readonly BlackMark: { InOut(atDark: () => void, done: () => void): void };
  readonly UITask: { Show(): void };
  /** Diamonds of an achievement, which `take` pays. */
  readonly UIPopReward: { Show(reward: number, take: (times: number) => number): void };
  readonly UILuckyWheel: { Show(): void };
  /** Boxes for a video, offered once. */
  readonly UILuckyBag: { Show(): void };
  readonly UIActiveBag: { Show(): void };
}

/** Without pages each question has its plain answer, and nothing is announced. */
export const plainUI: UI = {
  UIPopTips: { ShowTips: () => {} },
  UIPopDialog: { ShowOKOnly: (_text, _image, onOK) => onOK?.(), ShowOKCANCEL: (_text, _image, _onOK, no) => no() },
  UIAlert: { Show: (_desc, _img, _num, onOk) => onOk?.() },
  UISellPopDialog: { Show: (_tank, onSucc) => onSucc() },
  UINewTank: { Show: () => {} },
  UIRank: { Show: () => {} },
  UIFreeTankUp: { Show: (_onVideo, onClose) => onClose() },
  UIADBox: { Show: () => {} },
  UIFreeOrBuyTank: { Show: () => {} },
  UIBuyDiamond: { Show: () => {} },
  UIFlyBoxReward: { ShowBoxReward: () => {}, ShowBuffReward: () => {} },
  UIOfflineReward: { Show: () => {} },
  UISignDay: { Show: () => {} },
  UISpdUp: { Show: () => {} },
  UIAutoCompose: { Show: () => {} },
  UIBank: { Show: () => {} },
  UIShop: { Show: () => {} },
  UISetting: { Show: () => {} },
  UIDungeon: { Show: () => {} },
  UIEnterDungeon: { Show: () => {} },
  UIDungeonReward: {
    Show: (_stars, take, leave) => {
      take(1, { x: 0, y: 0 });
      leave();
    },
  },
  BlackMark: {
    InOut: (atDark, done) => {
      atDark();
      done();
    },
  },
  UITask: { Show: () => {} },
  UIPopReward: { Show: (_reward, take) => void take(1) },
  UILuckyWheel: { Show: () => {} },
  UILuckyBag: { Show: () => {} },
  UIActiveBag: { Show: () => {} },
};
