/** Games that pay for time away treat a return after this long as a new start. */
export const LONG_AWAY_MS = 60_000;

/** What a page or a test asks of a whole game. */
export interface Game {
  /** Loads what the game needs and opens its first playable screen. Fails only if it can't go on. */
  start(): Promise<void>;
  /** The game's own parts by their names, for tests and tools that drive it from outside. */
  readonly classes: Readonly<Record<string, unknown>>;
  /** The page hides and may never come back: whatever is not stored yet is stored now. */
  hide?(): void;
  /** The page was hidden for so long and is seen again. */
  comeBack?(awayMs: number): void;
}
