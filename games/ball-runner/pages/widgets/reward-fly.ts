/*
 * Sends a number of icons from one point to another, each by way of a random spot around the
 * start. A `FlyUnit` does the flying and removes itself; the shared countdown `flying` turns the
 * single arrivals into one `done`.
 */
import type { Container, PointData } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { MathUtil } from '../../shell/math-util';
import { type EnumFlyer, FlyUnit } from './fly-unit';

export interface Burst {
  readonly start: PointData;
  readonly end: PointData;
  readonly count: number;
  readonly flyer: EnumFlyer;
  readonly timeScale?: number;
  /** As each icon arrives, and once all have. */
  readonly each?: () => void;
  readonly done?: () => void;
}

/** Icons that burst apart and meet again at a counter. */
export class RewardFly {
  constructor(
    private readonly engine: Engine,
    private readonly layer: Container,
  ) {}

  fly({ start, end, count, flyer, timeScale, each, done }: Burst): void {
    // With nothing to fly both callbacks still run at once, so a caller that waits for `done` goes
    // on.
    if (count <= 0) {
      this.engine.log.note('飞行数量不能等于0');
      each?.();
      done?.();
      return;
    }
    const dice = new MathUtil(this.engine.random);
    let flying = count;
    for (let i = 0; i < count; i++) {
      const heading = dice.random(0, 2 * Math.PI);
      const way = dice.random(60, 100);
      const offset = { x: Math.cos(heading) * way, y: Math.sin(heading) * way };
      new FlyUnit(this.engine, flyer, this.layer).fly({
        start,
        end,
        offset,
        timeScale,
        // `each` runs before the countdown, so the last icon is reported before `done`.
        done: () => {
          each?.();
          flying -= 1;
          if (flying === 0) done?.();
        },
      });
    }
  }
}
