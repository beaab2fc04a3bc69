import type { Block, Diamond, Pad, Place } from './road';

export const RADIUS = 0.25;
export const TOP_SPEED = 42;
const PAD_PUSH = 10.8;
/** What pads have given wears off by this much a second. */
const WEAR = 3.24;

export type Touchable = Block | Pad | Diamond;

/** A ball, the player's or a computer's: where it is, how fast, and what it has run into. */
export class PlayerScript implements Place {
  x = 0;
  y = RADIUS;
  z = 0;
  /** How far it has rolled, in degrees. */
  roll = 0;
  speed: number;
  skinIndex = 0;
  trailIndex = 0;
  /** A hidden ball touches nothing. */
  shown = true;
  trailShown = true;
  /** The lane that a computer ball makes for. */
  destPosX = 0;
  /** A computer ball that counts as ahead of the player. */
  isExceed = true;
  /** A computer ball has hit a block … */
  isDead = false;
  /** … or the player's has. */
  gameOver = false;
  /** The number of the name above a computer ball. */
  name = -1;
  nameShown = true;
  /** What the ball is in at the moment: only the beginning of a contact counts. */
  touching = new Set<Touchable>();

  constructor(
    readonly isAI: boolean,
    chance: number,
  ) {
    this.speed = drawnSpeed(chance);
  }

  getInitSpeed(): number {
    return this.isAI ? 18 : 15;
  }

  onTriggerEnter({ kind }: Touchable): void {
    if (kind === 'Accelerate') this.speed = Math.min(TOP_SPEED, this.speed + PAD_PUSH);
    else if (kind === 'block' && this.isAI) this.isDead = true;
    else if (kind === 'block') this.gameOver = true;
  }

  slowDown(seconds: number): void {
    if (this.speed > this.getInitSpeed()) this.speed = Math.max(this.getInitSpeed(), this.speed - WEAR * seconds);
  }

  rollOn(seconds: number): void {
    this.roll -= 60 * this.speed * seconds;
    this.z -= this.speed * seconds;
  }

  put(x: number, z: number): void {
    this.x = x;
    this.y = RADIUS;
    this.z = z;
  }
}

/** Computer balls start at 12 to 24. */
export const drawnSpeed = (chance: number): number => 0.6 * (20 * chance + 20);
