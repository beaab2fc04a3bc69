import type { CardBuffType } from '../../player/buffs';

/** An improvement, as a share. */
export interface BuffEntry {
  readonly key: CardBuffType;
  value: number;
}

/** Those of one kind added up, in the order in which the kinds first come. */
export function addUp(buffs: readonly BuffEntry[]): BuffEntry[] {
  const sums: BuffEntry[] = [];
  for (const { key, value } of buffs) {
    const known = sums.find((sum) => sum.key === key);
    if (known) known.value += value;
    else sums.push({ key, value });
  }
  return sums;
}

export const shareOf = (buffs: readonly BuffEntry[], type: CardBuffType): number =>
  buffs.find(({ key }) => key === type)?.value ?? 0;
