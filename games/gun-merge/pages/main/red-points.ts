/*
 * Keeps the red dots of the home page in step with the player's data. `open` sets them all once
 * and then has a timer look at the upgrades again, while `RefreshAllRedPoint` covers the rewards
 * and can be called whenever one of them changes.
 */
import type { Home } from './main-layout';

const EVERY_MS = 2000;
/** From this top level on the shop has a gun for a video. */
const FREE_GUN_LEVEL = 6;

/**
 * Only parts whose names end in `ImgRedPoint` fit, so a mistyped dot doesn't compile.
 */
type Dot = Extract<keyof Home['parts'], `${string}ImgRedPoint`>;

/** Dots on the buttons behind which something waits. */
export class RedPoints {
  constructor(private readonly page: Home) {}

  open(): void {
    this.RefreshAllRedPoint();
    this.refreshUpgrades();
    this.showFreeGun();
    this.page.engine.timers.every(this.page, EVERY_MS, () => this.refreshUpgrades());
  }

  RefreshAllRedPoint(): void {
    const { game, visible } = this.page;
    const { playerData } = game;
    if (!visible) return;
    const checkIn = playerData.hasCheckInReward();
    const task = playerData.notGotTaskAward();
    const achievement = playerData.notGotAchiAward();
    this.show('ImgRandomPrize/ImgRedPoint', playerData.randomPrizeCnt > 0);
    this.show('ImgOnlinePrize/ImgRedPoint', playerData.isCanGetOnlinePrize === 1);
    this.show('ImgGetFree/ImgRedPoint', playerData.timeGetFree <= 0);
    this.show('ImgPanel/ImgBg/ImgCheckIn/ImgRedPoint', checkIn);
    this.show('ImgPanel/ImgBg/ImgTask/ImgRedPoint', task);
    this.show('ImgPanel/ImgBg/ImgAchi/ImgRedPoint', achievement);
    // The three dots above lie in the drawer, which is hidden while closed. This one on its handle
    // stands for them.
    this.show('ImgPanel/ImgRedPoint', checkIn || task || achievement);
  }

  showFreeGun(): void {
    this.page.parts.ImgShopFree.visible = this.page.game.playerData.carMaxLvl >= FREE_GUN_LEVEL;
  }

  /**
   * Not part of `RefreshAllRedPoint`: after `open`, a change shows here at the next tick, up to
   * two seconds later.
   */
  private refreshUpgrades(): void {
    const { playerData } = this.page.game;
    this.show('ImgSkill/ImgRedPoint', playerData.canAnyUpgrade('skill'));
    this.show('ImgHero/ImgRedPoint', playerData.canAnyUpgrade('character'));
    this.show('ImgPet/ImgRedPoint', playerData.canAnyUpgrade('pet'));
  }

  /** A dot springs up where something new waits. */
  private show(name: Dot, on: boolean): void {
    const dot = this.page.parts[name];
    // Asked before `visible` is set, so a dot that already shows doesn't spring again at every
    // refresh.
    if (on && !dot.visible) this.page.engine.motion.play('dot', { dot });
    dot.visible = on;
  }
}
