import type { GameScene } from '../rules/game-scene';
import { EGameState } from '../shell/enums';
import { LastSteps } from './last-steps';

/** The view opens within this time, and closes again in several times as much. */
const OPEN_MS = 70;
const CLOSE_MS = 650;
const SHAKE_MS = 450;
/** How far the ball runs ahead of the camera as a pad pushes. */
const AHEAD = 0.6;
/** So much of the way to this angle the view opens. */
const OPENING = 0.22;
const WIDEST = 100;

/** What the eye feels of the player's ball: a pad pushes it, a crash shakes the road. */
export class Jolt {
  /** Both from 1 down to 0. */
  push = 0;
  shake = 0;
  private power = 0;
  private speed = Number.POSITIVE_INFINITY;
  private isOver = false;
  private readonly steps = new LastSteps(['push', 'shake']);

  /** After each step of the rules. */
  step(ms: number, { player: { speed, touching }, gameState }: GameScene): void {
    const isOver = gameState === EGameState.GAME_OVER;
    const onPad = [...touching].some(({ kind }) => kind === 'Accelerate');
    // The second life begins with a leap to full speed.
    const pushed = !isOver && (onPad || speed > this.speed + 1);
    this.power = pushed ? 1 : Math.max(0, this.power - ms / CLOSE_MS);
    this.push += (this.power ** 2 - this.push) * Math.min(1, ms / OPEN_MS);
    this.shake = isOver && !this.isOver ? 1 : Math.max(0, this.shake - ms / SHAKE_MS);
    this.speed = speed;
    this.isOver = isOver;
    this.steps.note(this);
  }

  /** Where the camera is moved to, and how wide it opens from this angle. */
  at(way: number, fieldOfView: number): { x: number; y: number; z: number; fieldOfView: number } {
    const { push, shake } = this.steps.at(this, way);
    return {
      x: 0.14 * shake * Math.sin(38 * shake),
      y: 0.1 * shake * Math.cos(31 * shake),
      z: AHEAD * push,
      fieldOfView: fieldOfView + (WIDEST - fieldOfView) * OPENING * push,
    };
  }
}
