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

/** Ids also come out of texts. */
type Id = number | string;

type Index<T> = ReadonlyMap<number, T>;

const by = <T>(rows: readonly T[], key: (row: T) => number): Index<T> => new Map(rows.map((row) => [key(row), row]));

/** Where several rows have the same key, the first one counts. */
const firstBy = <T>(rows: readonly T[], key: (row: T) => number): Index<T> => by([...rows].reverse(), key);

function listsBy<T>(rows: readonly T[], key: (row: T) => number): Index<T[]> {
  const lists = new Map<number, T[]>();
  for (const row of rows) {
    const list = lists.get(key(row));
    if (list) list.push(row);
    else lists.set(key(row), [row]);
  }
  return lists;
}

/** The game's twelve tables, with an index for every question that the rules ask. */
export class Confings {
  /** What operators set from afar. Nothing loads it, and the game does without. */
  appConfig: AppCfg | undefined;
  /** The highest level. Whoever has won it plays it again. */
  readonly lastGuanka: number;
  private readonly bullets: Index<BulletCfg>;
  private readonly monsters: Index<MonsterCfg>;
  private readonly plants: Index<PlantCfg>;
  private readonly plantsByType: Index<PlantCfg[]>;
  private readonly plantByUnlock: Index<PlantCfg>;
  private readonly plantByDiamunlock: Index<PlantCfg>;
  private readonly waves: Index<GuankaCfg>;
  private readonly turns: Index<GuankaCfg[]>;
  private readonly strengths: Index<ShuZhiCfg>;
  private readonly slots: Index<UnLockCfg>;
  private readonly talents: Index<TianFuCfg>;
  private readonly talentsByDraw: Index<TianFuCfg>;
  private readonly skills: Index<SkillCfg>;
  private readonly fences: Index<ZhaLanCfg>;
  private readonly meetings: Index<TuJianCfg>;
  private readonly mutations: Index<BianyiCfg>;

  constructor(
    private readonly game: PlantMerge,
    private readonly tables: Tables,
  ) {
    this.bullets = by(tables.Bullet, (row) => row.id);
    this.monsters = by(tables.Monster, (row) => row.id);
    this.plants = by(tables.Plant, (row) => row.id);
    this.plantsByType = listsBy(tables.Plant, (row) => row.type);
    this.plantByUnlock = firstBy(tables.Plant, (row) => row.unlock);
    this.plantByDiamunlock = firstBy(tables.Plant, (row) => row.diamunlock);
    this.waves = by(tables.Guanka, (row) => row.id);
    this.turns = listsBy(tables.Guanka, (row) => row.guanka);
    this.strengths = by(tables.ShuZhi, (row) => row.id);
    this.slots = by(tables.UnLock, (row) => row.location);
    this.talents = by(tables.tianfu, (row) => row.id);
    this.talentsByDraw = by(tables.tianfu, (row) => row.unlock);
    this.skills = by(tables.Skill, (row) => row.id);
    this.fences = by(tables.zhalan, (row) => row.id);
    this.meetings = by(tables.Tujian, (row) => row.unlockid);
    this.mutations = by(tables.Bianyi, (row) => row.id);
    this.lastGuanka = Math.max(...this.turns.keys());
  }

  getBulletById(id: Id): BulletCfg | undefined {
    return this.bullets.get(Number(id));
  }

  getMonsterById(id: Id): MonsterCfg | undefined {
    return this.monsters.get(Number(id));
  }

  getPlantById(id: Id): PlantCfg | undefined {
    return this.plants.get(Number(id));
  }

  /** All plants of a kind, level 1 first. */
  getPlantsByType(type: number): readonly PlantCfg[] {
    return this.plantsByType.get(type) ?? [];
  }

  /** The plant that must be made before this one can be bought for gold. */
  getUnlockPlantById(id: Id): PlantCfg | undefined {
    return this.plantByUnlock.get(Number(id));
  }

  /** The plant that must be made before this one can be bought for diamonds. */
  getDiamondUnlockPlantById(id: Id): PlantCfg | undefined {
    return this.plantByDiamunlock.get(Number(id));
  }

  getGuankaById(id: Id): GuankaCfg | undefined {
    return this.waves.get(Number(id));
  }

  /** The waves of a level. Beyond the last level it is always the last one's. */
  getGuankaTurns(level: number): readonly GuankaCfg[] {
    return this.turns.get(Math.min(level, this.lastGuanka)) ?? [];
  }

  getGuankaCfgByTurn(turn: number, waves: readonly GuankaCfg[]): GuankaCfg | undefined {
    return waves[turn - 1];
  }

  getShuZhiById(id: Id): ShuZhiCfg | undefined {
    return this.strengths.get(Number(id));
  }

  getUnlockCfgById(slot: Id): UnLockCfg | undefined {
    return this.slots.get(Number(slot));
  }

  getTianFuCfgById(id: Id): TianFuCfg | undefined {
    return this.talents.get(Number(id));
  }

  /** What the next draw yields with so many talents in hand. */
  getTianFuCfgByTimes(count: number): TianFuCfg | undefined {
    return this.talentsByDraw.get(count);
  }

  getSkillById(id: Id): SkillCfg | undefined {
    return this.skills.get(Number(id));
  }

  getZhaLanById(id: Id): ZhaLanCfg | undefined {
    return this.fences.get(Number(id));
  }

  /** By the wave that brings the monster. */
  getTuJianById(waveId: Id): TuJianCfg | undefined {
    return this.meetings.get(Number(waveId));
  }

  getBianyiById(id: Id): BianyiCfg | undefined {
    return this.mutations.get(Number(id));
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
