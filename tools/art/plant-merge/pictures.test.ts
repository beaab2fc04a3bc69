/*
 * Checks the tables and rules of the game against the files in its asset folder. The folder is
 * listed once as the module loads, and two lookups are built from it: the names of all atlas
 * frames, and the figures by name. The tests share these and change nothing, so they can run in
 * any order.
 */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { describe, expect, it } from 'vitest';
import type { FigureData } from '#engine/figures/rig';
import { type FigureFile, readFigures } from '#engine/files/figure-file';
import { frameAnimations } from '../../../games/plant-merge/rules/battle/frame-animations';
import { monsterClips } from '../../../games/plant-merge/rules/battle/monsters/base-monster';
import { groundFile, pictureFiles } from '../../../games/plant-merge/view/pictures';
import { plantMergeTables } from '../../tables/plant-merge/tables';

// What is shipped must have everything that the tables name and the rules play.

const folder = new URL('../../../assets/plant-merge/', import.meta.url);
const read = (file: string): unknown => JSON.parse(readFileSync(new URL(file, folder), 'utf8'));
const files = readdirSync(folder);
/**
 * The number before the ending tells an atlas from a figure file: `x-0.json` matches,
 * `x-figures.json` does not.
 */
const atlases = files.filter((file) => /-\d+\.json$/.test(file));
const figureFiles = files.filter((file) => file.endsWith('-figures.json'));

const pictures = new Set(atlases.flatMap((file) => Object.keys((read(file) as { frames: object }).frames)));
const figures = new Map<string, FigureData>(
  figureFiles.flatMap((file) => readFigures(read(file) as FigureFile)).map((figure) => [figure.name, figure]),
);
const { Bianyi, Bullet, Map: maps, Monster, Plant, Skill, tianfu, zhalan } = plantMergeTables();

describe('the pictures of the plant-merge game', () => {
  it('show all that the tables name', () => {
    // Each table writes its names without a folder, so the prefix added here must match the one in
    // the atlas. Bullets without a picture of their own, marked by the string '0', are left out,
    // as are monsters with an empty icon.
    const named = [
      ...Plant.map(({ pic }) => `plant/${pic}`),
      ...Bullet.filter(({ pic, pictype, type }) => pic !== '0' && pictype === 0 && type !== 5).map(
        ({ pic }) => `plant/${pic}`,
      ),
      ...Bianyi.map(({ icon }) => `plant/${icon}`),
      ...Monster.filter(({ icon }) => icon).map(({ icon }) => `monster/${icon}`),
      ...zhalan.flatMap(({ icon, pic, zhaopai }) => [icon, pic, zhaopai]).map((name) => `main/${name}`),
      ...[
        ...Skill.map(({ pic }) => pic),
        ...tianfu.map(({ icon }) => icon),
        ...maps.map((map) => map.enclosure_pic),
      ].map((name) => `main/${name}`),
      ...[...frameAnimations.values()].flatMap(({ skins }) => skins),
    ];
    // Comparing the leftovers with an empty list, not a flag, makes a failure print the missing
    // names.
    expect(named.filter((name) => !pictures.has(name))).toEqual([]);
    const grounds = maps.flatMap(({ road_pic, land_pic }) => [road_pic, land_pic]).map(groundFile);
    expect(grounds.filter((name) => !files.includes(name))).toEqual([]);
  });

  it('have no two plants that look alike', () => {
    expect(new Set(Plant.map(({ pic }) => pic)).size).toBe(Plant.length);
  });

  it.each(Monster)('$name walks, strikes and falls in the time that the rules count on', ({ bone }) => {
    // A bone without a figure yields no clips, so the comparison below fails for that monster
    // instead of throwing here.
    const clips = figures.get(bone)?.clips ?? {};
    const times = Object.fromEntries(Object.entries(clips).map(([name, { ms }]) => [name, ms]));
    // The match is exact: a clip too many fails just as a missing one or a wrong length does.
    expect(times).toEqual({ walk: monsterClips.walk.ms, atk: monsterClips.atk.ms, dead: monsterClips.dead.ms });
  });

  it('are all fetched, in files that a phone can swallow', () => {
    // This holds both ways: a file on disk that is not in the list fails, and so does a listed one
    // that is not on disk. The list is copied first because `sort` works in place.
    expect([...pictureFiles].sort()).toEqual([...atlases, ...figureFiles].sort());
    const bytes = (file: string): number => statSync(new URL(file, folder)).size;
    const heavy = files.filter((file) => file.endsWith('.webp') && bytes(file) > 512 * 1024);
    expect(heavy).toEqual([]);
  });
});
