import type { GunConfig } from './gun-config';
import type { UpgradePrice } from './records';

/** What the step up from a level is paid in, and the gun whose price it follows. */
const steps: Record<number, { type: UpgradePrice['type']; gun: number }> = {
  1: { type: 0, gun: 6 },
  2: { type: 0, gun: 9 },
  3: { type: 0, gun: 12 },
  4: { type: 0, gun: 14 },
  5: { type: 0, gun: 16 },
  6: { type: 0, gun: 17 },
  7: { type: 1, gun: 20 },
  8: { type: 1, gun: 30 },
  9: { type: 1, gun: 40 },
  10: { type: 1, gun: 45 },
};

/** Shares of the gun's price. */
export interface PriceFactors {
  readonly coin: number;
  readonly diamond: number;
}

/** Heroes, pets and skills share the rule; a higher id costs more. */
export function getUpgradePrice(guns: GunConfig, factors: PriceFactors, id: number, level: number): UpgradePrice {
  const step = steps[level] ?? steps[1]!;
  const gun = guns.getConfig(step.gun)!;
  return step.type === 0
    ? { type: 0, num: Math.ceil(factors.coin * gun.coinPrice * (0.1 * id)), typeImg: 's1/icon_coin.png' }
    : { type: 1, num: Math.ceil(factors.diamond * gun.diamondPrice * id), typeImg: 's1/icon_diamond.png' };
}
