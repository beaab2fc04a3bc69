import type { GunConfig } from './gun-config';
import type { UpgradePrice } from './records';
import { type Around, LiveTable } from './table';
import type { Layout } from './table-text';
import { getUpgradePrice, type PriceFactors } from './upgrade-price';

/** Records whose values grow with the level that the player owns. The base copy keeps them as the file has them. */
export abstract class GrowingTable<R extends { currLevel: number }> extends LiveTable<R> {
  readonly configBaseMap = new Map([...this.configMap].map(([id, record]) => [id, { ...record }]));
  protected abstract readonly factors: PriceFactors;

  constructor(
    text: string,
    layout: Layout<R>,
    around: Around,
    private readonly guns: GunConfig,
  ) {
    super(text, layout, around);
  }

  getBaseConfig(id: number): R | null {
    return this.configBaseMap.get(id) ?? null;
  }

  getUpgradePrice(id: number, level: number): UpgradePrice {
    return getUpgradePrice(this.guns, this.factors, id, level);
  }

  /** Brings the bonuses up to the current level. */
  CalUpgradeValues(id: number): void {
    const record = this.getConfig(id);
    const base = this.getBaseConfig(id);
    if (record && base && record.currLevel > 1) this.grow(record, base);
  }

  protected abstract grow(record: R, base: R): void;
}
