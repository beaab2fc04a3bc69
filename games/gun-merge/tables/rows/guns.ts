import type { GunRecord } from '../records';
import { gunCurves } from './gun-curves';
import { gunFamilies } from './gun-families';

/** Guns on sale stop two levels below the player's best; the two before those cost diamonds. */
function saleLevels(top: number): Pick<GunRecord, 'coinLevel' | 'diamondLevel'> {
  return top < 6 ? { coinLevel: 1, diamondLevel: 0 } : { coinLevel: top - 4, diamondLevel: top - 2 };
}

function gun(level: number): GunRecord {
  const family = gunFamilies[Math.floor((level - 1) / 5)]!;
  const [name, desc] = family.guns[(level - 1) % 5]!;
  const { power, price, output, diamonds, reward } = gunCurves[level - 1]!;
  const { type, sound, size, bltFreq, duration, bltSpeed, passCnt, bltCnt, hits, blastR = 0 } = family;
  const damage = Math.round((power * bltFreq * 10) / hits) / 10;
  // A gun whose bullets burst does most of its damage that way.
  const blast = blastR > 0 ? { damage: damage * 0.4, blastDamage: damage * 0.6 } : { damage, blastDamage: 0 };
  const gold_interval = 2;
  return {
    id: level,
    level,
    name,
    type,
    res: `gun/${level}.png`,
    bltRes: `bullet/${family.bullet}.png`,
    sound,
    damage: blast.damage,
    size,
    critRate: family.critRate ?? 0,
    slowRate: family.slowRate ?? 0,
    slowTime: family.slowTime ?? 0,
    bltFreq,
    duration,
    bltSpeed,
    passCnt,
    bltCnt,
    blastR,
    blastDamage: blast.blastDamage,
    sellCoin: Math.round(price / 5),
    ...saleLevels(level),
    coinPrice: price,
    coinAddPrice: 1.07,
    diamondPrice: diamonds,
    diamondAddPrice: 1,
    output_gold: output * gold_interval,
    gold_interval,
    output_gold_second: output,
    lvlupReward: reward,
    desc,
    showDamage: Math.round(power),
  };
}

export const guns: readonly GunRecord[] = gunCurves.map((_, i) => gun(i + 1));
