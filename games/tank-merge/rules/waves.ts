import { drawByWeight } from '#kit/chance/draw-by-weight';
import { COLUMNS, columnX, ROW, SPAWN_Y } from '../tables/places';
import { GameFPS } from './delayed-calls';
import type { GBattle } from './g-battle';
import type { GZombie } from './g-zombie';
import { QuadTree } from './quad-tree';
import { Surges } from './surges';
import type { World } from './world';

/** So near to the deck a zombie is a danger. */
const DANGER = 300;
/** Seconds of rest after all were swept away: until their sunshine has come home. */
export const REST_S = 2;

/** Whether a boss stands where a zombie would come. */
const covers = ({ x, y, width, height, scale }: GZombie, column: number): boolean =>
  Math.abs(column - x) < (width * scale) / 2 && Math.abs(SPAWN_Y - y) < height * scale;

/** Zombies that come down the field: rows without end, or the bosses of a fight. */
export class Waves {
  /** Those that walk, in the order in which they came. */
  readonly _enemys: GZombie[] = [];
  _doUpdateEnemys = true;
  /** How far all zombies walk in this step. */
  zombieMoveDownY = 0;
  /** A zombie is near the deck. */
  inDanger = false;
  /** Dead or alive, rows keep clear of them. */
  bosses: readonly GZombie[] = [];
  private _createEnemyDt = 0;
  private readonly surges: Surges;
  /** In the order in which rows fill them. */
  private columns: readonly number[] = [];
  private tree = new QuadTree<GZombie>({ x: 0, y: 0, width: 0, height: 0 });

  constructor(
    private readonly battle: GBattle,
    private readonly world: Pick<World, 'data' | 'util'>,
    /** The rank that sets the strength of all zombies. */
    private readonly rank: () => number,
    /** No rows: only zombies that were placed. */
    private readonly bossOnly: boolean,
  ) {
    const { data, util } = world;
    this.surges = new Surges(
      util,
      (rank) => this.GetEnemyIdByPlayerRank(rank),
      (kind) => data.allSeeds.zombies[kind]!.hp,
      (rank) => battle.PlayerPower() >= data.allSeeds.playerRanks[rank]!.rightPower,
    );
  }

  /** The field has its size: zombies are filed by where they are on it. Their way is longer or shorter by `stretch`. */
  fit(width: number, height: number, stretch: number): void {
    this.tree = new QuadTree<GZombie>({ x: 0, y: 0, width, height });
    for (const zombie of this._enemys) {
      if (zombie.y > SPAWN_Y) zombie.y = SPAWN_Y + (zombie.y - SPAWN_Y) * stretch;
      this.tree.insert(zombie);
    }
  }

  UpdateEnemys(): void {
    const { battle, _enemys } = this;
    const speed = this.world.data.allSeeds.playerRanks[this.rank()]!.enemyMoveSpd;
    this._createEnemyDt -= GameFPS;
    if (this._createEnemyDt < 0 && !this.bossOnly) this.addRow(speed);
    this.zombieMoveDownY = speed * GameFPS;
    let lowest = Number.NEGATIVE_INFINITY;
    let passed = false;
    for (const zombie of _enemys) {
      zombie.y += this.zombieMoveDownY;
      lowest = Math.max(lowest, zombie.y);
      if (zombie.y > battle.deckY) passed = true;
    }
    this.surges.saw((lowest - SPAWN_Y) / (battle.deckY - SPAWN_Y));
    this.inDanger = !passed && battle.deckY - lowest < DANGER;
    if (passed) battle.BattleFail();
  }

  /** A zombie's feet stand in the middle of its column. */
  RefreshZombie(id: number, rank: number, column: number, above = 0, scale = 1): GZombie {
    const zombie = this.battle.pools.GetZombie(id, rank);
    zombie.x = columnX(column);
    zombie.y = SPAWN_Y - above;
    zombie.scale = scale;
    this._enemys.push(zombie);
    this.tree.insert(zombie);
    this.battle.came.send(zombie);
    return zombie;
  }

  GetEnemyIdByPlayerRank(rank: number): number {
    const { enemyGroup } = this.world.data.allSeeds.playerRanks[rank]!;
    const drawn = drawByWeight(() => this.world.util.RandomRangeFloat(0, 1), Object.values(enemyGroup));
    return Number(Object.keys(enemyGroup)[drawn] ?? 1);
  }

  RemoveEnemy(zombie: GZombie): void {
    const at = this._enemys.indexOf(zombie);
    if (at >= 0) this._enemys.splice(at, 1);
  }

  /** All zombies fall at once, without a shot. */
  sweep(): void {
    this._doUpdateEnemys = false;
    this.inDanger = false;
    for (const zombie of [...this._enemys].reverse()) zombie.Die(true);
  }

  /** Rows go on where they stopped. */
  rest(): void {
    this.battle.delays.RunDelay(REST_S, this.goOn, this);
  }

  refreshTree(): void {
    this.tree.refresh();
  }

  near(x: number, y: number): GZombie[] {
    return this.tree.retrieve(x, y);
  }

  private goOn(): void {
    this._doUpdateEnemys = true;
  }

  /** The next row comes when this one has made room. */
  private addRow(speed: number): void {
    const { surges, world } = this;
    const rank = this.rank();
    const kinds = surges.next(rank);
    // Where tough ones keep together, they also follow each other down their columns.
    if (world.util.RandomRangeFloat(0, 1) >= surges.swell) this.columns = this.shuffled();
    for (const [at, kind] of kinds.entries()) {
      const column = this.columns[at]!;
      if (!this.bosses.some((boss) => covers(boss, columnX(column)))) this.RefreshZombie(kind, rank, column);
    }
    this._createEnemyDt = ROW / speed;
  }

  private shuffled(): number[] {
    const columns = Array.from({ length: COLUMNS }, (_, column) => column);
    for (let at = COLUMNS - 1; at > 0; at--) {
      const other = Math.floor(this.world.util.RandomRangeFloat(0, at + 1));
      [columns[at], columns[other]] = [columns[other]!, columns[at]!];
    }
    return columns;
  }
}
