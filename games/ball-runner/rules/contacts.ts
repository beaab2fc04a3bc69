import { type PlayerScript, RADIUS, type Touchable } from './player-script';
import type { Place, Road } from './road';

/** Half the width, height and depth of what a ball can touch. */
const HALF: Record<Touchable['kind'], readonly [x: number, y: number, z: number]> = {
  block: [0.5, 0.5, 0.5],
  diamond: [0.4, 0.4, 0.4],
  // It lies flat on the road.
  Accelerate: [0.4763, 0.1, 0.25],
};

const beyond = (distance: number, half: number): number => Math.max(0, Math.abs(distance) - half);

function touches(ball: Place, thing: Touchable): boolean {
  const [x, y, z] = HALF[thing.kind];
  const away = Math.hypot(beyond(ball.x - thing.x, x), beyond(ball.y - thing.y, y), beyond(ball.z - thing.z, z));
  return away < RADIUS;
}

/** Tells a ball what it has run into since the last step. */
export function findContacts(ball: PlayerScript, road: Road, tell: (thing: Touchable) => void): void {
  const before = ball.touching;
  ball.touching = new Set();
  if (!ball.shown) return;
  const look = (thing: Touchable | null): void => {
    if (!thing || !touches(ball, thing)) return;
    ball.touching.add(thing);
    if (!before.has(thing)) tell(thing);
  };
  for (const block of road.blocks) {
    look(block);
    look(block.rider);
  }
  for (const pad of road.pads) look(pad);
  for (const diamond of [...road.diamonds]) look(diamond);
}
