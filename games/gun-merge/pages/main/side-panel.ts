import { onTouch } from '#engine/touch/touch';
import type { Home } from './main-layout';

/** The drawer's left edge when it is open. */
const OPEN = 94;
const MS = 300;

/** A drawer at the left edge: check-in, tasks, achievements, settings. */
export class SidePanel {
  panelOpen = false;

  constructor(private readonly page: Home) {
    const { parts, game, root } = page;
    parts.ImgPanel.onTap(() => this.onClickLeftPanel());
    parts['ImgPanel/ImgBg/ImgCheckIn'].onTap(() => game.pages.showPage('PageCheckIn'));
    parts['ImgPanel/ImgBg/ImgTask'].onTap(() => game.pages.showPage('PageDailyTask'));
    parts['ImgPanel/ImgBg/ImgAchi'].onTap(() => game.pages.showPage('PageAchi'));
    parts['ImgPanel/ImgBg/ImgSetting'].onTap(() => game.pages.showPage('PageSetting'));
    onTouch(root, {
      release: (touch) => {
        if (this.panelOpen && touch.owner !== parts.ImgPanel) this.slide(false);
      },
    });
  }

  close(): void {
    this.panelOpen = false;
    this.page.parts['ImgPanel/ImgBg'].visible = false;
  }

  private onClickLeftPanel(): void {
    this.slide(!this.panelOpen);
  }

  private slide(open: boolean): void {
    const { engine, parts } = this.page;
    const panel = parts.ImgPanel;
    const drawer = parts['ImgPanel/ImgBg'];
    this.panelOpen = open;
    engine.tweens.clear(panel);
    drawer.visible = true;
    // The drawer slides under the finger: a fast second tap wasn't meant for what lies in it.
    if (open) engine.touches.startle();
    const left = open ? OPEN - panel.parent!.x : 0;
    engine.tweens.to(panel, { x: panel.rest.x + left }, MS, {
      ease: 'cubicOut',
      done: () => (drawer.visible = this.panelOpen),
    });
  }
}
