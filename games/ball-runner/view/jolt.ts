import type { PlayerScript } from '../race/player-script';
import { LastSteps } from './last-steps';

/** The view opens within this time, and closes again in several times as much. */
const OPEN_MS = 70;
const CLOSE_MS = 650;
const SHAKE_MS = 450;

/** What the eye feels of the player's ball, each from 1 down to 0: a push by a pad, a crash. */
export class Jolt {
  push = 0;
  shake = 0;
  private power = 0;
  private speed = 0;
  private shown = true;
  private readonly steps = new LastSteps(['push', 'shake']);

  /** After each step of the rules. */
  step(ms: number, { speed, shown, touching }: PlayerScript): void {
    const onPad = [...touching].some(({ kind }) => kind === 'Accelerate');
    // The second life begins with a leap to full speed.
    const pushed = shown && (onPad || speed > this.speed + 1);
    this.power = pushed ? 1 : Math.max(0, this.power - ms / CLOSE_MS);
    this.push += (this.power ** 2 - this.push) * Math.min(1, ms / OPEN_MS);
    this.shake = this.shown && !shown ? 1 : Math.max(0, this.shake - ms / SHAKE_MS);
    this.speed = speed;
    this.shown = shown;
    this.steps.note(this);
  }

  at(way: number): Record<'push' | 'shake', number> {
    return this.steps.at(this, way);
  }
}
