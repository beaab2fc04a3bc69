/*
 * Keeps the player's lifetime counts of videos, shares and kills, and passes each change on to
 * achievements and daily tasks. A count is raised and saved before anybody is told, so that
 * listeners read the new number.
 */
import type { Fought } from '../shell/reward';
import { DAILY_TASK } from '../tables/daily-task-config';
import type { PlayerData } from './player-data';

/** Rewarded videos watched to the end. */
export function addWatchAdCount(this: PlayerData, count = 1): void {
  this.watchAdCount += count;
  this.saved.write('watchAdCount', this.watchAdCount);
  tellWatchedOrShared(this);
}

export function addShareCount(this: PlayerData, count = 1): void {
  this.shareCount += count;
  this.saved.write('shareCount', this.shareCount);
  tellWatchedOrShared(this);
}

/**
 * Videos and shares both end here, so a share also checks the daily task for watching. The check
 * runs once per call, whatever `count` was: adding 3 videos raises the counter by 3 but checks the
 * task once.
 */
function tellWatchedOrShared({ tables, screens, onWatchedOrShared }: PlayerData): void {
  for (const pet of tables.pet.checkUnlockPet()) screens.main.showPetUnlockTipDialog(pet.id);
  for (const listener of onWatchedOrShared) listener();
  tables.achievement.checkWatchAdCnt();
  tables.dailyTask.checkTask(DAILY_TASK.watch);
}

export function addKillEnemyCount(this: PlayerData, count: number): void {
  // Zero or negative kills leave both the counter and the save untouched.
  if (count <= 0) return;
  this.killEnemyCount += count;
  this.saved.write('killEnemyCount', this.killEnemyCount);
}

/** What a battle adds to the player's counters, won or lost. Its messages wait until the reward has been taken. */
export function countBattle(this: PlayerData, { kills, isOver }: Fought): void {
  const { achievement, dailyTask } = this.tables;
  // The kills are added before the achievements are checked, so that this battle's kills are
  // already in the counter.
  this.addKillEnemyCount(kills);
  achievement.checkStageUnlock(false);
  achievement.checkKillEnemyCnt(false);
  if (isOver) dailyTask.checkTask(DAILY_TASK.battle);
}
