import type { Point } from '../../tables/records';
import type { Battlefield } from '../battlefield';
import { Place } from '../body';
import { STAND, WALK } from './hero';

/** Moves the hero: by the joystick in a battle, at random in the demonstration. */
export class Steering {
  /** The joystick is held; the hero walks. */
  downing = false;
  dragging = false;
  /** Where he walks. Kept when he stops, since he aims that way while no enemy is near. */
  readonly draggingDir = new Place();
  private readonly beginDragPos = new Place();
  private readonly moveDelta = new Place();
  /** Seconds until the demonstration changes his direction. */
  private autoHandleDirChange = 0;

  constructor(private readonly game: Battlefield) {}

  onJoystickDown(finger: Point = this.game.engine.touches.pointer): void {
    this.downing = true;
    this.dragging = false;
    this.beginDragPos.put(finger.x, finger.y);
  }

  /** Only the direction counts, not how far the finger is. */
  onJoystickDrag(finger: Point = this.game.engine.touches.pointer): void {
    const x = finger.x - this.beginDragPos.x;
    const y = finger.y - this.beginDragPos.y;
    const length = Math.hypot(x, y) || 1;
    this.draggingDir.put(x / length, y / length);
    this.dragging = true;
    this.game.hero.role.play(WALK);
  }

  /** Returns whether the joystick was held. */
  onJoystickUp(): boolean {
    if (!this.downing) return false;
    this.stop();
    return true;
  }

  stop(): void {
    this.downing = false;
    this.dragging = false;
    this.game.hero.role.play(STAND);
  }

  /** Starts the random walk of the demonstration. */
  stroll(): void {
    this.downing = true;
    this.dragging = true;
    this.turn(0.1);
    this.game.hero.role.play(WALK);
  }

  /** Changes the direction when its time is up. */
  wander(dt: number): void {
    this.autoHandleDirChange -= dt;
    if (this.autoHandleDirChange < 0) this.turn(0.3);
  }

  update(dt: number): void {
    if (!this.dragging) return;
    const { hero, ground } = this.game;
    const { role } = hero;
    const way = dt * hero.characterConfig!.speed;
    this.moveDelta.put(this.draggingDir.x * way, this.draggingDir.y * way);
    ground.calMoveBlockInfo(role, this.moveDelta);
    role.put(role.x + this.moveDelta.x, role.y + this.moveDelta.y);
  }

  private turn(most: number): void {
    const { random } = this.game.engine;
    this.draggingDir.put((2 * random() - 1) * most, (2 * random() - 1) * most);
    this.autoHandleDirChange = 2 + 3 * random();
  }
}
