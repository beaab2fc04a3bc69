/*
 * Draws a small panel with the highest-ranked friend above the player's level, and the number of
 * levels between the two. The level and the height must be stored before the load starts, because
 * the drawing method reads both when the friends arrive, perhaps much later.
 */
import { Def } from '../def';
import { Sprite } from '../engine/sprite';
import type { Friend } from '../host';
import { levelOf } from '../utils';
import { picture, text, View } from './view';

/** The friend whom the player may overtake next. */
export class Beyond extends View {
  private value = 0;

  show(value: number, top: number): void {
    this.value = value;
    this.top = top;
    this.load();
  }

  override render(friends: readonly Friend[]): void {
    const { def, stage, utils } = this.around;
    const friend = utils.getBeyondData(this.value, utils.getSortedListData(friends, Def.CLOUDKEY_BESTSCORE));
    // No friend stands higher, so no panel appears.
    if (!friend) return;
    const panel = new Sprite().size(240, 83).pos(70, this.top);
    const looks = { fontSize: 25, color: '#552e14' } as const;
    picture(def, panel, [8, 8], [64, 64], friend.src);
    // At level 12, with the best friend at 20, this reads 还差8关. The difference is at least 1, as
    // getBeyondData passes over equal levels.
    text(def, panel, [75, 10], { ...looks, text: `还差${levelOf(friend) - this.value}关` });
    text(def, panel, [75, 45], { ...looks, text: '超越TA' });
    stage.addChild(panel);
  }
}
