import type { MainData } from '../../player/main-data';
import type { UI } from '../../shell/ui';
import type { TankMerge } from '../../tank-merge';
import type { TaTrack } from './kds';

/** A host that films the screen. */
export interface RecordingHost {
  /** Tells when it has ended by itself. */
  ToutiaoStartRecord(ended: () => void): void;
  ToutiaoStopRecord(stopped: () => void): void;
  ToutiaoShare(shared: () => void): void;
}

const MOST_A_DAY = 3;
const STARS = 10;

/** Films how the player plays. A film that is shared brings diamonds, some times a day. */
export class Recorder {
  toutiaoIsRecording = false;
  /** There is a film to share. */
  canShare = false;
  /** What the film that is being shared brings. */
  private pending: (() => void) | undefined;

  constructor(
    private readonly host: RecordingHost,
    private readonly data: MainData,
    private readonly ui: Pick<UI, 'UIPopDialog'>,
    private readonly TaTrack: TaTrack,
  ) {
    this.StartGameRecord();
  }

  /** Each boss fight has a film of its own, and the way to the next rank is in one, too. */
  follow({ dungeons, ranks }: Pick<TankMerge, 'dungeons' | 'ranks'>): void {
    dungeons.changed.on(this, () => {
      if (dungeons.fight) this.StartGameRecord();
      else if (this.toutiaoIsRecording) this.toggle();
    });
    ranks.reached.on(this, () => {
      if (!this.toutiaoIsRecording) this.StartGameRecord();
    });
  }

  /** What the button says. */
  get label(): string {
    return this.toutiaoIsRecording ? '录制中' : '录制';
  }

  get shareLabel(): string {
    return this.data.GetRefreshData('toutiaoShare') < MOST_A_DAY ? `分享+${STARS}` : '分享';
  }

  /** A tap on the button. */
  toggle(): void {
    if (!this.toutiaoIsRecording) {
      this.StartGameRecord();
      return;
    }
    this.toutiaoIsRecording = false;
    this.host.ToutiaoStopRecord(() => {
      this.canShare = true;
    });
  }

  share(): void {
    if (!this.canShare) return;
    const { data, TaTrack, ui } = this;
    this.canShare = false;
    this.ToutiaoShare(() => {
      if (data.GetRefreshData('toutiaoShare') >= MOST_A_DAY) return;
      data.AddRefreshDataValue('toutiaoShare', 1);
      data.role.star += STARS;
      ui.UIPopDialog.ShowOKOnly(`获得${STARS}钻石`, 'icon/diamonds');
      TaTrack('gem_use_or_gain', { useOrGain: 1, gemNum: STARS, gemtype: 17, gemdetails: -1 });
    });
  }

  /** In the place of a video: the film that runs, or the last one. */
  TouTiaoRecorderShare(onSucc: () => void): void {
    const share = (): void => this.ToutiaoShare(onSucc);
    if (!this.toutiaoIsRecording) share();
    else {
      this.toutiaoIsRecording = false;
      this.host.ToutiaoStopRecord(share);
    }
  }

  /** The last caller is paid, once. */
  private ToutiaoShare(onSucc: () => void): void {
    this.pending = onSucc;
    this.host.ToutiaoShare(() => {
      if (this.pending !== onSucc) return;
      this.pending = undefined;
      onSucc();
    });
  }

  private StartGameRecord(): void {
    this.canShare = false;
    this.toutiaoIsRecording = true;
    this.host.ToutiaoStartRecord(() => {
      this.toutiaoIsRecording = false;
    });
  }
}
