/*
 * Compares the files in the asset folder with the seed tables, the source text of the game and its
 * lists of files to fetch. The folder is read once, while the module loads, and the four tests
 * share the resulting sets, so the assets must exist before they run. Misses are gathered in a
 * list that has to be empty, so a failed check shows all of its misses at once.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { type FigureFile, readFigures } from '#engine/files/figure-file';
import { laterPictures, neededPictures } from '../../../games/tank-merge/view/pictures';
import { tankMergeSeeds } from '../../tables/tank-merge/write';

// What is shipped must have everything that tables, pages and rules name.

const folder = new URL('../../../assets/tank-merge/', import.meta.url);
/**
 * The slash at the end of folder matters: without it, the file name would replace the last part of
 * the path.
 */
const read = (file: string): unknown => JSON.parse(readFileSync(new URL(file, folder), 'utf8'));
const files = readdirSync(folder);
/**
 * Takes a name such as field-0.json but not plants-figures.json, so no file lands in both lists.
 */
const atlases = files.filter((file) => /-\d+\.json$/.test(file));
const figureFiles = files.filter((file) => file.endsWith('-figures.json'));
const pictures = new Set(atlases.flatMap((file) => Object.keys((read(file) as { frames: object }).frames)));
const figures = new Map(
  figureFiles.flatMap((file) => readFigures(read(file) as FigureFile)).map((figure) => [figure.name, figure]),
);
const { tanks, zombies } = tankMergeSeeds();

it('has a shot, two figures and a portrait for each plant', () => {
  const rows = Object.values(tanks);
  expect(rows).toHaveLength(50);
  expect(rows.filter(({ bulletId }) => !pictures.has(`shot/${bulletId}`))).toEqual([]);
  expect(rows.flatMap(({ id }) => [`Tank${id}`, `Tank${id}A`]).filter((name) => !figures.has(name))).toEqual([]);
  const portraits = readdirSync(new URL('portrait/', folder));
  // The first row is left out; the other 49 need a portrait.
  expect(rows.slice(1).filter(({ id }) => !portraits.includes(`${id}@3.6x.webp`))).toEqual([]);
});

it('has all zombies, and bosses that show how they fare', () => {
  const clips = Object.values(zombies).map(({ id, skin }) => {
    // An unknown boss gets an empty record, so it counts as a miss instead of throwing.
    const boss = figures.get(`Boss${skin}`)?.clips ?? {};
    return id < 16 ? figures.get(`Zombie${skin}`)?.clips.walk : boss.walk && boss.sore && boss.worn && boss.dead;
  });
  expect(clips.filter((clip) => !clip)).toEqual([]);
});

it('has every picture that the code names', () => {
  const game = new URL('../../../games/tank-merge/', import.meta.url);
  const code = readdirSync(game, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .map((file) => readFileSync(new URL(file, game), 'utf8'))
    .join('\n');
  const rooms = new Set([...pictures].map((name) => name.split('/')[0]!));
  // Quoted text with a slash counts only if its first part is a room found in the atlases.
  const named = [...code.matchAll(/'([a-z]+)\/([\w-]+)'/g)].filter(([, room]) => rooms.has(room!));
  // An empty list would pass the next check, so this makes sure that the pattern still finds
  // names.
  expect(named.length).toBeGreaterThan(100);
  expect(named.map(([text]) => text.slice(1, -1)).filter((name) => !pictures.has(name))).toEqual([]);
});

it('fetches all of its files', () => {
  const fetched = new Set([...neededPictures({ highestTank: 1, maxPlayerRank: 1 } as never), ...laterPictures]);
  expect([...atlases, ...figureFiles].filter((file) => !fetched.has(file))).toEqual([]);
});
