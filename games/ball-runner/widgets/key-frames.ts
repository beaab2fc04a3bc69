import type { Area } from '#engine/controls/area';
import type { Screen } from '#engine/screens/screen';

const FRAME_MS = 1000 / 24;

type Property = 'scale' | 'alpha' | 'angle' | 'y';

/** From key to key the value runs evenly. `y` counts from the part's place of rest. */
export type Keys = readonly [first: Key, ...rest: Key[]];
type Key = readonly [frame: number, value: number];

function set(part: Area, property: Property, value: number): void {
  if (property === 'scale') part.scale.set(value);
  else if (property === 'y') part.y = part.rest.y + value;
  else part[property] = value;
}

interface Play {
  readonly loop?: boolean;
  readonly done?: () => void;
}

/** Moves a part of a screen by key frames, 24 a second. It ends with the screen. */
export function playKeys(screen: Screen, part: Area, property: Property, keys: Keys, { loop, done }: Play = {}): void {
  const [[begin, first], ...rest] = keys;
  const now = { value: first };
  let at = begin;
  const legs = rest.map(([frame, value]) => {
    const ms = (frame - at) * FRAME_MS;
    at = frame;
    return { to: { value }, ms };
  });
  // A movement that begins anew leaps back to its first key.
  if (loop) legs.push({ to: { value: first }, ms: 0 });
  set(part, property, first);
  const options = { owner: screen, loop, done, delay: begin * FRAME_MS };
  screen.engine.tweens.line(now, legs, { ...options, each: () => set(part, property, now.value) });
}
