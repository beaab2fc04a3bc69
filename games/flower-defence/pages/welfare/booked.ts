import type { ShareInfo } from '../../platform/zk-common';

/** A reward for a video that is booked as soon as the video has ended, and shown when the player is back. */
export function booked<T>(book: () => T, give: (what: T) => void, failed?: () => void): ShareInfo {
  let what: T;
  return {
    shareid: 0,
    owes() {
      what = book();
      return () => {};
    },
    pay: () => give(what),
    failed,
  };
}
