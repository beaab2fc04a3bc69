import type { Engine } from '../engine';
import type { Frames } from '../time/frames';

/** Real time stands still while the page is hidden, and while a driver holds it. */
export interface RealTime {
  pause(by: 'page' | 'driver'): void;
  resume(by: 'page' | 'driver'): void;
}

/** Steps the game as often as time asks for, then draws; `took` hears how long each frame has taken. */
export function runFrames(engine: Engine, frames: Frames, draw: () => void, took: (ms: number) => void): RealTime {
  let asked = 0;
  let last = 0;
  const pausedBy = new Set<string>();
  const frame = (now: number): void => {
    asked = requestAnimationFrame(frame);
    const steps = last ? frames.take((now - last) * engine.pace) : 1;
    if (last) took(now - last);
    last = now;
    engine.frameSteps = steps;
    for (let i = 0; i < steps; i++) engine.step();
    engine.frameSteps = 1;
    draw();
  };
  const clock: RealTime = {
    pause(by) {
      pausedBy.add(by);
      cancelAnimationFrame(asked);
    },
    resume(by) {
      pausedBy.delete(by);
      if (pausedBy.size > 0) return;
      cancelAnimationFrame(asked);
      frames.skip();
      last = 0;
      asked = requestAnimationFrame(frame);
    },
  };
  clock.resume('page');
  return clock;
}
