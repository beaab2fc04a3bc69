import type { GunConfig } from './gun-config';
import type { UpgradePrice } from './records';

/** The gun whose price the step up from each level follows. From level 7 on it is paid in diamonds. */
const measures = [6, 9, 12, 14, 16, 17, 20, 30, 40, 45];
const IN_DIAMONDS = 7;

/** Shares of the gun's price. */
export interface PriceFactors {
  readonly coin: number;
  readonly diamond: number;
}

/** Heroes, pets and skills share the rule; a higher id costs more. */
export function getUpgradePrice(guns: GunConfig, factors: PriceFactors, id: number, level: number): UpgradePrice {
  const gun = guns.getConfig(measures[level - 1] ?? measures[0]!)!;
  return level < IN_DIAMONDS || level > measures.length
    ? { type: 0, num: Math.ceil(factors.coin * gun.coinPrice * (0.1 * id)), typeImg: 's1/icon_coin.png' }
    : { type: 1, num: Math.ceil(factors.diamond * gun.diamondPrice * id), typeImg: 's1/icon_diamond.png' };
}
