import { IsSameDay } from '../shell/time-utils';

/** A count that holds for one day, as the text "time:count". The time is that of its last change. */
export type DailyCountStr = string;

/** A text that can't be read counts as nothing. */
export function GetDailyStorageCount(text: DailyCountStr | null | undefined, now: number): number {
  const [time, count] = (text ?? '').split(':').map(Number);
  return time && count && IsSameDay(time, now) ? count : 0;
}

export const AddDailyStorageCount = (text: DailyCountStr | null | undefined, now: number, more = 1): DailyCountStr =>
  `${now}:${Math.max(0, GetDailyStorageCount(text, now)) + more}`;
