import type { Box, Natural, Size } from '../layout/place';
import { Area } from './area';

/** Puts its kids in a row or a column and is as large as they are. What is hidden takes no room. */
export class Stack extends Area {
  constructor(
    private readonly isRow: boolean,
    private readonly gap = 0,
  ) {
    super();
  }

  override get natural(): Natural {
    const sizes = this.shown.map(({ node, box }) => sizeOf(node, box));
    const wide = sizes.map((size) => size.wide);
    const high = sizes.map((size) => size.high);
    return this.isRow
      ? { wide: this.inLine(wide), high: Math.max(0, ...high) }
      : { wide: Math.max(0, ...wide), high: this.inLine(high) };
  }

  override lay(node: Area, box?: Box, below?: number): void {
    const regroup = (): void => this.regroup();
    node.outgrown = regroup;
    node.on('visibleChanged', regroup);
    super.lay(node, box, below);
    this.regroup();
  }

  /** In the middle of whatever room it has. */
  protected override arrange(): void {
    const { wide, high } = this.extent;
    let at = (this.isRow ? this.wide - wide : this.high - high) / 2;
    for (const { node, box } of this.shown) {
      const size = sizeOf(node, box);
      if (this.isRow) node.parent!.position.set(at, (this.high - size.high) / 2);
      else node.parent!.position.set((this.wide - size.wide) / 2, at);
      node.fit(size.wide, size.high);
      at += (this.isRow ? size.wide : size.high) + this.gap;
    }
  }

  private get shown() {
    return this.laid.filter(({ node }) => node.visible && !node.destroyed);
  }

  private inLine(lengths: readonly number[]): number {
    return lengths.reduce((sum, length) => sum + length, this.gap * Math.max(0, lengths.length - 1));
  }

  /** Its own place depends on its size, and so may others. */
  private regroup(): void {
    this.moveTo();
    this.outgrown?.();
  }
}

/** A text that breaks has its height from its width. */
function sizeOf(node: Area, { w, h }: Box): Size {
  if (w !== undefined && w !== node.wide) node.fit(w, node.high);
  const { wide, high } = node.extent;
  return { wide: w ?? wide, high: h ?? high };
}
