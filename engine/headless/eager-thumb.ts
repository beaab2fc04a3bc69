import type { Headless } from '../headless';

/** 150 ms. */
const PAUSE = 9;

/** Taps the place where a part is now, faster than the eye sees what comes after it. */
export function tapFast(engine: Headless, name: string, times = 2): void {
  const part = engine.drive.find(name);
  if (!part) throw new Error(`${name} isn't there`);
  const place = { id: 1, x: part.x + part.width / 2, y: part.y + part.height / 2 };
  for (let tap = 0; tap < times; tap++) {
    for (const kind of ['down', 'up'] as const) engine.touches.report({ kind, ...place });
    engine.drive.step(PAUSE);
  }
}
