/** A method, and the object on which it is called. */
export class Delegate {
  _delegateMethod: ((...given: never[]) => void) | null | undefined;
  _theObj: unknown;

  init(method: Delegate['_delegateMethod'], thisObj?: unknown): void {
    this._delegateMethod = method;
    this._theObj = thisObj;
  }

  run(...given: never[]): void {
    this._delegateMethod?.apply(this._theObj, given);
  }
}
