import type { PageMain } from './page-main';

const EVERY_MS = 2000;
/** From this top level on the shop has a gun for a video. */
const FREE_GUN_LEVEL = 6;

/** Dots on the buttons behind which something waits. */
export class RedPoints {
  constructor(private readonly page: PageMain) {}

  open(): void {
    this.RefreshAllRedPoint();
    this.refreshUpgrades();
    this.showFreeGun();
    this.page.engine.timers.every(this.page, EVERY_MS, () => this.refreshUpgrades());
  }

  RefreshAllRedPoint(): void {
    const { parts, game, visible } = this.page;
    const { playerData } = game;
    if (!visible) return;
    const checkIn = playerData.hasCheckInReward();
    const task = playerData.notGotTaskAward();
    const achievement = playerData.notGotAchiAward();
    parts['ImgRandomPrize/ImgRedPoint'].visible = playerData.randomPrizeCnt > 0;
    parts['ImgOnlinePrize/ImgRedPoint'].visible = playerData.isCanGetOnlinePrize === 1;
    parts['ImgGetFree/ImgRedPoint'].visible = playerData.timeGetFree <= 0;
    parts['ImgPanel/ImgBg/ImgCheckIn/ImgRedPoint'].visible = checkIn;
    parts['ImgPanel/ImgBg/ImgTask/ImgRedPoint'].visible = task;
    parts['ImgPanel/ImgBg/ImgAchi/ImgRedPoint'].visible = achievement;
    parts['ImgPanel/ImgRedPoint'].visible = checkIn || task || achievement;
  }

  showFreeGun(): void {
    this.page.parts.ImgShopFree.visible = this.page.game.playerData.carMaxLvl >= FREE_GUN_LEVEL;
  }

  private refreshUpgrades(): void {
    const { parts, game } = this.page;
    const { playerData } = game;
    parts['ImgSkill/ImgRedPoint'].visible = playerData.canAnySkillUpgrade();
    parts['ImgHero/ImgRedPoint'].visible = playerData.canAnyCharacterUpgrade();
    parts['ImgPet/ImgRedPoint'].visible = playerData.canAnyPetUpgrade();
  }
}
