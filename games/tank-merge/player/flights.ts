import type { Engine } from '#engine/engine';
import { Signal } from '#engine/signal';
import type { DelayedCalls } from '../rules/delayed-calls';
import type { GUtil } from '../shell/g-util';
import type { Point } from '../shell/point';
import type { MainData } from './main-data';
import { type Owed, owedIn } from './owed';

/** What one icon carries, and to whom. */
export interface Flight {
  readonly kind: keyof Owed;
  readonly from: Point;
  /** First it rises and falls beside its start, then waits, then flies home. */
  readonly aside: number;
  readonly rise: number;
  readonly hold: number;
}

/** Each of the three movements around the wait takes so long. */
export const LEG_MS = 300;
const MOST_ICONS = 12;
const EACH_MS = 100;
const STARS_EACH = 5;

/** Sunshine and diamonds on their way to the counters. They count when they arrive, and none is lost on the way. */
export class Flights {
  /** An icon has taken off: the view draws it until it lands. */
  readonly launched = new Signal<[Flight]>();
  /** One has arrived and was paid. */
  readonly landed = new Signal<[Flight]>();
  private readonly owed;

  constructor(
    private readonly engine: Pick<Engine, 'timers' | 'log'>,
    private readonly data: MainData,
    private readonly util: GUtil,
    /** The field's delayed calls: while it stands still, nothing new sets out. */
    private readonly battleTime: () => DelayedCalls,
  ) {
    this.owed = owedIn(data.role);
    this.owed.payAll(
      {
        money: (sum) => this.pay('money', sum),
        money2: (sum) => this.pay('money2', sum),
        star: (sum) => this.pay('star', sum),
      },
      engine.log,
    );
  }

  /** Won, and not yet taken: the next start brings it. The call that comes back is for when the player has it. */
  owe(kind: keyof Owed, amount: number): () => boolean {
    return this.owed.owe(kind, amount);
  }

  /** One icon with all of it. */
  FlyIcon(kind: keyof Owed, from: Point, amount: number, spread = 0, rise = 0): void {
    this.launch(kind, from, amount, spread, rise, this.owed.owe(kind, amount));
  }

  /** Diamonds go by fives. The odd ones fly at once, the others one after another. */
  FlyStars(from: Point, amount: number): void {
    const fives = Math.floor(amount / STARS_EACH);
    this.flyAll('star', from, Array<number>(fives).fill(STARS_EACH), 10);
    const odd = amount - fives * STARS_EACH;
    if (odd > 0) this.FlyIcon('star', from, odd);
  }

  /** As many icons as the amount has whole digits. */
  FlyMoneys(from: Point, amount: number): void {
    const digits = amount < 1 ? 1 : Math.floor(Math.log10(amount) + 1e-9) + 1;
    const count = Math.min(MOST_ICONS, digits);
    const parts = Array<number>(count).fill(amount / count);
    // Parts may not add up to the last digit.
    parts[count - 1] = amount - (amount / count) * (count - 1);
    this.flyAll('money', from, parts, 20);
  }

  /** The first one waits for the battle. No window that opens later holds the others. */
  private flyAll(kind: keyof Owed, from: Point, parts: readonly number[], rise: number): void {
    const launches = parts.map((part) => {
      const settle = this.owed.owe(kind, part);
      return (): void => this.launch(kind, from, part, 50, rise, settle);
    });
    const begin = (): void => {
      for (const [index, go] of launches.entries()) this.engine.timers.after(this, index * EACH_MS, go);
    };
    this.battleTime().RunDelay(EACH_MS / 1000, begin, this);
  }

  private launch(
    kind: keyof Owed,
    from: Point,
    amount: number,
    spread: number,
    rise: number,
    settle: () => boolean,
  ): void {
    const flight: Flight = {
      kind,
      from,
      aside: this.util.RandomRangeFloat(-spread, spread),
      rise: 40 + this.util.RandomRangeFloat(0, rise),
      hold: 300 + this.util.RandomRangeFloat(-100, 100),
    };
    this.launched.send(flight);
    this.engine.timers.after(this, 3 * LEG_MS + flight.hold, () => {
      if (settle()) this.pay(kind, amount);
      this.landed.send(flight);
    });
  }

  private pay(kind: keyof Owed, amount: number): void {
    this.data.role[kind] += amount;
  }
}
