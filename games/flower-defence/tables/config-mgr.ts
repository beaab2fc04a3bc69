import { strFromU8, unzipSync } from 'fflate';
import type { Log } from '#engine/seams/log';
import type { RecordClass } from './records';
import * as records from './records';
import { fileOf, type SheetName } from './sheets';

/** Their rows stay as they were read. */
const PLAIN: ReadonlySet<SheetName> = new Set(['NameConfig_Sheet1', 'NetWorkConfig_Sheet1', 'TreeConfig_Sheet1']);

const classOf: ReadonlyMap<string, RecordClass> = new Map(
  Object.values(records)
    .filter((value): value is typeof value & RecordClass => 'sheet' in value)
    .filter(({ sheet }) => !PLAIN.has(sheet))
    .map((record) => [fileOf(record.sheet), record]),
);

/** The game's figures: every sheet of the archive, and what the rules ask of them. */
export class ConfigMgr {
  /** Rows by the name of their file, also those that are never read. */
  readonly AllConfig: Record<string, readonly object[]> = {};

  constructor(private readonly log: Log) {}

  /** Reads the whole archive. Fails when a sheet can't be read: without its figures the game can't go on. */
  init(archive: Uint8Array): void {
    for (const [name, text] of Object.entries(unzipSync(archive))) {
      if (name.endsWith('/')) continue;
      try {
        this.AllConfig[name] = this.resetData(name, JSON.parse(strFromU8(text)));
      } catch (cause) {
        throw new Error(`The sheet ${name} can't be read`, { cause });
      }
    }
  }

  /** Turns the rows of a known sheet into records of its class. */
  resetData(name: string, rows: object[]): object[] {
    const Kind = classOf.get(name);
    return Kind ? rows.map((row) => new Kind(row)) : rows;
  }

  /** All rows in the order of the sheet, with the empty ones at its end. */
  GetDataList<R extends object>({ sheet }: RecordClass<R>): readonly R[] {
    const name = fileOf(sheet);
    const rows = this.AllConfig[name];
    if (!rows) this.log.error(`load sheet failed! ${name}`);
    // The archive holds rows of this class under this name.
    return (rows ?? []) as readonly R[];
  }

  /** The first row with this key. */
  GetData<R extends object>(record: RecordClass<R>, key: string | number): R | undefined {
    return this.GetDataList(record).find((row) => (row as Record<string, unknown>)[record.key] === key);
  }

  GetLevelConfigByID(level: number, wave: number): records.LevelConfigConfig | null {
    const rows = this.GetDataList(records.LevelConfigConfig);
    return rows.find((row) => row.Level === level && row.Wave === wave) ?? null;
  }

  GetPlantConfigByLevel(level: number): records.PlantsConfigConfig | undefined {
    return this.GetData(records.PlantsConfigConfig, level);
  }

  GetZombieBalanceConfigByLevel(level: number): records.ZombieBalanceConfig | undefined {
    return this.GetData(records.ZombieBalanceConfig, level);
  }
}
