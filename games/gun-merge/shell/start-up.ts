import type { Files } from '#engine/files/files';
import type { GunMerge } from '../gun-merge';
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

/** Pictures and figures that the home page and the next battle show. Without the first ones the game can't go on. */
export async function loadRest(
  { engine, latePictures, playerData, tables }: GunMerge,
  progress: (share: number) => void,
): Promise<void> {
  const { files } = engine;
  const map = tables.map.getMapImageList(tables.map.clamMapId(playerData.stageId));
  const now = [...first, ...(playerData.isNewbiePlayer ? [] : later), ...map];
  files.expect([...now, ...later]);
  const { missing } = await files.load([...now, SETTINGS], progress);
  const needed = [...first, ...map].filter((path) => missing.includes(path));
  if (needed.length > 0) throw new Error(`No pictures: ${needed.join(', ')}`);
  playerData.settings.read(files.text(SETTINGS) ?? '');
  void latePictures.load([...now, ...later]);
}
