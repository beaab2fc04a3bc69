/** Something that a pool lends out again and again. */
export abstract class GPoolItem {
  used = false;
  pool: GPool<this> | undefined;

  /** Each time it is handed out. */
  NewFromPool(): void {}

  Release2Pool(): void {
    this.pool?.ReleaseObject(this);
  }
}

/** Things of one kind. None is ever thrown away. */
export class GPool<T extends GPoolItem> {
  readonly objs: T[] = [];

  /** The last one to come goes first. */
  GetObject(): T | undefined {
    const { objs } = this;
    for (let at = objs.length - 1; at >= 0; at--) {
      const item = objs[at]!;
      if (item.used) continue;
      item.used = true;
      item.NewFromPool();
      return item;
    }
    return undefined;
  }

  AddObject(item: T): T {
    item.pool = this as GPool<GPoolItem> as typeof item.pool;
    item.used = true;
    item.NewFromPool();
    this.objs.push(item);
    return item;
  }

  ReleaseObject(item: GPoolItem): void {
    item.used = false;
  }

  /** One that is free, or else a new one. */
  take(make: () => T): T {
    return this.GetObject() ?? this.AddObject(make());
  }
}
