import { Def } from '../../def';
import { ClipBox } from '../../engine/clip-box';
import type { Friend } from '../../host';
import { SettledListView } from '../settled/settled-list-view';
import { text, View } from '../view';
import { RecordsItem } from './records-item';

const PANEL = { width: 540, height: 300 } as const;
const BADGE = 204;

/** The player's badge, both neighbours, and how many friends were overtaken. */
export class RecordsRank extends View {
  show(top: number): void {
    this.top = top;
    this.load();
  }

  override render(friends: readonly Friend[]): void {
    const { def, stage, utils } = this.around;
    const { top } = this;
    const neighbours = utils.getRecordsListData(friends, Def.CLOUDKEY_BESTSCORE);
    const mine = utils.getMyData(neighbours);
    if (!mine) return;
    const panel = new ClipBox(PANEL.width, PANEL.height).pos((Def.STAGEWIDTH - PANEL.width) / 2, top);
    const list = new SettledListView(def, 350, 220);
    list.array = neighbours;
    panel.addChild(list);
    stage.addChild(panel);

    const badge = new RecordsItem(def, BADGE, BADGE).pos((stage.width - BADGE) / 2 + 20, top - BADGE - 20);
    badge.dataSource = mine;
    stage.addChild(badge);

    const { length } = utils.getSortedListData(friends, Def.CLOUDKEY_BESTSCORE);
    const beaten = Math.floor(((length - mine.rank) / length) * 100);
    const looks = { fontSize: 28, bold: true, color: '#FFFFFF', align: 'center', valign: 'middle' } as const;
    text(def, stage, [stage.width / 2, top + PANEL.height - 40], { ...looks, text: `您已经超越${beaten}%的好友` });
  }
}
