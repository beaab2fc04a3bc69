import { getHHMMSS } from '../../shell/time-utils';

// Texts and numbers of times that no page shows.

export const TimeType = { SECOND: 0, MINUTE: 1, HOUR: 2 } as const;

export const fix0 = (value: number): string => `${value}`.padStart(2, '0');

/** One field of a duration in seconds. */
export function getTime(seconds: number, type: number): string {
  const whole = Math.floor(seconds);
  const fields = [whole % 60, Math.floor(whole / 60) % 60, Math.floor(whole / 3600) % 24];
  return fix0(fields[type] ?? 0);
}

export const getTimeHHMMSS0 = getHHMMSS;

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
