import { field, newRecord, type RecordOf, within } from '#kit/record/fields';
import { flag, whole } from '#kit/record/readers';
import type { MapUnlockRow } from '../tables/rows';
import { gardenFields } from './garden-data';
import { playerFields } from './player-data';
import { amount, anything, plantLevel, row } from './readers';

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

/** At least as many plots as the board has. Those of a later version stay behind them, and are none of its own. */
function levelOf({ plots }: Birth, stored?: unknown): LevelDataVO {
  const level = anything(stored);
  const known = row(anything, {})(level?.plantMapData) ?? [];
  const own = plots.map(({ UnlockLevel }, index) => ({
    ...known[index],
    index,
    isLock: flag(known[index]?.isLock) ?? UnlockLevel !== 0,
    level: plantLevel(0)(known[index]?.level) ?? 0,
    type: whole()(known[index]?.type) ?? 0,
  }));
  const later = known.slice(plots.length) as object[] as PlantMapDataVO[];
  return { ...level, level: whole(1)(level?.level) ?? 1, plantMapData: [...own, ...later] };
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
