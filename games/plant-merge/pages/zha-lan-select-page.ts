/*
 * Lists the fences, marks the one in use and gives each of the others a button. The constructor
 * fills the list, and `render` works out a row's look by asking the dialog whether the fence is in
 * use, secret or owned. Taps go back to the dialog, so the page keeps no state of its own.
 */
import type { Engine } from '#engine/engine';
import type { Built } from '#engine/layout/build';
import type { ZhaLanSelectDialog } from '../rules/dialogs/zha-lan-select-dialog';
import type { ZhaLanCfg } from '../tables/rows';
import { DialogPage } from './dialog-page';
import { framed, good, listRow, panelPage, paper, print } from './pieces';

const SHADOW = '#6a6078';

/**
 * The check mark and the box with the button lie over each other on the right, and `render` shows
 * exactly one of them.
 */
const fenceRow = listRow(146, [
  framed('ui/well', { l: 12, t: 12, w: 136, h: 118 }, 'zhalanIcon', 116, 96),
  { k: 'txt', id: 'nameTxt', size: 32, ...paper, box: { l: 164, t: 12, w: 210 } },
  { k: 'txt', id: 'descTxt', size: 20, wrap: true, ...print, box: { l: 164, t: 52, w: 224, h: 82 } },
  {
    k: 'img',
    id: 'yijihuoImg',
    src: 'icon/check',
    box: { r: 62, t: 22, w: 58, h: 58 },
    kids: [{ k: 'txt', text: '使用中', size: 27, ...good, box: { cx: 0, b: -40 } }],
  },
  {
    k: 'grp',
    id: 'weijihuoBox',
    box: { r: 12, t: 10, b: 14, w: 150 },
    kids: [
      { k: 'txt', id: 'progressMsgTxt', size: 22, ...print, box: { cx: 0, t: 8, w: 150 } },
      { k: 'btn', id: 'jihuoBtn', skin: 'blue', label: '使用', size: 34, box: { cx: 0, b: 4, w: 146, h: 78 } },
    ],
  },
]);

type Row = Built<typeof fenceRow>['parts'];

/**
 * A row is 146 high and the pitch 154, which leaves a gap of 8.
 */
const fences = panelPage({ title: '更换栅栏', guest: 'tur_10108' }, [
  { k: 'list', id: 'list', pitch: 154, box: { l: 26, r: 26, t: 52, b: 26 } },
]);

/** Which fence guards the garden. */
export class ZhaLanSelectPage extends DialogPage<ZhaLanSelectDialog, typeof fences> {
  constructor(engine: Engine, dialog: ZhaLanSelectDialog) {
    super(engine, dialog, fences);
    const { rows } = dialog;
    this.parts['panel/list'].show(fenceRow, rows.length, (row, index) => this.render(row.parts, rows[index]!));
  }

  private render(row: Row, fence: ZhaLanCfg): void {
    const { dialog } = this;
    const inUse = dialog.isInUse(fence);
    const secret = dialog.isSecret(fence);
    // `bg` is not among the children given above, it comes from `listRow`.
    row.bg.src = inUse ? 'ui/row-ready' : 'ui/row';
    row.zhalanIcon.src = `main/${fence.icon}`;
    row.zhalanIcon.colour = secret ? SHADOW : '#ffffff';
    row.nameTxt.text = secret ? '???' : fence.name;
    row.descTxt.text = secret ? '???' : fence.desc;
    row.yijihuoImg.visible = inUse;
    row.weijihuoBox.visible = !inUse;
    row['weijihuoBox/progressMsgTxt'].text = dialog.progressOf(fence);
    const use = row['weijihuoBox/jihuoBtn'];
    const isOwned = dialog.isOwned(fence);
    // Three cases follow. An owned fence can be chosen. One that is not owned but has a help text
    // shows that text, and a tap asks the dialog for help. Without either, the button keeps its
    // usual label and is disabled.
    const help = isOwned ? undefined : dialog.helpWith(fence);
    use.text = help ?? '使用';
    use.enabled = isOwned || help !== undefined;
    use.onTap(() => (help ? dialog.help(fence) : dialog.choose(fence)));
  }
}
