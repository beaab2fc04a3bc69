/*
 * Bundles debugging aids around the engine's log and clock. Most depend on bIsDebug: without it
 * assertions pass silently and log lines are dropped. The timing part has its own switch; marks
 * gather during a frame, and PerformReset reports them if the frame was slow and then starts a new
 * set. The random numbers and the counter of unfinished files work in any mode.
 */
import type { Engine } from '#engine/engine';
import { around } from '#kit/dormant/hear';
import { fmt } from '../../shell/fmt';

interface Mark {
  readonly name: string;
  readonly time: number;
}

/** A frame that takes longer than this is worth a report. */
const SLOW_MS = 25;
const LINE = '='.repeat(24);

/** For developers: assertions, a log, numbers that repeat, and the time between marks. */
export class EngineUtility {
  randomSeed = 0;
  enablePerformDetect = false;
  silencePerformMode = true;
  performData: Mark[] = [];
  readonly loadedRes: Record<string, unknown> = {};
  private unfinished = 0;
  private ready: (() => void) | null = null;

  private lastResetTime = 0;

  constructor(
    private readonly engine: Pick<Engine, 'log' | 'lastMs' | 'steps' | 'clock'>,
    public bIsDebug = false,
  ) {}

  /** Ctrl+T saves the pictures of letters, and a file that can't be loaded stops a debug build. */
  Initilaize(dump: () => void, page: Partial<Pick<EventTarget, 'addEventListener'>> = globalThis): void {
    if (this.bIsDebug) {
      // The flag is read once here, so turning debug on later adds no key listener. The optional
      // call allows for a global object without events.
      page.addEventListener?.('keyup', (event) => {
        const { ctrlKey, key } = event as KeyboardEvent;
        if (ctrlKey && key.toLowerCase() === 't') dump();
      });
    }
    // The assertion below logs an error itself and so comes back through this hook. Its text
    // doesn't end in 'could not be loaded', so it passes without going round again.
    around(this.engine.log, 'error', (go, text) => {
      go();
      // 'a.png could not be loaded' gives 'a.png'; other texts give false, which lets the
      // assertion pass.
      const file = / could not be loaded$/.test(text) && text.replace(/ could not.*/, '');
      this.assert(!file, `Load file ${file} failed!`);
    });
  }

  startUpdate(_name?: unknown): void {}
  endUpdate(_name?: unknown): void {}

  /** Only a debug build stops. */
  assert(condition: unknown, format = 'EngineAssert', ...values: readonly unknown[]): void {
    if (condition || !this.bIsDebug) return;
    const message = fmt(format, ...values);
    this.engine.log.error(message);
    throw new Error(message);
  }

  log(format: string, ...values: readonly unknown[]): void {
    if (this.bIsDebug) this.engine.log.note(`[${this.engine.clock.now()}]: ${this.nestFmt(format, values)}`);
  }

  fmt(format: string, ...values: readonly unknown[]): string {
    return fmt(format, ...values);
  }

  nestFmt(format: string, values: readonly unknown[] = []): string {
    return fmt(format, ...values);
  }

  addLoadResRecord(key: string, value: unknown): void {
    if (this.bIsDebug) this.loadedRes[key] = value;
  }

  // Files of figures that are still on their way.

  get unfinishedConfigDataCounter(): number {
    return this.unfinished;
  }

  set unfinishedConfigDataCounter(count: number) {
    this.unfinished = count;
    // Each assignment of 0 calls the callback, even if the count was 0 before.
    if (count === 0) this.ready?.();
  }

  IsConfigReady(): boolean {
    return this.unfinished === 0;
  }

  /**
   * Setting the callback doesn't call it, so it must be set before the count is brought to 0, or
   * IsConfigReady asked first.
   */
  SetConfigLoadFinishCallback(ready: () => void): void {
    this.ready = ready;
  }

  // The same seed gives the same numbers.

  setRandomSeed(seed: number): void {
    this.randomSeed = seed;
  }

  /** From 0 to 32767. */
  getRandomNumber(): number {
    // Math.imul and | 0 keep the seed within 32 bits, where plain multiplication would lose low
    // digits. Seed 0 becomes 2531011, whose upper half gives 38.
    this.randomSeed = (Math.imul(214013, this.randomSeed) + 2531011) | 0;
    return (this.randomSeed >> 16) & 0x7fff;
  }

  GetRandRange(a: number, b: number): number {
    // Both ends can come up: for 1 to 6, a draw of 0 gives 1 and a draw of 32767 gives 6.
    return a + Math.round(((b - a) * this.getRandomNumber()) / 32767);
  }

  EncodeBase64(text: string): string {
    // btoa refuses characters above 255, so the text is first turned into UTF-8 bytes: 'é' becomes
    // two bytes and then 'w6k='.
    return btoa(String.fromCharCode(...new TextEncoder().encode(text)));
  }

  /** From a text with one character for each byte. */
  _utf8_decode(bytes: string): string {
    return new TextDecoder().decode(Uint8Array.from(bytes, (byte) => byte.charCodeAt(0)));
  }

  // Time between marks of one frame.

  PerformMark(name: string): void {
    if (!this.enablePerformDetect) return;
    // Lookups return the first mark of a name, so a second one would never be found. A debug build
    // throws instead.
    this.assert(!this.FindPerformMark(name), `same perform mark ${name} is detected!`);
    this.performData.push({ name, time: performance.now() });
  }

  FindPerformMark(name: string): Mark | null {
    return this.performData.find((mark) => mark.name === name) ?? null;
  }

  PeformDuration(start: string, end: string): number {
    const [from, to] = [this.FindPerformMark(start), this.FindPerformMark(end)];
    this.assert(from, `find perform start mark ${start} failed!`);
    this.assert(to, `find perform end mark ${end} failed!`);
    // Outside a debug build the assertions pass, and a missing mark counts as time 0.
    return (to?.time ?? 0) - (from?.time ?? 0);
  }

  PerformReset(): void {
    if (!this.enablePerformDetect) return;
    const { lastMs, log, steps } = this.engine;
    // The old marks and reset time are taken before both are overwritten, since the report still
    // needs them.
    const { lastResetTime, performData: marks } = this;
    const now = performance.now();
    // Marks are dropped after fast frames too, so the next frame can use the same names.
    this.performData = [];
    this.lastResetTime = now;
    if (lastMs <= SLOW_MS) return;
    log.note(`PERFORM REPORT START frame:${steps} dt:${lastMs}${LINE}`);
    for (const [index, { name, time }] of marks.slice(1).entries()) {
      // slice(1) shifts the index by one, so marks[index] is the mark just before this one. Marks
      // at 0, 4 and 4.2 ms give steps of 4 and 0, and silent mode leaves out the 0.
      const before = marks[index]!;
      const ms = Math.round(time - before.time);
      if (ms > 0 || !this.silencePerformMode) log.note(`from ${before.name} to ${name}: ${ms}`);
    }
    const whole = Math.round((marks.at(-1)?.time ?? 0) - (marks[0]?.time ?? 0));
    const cleared = Math.round(now - lastResetTime);
    log.note(`PERFORM REPORT END ${whole} ms deltaTime: ${lastMs} ms clearDuration: ${cleared} ms${LINE}`);
  }
}
