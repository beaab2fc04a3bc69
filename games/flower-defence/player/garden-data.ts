import { field, newRecord, type RecordOf } from '#kit/record/fields';
import { list, type Reader, text, whole } from '#kit/record/readers';
import { amount, anything } from './readers';

/** A place for a seed, with the time that it needs. */
export interface PotDataVO {
  readonly index: number;
  itemindex: number | null;
  posx: number | null;
  posy: number | null;
  startstamp: number | null;
  overstamp: number | null;
}

/** A plot of the garden, and the mood of the plant on it. */
export interface BlockDataVO {
  readonly index: number;
  itemindex: number | null;
  posx: number | null;
  posy: number | null;
  happyvalue: number;
  sleepstart: number | null;
  sleepend: number | null;
}

/** Something that the player has bought for the garden. */
export interface GardenItemDataVO {
  readonly index: number;
  readonly configid: number;
  /** Null while it lies in the storehouse. */
  usedid: number | null;
  posx: number | null;
  posy: number | null;
}

const pot = (index: number): PotDataVO => ({
  index,
  itemindex: null,
  posx: null,
  posy: null,
  startstamp: null,
  overstamp: null,
});

const block = (index: number): BlockDataVO => ({
  index,
  itemindex: null,
  posx: null,
  posy: null,
  happyvalue: 0,
  sleepstart: null,
  sleepend: null,
});

/** As many as there are: what is missing or damaged is new. */
const places =
  <T extends { readonly index: number }>(count: number, make: (index: number) => T) =>
  (stored: unknown): T[] =>
    Array.from({ length: count }, (_, index) => ({
      ...make(index),
      ...(Array.isArray(stored) && anything(stored[index])),
    }));

const item: Reader<GardenItemDataVO> = (stored) => {
  const { index, configid, usedid = null, posx = null, posy = null } = anything(stored) ?? {};
  const isKnown = whole()(index) !== undefined && whole()(configid) !== undefined;
  return isKnown ? ({ index, configid, usedid, posx, posy } as GardenItemDataVO) : undefined;
};

const pots = places(3, pot);
const blocks = places(6, block);

export const gardenFields = {
  itemList: field<GardenItemDataVO[]>({ read: list(item), fresh: () => [] }),
  itemmax: field({ read: whole(), fresh: () => 99_999_999 }),
  level: field({ read: whole(1), fresh: () => 1 }),
  exp: field({ read: amount, fresh: () => 0 }),
  potList: field({ read: pots, fresh: () => pots(null) }),
  blockList: field({ read: blocks, fresh: () => blocks(null) }),
  lastLeaveGardenTime: field({ read: amount, fresh: () => 0 }),
  dailyExcitingCountStr: field({ read: text, fresh: () => '' }),
  bankDiamondCount: field({ read: whole(), fresh: () => 40 }),
  dailyFreeSunshineCountStr: field({ read: text, fresh: () => '' }),
  dailyAddExpStr: field({ read: text, fresh: () => '' }),
};

export type GardenDataVO = RecordOf<typeof gardenFields>;

export const CreateOrginData = (): GardenDataVO => newRecord(gardenFields);
