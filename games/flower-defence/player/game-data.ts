import { field, newRecord, type RecordOf, within } from '#kit/record/fields';
import { flag, whole } from '#kit/record/readers';
import type { MapUnlockRow } from '../tables/rows';
import { gardenFields } from './garden-data';
import { playerFields } from './player-data';
import { amount, anything, row } from './readers';

/** One plot, and what stands on it. */
export interface PlantMapDataVO {
  readonly index: number;
  isLock: boolean;
  /** The plant's level, 0 on an empty plot. */
  level: number;
  /** The pot in which the plant came. */
  type: number;
}

export interface LevelDataVO {
  level: number;
  plantMapData: PlantMapDataVO[];
}

/** What a new record depends on. */
export interface Birth {
  readonly plots: readonly MapUnlockRow[];
  /** The platform's clock. */
  readonly now: number;
  readonly version: string;
}

/** There are always as many plots as the board has. */
function levelOf({ plots }: Birth, stored?: unknown): LevelDataVO {
  const { level, plantMapData } = anything(stored) ?? {};
  const known = row(anything, {})(plantMapData) ?? [];
  return {
    level: whole(1)(level) ?? 1,
    plantMapData: plots.map(({ UnlockLevel }, index) => ({
      index,
      isLock: flag(known[index]?.isLock) ?? UnlockLevel !== 0,
      level: whole()(known[index]?.level) ?? 0,
      type: whole()(known[index]?.type) ?? 0,
    })),
  };
}

/** All that is saved. */
export const gameFields = (birth: Birth) => {
  const player = playerFields(birth.now);
  return {
    levelData: field({ read: (stored) => levelOf(birth, stored), fresh: () => levelOf(birth) }),
    playerData: field({ read: within(player), fresh: () => newRecord(player) }),
    gardenData: field({ read: within(gardenFields), fresh: () => newRecord(gardenFields) }),
    guideOverList: field<unknown[]>({ read: row((entry) => entry, null), fresh: () => [] }),
    /** When it was last written. */
    saveTime: field({ read: amount, fresh: () => birth.now }),
    /** What is owed to the player stands here. */
    other: field<Record<string, unknown>>({ read: anything, fresh: () => ({}) }),
    version: field({ read: () => birth.version, fresh: () => birth.version }),
  };
};

export type GameDataVO = RecordOf<ReturnType<typeof gameFields>>;
