import { mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, extname } from 'node:path';
import { isDeepStrictEqual } from 'node:util';
import { MaxRectsPacker } from 'maxrects-packer/dist/maxrects-packer.mjs';
import sharp, { type OverlayOptions } from 'sharp';
import { figureFile, partPictures } from './figures/figure-file';
import { type Raster, raster, VERSION } from './raster';
import type { Image } from './render';
import type { Borders, Pictures, Piece, Sheet } from './sheet';
import { hash, type Svg } from './svg';

/** Runs through a list with a few at a time, so that thousands of pictures don't wait in memory. */
async function each<T>(list: readonly T[], run: (item: T) => Promise<void>): Promise<void> {
  const rest = [...list];
  const lane = async (): Promise<void> => {
    for (let item = rest.shift(); item !== undefined; item = rest.shift()) await run(item);
  };
  await Promise.all(Array.from({ length: 8 }, lane));
}

/** Quality of the transparency: below 80 soft lights show rings. */
const ALPHA = 80;

/** The bytes of a file, in the kind that its name tells. */
function encode({ width, height, data }: Image, file: string, quality: number): Promise<Buffer> {
  const image = sharp(data, { raw: { width, height, channels: 4 } });
  if (file.endsWith('.jpg')) return image.removeAlpha().jpeg({ quality, mozjpeg: true }).toBuffer();
  if (file.endsWith('.png')) return image.png({ palette: true, quality: 92, effort: 9 }).toBuffer();
  return image.webp({ quality, alphaQuality: ALPHA, effort: 5 }).toBuffer();
}

const readJson = async (file: string): Promise<Record<string, unknown>> =>
  JSON.parse(await readFile(file, 'utf8').catch(() => '{}'));

const writeJson = (file: string, data: object): Promise<void> => writeFile(file, `${JSON.stringify(data)}\n`);

const kilobytes = (bytes: Uint8Array): string => `${Math.ceil(bytes.length / 1024)} KB`;

/**
 * Writes a sheet to `folder`: atlases `<name>-0.json` and `.webp`, `-1` and so on, figures as `<name>-figures.json`,
 * or each picture as a file of its own. Nothing is rendered for files that come from the same drawings.
 * Tells what it has written.
 */
export async function writeSheet(folder: string, name: string, sheet: Sheet): Promise<string[]> {
  await mkdir(folder, { recursive: true });
  const write = sheet.apart ? writeApart : writeAtlas;
  return write(folder, name, complete(sheet));
}

/** Whether the files of a sheet come from its present drawings. Nothing is drawn to find out. */
export async function isBuilt(folder: string, name: string, sheet: Sheet): Promise<boolean> {
  const whole = complete(sheet);
  return sheet.apart
    ? isDeepStrictEqual(await readJson(listOf(folder, name)), fingerprints(whole))
    : (await builtFrom(folder, name)) === fingerprint(whole);
}

/** With all that a sheet may leave open, and the parts of its figures among its pictures. */
function complete(sheet: Sheet): Required<Sheet> {
  const { apart = false, figures = {}, figurePages = false } = sheet;
  const usual = apart ? { scale: 1, quality: 84 } : { scale: 1.2, quality: 78 };
  const pictures = { ...sheet.pictures, ...partPictures(figures).pictures };
  return { size: 2048, ...usual, ...sheet, apart, figures, figurePages, pictures };
}

/** What an atlas comes from. */
function fingerprint({ scale, size, quality, pictures, figures, figurePages }: Required<Sheet>): string {
  const source = [VERSION, ALPHA, scale, size, quality, pictures, figures];
  return hash(JSON.stringify(figurePages ? [...source, 'figurePages'] : source));
}

/** What the present files of an atlas came from. */
async function builtFrom(folder: string, name: string): Promise<string | undefined> {
  const { meta } = (await readJson(`${folder}/${name}-0.json`)) as { meta?: { fingerprint?: string } };
  return meta?.fingerprint;
}

/** What each single file comes from. */
function fingerprints({ scale, quality, pictures }: Required<Sheet>): Record<string, string> {
  const of = (picture: Svg | Piece): string => hash(JSON.stringify([VERSION, ALPHA, scale, quality, picture]));
  return Object.fromEntries(Object.entries(pictures).map(([name, picture]) => [name, of(picture)]));
}

/** It tells what single files came from. */
const listOf = (folder: string, sheet: string): string => `${folder}/${sheet}-fingerprints.json`;

/** Single files, named after their pictures: `map/lawn_01.jpg`. Without an ending they are WebP. */
async function writeApart(folder: string, sheetName: string, sheet: Required<Sheet>): Promise<string[]> {
  const { pictures, scale, quality } = sheet;
  const pathOf = (name: string): string => `${folder}/${name}${extname(name) ? '' : '.webp'}`;
  const list = listOf(folder, sheetName);
  const old = await readJson(list);
  const now = fingerprints(sheet);
  const report: string[] = [];
  await each(Object.entries(pictures), async ([name, picture]) => {
    if (old[name] === now[name]) return;
    const file = pathOf(name);
    const image = await raster(picture, scale, true);
    const bytes = await encode(image, file, quality);
    await mkdir(dirname(file), { recursive: true });
    await writeFile(file, bytes);
    report.push(`${file}: ${image.width} x ${image.height}, ${kilobytes(bytes)}`);
  });
  const gone = Object.keys(old).filter((name) => !(name in now));
  for (const name of gone) await rm(pathOf(name), { force: true });
  if (report.length + gone.length > 0) await writeJson(list, Object.fromEntries(Object.entries(now).sort()));
  return report;
}

/** Stands for the name of a figure where several have a picture, or none. */
const SHARED = '';

/** One place in an atlas, shared by all pictures that are drawn alike. */
interface Frame {
  readonly names: readonly string[];
  readonly raster: Raster;
  readonly borders: Borders | undefined;
}

async function frames(pictures: Pictures, scale: number): Promise<Frame[]> {
  const alike = new Map<string, { names: string[]; picture: Svg | Piece }>();
  for (const [name, picture] of Object.entries(pictures)) {
    const key = JSON.stringify(picture);
    const { names } = alike.get(key) ?? { names: [] };
    alike.set(key, { names: [...names, name], picture });
  }
  const drawn: Frame[] = [];
  await each([...alike.values()], async ({ names, picture }) => {
    const borders = typeof picture === 'string' ? undefined : picture.borders;
    drawn.push({ names, raster: await raster(picture, scale), borders });
  });
  // The order of work must not show in the files.
  return drawn.sort((a, b) => (a.names[0]! < b.names[0]! ? -1 : 1));
}

/** The pictures that may lie on one page. */
function groups({ pictures, figures, figurePages }: Required<Sheet>): Pictures[] {
  if (!figurePages) return [pictures];
  const owners = new Map<Svg | Piece, string>();
  for (const [name, { puppet }] of Object.entries(figures)) {
    for (const { svg } of puppet.parts) owners.set(svg, (owners.get(svg) ?? name) === name ? name : SHARED);
  }
  const ownerOf = (picture: Svg | Piece): string => owners.get(picture) ?? SHARED;
  return [SHARED, ...Object.keys(figures)]
    .map((owner) => Object.fromEntries(Object.entries(pictures).filter(([, picture]) => ownerOf(picture) === owner)))
    .filter((group) => Object.keys(group).length > 0);
}

const size = (w: number, h: number): { w: number; h: number } => ({ w, h });

/** One frame in the form that PixiJS reads. */
function frameData({ raster, borders }: Frame, x: number, y: number): object {
  const { width, height, source, offset, anchor } = raster;
  return {
    frame: { x, y, ...size(width, height) },
    sourceSize: size(...source),
    spriteSourceSize: { x: offset[0], y: offset[1], ...size(width, height) },
    anchor: { x: +anchor[0].toFixed(4), y: +anchor[1].toFixed(4) },
    ...(borders && { borders: { left: borders[0], top: borders[1], right: borders[2], bottom: borders[3] } }),
  };
}

async function writeAtlas(folder: string, name: string, sheet: Required<Sheet>): Promise<string[]> {
  const { figures, scale, size: longest, quality } = sheet;
  const now = fingerprint(sheet);
  if ((await builtFrom(folder, name)) === now) return [];

  // Far enough apart that small copies of the atlas don't mix neighbours.
  const packer = new MaxRectsPacker<Packed>(longest, longest, 4, { smart: true, pot: false, allowRotation: false });
  for (const group of groups(sheet)) {
    packer.next();
    packer.addArray((await frames(group, scale)).map((frame) => new Packed(frame)));
  }
  const pages = packer.bins.map((_, page) => `${name}-${page}`);
  const files = new Set(pages.flatMap((page) => [`${page}.json`, `${page}.webp`]));
  const report: string[] = [];
  for (const [page, { width, height, rects }] of packer.bins.entries()) {
    const blank = { create: { width, height, channels: 4 as const, background: '#0000' } };
    const layers = rects.map(({ x, y, frame: { raster } }): OverlayOptions => {
      const raw = { width: raster.width, height: raster.height, channels: 4 as const };
      return { input: raster.data, raw, left: x, top: y };
    });
    const data = await sharp(blank).composite(layers).raw().toBuffer();
    const image = await encode({ width, height, data }, `${pages[page]}.webp`, quality);
    const meta = {
      image: `${pages[page]}.webp`,
      size: size(width, height),
      scale: String(scale),
      fingerprint: now,
      ...(page === 0 && pages.length > 1 && { related_multi_packs: pages.slice(1).map((other) => `${other}.json`) }),
    };
    const entries = rects.flatMap(({ x, y, frame }) => frame.names.map((each) => [each, frameData(frame, x, y)]));
    await writeFile(`${folder}/${pages[page]}.webp`, image);
    await writeJson(`${folder}/${pages[page]}.json`, { frames: Object.fromEntries(entries), meta });
    report.push(`${folder}/${pages[page]}.webp: ${width} x ${height}, ${rects.length} frames, ${kilobytes(image)}`);
  }
  if (Object.keys(figures).length > 0) {
    files.add(`${name}-figures.json`);
    await writeJson(`${folder}/${name}-figures.json`, await figureFile(figures));
  }
  // Pages that the sheet no longer fills, figures that it no longer has.
  const ours = new RegExp(`^${name}-(\\d+\\.(json|webp)|figures\\.json)$`);
  for (const file of await readdir(folder)) if (ours.test(file) && !files.has(file)) await rm(`${folder}/${file}`);
  return report;
}

/** What the packer moves around. */
class Packed {
  x = 0;
  y = 0;
  readonly width: number;
  readonly height: number;

  constructor(readonly frame: Frame) {
    this.width = frame.raster.width;
    this.height = frame.raster.height;
  }
}
