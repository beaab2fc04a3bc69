import type { Engine } from '../engine';
import { type Built, build } from '../layout/build';
import type { Pattern } from '../layout/layout';
import { Scroll } from './scroll';

interface Row {
  readonly built: Built<Pattern>;
  index: number;
}

/** Many rows of one kind, of which only those in sight exist: one that leaves at one end comes back at the other. */
export class List extends Scroll {
  private rows: Row[] = [];
  private count = 0;
  /** Where each line of rows begins, and where the last one ends. */
  private tops: number[] = [0];
  private pitchOf: (index: number) => number = () => this.pitch;
  private make: () => Built<Pattern> = () => {
    throw new Error('A list shows nothing before it has rows');
  };
  private fillRow: (row: Row) => void = () => {};

  constructor(
    engine: Engine,
    private readonly pitch: number,
    private readonly columns = 1,
  ) {
    super(engine, 0);
    this.moved = () => this.seatAll();
  }

  override fit(wide: number, high: number): void {
    // In another width the rows stand elsewhere.
    if (wide !== this.wide) for (const row of this.rows) row.index = -1;
    super.fit(wide, high);
  }

  /**
   * Shows `count` rows of one layout or component. `fill` sets a row's parts; it is called each time the row takes
   * another index. Rows of different heights say how far the next one's top is, in place of the list's pitch.
   */
  show<P extends Pattern>(
    row: P,
    count: number,
    fill: (row: Built<P>, index: number) => void,
    pitchOf: (index: number) => number = () => this.pitch,
  ): void {
    for (const { built } of this.rows) built.root.destroy({ children: true });
    this.rows = [];
    this.make = () => build(this.engine, row);
    // Every row comes out of `make`, so it has the parts of this layout.
    this.fillRow = ({ built, index }) => fill(built as Built<P>, index);
    this.pitchOf = pitchOf;
    this.setCount(count);
  }

  /** Another number of rows of the same kind, or other heights; the place in the list stays where it can. */
  setCount(count: number): void {
    this.count = count;
    for (const row of this.rows) row.index = -1;
    this.tops = [0];
    for (let index = 0; index < count; index += this.columns) this.tops.push(this.tops.at(-1)! + this.pitchOf(index));
    this.contentLength = this.tops.at(-1)!;
  }

  /** Fills one row anew, or all that are in sight. */
  refresh(index?: number): void {
    for (const row of this.rows) if (row.index >= 0 && (index === undefined || row.index === index)) this.fillRow(row);
  }

  showIndex(index: number, ms = 0): void {
    const { top, high } = this.line(index);
    this.scrollTo(top + high / 2, ms);
  }

  /** The row that shows this index, if it is in sight. */
  rowAt(index: number): Built<Pattern> | null {
    return this.rows.find((row) => row.index === index)?.built ?? null;
  }

  /** How many rows exist, whatever the count. */
  get built(): number {
    return this.rows.length;
  }

  /** Where the line with this index lies. */
  private line(index: number): { top: number; high: number } {
    const at = Math.floor(index / this.columns);
    const top = this.tops[at] ?? this.contentLength;
    return { top, high: (this.tops[at + 1] ?? top) - top };
  }

  private seatAll(): void {
    if (this.high === 0) return;
    const bottom = this.offset + this.high;
    const first = Math.max(0, this.tops.findIndex((top) => top > this.offset) - 1) * this.columns;
    const end = this.tops.findIndex((top) => top >= bottom);
    const last = end < 0 ? this.count : Math.min(this.count, end * this.columns);
    const free = this.rows.filter(({ index }) => index < first || index >= last);
    const shown = new Set(this.rows.map(({ index }) => index));
    for (let index = first; index < last; index++) {
      if (!shown.has(index)) this.seat(free.pop() ?? this.add(), index);
    }
    for (const row of free) {
      row.index = -1;
      row.built.root.visible = false;
    }
  }

  private add(): Row {
    const row = { built: this.make(), index: -1 };
    this.content.addChild(row.built.root);
    this.rows.push(row);
    return row;
  }

  private seat(row: Row, index: number): void {
    const { root, size } = row.built;
    const { top, high } = this.line(index);
    row.index = index;
    root.visible = true;
    // The free room between two rows stays the same.
    root.fit(size.wide, size.high + high - this.pitch);
    root.position.set((this.wide / this.columns) * ((index % this.columns) + 0.5), top + high / 2);
    this.fillRow(row);
  }
}
