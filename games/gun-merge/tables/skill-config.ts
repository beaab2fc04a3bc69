/*
 * Answers what the hero's skills are called, when they unlock, how strong they are and what an
 * upgrade costs. Skills count from 1, while the list behind them counts from 0. The player is
 * fetched anew at each question, so a new level or stage shows in the next answer.
 */
import type { GunConfig } from './gun-config';
import type { Owner } from './owner';
import type { UpgradePrice } from './records';
import { getUpgradePrice } from './upgrade-price';

const skills = [
  { name: '狂暴：双倍射速', icon: 's2/skill1.png', unlockStage: 1 },
  { name: '冰冻：冻结敌人', icon: 's2/skill2.png', unlockStage: 6 },
  { name: '轰炸弹：范围轰炸', icon: 's2/skill3.png', unlockStage: 12 },
];

/** Up to which stage a bomb takes which share of an enemy's hit points. */
const bombShares = [
  { below: 20, share: 0.03 },
  { below: 40, share: 0.025 },
  { below: 70, share: 0.02 },
  { below: 100, share: 0.018 },
];

/** The hero's three skills: 1 rage, 2 frost, 3 bombs. Their values follow the owned level. */
export class SkillConfig {
  readonly SKILL_COUNT = skills.length;

  constructor(
    private readonly guns: GunConfig,
    private readonly player: () => Owner,
  ) {}

  getSkillName(skill: number): string {
    return skills[skill - 1]?.name ?? '';
  }

  getSkillIcon(skill: number): string {
    return skills[skill - 1]?.icon ?? '';
  }

  /**
   * An unknown skill number gives stage 1 here, and an empty text for name and icon.
   */
  getSkillUnlockStage(skill: number): number {
    return skills[skill - 1]?.unlockStage ?? 1;
  }

  getSkillMaxLvl(_skill: number): number {
    return 10;
  }

  getSkill1Duration(): number {
    return 4 + 0.6 * this.level(1);
  }

  /**
   * From 1.55 at level 1 to 2 at level 10, which is the doubling that the skill's name promises.
   */
  getSkill1FireRate(): number {
    return 1.5 + 0.05 * this.level(1);
  }

  getSkill1CDTime(): number {
    return 30 - this.level(1);
  }

  getSkill2Duration(): number {
    return 3 + 0.2 * this.level(2);
  }

  getSkill2CDTime(): number {
    return 40 - this.level(2);
  }

  getSkill3Duration(): number {
    return 4 + 0.1 * this.level(3);
  }

  getSkill3CDTime(): number {
    return 60 - this.level(3);
  }

  /**
   * Follows the player's stage, not the skill's level. The first row whose limit lies above the
   * stage wins, so the rows must stay in rising order: stage 19 gives 0.03, stage 20 gives 0.025,
   * and from 100 on it is 0.015.
   */
  getSkill3Damage(): number {
    const { stageId } = this.player();
    return bombShares.find(({ below }) => stageId < below)?.share ?? 0.015;
  }

  getSkill3DamageRange(): number {
    return 200 + 10 * this.level(3);
  }

  getUpgradePrice(skill: number, level: number): UpgradePrice {
    return getUpgradePrice(this.guns, { coin: 0.3, diamond: 0.3 }, skill, level);
  }

  /** Gives the skills whose stage has been reached, and tells which. */
  checkUnlockSkill(): number[] {
    const player = this.player();
    // The list is complete before any skill is given, and it is empty when nothing new is due.
    const unlocked = skills
      .map((_, i) => i + 1)
      .filter((skill) => !player.hasSkill(skill) && player.isStageUnlock(this.getSkillUnlockStage(skill)));
    for (const skill of unlocked) player.giveSkill(skill);
    return unlocked;
  }

  /**
   * Levels below 1 count as 1, so a skill not yet owned can still show its starting values.
   */
  private level(skill: number): number {
    return Math.max(1, this.player().getSkillLvl(skill));
  }
}
