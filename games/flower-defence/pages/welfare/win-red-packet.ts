/*
 * Shows the red packet of one level and opens it for a video, or directly while
 * `levelPackets.firstRed` holds. `Show` brings the level, `open` chooses between the two ways, and
 * a paid video hides the window again. On its first showing a guide page is up, which a tap on the
 * mask takes away.
 */
import { onTouch } from '#engine/touch/touch';
import { glow } from '#kit/moments/glow';
import type { ShareInfo } from '../../platform/zk-common';
import { fui_winRedPacket } from '../components/red-packets';
import { type Around, WindowBase } from '../window-base';
import { booked } from './booked';

/** The red packet of a level. The very first one opens without a video. */
export class WinRedPacket extends WindowBase<number, typeof fui_winRedPacket> {
  protected override readonly stopsBattle = true;
  private level = 0;
  private readonly videos = new Map<number, ShareInfo>();

  constructor(around: Around) {
    super(around, fui_winRedPacket);
    const { btn_close, btn_open, guide_mask, n23: seal } = this.parts;
    for (const button of [btn_open, seal]) button.onTap(() => this.open());
    btn_close.onTap(() => this.Hide());
    onTouch(guide_mask, {
      tap: () => {
        this.engine.click();
        // The first `show` has cleared the flag by now, so this one sets page 0 and the guide
        // goes.
        this.show();
      },
    });
  }

  override opened(): void {
    super.opened();
    glow(this, this.parts.light);
  }

  override Show(level: number): void {
    super.Show(level);
    this.level = Number(level);
    this.show();
  }

  /** Once in a player's life it says what it is. */
  private show(): void {
    const { gameMgr, own, welfare } = this.game;
    const { btn_open, c1 } = this.parts;
    btn_open.isFree = welfare.levelPackets.firstRed;
    // The page is set before the flag is cleared below; the other way round the guide would never
    // be seen.
    c1.page = Number(own.isRedFirstShow);
    if (!own.isRedFirstShow) return;
    own.isRedFirstShow = false;
    gameMgr.SaveData();
  }

  private open(): void {
    const { share, welfare } = this.game;
    const { level } = this;
    if (welfare.levelPackets.firstRed) {
      welfare.levelPackets.getRedPacket(level);
      this.Hide();
      return;
    }
    // One video for each level, kept as long as this window exists. A second tap on the same level
    // asks with the same object and does not make another.
    const video = this.videos.get(level) ?? this.videoFor(level);
    this.videos.set(level, video);
    share.forceVideo(video);
  }

  private videoFor(level: number): ShareInfo {
    return booked(
      () => this.game.welfare.levelPackets.book(level),
      (give) => {
        give?.();
        // By the time the video ends the window may show another level, and that one has to stay
        // open.
        if (this.isOpen && this.level === level) this.Hide();
      },
    );
  }
}
