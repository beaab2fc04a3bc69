import type { GunRecord } from '../records';
import { gunCurves } from './gun-curves';
import { gunFamilies } from './gun-families';

/** What grows from level to level. */
export interface GunCurve {
  /** Damage a second to an enemy in front. */
  power: number;
  coinPrice: number;
  diamondPrice: number;
  /** Coins a second in the park. */
  output: number;
  lvlupReward: number;
}

/** Seconds between two payouts of a gun in the park. */
const PAYOUT = 2;
const tenths = (value: number): number => Math.round(value * 10) / 10;

/** Guns on sale stop two levels below the player's best; the two before those cost diamonds. */
function saleLevels(top: number): Pick<GunRecord, 'coinLevel' | 'diamondLevel'> {
  return top < 6 ? { coinLevel: 1, diamondLevel: 0 } : { coinLevel: top - 4, diamondLevel: top - 2 };
}

function gun(level: number, curve: GunCurve): GunRecord {
  const family = gunFamilies[Math.floor((level - 1) / 5)]!;
  const [name, desc] = family.guns[(level - 1) % 5]!;
  const { power, coinPrice, diamondPrice, output, lvlupReward } = curve;
  const { sound, size, bltFreq, duration, bltSpeed, type = 0, passCnt = 0, bltCnt = 1, hits = 1 } = family;
  const { critRate = 0, slowRate = 0, slowTime = 0, blastR = 0 } = family;
  const damage = (power * bltFreq) / hits;
  // A bullet that bursts does most of its damage that way.
  const inBlast = blastR > 0 ? 0.6 : 0;
  return {
    id: level,
    level,
    name,
    type,
    res: `gun/${level}.png`,
    bltRes: `bullet/${family.bullet}.png`,
    sound,
    damage: tenths(damage * (1 - inBlast)),
    size,
    critRate,
    slowRate,
    slowTime,
    bltFreq,
    duration,
    bltSpeed,
    passCnt,
    bltCnt,
    blastR,
    blastDamage: tenths(damage * inBlast),
    sellCoin: Math.round(coinPrice / 5),
    ...saleLevels(level),
    coinPrice,
    coinAddPrice: 1.07,
    diamondPrice,
    diamondAddPrice: 1,
    output_gold: output * PAYOUT,
    gold_interval: PAYOUT,
    output_gold_second: output,
    lvlupReward,
    desc,
    showDamage: Math.round(power),
  };
}

export const gunsFrom = (curves: readonly GunCurve[]): GunRecord[] => curves.map((curve, i) => gun(i + 1, curve));

export const guns: readonly GunRecord[] = gunsFrom(gunCurves);
