/*
 * Lists the boss levels in a grid and lets the player choose one that is open. A cell is a small
 * component of its own, and `fillCell` dresses it from a table row. Everything is measured against
 * `dungeons.current`, the next level to win: lower ones are cleared, higher ones are locked. The
 * list is filled in the constructor and moved to the current level when the page opens.
 */
import { component } from '#engine/layout/component';
import type { SD_DungeonLv } from '../tables/sd-rows';
import { close, fill, page, panel } from './pieces';
import { type Pages, UIBase } from './ui-base';

const PITCH = 158;
/** The tint of bosses that are still to come. */
const SILHOUETTE = '#2b3350';

/** One level: its strongest boss, and how far the player is. */
export class UIDungeon_CellSkin extends component({
  size: [142, 150],
  root: [
    {
      k: 'btn',
      id: 'cell',
      box: fill,
      kids: [
        { k: 'img', id: 'plate', src: 'ui/cell-grey', ghost: true, box: fill },
        { k: 'img', id: 'boss', whole: 'middle', ghost: true, box: { cx: 0, t: 12, w: 104, h: 94 } },
        { k: 'num', id: 'lLv', size: 42, align: 'left', box: { l: 14, b: 17 } },
        { k: 'img', id: 'imgClear', src: 'icon/check', ghost: true, box: { r: 4, b: 12, w: 54, h: 54 } },
        { k: 'img', id: 'imgLock', src: 'icon/lock', ghost: true, box: { r: 6, b: 14, w: 54, h: 54 } },
      ],
    },
  ],
}) {}

export class UIDungeonSkin extends component(
  page([
    panel('panel', { title: 'BOSS挑战', guest: 'boss' }, [
      { k: 'list', id: 'gCells', pitch: PITCH, columns: 4, box: { l: 54, r: 54, t: 74, b: 40 } },
    ]),
    close('btnBack'),
  ]),
) {}

/** All boss fights: those that were won, the next one, and what is still to come. */
export class UIDungeon extends UIBase<typeof UIDungeonSkin> {
  constructor(pages: Pages) {
    super(pages, UIDungeonSkin, true);
    const { parts } = this;
    const { allSeeds } = pages.game;
    // Keys that are whole numbers come out in ascending order, whatever their order in the table.
    const levels = Object.values(allSeeds.dungeons);
    parts.gCells.show(UIDungeon_CellSkin, levels.length, (row, index) => this.fillCell(row.parts, levels[index]!));
  }

  override opened(): void {
    super.opened();
    // The level number becomes a place in the list: level 7 stands at index 6. This holds while
    // the levels count up from 1 without gaps.
    this.parts.gCells.showIndex(this.pages.game.dungeons.current - 1);
  }

  private fillCell(cell: UIDungeon_CellSkin, row: SD_DungeonLv): void {
    const { dungeons } = this.pages.game;
    const { lvId } = row;
    // With 7 as the current level, 6 is teal with a check, 7 is gold with neither mark, and 8 is
    // grey with a lock and its boss as a silhouette.
    const isCleared = lvId < dungeons.current;
    const isLocked = lvId > dungeons.current;
    cell.plate.src = isCleared ? 'ui/cell-teal' : isLocked ? 'ui/cell-grey' : 'ui/cell-gold';
    cell.boss.src = `head/${dungeons.masterOf(row).skin}`;
    cell.boss.colour = isLocked ? SILHOUETTE : '#ffffff';
    cell.lLv.text = String(lvId);
    cell.imgClear.visible = isCleared;
    cell.imgLock.visible = isLocked;
    // Cleared levels stay enabled and can be chosen again.
    cell.cell.enabled = !isLocked;
    // All cells share the tap lock of the page, so two of them hit in the same moment choose one
    // level.
    this.BandTap(cell.cell, () => dungeons.choose(lvId));
  }
}
