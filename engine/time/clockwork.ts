import { Animations } from '../figures/animations';
import type { Files } from '../files/files';
import { Motion } from '../motion/motion';
import type { Log } from '../seams/log';
import { STEP_MS } from './step';
import { Timers } from './timers';
import { Tweens } from './tweens';

/**
 * Everything that goes on by itself. The engine is one. A battle may have another, made from the engine, and step it
 * whenever its own time goes on: what hangs on it stands still meanwhile.
 */
export class Clockwork {
  readonly log: Log;
  /** Pictures, figures, tables and texts by name. */
  readonly files: Files;
  /** Calls that wait for a time or a number of steps. */
  readonly timers: Timers;
  /** Numbers that move. */
  readonly tweens: Tweens;
  /** Movements of nodes, by recipe or by rows of a game's own. */
  readonly motion: Motion;
  /** Figures and flip-books that play. */
  readonly animations: Animations;

  constructor({ files, log }: { readonly files: Files; readonly log: Log }) {
    this.log = log;
    this.files = files;
    this.timers = new Timers(log);
    this.tweens = new Tweens(log);
    this.motion = new Motion(log);
    this.animations = new Animations(files, log);
  }

  step(ms: number = STEP_MS): void {
    this.timers.step(ms);
    this.tweens.step(ms);
    this.motion.step(ms);
    this.animations.step(ms);
  }

  /** Ends all calls and tweens that an object has set going. */
  forget(owner: object): void {
    this.timers.clear(owner);
    this.tweens.clear(owner);
  }
}
