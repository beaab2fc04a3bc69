/*
 * Builds the player's state from the save, in an order that matters: plain numbers and the stage
 * come first, then the park and the owned lists that check themselves against them, then what is
 * worked out from all of these. Stored ids that the tables don't know give way to defaults, so
 * later code finds a usable gun, hero and stage. Gifts and unlock checks come last.
 */
import { getTimestamp } from '../shell/days';
import { loadBuyCounts, loadPark } from './load-park';
import type { PlayerData } from './player-data';

/** Reads the whole state, once, before any page is open. */
export function initLocalData(this: PlayerData): void {
  loadNumbers(this);
  this.loadSound();
  loadStage(this);

  this.getDoubleTimeData();
  this.getLotteryData();
  this.getCheckInData();
  this.getLoginData();

  // loadPark reads `carId`, `carMaxLvl` and `stageId`, so both loaders above must have run. Run
  // earlier, it would take the top level for 0 and welcome an old player as new.
  loadPark(this);
  this.initCharacterList();
  this.initPetList();
  this.skills.load();
  loadBuyCounts(this);

  const logout = this.saved.number('logouttime');
  // A clock set back would give a negative absence; it counts as 0, as does a missing time of
  // leaving.
  this.lastOfflineTime = logout > 0 ? Math.max(0, getTimestamp(this.world.clock) - logout) : 0;
  this.initOnlinePrize();
  this.airGiftNextTime = this.tables.airGift.getAirGiftNextTime();
  this.refreshOutput();
  this.initAchi();
  this.initTask();

  // Not before the lists are loaded: `load` empties them first, and a gift made earlier would drop
  // out.
  giveWhatIsUnlocked(this);
  const { achievement } = this.tables;
  achievement.checkStageUnlock(false);
  achievement.checkGunUnlock(false);
  achievement.checkCheckInDays(false);
}

function loadNumbers(player: PlayerData): void {
  const { saved, tables } = player;
  const { gun } = tables;
  player.coinNum = saved.count('coinNum');
  player.diamondNum = saved.count('diamondNum');
  player.carId = saved.count('gunId');
  player.driverId = saved.count('characterId');
  player.petId = saved.count('petId');
  // A stored level above the table's top comes down to it. 0 stays 0, which loadPark takes as the
  // sign of a new player unless a gun in the park raises it.
  player.carMaxLvl = Math.min(saved.count('gunMaxLvl'), gun.MAX_GUN_LVL);
  const recommended = saved.count('curRecommendGunId');
  player.curRecommendCarId = gun.getConfig(recommended) ? recommended : gun.DEFAULT_GUN_ID;
  player.watchAdCount = saved.count('watchAdCount');
  player.shareCount = saved.count('shareCount');
  player.killEnemyCount = saved.count('killEnemyCount');
  player.carUpgradeCount = saved.count('carUpgradeCount');
  player.todayGetFreeDiamondCnt = saved.count('todayGetFreeDiamondCnt');
}

function loadStage(player: PlayerData): void {
  const { saved } = player;
  player.stageId = Math.max(1, saved.count('stageId'));
  player.stageModeLast = saved.number('stageModeLast');
  player.stageModeLastContCnt = saved.number('stageModeLastContCnt');
  // Bosses wait only behind every third stage: at 4, 7, 10 and so on.
  const canBeBoss = player.stageId > 1 && player.stageId % 3 === 1;
  // Stage 1 also leaves 1 when divided by 3, hence the extra test. A boss mode stored at stage 5
  // falls back to 0.
  player.stageMode = canBeBoss && saved.number('stageMode') !== 0 ? 1 : 0;
}

export function initCharacterList(this: PlayerData): void {
  const { characters, tables } = this;
  const { DEFAULT_CHARACTER_ID } = tables.character;
  characters.load();
  // `own` doesn't save, so the default hero reaches the storage only with a later save of the
  // list. A selected hero missing from the list is added below, at level 1, and saved.
  if (characters.ids.length === 0) characters.own(DEFAULT_CHARACTER_ID, 1);
  if (!tables.character.getConfig(this.driverId)) this.driverId = DEFAULT_CHARACTER_ID;
  characters.give(this.driverId);
}

export function initPetList(this: PlayerData): void {
  this.pets.load();
  if (!this.tables.pet.getConfig(this.petId)) this.petId = 0;
  // With petId 0 this does nothing, since `give` ignores ids that aren't positive.
  this.pets.give(this.petId);
}

function giveWhatIsUnlocked(player: PlayerData): void {
  for (const hero of player.tables.character.getAllConfig()) {
    // For heroes of type 1, `adCnt` is compared with days of check-in. Repeating this at each
    // start is harmless, as `give` passes over owned heroes.
    if (hero.type === 1 && hero.adCnt <= player.totalCheckInDays) player.giveCharacter(hero.id);
  }
  player.tables.pet.checkUnlockPet();
  player.tables.skill.checkUnlockSkill();
}
