import type { Engine } from '#engine/engine';
import type { Screens } from '#engine/screens/screens';
import type { LatePictures } from '#kit/pictures/late-pictures';
import type { DialogPage } from '../pages/dialog-page';
import { pageOf } from '../pages/dialog-pages';
import type { Dialog } from '../rules/dialogs/dialog';
import type { LayerRoot } from '../rules/dialogs/layer-root';
import type { News } from '../rules/dialogs/news';
import { PlantBianyiDialog } from '../rules/dialogs/plant-bianyi-dialog';
import { UnlockPlantDialog } from '../rules/dialogs/unlock-plant-dialog';
import { dialogPictures, newsPictures } from './pictures';

/** So long one sees how the new plant bursts out of the old ones. */
const BIRTH_MS = 420;

/** After this long the player is told what the game waits for. */
const PATIENCE_MS = 600;

/** Without a line a dialog opens all the same, or the game would be stuck. Its pictures fill in by themselves. */
const LONGEST_WAIT_MS = 5000;

/** Shows each dialog of the game for as long as it is open. */
export class DialogScreens {
  private readonly pages = new Map<Dialog, DialogPage>();

  constructor(
    private readonly engine: Engine,
    { changed, closed, opened }: LayerRoot,
    news: News,
    private readonly screens: Screens,
    private readonly latePictures: LatePictures,
  ) {
    opened.on(this, (dialog) => this.open(dialog));
    changed.on(this, (dialog) => this.pages.get(dialog)?.refresh());
    closed.on(this, (dialog) => this.close(dialog));
    news.bringPictures = () => (this.isReady(newsPictures) ? undefined : latePictures.need(newsPictures));
  }

  private isReady(pictures: readonly string[]): boolean {
    return pictures.every((file) => this.engine.files.isLoaded(file));
  }

  /** On a slow line the player waits for its pictures here, and not before the game. */
  private open(dialog: Dialog): void {
    const { timers } = this.engine;
    const pictures = dialogPictures(dialog);
    const show = (): void => this.show(dialog);
    if (this.isReady(pictures)) {
      const isBirth = dialog instanceof UnlockPlantDialog || dialog instanceof PlantBianyiDialog;
      if (isBirth) timers.after(dialog, BIRTH_MS, show);
      else show();
      return;
    }
    timers.after(dialog, PATIENCE_MS, () => {
      if (dialog.isOpen && !this.pages.has(dialog)) dialog.game.core.tipMsg('加载中...');
    });
    timers.after(dialog, LONGEST_WAIT_MS, show);
    void this.latePictures.need(pictures).then(show);
  }

  private show(dialog: Dialog): void {
    if (!dialog.isOpen || this.pages.has(dialog)) return;
    const page = pageOf(this.engine, dialog);
    this.pages.set(dialog, page);
    this.screens.show(page, 'dialog');
  }

  private close(dialog: Dialog): void {
    const page = this.pages.get(dialog);
    if (page) this.screens.drop(page);
    this.pages.delete(dialog);
  }
}
