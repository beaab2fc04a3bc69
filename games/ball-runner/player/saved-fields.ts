import type { StoragePackData } from './storage-pack-data';

/** What the fields stand on: the record that holds them and the wish to have it written. */
class Fields {
  protected data!: StoragePackData;

  markSync(): void {}
}

/** A class that offers these fields of the saved record as its own. Setting one asks for a write, and does no more. */
export function savedFields<Name extends keyof StoragePackData>(...names: Name[]) {
  class WithFields extends Fields {}
  for (const name of names) {
    Object.defineProperty(WithFields.prototype, name, {
      get(this: WithFields) {
        return this.data[name];
      },
      set(this: WithFields, value: StoragePackData[Name]) {
        this.data[name] = value;
        this.markSync();
      },
    });
  }
  return WithFields as new () => Fields & Pick<StoragePackData, Name>;
}
