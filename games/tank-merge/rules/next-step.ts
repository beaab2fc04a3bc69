import { FIRING, PLACES } from '../tables/places';
import type { GBattle } from './g-battle';

/** What a newcomer may do next: buy a plant, or carry one from place to place. */
export type NextStep = 'buy' | { readonly from: number; readonly to: number };

const SLOTS = Array.from({ length: PLACES }, (_, slot) => slot);

/** First a plant has to shoot, then two equal ones merge, then better ones take the places of worse ones. */
export function nextStep(battle: GBattle, canBuy: boolean): NextStep | undefined {
  const level = (slot: number): number => battle.tanks[slot]?.lv ?? 0;
  const bench = SLOTS.filter((slot) => slot >= FIRING && level(slot) > 0).sort((a, b) => level(b) - level(a));
  const [weakest] = SLOTS.filter((slot) => slot < FIRING && !battle.boxes.boxList.has(slot)).sort(
    (a, b) => level(a) - level(b),
  );
  const best = bench[0];
  const canImprove = best !== undefined && weakest !== undefined && level(best) > level(weakest);
  if (canImprove && level(weakest) === 0) return { from: best, to: weakest };
  for (const from of bench) {
    const to = SLOTS.find((slot) => slot < from && level(slot) === level(from));
    if (to !== undefined) return { from, to };
  }
  if (canImprove) return { from: best, to: weakest };
  return canBuy && battle.GetEmptySlotIdx(FIRING) >= 0 ? 'buy' : undefined;
}
