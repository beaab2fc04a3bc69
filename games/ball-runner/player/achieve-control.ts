/*
 * Waits for `Achieve` events and unlocks the ground that belongs to the kind of achievement. The
 * record keeps the unlock, while `achieveArr` queues the id for whoever shows it.
 */
import type { EnumCurrency } from '../shell/enums';
import type { EventHub } from '../shell/event-hub';
import { GameEvent, type GameEvents } from '../shell/game-event';
import { ResConfigData } from '../tables/res-config-data';
import type { StorageData } from './storage-data';

/** Unlocks grounds by what the player achieves. */
export class AchieveControl {
  /** Unlocked and not shown to the player yet, oldest first. */
  readonly achieveArr: number[] = [];

  constructor(
    hub: EventHub<GameEvents>,
    private readonly record: StorageData,
  ) {
    hub.on(GameEvent.Achieve, this, (value, kind) => this.unlockAchieve(value, kind));
  }

  unlockAchieve(value: number, kind: EnumCurrency): void {
    const scene = ResConfigData.sceneSkin.find(({ currency }) => currency === kind);
    // Reaching `param` exactly is enough. A ground already owned is not queued again, however
    // often the event comes.
    if (!scene || value < scene.param || this.record.isUnlockScene(scene.id)) return;
    this.record.unlockScene(scene.id);
    this.achieveArr.push(scene.id);
  }
}
