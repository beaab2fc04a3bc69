/** Values by name. */
export class Dictionary<T> {
  private readonly values = new Map<string, T>();
  /**
   * A second name for set, to be called on the object: taken off it, it loses its `this`.
   */
  readonly add = this.set;

  contains(id: string): boolean {
    return this.values.has(id);
  }

  get(id: string): T | undefined {
    return this.values.get(id);
  }

  set(id: string, value: T): void {
    this.values.set(id, value);
  }

  remove(id: string): void {
    this.values.delete(id);
  }

  reset(): void {
    this.values.clear();
  }

  get keys(): string[] {
    return [...this.values.keys()];
  }
}

/** Values by name whose places in the list stay as they are. A place that has become free is filled again. */
export class AccociatedArray<T> {
  /**
   * undefined marks a free place, so it can't serve as a value.
   */
  readonly arrar: (T | undefined)[] = [];
  private readonly places = new Map<string, number>();
  readonly add = this.set;

  /**
   * A known id keeps its place; a new one takes the first free place or the end. With a, b, c at
   * 0, 1, 2 and b removed, d gets 1 and c stays at 2.
   */
  set(id: string, value: T): number {
    const free = this.arrar.indexOf(undefined);
    const place = this.places.get(id) ?? (free < 0 ? this.arrar.length : free);
    this.places.set(id, place);
    this.arrar[place] = value;
    return place;
  }

  get(id: string): T | undefined {
    const place = this.places.get(id);
    return place === undefined ? undefined : this.arrar[place];
  }

  contains(id: string): boolean {
    return this.places.has(id);
  }

  remove(id: string): T | undefined {
    const value = this.get(id);
    const place = this.places.get(id);
    // Emptied and not cut out, or later values would move away from their places.
    if (place !== undefined) this.arrar[place] = undefined;
    this.places.delete(id);
    return value;
  }

  reset(): void {
    // Empties the same array, so whoever holds it sees it empty too.
    this.arrar.length = 0;
    this.places.clear();
  }
}

const OUT_OF_RANGE = 'IndexOutOfRangeException';

/** A row with two ends and room for so many. One that may grow doubles its room up to 512, then takes whole thousands. */
export class HandyArray<T> {
  private items: T[] = [];

  constructor(
    public capacity = 20,
    public IsAutoAdaptive = false,
  ) {}

  get length(): number {
    return this.items.length;
  }

  get freeCount(): number {
    return this.capacity - this.length;
  }

  /**
   * A full row that may not grow stays as it is and gives false.
   */
  push(item: T): boolean {
    return this.makeRoom() && this.items.push(item) > 0;
  }

  rPush(item: T): boolean {
    return this.makeRoom() && this.items.unshift(item) > 0;
  }

  pop(): T | undefined {
    return this.items.pop();
  }

  rPop(): T | undefined {
    return this.items.shift();
  }

  /** First in, first out. */
  readonly enqueue = this.push;
  readonly dequeue = this.rPop;
  readonly rEnqueue = this.rPush;
  readonly rDequeue = this.pop;

  get_at(offset: number): T {
    return this.items[this.check(offset)]!;
  }

  set_at(offset: number, item: T): void {
    this.items[this.check(offset)] = item;
  }

  /**
   * Counts from the back: with 5 items, offset 1 gives the one at index 3.
   */
  atOffsetR(offset: number): T {
    return this.items[this.length - 1 - this.check(offset)]!;
  }

  reset(): void {
    this.items = [];
  }

  clone(capacity: number): HandyArray<T> {
    // A capacity smaller than the number of items is raised to that number, so the copy holds them
    // all.
    const copy = new HandyArray<T>(Math.max(capacity, this.length), this.IsAutoAdaptive);
    copy.items = [...this.items];
    return copy;
  }

  private check(offset: number): number {
    if (offset < 0 || offset >= this.length) throw new RangeError(OUT_OF_RANGE);
    return offset;
  }

  private makeRoom(): boolean {
    if (this.freeCount > 0) return true;
    if (!this.IsAutoAdaptive) return false;
    // 20 goes to 40, 80, 160, 320, 640, then 1024, 2048 and on in steps of 1024.
    this.capacity = this.capacity <= 512 ? 2 * this.capacity : 1024 * (Math.floor(this.capacity / 1024) + 1);
    return true;
  }
}
