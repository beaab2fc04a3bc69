type Args<M> = M extends (...args: infer A) => unknown ? A : never;
type Answer<M> = M extends (...args: never[]) => infer R ? R : never;

/**
 * Takes the place of a method and decides when it runs, and whether with other arguments. So what only some hosts want
 * hears of everything in the game, and the game needn't know that it has listeners.
 */
export function around<T extends object, K extends keyof T>(
  owner: T,
  name: K,
  act: (go: (...others: Args<T[K]> | []) => Answer<T[K]>, ...args: Args<T[K]>) => Answer<T[K]>,
): void {
  const method = owner[name] as (...args: unknown[]) => Answer<T[K]>;
  const heard = function (this: unknown, ...args: unknown[]): Answer<T[K]> {
    const go = (...others: unknown[]): Answer<T[K]> => method.apply(this, others.length > 0 ? others : args);
    return act(go, ...(args as Args<T[K]>));
  };
  owner[name] = heard as T[K];
}

/** Tells of each change of a field. */
export function watch<T extends object, K extends keyof T>(
  owner: T,
  name: K,
  changed: (from: T[K], to: T[K]) => void,
): void {
  let value = owner[name];
  Object.defineProperty(owner, name, {
    configurable: true,
    enumerable: true,
    get: () => value,
    set(next: T[K]) {
      const before = value;
      value = next;
      if (next !== before) changed(before, next);
    },
  });
}
