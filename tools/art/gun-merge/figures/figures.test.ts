/*
 * Checks the built files in the assets folder against the tables of the game. The files are read
 * once while the module loads, into a map of figures and a set of picture names, and the tests
 * then look up what the tables name. Most checks collect what is missing and expect an empty list,
 * so a failure shows the names.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { describe, expect, it } from 'vitest';
import type { FigureData } from '#engine/figures/rig';
import { type FigureFile, readFigures } from '#engine/files/figure-file';
import { characters } from '../../../../games/gun-merge/tables/rows/characters';
import { enemies } from '../../../../games/gun-merge/tables/rows/enemies';
import { guns } from '../../../../games/gun-merge/tables/rows/guns';
import { pets } from '../../../../games/gun-merge/tables/rows/pets';

// What is shipped must have everything that the tables name and the rules play.

const folder = new URL('../../../../assets/gun-merge/', import.meta.url);
const read = (file: string): unknown => JSON.parse(readFileSync(new URL(file, folder), 'utf8'));
const files = readdirSync(folder);

/**
 * If two files hold a figure of the same name, the later one in the listing wins.
 */
const figures = new Map<string, FigureData>(
  files
    .filter((file) => file.endsWith('-figures.json'))
    .flatMap((file) => readFigures(read(file) as FigureFile))
    .map((figure) => [figure.name, figure]),
);
/**
 * Sheets are told from other files by a number before the ending. The keys of their frames are the
 * names of the pictures.
 */
const pictures = new Set(
  files
    .filter((file) => /-\d+\.json$/.test(file))
    .flatMap((file) => Object.keys((read(file) as { frames: object }).frames)),
);

const isPicture = (name: string): boolean => name.endsWith('.png');
/**
 * A name with .png is looked up among the pictures without its ending, any other among the
 * figures.
 */
const isThere = (name: string): boolean =>
  isPicture(name) ? pictures.has(name.replace('.png', '')) : figures.has(name);
/**
 * An unknown figure gives no clips, so the test lists them as missing instead of crashing.
 */
const clipsOf = (name: string): FigureData['clips'] => figures.get(name)?.clips ?? {};

const BOMBER = 5;
const CHARGER = 8;
const THROWS_CHILDREN = 1;
const TODDLER = 20;

describe('the figures of the gun-merge shooter', () => {
  it.each(enemies)('$res can do all that $id does', ({ id, res, type, bltType, isEquip, bltRes, bltDeadResName }) => {
    const clips = clipsOf(res);
    const needed = [
      ...['walk', 'attack', 'dead'],
      ...(isEquip ? ['walk_e', 'attack_e', 'dead_2'] : []),
      ...(type === CHARGER || bltType === THROWS_CHILDREN ? ['attack_2'] : []),
      ...(type === BOMBER ? ['walkAttack'] : []),
      ...(id === TODDLER ? ['jump'] : []),
    ];
    // This must come before the length check, which relies on dead being there.
    expect(needed.filter((clip) => !clips[clip])).toEqual([]);
    // It is gone then.
    expect(clips.dead!.ms).toBeLessThanOrEqual(1200);
    // Empty names are left out, as not every enemy shoots.
    expect([bltRes, bltDeadResName].filter((name) => name && !isThere(name))).toEqual([]);
  });

  // For heroes the order of the clips counts too, not just their presence.
  it('stand and walk in this order as heroes, and bite or throw as pets', () => {
    for (const { res } of characters) expect(Object.keys(clipsOf(res))).toEqual(['idle', 'walk']);
    for (const { res, type } of pets) {
      const needed = type === 2 ? ['show', 'idle'] : ['idle', 'walk', 'attack'];
      expect([res, needed.filter((clip) => !clipsOf(res)[clip])]).toEqual([res, []]);
    }
  });

  // Parts name their pictures without an ending, so it is added to make isThere search the
  // pictures.
  it('have all their pictures, and so have the guns', () => {
    const parts = [...figures.values()].flatMap(({ rig }) => rig.parts.map(({ picture }) => `${picture}.png`));
    const named = [
      ...guns.flatMap(({ res, bltRes }) => [res, bltRes]),
      ...characters.flatMap(({ icon, headIcon }) => [icon, headIcon]),
      ...pets.flatMap(({ icon, bltRes }) => [icon, bltRes]),
    ];
    expect([...parts, ...named].filter((name) => name && !isThere(name))).toEqual([]);
  });
});
