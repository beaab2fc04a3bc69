import type { AppCfg } from '../platform/app-cfg';
import type { BianyiCfg, GuankaCfg, MapCfg, PlantCfg, Tables, TianFuCfg, TuJianCfg, ZhaLanCfg } from './rows';

/** Finds a row by its number, which may come out of a text. */
type Find<T> = (id: number | string) => T | undefined;

function by<T>(rows: readonly T[], key: (row: T) => number): Find<T> {
  const index = new Map(rows.map((row) => [key(row), row]));
  return (id) => index.get(Number(id));
}

/** Where several rows have the same key, the first one counts. */
const firstBy = <T>(rows: readonly T[], key: (row: T) => number): Find<T> => by([...rows].reverse(), key);

function listsBy<T>(rows: readonly T[], key: (row: T) => number): ReadonlyMap<number, readonly T[]> {
  const lists = new Map<number, T[]>();
  for (const row of rows) {
    const list = lists.get(key(row));
    if (list) list.push(row);
    else lists.set(key(row), [row]);
  }
  return lists;
}

/** What the answers are made of. */
class Source {
  constructor(
    protected readonly tables: Tables,
    /** The level being played. */
    protected readonly currGuanka: () => number,
  ) {}
}

/** The game's twelve tables, with an answer to every question that the rules ask. */
export class Confings extends Source {
  /** What operators set from afar. Nothing loads it, and the game does without. */
  appConfig: AppCfg | undefined;
  readonly getBulletById = by(this.tables.Bullet, (row) => row.id);
  readonly getMonsterById = by(this.tables.Monster, (row) => row.id);
  readonly getPlantById = by(this.tables.Plant, (row) => row.id);
  /** The plant that must be made before this one can be bought for gold. */
  readonly getUnlockPlantById = firstBy(this.tables.Plant, (row) => row.unlock);
  /** The plant that must be made before this one can be bought for diamonds. */
  readonly getDiamondUnlockPlantById = firstBy(this.tables.Plant, (row) => row.diamunlock);
  readonly getGuankaById = by(this.tables.Guanka, (row) => row.id);
  readonly getShuZhiById = by(this.tables.ShuZhi, (row) => row.id);
  readonly getUnlockCfgById = by(this.tables.UnLock, (row) => row.location);
  readonly getTianFuCfgById = by(this.tables.tianfu, (row) => row.id);
  /** What the next draw yields with so many talents in hand. */
  readonly getTianFuCfgByTimes = by(this.tables.tianfu, (row) => row.unlock);
  readonly getSkillById = by(this.tables.Skill, (row) => row.id);
  readonly getZhaLanById = by(this.tables.zhalan, (row) => row.id);
  /** By the wave that brings the monster. */
  readonly getTuJianById = by(this.tables.Tujian, (row) => row.unlockid);
  readonly getBianyiById = by(this.tables.Bianyi, (row) => row.id);
  readonly zhalanCfg: readonly ZhaLanCfg[] = this.tables.zhalan;
  readonly tuJianCfg: readonly TuJianCfg[] = this.tables.Tujian;
  readonly bianyiCfg: readonly BianyiCfg[] = this.tables.Bianyi;
  private readonly plantsByType = listsBy(this.tables.Plant, (row) => row.type);
  private readonly turns = listsBy(this.tables.Guanka, (row) => row.guanka);
  /** The highest level. Once won, it is played again. */
  readonly lastGuanka = Math.max(...this.turns.keys());

  /** All plants of a kind, level 1 first. */
  getPlantsByType(type: number): readonly PlantCfg[] {
    return this.plantsByType.get(type) ?? [];
  }

  /** The waves of a level. Beyond the last level it is always the last one's. */
  getGuankaTurns(level: number): readonly GuankaCfg[] {
    return this.turns.get(Math.min(level, this.lastGuanka)) ?? [];
  }

  /** The look of a level, of the present one unless told otherwise. */
  getMapById(level = 0): MapCfg | undefined {
    const played = level || this.currGuanka();
    return this.tables.Map.filter((map) => map.unlock <= played).at(-1);
  }

  getTianFuCfgs(): readonly TianFuCfg[] {
    return this.tables.tianfu;
  }

  getAppCfg(): AppCfg | undefined {
    return this.appConfig;
  }
}
