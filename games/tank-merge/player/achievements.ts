import type { MainData } from './main-data';

const TAKEN = -1;

/** A new plant counts for every achievement that asks for its level and was not paid yet. */
export function countTank(
  data: Pick<MainData, 'allSeeds' | 'GetCustomData' | 'AddCustomDataValue'>,
  level: number,
): void {
  for (const { id, count2 } of Object.values(data.allSeeds.achieve)) {
    const key = `Achieve${id}`;
    if (count2 === level && data.GetCustomData(key) !== TAKEN) data.AddCustomDataValue(key, 1);
  }
}
