import { CardBuffType } from '../../player/buffs';
import type { PlantsBookRow } from './rows';

const { ATTACK, CRIT, GOLD, GARDENEXP, SPEED, STUN } = CardBuffType;

/** Cards that belong together, and what they give once the player has them all. The first visit's gift is a set. */
export const cardBooks: readonly PlantsBookRow[] = [
  { ID: 1, Name: '新来的邻居', PlantsLevel: [2, 1, 5], Buff: GARDENEXP, Multiple: 0.1, Gem: 10 },
  { ID: 2, Name: '看家四宝', PlantsLevel: [1, 2, 3, 4], Buff: ATTACK, Multiple: 0.05, Gem: 20 },
  { ID: 3, Name: '早起一家', PlantsLevel: [6, 7, 8], Buff: SPEED, Multiple: 0.05, Gem: 20 },
  { ID: 4, Name: '草地大会', PlantsLevel: [9, 10, 11, 12, 13], Buff: GOLD, Multiple: 0.1, Gem: 30 },
  { ID: 5, Name: '猛虎下山', PlantsLevel: [21, 22, 23, 24], Buff: CRIT, Multiple: 0.05, Gem: 40 },
  { ID: 6, Name: '飞龙在天', PlantsLevel: [29, 30, 31, 32, 40], Buff: STUN, Multiple: 0.05, Gem: 50 },
];
