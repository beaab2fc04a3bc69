import type { Files } from '#engine/files/files';
import type { Tables } from './rows';

const names = [
  'Bullet',
  'Monster',
  'Plant',
  'Guanka',
  'ShuZhi',
  'UnLock',
  'tianfu',
  'Skill',
  'zhalan',
  'Tujian',
  'Map',
  'Bianyi',
] as const satisfies readonly (keyof Tables)[];

const pathOf = (name: string): string => `json/${name}.json`;

export const tableFiles = names.map(pathOf);

/** Without one of them nothing can be played, so this fails. */
export async function loadTables(files: Files): Promise<Tables> {
  const { missing } = await files.load(tableFiles);
  if (missing.length > 0) throw new Error(`No tables: ${missing.join(', ')}`);
  // The build has checked every row before it wrote them.
  return Object.fromEntries(names.map((name) => [name, files.json(pathOf(name))])) as unknown as Tables;
}
