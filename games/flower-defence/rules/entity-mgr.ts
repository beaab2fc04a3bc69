import type { EventMgr } from '../shell/event-mgr';
import { defs, type EntityName } from '../shell/game-def';
import type { Entity } from './entity';

/** All entities on the board by the names of their kinds, in the order in which they came. Managers share the lists. */
export class EntityListInView {
  /** Batteries and hamster: they never leave. */
  readonly fixed: Entity[] = [];
  private readonly lists = new Map<EntityName, Entity[]>();

  of(name: EntityName): Entity[] {
    const list = this.lists.get(name) ?? [];
    this.lists.set(name, list);
    return list;
  }

  /** Clips go on while the battle stands still. */
  step(ms: number): void {
    for (const entity of this.fixed) entity.head.step(ms);
    for (const list of this.lists.values()) for (const entity of [...list]) entity.head.step(ms);
  }
}

interface Stage {
  readonly entities: EntityListInView;
  readonly events: EventMgr;
}

/** Brings one kind onto the board and takes it off. */
export class EntityMgr<E extends Entity = Entity> {
  constructor(
    protected entityName: EntityName,
    protected readonly parts: Stage,
  ) {}

  /** The live list, not a copy. */
  GetListByType(name: EntityName = this.entityName): E[] {
    // Each kind has a list of its own.
    return this.parts.entities.of(name) as E[];
  }

  protected add(entity: E): E {
    entity.isInViewList = true;
    this.GetListByType(entity.entityName).push(entity);
    return entity;
  }

  /** With a wave's last zombie an event says that the wave is over. */
  RemoveEntityFromView(entity: E, notify = true): void {
    const list = this.GetListByType(entity.entityName);
    const at = list.indexOf(entity);
    if (at < 0) return;
    list.splice(at, 1);
    entity.isInViewList = false;
    const isWaveOver = entity.entityName === defs.Enemy && list.length === 0 && !this.isCreatingWave;
    if (notify && isWaveOver) {
      const IsBoss = 'isBoss' in entity && entity.isBoss === true;
      this.parts.events.event('ENEMY_CLEER_INMAP', { IsBoss });
    }
    entity.Dispose();
  }

  /** Removes it without an event. */
  ClearListInViewByType(): void {
    for (const entity of [...this.GetListByType()].reverse()) this.RemoveEntityFromView(entity, false);
  }

  /** Zombies of the present wave are still being asked for. */
  protected get isCreatingWave(): boolean {
    return false;
  }
}
