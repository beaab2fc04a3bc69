/*
 * Runs Files against a source in memory that notes the paths it is asked for, so that requests can
 * be counted as well as results looked at. A new shelf, error list and Files are made before each
 * test. A path fails while the shelf has no text for it, and can be loaded once a test puts one
 * there. Pictures are bare sizes, except where a PackedPicture takes their place.
 */
import '../headless/navigator';
import { Sprite, TextureSource } from 'pixi.js';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Area } from '../controls/area';
import { Picture } from '../controls/picture';
import type { FileSource } from './file-source';
import { Files } from './files';
import { PackedPicture, packUnseen } from './packed-picture';

/**
 * In pixels of the sheet: at its scale of 1.2, 60 x 24 become the 50 x 20 units expected below.
 */
const frame = (x: number, borders?: object) => ({
  frame: { x, y: 0, w: 60, h: 24 },
  anchor: { x: 0.5, y: 1 },
  borders,
});
/**
 * Without `pages` the key is dropped by JSON.stringify, and Files goes on with an empty list of
 * further pages.
 */
const sheet = (frames: object, image: string, pages?: string[]) =>
  JSON.stringify({ frames, meta: { image, scale: '1.2', size: { w: 240, h: 24 }, related_multi_packs: pages } });

/** Files in memory. Pictures are 240 x 24 pixels. */
class Shelf implements FileSource {
  readonly asked: string[] = [];
  readonly texts: Record<string, string> = {
    'table.txt': '表',
    'art/ui-0.json': sheet({ row: frame(0, { left: 8, top: 8, right: 8, bottom: 8 }) }, 'ui-0.webp', ['ui-1.json']),
    'art/ui-1.json': sheet({ coin: frame(60) }, 'ui-1.webp'),
    'art/ui-0.webp': '',
    'art/ui-1.webp': '',
    'map/park.webp': '',
    'zombies.json': JSON.stringify({
      clips: { walker: { walk: { ms: 700, tracks: {} } } },
      figures: {
        farmer: { rig: { bones: [], parts: [] }, clips: 'walker', bounds: { x: -30, y: -90, width: 60, height: 90 } },
      },
    }),
  };

  async bytes(path: string): Promise<Uint8Array> {
    this.asked.push(path);
    const text = this.texts[path];
    if (text === undefined) throw new Error('404');
    return new TextEncoder().encode(text);
  }

  async pixels(path: string, resolution: number): Promise<TextureSource> {
    // Goes through `bytes`, so that pictures are noted in `asked` too and fail in the same way.
    await this.bytes(path);
    return new TextureSource({ width: 240 / resolution, height: 24 / resolution, resolution });
  }
}

let shelf: Shelf;
let errors: string[];
let files: Files;
beforeEach(() => {
  shelf = new Shelf();
  errors = [];
  files = new Files(shelf, { note: () => {}, error: (text) => errors.push(text) });
});

describe('files', () => {
  it('load in a group, tell their progress and which of them is missing, and can be tried again', async () => {
    const progress: number[] = [];
    const loading = files.load(['table.txt', 'gone.txt', 'zombies.json', 'map/gone.webp'], (p) => progress.push(p));
    expect(progress).toEqual([]);
    expect(await loading).toEqual({ missing: ['gone.txt', 'map/gone.webp'] });
    // A missing file counts as done, too: four paths make steps of a quarter. The shelf never
    // reports a share, so nothing is told in between.
    expect(progress).toEqual([0.25, 0.5, 0.75, 1]);
    expect(errors).toHaveLength(2);
    expect([files.text('table.txt'), files.text('gone.txt')]).toEqual(['表', null]);
    expect(files.figure('farmer').clips.walk?.ms).toBe(700);

    shelf.texts['gone.txt'] = 'back';
    // Emptied, so that only the second load is counted: it skips table.txt, which is loaded
    // already.
    shelf.asked.length = 0;
    expect(await files.load(['table.txt', 'gone.txt'])).toEqual({ missing: [] });
    expect(files.text('gone.txt')).toBe('back');
    expect(shelf.asked).toEqual(['gone.txt']);
  });

  it('bring the pictures of all pages of an atlas, in units of the design', async () => {
    // The second group finds the request of the first still open and waits for it, so no file is
    // asked for twice.
    await Promise.all([files.load(['art/ui-0.json']), files.load(['art/ui-0.json'])]);
    expect([...shelf.asked].sort()).toEqual(['art/ui-0.json', 'art/ui-0.webp', 'art/ui-1.json', 'art/ui-1.webp']);
    const row = files.picture('row');
    expect([row.width, row.height, row.defaultBorders?.left]).toEqual([50, 20, 8]);
    expect(new Sprite(files.picture('coin')).anchor.y).toBe(1);
  });

  it('report an atlas as missing when one of its pages is', async () => {
    delete shelf.texts['art/ui-1.webp'];
    expect(await files.load(['art/ui-0.json'])).toEqual({ missing: ['art/ui-0.json'] });
    // Only the page whose picture fails is logged. The atlas that names it just counts as missing,
    // and its own pictures were stored before that was decided.
    expect(errors).toHaveLength(1);
    expect(files.picture('row').width).toBe(50);
  });

  it('give a placeholder and one line in the log for what nobody knows', () => {
    // A name without an ending can't be a file of its own, so nothing is requested. What has been
    // reported is remembered, hence one line for two calls.
    const [first, second] = [files.picture('nobody'), files.picture('nobody')];
    expect(first).toBe(second);
    expect(first.width).toBeGreaterThan(0);
    expect(files.figure('nobody').bounds.width).toBeGreaterThan(0);
    expect(errors).toEqual(['The picture nobody is missing', 'The figure nobody is missing']);
  });

  it('fill in what was shown before its files came', async () => {
    // While any path is expected, nothing is reported as missing and no grey square is shown.
    files.expect(['art/ui-0.json', 'map/park.webp']);
    delete shelf.texts['map/park.webp'];
    const area = new Area();
    area.fit(400, 400);
    const [coin, park] = ['coin', 'map/park.webp'].map((name) => new Picture(files, name));
    area.lay(coin!, { l: 10, t: 10 });
    area.lay(park!, { l: 0, r: 0, h: 24 });
    expect([files.figure('farmer').rig.parts, errors]).toEqual([[], []]);
    // Fails, but the path stays expected: the texture keeps its empty source, which `has` doesn't
    // count as arrived.
    await files.load(['map/park.webp']);
    expect(files.has('map/park.webp')).toBe(false);
    shelf.texts['map/park.webp'] = '';
    await files.load(['art/ui-0.json', 'map/park.webp']);
    expect([coin!.wide, coin!.high, park!.wide, park!.getBounds().width]).toEqual([50, 20, 400, 400]);
    expect(coin!.texture).toBe(files.picture('coin'));
  });

  // `lacks` looks at `shelf` only when it is called, since this table is built before beforeEach
  // has made one.
  it.each([
    { knows: 'which files there are', lacks: (path: string) => !(path in shelf.texts), requests: 0 },
    { knows: 'nothing', lacks: undefined, requests: 1 },
  ])('take a picture out of its atlas, asked for early as a file, from a source that knows $knows', async (known) => {
    Object.assign(shelf, { lacks: known.lacks });
    files.expect(['art/ui-0.json']);
    const early = new Picture(files, 'coin.png');
    // Lets a request that the picture may have started run to its end before it is counted.
    await new Promise((done) => setTimeout(done));
    expect([early.texture.width, shelf.asked.length]).toEqual([1, known.requests]);
    await files.load(['art/ui-0.json']);
    // Names are looked up without their ending first, so the coin of the atlas wins over an empty
    // texture stored as `coin.png`.
    expect([files.picture('coin.png'), early.texture]).toEqual([files.picture('coin'), files.picture('coin')]);
  });

  it('bring the large drawing of what a page shows large, into the same room', async () => {
    await files.load(['art/ui-0.json']);
    shelf.texts['large/coin@5x.webp'] = '';
    const shown = new Picture(files, 'coin.png', { large: /coin/ });
    await new Promise((done) => setTimeout(done));
    const { source, width, height, trim } = shown.texture;
    expect([source.resolution, width, height, shown.src]).toEqual([5, 50, 20, 'coin.png']);
    // It is 48 wide, in the middle.
    expect([trim!.x, trim!.width]).toEqual([1, 48]);
  });

  it('bring a large drawing with its pixels, also when the graphics card has let go of them', async () => {
    const unpack = () => {
      // Closing takes the width away, by which PackedPicture tells that its pixels are gone.
      const close = (): void => {
        pixels.width = 0;
      };
      const pixels = { width: 240, height: 24, close };
      return pixels;
    };
    vi.stubGlobal('createImageBitmap', async () => unpack());
    const drawing = new PackedPicture(new Blob(), unpack() as ImageBitmap, 5, false);
    shelf.pixels = async () => drawing;
    await files.load(['large/coin@5x.webp']);
    // No waiting time ends later than this, so the drawing is closed though it never reached a
    // card.
    packUnseen(Number.POSITIVE_INFINITY);
    expect(drawing.isAway).toBe(true);
    // The file is loaded already, so nothing is fetched: `large` only waits until the pixels are
    // unpacked again.
    await files.large('coin');
    expect(drawing.isAway).toBe(false);
    vi.unstubAllGlobals();
  });

  it('show a single picture when it arrives', async () => {
    const sprite = new Sprite(files.picture('map/park.webp'));
    expect(sprite.texture.source.pixelWidth).toBe(1);
    // Joins the request that `picture` has started, so the shelf is asked once. The sprite holds
    // the same texture, which gets its source now.
    await files.load(['map/park.webp']);
    expect([sprite.width, shelf.asked.length]).toEqual([240, 1]);
  });
});
