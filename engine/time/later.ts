import { guarded, type Log } from '../seams/log';

/** Work put off to the end of the step. The same call of the same owner runs once, however often it was asked for. */
export class Later {
  private calls = new Map<object, Set<() => void>>();

  constructor(private readonly log: Log) {}

  call(owner: object, run: () => void): void {
    const owned = this.calls.get(owner) ?? new Set();
    this.calls.set(owner, owned.add(run));
  }

  clear(owner: object): void {
    this.calls.delete(owner);
  }

  /** Also run when the page hides, since no step may follow. Calls made meanwhile are run too. */
  flush(): void {
    for (let round = 0; this.calls.size > 0 && round < 100; round++) {
      const due = this.calls;
      this.calls = new Map();
      for (const owned of due.values()) for (const run of owned) guarded(this.log, 'A deferred call', run);
    }
  }
}
