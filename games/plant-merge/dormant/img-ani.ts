import type { Timers } from '#engine/time/timers';

/** Shows numbered pictures one after another. The last one only ends the pass: it is never seen. */
export class ImgAni {
  /** The picture to show now, none between two passes. */
  skin: string | undefined;
  index = 0;
  /** Where it turns and grows about. */
  readonly pivot = { x: 0, y: 0 };

  constructor(
    private readonly timers: Timers,
    private readonly skinKey: string,
    private readonly count: number,
    private readonly time = 50,
  ) {
    this.rePlay();
  }

  get visible(): boolean {
    return this.skin !== undefined;
  }

  rePlay(): void {
    this.index = 0;
    this.next();
  }

  setPivot(x: number, y: number): void {
    Object.assign(this.pivot, { x, y });
  }

  private next(): void {
    this.skin = `${this.skinKey}${this.index}.png`;
    this.index += 1;
    this.timers.clear(this);
    if (this.index < this.count) this.timers.after(this, this.time, () => this.next());
    else {
      this.index = 0;
      this.skin = undefined;
    }
  }
}
