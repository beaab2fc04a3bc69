/*
 * Adds events to the shared PlatformEvents type by declaration merging and builds a lookup from
 * event name to the text it is told under. Names in the list map to themselves; EVT_SERVER_DATA_OK
 * is the exception, with a text of its own.
 */
import type { PlatformEvents } from '../../platform/zk-common-event';

/** What only other hosts tell. */
declare module '../../platform/zk-common-event' {
  interface PlatformEvents {
    EVT_PLATFORM_ONHIDE: [options?: unknown];
    EVT_USER_INFO_OK: [];
    EVT_SHARE_SUCESS: [];
    EVT_VIDEO_END: [];
    EVT_CREATEUSERINFOBUTTON: [];
    EVT_BINDING: [];
  }
}

/**
 * The satisfies clause stops a misspelt name at compile time, and it accepts the names merged in
 * above.
 */
const same = [
  'EVT_PLATFORM_ONSHOW',
  'EVT_PLATFORM_ONHIDE',
  'EVT_MPSDK_LASTTRUESHARETM_OK',
  'EVT_MPSDK_PLATFORMCONFIG_OK',
  'EVT_MPSDK_ACCOUNT_OK',
  'EVT_SD_SERVERDATA_OK',
  'EVT_USER_INFO_OK',
  'EVT_VIDEO_SUCESS',
  'EVT_SHARE_SUCESS',
  'EVT_VIDEO_END',
  'EVT_CREATEUSERINFOBUTTON',
  'EVT_USERINFO',
  'EVT_BINDING',
] as const satisfies readonly (keyof PlatformEvents)[];

/** The texts under which events are told, by their names. */
export const eventTexts: Readonly<Record<string, string>> = {
  ...Object.fromEntries(same.map((name) => [name, name])),
  EVT_SERVER_DATA_OK: 'EVT_SERVER_DATA_TIME_OK',
};
