import { type GunRecord, gunLayout } from '../records';
import { type GunCurve, gunCurves } from './gun-curves';
import { gunFamilies } from './gun-families';

/** Seconds between two payouts of a gun in the park. */
const PAYOUT = 2;
const tenths = (value: number): number => Math.round(value * 10) / 10;

/** Guns on sale stop two levels below the player's best; the two before those cost diamonds. */
function saleLevels(top: number): Pick<GunRecord, 'coinLevel' | 'diamondLevel'> {
  return top < 6 ? { coinLevel: 1, diamondLevel: 0 } : { coinLevel: top - 4, diamondLevel: top - 2 };
}

function gun(level: number, { power, output, ...prices }: GunCurve): GunRecord {
  const { guns, bullet, hits = 1, ...shots } = gunFamilies[Math.floor((level - 1) / 5)]!;
  const [name, desc] = guns[(level - 1) % 5]!;
  const damage = (power * shots.bltFreq) / hits;
  // A bullet that bursts does most of its damage that way.
  const inBlast = shots.blastR ? 0.6 : 0;
  return {
    ...gunLayout.blank,
    bltCnt: 1,
    ...shots,
    ...prices,
    ...saleLevels(level),
    id: level,
    level,
    name,
    desc,
    res: `gun/${level}.png`,
    bltRes: `bullet/${bullet}.png`,
    damage: tenths(damage * (1 - inBlast)),
    blastDamage: tenths(damage * inBlast),
    sellCoin: Math.round(prices.coinPrice / 5),
    coinAddPrice: 1.07,
    diamondAddPrice: 1,
    output_gold: output * PAYOUT,
    gold_interval: PAYOUT,
    output_gold_second: output,
    showDamage: Math.round(power),
  };
}

export const gunsFrom = (curves: readonly GunCurve[]): GunRecord[] => curves.map((curve, i) => gun(i + 1, curve));

export const guns: readonly GunRecord[] = gunsFrom(gunCurves());
