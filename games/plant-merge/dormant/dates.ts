/*
 * Turns times into text and back, and works out spans until a given hour. The present moment comes
 * only from the clock handed to the constructor, while hours and dates follow the local time zone.
 */
import type { WallClock } from '#engine/seams/wall-clock';
import { minutesText, twoDigits } from '#kit/words/clock-text';
import { makeTime } from '../shell/make-time';

/** Days and times of day, by the clock on the player's wall. */
export class DateUtil {
  readonly makeTime = makeTime;

  constructor(private readonly clock: WallClock) {}

  /** 15 as "00:15". */
  formatSecondsTime1(seconds: number): string {
    return minutesText(seconds);
  }

  /** Milliseconds until it is that hour again. */
  toNextHoursTime(hour = 1): number {
    const next = new Date(this.currentTime());
    const wanted = Math.min(23, Math.max(0, hour));
    // The hour that is running now counts as past: at 14:30 a wish for 14 means tomorrow at 14:00,
    // 23.5 hours away.
    if (wanted <= next.getHours()) next.setDate(next.getDate() + 1);
    return next.setHours(wanted, 0, 0, 0) - this.currentTime();
  }

  /** Seconds since 1970 as "2026-01-5 9:3:0". */
  timestampToTime(seconds: number): string {
    const date = new Date(1000 * seconds);
    const day = [date.getFullYear(), twoDigits(date.getMonth() + 1), date.getDate()].join('-');
    return `${day} ${[date.getHours(), date.getMinutes(), date.getSeconds()].join(':')}`;
  }

  dateTotimeStamp(text = '1979-1-1 00:00:00'): number {
    // Splits at whatever isn't a digit, so "2026-01-5 9:3:0" gives 2026, 1, 5, 9, 3, 0. Date
    // counts months from 0, hence the month less one below.
    const [year = 0, month = 1, ...rest] = text.split(/\D+/).map(Number);
    const [day = 1, hours = 0, minutes = 0, seconds = 0] = rest;
    return new Date(year, month - 1, day, hours, minutes, seconds).getTime();
  }

  currentTime(): number {
    return this.clock.now();
  }

  currentDayHourTimeStamp(hours = 0, minutes = 0, seconds = 0, ms = 0): number {
    return new Date(this.currentTime()).setHours(hours, minutes, seconds, ms);
  }
}
