/** The account that services see: all players of the box share it. */
const DEBUG_ACCOUNT = { openid: 'box-player', unionid: 'box-player', lastLoginTime: 1 } as const;

export interface UserInfo {
  readonly openid: string;
  readonly unionid: string;
  readonly nickname: string;
  readonly headimgurl: string;
  readonly sex: number;
  readonly country: string;
  readonly province: string;
  readonly city: string;
  readonly language: string;
  readonly userTags: string;
  readonly privilege: readonly string[];
}

const HOUR = 3_600_000;

/** The platform library's fixed values. */
export const zk_common_def = {
  NATIVEPLATFORM: 'WX',
  DEBUG_NEWPLAYER: false,
  DEBUG_ACCOUNT,
  DEBUG_USERINFO_WX: {
    openid: DEBUG_ACCOUNT.openid,
    unionid: DEBUG_ACCOUNT.unionid,
    nickname: '玩家',
    headimgurl: 'icon/player',
    sex: 0,
    country: '',
    province: '',
    city: '',
    language: 'zh_CN',
    userTags: '',
    privilege: [],
  } satisfies UserInfo as UserInfo,
  INVAITE_UPDATE: false,
  INVAITE_UPDATE_TIMER: 120_000,
  INVAITE_EXTEND: null,

  LOCS_SHARE_CYCINFOLIST: 'LOCS_SHARE_CYCINFOLIST',
  LOCS_SD_VER: 'LOCS_SD_VER',
  DEF_SHARELIMIT_CYCLE: 2 * HOUR,

  REPORT_MPSDKINIT: -1,
  REPORT_ACCOUNT_OK: -2,
  REPORT_PLATFORMCONFIG_OK: -3,
  REPORT_SERVERDATA_OK: -4,
  REPORT_ONSHOW: -6,
  REPORT_VIDEOAD: -31,
} as const;

/** The launch scene of a player who came from the host's list of collected games. */
export const SceneID_WX = { COLLECT: 1089, FLOATWIN: 1131, SHARECARD_FRIEND: 1007 } as const;
