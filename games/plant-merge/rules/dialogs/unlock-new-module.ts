import { isNewModule } from '../../player/gates';
import { Dialog } from './dialog';

/** Skills can be used from now on. */
export class UnlockNewModule extends Dialog {
  /** Noted only now: a page that closes while this dialog waits shows it next time. */
  override onOpened(): void {
    const { gameData } = this.game;
    if (isNewModule(gameData, 'skill')) gameData.userData.newModuleIds.push('skill');
  }
}
