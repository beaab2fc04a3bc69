/** Properties that are worked out anew whenever they are read. */
export const properties = <T extends Readonly<Record<string, () => unknown>>>(reads: T) =>
  Object.defineProperties(
    {},
    Object.fromEntries(Object.entries(reads).map(([name, get]) => [name, { get, enumerable: true }])),
  ) as { readonly [N in keyof T]: ReturnType<T[N]> };
