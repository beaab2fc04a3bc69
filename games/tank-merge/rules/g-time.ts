import { guarded, type Log } from '#engine/seams/log';
import { DelayedCalls, GameFPS } from './delayed-calls';

interface Tick {
  readonly run: () => void;
  readonly owner: object;
  readonly scaleIt: boolean;
  /** Goes on while the ticker is paused. */
  readonly unPaused: boolean;
}

/** The game's own time: 1/60 s a step. Delayed calls go on in a pause. */
export class GTime extends DelayedCalls {
  deltaTime = 0;
  timeScale = 1;
  /** Those who keep it still. */
  private readonly stoppedBy = new Set<object>();
  private ticks: readonly Tick[] = [];

  constructor(private readonly log: Log) {
    super();
  }

  /** Runs a function each step. One that the owner has running already is left as it is. */
  startTick(run: () => void, owner: object, scaleIt = true, unPaused = false): void {
    if (this.ticks.some((tick) => tick.run === run && tick.owner === owner)) return;
    this.ticks = [...this.ticks, { run, owner, scaleIt, unPaused }];
  }

  stopTick(run: () => void, owner: object): void {
    this.ticks = this.ticks.filter((tick) => tick.run !== run || tick.owner !== owner);
  }

  get _pause(): boolean {
    return this.stoppedBy.size > 0;
  }

  Pause(by: object = this): void {
    this.stoppedBy.add(by);
  }

  /** It goes on when the last of those who stopped it has let go. */
  Resume(by: object = this): void {
    this.stoppedBy.delete(by);
  }

  override step(): void {
    this.deltaTime = GameFPS;
    for (const tick of this.ticks) {
      if (!this.ticks.includes(tick)) continue;
      if ((this._pause && !tick.unPaused) || (tick.scaleIt && this.timeScale === 0)) continue;
      guarded(this.log, 'A tick', () => tick.run.call(tick.owner));
    }
    guarded(this.log, 'A delayed call', () => super.step());
  }
}
