/*
 * Draws the player between two neighbours, a badge above them, and the share of friends left
 * behind. Everything hangs on the player's own entry: without it nothing is drawn.
 */
import { Def } from '../../def';
import type { Friend } from '../../host';
import { PANEL, showNeighbours } from '../settled/settled-list-view';
import { Panel, text } from '../view';
import { RecordsItem } from './records-item';

const BADGE = 204;

/** The player's badge, both neighbours, and how many friends were overtaken. */
export class RecordsRank extends Panel {
  override render(friends: readonly Friend[]): void {
    const { def, stage, utils } = this.around;
    const { top } = this;
    const neighbours = utils.getRecordsListData(friends, Def.CLOUDKEY_BESTSCORE);
    const mine = utils.getMyData(neighbours);
    if (!mine) return;
    showNeighbours(this.around, neighbours, 0, top);

    const badge = new RecordsItem(def, BADGE, BADGE).pos((stage.width - BADGE) / 2 + 20, top - BADGE - 20);
    badge.dataSource = mine;
    stage.addChild(badge);

    // The neighbours are three at most, so the full ranking is sorted again for its length.
    const { length } = utils.getSortedListData(friends, Def.CLOUDKEY_BESTSCORE);
    // The length counts the player too: first of three gives 2 / 3, shown as 66%, and a player
    // alone gets 0%. It can't be zero here, since the player's entry was found.
    const beaten = Math.floor(((length - mine.rank) / length) * 100);
    const looks = { fontSize: 28, bold: true, color: '#FFFFFF', align: 'center', valign: 'middle' } as const;
    text(def, stage, [stage.width / 2, top + PANEL.height - 40], { ...looks, text: `您已经超越${beaten}%的好友` });
  }
}
