import { type Field, field, newRecord, type RecordOf, readRecord } from '#kit/record/fields';
import { dictionary, number, type Reader, text } from '#kit/record/readers';

/** A finite number that is not below the lowest one allowed. Amounts grow far beyond whole numbers. */
const from =
  (lowest: number): Reader<number> =>
  (stored) => {
    const value = number(stored);
    return value !== undefined && value >= lowest ? value : undefined;
  };

const wholeTo =
  (lowest: number, highest: number): Reader<number> =>
  (stored) =>
    Number.isInteger(stored) && (stored as number) >= lowest && (stored as number) <= highest
      ? (stored as number)
      : undefined;

const amount = (fresh = 0): Field<number> => field({ read: from(0), fresh: () => fresh });
const rank = field({ read: wholeTo(1, 40), fresh: () => 1 });
const level = wholeTo(0, 50);

/** Numbers by their keys. */
const store = (read: Reader<number>): Field<Record<string, number>> =>
  field({ read: dictionary(read), fresh: () => ({}) });

/** The player's record, in the order in which it is stored. Whatever makes no sense takes a new player's value. */
const fields = {
  /** His rank. */
  lv: rank,
  exp: amount(),
  /** Sunshine. */
  money: amount(1000),
  /** In the piggy bank. */
  money2: amount(),
  /** Diamonds. */
  star: amount(),
  /** Purchases of each level. */
  buyHistory: store(from(0)),
  highestTank: field({ read: wholeTo(1, 50), fresh: () => 1 }),
  /** When double speed ends. */
  spdUpTick: amount(),
  maxPlayerRank: rank,
  atkRate: field({ read: from(1), fresh: () => 1 }),
  costRate: field({ read: from(0.01), fresh: () => 1 }),
  /** Numbers that stay, and those that a new day wipes out. */
  customData: store(number),
  autoRefreshData: store(number),
  /** When the player left; 0 while he is here. */
  offlineTick: amount(),
  /** Seconds away that nobody has paid yet. */
  offlineTime: amount(),
  signDay: field({ read: wholeTo(0, 6), fresh: () => 0 }),
  autoComposeTick: amount(),
  /** Levels of the cards. */
  privileges: store(wholeTo(0, 15)),
  saveCount: amount(),
  saveCreateDate: amount(),
  /** Levels of the plants by their places. */
  tanks: store(level),
  /** The boss fight that comes next. */
  currentDungeonId: amount(),
  downloadVer: field({ read: text, fresh: () => 'ver_001' }),
  dayOnlineTime: amount(),
  skinDebris: amount(),
};

export type GD_Role = RecordOf<typeof fields>;

export const newRole = (now: number): GD_Role => ({ ...newRecord(fields), saveCreateDate: now });

export const readRole = (stored: string): GD_Role | undefined => readRecord(fields, stored);
