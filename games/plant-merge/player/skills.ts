/*
 * Keeps the uses left of each skill in the player's record, and the skills that act now in a set
 * outside it. initSkills must come first: it makes the counts that the others read and change.
 */
import { type SkillType, skillTypes } from '../shell/constant';
import type { GameData } from './game-data';
import type { Count } from './user-data';

export function initSkills({ activeSkills, userData }: GameData): void {
  // A stored count of 0 stays, so a restart does not refill a skill.
  for (const id of skillTypes) userData.skills[id] ??= { id, count: 1 };
  activeSkills.clear();
}

export const skillCount = ({ userData }: GameData, id: SkillType): Count => userData.skills[id]!;

export function addSkillCount(data: GameData, id: SkillType, uses: number): void {
  // Counts calls, not uses: 5 uses add 1 here.
  data.userData.addSkillTimes += 1;
  skillCount(data, id).count += uses;
}

/** Takes one use, if there is any. Returns how many are left. */
export function useSkill(data: GameData, id: SkillType): number {
  const uses = skillCount(data, id);
  uses.count = Math.max(0, uses.count - 1);
  return uses.count;
}

export const getSkillState = ({ activeSkills }: GameData, id: SkillType): boolean => activeSkills.has(id);

export function setSkillState({ activeSkills }: GameData, id: SkillType, on: boolean): void {
  if (on) activeSkills.add(id);
  else activeSkills.delete(id);
}
