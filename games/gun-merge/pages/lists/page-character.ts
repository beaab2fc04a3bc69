import type { GunMerge } from '../../gun-merge';
import { AD_POS, DIAMOND_FROM } from '../../platform/ad-positions';
import { PageBase } from '../../shell/page-base';
import type { CharacterRecord } from '../../tables/records';
import { listPage } from './list-page';
import { type Upgradable, UpgradeList, type UpgradeRow } from './upgrade-list';

const heroes = listPage('英雄', 'punk', 202);

const bonuses = [
  ['miss', '闪避'],
  ['skillCDTimeReduce', '技能冷却'],
  ['critDamageAdd', '暴击伤害'],
  ['damageAdd', '伤害加成'],
  ['critRateAdd', '暴击率'],
] as const;

/** Joins by checking in, not by luck. */
const BY_CHECK_IN = 1;

/** All heroes: who goes into battle, and how they grow. */
export class PageCharacter extends PageBase<typeof heroes> {
  override readonly entrance = 'page';
  private readonly upgrades: UpgradeList;
  private readonly allConfig: readonly CharacterRecord[];

  constructor(game: GunMerge) {
    super(game, 'PageCharacter', heroes);
    const { playerData, tables } = game;
    this.allConfig = tables.character.getAllConfig();
    this.upgrades = new UpgradeList(this, this.allConfig.length, {
      list: this.parts['ImgBg/ItemList'],
      kind: 'character',
      adId: AD_POS.characterUpgrade,
      lacksMoney: AD_POS.characterLacksMoney,
      diamondFrom: DIAMOND_FROM.characterUpgrade,
      read: (index) => this.read(this.allConfig[index]!),
      price: ({ id, level }) => tables.character.getUpgradePrice(id, level),
      upgrade: (id, levels) => playerData.upgradeCharacter(id, levels),
      explainLock: ({ id }) => this.explainLock(id, false),
      draw: (row, item) => this.draw(row, item),
    });
    this.parts.ImgClose.onTap(() => this.hide());
  }

  override onEnable(): void {
    this.upgrades.open();
  }

  private read(hero: CharacterRecord): Upgradable {
    const { playerData, tables } = this.game;
    tables.character.CalUpgradeValues(hero.id);
    const bonus = bonuses.find(([field]) => hero[field] > 0);
    return {
      id: hero.id,
      name: hero.name,
      icon: hero.icon,
      level: playerData.getCharacterLvl(hero.id),
      maxLevel: hero.maxLevel,
      stars: hero.starCnt,
      desc1: `生命：${hero.hp}  速度：${hero.speed}`,
      desc2: bonus ? `${bonus[1]}：${Math.ceil(100 * hero[bonus[0]])}%` : hero.desc,
      unlockTip: '',
    };
  }

  private draw({ parts }: UpgradeRow, { id, level }: Upgradable): void {
    const isChosen = this.game.playerData.driverId === id;
    const byCheckIn = this.game.tables.character.getConfig(id)?.type === BY_CHECK_IN;
    parts.ImgSelect.visible = isChosen;
    parts.TextClickTip.visible = level > 0;
    parts.TextClickTip.text = isChosen ? '正在使用' : '点击选取';
    parts['ImgBg/ImgRow'].src = isChosen ? 'ui/row-ready' : 'ui/row';
    parts['ImgUnlock/BtnUnlock'].visible = !byCheckIn;
    parts['ImgUnlock/BtnUnlockCheckIn'].visible = byCheckIn;
    parts['ImgUnlock/BtnUnlock'].onTap(() => this.explainLock(id, true));
    parts['ImgUnlock/BtnUnlockCheckIn'].onTap(() => this.explainLock(id, true));
    parts.ImgBg.onTap(() => this.onSelect(id));
  }

  private onSelect(id: number): void {
    const { playerData, gameManager, tables, tip } = this.game;
    if (!playerData.hasCharacter(id)) {
      this.explainLock(id, false);
      return;
    }
    if (id === playerData.driverId || !playerData.setCharacterId(id)) return;
    gameManager.setRole(id);
    tip.showTipAndClearOtherTips(`已装备：${tables.character.getConfig(id)!.name}`);
    this.parts['ImgBg/ItemList'].refresh();
  }

  /** Tells how a hero is won. Who asked for the way there leaves this page for it. */
  private explainLock(id: number, goThere: boolean): void {
    const { tables, tip, pages } = this.game;
    const hero = tables.character.getConfig(id)!;
    if (goThere) this.hide();
    if (hero.type === BY_CHECK_IN) {
      tip.showTipAndClearOtherTips(`签到第${hero.adCnt}天解锁`);
      if (goThere) pages.showPage('PageCheckIn');
      return;
    }
    tip.showTipAndClearOtherTips('新角色需从幸运转盘获得');
    pages.showPage('PageRandomPrize');
  }
}
