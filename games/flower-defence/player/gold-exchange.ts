import type { FlowerDefence } from '../flower-defence';
import { GameDef } from '../shell/game-def';

const { Exchange_Gold_Base: BASE, Exchange_Gold_Int: CHEAP, Exchange_Gold_Max: MOST } = GameDef;

/** Gems for coins: five times a day for the same price, five times more for ever more. */
export class GoldExchange {
  constructor(private readonly parts: Pick<FlowerDefence, 'gameMgr' | 'player' | 'shop'>) {}

  /** Coins. */
  get amount(): number {
    return this.parts.shop.getMaxCost();
  }

  /** Gems. */
  get price(): number {
    return this.done >= CHEAP ? BASE * (this.done - 3) : BASE;
  }

  get left(): number {
    return Math.max(0, MOST - this.done);
  }

  get isRich(): boolean {
    return this.parts.player.Gem >= this.price;
  }

  /** False: nothing was taken. */
  pay(): boolean {
    const { gameMgr, player } = this.parts;
    if (this.left === 0 || !this.isRich || !(this.amount > 0)) return false;
    player.Gem -= this.price;
    gameMgr.data.playerData.exchangeGoldCount += 1;
    return true;
  }

  private get done(): number {
    return this.parts.gameMgr.data.playerData.exchangeGoldCount;
  }
}
