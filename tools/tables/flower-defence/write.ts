import { strToU8, zipSync } from 'fflate';
import { ConfigUrl } from '../../../games/flower-defence/tables/sheets';
import { complaints } from './check';
import { sheets } from './sheets';

/** The same rows always give the same bytes. */
const mtime = new Date(2020, 11, 8);

/** All sheets in one archive, under its place in the game's folder. */
export function flowerDefenceFiles(): Map<string, Uint8Array> {
  const found = complaints(sheets);
  if (found.length > 0) throw new Error(`The flower defence's sheets:\n${found.join('\n')}`);
  const files = Object.entries(sheets).map(([name, rows]) => [`${name}.json`, strToU8(JSON.stringify(rows))] as const);
  return new Map([[ConfigUrl, zipSync(Object.fromEntries(files), { mtime })]]);
}
