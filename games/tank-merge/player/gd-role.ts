import { type Field, field, newRecord, type RecordOf, readRecord } from '#kit/record/fields';
import { dictionary, number, type Reader, text } from '#kit/record/readers';
import { PLACES } from '../tables/places';
import type { SD_AllSeeds } from '../tables/sd-all-seeds';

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

/** Numbers by their keys. */
const store = (read: Reader<number>): Field<Record<string, number>> =>
  field({ read: dictionary(read), fresh: () => ({}) });

const isPlace = (slot: string): boolean => String(wholeTo(0, PLACES - 1)(Number(slot))) === slot;

/** Levels by places of the deck; what stands beside them is left out. */
const onDeck =
  (level: Reader<number>): Reader<Record<string, number>> =>
  (stored) => {
    const levels = dictionary(level)(stored);
    return levels && Object.fromEntries(Object.entries(levels).filter(([slot]) => isPlace(slot)));
  };

/** As far as the tables go. */
type Limits = Pick<SD_AllSeeds, 'MaxTankLv' | 'MaxRankLv' | 'MaxCardLv' | 'MaxDungeonLv'>;

const UNLIMITED: Limits = {
  MaxTankLv: Number.POSITIVE_INFINITY,
  MaxRankLv: Number.POSITIVE_INFINITY,
  MaxCardLv: Number.POSITIVE_INFINITY,
  MaxDungeonLv: Number.POSITIVE_INFINITY,
};

/** The player's record, in the order in which it is stored. Whatever makes no sense takes a new player's value. */
const fieldsFor = ({ MaxTankLv, MaxRankLv, MaxCardLv, MaxDungeonLv }: Limits) => ({
  /** The player's rank. */
  lv: field({ read: wholeTo(1, MaxRankLv), fresh: () => 1 }),
  exp: amount(),
  /** Sunshine. */
  money: amount(1000),
  /** In the piggy bank. */
  money2: amount(),
  /** Diamonds. */
  star: amount(),
  /** Purchases of each level. */
  buyHistory: store(from(0)),
  highestTank: field({ read: wholeTo(1, MaxTankLv), fresh: () => 1 }),
  /** When double speed ends. */
  spdUpTick: amount(),
  maxPlayerRank: field({ read: wholeTo(1, MaxRankLv), fresh: () => 1 }),
  atkRate: field({ read: from(1), fresh: () => 1 }),
  costRate: field({ read: from(0.01), fresh: () => 1 }),
  /** Numbers that stay, and those that a new day wipes out. */
  customData: store(number),
  autoRefreshData: store(number),
  /** When the page was hidden; 0 while it is seen. */
  offlineTick: amount(),
  /** Seconds away that aren't paid yet. */
  offlineTime: amount(),
  signDay: field({ read: wholeTo(0, 6), fresh: () => 0 }),
  autoComposeTick: amount(),
  /** Levels of the cards. */
  privileges: store(wholeTo(0, MaxCardLv)),
  saveCount: amount(),
  saveCreateDate: amount(),
  /** Levels of the plants by their places. */
  tanks: field<Record<string, number>>({ read: onDeck(wholeTo(0, MaxTankLv)), fresh: () => ({}) }),
  /** The boss fight that comes next; one more than there are once all are won. */
  currentDungeonId: field({ read: wholeTo(0, MaxDungeonLv + 1), fresh: () => 0 }),
  downloadVer: field({ read: text, fresh: () => 'ver_001' }),
  dayOnlineTime: amount(),
  skinDebris: amount(),
});

export type GD_Role = RecordOf<ReturnType<typeof fieldsFor>>;

export const newRole = (now: number): GD_Role => ({ ...newRecord(fieldsFor(UNLIMITED)), saveCreateDate: now });

export const readRole = (stored: string, limits = UNLIMITED): GD_Role | undefined =>
  readRecord(fieldsFor(limits), stored);
