import { EnumPot } from '../rules/pot';
import type { Household, Lessons } from './household';

/** After the lessons. */
const SHOWN_BUYS = 2;

/** The button below the board: it sells the plant that brings the player on for the least coins. */
export class BuyPlant {
  /** So many purchases more a finger stays on the button. */
  shownBuys = 0;

  constructor(
    private readonly parts: Household,
    private readonly guide: Lessons,
  ) {
    parts.events.on('GUIDE_ALL_OVER', this, () => {
      this.shownBuys = SHOWN_BUYS;
    });
  }

  get level(): number {
    return this.parts.gameMgr.btnPlantLevel;
  }

  get price(): number {
    return this.parts.prices.GetCoinByLevel(this.level);
  }

  /** After each purchase and each new plant. */
  update(): void {
    this.parts.gameMgr.btnPlantLevel = this.parts.prices.GetPlantLevelInMainSecenBtn();
  }

  /** The price isn't rounded, so the purse may hold parts of a coin. */
  buy(): boolean {
    const { events, gameMgr, notice, player, policy } = this.parts;
    const { guide, level, price } = this;
    const hasRoom = gameMgr.CheckHasEmptyGround();
    const isBought = hasRoom && player.CheckCoinEnough(price);
    if (!hasRoom) notice.show('没有空地了');
    else if (!isBought) this.offerCoins();
    else {
      this.shownBuys = Math.max(0, this.shownBuys - 1);
      player.addPlantsCount(level);
      events.event('GAME_ADDPLANT_INMAIN', { level, pot: EnumPot.NONE });
      player.ReduceCoin(price);
      this.update();
      events.event('GET_PLANTS', { level });
    }
    // The lesson is over, also when nothing was bought.
    if (guide.IsGuide) events.event('GUIDE_STEP_OVER', guide.curStep);
    policy.playSound('CLICK');
    return isBought;
  }

  private offerCoins(): void {
    const { common, windows } = this.parts;
    windows.showWindow(common.config.getNoMoneyJump() === 0 ? 'WinGetLuckyCoins' : 'WinExchangeGold');
  }
}
