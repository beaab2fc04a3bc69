import type { VideoRequest } from '#kit/videos/videos';
import type { PlantMerge } from '../plant-merge';
import type { SkillButton } from '../rules/battle/skill-button';

/** The three skills. Hosts that have shown a film or shared the game by themselves say so, and the skill begins. */
export function skillsByName({ gameControl, scene: { skills } }: PlantMerge): readonly SkillButton[] {
  const freeSkill = {};
  for (const skill of skills) {
    Object.defineProperty(freeSkill, skill.skillid, {
      enumerable: true,
      get: () => skill.freeSkill,
      set: (uses: number) => {
        skill.freeSkill = uses;
      },
    });
    Object.assign(skill, {
      doShareOrVideoCallback(succeeded: boolean): void {
        gameControl.recoveryGame();
        if (!succeeded) return;
        if (skill.count > 0) skill.useSkill();
        else (Reflect.get(skill, 'video') as VideoRequest).pay();
      },
    });
  }
  return Object.assign([...skills], { freeSkill });
}
