import type { PageCalls } from '../shell/page-calls';

/** Progress of an achievement or a daily task. */
export interface ProgressRecord {
  id: number;
  finishNum: number;
  /** The goal is reached; the reward has been taken. */
  finish: boolean;
  got: boolean;
}

/** What prices, draws and goals must know of the player. */
export interface Owner {
  readonly stageId: number;
  readonly stageMode: number;
  readonly carMaxLvl: number;
  readonly watchAdCount: number;
  readonly shareCount: number;
  readonly killEnemyCount: number;
  readonly totalCheckInDays: number;
  readonly screens: Pick<PageCalls, 'main' | 'tip'>;
  getCurrCarMaxLvl(): number;
  GetCarHasBuyCount(gunId: number): number;
  hasPet(id: number): boolean;
  givePet(id: number): void;
  hasSkill(id: number): boolean;
  giveSkill(id: number): void;
  getSkillLvl(id: number): number;
  isStageUnlock(stage: number): boolean;
  getAchi(id: number): ProgressRecord | null;
  newAchi(id: number): ProgressRecord;
  saveAchi(): void;
  getTask(id: number): ProgressRecord | null;
  saveTask(): void;
}
