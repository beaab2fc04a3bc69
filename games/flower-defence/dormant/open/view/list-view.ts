/*
 * Wraps a list in a clipping box of the same size, so that rows outside the window are cut off.
 * Entries set here go straight to the inner list, which gets its rows from the given factory.
 */
import type { Def } from '../def';
import { ClipBox } from '../engine/clip-box';
import { List, type Row } from '../engine/list';
import { Sprite } from '../engine/sprite';

/** A list in its window. */
export class ListView<T> extends Sprite {
  readonly list: List<T>;

  constructor(
    def: Def,
    width: number,
    height: number,
    itemHeight: number,
    row: (width: number, height: number) => Row<T>,
  ) {
    super();
    this.size(width, height);
    const box = new ClipBox(width, height);
    this.list = new List(def, width, height, itemHeight, row);
    this.addChild(box);
    box.addChild(this.list);
  }

  set array(entries: readonly T[]) {
    this.list.array = entries;
  }
}
