/*
 * Spreads groups of ids that share a currency and a param into one flat table of trails.
 */
import { EnumCurrency } from '../shell/enums';

export interface TrailRow {
  readonly id: number;
  readonly currency: EnumCurrency;
  /** Videos or diamonds, as the currency says. */
  readonly param: number;
}

const trails = (ids: readonly number[], currency: EnumCurrency, param: number): TrailRow[] =>
  ids.map((id) => ({ id, currency, param }));

/**
 * Ids must stay unique: a lookup by id returns the first match.
 */
export const trailSkin: readonly TrailRow[] = [
  ...trails([0], EnumCurrency.Default, 0),
  ...trails([1, 2, 3, 4, 5, 6, 7, 8, 9, 10], EnumCurrency.Video, 3),
  ...trails([11, 12, 13, 14, 15, 16, 17], EnumCurrency.Diamonds, 1000),
];
