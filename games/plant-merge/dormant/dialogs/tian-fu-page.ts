/*
 * Shows a grid of talents from the dialog's rows and keeps its buttons and tip in step with the
 * dialog's counts. The constructor wires the taps and hands the list a cell renderer. The
 * highlighted id comes in through the dialog's selected signal, is stored on the page, and is read
 * back as each cell is drawn. The page listens from construction until it is closed.
 */
import type { Engine } from '#engine/engine';
import type { Built } from '#engine/layout/build';
import { layout } from '#engine/layout/layout';
import { DialogPage } from '../../pages/dialog-page';
import { above, close, fill, main, page, panel, print } from '../../pages/pieces';
import type { TianFuCfg } from '../../tables/rows';
import type { TianFuDialog } from './tian-fu-dialog';

const talentCell = layout({
  size: [174, 172],
  root: [
    { k: 'img', id: 'bg', src: 'ui/row', box: fill },
    { k: 'img', id: 'img', whole: 'middle', box: { cx: 0, t: 16, w: 84, h: 84 } },
    { k: 'txt', id: 'des', size: 22, ...print, box: { cx: 0, b: 24, w: 158 } },
  ],
});

const talents = page([
  above(170, [
    panel({ title: '天赋', guest: 'tur_10301', height: 650 }, [
      { k: 'list', id: 'list', pitch: 180, columns: 3, box: { l: 18, r: 18, t: 48, b: 62 } },
      { k: 'txt', id: 'tipsTxt', size: 24, ...print, box: { cx: 0, b: 26, w: 540 } },
    ]),
  ]),
  main('choujiangBtn', 'gold', '抽取天赋'),
  main('yaoqingBtn', 'green', '邀请好友'),
  close('closeBtn'),
]);

/** Nine talents, and a light that runs over them. */
export class TianFuPage extends DialogPage<TianFuDialog, typeof talents> {
  /** Where the light stands. */
  private lit = 0;

  constructor(engine: Engine, dialog: TianFuDialog) {
    super(engine, dialog, talents);
    const { parts } = this;
    // Free draws are used up first. An invitation is asked for only once none is left.
    parts.choujiangBtn.onTap(() => (dialog.freeLeft > 0 ? dialog.onFree() : dialog.onInvite()));
    parts.yaoqingBtn.onTap(() => dialog.game.host.share());
    const { rows } = dialog;
    parts['panel/list'].show(talentCell, rows.length, (cell, index) => this.render(cell.parts, rows[index]!));
    dialog.selected.on(this, (id) => {
      // Stored before the list refreshes, because render compares each row's id with it.
      this.lit = id;
      parts['panel/list'].refresh();
    });
  }

  /**
   * Undoes the subscription of the constructor, which was made under the same key, this page.
   */
  override closed(): void {
    this.dialog.selected.off(this);
  }

  override refresh(): void {
    const { freeLeft, hasAll, invitesLeft } = this.dialog;
    const { choujiangBtn, 'panel/tipsTxt': tips, yaoqingBtn } = this.parts;
    super.refresh();
    // With all talents drawn the button stays in sight but is disabled. With freeLeft 0 and
    // invitesLeft 2 it shows and works; with both at 0 it gives way to yaoqingBtn.
    choujiangBtn.enabled = !hasAll;
    // Until tomorrow only friends bring another draw.
    choujiangBtn.visible = hasAll || freeLeft > 0 || invitesLeft > 0;
    yaoqingBtn.visible = !choujiangBtn.visible;
    tips.text = hasAll
      ? '所有天赋都已获得'
      : freeLeft > 0
        ? '每天可以免费抽取一次'
        : `邀请好友获得抽奖次数: ${invitesLeft}`;
  }

  private render(cell: Built<typeof talentCell>['parts'], { des, icon, id }: TianFuCfg): void {
    cell.bg.src = id === this.lit ? 'ui/row-ready' : 'ui/row';
    cell.img.src = `main/${icon}`;
    cell.img.alpha = this.dialog.isDrawn(id) ? 1 : 0.4;
    cell.des.text = des;
  }
}
