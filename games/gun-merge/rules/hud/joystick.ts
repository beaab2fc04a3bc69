import type { Point } from '../../shell/geometry';
import type { GameManager } from '../game-manager';

/** The stick that appears wherever the thumb comes down. */
export class Joystick {
  /** On the stage; null while it rests in its place. */
  base: Point | null = null;
  /** Follows the thumb anywhere. */
  knob: Point | null = null;

  constructor(private readonly game: GameManager) {}

  press({ x, y }: Point): void {
    if (this.game.isFinish) return;
    this.game.steering.onJoystickDown({ x, y });
    this.base = { x, y };
    this.knob = { x, y };
    this.game.hud.lessons.onFirstTouch();
  }

  move({ x, y }: Point): void {
    if (!this.knob) return;
    this.game.steering.onJoystickDrag({ x, y });
    this.knob = { x, y };
  }

  release(): void {
    this.game.steering.onJoystickUp();
    this.base = null;
    this.knob = null;
  }
}
