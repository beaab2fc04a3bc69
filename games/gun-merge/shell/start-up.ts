import type { Files } from '#engine/files/files';
import type { LatePictures } from '#kit/pictures/late-pictures';
import { decodeConfigDataToString } from '../tables/scramble';
import { type TableTexts, tableNames } from '../tables/tables';

const pathOf = (table: string): string => `res/txt/${table}.txt`;
const SETTINGS = 'res/config/config.txt';

const first = ['ui-0.json', 'things-0.json', 'guns-0.json', 'figures-0.json', 'figures-figures.json'];

/** What a new player can't meet in the first minute, soonest first. */
const later = [
  'figures-soon-0.json',
  'figures-soon-figures.json',
  'park-later-0.json',
  'things-later-0.json',
  'ui-later-0.json',
  'pages-0.json',
  'wheel-0.json',
  'guns-later-0.json',
  ...['figures-later', 'figures-far', 'figures-friends', 'figures-bosses'].flatMap((name) => [
    `${name}-0.json`,
    `${name}-figures.json`,
  ]),
];

/** The poster and the tables: without them the game can't go on. */
export async function loadFirst(files: Files): Promise<TableTexts> {
  const tables = tableNames.map(pathOf);
  await files.load(['loading-0.json', 'loading/loading_bg.webp']);
  const { missing } = await files.load(tables);
  if (missing.length > 0) throw new Error(`Tables are missing: ${missing.join(', ')}`);
  const textOf = (table: string): string => decodeConfigDataToString(files.bytes(pathOf(table))!);
  return Object.fromEntries(tableNames.map((table) => [table, textOf(table)])) as TableTexts;
}

interface Rest {
  readonly files: Files;
  readonly latePictures: LatePictures;
  /** Pictures of the next battle's map. */
  readonly map: readonly string[];
  readonly isNewPlayer: boolean;
  progress(share: number): void;
}

/** What the home page and the next battle show. Without the first pictures the game can't go on. Returns the settings. */
export async function loadRest({ files, latePictures, map, isNewPlayer, progress }: Rest): Promise<string> {
  const now = [...first, ...(isNewPlayer ? [] : later), ...map];
  files.expect([...now, ...later]);
  const { missing } = await files.load([...now, SETTINGS], progress);
  const needed = [...first, ...map].filter((path) => missing.includes(path));
  if (needed.length > 0) throw new Error(`No pictures: ${needed.join(', ')}`);
  void latePictures.load([...now, ...later]);
  return files.text(SETTINGS) ?? '';
}
