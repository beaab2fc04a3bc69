import type { PlantMerge } from '../plant-merge';
import type { AppCfg } from '../platform/app-cfg';
import type {
  BianyiCfg,
  BulletCfg,
  GuankaCfg,
  MapCfg,
  MonsterCfg,
  PlantCfg,
  ShuZhiCfg,
  SkillCfg,
  Tables,
  TianFuCfg,
  TuJianCfg,
  UnLockCfg,
  ZhaLanCfg,
} from './rows';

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

/** The game's twelve tables, with an answer to every question that the rules ask. */
export class Confings {
  /** What operators set from afar. Nothing loads it, and the game does without. */
  appConfig: AppCfg | undefined;
  /** The highest level. Whoever has won it plays it again. */
  readonly lastGuanka: number;
  readonly getBulletById: Find<BulletCfg>;
  readonly getMonsterById: Find<MonsterCfg>;
  readonly getPlantById: Find<PlantCfg>;
  /** The plant that must be made before this one can be bought for gold. */
  readonly getUnlockPlantById: Find<PlantCfg>;
  /** The plant that must be made before this one can be bought for diamonds. */
  readonly getDiamondUnlockPlantById: Find<PlantCfg>;
  readonly getGuankaById: Find<GuankaCfg>;
  readonly getShuZhiById: Find<ShuZhiCfg>;
  readonly getUnlockCfgById: Find<UnLockCfg>;
  readonly getTianFuCfgById: Find<TianFuCfg>;
  /** What the next draw yields with so many talents in hand. */
  readonly getTianFuCfgByTimes: Find<TianFuCfg>;
  readonly getSkillById: Find<SkillCfg>;
  readonly getZhaLanById: Find<ZhaLanCfg>;
  /** By the wave that brings the monster. */
  readonly getTuJianById: Find<TuJianCfg>;
  readonly getBianyiById: Find<BianyiCfg>;
  private readonly plantsByType: ReadonlyMap<number, readonly PlantCfg[]>;
  private readonly turns: ReadonlyMap<number, readonly GuankaCfg[]>;

  constructor(
    private readonly game: PlantMerge,
    private readonly tables: Tables,
  ) {
    this.getBulletById = by(tables.Bullet, (row) => row.id);
    this.getMonsterById = by(tables.Monster, (row) => row.id);
    this.getPlantById = by(tables.Plant, (row) => row.id);
    this.getUnlockPlantById = firstBy(tables.Plant, (row) => row.unlock);
    this.getDiamondUnlockPlantById = firstBy(tables.Plant, (row) => row.diamunlock);
    this.getGuankaById = by(tables.Guanka, (row) => row.id);
    this.getShuZhiById = by(tables.ShuZhi, (row) => row.id);
    this.getUnlockCfgById = by(tables.UnLock, (row) => row.location);
    this.getTianFuCfgById = by(tables.tianfu, (row) => row.id);
    this.getTianFuCfgByTimes = by(tables.tianfu, (row) => row.unlock);
    this.getSkillById = by(tables.Skill, (row) => row.id);
    this.getZhaLanById = by(tables.zhalan, (row) => row.id);
    this.getTuJianById = by(tables.Tujian, (row) => row.unlockid);
    this.getBianyiById = by(tables.Bianyi, (row) => row.id);
    this.plantsByType = listsBy(tables.Plant, (row) => row.type);
    this.turns = listsBy(tables.Guanka, (row) => row.guanka);
    this.lastGuanka = Math.max(...this.turns.keys());
  }

  /** All plants of a kind, level 1 first. */
  getPlantsByType(type: number): readonly PlantCfg[] {
    return this.plantsByType.get(type) ?? [];
  }

  /** The waves of a level. Beyond the last level it is always the last one's. */
  getGuankaTurns(level: number): readonly GuankaCfg[] {
    return this.turns.get(Math.min(level, this.lastGuanka)) ?? [];
  }

  getGuankaCfgByTurn(turn: number, waves: readonly GuankaCfg[]): GuankaCfg | undefined {
    return waves[turn - 1];
  }

  /** The look of a level, of the present one unless told otherwise. */
  getMapById(level = 0): MapCfg | undefined {
    const played = level || this.game.gameData.currGuanka;
    return this.tables.Map.filter((map) => map.unlock <= played).at(-1);
  }

  get zhalanCfg(): readonly ZhaLanCfg[] {
    return this.tables.zhalan;
  }

  get tuJianCfg(): readonly TuJianCfg[] {
    return this.tables.Tujian;
  }

  get bianyiCfg(): readonly BianyiCfg[] {
    return this.tables.Bianyi;
  }

  getTianFuCfgs(): readonly TianFuCfg[] {
    return this.tables.tianfu;
  }

  getAppCfg(): AppCfg | undefined {
    return this.appConfig;
  }

  get jifenModel1(): string | undefined {
    return this.appConfig?.jifenModel1;
  }

  get jifenModel2(): string | undefined {
    return this.appConfig?.jifenModel2;
  }

  get jifenModel3(): string | undefined {
    return this.appConfig?.jifenModel3;
  }
}
