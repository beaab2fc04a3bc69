import type { Container } from 'pixi.js';
import { component } from '#engine/layout/component';
import { aboveMain, close, fill, main, page, panel } from '../pages/pieces';
import { type Pages, UIBase } from '../pages/ui-base';

/** What the host draws from its own list of friends. It hears what to do by messages. */
export interface OpenDataView {
  create(width: number, height: number): Container;
  postMessage(message: Readonly<Record<string, unknown>>): void;
}

/** A host that knows the player's friends. */
export interface LadderHost {
  /** Nothing on hosts without friends. */
  getODC(): OpenDataView | undefined;
  /** Where friends see it. */
  setLadderData(entries: Readonly<Record<string, string>>): Promise<void>;
  Share(tag: string): void;
}

/** For the host's view: whose list it is to draw. */
const TAG = 'rank';

export class UILadderSkin extends component(
  page([
    panel('gLadder', { title: '排行榜', guest: 'pumpkin', foot: aboveMain }, [
      { k: 'grp', id: 'gLadderView', box: fill },
    ]),
    main('btnShare', 'green', '分享'),
    close('btnLadderClose'),
  ]),
) {}

/** The ranks of friends. Without a host that knows them it is an empty panel with a button to share. */
export class UILadder extends UIBase<typeof UILadderSkin> {
  private readonly view: OpenDataView | undefined;

  constructor(
    pages: Pages,
    private readonly host: LadderHost,
  ) {
    super(pages, UILadderSkin, true);
    const { parts } = this;
    const { width, height } = this.engine.stage;
    this.root.visible = false;
    this.UploadLv();
    this.view = host.getODC();
    if (this.view) parts.gLadderView.addChild(this.view.create(width, height));
    this.view?.postMessage({ command: 'loadRes' });
    this.view?.postMessage({ command: 'refreshLadder' });
    this.BandTap(parts.btnShare, () => host.Share('排行榜'));
    this.BandTap(parts.btnLadderClose, () => {
      this.CloseUI();
      this.view?.postMessage({ command: 'close' });
    });
  }

  /** The player has opened it and wants to see it now. */
  UpDataView(): void {
    this.root.visible = true;
    if (!this.view) return;
    this.UploadLv();
    const year = new Date(this.engine.clock.now()).getFullYear();
    this.view.postMessage({ command: 'refreshLadder' });
    this.view.postMessage({ isRanking: true, text: TAG, year, command: 'open' });
  }

  private UploadLv(): void {
    const { log } = this.engine;
    this.host.setLadderData({ ladder1: String(this.pages.game.data.role.lv) }).then(
      () => log.note('段位提交成功'),
      (error: unknown) => log.note(`段位提交失败: ${error}`),
    );
  }
}
