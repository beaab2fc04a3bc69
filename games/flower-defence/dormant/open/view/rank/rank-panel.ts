/*
 * Sorts the friends, draws them as a scrolling list in a clipped, centred panel, and then lets the
 * subclass place the player's own row. Subclasses decide where that row goes, and may add it to
 * the panel or to the stage.
 */
import { Def } from '../../def';
import { ClipBox } from '../../engine/clip-box';
import type { Friend } from '../../host';
import type { RankEntry } from '../../utils';
import { ListView } from '../list-view';
import { Panel } from '../view';
import { Item } from './item';

const { RANKPANEL_WIDTH, RANKPANEL_HEIGHT, RANKLIST_HEIGHT, RANKITEM_HEIGHT, STAGEWIDTH } = Def;

/** All friends in a panel, and the player once more. */
export abstract class RankPanel extends Panel {
  override render(friends: readonly Friend[]): void {
    const { def, stage, utils } = this.around;
    const entries = utils.getSortedListData(friends, Def.CLOUDKEY_BESTSCORE);
    const panel = new ClipBox(RANKPANEL_WIDTH, RANKPANEL_HEIGHT).pos((STAGEWIDTH - RANKPANEL_WIDTH) / 2, this.top);
    stage.addChild(panel);
    const row = (width: number, height: number) => new Item(def, width, height);
    const list = new ListView<RankEntry>(def, RANKPANEL_WIDTH, RANKLIST_HEIGHT, RANKITEM_HEIGHT, row);
    panel.addChild(list);
    list.array = entries;
    // The player's entry stays in the list as well, so it is drawn twice. Without an entry for the
    // player there is no extra row.
    const mine = utils.getMyData(entries);
    // Comes after the list was added, because GroupRank puts its row into the same panel and it
    // has to lie on top.
    if (mine) this.showMine(mine, panel);
  }

  protected abstract showMine(entry: RankEntry, panel: ClipBox): void;
}
