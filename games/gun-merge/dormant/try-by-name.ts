import type { Tryout } from '../rules/try-offer';

/** An offer to try something, with its four entries side by side: type 1 a gun, 2 a hero, 0 nothing. */
export function named(tryouts: readonly Tryout[]): Record<string, number | boolean> {
  const offer: Record<string, number | boolean> = { show: tryouts.length > 0, curTryType: 0, curTryId: 0 };
  for (const number of [1, 2, 3, 4]) {
    const tryout = tryouts[number - 1];
    offer[`type_${number}`] = tryout ? (tryout.isGun ? 1 : 2) : 0;
    offer[`tryId_${number}`] = tryout?.id ?? 0;
  }
  return offer;
}

export const unnamed = (offer: Readonly<Record<string, unknown>>): Tryout[] =>
  [1, 2, 3, 4].map((number) => ({ isGun: offer[`type_${number}`] === 1, id: Number(offer[`tryId_${number}`]) }));
