import { complaints } from './check';
import { plantMergeTables } from './tables';

/** The game's twelve tables by their path, a row a line. Refuses tables that would break the game. */
export function plantMergeFiles(): Map<string, string> {
  const tables = plantMergeTables();
  const found = complaints(tables);
  if (found.length > 0) throw new Error(`The tables don't fit together:\n${found.join('\n')}`);
  const text = (rows: readonly object[]): string => `[\n${rows.map((row) => JSON.stringify(row)).join(',\n')}\n]\n`;
  return new Map(Object.entries(tables).map(([name, rows]) => [`json/${name}.json`, text(rows)]));
}
