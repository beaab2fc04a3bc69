import type {} from '../../platform/zk-common-event';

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
