/*
 * Checks the built atlases on disk against the game's tables. The atlas files are read once while
 * the module loads and all tests share them, so they must have been built before. One test
 * compares names only; those for each ball cut the middle out of its texture and compare the
 * pixels with the splat's colour and with themselves after a turn.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { describe, expect, it } from 'vitest';
import { splatColour } from '../../../games/ball-runner/rules/skin-manager';
import { ballSkin } from '../../../games/ball-runner/tables/balls';
import { sceneSkin } from '../../../games/ball-runner/tables/scenes';
import { trailSkin } from '../../../games/ball-runner/tables/trails';

/**
 * The slash at the end is needed, since file names are appended to it as they are.
 */
const folder = fileURLToPath(new URL('../../../assets/ball-runner/', import.meta.url));

interface Atlas {
  readonly frames: Readonly<Record<string, { readonly frame: Record<'x' | 'y' | 'w' | 'h', number> }>>;
  readonly meta: { readonly image: string };
}

const atlases = readdirSync(folder)
  .filter((file) => /-\d+\.json$/.test(file))
  .map((file): Atlas => JSON.parse(readFileSync(folder + file, 'utf8')));

it('has a picture for every row of the tables and for every opponent', () => {
  const there = new Set(atlases.flatMap(({ frames }) => Object.keys(frames)));
  // Id 0 needs an icon but no texture; id 5 needs the texture res/skin/skin4.
  const wanted = [
    ...ballSkin.flatMap(({ id }) => [`index/skin${id}`, ...(id > 0 ? [`res/skin/skin${id - 1}`] : [])]),
    ...trailSkin.flatMap(({ id }) => [`res/tail/${id}`, `store/img_trail${id}`]),
    ...sceneSkin.map(({ id }) => `store/img_scene${id}`),
    ...Array.from({ length: 99 }, (_, i) => `res/avatar/${i + 1}`),
  ];
  // A failure lists the missing names; a picture that no table asks for is no failure.
  expect(wanted.filter((name) => !there.has(name))).toEqual([]);
});

type Rgb = readonly [r: number, g: number, b: number];
const distance = (a: Rgb, b: Rgb): number => Math.hypot(a[0] - b[0], a[1] - b[1], a[2] - b[2]);

/** The middle of a ball's texture, where it rolls: a grid of one pixel for every four degrees. */
async function equator(texture: number): Promise<Rgb[][]> {
  const name = `res/skin/skin${texture}`;
  const { frames, meta } = atlases.find((atlas) => name in atlas.frames)!;
  const { x, y, w, h } = frames[name]!.frame;
  const [width, height] = [90, 22];
  // Takes the middle half: with y 10 and h 180 that starts at 55 and is 90 high. The nearest
  // kernel keeps real pixels, where a blend would bring in colours between them. Without alpha a
  // pixel is three bytes, as the index in at expects.
  const pixels = await sharp(folder + meta.image)
    .extract({ left: x, top: Math.round(y + h / 4), width: w, height: Math.round(h / 2) })
    .resize(width, height, { fit: 'fill', kernel: 'nearest' })
    .removeAlpha()
    .raw()
    .toBuffer();
  const at = (i: number): Rgb => [pixels[i]!, pixels[i + 1]!, pixels[i + 2]!];
  return Array.from({ length: height }, (_, row) =>
    Array.from({ length: width }, (_, column) => at(3 * (row * width + column))),
  );
}

describe.each(ballSkin.slice(1).map(({ id }) => id))('ball %i', (id) => {
  it('is mainly in the colour of its splat', async () => {
    const { r, g, b } = splatColour(id - 1);
    const splat: Rgb = [255 * r, 255 * g, 255 * b];
    const pixels = (await equator(id - 1)).flat();
    // Of the 90 by 22 = 1980 pixels more than 792 must lie closer than 80 to the splat.
    const alike = pixels.filter((pixel) => distance(pixel, splat) < 80).length / pixels.length;
    expect(alike).toBeGreaterThan(0.4);
  });

  it('shows how it rolls, also at full speed', async () => {
    const rows = await equator(id - 1);
    /** How much changes when it turns by so many degrees. */
    const change = (degrees: number): number => {
      // 42 degrees are 10.5 columns, rounded to 11. The row wraps round: column 85 is compared
      // with column 6.
      const shift = Math.round(degrees / 4);
      const all = rows.flatMap((row) => row.map((pixel, i) => distance(pixel, row[(i + shift) % row.length]!)));
      return all.reduce((sum, each) => sum + each, 0) / all.length;
    };
    // It turns by 42 degrees a step then: what looks the same after that seems to stand still.
    expect(change(42)).toBeGreaterThan(20);
  });
});
