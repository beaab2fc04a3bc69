import { keepUnreadable } from '#engine/seams/storage';
import type { Debt, Shelf } from '#kit/record/debts';
import type { Reward } from '../shell/reward';
import type { Saved } from './saved';

/** What is on its way to the player. Each is owed once at most. */
export interface Owings {
  /** Won and not yet claimed. */
  battle: Reward;
  /** Its diamonds, which follow the coins. */
  claimed: Reward;
  /** Drawn while the wheel still turns. */
  wheel: Reward;
  /** Earned while away and not yet claimed. */
  offline: Reward;
  /** Watched; its countdown still runs. */
  video: Reward;
  /** They wait for free slots in the park. */
  guns: Reward;
  /** A spin of the wheel that a video has paid for. */
  spin: Reward;
  /** Won, while their popups are still to come. */
  levelUp: Reward;
  luckyBox: Reward;
  lesson: Reward;
}

const KEY = 'owed';

/** They have a key of their own beside the player's others. */
export const shelfIn = (saved: Saved): Shelf<Owings> => ({
  read: () => Object.entries(read(saved)).map(([kind, what]) => ({ kind, what }) as Debt<Owings>),
  write(open) {
    if (open.length === 0) saved.storage.remove(KEY);
    else saved.storage.set(KEY, JSON.stringify(Object.fromEntries(open.map(({ kind, what }) => [kind, what]))));
  },
  owned: () => saved.all(),
});

function read({ storage }: Saved): object {
  const text = storage.get(KEY);
  if (text === null) return {};
  try {
    const debts: unknown = JSON.parse(text);
    if (debts instanceof Object) return debts;
  } catch {
    // Kept below, like everything that makes no sense.
  }
  keepUnreadable(storage, KEY, text);
  return {};
}
