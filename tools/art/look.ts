/**
 * Shows all pictures of a sheet as large as the game does, and its figures in all their clips:
 * `npx tsx tools/art/look.ts <game> <sheet> [part of a name]` writes `shots/<game>-<sheet>.png`.
 */
import { mkdir } from 'node:fs/promises';
import { argv } from 'node:process';
import sharp from 'sharp';
import { sheets } from './build';
import { at, flat, rrect, type Svg, shadow } from './kit/draw';
import type { Actor } from './kit/figures/figure-file';
import { frame } from './kit/figures/rig';
import { raster } from './kit/raster';
import { render, still } from './kit/render';
import type { Pictures } from './kit/sheet';

const WIDTH = 1500;
const GROUND = '#a9d163';
/**
 * Pixels per unit for the rasters; sizes that come back in pixels are divided by it before layout.
 */
const SHARP = 1.5;

/**
 * A drawing with its origin at the upper left, and the room it needs in units, caption not
 * counted.
 */
interface Item {
  readonly name: string;
  readonly w: number;
  readonly h: number;
  readonly draw: Svg;
}

const label = (text: string): Svg =>
  `<text x="4" y="13" font-family="Toybox" font-size="11" fill="#2a4a1a">${text}</text>`;

async function pictureItem(name: string, picture: Pictures[string]): Promise<Item> {
  // The pixels may cover only part of the picture, so the image is placed by `offset` while the
  // layout uses the full `source` size. An offset of 30 pixels becomes 20 units.
  const { source, offset, width, height, data } = await raster(picture, SHARP);
  // Light compression is enough, as this PNG is only embedded in the larger drawing.
  const png = await sharp(data, { raw: { width, height, channels: 4 } })
    .png({ compressionLevel: 1 })
    .toBuffer();
  const place = `x="${offset[0] / SHARP}" y="${offset[1] / SHARP}" width="${width / SHARP}" height="${height / SHARP}"`;
  const draw = `<image href="data:image/png;base64,${png.toString('base64')}" ${place}/>`;
  return { name, w: source[0] / SHARP, h: source[1] / SHARP, draw };
}

/** Six moments of each clip, at the size of a fight. */
const clipItems = (name: string, { puppet, clips }: Actor): Item[] =>
  Object.entries(clips).map(([clip, data]) => {
    // A looping clip stops at 0.9, since its end leads back into the moment at 0.
    const moments = [0, 0.2, 0.4, 0.6, 0.8, data.loop ? 0.9 : 1];
    const draw = moments
      .map((moment, i) => at([80 + i * 105, 150, 0.6], shadow() + frame(puppet, data, moment)))
      .join('');
    // Finished pixels: the whole sheet would be too much for one drawing.
    return { name: `${name} ${clip} ${data.ms} ms`, w: 700, h: 172, draw: still(draw, SHARP) };
  });

/**
 * Missing arguments become empty strings, and an empty `part` keeps all names, because every
 * string includes it.
 */
const [, , game = '', name = '', part = ''] = argv;
for (const { sheet } of await sheets(game, name)) {
  const pictures = Object.entries(sheet.pictures ?? {}).filter(([each]) => each.includes(part));
  const figures = Object.entries(sheet.figures ?? {}).filter(([each]) => each.includes(part));
  const items = [
    ...(await Promise.all(pictures.map(([each, picture]) => pictureItem(each, picture)))),
    ...figures.flatMap(([each, actor]) => clipItems(each, actor)),
  ];
  // Items fill rows from left to right; `line` is the height of the tallest one in the current
  // row.
  let [x, y, line] = [10, 10, 0];
  let body = '';
  for (const { name: title, w, h, draw } of items) {
    // Allows 6.2 units per letter, so a long caption over a narrow picture doesn't run into its
    // neighbour.
    const wide = Math.max(w, title.length * 6.2) + 14;
    // Clips 700 wide take 714 each, so two fit in a row and the third wraps. The check on `x` lets
    // an item wider than the sheet stay in an empty row instead of leaving that row blank.
    if (x + wide > WIDTH && x > 10) [x, y, line] = [10, y + line, 0];
    body += at([x, y], label(title) + at([0, 18], draw));
    x += wide;
    line = Math.max(line, h + 30);
  }
  // The height is known only after the last item is placed, so the ground is added here, in front
  // of `body` in the string and thus beneath it.
  const height = y + line + 10;
  const {
    data,
    width,
    height: high,
  } = await render(flat(rrect(0, 0, WIDTH, height), GROUND) + body, 1, [0, 0, WIDTH, height]);
  await mkdir('shots', { recursive: true });
  const file = `shots/${game}-${name}.png`;
  await sharp(data, { raw: { width, height: high, channels: 4 } })
    .png()
    .toFile(file);
  console.log(file, items.length);
}
