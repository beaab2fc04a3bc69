import { GameEvent } from '../shell/game-event';
import { packFields, type StoragePackData } from './storage-pack-data';

/** Those that only the rules of `StorageData` may change. */
type Ruled =
  | ('diamond' | 'diamondTickets' | 'isMusicOn' | 'isSoundOn' | 'skinIndex' | 'showSkinIndex')
  | ('skinUnlocks' | 'trailSkinUnlocks' | 'sceneUnlocks' | 'videoNums' | 'trailVideoNums');

/** Some changes are told by an event. */
const told = { trailIndex: GameEvent.ChangeTrail, sceneIndex: GameEvent.ChangeScene } as const;
type Told = (typeof told)[keyof typeof told];

class Fields {
  protected data!: StoragePackData;

  protected changed(_event?: Told): void {}
}

for (const name of Object.keys(packFields) as (keyof StoragePackData)[]) {
  Object.defineProperty(Fields.prototype, name, {
    get(this: Fields) {
      return this.data[name];
    },
    set(this: Fields, value: never) {
      this.data[name] = value;
      this.changed(told[name as keyof typeof told]);
    },
  });
}

/** Offers the fields of the saved record as its own. */
export const SavedFields = Fields as new () => Fields & Omit<StoragePackData, Ruled>;
