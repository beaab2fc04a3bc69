import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import { onTouch } from '#engine/touch/touch';

/** A lesson, in the order in which it happens. It goes on when what it has yielded last is true. */
export type Script = Generator<() => boolean, void>;

/** Runs one lesson at a time. Whatever starts another one ends the first. */
export class Scripts {
  private running: Script | undefined;
  private isDue: () => boolean = () => true;
  private isInside = false;
  private readonly stops: (() => void)[] = [];

  constructor(private readonly engine: Engine) {
    engine.timers.everySteps(this, 1, () => this.step());
  }

  get isRunning(): boolean {
    return this.running !== undefined;
  }

  start(script: Script): void {
    this.stop();
    this.running = script;
    this.isDue = () => true;
  }

  /** What the script does in the end, it does now. */
  stop(): void {
    const { running } = this;
    this.running = undefined;
    if (!this.isInside) running?.return();
    for (const stop of this.stops.splice(0)) stop();
  }

  /** True so many milliseconds from now. */
  after(ms: number): () => boolean {
    let left = ms;
    return () => {
      left -= this.engine.lastMs;
      return left <= 0;
    };
  }

  /** True once this was tapped. What it does itself is done by then. */
  tapped(part: Area): () => boolean {
    let isTapped = false;
    const tap = (): void => {
      isTapped = true;
    };
    this.stops.push(onTouch(part, { tap }));
    return () => isTapped;
  }

  private step(): void {
    while (this.running && this.isDue()) {
      const { running } = this;
      this.isInside = true;
      const { done, value } = running.next();
      this.isInside = false;
      // It may have ended itself, or started another one.
      if (running !== this.running) return;
      if (done) this.stop();
      else this.isDue = value;
    }
  }
}
