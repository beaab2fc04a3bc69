/*
 * Turns the table texts into the files that the game loads. The tables are checked as a whole
 * before the first file is made, so a complaint leaves no partial result.
 */
import { operatorSettings } from '../../../games/gun-merge/tables/rows/operator-settings';
import { tableTexts } from '../../../games/gun-merge/tables/rows/texts';
import { scramble } from '../../../games/gun-merge/tables/scramble';
import { complaints } from './check';

/** The game's data files by their path: thirteen scrambled tables and the operator's plain settings. */
export function gunMergeFiles(): Map<string, Uint8Array> {
  const found = complaints(tableTexts);
  if (found.length > 0) throw new Error(`The tables don't fit together:\n${found.join('\n')}`);
  const encode = (text: string) => new TextEncoder().encode(text);
  const files = new Map<string, Uint8Array>([['res/config/config.txt', encode(operatorSettings)]]);
  // Encoded to bytes first, because scrambling works on bytes; the settings above skip it.
  for (const [name, text] of Object.entries(tableTexts)) files.set(`res/txt/${name}.txt`, scramble(encode(text)));
  return files;
}
