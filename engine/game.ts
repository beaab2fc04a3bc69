/** What a page or a test asks of a whole game. */
export interface Game {
  /** Loads what the game needs and opens its first playable screen. Fails only if it can't go on. */
  start(): Promise<void>;
  /** The game's own parts by their names, for whoever drives it from outside. */
  readonly classes: Readonly<Record<string, unknown>>;
  /** The page hides and may never come back: whatever is not stored yet is stored now. */
  hide?(): void;
  /** The page was hidden for more than a minute. Games that pay for time away treat it as a new start. */
  comeBack?(): void;
}
