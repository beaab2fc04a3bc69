import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import type { SoundList } from '#engine/sound/sound-list';
import type { Recipe } from './write/recipe';
import type { Score } from './write/score';

/** Several games share a folder of the site, so each name holds the game's. */
export const effectsFile = (game: string): string => `sound-${game}.mp3`;
export const musicFile = (game: string, name: string): string => `music-${game}-${name}.mp3`;
const listFile = (game: string): string => `sound-${game}.json`;

/** What is for some rooms of a game only lies beside its other files. */
const folderOf = (game: string): URL => new URL(`../../../assets/${game.replace(/-rooms$/, '')}/`, import.meta.url);

/** What was rendered for a game so far. */
export function readList(game: string): SoundList {
  const file = new URL(listFile(game), folderOf(game));
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : { effectsFile: '', effects: {}, music: {} };
}

export const writeList = (game: string, list: SoundList): void =>
  writeAsset(game, listFile(game), `${JSON.stringify(list)}\n`);

export function writeAsset(game: string, name: string, content: Uint8Array | string): void {
  mkdirSync(folderOf(game), { recursive: true });
  writeFileSync(new URL(name, folderOf(game)), content);
}

const kit = new URL('./', import.meta.url);
/** The folders of the kit whose code can change how something sounds. */
const sounding = ['write', 'signal', 'play', 'pack'];
const code = sounding
  .flatMap((folder) => readdirSync(new URL(folder, kit)).map((file) => `${folder}/${file}`))
  .sort()
  .map((file) => readFileSync(new URL(file, kit), 'utf8').replace(/\s/g, ''))
  .join('\n');

/** Changes with the notes, with the recipes and with the way of rendering them. */
export const fingerprint = (content: Score | Readonly<Record<string, Recipe>>): string =>
  createHash('sha1')
    .update(code + JSON.stringify(content))
    .digest('hex')
    .slice(0, 12);

/** Where a file stands that the list names. */
export const assetOf = (game: string, file: string): URL => new URL(file.replace(/\?.*/, ''), folderOf(game));

/** Files are asked for with the fingerprint in their address: browsers keep them, and the build knows what is stale. */
export const stamped = (file: string, print: string): string => `${file}?v=${print}`;
