import { hoursText, minutesText, twoDigits } from '#kit/words/clock-text';

// Texts and numbers of times that no page shows.

const DAY = 24 * 60 * 60 * 1000;

export const TimeType = { SECOND: 0, MINUTE: 1, HOUR: 2 } as const;

export const fix0 = twoDigits;

/** One field of a duration in seconds. */
export function getTime(seconds: number, type: number): string {
  const whole = Math.floor(seconds);
  const fields = [whole % 60, Math.floor(whole / 60) % 60, Math.floor(whole / 3600) % 24];
  return fix0(fields[type] ?? 0);
}

/** Hours, minutes and seconds that are left: "01:02:05". */
export const getHHMMSS = (ms: number): string => hoursText(ms / 1000);
export const getTimeHHMMSS0 = getHHMMSS;
/** Minutes and seconds that are left: "02:05". */
export const getTimeMMSS = (ms: number): string => minutesText(ms / 1000);

/** How many midnights lie between the two. */
export const GetDayCntFromTime2 = (earlier: number, later: number): number =>
  Math.round((new Date(later).setHours(0, 0, 0, 0) - new Date(earlier).setHours(0, 0, 0, 0)) / DAY);

/** Weeks begin on Sunday. */
export const isSameWeek = (a: number, b: number): boolean => {
  const week = (time: number): number => Math.floor((Math.floor(time / DAY) + 4) / 7);
  return week(a) === week(b);
};

/** "20201208115902". */
export function getYMDHHMS(time: number): string {
  const date = new Date(time);
  const fields = [date.getMonth() + 1, date.getDate(), date.getHours(), date.getMinutes(), date.getSeconds()];
  return date.getFullYear() + fields.map(fix0).join('');
}

export const getMonthTotalDay = (year: number, month: number): number => new Date(year, month, 0).getDate();

/** "2020年12月1日-2020年12月31日". */
export function getMonthRangeStr(time: number): string {
  const date = new Date(time);
  const [year, month] = [date.getFullYear(), date.getMonth() + 1];
  return `${year}年${month}月1日-${year}年${month}月${getMonthTotalDay(year, month)}日`;
}
