import type { Rectangle } from 'pixi.js';
import type { UIBattle } from '../../view/ui-battle';
import type { Pages } from '../ui-base';
import { BuyHint } from './buy-hint';
import { firstMinutes, firstRank } from './first-lessons';
import { GUIDE_DATANAME, GuideStage, LEARNT } from './guide-stage';
import { Pointers } from './pointers';

/** Leads a newcomer through the first minutes, and shows what is new later on. */
export class GGuide {
  readonly stage: GuideStage;

  constructor(
    private readonly pages: Pages,
    battle: UIBattle,
  ) {
    this.stage = new GuideStage(pages, battle);
    new Pointers(this.stage);
    new BuyHint(this.stage);
  }

  /** Where the player may touch now; null where all can be touched, or nothing. */
  get way(): Rectangle | null {
    return this.stage.way;
  }

  /** No page is open, and no lesson has the stage. */
  get isFree(): boolean {
    return this.stage.isFieldFree && !this.stage.isLit;
  }

  OnEnterGame(): void {
    const { stage } = this;
    const { data } = this.pages.game;
    const step = data.GetCustomData(GUIDE_DATANAME);
    const isFirst = step === 0 && this.isNewcomer;
    stage.canSkip = !isFirst;
    if (isFirst) stage.scripts.start(firstMinutes(stage));
    else if (step === 1) stage.scripts.start(firstRank(stage));
    else {
      data.SetCustomData(GUIDE_DATANAME, LEARNT);
      // The last visit may have ended in a lesson.
      stage.close();
    }
  }

  /** A player with plants knows how to get them. */
  private get isNewcomer(): boolean {
    const { highestTank, tanks } = this.pages.game.data.role;
    return highestTank === 1 && Object.values(tanks).every((level) => level === 0);
  }
}
