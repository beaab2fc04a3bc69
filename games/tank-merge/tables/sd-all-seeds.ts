/*
 * Turns a parsed file of unknown shape into typed tables. Each table goes through the same
 * readers, which lay the given columns over the defaults from the row definitions, so a missing
 * table ends up empty and a missing column gets its default. The highest levels are worked out
 * last, from the keys of the tables just read.
 */
import {
  SD_Achieve,
  SD_BuyStarLv,
  SD_DungeonLv,
  SD_PlayerRank,
  type SD_Privileges,
  SD_PrivilegesLv,
  SD_Tank,
  SD_Task,
  SD_Zombie,
} from './sd-rows';

/** Rows by their number. */
export type Rows<T> = Readonly<Record<string, T>>;

/**
 * Nothing is known of the file's values, so each has to be checked or converted before use.
 */
type Found = Readonly<Record<string, unknown>>;

const isObject = (value: unknown): value is Found => typeof value === 'object' && value !== null;

/** Takes the columns that are there; the others keep their defaults. */
function readRow<T extends object>(defaults: T, row: unknown): T {
  const found: Found = isObject(row) ? row : {};
  const columns = Object.entries(defaults).map(([name, value]) => {
    // Only null and undefined give way to the default; a given 0 or empty text stays. Columns that
    // the defaults don't name are dropped.
    const given = found[name] ?? value;
    // The default's type decides: where it is a number, a given "12" becomes 12. Lists and texts
    // pass through as they are.
    return [name, typeof value === 'number' ? Number(given) : given];
  });
  return Object.fromEntries(columns) as T;
}

const readRows = <T>(rows: unknown, read: (row: unknown) => T): Rows<T> =>
  Object.fromEntries(Object.entries(isObject(rows) ? rows : {}).map(([key, row]) => [key, read(row)]));

const rowsOf = <T extends object>(defaults: T, rows: unknown): Rows<T> =>
  readRows(rows, (row) => readRow(defaults, row));

/**
 * The leading 0 is the answer for an empty table, where `Math.max` alone would give -Infinity.
 */
const highest = (rows: Rows<unknown>): number => Math.max(0, ...Object.keys(rows).map(Number));

/** All figures of the game, out of one file. They never change. */
export class SD_AllSeeds {
  readonly version: number;
  readonly createTime: string;
  readonly tanks: Rows<SD_Tank>;
  readonly zombies: Rows<SD_Zombie>;
  readonly playerRanks: Rows<SD_PlayerRank>;
  readonly config: Rows<number>;
  readonly privilegs: Rows<SD_Privileges>;
  readonly buyStarLvs: Rows<SD_BuyStarLv>;
  readonly dungeons: Rows<SD_DungeonLv>;
  readonly task: Rows<SD_Task>;
  readonly achieve: Rows<SD_Achieve>;
  /** The highest level of a plant. */
  readonly MaxTankLv: number;
  readonly MaxRankLv: number;
  readonly MaxCardLv: number;
  readonly MaxDungeonLv: number;

  constructor(file: unknown) {
    const found: Found = isObject(file) ? file : {};
    this.version = Number(found.version ?? 0);
    this.createTime = String(found.createTime ?? '');
    this.tanks = rowsOf(SD_Tank, found.tanks);
    this.zombies = rowsOf(SD_Zombie, found.zombies);
    this.playerRanks = rowsOf(SD_PlayerRank, found.playerRanks);
    this.config = readRows(found.config, Number);
    // Cards hold a table within a row, which `readRow` would pass through unread, so their levels
    // are read here.
    this.privilegs = readRows(found.privilegs, (card) => {
      const { id, lvs }: Found = isObject(card) ? card : {};
      return { id: Number(id ?? 0), lvs: rowsOf(SD_PrivilegesLv, lvs) };
    });
    this.buyStarLvs = rowsOf(SD_BuyStarLv, found.buyStarLvs);
    this.dungeons = rowsOf(SD_DungeonLv, found.dungeons);
    this.task = rowsOf(SD_Task, found.task);
    this.achieve = rowsOf(SD_Achieve, found.achieve);
    this.MaxTankLv = highest(this.tanks);
    this.MaxRankLv = highest(this.playerRanks);
    this.MaxCardLv = Math.max(0, ...Object.values(this.privilegs).map(({ lvs }) => highest(lvs)));
    this.MaxDungeonLv = highest(this.dungeons);
  }

  /** A numbered setting; 0 when there is none. */
  GameValue(key: number): number {
    // `||` also turns NaN, from a setting that is no number, into 0.
    return this.config[key] || 0;
  }
}
