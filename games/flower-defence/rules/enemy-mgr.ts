import { Signal } from '#engine/signal';
import { CLOSE } from '#engine/time/step';
import type { EnemySpawnInfo } from '../shell/events';
import { defs, GameDef } from '../shell/game-def';
import { Getweight } from '../shell/math-utils';
import { ReportDef } from '../shell/report-def';
import { LevelConfigConfig, ZombieConfigConfig } from '../tables/records';
import type { LevelRow } from '../tables/rows';
import { type Blow, Enemy, type Word } from './enemy';
import { Enemy_Treasure, type TreasurePath } from './enemy-treasure';
import { type EntityListInView, EntityMgr } from './entity-mgr';

export const EEnemyType = { ordinary: 0, boss: 1, treasure: 2, Max: 3 } as const;

/** Between two zombies, and before each group. */
const INTERVAL = GameDef.DEFAULT_ENEMY_INTERVAL_MS;
/** The next level, and the boss, are announced so long after the last zombie has gone. */
const PAUSE_MS = 2000;
/** An announcement without a view holds the battle up no longer than this. */
const ANNOUNCEMENT_MS = 3000;
const FIRST_TREASURE_MS = 500;

/** Zombies of one kind that come one after another. */
export interface EnemyGroupEmitter extends Pick<EnemySpawnInfo, 'HP' | 'HpMulti' | 'SPMulti' | 'Speed'> {
  readonly WaveIndex: number;
  readonly EnemyID: number;
  /** So many are still to come. */
  EnemyCount: number;
}

/** Runs the levels: which zombies come when, and what follows when all have gone. */
export class EnemyMgr extends EntityMgr<Enemy> {
  /** The wave that the player sees named. */
  CurWave = 1;
  TotalWave = 5;
  CanCreateNextWave = true;
  /** More zombies of the present wave are to come. */
  IsCreatingWave = false;
  /** The wave of the treasure zombie is on. */
  CanCreatnTreasure = false;
  /** The next zombie is the boss. */
  IsCreateBoss = false;
  /** Kills in this level. */
  DieEnemy = 0;
  GroupEmitterList: EnemyGroupEmitter[] = [];
  private rows: readonly LevelRow[] = [];
  private waveIndex = 1;
  private groupDelay = 0;
  private spawnTime = 0;

  // Other rules listen to these.
  /** The level's next wave is about to come. */
  readonly waveAhead = new Signal<[]>();
  readonly bossFell = new Signal<[coins: number]>();
  /** A zombie comes past the fire hydrant. */
  readonly nearHydrant = new Signal<[]>();

  // The view listens to these.
  readonly struck = new Signal<[enemy: Enemy, blow: Blow]>();
  readonly said = new Signal<[enemy: Enemy, word: Word]>();
  /** All effects on the zombie are over. */
  readonly calmed = new Signal<[enemy: Enemy]>();
  readonly died = new Signal<[enemy: Enemy]>();

  constructor(protected override readonly parts: TreasurePath & { readonly entities: EntityListInView }) {
    super(defs.Enemy, parts);
  }

  Init(): void {
    this.CanCreatnTreasure = false;
    this.parts.events.on('ENEMY_CLEER_INMAP', this, this.waveOver);
  }

  /** The present level from its first wave on. Zombies that are on the board stay. */
  Start(): void {
    const { config, events, gameMgr, notice, policy } = this.parts;
    const { level } = gameMgr;
    const rows = config.GetDataList(LevelConfigConfig).filter((row) => row.Level === level);
    if (rows.length === 0) {
      this.rows = rows;
      notice.show('通全关');
      return;
    }
    this.rows = rows;
    this.CurWave = 1;
    this.TotalWave = rows.length;
    gameMgr.isDoubleAtk = false;
    events.event('GAME_START_NEWWAVE');
    if (policy.isMain()) notice.show(`第${level}关`);
    this.waveIndex = 1;
    this.DieEnemy = 0;
    this.spawnTime = 0;
    this.IsCreateBoss = false;
    this.buildGroups();
  }

  /** After the last level no zombies are left to come. */
  get hasLevel(): boolean {
    return this.rows.length > 0;
  }

  Update(ms: number): void {
    if (this.CanCreatnTreasure) {
      this.updateTreasure();
      return;
    }
    this.groupDelay += ms;
    const [head] = this.GroupEmitterList;
    if (!head) this.IsCreatingWave = false;
    if (!head || !this.CanCreateNextWave) return;
    if (head.WaveIndex !== this.waveIndex) {
      this.IsCreatingWave = false;
      this.waveIndex = this.CurWave = head.WaveIndex;
      this.CanCreateNextWave = false;
      this.waveAhead.send();
    } else if (this.groupDelay + CLOSE >= INTERVAL) {
      this.IsCreatingWave = true;
      this.spawn(head, ms);
    }
  }

  GetEnemy(id: number, info: EnemySpawnInfo, isBoss = false): Enemy {
    const Kind = info.Type === EEnemyType.treasure ? Enemy_Treasure : Enemy;
    const enemy = new Kind(id, info, isBoss, this.parts);
    this.entityName = enemy.entityName;
    return this.add(enemy);
  }

  /** The zombies at which plants aim: while a treasure zombie walks, only that one. */
  get EnemyList(): Enemy[] {
    return this.GetListByType();
  }

  GetEmemyConfigByID(id: number): ZombieConfigConfig | undefined {
    return this.parts.config.GetData(ZombieConfigConfig, id);
  }

  /** What an ordinary zombie of the level's first wave is worth, also before the level has begun. */
  getSmallEnemyReward(): number {
    const { config, gameMgr } = this.parts;
    const first = config.GetLevelConfigByID(gameMgr.level, 1);
    const coin = first && config.GetZombieBalanceConfigByLevel(first.HP1)?.Coin;
    return coin ? Math.floor(coin * (first.SPMulti1 || 1)) : 0;
  }

  /** The treasure zombie comes. All others vanish, and their wave begins anew when it has gone. */
  WaveReset(): void {
    const { engine, gameMgr, windows } = this.parts;
    this.CanCreatnTreasure = this.CanCreateNextWave = true;
    for (const enemy of [...this.EnemyList].reverse()) this.RemoveEntityFromView(enemy, false);
    this.buildGroups();
    // An announced boss comes later.
    engine.timers.clear(this, 'boss');
    gameMgr.stoppedBy.add(this);
    engine.timers.after(this, ANNOUNCEMENT_MS, () => this.announced(), { name: 'announcement' });
    windows.showWindow('WinShowTreasure');
    if (this.parts.own.treasureGuide === 0) {
      engine.timers.after(this, FIRST_TREASURE_MS, () => this.createTreasure());
    }
  }

  /** The treasure zombie was announced: the battle goes on. */
  announced(): void {
    this.parts.engine.timers.clear(this, 'announcement');
    this.parts.gameMgr.stoppedBy.delete(this);
  }

  /** Leaves out all waves before the boss. */
  turnToBoss(): void {
    if (this.GroupEmitterList.length <= 1) return;
    this.GroupEmitterList = this.GroupEmitterList.slice(-1);
    this.ClearListInViewByType();
    this.IsCreatingWave = false;
    this.waveIndex = this.CurWave = this.GroupEmitterList[0]!.WaveIndex;
    this.waveOver();
  }

  /** Only the boss is left to come. */
  get isBossNext(): boolean {
    return this.GroupEmitterList.length === 1;
  }

  announceBoss(): void {
    const { engine, events, windows } = this.parts;
    this.IsCreateBoss = true;
    engine.timers.after(
      this,
      PAUSE_MS,
      () => {
        events.event('ENEMY_CREATE_BOSS');
        windows.showWindow('WinShowBoss');
      },
      { name: 'boss' },
    );
  }

  protected override get isCreatingWave(): boolean {
    return this.IsCreatingWave;
  }

  /** The groups that are still to come, wave by wave. */
  private buildGroups(): void {
    this.groupDelay = 0;
    this.GroupEmitterList = this.rows
      .flatMap((row, index) => groupsOf(row, index + 1))
      .filter(({ WaveIndex }) => WaveIndex >= this.CurWave);
  }

  private spawn(head: EnemyGroupEmitter, ms: number): void {
    this.spawnTime += ms;
    if (head.EnemyCount === 0) {
      this.GroupEmitterList.shift();
      this.groupDelay = 0;
      // The first of the next group comes without waiting for a second time.
      this.spawnTime = Number.POSITIVE_INFINITY;
    } else if (this.spawnTime + CLOSE >= INTERVAL) {
      const { EnemyID: ID, HP, HpMulti, SPMulti, Speed } = head;
      const Type = this.GetEmemyConfigByID(ID)?.Type ?? EEnemyType.ordinary;
      head.EnemyCount -= 1;
      this.spawnTime = 0;
      const IsBoss = this.IsCreateBoss;
      this.parts.events.event('GAME_CREATE_ONEENEMY', { ID, Type, HP, HpMulti, SPMulti, Speed, IsBoss });
    }
  }

  /** It comes once, for kills that were counted. Without any the wave is over at once. */
  private updateTreasure(): void {
    const { events, gameMgr, own } = this.parts;
    const isHere = this.GetListByType(defs.Enemy_Treasure).length > 0;
    if (isHere || own.treasureGuide === 0) return;
    if (own.killCnt === 0) {
      this.CanCreatnTreasure = false;
      return;
    }
    own.killCnt = 0;
    gameMgr.SaveData();
    this.createTreasure();
    events.event('GAME_TREASURE_TIPS', 0);
  }

  private createTreasure(): void {
    const { config, engine, events, gameMgr } = this.parts;
    const kinds = config.GetDataList(ZombieConfigConfig).filter(({ Type }) => Type === EEnemyType.treasure);
    const place = Getweight(
      engine.random,
      kinds.map(({ Weight = 0 }) => Weight),
    );
    const kind = kinds[place - 1];
    const row = config.GetLevelConfigByID(gameMgr.level, this.CurWave);
    if (!kind || !row) {
      this.CanCreatnTreasure = false;
      return;
    }
    const { HP1: HP, Goblin: HpMulti, Speed1, Speed2: Speed = Speed1 } = row;
    const { ID, Type } = kind;
    events.event('GAME_CREATE_ONEENEMY', { ID, Type, HP, HpMulti, SPMulti: 0, Speed, IsBoss: false });
  }

  private waveOver(): void {
    if (this.IsCreatingWave) return;
    const { events, gameMgr, policy } = this.parts;
    this.CanCreateNextWave = true;
    this.groupDelay = 0;
    gameMgr.isDoubleAtk = false;
    events.event('GAME_START_NEWWAVE');
    this.IsCreateBoss = false;
    if (this.isBossNext) this.announceBoss();
    if (this.GroupEmitterList.length > 0) policy.playSound('SUCCESS');
    else this.levelPassed();
  }

  private levelPassed(): void {
    const { common, engine, gameMgr, notice, player, policy } = this.parts;
    if (gameMgr.level === 1) player.reportOnce(ReportDef.EVENT_NEW_PLAYER_OVERLEVEL1);
    if (gameMgr.level === 2) player.reportOnce(ReportDef.EVENT_NEW_PLAYER_OVERLEVEL2);
    notice.show('通关');
    gameMgr.PassLevel();
    engine.timers.after(this, PAUSE_MS, () => this.Start());
    policy.playSound('SUCCESS2');
    common.mpsdk.reportEvent(ReportDef.Event_PASSLEVEL, `${gameMgr.level}`, `${player.GetMaxUnlockPlantLevel()}`);
    player.setIsFirstFailInLevel(false);
    gameMgr.isAddBuffInThisLevel = false;
  }
}

/** A wave has one or two groups. */
function groupsOf(row: LevelRow, WaveIndex: number): EnemyGroupEmitter[] {
  const { Enemy2, Count2 = 0, HP2 = 0, HpMulti2 = 0, SPMulti2 = 0, Speed2 = 0 } = row;
  const first: EnemyGroupEmitter = {
    WaveIndex,
    EnemyID: row.Enemy1,
    EnemyCount: row.Count1,
    HP: row.HP1,
    HpMulti: row.HpMulti1,
    SPMulti: row.SPMulti1,
    Speed: row.Speed1,
  };
  if (!Enemy2) return [first];
  const second = { EnemyID: Enemy2, EnemyCount: Count2, HP: HP2, HpMulti: HpMulti2, SPMulti: SPMulti2, Speed: Speed2 };
  return [first, { WaveIndex, ...second }];
}
