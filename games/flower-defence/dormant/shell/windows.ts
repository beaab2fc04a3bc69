/** Another game that the host would like to be played. */
export interface Promotion {
  /** The other game's id. */
  readonly appid: string;
  readonly title: string;
  /** The address of its picture. */
  readonly icon: string;
  /** How much it has to tell. */
  readonly count?: number;
}

/** The windows behind the battle, with what each is told when it opens. */
declare module '../../shell/windows' {
  interface Windows {
    RankView: undefined;
    WinGetAuthor: { readonly win: () => void; readonly isFailShow: boolean };
    WinFreeEarn: undefined;
    WinGuessReward: { readonly count: number; readonly data: Promotion };
    WinGardenLevelUp: { readonly toLevel: number };
    WinGardenBank: undefined;
    WinGardenHandbook: undefined;
    WinGardenRule: undefined;
    WinGardenSunshine: undefined;
    WinCardLevelUp: number;
    WinShopCardInfo: number;
    WinCardShop: undefined;
    WinHandBookActive: number;
  }
}
