/**
 * Takes the place of a method and decides when it runs. So what only some hosts want hears of everything in the game,
 * and the game needn't know that anybody listens.
 */
export function around<K extends string, A extends readonly unknown[], R>(
  owner: { [key in K]: (...args: A) => R },
  name: K,
  act: (go: () => R, ...args: A) => R,
): void {
  const method = owner[name];
  owner[name] = function heard(this: unknown, ...args: A): R {
    return act(() => method.apply(this, args), ...args);
  };
}

/** Tells of each change of a field. */
export function watch<K extends string, V>(owner: { [key in K]: V }, name: K, changed: (from: V, to: V) => void): void {
  let value = owner[name];
  Object.defineProperty(owner, name, {
    configurable: true,
    enumerable: true,
    get: () => value,
    set(next: V) {
      const before = value;
      value = next;
      if (next !== before) changed(before, next);
    },
  });
}
