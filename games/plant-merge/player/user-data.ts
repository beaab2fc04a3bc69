import { type Field, field, newRecord, type RecordOf, readRecord } from '#kit/record/fields';
import { dictionary, fields, flag, list, or, type Reader, text, whole } from '#kit/record/readers';
import { Amount } from '../shell/amount';
import { type Owed, readOwed } from './owed';
import type { PlantSlotVo } from './plant-slot-vo';
import { amount } from './read-amount';

/** How often something was bought, used or won. */
export interface Count {
  id: number;
  count: number;
}

const counted = (lowestId = 0): Reader<Count> => fields<Count>({ id: whole(lowestId), count: whole() });

const slot = fields<PlantSlotVo>({
  slot: whole(),
  id: whole(-1),
  // What the level brings is opened again when it begins.
  isShow: or(flag, false),
  isUnlock: or(flag, false),
  bianyiId: or(whole(), 0),
});

/** A place for a friend who was invited today. */
export interface DailySlot {
  readonly slot: number;
  /** The friend's id; empty until one has come. */
  readonly openid: string;
  /** The friend's picture. */
  readonly head: string;
  /** 1 once its diamonds were taken. */
  readonly state: number;
}

const dailySlot = fields<DailySlot>({
  slot: whole(),
  openid: or(text, ''),
  head: or(text, ''),
  state: or(whole(), 0),
});

const number: Field<number> = { read: whole(), fresh: () => 0 };
const ids: Field<number[]> = { read: list(whole()), fresh: () => [] };
const names: Field<string[]> = { read: list(text), fresh: () => [] };
const counts: Field<Record<string, Count>> = { read: dictionary(counted()), fresh: () => ({}) };
const money = (first: number): Field<Amount> => ({ read: amount, fresh: () => new Amount(first) });

/** The player's record, field by field. It is stored whole, as one text. */
const record = {
  gold: money(1000),
  diamond: money(0),
  /** Levels won. The next one is being played. */
  guanka: number,
  /** Plants that can be bought for gold, and how often each was. */
  unlockPlants: field<Record<string, Count>>({ ...counts, fresh: () => ({ 10101: { id: 10101, count: 0 } }) }),
  diamondBuy: counts,
  /** Plants that a merge has made, and the first of each kind. */
  hechengPlants: { ...ids, fresh: () => [10101] },
  slotPlants: field<Record<string, PlantSlotVo>>({
    read: dictionary(slot),
    fresh: () => ({ 1: { slot: 1, id: 10101, isShow: true, isUnlock: true, bianyiId: 0 } }),
    missing: () => ({}),
  }),
  /** The host's videos of a day, and the day of the month. */
  dianAdDay: number,
  dianAdTimes: number,
  /** Lessons that the player has had. */
  guideIds: ids,
  newModuleIds: names,
  /** For how many milliseconds gold has gathered by itself. */
  lastAwardTime: number,
  /** Turns of the wheel today, and below the draws of talents. */
  zhuanpanFreeTimes: number,
  zhuanpanAdTimes: number,
  /** Day of the month of the last start. `lastDay` is more exact. */
  today: number,
  tianfuIds: ids,
  tianfuFreeTimes: number,
  tianfuYaoqingTimes: number,
  freeGoldTimes: number,
  shareTimesDic: field<Record<string, number>>({ read: dictionary(whole()), fresh: () => ({}) }),
  addProgramReward: number,
  /** Uses left of each skill. */
  skills: counts,
  addSkillTimes: number,
  zhalanIds: ids,
  useZhaLanId: number,
  /** Days on which the game was started. */
  loginDay: number,
  /** The best plant that a merge has made, and the levels won since. */
  bestLvPlantPassTimes: field<Count>({ read: counted(-1), fresh: () => ({ id: -1, count: 0 }) }),
  subscribeIds: names,
  tujianIds: ids,
  userInfo: field<object | null>({
    read: (stored) => (typeof stored === 'object' ? stored : undefined),
    fresh: () => null,
  }),
  /** Friends who came today. */
  dailySlotInfo: field<Record<string, DailySlot>>({ read: dictionary(dailySlot), fresh: () => ({}) }),
  /** Entries of the bestiary that have paid. */
  tujianAwardIds: ids,
  subscribeReward: number,
  /** The date of the last start. */
  lastDay: field<string>({ read: text, fresh: () => '' }),
  /** What is on its way to the player at this moment. */
  owed: field<Owed[]>({ read: list(readOwed), fresh: () => [] }),
};

export type UserData = RecordOf<typeof record>;

export const newPlayer = (): UserData => newRecord(record);

/** Nothing when the text is no record at all. */
export const readUserData = (stored: string): UserData | undefined => readRecord(record, stored);
