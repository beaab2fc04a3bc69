import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { complaints } from './check';
import { plantMergeTables } from './tables';

/** Writes the game's twelve tables into a folder, a row a line. Refuses tables that would break the game. */
export function writePlantMergeTables(folder: string): void {
  const tables = plantMergeTables();
  const found = complaints(tables);
  if (found.length > 0) throw new Error(`The tables don't fit together:\n${found.join('\n')}`);
  mkdirSync(folder, { recursive: true });
  for (const [name, rows] of Object.entries(tables)) {
    const lines = rows.map((row: object) => JSON.stringify(row));
    writeFileSync(join(folder, `${name}.json`), `[\n${lines.join(',\n')}\n]\n`);
  }
}
