import type { Engine } from '#engine/engine';
import type { PlatformSettings } from '../shell/platform';
import { zk_common_def } from './zk-common-def';
import type { ServerVersionInfo, zk_common_event } from './zk-common-event';
import type { zk_common_mpsdk } from './zk-common-mpsdk';
import type { zk_common_servertime } from './zk-common-servertime';

/** Keeps copies of the save. */
export interface CloudSave {
  /** The copy that shall be played; none when the local save is as far. */
  choose(): Promise<object | undefined>;
  keep(save: object): void;
}

/** What holds without a service: a clock that is set. */
const NO_SERVICE: ServerVersionInfo = { server_time: 1607399942772, error: 0 };

/** Decides at the start which save is played. Without a service, and whenever it fails, that is the local one. */
export class zk_common_serverdata {
  private startedAt = 0;

  constructor(
    private readonly common: {
      readonly event: zk_common_event;
      readonly mpsdk: zk_common_mpsdk;
      readonly servertime: zk_common_servertime;
      readonly settings: PlatformSettings;
    },
    private readonly engine: Pick<Engine, 'clock'>,
    /** Found at the start, if at all. */
    public cloud: CloudSave | undefined,
  ) {}

  _init(): void {
    this.startedAt = this.engine.clock.now();
    this.common.event.once('EVT_MPSDK_ACCOUNT_OK', this, () => void this.choose());
  }

  /** No save never takes the place of a copy. */
  sendDataToServer(save: object | null): void {
    if (save && !this.common.settings.debug) this.cloud?.keep(save);
  }

  private async choose(): Promise<void> {
    const { event, mpsdk, servertime, settings } = this.common;
    const { debug } = settings;
    const save = await (debug ? undefined : this.cloud?.choose().catch(() => undefined));
    if (debug) {
      event.event('EVT_SD_SERVERDATA_OK');
      return;
    }
    // Without an answer of the service the clock isn't set.
    if (!servertime.loginTime) event.event('EVT_SERVER_DATA_OK', NO_SERVICE);
    event.event('EVT_SD_SERVERDATA_OK', save);
    const elapsed = this.engine.clock.now() - this.startedAt;
    mpsdk.reportEvent(zk_common_def.REPORT_SERVERDATA_OK, save ? '1' : '0', `${elapsed}`);
  }
}
