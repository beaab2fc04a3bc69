// Helpers of the same family as `GUtil` that no page of this build asks for.
import { GUtil } from '../shell/g-util';

const HOUR_MS = 3_600_000;

/** Roman numerals up to five, each as one character. No font of the game has them: badges show pictures. */
export const NumberChangeLuoMa = (value: number): string => ['', 'Ⅰ', 'Ⅱ', 'Ⅲ', 'Ⅳ', 'Ⅴ'][value] ?? '';

/** Lines of a text with `<BR>` between them. */
export const RichText = (text: string): string => text.replaceAll('<BR>', '\n');

export const Contains = <T>(list: readonly T[], value: T): boolean => list.includes(value);
export const isInArray = Contains;
export const isNullOrUndefined = (value: unknown): value is null | undefined => value === null || value === undefined;
export const GetDiscLength = (map: object): number => Object.keys(map).length;

/** Cut off after the first digit behind the point. */
export const NumberEx = (value: number): number => Math.floor(value * 10) / 10;

export const Lerp = (from: number, to: number, way: number): number => from + (to - from) * way;

/** Degrees from one place to another. */
export const LookAt = (dx: number, dy: number): number => Math.atan2(dy, dx) * 57.29578;

/** Amounts as one writes them in Chinese. */
export function FormatMoney(value: number): string {
  if (value > 1e9) return `${Math.floor(value / 1e8)}亿`;
  const [first, second] = String(Math.floor(value));
  if (value > 1e8) return `${first}.${second}亿`;
  return value > 1e5 ? `${Math.floor(value / 1e4)}万` : String(Math.floor(value));
}

/** From a day on only days and hours. */
export function FormatTime_DDHHMMSS(ms: number): string {
  const all = Math.floor(ms / HOUR_MS);
  const [days, hours] = [Math.floor(all / 24), all % 24];
  if (days === 0) return GUtil.FormatTime_DDHHMMSS_Full(ms);
  return `${days}天${hours > 0 ? `${hours}小时` : ''}`;
}

/** The clock for a line of a log, with its last four digits. */
export const SystemTimeHHMMSS = (now: number): string => `${GUtil.FormatTime_HHMMSS(now)} ${String(now).slice(-4)}`;

/** Bytes as text, each character as one unit of 16 bits. Sequences of up to six bytes were allowed once. */
export function BinUTF8ToString(bytes: ArrayLike<number>, start = 0): string {
  let text = '';
  for (let at = start; at < bytes.length; ) {
    const first = bytes[at++]!;
    const ones = Math.clz32(~(first << 24));
    let code = ones > 1 ? first & (0x7f >> ones) : first;
    for (let more = 1; more < ones; more++) code = (code << 6) | (bytes[at++]! & 0x3f);
    text += String.fromCharCode(code & 0xffff);
  }
  return text;
}
