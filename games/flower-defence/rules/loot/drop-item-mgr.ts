import type { Household } from '../../player/household';
import { defs, type Point } from '../../shell/game-def';
import { TimeBindType } from '../../shell/time-mgr';
import type { Entity } from '../entity';
import {
  DropItem,
  type DropItemData,
  EDropItemState,
  type Goal,
  isCoins,
  MAGNIFICATION,
  type Throw,
  updateAll,
} from './drop-item';

/** All that lies on the board or flies to its counter. It goes on while the battle stands still. */
export class DropItemMgr {
  readonly items: DropItem[] = [];
  /** Where each kind goes on the stage, and how wide that is. Set by the view. */
  goalOf: Goal = () => ({ x: 0, y: 0 });
  width = 720;

  constructor(
    private readonly parts: Household,
    /** Where its picture begins on the stage. */
    private readonly board: { readonly move_x: number; readonly move_y: number },
  ) {}

  init(): void {
    this.parts.timer.addTimeEvent(0, TimeBindType.Loop, this.Update, this);
  }

  /** Coins and gems are owed from now on; `settle` strikes off what was booked before. */
  CreateDropItem(target: Entity, { x, y }: Point, data: DropItemData, how: Throw = {}, settle = this.owe(data)): void {
    const { move_x, move_y } = this.board;
    // It keeps its own worth, whatever the next one gets.
    const place = { x: x + move_x, y: y + move_y };
    this.items.push(new DropItem(target, { ...data }, place, how, this.parts, this, settle));
  }

  /** Books it before it falls. */
  owe({ type, count }: DropItemData): () => boolean {
    const { owed } = this.parts;
    if (isCoins(type)) return owed.owe('coin', count);
    if (type === 'purse') return owed.owe('coin', MAGNIFICATION * count);
    return type === 'diamond' ? owed.owe('gem', count) : () => true;
  }

  /** The hamster's things go to their counters at once. */
  MoveDropItem(): void {
    for (const item of [...this.items].reverse()) {
      if (item.Target?.entityName !== defs.Enemy_Treasure && item.State === EDropItemState.DropAni) item.Move();
    }
  }

  Update(ms: number): void {
    updateAll(this.items, ms);
  }
}
