import type { PageNames } from '../page-names';
import type { Home } from './main-layout';

/** New pets, heroes and skills. Their popups, and others, wait until the home page is alone on the stage. */
export class Unlocks {
  /** The first pet was shown: its lesson follows. */
  NEED_GUIDE_PET = false;
  /** Heroes and pets whose popups wait, and then whatever else does. */
  readonly unlockHeroTip: number[] = [];
  readonly unlockPetTip: number[] = [];
  private readonly waiting: (() => void)[] = [];

  constructor(private readonly page: Home) {}

  /** Shows what the player has earned since the page was last open. False when that is nothing. */
  open(): boolean {
    const { playerData, tables } = this.page.game;
    const pets = tables.pet.checkUnlockPet().map(({ id }) => id);
    const step = playerData.newbieGuideStep;
    const first = tables.pet.FIRST_PET;
    if (pets.length === 0 && !playerData.hasPet(first) && (step === 10 || step <= 0)) {
      playerData.givePet(first);
      pets.push(first);
    }
    const skills = tables.skill.checkUnlockSkill();
    if (pets.length + skills.length === 0) return false;
    for (const id of pets) this.popup.showWithPetUnlock(id);
    for (const id of skills) this.popup.showWithSkillUnlock(id);
    return true;
  }

  showHeroUnlockTipDialog(id: number): void {
    this.unlockHeroTip.push(id);
    this.showIfAlone();
  }

  showPetUnlockTipDialog(id: number): void {
    this.unlockPetTip.push(id);
    this.showIfAlone();
  }

  onOtherPageAllHide(): void {
    const { game } = this.page;
    // Other gains come first. When the last of them closes, this is asked again.
    if (game.pages.getPage('PageRewardItem')?.isShowingOrCacheNotEmpty) return;
    const waits = [this.unlockHeroTip, this.unlockPetTip, this.waiting].some(({ length }) => length > 0);
    if (waits) game.block.showBlock(0.5, () => this.showWaiting());
    else if (this.NEED_GUIDE_PET) this.guideToPet();
  }

  tell(show: () => void): void {
    this.waiting.push(show);
    this.showIfAlone();
  }

  /** In a lesson it waits, too: below the darkness hardly a button of a page can be pressed. */
  private showIfAlone(): void {
    const { playerData, pages } = this.page.game;
    if (playerData.newbieGuideStep <= 0 && pages.isOnlyThisPageShowing(this.page)) this.showWaiting();
  }

  private showWaiting(): void {
    for (const id of this.unlockHeroTip.splice(0)) this.popup.showWithHeroUnlock(id);
    for (const id of this.unlockPetTip.splice(0)) this.popup.showWithPetUnlock(id);
    for (const show of this.waiting.splice(0)) show();
  }

  private get popup(): PageNames['PageRewardItem'] {
    return this.page.game.pages.page('PageRewardItem');
  }

  private guideToPet(): void {
    const { playerData, guide } = this.page.game;
    this.NEED_GUIDE_PET = false;
    playerData.newbieGuideStep = 100;
    guide.showLater('pet', this.page.parts.ImgPet);
  }
}
