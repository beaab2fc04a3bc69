/*
 * Offers the coins earned during an absence: plain, multiplied for the button btn_getByAD, or left
 * for later with the x. Show makes a reward whose taken callback restarts the earning clock.
 * Because the restart hangs on the reward and not on the window, opening or refusing doesn't reset
 * what has been earned so far.
 */
import { comeLate } from '#kit/moments/come-late';
import { glow } from '#kit/moments/glow';
import { hoursText } from '#kit/words/clock-text';
import { times } from '../../player/rewards';
import { GameDef } from '../../shell/game-def';
import { changeCompanyNumber } from '../../shell/math-utils';
import { ReportDef } from '../../shell/report-def';
import type { Windows } from '../../shell/windows';
import { fui_winTimeReward } from '../components/offers';
import { type Around, RewardWindow } from '../reward-window';

type Param = Windows['WinTimeReward'];

/**
 * Coins are multiplied by this; 200 earned coins are offered as 600.
 */
const AD_RATE = 3;

/** What was earned while the page was closed. Left alone it grows on, and comes again. */
export class WinTimeReward extends RewardWindow<Param, typeof fui_winTimeReward> {
  protected readonly prizeIcon = this.parts.cpt.png_Coin;

  constructor(around: Around) {
    super(around, fui_winTimeReward);
    const { btn_getaRaward, btn_getByAD, btn_x } = this.parts.cpt;
    btn_getByAD.onTap(() => this.grow(times(AD_RATE, this.reward!.prize)));
    btn_getaRaward.onTap(() => {
      this.collect();
      this.report(ReportDef.WINTIMEREWARD_ONEGET);
    });
    btn_x.btn_x.onTap(() => {
      this.report(ReportDef.WINTIMEREWARD_CLICKCLOSE);
      this.refuse();
    });
  }

  override Show(param: Param): void {
    const { amount = 0, time = 0 } = param;
    // A missing amount counts as 0 and leaves here, before a reward exists.
    if (!(amount > 0)) {
      this.leave();
      return;
    }
    super.Show(param);
    this.present(this.game.win({ coins: amount }, { isOwed: false, taken: () => this.restart() }));
    const { btn_getaRaward, n24: rays, n65: sparks, t_num, t_timeDesc } = this.parts.cpt;
    t_num.text = `+${changeCompanyNumber(amount)}`;
    // The time comes in milliseconds and is passed on in seconds: 7200000 becomes 7200.
    t_timeDesc.text = `您可获得${hoursText(time / 1000)}挂机收益`;
    glow(this, rays, sparks);
    comeLate(this, btn_getaRaward, GameDef.GetOneRewardBtn_DelayTime);
  }

  /** From now on the garden earns anew. */
  private restart(): void {
    const { common, events, player } = this.game;
    // Takes the server's time, so the next earnings don't depend on the clock of the device. It is
    // stored before the event tells the main view to update.
    player.setLastGetTimeRewardsTime(common.servertime.now);
    events.event('UPDATE_TIMEREWARDCOIN_INMAIN');
  }
}
