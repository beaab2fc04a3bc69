import type { Battle } from '../battle';
import type { Skills } from '../hero/skills';
import type { Lessons } from './lessons';

const names = { 1: '狂暴', 2: '冰冻', 3: '大轰炸' } as const;

/** One of the three skills and the wait until it can be used again. */
export class SkillButton {
  /** Whole seconds left; 0 when it is ready. */
  cooldown = 0;
  /** Length of the last cooldown in seconds. */
  wait = 1;

  constructor(
    private readonly game: Battle,
    private readonly skills: Skills,
    private readonly lessons: Lessons,
    readonly skill: keyof typeof names,
  ) {}

  get isOwned(): boolean {
    return this.game.player.hasSkill(this.skill);
  }

  /** The hero shortens cooldowns. */
  get isShortened(): boolean {
    return (this.game.hero.characterConfig?.skillCDTimeReduce ?? 0) > 0;
  }

  reset(): void {
    this.cooldown = 0;
    this.game.engine.timers.clear(this);
  }

  press(): void {
    const { player, tables, screens } = this.game;
    if (!this.isOwned) {
      const stage = tables.skill.getSkillUnlockStage(this.skill);
      screens.tip.showTipAndClearOtherTips(`在关卡 ${stage} 解锁 ${names[this.skill]} 技能`);
      return;
    }
    // The first lesson is about walking.
    if (player.newbieGuideStep === 3) return;
    if (this.skill === 1) this.lessons.onSkillUsed();
    if (this.cooldown > 0) screens.tip.showTipAndClearOtherTips('技能冷却中...');
    else this.use();
  }

  private use(): void {
    const { tables, hero, player, engine } = this.game;
    this.skills[`playSkill${this.skill}`]();
    const full = tables.skill[`getSkill${this.skill}CDTime`]();
    this.wait = Math.ceil(full * (1 - hero.characterConfig!.skillCDTimeReduce));
    this.cooldown = this.wait;
    engine.timers.every(this, 1000, () => this.tick());
    player.playSound('UseNormalSkill', true);
  }

  private tick(): void {
    this.cooldown -= 1;
    if (this.cooldown <= 0) this.reset();
  }
}
