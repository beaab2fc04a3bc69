import type { Log } from '#engine/seams/log';

/** One stretch of the way from the opened page to the running game. */
export interface State {
  getName(): string;
  onEnter(): void;
  onLeave?(): void;
}

/** Knows the states by name and is in one of them. */
export class StateHolder {
  private readonly states = new Map<string, State>();
  private current: State | undefined;

  constructor(private readonly log: Log) {}

  registerState(state: State): void {
    const name = state.getName();
    if (this.states.has(name)) this.log.error(`state ${name} repeat`);
    else this.states.set(name, state);
  }

  /** A state may change on as it is entered: the one entered last is current in the end. */
  changeState(name: string): void {
    this.dispose();
    this.current = this.states.get(name);
    this.current?.onEnter();
  }

  getState(name: string): State | undefined {
    return this.states.get(name);
  }

  get curStateName(): string {
    return this.current?.getName() ?? '';
  }

  dispose(): void {
    this.current?.onLeave?.();
    this.current = undefined;
  }
}
