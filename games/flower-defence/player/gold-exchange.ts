import { GameDef } from '../shell/game-def';
import type { Household } from './household';
import type { ShopMgr } from './shop-mgr';

const { Exchange_Gold_Base: BASE, Exchange_Gold_Int: CHEAP, Exchange_Gold_Max: MOST } = GameDef;

/** Gems for coins: five times a day for the same price, five times more for ever more. */
export class GoldExchange {
  constructor(
    private readonly parts: Pick<Household, 'own' | 'player'>,
    private readonly shop: ShopMgr,
  ) {}

  /** Coins. */
  get amount(): number {
    return this.shop.getMaxCost();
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
    const { own, player } = this.parts;
    if (this.left === 0 || !(this.amount > 0) || !player.CheckGemEnough(this.price)) return false;
    player.Gem -= this.price;
    own.exchangeGoldCount += 1;
    return true;
  }

  private get done(): number {
    return this.parts.own.exchangeGoldCount;
  }
}
