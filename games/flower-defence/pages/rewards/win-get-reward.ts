/*
 * Pays coins or gems as they are, or lets the player watch a video for three or five times as
 * many. Show makes the reward and then goes one of two ways: with playShow it is taken at once and
 * nothing opens, otherwise the window presents it and waits for a button. For a WinCollect reward,
 * a callback handed over with it does the bookkeeping of the collection.
 */
import { comeLate } from '#kit/moments/come-late';
import { glow } from '#kit/moments/glow';
import { changeCompanyNumber, RandomBetweenInt } from '../../shell/math-utils';
import { ReportDef } from '../../shell/report-def';
import type { RewardWindowParam } from '../../shell/windows';
import { fui_winGetReward } from '../components/rewards';
import { type Around, RewardWindow } from '../reward-window';

/** The first collection pays so much; later ones less. */
const FIRST = 100;

/** Coins or gems: as they are, or more of them for a video. */
export class WinGetReward extends RewardWindow<RewardWindowParam, typeof fui_winGetReward> {
  protected readonly prizeIcon = this.parts.png_Coin;

  constructor(around: Around) {
    super(around, fui_winGetReward);
    const { btn_get, btn_get_3, btn_get_5 } = this.parts;
    btn_get.onTap(() => this.collect());
    btn_get_3.onTap(() => this.watch(3));
    btn_get_5.onTap(() => this.watch(5));
  }

  override Show(param: RewardWindowParam): void {
    const { type, count, winType, eventID, playShow } = param;
    if (!(count > 0)) {
      this.leave();
      return;
    }
    const isGold = type === 'gold';
    // Handed to the reward rather than run here, so that opening the window alone doesn't mark the
    // collection as done.
    const taken = winType === 'WinCollect' ? () => this.countCollection(count) : undefined;
    const reward = this.game.win(isGold ? { coins: count } : { gems: count }, { reason: eventID, taken });
    // Stands before super.Show, so the reward is taken without the window being shown.
    if (playShow) {
      reward.take();
      this.leave();
      return;
    }
    super.Show(param);
    this.present(reward);
    const { ani_parent, btn_get, c1, label_gem, label_gold, n2: sparks } = this.parts;
    c1.page = isGold ? 0 : 1;
    label_gold.text = label_gem.text = `x${changeCompanyNumber(count)}`;
    glow(this, ani_parent, sparks);
    // The plain button appears after a delay drawn between 2000 and 3000, anew for each opening.
    comeLate(this, btn_get, RandomBetweenInt(this.engine.random, 2000, 3000));
  }

  /** For coming from the host's list of favourites. */
  private countCollection(count: number): void {
    const { income } = this.game;
    // The amount alone tells the first collection from later ones: 100 is saved and reported as
    // the first, 50 would be reported as a repeat.
    if (count === FIRST) income.saveHadGetColReward();
    this.report(ReportDef.COLLECTPANLE_VIDEO, count === FIRST ? ReportDef.FIRST : ReportDef.REPEAT);
    income.saveHasGetDailyColReward();
    this.game.events.event('GAME_GETREWARDCOLLECTION');
  }
}
