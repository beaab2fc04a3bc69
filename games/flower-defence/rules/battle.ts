import type { Buffs } from '../player/buffs';
import type { Household } from '../player/household';
import type { GameRoot } from './board/game-root';
import type { BulletMgr } from './bullet-mgr';
import type { EnemyMgr } from './enemy-mgr';
import type { EntityListInView } from './entity-mgr';
import type { DropItemMgr } from './loot/drop-item-mgr';
import type { PlantMgr } from './plant-mgr';

/** What plants, zombies and bullets see of the battle, and what they change in it. */
export interface Battle extends Household {
  /** What cards and the garden add to it. */
  readonly buffs: Buffs;
  readonly entities: EntityListInView;
  readonly plants: PlantMgr;
  readonly enemies: EnemyMgr;
  readonly bullets: BulletMgr;
  readonly board: GameRoot;
  /** What lies on the board. */
  readonly drops: DropItemMgr;
}
