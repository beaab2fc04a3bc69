/*
 * Draws the player and the nearest neighbours in the ranking, slightly left of the centre and 3
 * units below the given top. A player without an entry gets an empty list, and then no panel is
 * made.
 */
import { Def } from '../../def';
import type { Friend } from '../../host';
import { Panel } from '../view';
import { showNeighbours } from './settled-list-view';

/** Where a player stands after a level. */
export class settledRank extends Panel {
  override render(friends: readonly Friend[]): void {
    const neighbours = this.around.utils.getRecordsListData(friends, Def.CLOUDKEY_BESTSCORE);
    if (neighbours.length) showNeighbours(this.around, neighbours, -20, this.top + 3);
  }
}
