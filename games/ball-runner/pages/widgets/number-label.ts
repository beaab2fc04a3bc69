import type { Digits } from '#engine/controls/digits';
import type { Engine } from '#engine/engine';

/** Shows a whole number between two texts, and can count up to it. */
export class NumberLabel {
  private value = 0;
  private prefix = '';
  private postfix = '';

  constructor(
    private readonly engine: Engine,
    private readonly digits: Digits,
  ) {}

  setFix(prefix: string, postfix: string): void {
    this.prefix = prefix;
    this.postfix = postfix;
  }

  get numberValue(): number {
    return this.value;
  }

  set numberValue(value: number) {
    this.value = Math.floor(value);
    this.digits.text = `${this.prefix}${this.value}${this.postfix}`;
  }

  /** A second count takes over from the first. */
  tweenToValue(end: number, start: number, ms = 1000, done?: () => void): void {
    this.engine.tweens.clear(this);
    const count = { value: start };
    this.numberValue = start;
    const each = (): void => {
      this.numberValue = count.value;
    };
    this.engine.tweens.to(count, { value: end }, ms, { owner: this, each, done });
  }
}
