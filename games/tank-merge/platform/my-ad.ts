/** Where videos are offered, by the page that offers them. */
export const adPoints = {
  UIOfflineReward: 10,
  UIRankDoubleReward: 11,
  UINewTank: 12,
  UISpdUp: 13,
  UIAutoCompose: 14,
  UIShop_BuyTank: 15,
  GRewardBoxVideo: 16,
  UIBank: 19,
  UILuckyWheel: 20,
  UISignDay: 21,
  UIBuyDiamond: 22,
  UIDungeon: 23,
  UIFreeTankUp: 24,
  UIRankDown: 25,
  UIDungeonReward: 26,
  UIPopReward: 27,
  UIFreeBuyTank: 28,
  UILuckyBagReward: 29,
  UIEliteBagReward: 30,
  UILuckyWheel_51: 31,
} as const;
export type AdPoint = keyof typeof adPoints;
