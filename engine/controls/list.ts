import type { Engine } from '../engine';
import { type Built, build } from '../layout/build';
import type { Layout } from '../layout/layout';
import { Scroll } from './scroll';

interface Row {
  readonly built: Built<Layout>;
  index: number;
}

/** Many equal rows, of which only those in sight exist: a row that leaves at one end comes back at the other. */
export class List extends Scroll {
  private rows: Row[] = [];
  private count = 0;
  private make: () => Built<Layout> = () => {
    throw new Error('A list shows nothing before it has rows');
  };
  private fillRow: (row: Row) => void = () => {};

  constructor(
    engine: Engine,
    private readonly pitch: number,
    private readonly columns = 1,
  ) {
    super(engine, 0);
    this.moved = () => this.arrange();
  }

  override fit(wide: number, high: number): void {
    // In another width the rows stand elsewhere.
    if (wide !== this.wide) for (const row of this.rows) row.index = -1;
    super.fit(wide, high);
  }

  /** Shows `count` rows of one layout. `fill` sets a row's parts; it is called each time the row takes another index. */
  show<L extends Layout>(row: L, count: number, fill: (row: Built<L>, index: number) => void): void {
    for (const { built } of this.rows) built.root.destroy({ children: true });
    this.rows = [];
    this.make = () => build(this.engine, row);
    // Every row comes out of `make`, so it has the parts of this layout.
    this.fillRow = ({ built, index }) => fill(built as Built<L>, index);
    this.setCount(count);
  }

  /** Another number of rows of the same kind; the place in the list stays where it can. */
  setCount(count: number): void {
    this.count = count;
    for (const row of this.rows) row.index = -1;
    this.contentLength = Math.ceil(count / this.columns) * this.pitch;
  }

  /** Fills one row anew, or all that are in sight. */
  refresh(index?: number): void {
    for (const row of this.rows) if (row.index >= 0 && (index === undefined || row.index === index)) this.fillRow(row);
  }

  showIndex(index: number, ms = 0): void {
    this.scrollTo((Math.floor(index / this.columns) + 0.5) * this.pitch, ms);
  }

  /** The row that shows this index, if it is in sight. */
  rowAt(index: number): Built<Layout> | null {
    return this.rows.find((row) => row.index === index)?.built ?? null;
  }

  /** How many rows exist, whatever the count. */
  get built(): number {
    return this.rows.length;
  }

  private arrange(): void {
    if (this.high === 0) return;
    const first = Math.max(0, Math.floor(this.offset / this.pitch)) * this.columns;
    const last = Math.min(this.count, Math.ceil((this.offset + this.high) / this.pitch) * this.columns);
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
    const { root, layout } = row.built;
    const [wide, high] = layout.size;
    const cell = this.wide / this.columns;
    row.index = index;
    root.visible = true;
    root.fit(wide, high);
    root.position.set(
      cell * ((index % this.columns) + 0.5),
      this.pitch * Math.floor(index / this.columns) + this.pitch / 2,
    );
    this.fillRow(row);
  }
}
