import { ReportDef } from '../shell/report-def';
import type { WindowName } from '../shell/windows';

/** What a host hears of a window, and what it may put there. */
export interface WindowRow {
  /** Reported at each opening. */
  readonly opened?: number;
  /** A banner lies below it, sometimes only after a while. */
  readonly banner?: true | 'late';
  /** An advert may come before it, as often as the host's setting says. */
  readonly advert?: true;
  /** Other games stand beside it, or below. */
  readonly views?: 'pair' | 'group' | 'below';
  /** One host asks for a share before its bonus: reported under this number. */
  readonly share?: number;
  readonly sharesOn?: 'wx';
  /** What is reported of its bonus: that it was asked for, came, or failed. */
  readonly bonus?: number;
  /** That it came is also reported where it comes at once. */
  readonly isTold?: true;
}

export const windowRows: { readonly [N in WindowName]?: WindowRow } = {
  winFinishBoss: { banner: true },
  WinGetReward: { banner: true, views: 'group', share: ReportDef.SHARE_GETREWARD, sharesOn: 'wx' },
  WinGetDoubleReword: { share: ReportDef.SHARE_ACHIEVEREWARDSDOUBLE, bonus: ReportDef.EVENT_OFFLINE_VIDEO },
  WinTimeReward: {
    opened: ReportDef.WINTIMEREWARD_OPEN,
    banner: true,
    views: 'below',
    share: ReportDef.SHARE_WINTIMEREWARD,
    bonus: ReportDef.WINTIMEREWARD_VIDEO,
  },
  WinHamsetReward: {
    banner: true,
    views: 'group',
    share: ReportDef.SHARE_CLEARANCE_AWARD,
    bonus: ReportDef.HAMSTE_SHARE_REWARD,
    isTold: true,
  },
  WinGetNewPlant: { views: 'pair', share: ReportDef.SHARE_GETNEWPLANTDOUBLEREEARD },
  WinSuperLevelUp: {
    opened: ReportDef.WINSUPERLEVELUP_OPEN,
    banner: true,
    share: ReportDef.SHARE_WINSUPERLEVELUP,
    bonus: ReportDef.WINSUPERLEVELUP_VIDEO,
  },
  WinGetLuckyCoins: { banner: 'late', views: 'pair', share: ReportDef.SHARE_WINLUCKYCOINS },
  WinExchangeGold: { banner: 'late', views: 'group' },
  WinLuckyBox: { banner: true, views: 'group' },
  WinBuff: {
    opened: ReportDef.EVENT_VIOLENT_OPEN,
    banner: true,
    advert: true,
    views: 'group',
    share: ReportDef.SHARE_VIOLENT,
    bonus: ReportDef.EVENT_VIOLENT_VIDEO,
  },
  winAirDrop: {
    opened: ReportDef.EVENT_DRONE_OPEN,
    banner: true,
    advert: true,
    views: 'group',
    share: ReportDef.SHARE_AIRDROP,
    bonus: ReportDef.EVENT_DRONE_VIDEO,
  },
  WinShop: {
    opened: ReportDef.EVENT_SHOP_OPEN,
    banner: true,
    advert: true,
    share: ReportDef.SHARE_SHOPBUYPLANT,
    bonus: ReportDef.EVENT_SHOP_AD,
  },
  WinSpinTable: {
    opened: ReportDef.EVENT_SPIN_OPEN,
    banner: true,
    advert: true,
    views: 'group',
    share: ReportDef.SHARE_TURNTABLE,
    bonus: ReportDef.EVENT_SPIN_VIDEO,
  },
  WinSign: {
    opened: ReportDef.SIGNMEDIATORPANEL_OPEN,
    share: ReportDef.SHARE_SIGN,
    bonus: ReportDef.SIGNMEDIATORPANEL_SHARE,
    isTold: true,
  },
  WinRed: { banner: true },
  WinRedDividend: { banner: true },
  WinRedOpen: { banner: true, share: 0 },
  WinRedPacket: { banner: true },
  WinCollect: { opened: ReportDef.COLLECTPANLE_OPEN },
  WinMission: { opened: ReportDef.EVENT_MISSION_OPEN, banner: true, advert: true, views: 'below' },
  WinHandbook: { opened: ReportDef.HANDBOOK_OPEN, share: ReportDef.SHARE_HANDBOOKITEM_PLANT },
};
