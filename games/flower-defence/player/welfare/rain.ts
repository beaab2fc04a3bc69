import type { Household } from '../household';
import { getMoney } from './get-money';

/** Red packets from the sky, three times a day. */
export class Rain {
  private settle: (() => boolean) | undefined;
  private yuan = 0;

  constructor(private readonly parts: Household) {}

  get left(): number {
    return this.parts.own.fallRed_count;
  }

  /** Takes one of the day's rains. Its packet is owed from now on: whatever is tapped, it holds the same. */
  book(): void {
    const { gameMgr, owed, own } = this.parts;
    // A second one doesn't lose the first.
    this.finish();
    own.fallRed_count = Math.max(0, own.fallRed_count - 1);
    this.yuan = (Math.floor(3 * this.parts.engine.random()) + 3) / 100;
    this.settle = owed.owe('prize', { yuan: this.yuan });
    gameMgr.SaveData();
  }

  /** It is over. */
  finish(): void {
    const isDue = this.settle?.() ?? false;
    this.settle = undefined;
    if (!isDue) return;
    getMoney(this.parts, this.yuan);
  }
}
