/*
 * Lists the heroes and lets the player equip one or find the way to win it. read() turns a hero's
 * record and level into what a row shows, and draw() adds the taps. A tap on the row goes to
 * onSelect(), which equips an owned hero and sends the others to explainLock(); the unlock buttons
 * go there directly and also hide this page.
 */
import type { AroundBattle } from '../page-base';
import { type Upgradable, UpgradePage, type UpgradeRow } from './upgrade-page';

/**
 * The order matters: read() shows the first of these fields that is above 0.
 */
const bonuses = [
  ['miss', '闪避'],
  ['skillCDTimeReduce', '技能冷却'],
  ['critDamageAdd', '暴击伤害'],
  ['damageAdd', '伤害加成'],
  ['critRateAdd', '暴击率'],
] as const;

/** Rounded up, but not for the crumbs that sums of fractions leave. */
const percent = (share: number): number => Math.ceil(100 * share - 1e-9);

/** Joins by checking in, not by luck. */
const BY_CHECK_IN = 1;

/** All heroes: which one fights, and how they grow. */
export class PageCharacter extends UpgradePage<AroundBattle> {
  constructor(game: AroundBattle) {
    const count = game.tables.character.getAllConfig().length;
    super(game, { kind: 'character', count, title: '英雄', guest: 'punk' });
  }

  protected read(index: number): Upgradable {
    const { playerData, tables } = this.game;
    const hero = tables.character.getAllConfig()[index]!;
    // Must run before the fields are read and copied below, as it works out the hero's values for
    // the present level.
    tables.character.CalUpgradeValues(hero.id);
    // A share of 0.07 times 100 is 7.000000000000001 in floating point; percent() makes it 7, not
    // 8. With no bonus above 0 the row shows the hero's description.
    const bonus = bonuses.find(([field]) => hero[field] > 0);
    return {
      ...hero,
      level: playerData.getCharacterLvl(hero.id),
      stars: hero.starCnt,
      desc1: `生命：${hero.hp}  速度：${hero.speed}`,
      desc2: bonus ? `${bonus[1]}：${percent(hero[bonus[0]])}%` : hero.desc,
      inUse: playerData.driverId === hero.id && '正在使用',
      unlockTip: '',
    };
  }

  protected override draw({ parts }: UpgradeRow, hero: Upgradable): void {
    const byCheckIn = this.game.tables.character.getConfig(hero.id)?.type === BY_CHECK_IN;
    parts['ImgUnlock/BtnUnlock'].visible = !byCheckIn;
    parts['ImgUnlock/BtnUnlockCheckIn'].visible = byCheckIn;
    parts['ImgUnlock/BtnUnlock'].onTap(() => this.explainLock(hero, true));
    parts['ImgUnlock/BtnUnlockCheckIn'].onTap(() => this.explainLock(hero, true));
    parts.ImgBg.enabled = !hero.inUse;
    parts.ImgBg.onTap(() => this.onSelect(hero.id));
  }

  private onSelect(id: number): void {
    const { playerData, gameManager, tables, tip } = this.game;
    if (!playerData.hasCharacter(id)) {
      this.explainLock({ id });
      return;
    }
    // The hero in use needs no change, and a refused change must not reach the battle or the tip.
    if (id === playerData.driverId || !playerData.setCharacterId(id)) return;
    gameManager.hero.setRole(id);
    tip.showTipAndClearOtherTips(`已装备：${tables.character.getConfig(id)!.name}`);
    this.choose(id);
  }

  /** Tells how a hero is won. The way there leaves this page. */
  protected explainLock({ id }: Pick<Upgradable, 'id'>, goThere = false): void {
    const { tables, tip, pages } = this.game;
    const hero = tables.character.getConfig(id)!;
    if (goThere) this.hide();
    if (hero.type === BY_CHECK_IN) {
      // For these heroes adCnt holds the day of checking in.
      tip.showTipAndClearOtherTips(`签到第${hero.adCnt}天解锁`);
      if (goThere) pages.showPage('PageCheckIn');
      return;
    }
    tip.showTipAndClearOtherTips('新角色需从幸运转盘获得');
    // The wheel opens with or without goThere; that flag just decides whether this page hides
    // first.
    pages.showPage('PageRandomPrize');
  }
}
