/*
 * Tells which enemies the demonstration may send at a stage. stageKey chooses both the table and
 * the row, so these tables need a row for each key that it can return: 0 to 5 for bosses, 0 to 22
 * for normal stages.
 */
import { stageKey } from './stage-rules';

/** Enemies of the demonstration, by the rule of the player's stage. */
const bossIds: Record<number, readonly number[]> = {
  0: [16, 19, 5],
  1: [16, 13, 3],
  2: [16, 22, 3],
  3: [16, 1, 3],
  4: [16, 19, 5],
  5: [16, 13, 3],
};

const normalIds: Record<number, readonly number[]> = {
  0: [16, 12, 25, 17, 3],
  1: [22],
  2: [22, 13],
  3: [16, 22, 17],
  4: [22, 14],
  5: [16, 22, 3],
  6: [16, 13, 19, 17],
  7: [16, 19, 18],
  8: [16, 13, 18, 3],
  9: [1, 5, 17, 22],
  10: [16, 3, 2, 5],
  11: [16, 18, 15, 18],
  12: [18, 17, 1],
  13: [16, 3, 22],
  14: [15, 3, 12],
  15: [19, 17, 1],
  16: [12, 6, 5],
  17: [16, 24, 22],
  18: [16, 12, 3],
  19: [16, 18, 19],
  20: [3, 15, 5],
  21: [25, 2, 1],
  22: [21, 22, 14],
};

export function demoEnemyIds(stage: number, isBossMode: boolean): readonly number[] {
  // Stage 25 outside boss mode gives key 25 % 23 = 2, hence enemies 22 and 13.
  const { isBoss, key } = stageKey(stage, isBossMode);
  return (isBoss ? bossIds : normalIds)[key]!;
}
