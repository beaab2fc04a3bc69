/** Several objects as one: each name is looked up in the first that has it, for reading, writing and calling. */
export function together(...parts: readonly object[]): object {
  const ownerOf = (name: PropertyKey): object | undefined => parts.find((part) => name in part);
  return new Proxy(
    {},
    {
      has: (_, name) => ownerOf(name) !== undefined,
      get: (_, name) => {
        const owner = ownerOf(name);
        const value: unknown = owner && Reflect.get(owner, name);
        return typeof value === 'function' ? value.bind(owner) : value;
      },
      set: (_, name, value) => Reflect.set(ownerOf(name) ?? parts[0]!, name, value),
    },
  );
}
