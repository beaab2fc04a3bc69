/*
 * Lends out a battle's plants, zombies, shots and streaks, building one only when none of its kind
 * is free. The first three are kept apart by level or id, which stays with the object for good;
 * streaks share one pool.
 */
import type { GBattle } from './g-battle';
import { GBullet } from './g-bullet';
import { GPool, type GPoolItem } from './g-pool';
import { GTails } from './g-tails';
import { GTank } from './g-tank';
import { GZombie } from './g-zombie';
import type { World } from './world';

/** One pool for each kind, made when one is first asked for. */
class Pools<T extends GPoolItem> {
  readonly byKind = new Map<number, GPool<T>>();

  constructor(private readonly make: (kind: number) => T) {}

  take(kind: number): T {
    const pool = this.byKind.get(kind) ?? new GPool<T>();
    this.byKind.set(kind, pool);
    return pool.take(() => this.make(kind));
  }

  /** Every one that there is, lent or not. */
  *all(): Iterable<T> {
    // Released ones come too, so the caller has to check `used`.
    for (const pool of this.byKind.values()) yield* pool.objs;
  }
}

/** Plants, zombies, shots and streaks of one battlefield. */
export class GPools {
  readonly tanks: Pools<GTank>;
  readonly zombies: Pools<GZombie>;
  readonly bullets: Pools<GBullet>;
  readonly tails = new GPool<GTails>();

  /**
   * The battle calls this from its own constructor, before its waves and boxes exist: here it may
   * only be kept for later.
   */
  constructor(battle: GBattle, world: World) {
    const { tanks, zombies } = world.data.allSeeds;
    this.tanks = new Pools((level) => new GTank(battle, world.engine, tanks[level]!));
    this.zombies = new Pools((id) => new GZombie(battle, world, zombies[id]!));
    this.bullets = new Pools((id) => new GBullet(battle, world.data, id));
  }

  GetTank(level: number): GTank {
    return this.tanks.take(level);
  }

  GetZombie(id: number, rank: number): GZombie {
    const zombie = this.zombies.take(id);
    // Set after the taking, since a reused zombie may still have the rank of its last life.
    zombie.SetZombieRank(rank);
    return zombie;
  }

  GetBullet(id: number): GBullet {
    return this.bullets.take(id);
  }

  GetTails(): GTails {
    return this.tails.take(() => new GTails());
  }
}
