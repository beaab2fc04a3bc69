import type { Around } from '../page-base';
import { type Upgradable, UpgradePage, type UpgradeRow } from './upgrade-page';

/** Rage, frost and bombs: how strong they are, and how they grow. */
export class PageSkill extends UpgradePage {
  constructor(game: Around) {
    const { SKILL_COUNT: count } = game.tables.skill;
    super(game, { kind: 'skill', count, title: '技能', guest: 'sleeper', rows: 3 });
  }

  protected explainLock({ id }: Upgradable): void {
    const { tables, tip } = this.game;
    tip.showTipAndClearOtherTips(`在关卡 ${tables.skill.getSkillUnlockStage(id)} 解锁此技能`);
  }

  protected read(index: number): Upgradable {
    const id = index + 1;
    const { playerData, tables } = this.game;
    const { skill } = tables;
    return {
      id,
      name: skill.getSkillName(id),
      icon: skill.getSkillIcon(id),
      level: playerData.getSkillLvl(id),
      maxLevel: skill.getSkillMaxLvl(id),
      stars: 0,
      ...this.describe(id),
      unlockTip: `在关卡${skill.getSkillUnlockStage(id)}解锁`,
    };
  }

  /** All skills lie ready in every battle: a row is nothing to choose. */
  protected override draw({ parts }: UpgradeRow): void {
    parts.ImgBg.enabled = false;
  }

  /** Cooldown and length in one line, the effect in the other. Locked skills have no cooldown yet. */
  private describe(id: number): Pick<Upgradable, 'desc1' | 'desc2'> {
    const { skill } = this.game.tables;
    const isOwned = this.game.playerData.getSkillLvl(id) > 0;
    const times = (wait: number, length: number): string =>
      `${isOwned ? `冷却时间：${Math.ceil(wait)}秒  ` : ''}持续时间：${length.toFixed(1)}秒`;
    if (id === 1) {
      return {
        desc1: times(skill.getSkill1CDTime(), skill.getSkill1Duration()),
        desc2: `射速倍数：${skill.getSkill1FireRate().toFixed(1)}倍`,
      };
    }
    if (id === 2) return { desc1: times(skill.getSkill2CDTime(), skill.getSkill2Duration()), desc2: '' };
    return {
      desc1: times(skill.getSkill3CDTime(), skill.getSkill3Duration()),
      desc2: `伤害范围：${skill.getSkill3DamageRange()}`,
    };
  }
}
