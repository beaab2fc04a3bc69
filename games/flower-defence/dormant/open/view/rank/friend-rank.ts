/*
 * Adds the player's own row beneath the ranking that the base class draws, and logs the friends it
 * was given.
 */
import { Def } from '../../def';
import type { ClipBox } from '../../engine/clip-box';
import type { Friend } from '../../host';
import type { RankEntry } from '../../utils';
import { Item } from './item';
import { RankPanel } from './rank-panel';

/** The ranking of friends. The player's own row stands below it. */
export class FriendRank extends RankPanel {
  override render(friends: readonly Friend[]): void {
    console.log('显示共享域', friends);
    super.render(friends);
  }

  protected showMine(entry: RankEntry, { x, y }: ClipBox): void {
    const { def, stage } = this.around;
    // Goes on the stage, not into the panel: it starts 20 units below the panel's lower edge,
    // where the panel would clip it.
    const row = new Item(def, Def.RANKPANEL_WIDTH, Def.RANKITEM_HEIGHT, true).pos(x, y + Def.RANKPANEL_HEIGHT + 20);
    row.dataSource = entry;
    stage.addChild(row);
  }
}
