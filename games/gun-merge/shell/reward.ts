/** What grows level by level. */
export type Growing = 'character' | 'pet' | 'skill';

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
  upgrade?: { of: Growing; id: number; levels: number };
  /** A gun in the park rises to a level. */
  raise?: { slot: number; level: number };
  /** The next spin of the lucky wheel costs nothing. */
  freeSpin?: true;
  /** A battle that the player's counters don't have yet. */
  fought?: Fought | undefined;
}
