/** What time it is for the player: days, offline pay, waits that go on while the page is closed. */
export interface WallClock {
  /** Milliseconds since 1970. */
  now(): number;
}

export const systemClock: WallClock = { now: () => Date.now() };

/** A clock that moves only with the steps of the game. */
export class SetClock implements WallClock {
  constructor(private time: number) {}

  now(): number {
    return this.time;
  }

  pass(ms: number): void {
    this.time += ms;
  }
}
