import type { Place } from './road';

const NARROW = 60;
const WIDE = 90;
/** Above this speed the view opens. */
const RUSH = 33;
const HEIGHT = 1.5;
/** How far it is behind the player's ball. */
export const BEHIND = 4;

/** Follows the player's ball, ducks below roofs and opens its view at high speed. */
export class Camera implements Place {
  x = 0;
  y = HEIGHT;
  z = 7.5;
  /** Leans into the curve: a raw part of its turn, with 1 as the whole. */
  lean = 0;
  /** In degrees from the upper to the lower edge. */
  fieldOfView = NARROW;

  /** Behind a ball that waits at this place, for the start or for its second life. */
  rest(z: number): void {
    this.x = 0;
    this.y = HEIGHT;
    this.z = z + BEHIND;
    this.lean = 0;
    this.fieldOfView = NARROW;
  }

  follow(ball: Place & { readonly speed: number }, roofAway: number): void {
    this.updateFieldOfView(ball.speed);
    this.lean = ball.x / 50;
    this.x = ball.x / 2;
    this.y = HEIGHT * headroom(roofAway);
    this.z = ball.z + BEHIND;
  }

  private updateFieldOfView(speed: number): void {
    if (speed > RUSH) {
      if (this.fieldOfView < WIDE) this.fieldOfView += 2;
    } else if (this.fieldOfView > NARROW) this.fieldOfView -= 0.36;
  }
}

/** Half the height within 15 of a roof, all of it from 35 on. */
const headroom = (distance: number): number => Math.min(1, Math.max(0.5, 1 - 0.025 * (35 - distance)));
