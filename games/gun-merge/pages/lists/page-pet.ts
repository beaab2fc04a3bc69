import type { AroundBattle } from '../page-base';
import { type Upgradable, UpgradePage, type UpgradeRow } from './upgrade-page';

/** Steps of the pet lesson: open this page, equip the first pet, upgrade it. */
const OPEN = 100;
const EQUIP = 101;
const UPGRADE = 102;
/** What the lesson pays. */
const LESSON_DIAMONDS = 100;

/** All pets: which one follows the hero, and how they grow. Ends the tutorial. */
export class PagePet extends UpgradePage<AroundBattle> {
  constructor(game: AroundBattle) {
    const count = game.tables.pet.getAllConfig().length;
    super(game, { kind: 'pet', count, title: '宠物', guest: 'swimmer' });
    // The video that has just paid for two levels counts for the next pet, too.
    game.playerData.onWatchedOrShared.push(() => this.list.refresh());
  }

  override onEnable(): void {
    const { playerData, guide } = this.game;
    super.onEnable();
    if (playerData.newbieGuideStep !== OPEN) return;
    playerData.newbieGuideStep = EQUIP;
    // The lesson points at the first row: no finger may carry it away.
    this.engine.timers.everySteps(this, 1, () => this.holdList(), { name: 'hold' });
    this.holdList();
    guide.showLater('equipPet', this.firstRow.ImgBg);
  }

  private holdList(): void {
    if (this.game.playerData.newbieGuideStep >= EQUIP) this.list.offset = 0;
    else this.engine.timers.clear(this, 'hold');
  }

  private get firstRow(): UpgradeRow['parts'] {
    // The list shows nothing but rows of this kind.
    return (this.list.rowAt(0) as UpgradeRow).parts;
  }

  /** Videos watched and shares made, out of those that it takes. */
  private progress(id: number): string {
    const { playerData, tables } = this.game;
    return `${playerData.watchAdCount + playerData.shareCount}/${tables.pet.getConfig(id)!.adCnt}`;
  }

  protected explainLock({ id }: Upgradable): void {
    this.game.tip.showTipAndClearOtherTips(`累计观看视频或分享 ${this.progress(id)} 次解锁`);
  }

  protected read(index: number): Upgradable {
    const pet = this.game.tables.pet.getAllConfig()[index]!;
    return {
      ...pet,
      level: this.game.playerData.getPetLvl(pet.id),
      stars: pet.starCnt,
      desc1: pet.desc,
      desc2: `攻击力：${Math.ceil(pet.damage)}  攻击频率：${Math.ceil(60 / pet.attackFreq)}`,
      inUse: this.game.playerData.petId === pet.id && '点击卸下',
      unlockTip: `看视频${this.progress(pet.id)}次解锁`,
    };
  }

  protected override draw({ parts }: UpgradeRow, { id }: Upgradable, index: number): void {
    parts.ImgBg.onTap(() => this.onSelect(id));
    // While the lesson asks for a pet, its whole row means "this one".
    const orEquip = (act: () => void) => (): void => {
      if (this.game.playerData.newbieGuideStep === EQUIP) this.onSelect(id);
      else act();
    };
    parts.BtnBuy.onTap(orEquip(() => this.onClickLvlUp(index)));
    parts.BtnUp2Lv.onTap(orEquip(() => this.onClickLvlUp_2(index)));
  }

  private onSelect(id: number): void {
    const { playerData, tables, tip, guide, gameManager } = this.game;
    const inLesson = playerData.newbieGuideStep === EQUIP;
    if (inLesson && id !== tables.pet.FIRST_PET) return;
    guide.clearGuideMask();
    if (!playerData.hasPet(id)) {
      tip.showTipAndClearOtherTips(`累计观看视频或分享 ${this.progress(id)} 次解锁`);
      return;
    }
    if (playerData.petId === id && !inLesson) {
      if (playerData.unEquipPet()) tip.showTipAndClearOtherTips('已卸下宠物。');
    } else if (playerData.petId === id || playerData.setPetId(id)) {
      tip.showTipAndClearOtherTips(`已装备：${tables.pet.getConfig(id)!.name}`);
    }
    gameManager.resetPet();
    this.choose(playerData.petId);
    if (inLesson) this.guideToUpgrade(id);
  }

  /** The player gets just what the first upgrade costs. */
  private guideToUpgrade(id: number): void {
    const { playerData, tables, guide } = this.game;
    const { type, num } = tables.pet.getUpgradePrice(id, 1);
    if (type === 0) playerData.addCoinNum(num, false);
    else playerData.addDiamondNum(num, 0, false);
    playerData.newbieGuideStep = UPGRADE;
    guide.showLater('upgradePet', this.firstRow.BtnBuy);
  }

  override onClickLvlUp(index: number): void {
    const { playerData, guide, pages } = this.game;
    const step = playerData.newbieGuideStep;
    if (step === UPGRADE) playerData.newbieGuideStep = 0;
    guide.clearGuideMask();
    super.onClickLvlUp(index);
    if (step !== UPGRADE) return;
    playerData.owed.keep('lesson', { diamonds: LESSON_DIAMONDS });
    const take = (): void => {
      playerData.owed.settle('lesson');
      playerData.addDiamondNum(LESSON_DIAMONDS);
    };
    pages.page('PageRewardItem').showWith(`×${LESSON_DIAMONDS}`, 's2/SomeDiamond', take);
  }
}
