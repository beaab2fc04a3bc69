import type { Files } from '#engine/files/files';
import type { GunMerge } from '../gun-merge';
import { decodeConfigDataToString } from '../tables/scramble';
import type { TableTexts } from '../tables/tables';

/** Every table file, and under which name it is stored. */
const tableFiles: { readonly [T in keyof TableTexts]: string } = {
  enemy: 'enemy',
  pet: 'pet',
  character: 'character',
  map_all: 'map_all',
  blocks_all: 'blocks_all',
  tiles_all: 'tiles_all',
  dailytask: 'dailytask',
  achievement: 'achievement',
  onlineprize: 'onlineprize',
  airgift: 'airgift',
  prize: 'prize',
  check_in: 'check_in',
  gun: 'gun',
};

const pathOf = (file: string): string => `res/txt/${file}.txt`;
const SETTINGS = 'res/config/config.txt';

const first = ['ui-0.json', 'things-0.json', 'guns-0.json', 'figures-0.json', 'figures-figures.json'];

/** What a newcomer can't meet in his first minute, soonest first. */
const later = [
  'figures-soon-0.json',
  'figures-soon-figures.json',
  'things-later-0.json',
  'ui-later-0.json',
  'pages-0.json',
  'guns-later-0.json',
  ...['figures-later', 'figures-bosses'].flatMap((name) => [`${name}-0.json`, `${name}-figures.json`]),
];

/** The poster and the tables: without them the game can't go on. */
export async function loadFirst(files: Files): Promise<TableTexts> {
  const tables = Object.values(tableFiles).map(pathOf);
  await files.load(['loading-0.json', 'loading/loading_bg.webp']);
  const { missing } = await files.load(tables);
  if (missing.length > 0) throw new Error(`Tables are missing: ${missing.join(', ')}`);
  const text = (file: string): string => decodeConfigDataToString(files.bytes(pathOf(file))!);
  return Object.fromEntries(
    Object.entries(tableFiles).map(([name, file]) => [name, text(file)]),
  ) as unknown as TableTexts;
}

/** Pictures and figures that the home page and the first battle need. What fails comes later. */
export async function loadRest(
  { engine, latePictures, playerData, tables }: GunMerge,
  progress: (share: number) => void,
): Promise<void> {
  const { files } = engine;
  const map = tables.map.getMapImageList(tables.map.clamMapId(playerData.stageId));
  const now = [...first, ...(playerData.isNewbiePlayer ? [] : later), ...map];
  files.expect([...now, ...later]);
  await files.load([...now, SETTINGS], progress);
  playerData.settings.read(files.text(SETTINGS) ?? '');
  void latePictures.load([...now, ...later]);
}
