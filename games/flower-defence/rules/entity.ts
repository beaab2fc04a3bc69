import { PlayHead, type PlayOptions, type Timeline } from '#engine/time/play-head';
import type { EntityName } from '../shell/game-def';

/** A figure on the board: where it is and what it is playing. The view follows it. */
export class Entity {
  x = 0;
  y = 0;
  /** Radians. */
  angle = 0;
  /** Higher ones are drawn in front. */
  zOrder = 0;
  visible = true;
  isInViewList = false;
  /** Runs the clips, also where nothing is drawn: rules rely on their labels. */
  readonly head: PlayHead;
  private facing: 1 | -1 = 1;

  constructor(
    readonly entityName: EntityName,
    clips: Readonly<Record<string, Timeline>> = {},
  ) {
    this.head = new PlayHead(clips);
  }

  /** All are drawn facing left, which is 1. */
  get Orientation(): 1 | -1 {
    return this.facing;
  }

  /** Only the sign counts. */
  set Orientation(way: number) {
    if (way !== 0) this.facing = way > 0 ? 1 : -1;
  }

  PlayAnimation(clip: string, options?: PlayOptions): void {
    this.head.play(clip, options);
  }

  /** One step of the battle. None comes while the battle stands still. */
  UpdateFrame(_ms: number): void {}

  /** It has left the board. */
  Dispose(): void {}
}
