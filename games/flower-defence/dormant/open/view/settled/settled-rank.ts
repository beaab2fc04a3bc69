import { Def } from '../../def';
import { ClipBox } from '../../engine/clip-box';
import type { Friend } from '../../host';
import { View } from '../view';
import { SettledListView } from './settled-list-view';

const PANEL = { width: 540, height: 300 } as const;

/** Where a player stands after a level. */
export class settledRank extends View {
  show(top: number): void {
    this.top = top;
    this.load();
  }

  override render(friends: readonly Friend[]): void {
    const { def, stage, utils } = this.around;
    const neighbours = utils.getRecordsListData(friends, Def.CLOUDKEY_BESTSCORE);
    if (!neighbours.length) return;
    const panel = new ClipBox(PANEL.width, PANEL.height).pos((Def.STAGEWIDTH - PANEL.width) / 2 - 20, this.top + 3);
    const list = new SettledListView(def, 350, 220);
    list.array = neighbours;
    panel.addChild(list);
    stage.addChild(panel);
  }
}
