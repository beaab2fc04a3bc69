import { CardBuffType } from '../../player/buffs';
import type { GardenLevelRow, PlantsCardBuffRow } from './rows';

const { ATTACK, SPEED, GOLD } = CardBuffType;

/** What each level of the garden adds to those below it, and how much experience leads out of it. */
export const gardenLevels: readonly GardenLevelRow[] = [
  { Level: 1, EXP: 500, Buff1: ATTACK, Rate1: 0.02 },
  { Level: 2, EXP: 1500, Buff1: GOLD, Rate1: 0.05 },
  { Level: 3, EXP: 4000, Buff1: ATTACK, Rate1: 0.03, Buff2: SPEED, Rate2: 0.02 },
  { Level: 4, EXP: 10_000, Buff1: GOLD, Rate1: 0.05, Buff2: SPEED, Rate2: 0.02 },
  { Level: 5, EXP: 25_000, Buff1: ATTACK, Rate1: 0.05, Buff2: GOLD, Rate2: 0.1 },
];

const describe = (ID: number, what: string): PlantsCardBuffRow => ({ ID, Describe: `${what}+%s` });

/** What cards, books and the garden improve, in words. */
export const buffTexts: readonly PlantsCardBuffRow[] = [
  describe(CardBuffType.ATTACK, '攻击力'),
  describe(CardBuffType.SPEED, '攻击速度'),
  describe(CardBuffType.SLOWDOWN, '减速概率'),
  describe(CardBuffType.STUN, '眩晕概率'),
  describe(CardBuffType.CRIT, '暴击概率'),
  describe(CardBuffType.GOLD, '金币收益'),
  describe(CardBuffType.FIREHYDRANT, '消防栓减速概率'),
  describe(CardBuffType.POPCORN, '爆米花眩晕概率'),
  describe(CardBuffType.GARDENEXP, '花园成长'),
];
