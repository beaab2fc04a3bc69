import { zk_common_def as live } from '../../platform/zk-common-def';

/** The platform library's fixed values, with those that only other hosts need. */
export const zk_common_def = {
  ...live,
  LTV_TEST: false,
  DEF_SHARELIMIT_MAX: 999,
  REPORT_LOADQUIZ_OK: -5,
  REPORT_BANNERAD: -21,
  REPORT_INTERSTITIAL_SHOW: -41,
  REPORT_INTERSTITIAL_CLOSE: -42,
  REPORT_INTERSTITIAL_ERROR: -43,
  REPORT_SHARE: -51,
} as const;
