/*
 * Computes the packets for the levels, the shop's ledger and the sums for withdrawal. Each ledger
 * row follows from its day alone, so no running total is kept. The table check compares the
 * packets' total, so a changed slope must keep it.
 */
import type { MoneyRow, RedRow, WithdrawRow } from '../../../games/flower-defence/tables/rows';
import { levels, sloping, twoDigits } from './columns';

/** In yuan. */
const packetOf = sloping(
  [6.66, 3.5, 2.3, 2, 2.1, 1.5, 2, 2.1, 2, 1.8],
  [20, 1.304, 0.7],
  [99, 0.5, 0.19],
  [110, 0.15, 0.1],
  [149, 0.05, 0.01],
  [150, 0.02, 0.02],
);

/** All 150 packets together hold 65.82 yuan. */
export const levelPackets: readonly MoneyRow[] = levels(150).map((Level) => ({ Level, Moneynum: packetOf(Level) }));

/**
 * Day 1 gives 449.45 and day 290 gives 487.02. The ledger's first day uses itself as its
 * yesterday.
 */
const redOf = (day: number): number => twoDigits(449.45 + 0.13 * (day - 1));

/** The ledger of the flower shop, day by day. */
export const ledger: readonly RedRow[] = levels(290).map((id) => ({
  id,
  red: redOf(id),
  today_Plants: 4000 + 11 * id,
  total_Plants: 4000 * id + 11 * ((id * (id + 1)) / 2),
  today_no: 180 + id,
  total_income: twoDigits(redOf(id) * (180 + id)),
  yesterday_income: redOf(Math.max(1, id - 1)),
}));

export const withdraw: readonly WithdrawRow[] = [3, 5, 15, 500, 10000, 15000, 20000].map((Withdrawnum, index) => ({
  ID: index + 1,
  Withdrawnum,
  Count: 1,
}));
