/*
 * Drives the timers, tweens, deferred calls, frames and drawing between steps by hand, without a
 * display or a real clock. Most of the checks concern edges: times that fall exactly on a step,
 * work that ends or replaces other work, and callbacks that throw. Timers, tweens and deferred
 * calls share one log, whose errors land in a list.
 */
import { Container } from 'pixi.js';
import { describe, expect, it } from 'vitest';
import type { Log } from '../seams/log';
import { Between } from './between';
import { Frames } from './frames';
import { Later } from './later';
import { STEP_MS } from './step';
import { Timers } from './timers';
import { Tweens } from './tweens';

const errors: string[] = [];
const log: Log = { note: () => {}, error: (text) => errors.push(text) };
const run = (steps: number, ...clocks: { step(ms: number): void }[]): void => {
  for (let i = 0; i < steps; i++) for (const clock of clocks) clock.step(STEP_MS);
};

describe('timers', () => {
  it('tick a hundred times in ten seconds at 0.1 s', () => {
    const timers = new Timers(log);
    let ticks = 0;
    // A hundred ms are six steps, whose sum may fall just short of it. A tick that slipped to the
    // next step for that would leave fewer than 100.
    timers.every(timers, 100, () => ticks++);
    run(600, timers);
    expect(ticks).toBe(100);
  });

  it('run those that are due together in the order in which they were set, past one that throws', () => {
    const timers = new Timers(log);
    const heard: string[] = [];
    timers.after({}, 50, () => heard.push('a'));
    // Three steps are 50 ms, so this one is due together with its neighbours although it counts in
    // another unit.
    timers.afterSteps({}, 3, () => {
      throw new Error('no');
    });
    timers.after({}, 50, () => heard.push('b'));
    run(3, timers);
    expect(heard).toEqual(['a', 'b']);
    // Taking the error out again leaves the shared list as it was.
    expect(errors.pop()).toContain('timer');
  });

  it('replace the pending one of the same name and owner, and end with their owner', () => {
    const timers = new Timers(log);
    const heard: string[] = [];
    const [page, other] = [{}, {}];
    timers.after(page, 10, () => heard.push('old'), { name: 'hint' });
    timers.after(page, 10, () => heard.push('new'), { name: 'hint' });
    timers.after(other, 10, () => heard.push('other'), { name: 'hint' });
    // Runs after the other owner's hint, which was set earlier and is due in the same step, but
    // before its timer of 20 ms, which therefore never fires.
    timers.after(page, 10, () => timers.clear(other));
    timers.after(other, 20, () => heard.push('never'));
    run(4, timers);
    expect(heard).toEqual(['new', 'other']);
    expect(timers.count).toBe(0);
  });
});

describe('tweens', () => {
  it('move several properties at once, and a delayed one starts from where the target is by then', () => {
    const tweens = new Tweens(log);
    const ship = { x: 0, y: 0 };
    tweens.to(ship, { x: 60 }, 1000);
    tweens.to(ship, { y: 100 }, 500, { delay: 500 });
    // Set after the tween was asked for but before its delay is over. From 50 the halfway point is
    // 75; from the 0 of the time of the call it would be 50.
    ship.y = 50;
    run(30, tweens);
    expect(ship.x).toBeCloseTo(30);
    expect(ship.y).toBeCloseTo(50);
    run(15, tweens);
    expect(ship.y).toBeCloseTo(75);
    run(15, tweens);
    expect(ship).toEqual({ x: 60, y: 100 });
  });

  it('end a mere pause in the step in which it is over', () => {
    const tweens = new Tweens(log);
    const ended: number[] = [];
    for (const delay of [50, 100, 800, 1000]) tweens.to({}, {}, 0, { delay, done: () => ended.push(delay) });
    // 48 steps are 800 ms, so the third pause ends exactly with the last of them.
    run(48, tweens);
    expect(ended).toEqual([50, 100, 800]);
    run(12, tweens);
    expect(ended).toHaveLength(4);
  });

  it('loop through legs without losing time, until they are stopped', () => {
    const tweens = new Tweens(log);
    const arm = { angle: 0 };
    let turns = 0;
    // The legs add up to 1000 ms, or 60 steps, so 600 steps make ten rounds. If each leg began
    // only with a whole step, a round would take 12 + 25 + 25 = 62 steps and the tenth would not
    // be finished.
    tweens.line(
      arm,
      [
        // None of them ends with a step.
        { to: { angle: 15 }, ms: 190 },
        { to: { angle: -15 }, ms: 405 },
        { to: { angle: 0 }, ms: 405 },
      ],
      {
        loop: true,
        each: () => {
          // The angle is exactly 0 only where the last leg arrives; on the way from 15 to -15 no
          // step falls on it.
          if (arm.angle === 0) turns++;
        },
      },
    );
    run(600, tweens);
    expect(turns).toBe(10);
    tweens.clear(arm);
    run(1, tweens);
    expect(tweens.count).toBe(0);
  });

  it('leave a destroyed node alone, and one that throws stops nobody and still arrives', () => {
    const tweens = new Tweens(log);
    let arrived = false;
    const node = { x: 0, destroyed: false };
    const other = { x: 0 };
    tweens.to(node, { x: 9 }, 100);
    tweens.to({ x: 0 }, { x: 9 }, 100, {
      each: () => {
        throw new Error('no');
      },
      done: () => {
        arrived = true;
      },
    });
    tweens.to(other, { x: 9 }, 100);
    // Destroyed before the first step, so x must still be 0 at the end.
    node.destroyed = true;
    run(6, tweens);
    expect([node.x, other.x, arrived]).toEqual([0, 9, true]);
  });
});

it('joins deferred calls per owner and function, and runs them in order with those that they cause', () => {
  const later = new Later(log);
  const heard: string[] = [];
  const [page, other] = [{}, {}];
  const save = (): void => {
    heard.push('save');
    // Drops the save that the other owner still has waiting, so save is heard only once.
    later.clear(other);
    later.call(page, tell);
  };
  const tell = (): void => {
    heard.push('tell');
  };
  later.call(other, tell);
  later.call(page, save);
  // Joined with the call before it, since owner and function are the same.
  later.call(page, save);
  later.call(other, save);
  later.flush();
  expect(heard).toEqual(['tell', 'save', 'tell']);
});

it('keeps the pace on any display', () => {
  const steps = (rate: number, seconds: number, wobble = 0): number => {
    const frames = new Frames();
    let sum = 0;
    for (let i = 0; i < rate * seconds; i++) sum += frames.take(1000 / rate + (i % 2 ? wobble : -wobble));
    return sum;
  };
  // One step may be missing or extra, because a part of a step can be left over at the end.
  for (const rate of [60, 90, 120, 144, 30]) expect(Math.abs(steps(rate, 10) - 600)).toBeLessThanOrEqual(1);
  // Frames that are 1.5 ms off still count as whole steps, so here the number is exact.
  expect(steps(60, 10, 1.5)).toBe(600);
  // Four seconds are worth 240 steps, but one frame hands out no more than five.
  expect(new Frames().take(4000)).toBe(5);
});

it('draws between the last two steps, without the rules seeing it, and shows no way where something was put elsewhere', () => {
  const between = new Between();
  const [walker, jumper] = [new Container(), new Container()];
  between.add(walker);
  between.add(jumper);
  // Both stand at 0 now, and that is where the drawing starts from.
  between.remember();
  walker.x = 10;
  jumper.x = 400;
  let drawn: number[] = [];
  between.show(0.3, () => {
    drawn = [walker.x, jumper.x];
  });
  // The walker is drawn at 0.3 of its 10 pixels and put back afterwards. The jumper's 400 are past
  // the limit of 120, so it is drawn where it stands.
  expect([drawn, walker.x]).toEqual([[3, 400], 10]);
});
