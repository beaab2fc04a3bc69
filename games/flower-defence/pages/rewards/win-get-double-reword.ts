/*
 * Shows a coin or gem reward and rolls at each opening whether it can be doubled. Show makes the
 * reward, stores in three flags what kind of opening this is, and lets offer set the buttons.
 * Taps, reports and the window row read those flags later. ViewMgr makes a window once and shows
 * it again, so Show has to set every flag anew, or the last opening would leak into this one.
 */
import { comeLate } from '#kit/moments/come-late';
import { glow } from '#kit/moments/glow';
import { times } from '../../player/rewards';
import { GameDef } from '../../shell/game-def';
import { changeCompanyNumber, RandomBetweenInt } from '../../shell/math-utils';
import { EGEM_ADD, ReportDef } from '../../shell/report-def';
import type { Windows } from '../../shell/windows';
import { fui_winGetDoubleReword } from '../components/rewards';
import { type Around, RewardWindow } from '../reward-window';
import type { WindowRow } from '../window-rows';

type Param = Windows['WinGetDoubleReword'];

/** So many of a hundred openings offer nothing but the plain reward. */
const PLAIN = 40;

/** The mission that is over when all others are. */
const TOTAL = 1;

/** A reward that is doubled for the asking, if the player is lucky. */
export class WinGetDoubleReword extends RewardWindow<Param, typeof fui_winGetDoubleReword> {
  protected readonly prizeIcon = this.parts.png_Coin;
  private isTotal = false;
  /**
   * True only for gems from a mission; a mission that pays gold leaves it false.
   */
  private isMission = false;
  private isInvestment = false;

  constructor(around: Around) {
    super(around, fui_winGetDoubleReword);
    const { btn_get, btn_getaward, btn_getDouble } = this.parts;
    btn_get.onTap(() => this.take());
    btn_getaward.onTap(() => this.take());
    btn_getDouble.onTap(() => this.double());
  }

  override Show(param: Param): void {
    const { type, count, winType, taskType } = param;
    // Written as a negation so that NaN and a missing count leave as well, not just zero and
    // below. It stands before game.win, so no reward is made for them.
    if (!(count > 0)) {
      this.leave();
      return;
    }
    const isGold = type === 'gold';
    const isMission = !isGold && winType === 'WinMission';
    const reason = isMission ? EGEM_ADD.GEM_ACHIEVE_TASKS : -1;
    const reward = this.game.win(isGold ? { coins: count } : { gems: count }, { reason });
    super.Show(param);
    this.present(reward);
    this.isMission = isMission;
    this.isInvestment = winType === 'WinInvestment';
    this.isTotal = taskType === TOTAL;
    if (this.isTotal) this.report(ReportDef.EVENT_MISSION_ALL_OPEN);
    const { ani_parent, c1, label_gem, label_gold, n34: sparks } = this.parts;
    c1.page = isGold ? 0 : 1;
    label_gold.text = label_gem.text = `x${changeCompanyNumber(count)}`;
    glow(this, ani_parent, sparks);
    // A roll of 39 gives the plain button alone; a roll of 40 offers the double.
    this.offer(RandomBetweenInt(this.engine.random, 0, 100) >= PLAIN);
  }

  protected override get row(): WindowRow {
    return this.isInvestment ? { ...super.row, share: ReportDef.SHARE_WININVESTMENTDOUBLE } : super.row;
  }

  /** The double of the last mission is counted by itself, too. */
  protected override report(id: number, first?: string, second?: string): void {
    // The event goes out under its own id first; the extra one for the last mission follows with
    // the same details.
    super.report(id, first, second);
    const isDouble = id === ReportDef.EVENT_OFFLINE_VIDEO;
    if (isDouble && this.isTotal) super.report(ReportDef.EVENT_MISSION_ALL_DOUBLE, first, second);
  }

  private offer(isDouble: boolean): void {
    const { btn_get, btn_getaward, btn_getDouble, n30: doubleSign, place } = this.parts;
    btn_get.visible = !isDouble;
    btn_getDouble.visible = doubleSign.visible = place.visible = isDouble;
    btn_getaward.visible = false;
    // The same button may still be due from an earlier opening. Without this, it could turn up
    // beside btn_get in an opening that offers no double.
    this.engine.timers.clear(this, `late ${btn_getaward.uid}`);
    if (isDouble) comeLate(this, btn_getaward, GameDef.GetOneRewardBtn_DelayTime);
  }

  private take(): void {
    if (this.isTotal) this.report(ReportDef.EVENT_MISSION_ALL_HAPLOID);
    this.collect();
  }

  private double(): void {
    // Relies on Show having presented a reward before a tap can come. Outside gem missions no
    // reason is passed.
    this.grow(times(2, this.reward!.prize), this.isMission ? EGEM_ADD.GEM_ACHIEVE_TASKS_DOUBLE : undefined);
  }
}
