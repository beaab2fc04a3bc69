import { MonsterType } from '../../../shell/constant';
import { BaseMonster } from './base-monster';
import { FissionMonster } from './fission-monster';
import { FlashMonster } from './flash-monster';
import { GhostMonster } from './ghost-monster';
import { GuardMonster } from './guard-monster';
import { JianSuMonster } from './jian-su-monster';
import { ShieldMonster } from './shield-monster';

/** Smoke and short figures are only looks. */
export const monsterKinds: Readonly<Record<number, typeof BaseMonster>> = {
  [MonsterType.Monster1]: BaseMonster,
  [MonsterType.Monster2]: GhostMonster,
  [MonsterType.Monster3]: FlashMonster,
  [MonsterType.Monster4]: FissionMonster,
  [MonsterType.Monster5]: GuardMonster,
  [MonsterType.Monster6]: BaseMonster,
  [MonsterType.Monster7]: ShieldMonster,
  [MonsterType.Monster8]: JianSuMonster,
  [MonsterType.Monster9]: BaseMonster,
};
