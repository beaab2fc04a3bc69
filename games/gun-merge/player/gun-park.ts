import { UNTIL_CLEARED } from '../shell/page-calls';
import { DAILY_TASK } from '../tables/daily-task-config';
import type { MergeCallback, PlayerData } from './player-data';

/** Slots of the park. */
export const MAX_CAR_NUM = 10;

export const emptyPark = (): number[] => Array<number>(MAX_CAR_NUM).fill(0);

/** From this stage and top level on, merging may offer a lucky jump of up to three more levels. */
const LUCKY_MERGE = { stage: 5, topLevel: 6, odds: 0.1, jump: 3, highest: 50 };

/** The gun of a slot, 0 for none. */
export function getCarIdByIdx(this: PlayerData, slot: number): number {
  return this.carParkList[slot] ?? 0;
}

export function isBonusPark(this: PlayerData, slot: number): boolean {
  return this.carParkBonusList[slot] === 1;
}

const isFree = (player: PlayerData, slot: number): boolean =>
  player.carParkList[slot] === 0 && player.carParkBonusList[slot] === 0;

/** The lowest free slot, or -1. */
export function getEmptyParkIdx(this: PlayerData): number {
  return this.carParkList.findIndex((_, slot) => isFree(this, slot));
}

export function getEmptyParkCount(this: PlayerData): number {
  return this.carParkList.filter((_, slot) => isFree(this, slot)).length;
}

export function getBonusParkCount(this: PlayerData): number {
  return this.carParkBonusList.filter((bonus) => bonus === 1).length;
}

export function haveCarCountInPark(this: PlayerData): number {
  return this.carParkList.filter((gun) => gun > 0).length;
}

/** How often this gun was ever placed in the park; its price follows. */
export function GetCarHasBuyCount(this: PlayerData, gunId: number): number {
  return this.carBuyCountList.get(gunId) ?? 0;
}

/** A gun tried in the running battle counts as the highest. */
export function getCurrCarMaxLvl(this: PlayerData): number {
  const { gameStatus, tryGunId } = this.battle;
  return gameStatus === 1 && tryGunId !== 0 ? tryGunId : this.carMaxLvl;
}

export function reCalCarOutputPerSec(this: PlayerData): number {
  return sumOverPark(this, (gun) => gun.output_gold / gun.gold_interval);
}

/** Coins a second while the player is away. */
export function offlineCarsProfit(this: PlayerData, useDefault = false): number {
  const profit = sumOverPark(this, (gun) => gun.output_gold_second);
  if (profit > 0 || !useDefault) return profit;
  return this.tables.gun.getConfig(this.tables.gun.DEFAULT_GUN_ID)!.output_gold_second;
}

type Gun = NonNullable<ReturnType<PlayerData['tables']['gun']['getConfig']>>;

function sumOverPark(player: PlayerData, worth: (gun: Gun) => number): number {
  return player.carParkList.reduce((sum, id) => {
    const gun = player.tables.gun.getConfig(id);
    return gun ? sum + worth(gun) : sum;
  }, 0);
}

/** Places a gun in a free slot. */
export function AddCar(this: PlayerData, gunId: number, slot: number): boolean {
  const gun = this.tables.gun.getConfig(gunId);
  if (!gun || !isFree(this, slot)) return false;
  this.carParkList[slot] = gunId;
  if (this.carMaxLvl < gun.level) reachLevel(this, gun.level);
  this.carBuyCountList.set(gunId, this.GetCarHasBuyCount(gunId) + 1);
  for (const listener of this.onAddCar) listener(slot, gunId);
  this.refreshOutput();
  this.saveCarIdAndIdxList();
  this.saveCarIdAndBuyCountList();
  return true;
}

/** Swaps the guns of two slots; the second may be empty. */
export function MoveCar(this: PlayerData, from: number, to: number): boolean {
  const moved = this.getCarIdByIdx(from);
  if (moved === 0 || !(to in this.carParkList) || this.isBonusPark(to)) return false;
  this.carParkList[from] = this.getCarIdByIdx(to);
  this.carParkList[to] = moved;
  this.saveCarIdAndIdxList();
  return true;
}

/** One gun was dropped on another slot. */
export function MoveOrUpgradeCar(this: PlayerData, from: number, to: number, onMerge?: MergeCallback): boolean {
  const gun = this.getCarIdByIdx(from);
  if (gun === 0) return false;
  return gun === this.getCarIdByIdx(to) ? this.UpgradeCar(from, to, onMerge) : this.MoveCar(from, to);
}

/** Merges two equal guns into the next level, in the second slot. */
export function UpgradeCar(this: PlayerData, from: number, to: number, onMerge?: MergeCallback): boolean {
  const gun = this.getCarIdByIdx(from);
  if (from === to || gun === 0 || gun >= this.tables.gun.MAX_GUN_LVL || this.getCarIdByIdx(to) !== gun) return false;

  const merged = gun + 1;
  const top = this.getCurrCarMaxLvl();
  const isNewTop = merged > top;
  offerLuckyMerge(this, to, merged, top);

  this.carParkList[to] = merged;
  this.carParkList[from] = 0;
  this.refreshOutput();
  if (isNewTop) {
    reachLevel(this, merged);
    this.changeUseCar(merged);
    this.tables.achievement.checkGunUnlock();
  }
  onMerge?.(to, merged, isNewTop);
  this.saveCarIdAndIdxList();

  if (this.newbieGuideStep === 5) {
    this.newbieGuideStep = 6;
    this.screens.block.showBlock(UNTIL_CLEARED);
  }
  this.screens.guide.clearGuideMask();
  this.tables.dailyTask.checkTask(DAILY_TASK.merge);
  this.carUpgradeCount += 1;
  this.saved.write('carUpgradeCount', this.carUpgradeCount);
  return true;
}

function offerLuckyMerge(player: PlayerData, slot: number, merged: number, top: number): void {
  const { stage, topLevel, odds, jump, highest } = LUCKY_MERGE;
  if (top < topLevel || merged > top - 1 || player.stageId < stage || player.world.random() >= odds) return;
  const newLv = Math.min(merged + jump, top, highest);
  player.screens.offers.showLuckyMerge({ curUpLvCarId: merged, curParkIdx: slot, newLv });
}

function reachLevel(player: PlayerData, level: number): void {
  player.carMaxLvl = level;
  player.saved.write('gunMaxLvl', level);
}

/** Raises the gun of a slot to a higher level. */
export function UpgradeCarLvl(this: PlayerData, slot: number, level = 1): boolean {
  const gun = this.getCarIdByIdx(slot);
  if (gun === 0 || gun >= level) return false;
  this.carParkList[slot] = level;
  this.saveCarIdAndIdxList();
  this.refreshOutput();
  return true;
}

export function deleteCar(this: PlayerData, slot: number): boolean {
  if (this.getCarIdByIdx(slot) === 0) return false;
  this.carParkList[slot] = 0;
  this.refreshOutput();
  this.saveCarIdAndIdxList();
  return true;
}

/** Puts a gift box on a free slot. */
export function giveParkBonus(this: PlayerData, slot: number): boolean {
  if (!isFree(this, slot)) return false;
  this.carParkBonusList[slot] = 1;
  return true;
}

export function deleteParkBonus(this: PlayerData, slot: number): boolean {
  if (!this.isBonusPark(slot)) return false;
  this.carParkBonusList[slot] = 0;
  return true;
}

/** Equips a gun; one that is only tried isn't saved. */
export function changeUseCar(this: PlayerData, gunId: number, isTry = false, force = false): void {
  if (gunId === this.carId && !force) return;
  if (!isTry) {
    this.carId = gunId;
    this.saved.write('gunId', gunId);
  }
  for (const listener of this.onCarUseChange) listener(gunId, isTry);
}

/** The park's coins a second have changed. */
export function refreshOutput(this: PlayerData): void {
  this.currCarOutputPerSec = this.reCalCarOutputPerSec();
  for (const listener of this.onTotalOutputPerSecChange) listener(this.currCarOutputPerSec);
}

export function saveCarIdAndIdxList(this: PlayerData): void {
  this.saved.write('gunList', this.carParkList.map((gun, slot) => `${gun},${slot}|`).join(''));
}

export function saveCarIdAndBuyCountList(this: PlayerData): void {
  this.saved.write('gunBuyCountList', [...this.carBuyCountList].map(([gun, count]) => `${gun},${count}|`).join(''));
}

/** The main page's buy button offers another gun. */
export function setRecommendCar(this: PlayerData, gunId: number): void {
  this.curRecommendCarId = gunId;
  this.saved.write('curRecommendGunId', gunId);
}
