import { PlayHead } from '#engine/time/play-head';
import type { Attack } from '../tables/attacks';

/** Seconds that a plant needs to settle after an attack. */
const SETTLE_MS = 90;
const IDLE_MS = 1800;

export type Anim = 'idle' | 'atk1' | 'atk2';

export interface ActorEvents {
  /** The label of a shot was passed. */
  fire(shot: number): void;
  complete(anim: Anim): void;
}

/** The clock of a plant's movements: they decide when it shoots. The view follows `anim` and `starts`. */
export class GActor {
  /** Degrees, clockwise; 0 points up. */
  rotation = 0;
  anim: Anim = 'idle';
  /** Counts what was started, so that the same movement can be seen to begin again. */
  starts = 0;
  private readonly head: PlayHead;

  constructor({ ms, shots }: Attack, events: ActorEvents) {
    this.head = new PlayHead({
      idle: { ms: IDLE_MS, loop: true },
      atk1: { ms, labels: shots.map(({ at }, shot) => ({ at, name: String(shot) })) },
      atk2: { ms: SETTLE_MS },
    });
    this.head.labelled.on(this, (shot) => events.fire(Number(shot)));
    this.head.ended.on(this, (anim) => events.complete(anim as Anim));
    this.head.play('idle');
  }

  get timeScale(): number {
    return this.head.rate;
  }

  /** Asking for the movement that was asked for last only changes its speed. */
  PlayAnim(anim: Anim, timeScale = 1): void {
    if (anim !== this.anim) {
      this.anim = anim;
      this.starts++;
      this.head.play(anim, { again: true });
    }
    this.SetTimeScale(timeScale);
  }

  SetTimeScale(timeScale: number): void {
    this.head.rate = timeScale;
  }

  /** The battlefield's own clock, which stands still with it. */
  advance(ms: number): void {
    this.head.step(ms);
  }
}
