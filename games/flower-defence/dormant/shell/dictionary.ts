/** A table of values by their keys. */
export class Dictionary<K, V> {
  private readonly table = new Map<K, V>();

  getValue(key: K): V | undefined {
    return this.table.get(key);
  }

  setValue(key: K, value: V): void {
    this.table.set(key, value);
  }

  get values(): V[] {
    return [...this.table.values()];
  }
}
