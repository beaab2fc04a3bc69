import { Table } from './table';
import type { Layout } from './table-text';

/** Records whose values grow with the level that the player owns. The base copy keeps them as the file has them. */
export abstract class GrowingTable<R extends { currLevel: number }> extends Table<R> {
  readonly configBaseMap = new Map<number, R>();

  constructor(text: string, layout: Layout<R>) {
    super(text, layout);
    for (const [id, record] of this.configMap) this.configBaseMap.set(id, { ...record });
  }

  getBaseConfig(id: number): R | null {
    return this.configBaseMap.get(id) ?? null;
  }

  /** Brings the bonuses up to the current level. */
  CalUpgradeValues(id: number): void {
    const record = this.getConfig(id);
    const base = this.getBaseConfig(id);
    if (record && base && record.currLevel > 1) this.grow(record, base);
  }

  protected abstract grow(record: R, base: R): void;
}
