import type { Area } from '#engine/controls/area';
import type { PageBase } from '../../framework/page-base';

/** The plain way out comes a little later, as the operator has set it for each page. Its place stays free meanwhile. */
export function showLater(page: PageBase, button: Area, settingsPage: 1 | 2 | 3 | 4): void {
  const wait = page.game.playerData.settings.getPageValue(settingsPage);
  button.visible = wait <= 0;
  if (button.visible) return;
  const appear = (): void => {
    button.visible = true;
    page.engine.motion.play('release', { button });
  };
  page.engine.timers.after(page, wait, appear, { name: 'plain button' });
}
