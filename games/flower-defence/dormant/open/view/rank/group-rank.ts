import { Def } from '../../def';
import type { ClipBox } from '../../engine/clip-box';
import type { RankEntry } from '../../utils';
import { Item } from './item';
import { RankPanel } from './rank-panel';

/** The same ranking. The player's own row lies over its lower edge. */
export class GroupRank extends RankPanel {
  protected showMine(entry: RankEntry, panel: ClipBox): void {
    const { RANKITEM_HEIGHT, RANKPANEL_HEIGHT, RANKPANEL_WIDTH } = Def;
    const row = new Item(this.around.def, RANKPANEL_WIDTH, RANKITEM_HEIGHT).pos(0, RANKPANEL_HEIGHT - RANKITEM_HEIGHT);
    row.dataSource = entry;
    panel.addChild(row);
  }
}
