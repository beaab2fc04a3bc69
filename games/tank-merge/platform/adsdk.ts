import type { Engine } from '#engine/engine';
import type { VideoPlayer } from '#kit/videos/videos';
import { Videos } from '#kit/videos/videos';
import type { MainData } from '../player/main-data';
import type { GTime } from '../rules/g-time';

/** Rewarded videos. The game stands still meanwhile. */
export class ADSDK {
  readonly videos: Videos;
  /** A video is running, or seems to. */
  _VideoADLock = false;

  constructor(
    engine: Pick<Engine, 'sound' | 'clock'>,
    player: VideoPlayer,
    private readonly time: Pick<GTime, 'Pause' | 'Resume'>,
    private readonly data: Pick<MainData, 'AddRefreshDataValue'>,
  ) {
    this.videos = new Videos(engine, player);
  }

  /** Buttons for videos show only while this is true. */
  get canPlay(): boolean {
    return this.videos.canPlay;
  }

  /** `onSucc` gives the reward, once for each request. */
  ShowVideoAD_KDS(onSucc: () => void, onFail: () => void = () => {}): void {
    if (this._VideoADLock) return;
    this._VideoADLock = true;
    this.time.Pause(this);
    this.videos.ask({
      started: () => this.data.AddRefreshDataValue('Task_3', 1),
      back: () => this.CloseVideo(),
      failed: onFail,
      pay: onSucc,
    });
  }

  private CloseVideo(): void {
    this._VideoADLock = false;
    this.time.Resume(this);
  }
}
