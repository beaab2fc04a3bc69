import type { Tables } from '../tables/tables';
import type { PlayerSaveKey, Saved } from './saved';

export interface OwnedListOptions {
  key: PlayerSaveKey;
  /** Whether the tables know this item. */
  isKnown(id: number): boolean;
  maxLevel(id: number): number;
  /** Stored levels above the cap come down to it. */
  capAtLoad: boolean;
  /** The item has a new level. */
  onLevel(id: number, level: number): void;
}

/** Heroes, pets or skills that the player owns, each with its level. They are saved as "id,level|id,level". */
export class OwnedList {
  readonly ids: number[] = [];
  readonly levels: number[] = [];

  constructor(
    private readonly saved: Saved,
    private readonly options: OwnedListOptions,
  ) {}

  has(id: number): boolean {
    return this.ids.includes(id);
  }

  level(id: number): number {
    return this.levels[this.ids.indexOf(id)] ?? 0;
  }

  /** Adds the item at level 1 and saves, unless it is owned already or unknown. */
  give(id: number): void {
    if (id <= 0 || this.has(id) || !this.options.isKnown(id)) return;
    this.own(id, 1);
    this.save();
  }

  /** False when it isn't owned or has reached its highest level. */
  upgrade(id: number, levels: number): boolean {
    const { isKnown, maxLevel, onLevel } = this.options;
    const level = this.level(id);
    if (level === 0 || !isKnown(id) || level >= maxLevel(id)) return false;
    const raised = Math.min(level + levels, maxLevel(id));
    this.levels[this.ids.indexOf(id)] = raised;
    onLevel(id, raised);
    this.save();
    return true;
  }

  /** Owned items that can still rise. */
  growing(): { id: number; level: number }[] {
    return this.ids
      .map((id, i) => ({ id, level: this.levels[i]! }))
      .filter(({ id, level }) => level < this.options.maxLevel(id));
  }

  /** Items that the tables don't know are left out; the text that named them is kept. */
  load(): void {
    const { key, isKnown, maxLevel, capAtLoad } = this.options;
    this.ids.length = this.levels.length = 0;
    for (const entry of this.saved.entries(key)) {
      const [id = 0, level = 0] = entry.map(Number);
      if (id <= 0 || this.has(id)) continue;
      if (isKnown(id) && Number.isFinite(level)) {
        this.own(id, Math.max(1, capAtLoad ? Math.min(level, maxLevel(id)) : level));
      } else {
        this.saved.keepUnreadable(key);
      }
    }
  }

  /** Without saving. */
  own(id: number, level: number): void {
    this.ids.push(id);
    this.levels.push(level);
    this.options.onLevel(id, level);
  }

  /** An empty list leaves the old text as it was. */
  save(): void {
    if (this.ids.length === 0) return;
    this.saved.write(this.options.key, this.ids.map((id, i) => `${id},${this.levels[i]}`).join('|'));
  }
}

/** The tables' records follow the level that the player owns. */
function growing(
  saved: Saved,
  key: 'characterList' | 'petList',
  table: Tables['character'] | Tables['pet'],
): OwnedList {
  return new OwnedList(saved, {
    key,
    isKnown: (id) => table.getConfig(id) !== null,
    maxLevel: (id) => table.getConfig(id)?.maxLevel ?? 0,
    capAtLoad: true,
    onLevel: (id, level) => {
      table.getConfig(id)!.currLevel = level;
      table.CalUpgradeValues(id);
    },
  });
}

export const ownedCharacters = (saved: Saved, tables: Tables) => growing(saved, 'characterList', tables.character);

export const ownedPets = (saved: Saved, tables: Tables) => growing(saved, 'petList', tables.pet);

export const ownedSkills = (saved: Saved, { skill }: Tables) =>
  new OwnedList(saved, {
    key: 'skillList',
    isKnown: (id) => id <= skill.SKILL_COUNT,
    maxLevel: (id) => skill.getSkillMaxLvl(id),
    capAtLoad: false,
    onLevel: () => {},
  });
