/** Offers that may cost a video or a share. */
export type Feature =
  | 'lixian'
  | 'flybox'
  | 'freegold'
  | 'fuhuo'
  | 'guankawin'
  | 'luckyhecheng'
  | 'luckybox'
  | 'newplant'
  | `skill${0 | 1 | 2}`;

/**
 * What operators can set from afar. A model is a text such as "model4,advert,2,1,1": its name, the kind of advert, two
 * counts, and a 1 if points decide once the day's videos are used up.
 */
export interface AppCfg extends Readonly<Partial<Record<Feature, string>>> {
  /** 1 while the game is under review. */
  readonly model?: number;
  /** The model of all features during a review. */
  readonly tishen?: string;
  /** The kind of advert and the number of videos that come first each day: "advert,3". */
  readonly dianad?: string;
  /** The host asks new players for their names. */
  readonly getuserinfo?: number;
  /** A player who is back sooner than this, in milliseconds, has shared nothing. */
  readonly shareSuccTime: number;
  /** So many shares in a hundred fail, however long they took. */
  readonly shareFail?: number;
  readonly failMsgs?: readonly string[];
  /** The models for players with few, some and many points. */
  readonly jifenModel1?: string;
  readonly jifenModel2?: string;
  readonly jifenModel3?: string;
}
