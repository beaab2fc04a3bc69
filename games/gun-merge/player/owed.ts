import { keepUnreadable, type Storage } from '#engine/seams/storage';

/** Enemies beaten in a battle, and whether it came to its end. */
export interface Fought {
  kills: number;
  isOver: boolean;
}

/** What a page still has to hand over, in a form that outlives the page. */
export interface Reward {
  coins?: number;
  diamonds?: number;
  /** Gun levels for the park. */
  guns?: number[];
  /** Seconds of double output. */
  doubleSeconds?: number;
  character?: number;
  upgrade?: { of: 'character' | 'pet' | 'skill'; id: number; levels: number };
  /** A gun in the park rises to a level. */
  raise?: { slot: number; level: number };
  /** The next spin of the lucky wheel costs nothing. */
  freeSpin?: true;
  /** A battle that the player's counters don't have yet. */
  fought?: Fought | undefined;
}

/**
 * `battle`: won and not yet claimed. `claimed`: its diamonds, which follow the coins. `wheel`: drawn while the wheel
 * still turns. `offline`: earned while away and not yet claimed. `video`: watched, its countdown still runs. `guns`:
 * wait for free slots in the park. `spin`: a spin of the wheel that a video has paid for. `levelUp`, `luckyBox`,
 * `lesson`: won, while their popups are still to come.
 */
export type Debt =
  'battle' | 'claimed' | 'wheel' | 'offline' | 'video' | 'guns' | 'spin' | 'levelUp' | 'luckyBox' | 'lesson';

const KEY = 'owed';

/** Rewards that are on their way to the player. Closing the browser page loses none: they are paid at the next start. */
export class Owed {
  private readonly debts: Partial<Record<Debt, Reward>>;

  constructor(private readonly storage: Storage) {
    this.debts = this.read();
  }

  get(debt: Debt): Reward | undefined {
    return this.debts[debt];
  }

  /** Takes the place of what was owed for the same thing. */
  keep(debt: Debt, reward: Reward): void {
    this.debts[debt] = reward;
    this.save();
  }

  /** The player has it. */
  settle(debt: Debt): void {
    if (!(debt in this.debts)) return;
    delete this.debts[debt];
    this.save();
  }

  private save(): void {
    if (Object.keys(this.debts).length > 0) this.storage.set(KEY, JSON.stringify(this.debts));
    else this.storage.remove(KEY);
  }

  private read(): Partial<Record<Debt, Reward>> {
    const text = this.storage.get(KEY);
    if (text === null) return {};
    try {
      const debts: unknown = JSON.parse(text);
      if (debts instanceof Object) return debts;
    } catch {
      // Kept below, like everything that makes no sense.
    }
    keepUnreadable(this.storage, KEY, text);
    return {};
  }
}
