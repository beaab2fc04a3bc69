/*
 * Shows a handbook with two tabs: the monsters, with a gift of diamonds for each one met, and the
 * mutations of plants. The constructor links the tabs to two lists and gives each list its way to
 * render a row. The dialog knows which monsters are met and which gifts are taken, and taking a
 * gift goes through it. When the page opens, the first list moves to the first gift that still
 * waits.
 */
import type { Engine } from '#engine/engine';
import type { Built } from '#engine/layout/build';
import type { MonsterListDialog } from '../rules/dialogs/monster-list-dialog';
import type { BianyiCfg, TuJianCfg } from '../tables/rows';
import { DialogPage } from './dialog-page';
import { describe } from './marked-label';
import { framed, good, listRow, panelPage, paper, print } from './pieces';

const SILHOUETTE = '#7d420d';
/**
 * All descriptions of both lists share this look. It has to be one and the same, since describe
 * uses a look just when it first makes the label of a row and ignores it afterwards.
 */
const words = { size: 20, fill: '#7d420d', strong: '#e21f15' } as const;

const monsterRow = listRow(140, [
  framed('ui/well', { l: 12, t: 12, w: 116, h: 112 }, 'iconImg', 100, 98),
  { k: 'txt', id: 'nameTxt', size: 31, ...paper, box: { l: 142, t: 14, w: 240 } },
  { k: 'grp', id: 'descTxt', box: { l: 142, t: 54, w: 244, h: 72 } },
  {
    k: 'btn',
    id: 'awardBtn',
    skin: 'gold',
    box: { r: 12, t: 26, w: 146, h: 84 },
    // A gift, no price.
    kids: [
      { k: 'txt', text: '领取', size: 30, box: { l: 8, r: 8, cy: -20 } },
      { k: 'img', id: 'diamond', src: 'icon/diamond', ghost: true, box: { l: 30, cy: 15, w: 34, h: 34 } },
      { k: 'num', id: 'diamondTxt', size: 26, box: { l: 66, r: 22, cy: 15 } },
    ],
  },
  {
    k: 'img',
    id: 'hasGetImg',
    src: 'icon/check',
    box: { r: 58, t: 22, w: 54, h: 54 },
    kids: [{ k: 'txt', id: 'hasGetTxt', text: '已领取', size: 27, ...good, box: { cx: 0, b: -40 } }],
  },
]);

const mutationRow = listRow(126, [
  framed('ui/token', { l: 18, cy: -3, w: 92, h: 92 }, 'iconImg', 60),
  { k: 'txt', id: 'nameTxt', size: 31, ...paper, box: { l: 130, t: 12, w: 380 } },
  { k: 'grp', id: 'descTxt', box: { l: 130, t: 48, w: 400, h: 66 } },
]);

/**
 * Both lists fill the same area, so just one may be visible at a time. The second starts hidden,
 * which agrees with the first tab.
 */
const bestiary = panelPage({ title: '僵尸图鉴', guest: 'tur_10304' }, [
  { k: 'tabs', id: 'tab', labels: ['僵尸种类', '植物变异'], box: { l: 26, r: 26, t: 50, h: 64 } },
  { k: 'list', id: 'list', pitch: 148, box: { l: 26, r: 26, t: 122, b: 70 } },
  { k: 'list', id: 'plantList', pitch: 134, hidden: true, box: { l: 26, r: 26, t: 122, b: 70 } },
  { k: 'txt', text: 'tip：钻石可用于商店购买高级植物', size: 23, ...print, box: { cx: 0, b: 28, w: 540 } },
]);

/** All monsters that the player has met, and what mutations do. */
export class MonsterListPage extends DialogPage<MonsterListDialog, typeof bestiary> {
  constructor(engine: Engine, dialog: MonsterListDialog) {
    super(engine, dialog, bestiary);
    const { mutations, rows } = dialog;
    const { parts } = this;
    // Switching tabs changes visibility alone: both lists are filled beforehand and are not built
    // again.
    parts['panel/tab'].picked = (tab) => {
      parts['panel/list'].visible = tab === 0;
      parts['panel/plantList'].visible = tab === 1;
    };
    // Rows are 140 high at a pitch of 148, and those of the mutations 126 at 134, so both lists
    // have gaps of 8.
    parts['panel/list'].show(monsterRow, rows.length, (row, index) => this.renderMonster(row.parts, rows[index]!));
    parts['panel/plantList'].show(mutationRow, mutations.length, (row, index) =>
      this.renderMutation(row.parts, mutations[index]!),
    );
  }

  /** Diamonds that wait further down are found at once. */
  override opened(): void {
    super.opened();
    const { dialog } = this;
    const waiting = dialog.rows.findIndex((entry) => dialog.isMet(entry) && !dialog.isTaken(entry));
    // Nothing needs to move at 0, where the gift is already on top, or at -1, which means that
    // none waits.
    if (waiting > 0) this.parts['panel/list'].showIndex(waiting);
  }

  /**
   * A row is in one of three states. Not met: a silhouette, question marks and a gift button that
   * can be seen but not pressed. Met with the gift waiting: a bright row and a live button. Taken:
   * a plain row with a check mark in place of the button.
   */
  private renderMonster(row: Built<typeof monsterRow>['parts'], entry: TuJianCfg): void {
    const { dialog } = this;
    const monster = dialog.game.confings.getMonsterById(entry.monsterid);
    const met = dialog.isMet(entry);
    // A gift counts as taken for met monsters alone, so an unmet one always keeps its button in
    // view.
    const taken = met && dialog.isTaken(entry);
    row.bg.src = met && !taken ? 'ui/row-ready' : 'ui/row';
    if (met && !taken) dialog.game.reports.add('tujianjihuozuanshi');
    if (monster) row.iconImg.src = `monster/${monster.icon}`;
    // The colour is multiplied into the picture: white leaves it as it is, while the brown darkens
    // it to a shape.
    row.iconImg.colour = met ? '#ffffff' : SILHOUETTE;
    row.nameTxt.text = met ? (monster?.name ?? '') : '????';
    describe(row.descTxt, met ? (monster?.desc ?? '') : '????????????????', words);
    row['awardBtn/diamondTxt'].text = `${entry.diamond}`;
    row['awardBtn/diamond'].alpha = met ? 1 : 0.5;
    row.awardBtn.visible = !taken;
    row.awardBtn.enabled = met;
    // The tap is bound to the entry that this rendering shows.
    row.awardBtn.onTap(() => dialog.take(entry));
    row.hasGetImg.visible = taken;
  }

  /**
   * A mutation has no states, so its row is just picture, name and marked text.
   */
  private renderMutation(row: Built<typeof mutationRow>['parts'], { dsc, icon, name }: BianyiCfg): void {
    row.iconImg.src = `plant/${icon}`;
    row.nameTxt.text = name;
    describe(row.descTxt, dsc, words);
  }
}
