/*
 * These tests guard the drawing tools and the pictures made with them. The first three feed tiny
 * drawings to the path helpers and to `writeSheet`, which writes pages into a fresh temporary
 * folder, and compare the result with numbers worked out by hand. The others look at the project
 * itself: whether sheets are stale, whether a game's pictures are unique and asked for, and
 * whether the font covers the characters in use. They read folders by relative paths, so they have
 * to run from the project's root.
 */
import { mkdtemp, readdir, readFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { gameNames } from '../../box/games';
import { sheets, staleSheets } from './build';
import { charactersIn } from './fonts';
import { writeSheet } from './kit/atlas';
import { flat, rrect, smooth } from './kit/draw';
import type { Actor } from './kit/figures/figure-file';
import { puppet } from './kit/figures/parts';
import { charactersOf } from './kit/font-file';
import type { Sheet } from './kit/sheet';

test('an even shape comes from one half of its points, and what follows the mirror', () => {
  // Points after the bar are not mirrored, and the mirrored ones run backwards, so that the
  // outline continues without crossing itself.
  expect(smooth('0 -10, 8 -2 .2, 6 9 | 0 4')).toBe(smooth('0 -10, 8 -2 .2, 6 9, -6 9, -8 -2 .2, 0 4'));
  // With nothing behind the bar, a point on the axis such as 0 10 still occurs once: only 8 0 gets
  // a partner.
  expect(flat('0 -10, 8 0, 0 10 |', '#ff0000')).toBe(flat(smooth('0 -10, 8 0, 0 10, -8 0'), '#ff0000'));
});

test('packs drawings with their joints, sizes and borders, equal ones once, and unchanged ones not again', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'art-'));
  // The joint lies a quarter from the left and at the lower edge.
  const red = flat(rrect(-10, -20, 40, 20), '#ff0000');
  // The drawing fills 12 by 12 of a piece that is 40 by 20, so the test can tell the size of the
  // piece from that of its ink.
  const green = { svg: flat(rrect(4, 4, 12, 12), '#00ff00'), w: 40, h: 20, borders: [6, 5, 4, 3] } as const;
  const sheet: Sheet = { pictures: { arm: red, otherArm: red, button: green }, scale: 2 };

  // One entry comes back for the page, although it consists of two files.
  expect(await writeSheet(folder, 'tiny', sheet)).toHaveLength(1);
  const { frames, meta } = JSON.parse(await readFile(join(folder, 'tiny-0.json'), 'utf8'));
  const { arm, otherArm, button } = frames;
  expect(otherArm).toEqual(arm);
  const { frame, anchor } = arm;
  // Two free pixels surround a drawing, so that it has soft edges when it is turned.
  expect(frame).toMatchObject({ w: 84, h: 44 });
  // At scale 2 the joint lies 10 * 2 = 20 from the left and 20 * 2 = 40 from the top; the free
  // pixels add 2 to each.
  expect([anchor.x * frame.w, anchor.y * frame.h].map(Math.round)).toEqual([22, 42]);
  // The size is scaled, 40 by 20 to 80 by 40, but the borders stay in units of the drawing.
  expect(button).toMatchObject({ sourceSize: { w: 80, h: 40 }, borders: { left: 6, top: 5, right: 4, bottom: 3 } });

  const pixel = { left: frame.x + 22, top: frame.y + 20, width: 1, height: 1 };
  const [r, g, , alpha] = await sharp(join(folder, meta.image)).extract(pixel).ensureAlpha().raw().toBuffer();
  expect([r! > 240, g! < 20, alpha]).toEqual([true, true, 255]);

  // The order of these calls matters: the second one finds its own result in the folder and writes
  // nothing, the third has fewer pictures and must write again.
  expect(await writeSheet(folder, 'tiny', sheet)).toEqual([]);
  expect(await writeSheet(folder, 'tiny', { ...sheet, pictures: { arm: red } })).toHaveLength(1);
  expect(await readdir(folder)).toEqual(['tiny-0.json', 'tiny-0.webp']);
});

test('gives each figure a page, and what two of them share the first one', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'art-'));
  const [soul, ...heads] = ['#ffffff', '#ff0000', '#00ff00'].map((colour) => flat(rrect(0, 0, 20, 20), colour));
  const actor = (head: string): Actor => ({
    puppet: puppet(0, [
      { bone: 'head', x: 0, y: 0, svg: head },
      { bone: 'torso', x: 0, y: 0, svg: soul },
    ]),
    clips: {},
  });
  // Both figures have the same torso and differ in their heads, so only the torso may move to the
  // shared page. It is listed under the first figure's name alone.
  const figures = { anna: actor(heads[0]!), bert: actor(heads[1]!) };
  await writeSheet(folder, 'two', { figures, figurePages: true });

  const pages = [0, 1, 2].map(async (page) => JSON.parse(await readFile(join(folder, `two-${page}.json`), 'utf8')));
  const [shared, anna, bert] = await Promise.all(pages);
  expect([shared, anna, bert].map(({ frames }) => Object.keys(frames))).toEqual([
    ['anna/torso'],
    ['anna/head'],
    ['bert/head'],
  ]);
  // The first page names the others, so that a loader which knows only that one can find them.
  expect(shared.meta.related_multi_packs).toEqual(['two-1.json', 'two-2.json']);
});

test('all pictures are built from their present drawings', async () => {
  expect(await staleSheets(), 'Run `npx tsx tools/art/build.ts`, and commit what it writes').toEqual([]);
});

test.each(gameNames)('%s has no picture twice, and no piece of a page that nothing asks for', async (game) => {
  const textOf = async (folder: string): Promise<string> => {
    // Tests are left out, since a name that occurs only there is not used by the game.
    const files = (await readdir(folder, { recursive: true })).filter((file) => /(?<!\.test)\.ts$/.test(file));
    return (await Promise.all(files.map((file) => readFile(`${folder}/${file}`, 'utf8')))).join('');
  };
  const own = (await textOf('kit')) + (await textOf(`games/${game}`));
  const all = own + (await textOf('engine'));
  // For `ui/button-green-down` this looks for 'green' in the kit and the game, or for
  // 'ui/button-green' there and in the engine. The quotes belong to the search, so a name put
  // together at run time is not found.
  const isAsked = (name: string): boolean => {
    const up = name.replace(/-down$/, '');
    const skin = up.replace('ui/button-', '');
    // Any button may be disabled, and then it is grey.
    return skin === 'grey' || own.includes(`'${skin}'`) || all.includes(`'${up}'`);
  };
  const names = (await sheets(game)).flatMap(({ sheet }) => Object.keys(sheet.pictures ?? {}));
  // Keys are unique within a sheet, so a name found here stands in two sheets of the game.
  expect(names.filter((name, i) => names.indexOf(name) < i)).toEqual([]);
  // Tables and numbers call all others.
  const pieces = names.filter((name) => /^(ui|icon|page|hud|word)\/[a-z-]+$/.test(name));
  expect(pieces.filter((name) => !isAsked(name))).toEqual([]);
});

test('one of the fonts has every character that occurs', async () => {
  const there = charactersOf(await readFile('assets/fonts/noto.ttf'));
  const used = await charactersIn(['box', 'bridge', 'engine', 'games', 'kit', 'tools/art', 'tools/tables']);
  expect([...used].filter((character) => !there.has(character))).toEqual([]);
});
