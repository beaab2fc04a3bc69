import type { WindowTypes } from '../../pages/view-mgr';

/** The windows of these rooms. The view manager learns them with the rooms. */
export const roomWindows: WindowTypes = {};
