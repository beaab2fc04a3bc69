import { GameDef } from '../shell/game-def';
import type { GameMgr } from './game-mgr';
import type { PlayerDataMgr } from './player-data-mgr';
import type { ShopMgr } from './shop-mgr';

const { Exchange_Gold_Base: BASE, Exchange_Gold_Int: CHEAP, Exchange_Gold_Max: MOST } = GameDef;

/** Gems for coins: five times a day for the same price, five times more for ever more. */
export class GoldExchange {
  constructor(
    private readonly gameMgr: GameMgr,
    private readonly player: PlayerDataMgr,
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
    return this.player.Gem >= this.price;
  }

  /** False: nothing was taken. */
  pay(): boolean {
    const { gameMgr, player } = this;
    if (this.left === 0 || !this.isRich || !(this.amount > 0)) return false;
    player.Gem -= this.price;
    gameMgr.data.playerData.exchangeGoldCount += 1;
    return true;
  }

  private get done(): number {
    return this.gameMgr.data.playerData.exchangeGoldCount;
  }
}
