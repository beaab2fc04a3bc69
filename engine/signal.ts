/** Something that happens and that others want to hear of. Listeners run in the order in which they came. */
export class Signal<Args extends readonly unknown[]> {
  private listeners: { readonly owner: object; readonly run: (...args: Args) => void }[] = [];

  /** The owner ends all its listening at once with `off`. */
  on(owner: object, run: (...args: Args) => void): void {
    this.listeners.push({ owner, run });
  }

  off(owner: object): void {
    this.listeners = this.listeners.filter((listener) => listener.owner !== owner);
  }

  send(...args: Args): void {
    for (const { run } of [...this.listeners]) run(...args);
  }
}
