/** The kinds of obstacles: 0 single block, 1 gate, 2 edge column, 3 slider, 4 sliding pair, 5 low roof, 6 high roof,
 * 7 double wall, 8 gap wall. */
export type PatternType = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8;

export interface LevelRow {
  readonly id: number;
  /** The scores for which the row holds, both included. */
  readonly start: number;
  readonly end: number;
  /** One of these is drawn for each group of obstacles; what stands here twice comes twice as often. */
  readonly block: readonly PatternType[];
  /** From one row of obstacles to the next. */
  readonly space: number;
}

export const normalLv: readonly LevelRow[] = [
  { id: 1, start: 0, end: 40, block: [0, 1, 2], space: 15 },
  { id: 2, start: 41, end: 80, block: [0, 1, 2, 3], space: 13 },
  { id: 3, start: 81, end: 120, block: [0, 1, 2, 3, 4], space: 12 },
  { id: 4, start: 121, end: 160, block: [0, 1, 2, 3, 4, 5, 6, 7, 8], space: 10 },
];

export const diamondLv: readonly LevelRow[] = [
  { id: 1, start: 0, end: 10, block: [0, 7], space: 15 },
  { id: 2, start: 11, end: 30, block: [1, 2, 3, 3], space: 13 },
  { id: 3, start: 31, end: 50, block: [0, 1, 2, 3, 4, 5, 6, 7, 8], space: 12 },
  { id: 4, start: 51, end: 70, block: [3, 4, 5, 6, 7, 8], space: 10 },
  { id: 5, start: 71, end: 100, block: [1, 2, 3, 3, 3, 4, 5, 6], space: 9 },
  { id: 6, start: 101, end: 130, block: [1, 2, 3, 4, 4, 5, 6, 7], space: 9 },
  { id: 7, start: 131, end: 160, block: [3, 3, 4, 4, 5, 6, 7, 8], space: 8 },
  { id: 8, start: 161, end: 200, block: [3, 4, 4, 4, 5, 6, 7], space: 8 },
  { id: 9, start: 201, end: 250, block: [3, 3, 3, 4, 4, 4, 4, 5, 6, 7, 8], space: 7 },
];
