import type { PlayerData } from '../player/player-data';

/** Makes the checks that a start makes: the player stands where a reload would put him. */
export function settle(player: PlayerData): void {
  player.saveDoubleRemainTime();
  player.tables.skill.checkUnlockSkill();
  player.tables.pet.checkUnlockPet();
  player.tables.achievement.checkStageUnlock(false);
  player.tables.achievement.checkGunUnlock(false);
}
