/*
 * Shows the coins that the garden has earned beside a bar that fills and starts anew. Each engine
 * step moves the bar, and only when a round is full is the amount read again, so the number can
 * lag behind by a round. A tap reads time and amount afresh, and the time decides between a
 * window, payment on the spot and nothing but a report.
 */
import type { Engine } from '#engine/engine';
import type { fui_MainScene } from '../../../pages/components/main-scene';
import type { Household } from '../../../player/household';
import type { Income } from '../../../player/income';
import { changeCompanyNumber } from '../../../shell/math-utils';
import { IncomeSign } from '../../components/income';
import { GameDef } from '../../shell/game-def';
import { ReportDef } from '../../shell/report-def';

const { TIMEREWARD_SHOWWIN_Time_MS: LONG, TIMEREWARD_UPDATAPROGRESS_Time_MS: ROUND } = GameDef;
/** The bar counts steps: each is worth this. */
const STEP = 16;

/** What the garden has earned by itself since it was last taken, on a sign of the main scene. */
export class IncomeBar {
  private readonly sign: IncomeSign;
  private value = 0;

  constructor(
    private readonly engine: Engine,
    private readonly game: Household & { readonly income: Income },
    { TimeRewardComp }: fui_MainScene,
  ) {
    this.sign = new IncomeSign(engine);
    TimeRewardComp.lay(this.sign);
    TimeRewardComp.moveTo({ r: 14, cy: -176, w: 190, h: 62 });
    TimeRewardComp.visible = true;
    this.sign.onTap(() => this._onClickTimeRewardComp());
    game.events.on('UPDATE_TIMEREWARDCOIN_INMAIN', this, this._resetTimeRewardShow);
    engine.onStep(() => this._updateTimeRewardCompProgress());
    this._resetTimeRewardShow();
  }

  _updateTimeRewardCompProgress(): void {
    this.value += STEP;
    // The reset comes before the bar is drawn, so a full bar is never seen: with a round of 1600,
    // step 99 draws 1584 / 1600 and step 100 draws 0.
    if (this.value >= ROUND) this._resetTimeRewardShow();
    this.sign.growth.value = this.value / ROUND;
  }

  _resetTimeRewardShow(): void {
    this.value = 0;
    this.sign.coins.text = changeCompanyNumber(this.earned.amount);
  }

  /** What has grown for long comes in a window, where a video makes it more. */
  _onClickTimeRewardComp(): void {
    const { common, events, player, windows } = this.game;
    const { amount, time } = this.earned;
    // Exactly LONG still pays on the spot, and so does exactly ROUND; anything shorter pays
    // nothing and keeps growing.
    if (time > LONG) windows.showWindow('WinTimeReward', { amount, time });
    else if (time >= ROUND) {
      // The time is set back before the last event, which makes the sign read its amount again;
      // `amount` was taken earlier and is still the full one.
      player.setLastGetTimeRewardsTime(common.servertime.now);
      const { x, y } = this.sign.middleIn(this.engine.stage.root);
      events.event('GET_MANY_COIN', { amount, point: { x, y } });
      events.event('UPDATE_TIMEREWARDCOIN_INMAIN');
    }
    common.mpsdk.reportEvent(ReportDef.CLICK_TIMEREWARDBTN);
  }

  /**
   * Both come from one reading of the time, so the amount belongs to the time given with it.
   */
  private get earned(): { readonly amount: number; readonly time: number } {
    const { income } = this.game;
    const time = income.GetTimeRewardTime();
    return { amount: income.GetTimeRewardCoin(time), time };
  }
}
