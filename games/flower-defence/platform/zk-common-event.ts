import { Dispatcher } from '../shell/dispatcher';
import type { PlatformConfig } from './mpsdk';

/** What the version service says. */
export interface ServerVersionInfo {
  readonly server_time: number;
  readonly error: number;
  readonly version?: string | number | null;
}

/** The platform library's own events. They never reach the game's bus. */
export interface PlatformEvents {
  EVT_PLATFORM_ONSHOW: [options?: { readonly scene?: number }];
  EVT_MPSDK_LASTTRUESHARETM_OK: [time: number];
  EVT_MPSDK_PLATFORMCONFIG_OK: [config: PlatformConfig];
  EVT_MPSDK_ACCOUNT_OK: [];
  /** The copy from the service that shall be played; none when the local one stays. */
  EVT_SD_SERVERDATA_OK: [save?: object];
  EVT_SERVER_DATA_OK: [version: ServerVersionInfo];
  EVT_VIDEO_SUCESS: [];
  EVT_USERINFO: [];
}

const textOf = (event: keyof PlatformEvents): string =>
  event === 'EVT_SERVER_DATA_OK' ? 'EVT_SERVER_DATA_TIME_OK' : event;

export class zk_common_event {
  private readonly dispatcher = new Dispatcher();

  on<E extends keyof PlatformEvents>(event: E, owner: object, run: (...told: PlatformEvents[E]) => void): void {
    this.dispatcher.add(textOf(event), owner, run);
  }

  once<E extends keyof PlatformEvents>(event: E, owner: object, run: (...told: PlatformEvents[E]) => void): void {
    this.dispatcher.add(textOf(event), owner, run, true);
  }

  off<E extends keyof PlatformEvents>(event: E, owner: object, run: (...told: PlatformEvents[E]) => void): void {
    this.dispatcher.remove(textOf(event), owner, run);
  }

  event<E extends keyof PlatformEvents>(event: E, ...told: PlatformEvents[E]): void {
    this.dispatcher.send(textOf(event), told[0]);
  }
}
