import type { Reader } from './readers';

/** One value of a stored record. */
export interface Field<T> {
  readonly read: Reader<T>;
  /** A new player's value. */
  readonly fresh: () => T;
  /** What a stored record gets that lacks the field or holds nonsense in it, where that differs. */
  readonly missing?: () => T;
}

/** Lets the compiler find a field's type. */
export const field = <T>(how: Field<T>): Field<T> => how;

/** All fields of a record by their stored names. */
export type Fields = Readonly<Record<string, Field<unknown>>>;
export type RecordOf<F extends Fields> = { [K in keyof F]: ReturnType<F[K]['fresh']> };

const make = <F extends Fields>(fields: F, value: (name: string, field: Field<unknown>) => unknown): RecordOf<F> =>
  Object.fromEntries(Object.entries(fields).map(([name, field]) => [name, value(name, field)])) as RecordOf<F>;

export const newRecord = <F extends Fields>(fields: F): RecordOf<F> => make(fields, (_, { fresh }) => fresh());

/** Reads an object field by field. What isn't known here stays: a newer version may have written it. */
export const within =
  <F extends Fields>(fields: F): Reader<RecordOf<F>> =>
  (stored) => {
    if (typeof stored !== 'object' || stored === null || Array.isArray(stored)) return undefined;
    const values = stored as Record<string, unknown>;
    return { ...values, ...make(fields, (name, { read, fresh, missing = fresh }) => read(values[name]) ?? missing()) };
  };

/** The same for a stored text. Undefined: no record at all. */
export function readRecord<F extends Fields>(fields: F, text: string): RecordOf<F> | undefined {
  try {
    return within(fields)(JSON.parse(text));
  } catch {
    return undefined;
  }
}
