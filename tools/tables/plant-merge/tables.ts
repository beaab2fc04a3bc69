import type { Tables } from '../../../games/plant-merge/tables/rows';
import { bullets } from './bullets';
import { bestiary, fences, maps, mutations, skills, talents, unlocks } from './fixed';
import { monsters } from './monsters';
import { plants } from './plants';
import { strengths } from './strengths';
import { waves } from './waves';

/** All tables of the game, fresh each time. */
export const plantMergeTables = (): Tables => ({
  Bullet: bullets(),
  Monster: monsters(),
  Plant: plants(),
  Guanka: waves(),
  ShuZhi: strengths(),
  UnLock: structuredClone(unlocks),
  tianfu: structuredClone(talents),
  Skill: structuredClone(skills),
  zhalan: structuredClone(fences),
  Tujian: structuredClone(bestiary),
  Map: structuredClone(maps),
  Bianyi: structuredClone(mutations),
});
