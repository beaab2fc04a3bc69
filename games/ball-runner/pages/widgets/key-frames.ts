import type { Area } from '#engine/controls/area';
import type { Screen } from '#engine/screens/screen';

const FRAME_MS = 1000 / 24;

type Property = 'scale' | 'alpha' | 'angle';

/**
 * Moves a part of a screen by key frames, 24 a second: '0:0 5:1.1 7:1' goes from 0 to 1.1 in five frames and on to 1
 * in two. It ends with the screen.
 */
export function playKeys(screen: Screen, part: Area, property: Property, keys: string, loop = false): void {
  const now = { value: 0 };
  const show = (): void => {
    if (property === 'scale') part.scale.set(now.value);
    else part[property] = now.value;
  };
  let last = 0;
  const legs = keys.split(' ').map((key) => {
    const [frame = 0, value = 0] = key.split(':').map(Number);
    const ms = (frame - last) * FRAME_MS;
    last = frame;
    return { to: { value }, ms };
  });
  now.value = legs[0]!.to.value;
  show();
  screen.engine.tweens.line(now, legs, { owner: screen, loop, each: show });
}

/** Lets the rays behind a prize turn for as long as the screen is open. */
export function turnLight(screen: Screen, light: Area, frames = 90): void {
  playKeys(screen, light, 'angle', `0:0 ${frames}:360`, true);
}

/** Two heartbeats and a rest invite the thumb to a button. */
export function beckon(screen: Screen, button: Area): void {
  playKeys(screen, button, 'scale', '0:1 5:1.05 10:1 14:1.03 18:1 60:1', true);
}
