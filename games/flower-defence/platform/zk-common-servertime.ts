import type { Engine } from '#engine/engine';
import type { zk_common_event } from './zk-common-event';

/** The platform's clock. It never runs behind the device's, and never goes back. */
export class zk_common_servertime {
  /** What the service said at the login. */
  loginTime: number | undefined;
  private time = 0;

  constructor(
    private readonly engine: Pick<Engine, 'onStep' | 'clock'>,
    private readonly events: zk_common_event,
  ) {}

  _init(): void {
    this.events.once('EVT_SERVER_DATA_OK', this, ({ server_time }) => this.setServertime(server_time));
    this.engine.onStep((ms) => {
      if (this.loginTime) this.time = Math.max(this.time + ms, this.engine.clock.now());
    });
  }

  /** Until it is set, this is the device's clock. */
  get now(): number {
    return this.loginTime ? this.time : this.engine.clock.now();
  }

  setServertime(ms: number): void {
    this.loginTime = ms;
    this.time = Math.max(this.time, ms, this.engine.clock.now());
  }
}
