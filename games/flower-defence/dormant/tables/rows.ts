// Sheets that the game knows and that never come.

export interface GardenDropRow {
  readonly ID: number;
  readonly UnlockLevel: number;
  readonly KillCount?: number;
  readonly DiceTime: number;
  readonly Probability: number;
  readonly LeastDrop: number;
  /**
   * The function numbered stops at the first gap: with Weight1, Weight2 and Weight4 it finds two.
   */
  readonly [numbered: `Weight${number}` | `value${number}`]: number;
}

export interface GardenLevelRow {
  readonly Level: number;
  readonly EXP: number;
  /**
   * Equal numbers belong together: Rate1 is the size of Buff1. Level 3 has two such pairs.
   */
  readonly [numbered: `Buff${number}` | `Rate${number}`]: number;
}

export interface InvestRow {
  readonly ID: number;
  readonly Name: string;
  readonly Icon: string;
  readonly Description: string;
  /**
   * What comes back for the 20 gems put in, such as 24 after 30 minutes.
   */
  readonly Gem: number;
  /** Minutes. */
  readonly Time: number;
  readonly Count: number;
}

export interface PlantsBookRow {
  readonly ID: number;
  readonly Name: string;
  /**
   * Which cards make up the set, such as 2, 1 and 5.
   */
  readonly PlantsLevel: readonly number[];
  readonly Buff: number;
  readonly Multiple: number;
  readonly Gem: number;
}

export interface PlantsCardBuffRow {
  readonly ID: number;
  /**
   * Holds %s where the amount goes.
   */
  readonly Describe: string;
}

/** Never read. */
export interface UnusedRow {
  readonly ID: number;
}
