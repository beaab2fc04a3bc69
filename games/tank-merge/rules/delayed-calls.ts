/** Seconds of one step. */
export const GameFPS = 1 / 60;

interface Call {
  left: number;
  readonly run: () => void;
  readonly owner: object;
}

/** Calls that wait for so many seconds of steps. They count by taking 1/60 off, so 1 s ends in step 60, 0.5 s in step 31. */
export class DelayedCalls {
  private readonly calls: (Call | undefined)[] = [];

  RunDelay(seconds: number, run: () => void, owner: object): void {
    const call = { left: seconds, run, owner };
    const free = this.calls.indexOf(undefined);
    if (free < 0) this.calls.push(call);
    else this.calls[free] = call;
  }

  /** Cancels all calls of this function by this owner. */
  ClearDelay(run: () => void, owner: object): void {
    for (const [at, call] of this.calls.entries()) {
      if (call?.run === run && call.owner === owner) this.calls[at] = undefined;
    }
  }

  /** What is added meanwhile behind the present call counts this step, too. */
  step(): void {
    const { calls } = this;
    for (let at = 0; at < calls.length; at++) {
      const call = calls[at];
      if (!call) continue;
      call.left -= GameFPS;
      if (call.left > 0) continue;
      calls[at] = undefined;
      call.run.call(call.owner);
    }
  }
}
