/*
 * Keeps objects that were put back and hands them out again before making new ones. A shared base
 * holds one list for each key; one pool uses the class as key, the other a name.
 */
import { Dictionary } from './collections';

/** Told when it is taken into use again, and when it is put back. */
export class IPoolableObj {
  onPickUp(..._given: readonly unknown[]): void {}
  onPutDown(): void {}
}

type Poolable = Partial<IPoolableObj>;
type Kind<T> = new () => T;

class Pools<K> {
  private readonly lists = new Map<K, Poolable[]>();

  protected take(key: K, Type: Kind<Poolable> | undefined, given: readonly unknown[]): Poolable | undefined {
    // The item put back last goes out first. With an empty list and no Type the result is
    // undefined.
    const item = this.lists.get(key)?.pop() ?? (Type && new Type());
    // A newly made item is told too, so onPickUp can do the setup in both cases.
    item?.onPickUp?.(...given);
    return item;
  }

  protected put(key: K, item: Poolable): void {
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
  pickUp<T extends Poolable>(Type: Kind<T>, ...given: readonly unknown[]): T {
    return this.take(Type, Type, given) as T;
  }

  putDown(item: Poolable): void {
    // The key is the item's own class, so an instance of a subclass never lands in its parent's
    // list.
    this.put(item.constructor, item);
  }
}

/** The same by a name of their own. */
export class NamedObjectPool extends Pools<string> {
  /**
   * Remembers the name each item was picked up under, without keeping the item alive.
   */
  private readonly keys = new WeakMap<Poolable, string>();

  pickUp<T extends Poolable>(key: string, Type?: Kind<T>, ...given: readonly unknown[]): T | undefined {
    const item = this.take(key, Type, given) as T | undefined;
    if (item) this.keys.set(item, key);
    return item;
  }

  putDown(item: Poolable, key = this.keys.get(item)): void {
    // An item that was never picked up here and comes without a key is ignored.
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
