import type { PageRewardItem } from '../rewards/page-reward-item';
import type { PageMain } from './page-main';

/** New pets, heroes and skills. Their popups wait until the home page is alone on the stage. */
export class Unlocks {
  /** The first pet was shown: its lesson follows. */
  NEED_GUIDE_PET = false;
  private readonly waiting: (() => void)[] = [];

  constructor(private readonly page: PageMain) {}

  /** Shows what the player has earned since the page was last open. False when that is nothing. */
  open(): boolean {
    const { playerData, tables, pages } = this.page.game;
    const pets = tables.pet.checkUnlockPet().map(({ id }) => id);
    const step = playerData.newbieGuideStep;
    const first = tables.pet.FIRST_PET;
    if (pets.length === 0 && !playerData.hasPet(first) && (step === 10 || step <= 0)) {
      playerData.givePet(first);
      pets.push(first);
    }
    const skills = tables.skill.checkUnlockSkill();
    if (pets.length + skills.length === 0) return false;
    const popup = pages.page('PageRewardItem');
    for (const id of pets) popup.showWithPetUnlock(id);
    for (const id of skills) popup.showWithSkillUnlock(id);
    return true;
  }

  showHeroUnlockTipDialog(id: number): void {
    this.tell((popup) => popup.showWithHeroUnlock(id));
  }

  showPetUnlockTipDialog(id: number): void {
    this.tell((popup) => popup.showWithPetUnlock(id));
  }

  onOtherPageAllHide(): void {
    const { game } = this.page;
    // Other gains come first. When the last of them closes, this is asked again.
    if (game.pages.getPage('PageRewardItem')?.isShowingOrCacheNotEmpty) return;
    if (this.waiting.length > 0) {
      game.block.showBlock(0.5, () => {
        for (const show of this.waiting.splice(0)) show();
      });
    } else if (this.NEED_GUIDE_PET) this.guideToPet();
  }

  private tell(show: (popup: PageRewardItem) => void): void {
    const { pages } = this.page.game;
    const run = (): void => show(pages.page('PageRewardItem'));
    if (pages.isOnlyThisPageShowing(this.page)) run();
    else this.waiting.push(run);
  }

  private guideToPet(): void {
    const { playerData, guide } = this.page.game;
    this.NEED_GUIDE_PET = false;
    playerData.newbieGuideStep = 100;
    guide.showLater('pet', this.page.parts.ImgPet);
  }
}
