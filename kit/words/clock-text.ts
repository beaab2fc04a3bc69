/** "07". */
export const twoDigits = (value: number): string => `${value}`.padStart(2, '0');

/** Minutes and seconds: "02:05". Beyond an hour the minutes go on. */
export function minutesText(seconds: number): string {
  const whole = Math.max(0, Math.floor(seconds));
  return `${twoDigits(Math.floor(whole / 60))}:${twoDigits(whole % 60)}`;
}

/** Hours, minutes and seconds: "01:02:05". */
export function hoursText(seconds: number): string {
  const whole = Math.max(0, Math.floor(seconds));
  return `${twoDigits(Math.floor(whole / 3600))}:${minutesText(whole % 3600)}`;
}
