import type { Engine } from '#engine/engine';

const SUFFIXES = ['', 'k', 'm', 'b', 't'];
const LETTERS = 'abcdef';
const HOUR_MS = 3_600_000;

const two = (value: number): string => `0${Math.floor(value)}`.slice(-2);

/** From the sixth group of digits on: aa, ab, … af, ba. */
function suffix(group: number): string {
  const short = SUFFIXES[group];
  if (short !== undefined) return short;
  const letters = [...(group - SUFFIXES.length).toString(6)].map((digit) => LETTERS[Number(digit)]!);
  return letters.join('').padStart(2, 'a');
}

/** All digits before the point, however the number is written. */
function wholeDigits(value: number): string {
  const [mantissa = '', exponent] = String(value).split('e+');
  if (exponent === undefined) return mantissa.split('.')[0]!;
  return mantissa.replace('.', '').padEnd(Number(exponent) + 1, '0');
}

/** Number and time texts, the clock, and chance. */
export class GUtil {
  constructor(private readonly engine: Pick<Engine, 'clock' | 'random'>) {}

  /** Three digits and a letter or two for large numbers; never rounded up. */
  static BigNumber(value: number): string {
    if (value < 10000) return String(Math.floor(value));
    const digits = wholeDigits(value);
    const lead = digits.length % 3 || 3;
    const rest = lead < 3 ? `.${digits.slice(lead, 3)}` : '';
    return digits.slice(0, lead) + rest + suffix(Math.floor((digits.length - 1) / 3));
  }

  /** Minutes and seconds, with hours only where there are some. */
  static FormatTime_HHMMSS(ms: number): string {
    const seconds = ms / 1000;
    const hours = two(seconds / 3600);
    const rest = `${two((seconds % 3600) / 60)}:${two(Math.floor(seconds) % 60)}`;
    return hours === '00' ? rest : `${hours}:${rest}`;
  }

  static FormatTime_DDHHMMSS_Full(ms: number): string {
    const all = ms / 1000;
    const seconds = all % 60;
    const minutes = Math.floor(all / 60) % 60;
    const hours = Math.floor(all / 3600) % 24;
    const days = Math.floor(all / 86400);
    if (days > 0) return `${days}天${hours}小时${minutes > 0 ? `${minutes}分` : seconds > 0 ? '1分' : ''}`;
    const middle = minutes > 0 ? `${minutes}分` : hours > 0 ? '零' : '';
    return `${hours > 0 ? `${hours}小时` : ''}${middle}${seconds > 0 ? `${Math.floor(seconds)}秒` : ''}`;
  }

  /** Days begin at midnight in China. */
  static GetDay(ms: number): number {
    return Math.floor((ms / HOUR_MS + 8) / 24);
  }

  SystemMillionSecond(): number {
    return this.engine.clock.now();
  }

  SystemDay(): number {
    return GUtil.GetDay(this.SystemMillionSecond());
  }

  RandomRangeFloat(min: number, max: number): number {
    return this.engine.random() * (max - min) + min;
  }

  /** A whole number from `min` up to, not including, `max`. */
  RandomRangeInt(min: number, max: number): number {
    return (Math.floor(this.engine.random() * max * 100) % (max - min)) + min;
  }
}
