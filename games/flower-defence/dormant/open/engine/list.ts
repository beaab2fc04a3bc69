import type { Def } from '../def';
import type { TouchNotice } from '../host';
import { ClipBox } from './clip-box';
import type { Node } from './node';
import { Sprite } from './sprite';

/** So far a finger pulls the list beyond its ends. */
const MAX_OFFSET = 50;
/** So far a flick carries it, in milliseconds at the finger's speed. */
const FLIGHT = 1200;

const clamp = (value: number, from: number, to: number): number => Math.max(from, Math.min(value, to));

/** Shows one entry. */
export interface Row<T> extends Node {
  dataSource: T;
}

/** Any number of entries on a few rows, which follow the finger, glide on, and are filled anew as they come round. */
export class List<T> extends Sprite {
  readonly repeatY = 5;
  dataSource: readonly T[] = [];
  /** From the top. */
  readonly cells: Row<T>[] = [];
  totalHeight = 0;
  /** The entry that the first row shows. */
  _startIndex = 0;

  /** Where the finger was at its last accepted move, and where and when it came down on the list. */
  private startY = 0;
  private startTop = 0;
  private startTime = 0;

  private readonly during = 40;
  private glide = 0;

  constructor(
    private readonly def: Def,
    width: number,
    height: number,
    readonly itemHeight: number,
    private readonly row: (width: number, height: number) => Row<T>,
  ) {
    super();
    this.size(width, height);
    def.host.onTouchStart(this.touchStart);
    def.host.onTouchMove(this.touchMove);
    def.host.onTouchEnd(this.touchEnd);
  }

  set array(entries: readonly T[]) {
    this.dataSource = entries;
    this.renderItems();
    this.setContentSize();
  }

  renderItems(): void {
    const { width, itemHeight, repeatY, dataSource } = this;
    for (const [position, entry] of dataSource.slice(0, repeatY + 1).entries()) {
      const row = this.row(width, itemHeight);
      row.pos(0, itemHeight * position);
      row.dataSource = entry;
      this.addChild(row);
      this.cells.push(row);
    }
    this.height = repeatY * itemHeight;
    this.totalHeight = dataSource.length * itemHeight;
  }

  setContentSize(): void {
    if (!(this.parent instanceof ClipBox)) return;
    this.parent.height = this.itemHeight * this.repeatY;
    this.parent.resetHeight();
  }

  /** Rows that have left at one end come back at the other. */
  updateItem(offset: number): void {
    const { cells, itemHeight, dataSource } = this;
    const first = clamp(Math.floor(-offset / itemHeight), 0, dataSource.length - cells.length);
    if (first === this._startIndex) return;
    for (; this._startIndex < first; this._startIndex++) cells.push(cells.shift()!);
    for (; this._startIndex > first; this._startIndex--) cells.unshift(cells.pop()!);
    for (const [position, cell] of cells.entries()) {
      cell.y = (first + position) * itemHeight;
      this.updateItemData(dataSource[first + position]!, position);
    }
  }

  updateItemData(entry: T, position: number): void {
    this.cells[position]!.dataSource = entry;
  }

  /** Whether this point of the screen lies on the list's window. */
  canDragable(x: number, y: number): boolean {
    const { SCALE } = this.def;
    const corner = this.localToGlobal(0, 0);
    const [right, down] = [x / SCALE - corner.x, y / SCALE - corner.y];
    return right >= 0 && right <= this.width && down >= 0 && down <= this.height;
  }

  cubicEaseOut(t: number, b: number, c: number, d: number): number {
    return c * ((t / d - 1) ** 3 + 1) + b;
  }

  override destroy(): void {
    super.destroy();
    this.stop();
    this.removeEvent();
  }

  removeEvent(): void {
    const { host } = this.def;
    host.offTouchStart(this.touchStart);
    host.offTouchMove(this.touchMove);
    host.offTouchEnd(this.touchEnd);
  }

  /** The offset at which the last entry stands at the lower edge. A short list stays at the top. */
  private get end(): number {
    return Math.min(0, this.height - this.totalHeight);
  }

  private readonly touchStart = ({ changedTouches: [touch], timeStamp }: TouchNotice): void => {
    this.stop();
    if (!touch) return;
    this.startY = touch.clientY;
    if (!this.canDragable(touch.clientX, touch.clientY)) return;
    this.startTop = touch.clientY;
    this.startTime = timeStamp;
  };

  private readonly touchMove = ({ changedTouches: [touch] }: TouchNotice): void => {
    this.stop();
    if (!touch || !this.canDragable(touch.clientX, touch.clientY)) return;
    const travel = touch.clientY - this.startY;
    if (travel < 0 && this.y < this.end - MAX_OFFSET) return;
    if (travel > 0 && this.y > MAX_OFFSET) return;
    this.startY = touch.clientY;
    this.scroll(this.y + travel);
  };

  /** Wherever the finger leaves the screen. */
  private readonly touchEnd = ({ changedTouches: [touch], timeStamp }: TouchNotice): void => {
    this.stop();
    if (!touch) return;
    const { end, y } = this;
    const ms = timeStamp - this.startTime;
    const isBeyond = y > 0 || y < end;
    const flight = isBeyond || ms <= 0 ? 0 : ((touch.clientY - this.startTop) / ms) * FLIGHT;
    this.startY = this.startTop = touch.clientY;
    this.glideBy(clamp(y + flight, end, 0) - y);
  };

  private glideBy(distance: number): void {
    const from = this.y;
    let k = 0;
    const step = (): void => {
      this.scroll(this.cubicEaseOut(k++, from, distance, this.during));
      if (k <= this.during) this.glide = this.def.host.requestAnimationFrame(step);
    };
    step();
  }

  private stop(): void {
    this.def.host.cancelAnimationFrame(this.glide);
  }

  private scroll(offset: number): void {
    this.y = offset;
    this.updateItem(offset);
  }
}
