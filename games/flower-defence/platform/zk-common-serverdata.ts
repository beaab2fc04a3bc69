import type { PlatformEngine, ZkCommon } from './zk-common';
import { zk_common_def } from './zk-common-def';
import type { ServerVersionInfo } from './zk-common-event';

/** The service that keeps a copy of the save. */
export interface CloudSave {
  askVersion(): Promise<ServerVersionInfo>;
  download(): Promise<object>;
  upload(save: string, version: number): Promise<unknown>;
}

/** What holds without a service: a clock that is set. */
const NOBODY: ServerVersionInfo = { server_time: 1607399942772, error: 0 };
const HIGHEST_VERSION = 999_999;

/**
 * Decides at the start whether the local save or the service's copy is played. Without a service, and whenever it fails,
 * that is the local one.
 */
export class zk_common_serverdata {
  private startedAt = 0;

  constructor(
    private readonly common: ZkCommon,
    private readonly engine: PlatformEngine,
    /** Found at the start, if at all. */
    public cloud: CloudSave | undefined,
  ) {}

  _init(): void {
    this.startedAt = this.engine.clock.now();
    this.common.event.once('EVT_MPSDK_ACCOUNT_OK', this, () => void this.choose());
  }

  /** Each upload has a version of its own. It counts on even if the upload fails. */
  sendDataToServer(save: object): void {
    if (!this.cloud || this.common.settings.debug) return;
    const version = this.version + 1;
    this.setVersion(version);
    this.cloud
      .upload(JSON.stringify(save), version)
      .catch((error) => this.engine.log.note(`The save wasn't uploaded: ${error}`));
  }

  private async choose(): Promise<void> {
    const { event, mpsdk } = this.common;
    const save = await this.load().catch((error) => {
      this.engine.log.note(`The local save is played: ${error}`);
      return undefined;
    });
    // Nobody has set the clock when the service didn't answer.
    if (!this.common.servertime.loginTime) event.event('EVT_SERVER_DATA_OK', NOBODY);
    event.event('EVT_SD_SERVERDATA_OK', save);
    const elapsed = this.engine.clock.now() - this.startedAt;
    mpsdk.reportEvent(zk_common_def.REPORT_SERVERDATA_OK, save ? '1' : '0', `${elapsed}`);
  }

  private async load(): Promise<object | undefined> {
    const { cloud } = this;
    if (!cloud || this.common.settings.debug) return undefined;
    const told = await cloud.askVersion();
    if (!Number.isFinite(told?.server_time)) throw new Error('No usable version');
    this.common.event.event('EVT_SERVER_DATA_OK', told);
    const newer = this.newer(told.version);
    if (newer === undefined) return undefined;
    const save = await cloud.download();
    this.setVersion(newer);
    return save;
  }

  /** The version to be downloaded. Whoever has never had a copy keeps what he plays, unless there is none. */
  private newer(version: ServerVersionInfo['version']): number | undefined {
    const local = this.version;
    const offered = Number(version) || 0;
    if (local === 0) return offered === 0 ? 0 : undefined;
    return offered <= HIGHEST_VERSION && local < offered ? offered : undefined;
  }

  private get version(): number {
    return Number(this.engine.storage.get(zk_common_def.LOCS_SD_VER)) || 0;
  }

  private setVersion(version: number): void {
    this.engine.storage.set(zk_common_def.LOCS_SD_VER, `${version}`);
  }
}
