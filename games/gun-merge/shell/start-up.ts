import type { Files } from '#engine/files/files';
import type { LatePictures } from '#kit/pictures/late-pictures';
import { decodeConfigDataToString } from '../tables/scramble';
import { type TableTexts, tableNames } from '../tables/tables';

const pathOf = (table: string): string => `res/txt/${table}.txt`;
const SETTINGS = 'res/config/config.txt';

const first = ['ui-0.json', 'things-0.json', 'guns-0.json', 'figures-0.json', 'figures-figures.json'];

const figures = (...names: string[]): string[] => names.flatMap((name) => [`${name}-0.json`, `${name}-figures.json`]);

/** Pages show these. One that opens by itself waits for them. */
export const pagePictures = ['things-later-0.json', 'ui-later-0.json', 'pages-0.json', 'wheel-0.json'];

/** What home shows from the first moment on of a player's own: better guns, and other heroes and pets. */
const guns = ['park-later-0.json', 'guns-later-0.json'];
const friends = figures('figures-friends');

const soon = figures('figures-soon');
const enemies = figures('figures-later', 'figures-far', 'figures-bosses');

/** What a new player can't meet in the first minute, soonest first. */
const later = [...soon, ...pagePictures, ...guns, ...enemies, ...friends];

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
  readonly hasLaterGuns: boolean;
  readonly hasFriends: boolean;
  progress(share: number): void;
}

/** What the home page and the next battle show. Without the first pictures the game can't go on. Returns the settings. */
export async function loadRest({ files, latePictures, progress, ...player }: Rest): Promise<string> {
  const now = [...first, ...player.map, ...(player.hasLaterGuns ? guns : []), ...(player.hasFriends ? friends : [])];
  files.expect([...now, ...later]);
  const { missing } = await files.load([...now, SETTINGS], progress);
  const needed = now.filter((path) => missing.includes(path));
  if (needed.length > 0) throw new Error(`No pictures: ${needed.join(', ')}`);
  // A player who comes back may meet the enemies of any stage.
  if (!player.isNewPlayer) void latePictures.load([...soon, ...enemies]);
  void latePictures.load(later);
  return files.text(SETTINGS) ?? '';
}
