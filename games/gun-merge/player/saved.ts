import { keepUnreadable, type Storage } from '#engine/seams/storage';

/** Everything that is saved, each under its own key. */
export const PlayerSaveKeys = [
  'coinNum',
  'diamondNum',
  'todayGetFreeDiamondCnt',
  'stageId',
  'stageMode',
  'stageModeLast',
  'stageModeLastContCnt',
  'gunId',
  'characterId',
  'petId',
  'gunList',
  'gunMaxLvl',
  'gunBuyCountList',
  'curRecommendGunId',
  'carUpgradeCount',
  'characterList',
  'petList',
  'skillList',
  'watchAdCount',
  'shareCount',
  'killEnemyCount',
  'achiList',
  'taskList',
  'taskRefreshYear',
  'taskRefreshMonth',
  'taskRefreshDate',
  'preCheckInYear',
  'preCheckInMonth',
  'preCheckInDate',
  'totalCheckInDays',
  'preLoginYear',
  'preLoginMonth',
  'preLoginDate',
  'doubleRemainTime',
  'doubleTimeFreeCnt',
  'doubleTimeFreeCntRefreshTime',
  'preLotteryRefreshTime',
  'randomPrizeCnt',
  'lotteryYesBigCnt',
  'curRandomPrizeMul',
  'lotteryFreeTime',
  'curOnlinePStep',
  'isCanGetOnlinePrize',
  'onlinePrizeRemainTime',
  'isSoundOpen',
  'isMusicOn',
  'logouttime',
  'ta_used',
] as const;

export type PlayerSaveKey = (typeof PlayerSaveKeys)[number];

/** The player's keys in the storage. Text that can't be read is kept under a second key before it is written over. */
export class Saved {
  constructor(readonly storage: Storage) {}

  text(key: PlayerSaveKey): string {
    return this.storage.get(key) ?? '';
  }

  /** 0 when nothing readable is there. */
  number(key: PlayerSaveKey): number {
    const text = this.text(key);
    const value = Number(text);
    if (Number.isFinite(value)) return value;
    this.keepUnreadable(key);
    return 0;
  }

  /** Whole and from 0 up, as all counts and ids are. */
  count(key: PlayerSaveKey): number {
    return Math.max(0, Math.ceil(this.number(key)));
  }

  write(key: PlayerSaveKey, value: string | number): void {
    this.storage.set(key, String(value));
  }

  keepUnreadable(key: PlayerSaveKey): void {
    keepUnreadable(this.storage, key, this.text(key));
  }

  /** All that is saved, as one text. */
  all(): string {
    return PlayerSaveKeys.map((key) => this.text(key)).join();
  }

  /** The entries of a list: "1,0|2,1|" has two of two numbers. */
  entries(key: PlayerSaveKey): string[][] {
    return this.text(key)
      .split('|')
      .filter((entry) => entry !== '')
      .map((entry) => entry.split(','));
  }
}
