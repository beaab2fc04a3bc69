import type { Engine } from '#engine/engine';
import type { VideoRequest } from '#kit/videos/videos';
import type { PlatformSettings } from '../shell/platform';
import { Mpsdk } from './mpsdk';
import { zk_common_config } from './zk-common-config';
import { zk_common_def } from './zk-common-def';
import { zk_common_event } from './zk-common-event';
import { zk_common_mpsdk } from './zk-common-mpsdk';
import { zk_common_platform } from './zk-common-platform';
import { type CloudSave, zk_common_serverdata } from './zk-common-serverdata';
import { zk_common_servertime } from './zk-common-servertime';
import { zk_sound_web } from './zk-sound-web';

/** What the platform takes of the engine. */
export type PlatformEngine = Pick<
  Engine,
  'random' | 'clock' | 'storage' | 'log' | 'onStep' | 'sound' | 'timers' | 'later'
>;

/** Music and effects by the addresses of their files, for any player of sounds. */
export type SoundPlayer = Pick<zk_sound_web, keyof zk_sound_web>;

/** A reward for which the battle stands still. */
export interface ShareInfo extends Pick<VideoRequest, 'pay' | 'failed' | 'owes'> {
  /** Under this number it is reported. */
  readonly shareid: number;
}

/** Puts a reward behind a share or a video. `count`: whether it moves their turns on. */
export interface ShareGate {
  normalGet(request: ShareInfo): void;
  videoGet(request: ShareInfo, count?: boolean): void;
  shareGet(request: ShareInfo, count?: boolean): void;
  canShare(key?: string): boolean;
  addCycCnt(key: string | undefined, isShare: boolean): void;
}

export interface GameIdentity {
  readonly gameid: number;
  readonly gamePath: string;
  readonly shareImage: string;
  readonly shareTitle: string;
}

/** The host: its account, its clock, its copy of the save, its adverts. */
export class ZkCommon {
  readonly event = new zk_common_event();
  /** The host's own, where the page has one. */
  sdk = new Mpsdk();
  readonly config: zk_common_config;
  readonly serverdata: zk_common_serverdata;
  readonly mpsdk: zk_common_mpsdk;
  readonly servertime: zk_common_servertime;
  readonly platform: zk_common_platform;
  /** The page's own, unless the host brings one. */
  sound: SoundPlayer;
  /** Lets shares and videos take turns, on hosts that have both. */
  share: ShareGate | undefined;
  /** When the player last really shared something. */
  lastTrueShareTime = 0;

  constructor(
    engine: PlatformEngine,
    readonly settings: PlatformSettings,
    cloud?: CloudSave,
  ) {
    this.config = new zk_common_config(this, engine.random);
    this.serverdata = new zk_common_serverdata(this, engine, cloud);
    this.mpsdk = new zk_common_mpsdk(this, engine);
    this.servertime = new zk_common_servertime(engine, this.event);
    this.platform = new zk_common_platform(this, engine);
    this.sound = new zk_sound_web(engine.sound, settings);
  }

  /** All parts listen before the login sends its first event. */
  init({ gameid, gamePath, shareImage, shareTitle }: GameIdentity): Promise<void> {
    this.config._init(gameid, gamePath, shareImage, shareTitle);
    this.serverdata._init();
    this.event.on('EVT_MPSDK_LASTTRUESHARETM_OK', this, (time) => {
      this.lastTrueShareTime = time;
    });
    this.mpsdk._init();
    this.servertime._init();
    this.platform._init();
    return this.platform.host.login(zk_common_def.NATIVEPLATFORM);
  }
}
