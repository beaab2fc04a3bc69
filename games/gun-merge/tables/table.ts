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
