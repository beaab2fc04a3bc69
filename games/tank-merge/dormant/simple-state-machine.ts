interface SimpleStateMachineState {
  readonly state: number;
  readonly thisObj: object;
  readonly enter?: (() => void) | undefined;
  readonly exit?: (() => void) | undefined;
  readonly update?: (() => void) | undefined;
}

/** States with what happens on the way in, in them, and on the way out. */
export class SimpleStateMachine {
  readonly states = new Map<number, SimpleStateMachineState>();
  /** Until a state's first update is over. */
  firstUpdate = true;
  curState = -1;
  preState = -1;
  private current: SimpleStateMachineState | undefined;

  Register(thisObj: object, state: number, enter?: () => void, exit?: () => void, update?: () => void): void {
    this.states.set(state, { state, thisObj, enter, exit, update });
  }

  ChangeState(state: number): void {
    this.current?.exit?.call(this.current.thisObj);
    this.preState = this.curState;
    this.curState = state;
    this.current = this.states.get(state);
    this.firstUpdate = true;
    this.current?.enter?.call(this.current.thisObj);
  }

  Update(): void {
    this.current?.update?.call(this.current.thisObj);
    this.firstUpdate = false;
  }
}
