/**
 * Readers for what comes out of storage. Each gives the value if it makes sense, else nothing: the caller then takes
 * the default, so no damaged record can break a rule later.
 */
export type Reader<T> = (stored: unknown) => T | undefined;

const isObject = (stored: unknown): stored is Record<string, unknown> => typeof stored === 'object' && stored !== null;

export const flag: Reader<boolean> = (stored) => (typeof stored === 'boolean' ? stored : undefined);

export const text: Reader<string> = (stored) => (typeof stored === 'string' ? stored : undefined);

/** Any that is finite. */
export const number: Reader<number> = (stored) => (Number.isFinite(stored) ? (stored as number) : undefined);

/** A whole number that is not below the lowest one allowed. */
export const whole =
  (lowest = 0): Reader<number> =>
  (stored) =>
    Number.isSafeInteger(stored) && (stored as number) >= lowest ? (stored as number) : undefined;

/** Entries that make no sense are left out; nothing comes twice. */
export const list =
  <T>(entry: Reader<T>): Reader<T[]> =>
  (stored) => {
    if (!Array.isArray(stored)) return undefined;
    return [...new Set(stored.map(entry).filter((each) => each !== undefined))];
  };

/** Entries that count by their place: each that makes no sense gets this value. */
export const row =
  <T>(entry: Reader<T>, instead: T): Reader<T[]> =>
  (stored) =>
    Array.isArray(stored) ? stored.map((each) => entry(each) ?? instead) : undefined;

export const dictionary =
  <T>(entry: Reader<T>): Reader<Record<string, T>> =>
  (stored) => {
    if (!isObject(stored)) return undefined;
    const read = Object.entries(stored).map(([key, value]) => [key, entry(value)] as const);
    return Object.fromEntries(read.filter((each): each is [string, T] => each[1] !== undefined));
  };

/** An object with these fields. It is dropped as a whole when one of them makes no sense. */
export const fields =
  <T extends object>(readers: { readonly [K in keyof T]: Reader<T[K]> }): Reader<T> =>
  (stored) => {
    if (!isObject(stored)) return undefined;
    const read = Object.entries<Reader<unknown>>(readers).map(
      ([name, reader]) => [name, reader(stored[name])] as const,
    );
    return read.some(([, value]) => value === undefined) ? undefined : (Object.fromEntries(read) as T);
  };

/** What may be missing. */
export const or =
  <T>(reader: Reader<T>, instead: T): Reader<T> =>
  (stored) =>
    reader(stored) ?? instead;
