import { WinBuff } from '../../pages/rewards/win-buff';
import type { WindowRow } from '../../pages/window-rows';
import { ExtraGuideType } from '../../rules/lessons/guide-mgr';
import { GuideType } from '../../shell/events';

/** The speed-up window as a lesson: its first 30 s come whatever is left of others. No road leads here. */
export class GuidedBuff extends WinBuff {
  private isLesson = false;

  override Show(param?: { readonly type?: number }): void {
    super.Show();
    const { btn_video } = this.parts;
    this.isLesson = param?.type === 1;
    btn_video.state.page = Number(this.isLesson);
    if (!this.isLesson) return;
    const step = { id: 100, type: GuideType.CLICK, param: btn_video, text: '点击按钮获得加速' } as const;
    this.game.events.event('GUIDE_STEP_START', step);
  }

  /** The lesson asks no host for a share, and isn't counted. */
  protected override get row(): WindowRow {
    return this.isLesson ? { ...super.row, share: undefined, bonus: undefined } : super.row;
  }

  protected override hasRoom(): boolean {
    return this.isLesson || super.hasRoom();
  }

  protected override paid(): void {
    super.paid();
    if (!this.isLesson) return;
    const { events, gameMgr, guide } = this.game;
    this.isLesson = false;
    this.parts.btn_video.state.page = 0;
    gameMgr.IsPause = false;
    events.event('GUIDE_EXTRATYPE_OVER');
    guide.SetExtraGudieByType(ExtraGuideType.SpeedUp);
  }
}
