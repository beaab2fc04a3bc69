import type { Point } from '../../shell/geometry';
import type { Battle } from '../battle';
import type { Steering } from '../hero/steering';
import type { Lessons } from './lessons';

/** The stick that appears wherever the thumb comes down. */
export class Joystick {
  /** On the stage; null while it rests in its place. */
  base: Point | null = null;
  /** Follows the thumb anywhere. */
  knob: Point | null = null;

  constructor(
    private readonly game: Battle,
    private readonly steering: Steering,
    private readonly lessons: Lessons,
  ) {}

  press({ x, y }: Point): void {
    if (this.game.isFinish) return;
    this.steering.onJoystickDown({ x, y });
    this.base = { x, y };
    this.knob = { x, y };
    this.lessons.onFirstTouch();
  }

  move({ x, y }: Point): void {
    if (!this.knob) return;
    this.steering.onJoystickDrag({ x, y });
    this.knob = { x, y };
  }

  release(): void {
    this.steering.onJoystickUp();
    this.base = null;
    this.knob = null;
  }
}
