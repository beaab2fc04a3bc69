import type { Random } from '#engine/seams/random';
import { drawByWeight } from '#kit/chance/draw-by-weight';
import type { Owner } from './owner';
import { type Layout, readTable } from './table-text';

/** The records of one file by their first column. All callers get the same object. */
export class Table<R extends object> {
  readonly configMap = new Map<number, R>();

  constructor(text: string, layout: Layout<R>) {
    for (const record of readTable(text, layout)) this.configMap.set(Object.values(record)[0], record);
  }

  getConfig(id: number): R | null {
    return this.configMap.get(id) ?? null;
  }

  /** In the order of the file. */
  getAllConfig(): R[] {
    return [...this.configMap.values()];
  }
}

/** What prices, draws and goals follow. */
export interface Around {
  readonly random: Random;
  readonly player: () => Owner;
}

/** A table whose answers follow chance and the player. */
export class LiveTable<R extends object> extends Table<R> {
  constructor(
    text: string,
    layout: Layout<R>,
    protected readonly around: Around,
  ) {
    super(text, layout);
  }
}

/** One of the records, each as likely as its weight says: the first when none weighs anything, null when there is none. */
export const drawOne = <R extends { weight: number }>(random: Random, table: Table<R>): R | null => {
  const records = table.getAllConfig();
  return (
    records[
      drawByWeight(
        random,
        records.map(({ weight }) => weight),
      )
    ] ??
    records[0] ??
    null
  );
};
