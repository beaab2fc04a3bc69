// Numbers that stand for kinds. Those below no code needs.

export { EBuffType, EEnemyState, EnumHitType } from '../../rules/enemy';
export { EEnemyType } from '../../rules/enemy-mgr';
export { EnumPlantState } from '../../rules/plant';
export { EnumPot } from '../../rules/pot';
export { EGardenItemType } from '../garden/garden-mgr';
export { EnumPlantGardenState } from '../garden/garden-plant';
export { EPotDropType } from '../garden/pot-drop';
export { EOrderType } from '../pages/room-window';
export { EDataType } from '../player/data-mgr';

/** Cells of a map made of squares. */
export const EnumMapGrid = {
  Start: 0,
  Block: 1,
  Tower: 2,
  Wall1: 3,
  Wall2: 4,
  Road1: 5,
  Road2: 6,
  Road3: 7,
  HasTower: 8,
  End: 100,
} as const;
/**
 * Type and value share a name, so one import serves both. The type allows just the numbers listed,
 * so 9 is refused and 100 accepted.
 */
export type EnumMapGrid = (typeof EnumMapGrid)[keyof typeof EnumMapGrid];

/**
 * A smaller number means a higher level, apart from Invalid. High is 0 and therefore falsy, so
 * compare with the member and don't test for truth.
 */
export const EOpenLevel = { Invalid: -1, High: 0, Middle: 1, Low: 2 } as const;
/**
 * The text for speedUp is all lower case, so key and value can't be swapped.
 */
export const EItemType = { coin: 'coin', gem: 'gem', plant: 'plant', speedUp: 'speedup', drone: 'drone' } as const;
