import { Hand } from '#kit/lessons/hand';
import { FIRING } from '../../tables/places';
import { LEARNT } from '../../view/hint-hand';
import { GUIDE_DATANAME, type GuideStage } from './guide-stage';

/** So much passes between a tap on the button and the next hint. */
const AFTER_MS = 5000;
const TO_RANK = 5;

/**
 * Points at the buy button while there is sunshine and room and nothing happens. It lies below all pages. Before that
 * another hand shows each next step.
 */
export class BuyHint {
  private readonly hand: Hand;
  private wasDue = false;

  constructor(private readonly stage: GuideStage) {
    const { engine, screens } = stage.pages;
    this.hand = screens.layers.view.addChild(new Hand(engine));
    engine.timers.everySteps(this, 1, () => this.update());
  }

  private update(): void {
    const { hand, isDue, stage, wasDue } = this;
    const { btnBuy, buyAnim } = stage.parts;
    this.wasDue = isDue;
    // Between a page and the banner that follows it the hand would only flash up.
    const isShown = isDue && wasDue;
    if (isShown === hand.visible) return;
    stage.isHinting = isShown;
    if (isShown) {
      hand.tap(() => stage.on(btnBuy));
      buyAnim.loop();
    } else {
      hand.hide();
      buyAnim.stop();
    }
  }

  private get isDue(): boolean {
    const { stage } = this;
    const { data, field, shop, util } = stage.pages.game;
    return (
      data.role.maxPlayerRank <= TO_RANK &&
      data.role.highestTank >= LEARNT &&
      data.GetCustomData(GUIDE_DATANAME) > 1 &&
      !stage.isLit &&
      stage.isFieldFree &&
      data.role.money >= shop.cost &&
      field.GetEmptySlotIdx(FIRING) >= 0 &&
      util.SystemMillionSecond() - data.GetCustomData('HintTimer') >= AFTER_MS
    );
  }
}
