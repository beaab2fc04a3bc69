const SECOND = 1000;
const DAY = 24 * 60 * 60 * SECOND;

const two = (value: number): string => `${value}`.padStart(2, '0');

const midnight = (time: number): number => new Date(time).setHours(0, 0, 0, 0);

/** Days change at the player's own midnight. */
export const IsSameDay = (a: number, b: number): boolean => midnight(a) === midnight(b);

/** How many midnights lie between the two. */
export const GetDayCntFromTime2 = (earlier: number, later: number): number =>
  Math.round((midnight(later) - midnight(earlier)) / DAY);

/** Weeks begin on Sunday. */
export const isSameWeek = (a: number, b: number): boolean => {
  const week = (time: number): number => Math.floor((Math.floor(time / DAY) + 4) / 7);
  return week(a) === week(b);
};

/** Hours, minutes and seconds that are left: "01:02:05". */
export function getHHMMSS(ms: number): string {
  const seconds = Math.max(0, Math.floor(ms / SECOND));
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].map(two).join(':');
}

/** Minutes and seconds that are left: "02:05". */
export function getTimeMMSS(ms: number): string {
  const seconds = Math.max(0, Math.floor(ms / SECOND));
  return [Math.floor(seconds / 60), seconds % 60].map(two).join(':');
}
