import { EGEM_ADD, ReportDef } from '../../shell/report-def';
import { IsSameDay } from '../../shell/time-utils';
import { SigninConfigConfig } from '../../tables/records';
import type { Household } from '../household';
import type { Fairies } from './fairies';

const DAYS = 7;

/** One reward a day. A day that was missed skips none. */
export class SignIn {
  constructor(
    private readonly parts: Household,
    private readonly fairies: Fairies,
  ) {}

  get isTaken(): boolean {
    return IsSameDay(this.parts.timer.ServerTime, this.parts.own.lastAwardTime);
  }

  /** The day whose reward comes next, 8 until the day after the last one. */
  get next(): number {
    return this.parts.own.getawardtime;
  }

  /** Gems from now on; before, red packets. */
  get paysGems(): boolean {
    return this.parts.own.signFloral === 1;
  }

  get days(): readonly SigninConfigConfig[] {
    return this.parts.config.GetDataList(SigninConfigConfig);
  }

  /** After the last day the week begins anew. */
  refresh(): void {
    if (this.next > DAYS && !this.isTaken) this.parts.own.getawardtime = 1;
  }

  claim(): void {
    const { common, gameMgr, owed, windows } = this.parts;
    const day = this.take();
    if (!day) return;
    if (this.paysGems) {
      windows.showWindow('WinGetReward', { type: day.type, count: day.Number, eventID: EGEM_ADD.GEM_SIGN });
    } else {
      owed.keep('packet', day.Number1);
      windows.showWindowByQueue('WinRedOpen', { count: day.Number1, isOwed: true });
      if (day.type2 === 'plant') {
        this.parts.own.signFloral = 1;
        this.fairies.come();
      }
    }
    gameMgr.SaveData();
    common.mpsdk.reportEvent(ReportDef.SIGNMEDIATORPANEL_ORDINARY);
  }

  /** Always gems, and no fairy. */
  claimDouble(): void {
    const day = this.take();
    if (!day) return;
    this.parts.windows.showWindow('WinGetReward', {
      type: day.type,
      count: 2 * day.Number,
      eventID: EGEM_ADD.GEM_SIGN_DOUBLE,
    });
  }

  /** At a start: the day's packet that the last visit left closed. */
  bringPacket(): void {
    const { owed, windows } = this.parts;
    const count = owed.get('packet');
    if (count) windows.showWhenCalm('WinRedOpen', { count, isOwed: true }, () => owed.get('packet') === count);
  }

  private take(): SigninConfigConfig | undefined {
    const { gameMgr, notice, timer } = this.parts;
    this.refresh();
    if (this.isTaken) {
      notice.show('今日已领取奖励，请明天再来');
      return undefined;
    }
    const day = this.days[this.next - 1];
    this.parts.own.lastAwardTime = timer.ServerTime;
    this.parts.own.getawardtime += 1;
    gameMgr.SaveData();
    return day;
  }
}
