import { Dictionary } from './collections';

/** Told when it is taken into use again, and when it is put back. */
export interface IPoolableObj {
  onPickUp?(...given: readonly unknown[]): void;
  onPutDown?(): void;
}

type Kind<T> = new () => T;

class Pools<K> {
  private readonly lists = new Map<K, IPoolableObj[]>();

  protected take(key: K, Type: Kind<IPoolableObj> | undefined, given: readonly unknown[]): IPoolableObj | undefined {
    const item = this.lists.get(key)?.pop() ?? (Type && new Type());
    item?.onPickUp?.(...given);
    return item;
  }

  protected put(key: K, item: IPoolableObj): void {
    item.onPutDown?.();
    this.lists.set(key, [...(this.lists.get(key) ?? []), item]);
  }

  protected count(key: K): number {
    return this.lists.get(key)?.length ?? 0;
  }

  clear(): void {
    this.lists.clear();
  }
}

/** Things that are used again, by their class. */
export class ObjectPool extends Pools<unknown> {
  pickUp<T extends IPoolableObj>(Type: Kind<T>, ...given: readonly unknown[]): T {
    return this.take(Type, Type, given) as T;
  }

  putDown(item: IPoolableObj): void {
    this.put(item.constructor, item);
  }
}

/** The same by a name of their own. */
export class NamedObjectPool extends Pools<string> {
  private readonly keys = new WeakMap<IPoolableObj, string>();

  pickUp<T extends IPoolableObj>(key: string, Type?: Kind<T>, ...given: readonly unknown[]): T | undefined {
    const item = this.take(key, Type, given) as T | undefined;
    if (item) this.keys.set(item, key);
    return item;
  }

  putDown(item: IPoolableObj, key = this.keys.get(item)): void {
    if (key !== undefined) this.put(key, item);
  }

  getCount(key: string): number {
    return this.count(key);
  }
}

export class NamedCache<T> extends Dictionary<T> {
  readonly getObj = this.get;
  readonly cacheObj = this.set;
}
