import { randomInteger } from '../shell/random-integer';
import type { GunPrice, GunRecord } from './records';
import { LiveTable } from './table';

/** From this level on every gun can be bought for diamonds. */
const ALL_FOR_SALE_LEVEL = 50;

/** The guns, and what the shop asks and offers at the player's highest level. */
export class GunConfig extends LiveTable<GunRecord> {
  readonly MAX_GUN_LVL = Math.max(0, ...this.getAllConfig().map(({ level }) => level));
  /** What a new player holds. */
  readonly DEFAULT_GUN_ID = this.getAllConfig()[0]?.id ?? 0;

  getConfigByLv(level: number): GunRecord | null {
    for (const gun of this.configMap.values()) if (gun.level === level) return gun;
    return null;
  }

  getPrice(level: number): GunPrice {
    const player = this.around.player();
    const top = this.top();
    const gun = this.getConfigByLv(level);
    if (!gun) return { kind: 0, price: 0 };

    const copies = player.GetCarHasBuyCount(level);
    if (top.diamondLevel === 0 || level <= top.coinLevel) {
      return { kind: 1, price: Math.round(gun.coinPrice * gun.coinAddPrice ** copies) };
    }
    if (level <= top.diamondLevel || player.carMaxLvl >= ALL_FOR_SALE_LEVEL) {
      return { kind: 2, price: gun.diamondPrice + gun.diamondAddPrice * copies };
    }
    return { kind: 0, price: 0 };
  }

  /** The measure of all coin rewards. */
  GetFreeCoinByCarLvMax(): number {
    const top = this.top();
    return this.getPrice(top.diamondLevel === 0 ? 1 : top.coinLevel).price;
  }

  GetFreeDiamondByCarLvMax(): number {
    const { diamondLevel } = this.top();
    return diamondLevel === 0 ? 10 : this.getPrice(diamondLevel).price;
  }

  /** The level that the shop gives for a video, 0 for none. */
  RandomOneFreeCar(): number {
    const { level, coinLevel, diamondLevel } = this.top();
    if (diamondLevel <= 0) return 0;
    if (level >= 30) return coinLevel - randomInteger(this.around.random, 0, 2);
    if (level >= 10) return coinLevel + 1 - randomInteger(this.around.random, 0, 2);
    return coinLevel;
  }

  /** The level that the main page's buy button recommends. */
  RandomOneBuyCar(): number {
    const { level, coinLevel, diamondLevel } = this.top();
    if (diamondLevel === 0) return 1;
    if (this.around.random() > 0.5) return coinLevel;
    const drawn = level >= 10 ? coinLevel - 4 * this.around.random() : this.around.random() * coinLevel + 1;
    return Math.max(1, Math.floor(drawn));
  }

  private top(): GunRecord {
    return this.getConfigByLv(this.around.player().getCurrCarMaxLvl())!;
  }
}
