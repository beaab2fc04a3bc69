import { guarded, type Log } from '../seams/log';

interface Call {
  readonly owner: object;
  readonly run: () => void;
}

/** Calls that cause each other without end go on in the next step. */
const MOST = 1000;

/**
 * Work put off to the end of the step, in the order in which it was asked for. The same call of the same owner runs
 * once, however often that was.
 */
export class Later {
  /** Set while the page is hidden. No step comes then, so calls run as soon as their caller is done. */
  hurry = false;
  private calls: Call[] = [];

  constructor(private readonly log: Log) {}

  call(owner: object, run: () => void): void {
    if (this.calls.some((call) => call.owner === owner && call.run === run)) return;
    this.calls.push({ owner, run });
    if (this.hurry) setTimeout(() => this.flush());
  }

  clear(owner: object): void {
    this.calls = this.calls.filter((call) => call.owner !== owner);
  }

  /** Also run when the page hides, since no step may follow. Calls made meanwhile are run too. */
  flush(): void {
    for (let done = 0; done < MOST; done++) {
      const call = this.calls.shift();
      if (!call) return;
      guarded(this.log, 'A deferred call', call.run);
    }
  }
}
