/*
 * Keeps one progress record for each achievement and daily task, in two lists on the player and as
 * two saved texts. Loading reads the texts into the lists; later changes reach the storage only
 * when the matching save is called. Loading the tasks also compares the saved day with today, so a
 * new day starts from an empty list that is then filled from the task table. The functions take
 * the player as `this` and call each other through it.
 */
import { isSameDate, today } from '../shell/days';
import type { ProgressRecord } from '../tables/owner';
import type { PlayerData } from './player-data';
import { readDay, writeDay } from './saved-day';

const fresh = (id: number): ProgressRecord => ({ id, finishNum: 0, finish: false, got: false });

export function getAchi(this: PlayerData, id: number): ProgressRecord | null {
  return this.achiList.find((record) => record.id === id) ?? null;
}

/**
 * Does not look for a record of the same id. `getAchi` returns the first match, so a second record
 * would never be found; ask there first. Nothing is saved until `saveAchi` runs.
 */
export function newAchi(this: PlayerData, id: number): ProgressRecord {
  const record = fresh(id);
  this.achiList.push(record);
  return record;
}

export function getTask(this: PlayerData, id: number): ProgressRecord | null {
  return this.taskList.find((record) => record.id === id) ?? null;
}

/**
 * A reward waits from the moment the goal is reached until it is taken.
 */
const isClaimable = (record: ProgressRecord): boolean => record.finish && !record.got;

export function notGotAchiAward(this: PlayerData): boolean {
  return this.achiList.some(isClaimable);
}

export function notGotTaskAward(this: PlayerData): boolean {
  return this.taskList.some(isClaimable);
}

export function saveAchi(this: PlayerData): void {
  save(this, 'achiList');
}

export function saveTask(this: PlayerData): void {
  save(this, 'taskList');
}

/** An empty list leaves the old text as it was. */
function save(player: PlayerData, key: 'achiList' | 'taskList'): void {
  // A record with 5 done and nothing claimed becomes "1,5,false,false". `read` relies on this
  // order of fields.
  const text = player[key].map(({ id, finishNum, finish, got }) => `${id},${finishNum},${finish},${got}`).join('|');
  if (text !== '') player.saved.write(key, text);
}

export function initAchi(this: PlayerData): void {
  this.achiList = read(this, 'achiList');
}

/** Daily tasks begin anew each day, and the day's free diamonds with them. */
export function initTask(this: PlayerData): void {
  const now = today(this.world.clock);
  const isSame = isSameDate(readDay(this.saved, 'taskRefresh'), now);
  this.taskList = isSame ? read(this, 'taskList') : [];
  if (!isSame) {
    writeDay(this.saved, 'taskRefresh', now);
    this.todayGetFreeDiamondCnt = 0;
    this.saved.write('todayGetFreeDiamondCnt', 0);
  }

  const tasks = this.tables.dailyTask.getAllConfig();
  // A loaded record may have its count but not its mark: with 5 done and a need of 5 it becomes
  // finished here.
  for (const { id, need } of tasks) {
    const record = this.getTask(id);
    if (record && !record.finish && record.finishNum >= need) record.finish = true;
  }
  // On a new day the list is empty, so each task is missing and the save below replaces
  // yesterday's text. On the same day only tasks without a record are added, and the others keep
  // their counts.
  const missing = tasks.filter(({ id }) => !this.getTask(id));
  this.taskList.push(...missing.map(({ id }) => fresh(id)));
  if (missing.length > 0) this.saveTask();
}

function read(player: PlayerData, key: 'achiList' | 'taskList'): ProgressRecord[] {
  const records = player.saved.entries(key).map(([id, finishNum, finish, got]) => ({
    id: Number(id),
    finishNum: Number(finishNum),
    finish: finish === 'true',
    got: got === 'true',
  }));
  // `Number('x')` is NaN and fails both comparisons, so of "x|101,2,true,false" only record 101 is
  // left. If anything was dropped, the whole text is put aside before a later save can replace it.
  const readable = records.filter(({ id, finishNum }) => id > 0 && finishNum >= 0);
  if (readable.length < records.length) player.saved.keepUnreadable(key);
  return readable;
}
