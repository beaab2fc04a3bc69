/*
 * Fetches the friends whom the host suggests and lists them, one invitation row for each entry the
 * list shows. It asks for other data than the rankings do, so it calls loadGuessData itself
 * instead of load. An empty answer, or one that comes after a closing, draws nothing.
 */
import { Def } from '../../def';
import { ClipBox } from '../../engine/clip-box';
import type { PotentialFriend } from '../../host';
import { ListView } from '../list-view';
import { View } from '../view';
import { FriendItem } from './friend-item';

const { RANKPANEL_WIDTH, STAGEWIDTH } = Def;
const PANEL_HEIGHT = 855;
/**
 * Holds 785 / 175, so four whole rows and nearly half of a fifth.
 */
const LIST_HEIGHT = 785;
const ITEM_HEIGHT = 175;

/** Friends whom the player may invite. */
export class InviteFriends extends View {
  show(top: number): void {
    this.top = top;
    this.around.utils.loadGuessData(this.ifStillOpen((friends) => this.renderGuesses(friends)));
  }

  private renderGuesses(friends: readonly PotentialFriend[]): void {
    const { def, stage } = this.around;
    const panel = new ClipBox(RANKPANEL_WIDTH, PANEL_HEIGHT).pos((STAGEWIDTH - RANKPANEL_WIDTH) / 2, this.top);
    const row = (width: number, height: number) => new FriendItem(def, width, height);
    const list = new ListView<PotentialFriend>(def, RANKPANEL_WIDTH, LIST_HEIGHT, ITEM_HEIGHT, row);
    stage.addChild(panel);
    panel.addChild(list);
    list.array = friends;
  }
}
