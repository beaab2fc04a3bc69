import {
  BufferImageSource,
  getResolutionOfUrl,
  Rectangle,
  Spritesheet,
  type SpritesheetData,
  Texture,
  type TextureSource,
} from 'pixi.js';
import type { FigureData } from '../figures/rig';
import { guarded, type Log } from '../seams/log';
import { Signal } from '../signal';
import { isFigureFile, readFigures } from './figure-file';
import type { FileSource, Progress } from './file-source';
import { unpacked } from './packed-picture';
import type { Pictures } from './pictures';
import { Whites } from './white';

export interface LoadResult {
  /** Paths that could not be had. Loading them again tries again. */
  readonly missing: readonly string[];
}

const PICTURE = /\.(webp|png|jpe?g)$/;
const PLACEHOLDER_SIZE = 48;

const isSheet = (data: object): data is SpritesheetData => 'frames' in data && 'meta' in data;

/** The path of a file that another one names. */
const beside = (path: string, name: string): string => path.slice(0, path.lastIndexOf('/') + 1) + name;

/**
 * A game's files. They are loaded in groups and are at hand at once from then on: pictures and figures by their names,
 * everything else by its path.
 */
export class Files implements Pictures {
  /** Told each time that new pictures are there. */
  readonly arrived = new Signal<[]>();
  /** Those that will come, though no caller waits for them. */
  private readonly expected = new Set<string>();
  private readonly contents = new Map<string, Uint8Array>();
  private readonly requests = new Map<string, Promise<boolean>>();
  private readonly loaded = new Set<string>();
  private readonly figures = new Map<string, FigureData>();
  private readonly whites = new Whites();
  private readonly told = new Set<string>();
  /** A plain grey square. */
  private readonly placeholder: Texture = new Texture({
    label: 'placeholder',
    source: new BufferImageSource({
      resource: new Uint8Array(PLACEHOLDER_SIZE ** 2 * 4).fill(150),
      width: PLACEHOLDER_SIZE,
      height: PLACEHOLDER_SIZE,
    }),
    defaultAnchor: { x: 0.5, y: 0.5 },
  });
  /** Shown as long as a picture may still come. */
  private readonly blank = new Texture({ source: Texture.EMPTY.source, label: 'blank' });
  private readonly standIns: readonly TextureSource[] = [this.blank.source, this.placeholder.source];
  private readonly pictures = new Map<string, Texture>([['placeholder', this.placeholder]]);

  constructor(
    private readonly source: FileSource,
    private readonly log: Log,
  ) {}

  /**
   * Loads what is not there yet. An atlas brings all its pages, a figure file its figures.
   * `progress` hears how much is done, up to 1; neither it nor the result ever comes within the call.
   */
  async load(paths: readonly string[], progress: Progress = () => {}): Promise<LoadResult> {
    const shares = paths.map(() => 0);
    const tell = (index: number, share: number): void => {
      // After a break a file begins anew.
      if (share <= shares[index]!) return;
      shares[index] = share;
      const sum = shares.reduce((all, each) => all + each, 0);
      guarded(this.log, 'Telling the progress', () => progress(sum / paths.length));
    };
    const found = await Promise.all(
      paths.map(async (path, index) => {
        // The last bytes still have to be unpacked.
        const there = await this.take(path, (share) => tell(index, 0.99 * share));
        tell(index, 1);
        return there;
      }),
    );
    return { missing: paths.filter((_, index) => !found[index]) };
  }

  /** Announces files that will be loaded later on: until then nothing shows a grey square for their pictures. */
  expect(paths: readonly string[]): void {
    for (const path of paths) if (!this.loaded.has(path)) this.expected.add(path);
  }

  /** Whether a file is there, with all that belongs to it. */
  isLoaded(path: string): boolean {
    return this.loaded.has(path);
  }

  /** Gives back single pictures, also on the graphics card. Nothing may show them any more. */
  forget(paths: readonly string[]): void {
    for (const path of paths) {
      if (!this.loaded.delete(path)) continue;
      this.pictures.get(path)?.destroy(true);
      this.pictures.delete(path);
    }
  }

  /** How many files are still on their way. */
  get coming(): number {
    return this.requests.size;
  }

  /** The bytes of a loaded file, always the same array; null when it is missing. */
  bytes(path: string): Uint8Array | null {
    return this.contents.get(path) ?? null;
  }

  text(path: string): string | null {
    const bytes = this.bytes(path);
    return bytes && new TextDecoder().decode(bytes);
  }

  json(path: string): unknown {
    const text = this.text(path);
    return text === null ? null : JSON.parse(text);
  }

  /**
   * A picture out of a loaded atlas. A name with an ending (`map/park.webp`) that no atlas holds may be a file of its
   * own: if it was not loaded yet, the texture is empty and fills when the file arrives.
   */
  picture(name: string): Texture {
    const known = this.pictures.get(name.replace(PICTURE, '')) ?? this.pictures.get(name);
    if (known) return known;
    if (!PICTURE.test(name) || this.source.lacks?.(name)) {
      this.missing(`The picture ${name}`);
      return this.expected.size > 0 ? this.blank : this.placeholder;
    }
    const texture = new Texture({ source: Texture.EMPTY.source, dynamic: true, label: name });
    this.pictures.set(name, texture);
    void this.take(name);
    return texture;
  }

  /**
   * The large drawing of a picture, for pages that show it at several times its size: a file of its own, which comes
   * only now. It takes the same room; null when it can't be had.
   */
  async large(name: string): Promise<Texture | null> {
    const path = `large/${name.replace(PICTURE, '')}@5x.webp`;
    const { missing } = await this.load([path]);
    if (missing.length > 0) return null;
    const plain = this.picture(path);
    await unpacked(plain.source);
    if (plain.trim) return plain;
    // What hangs out of the room of one hangs out of the other's, too.
    const { orig } = this.picture(name);
    const { source, width, height } = plain;
    const trim = new Rectangle((orig.width - width) / 2, (orig.height - height) / 2, width, height);
    const texture = new Texture({ source, orig, trim, label: name });
    this.pictures.set(path, texture);
    return texture;
  }

  /** Whether a picture has arrived. */
  has(name: string): boolean {
    const known = this.pictures.get(name.replace(PICTURE, '')) ?? this.pictures.get(name);
    return known !== undefined && (known === this.placeholder || !this.standIns.includes(known.source));
  }

  white(name: string): Texture {
    return this.whites.of(this.picture(name));
  }

  /** A figure out of a loaded file. An unknown one is a grey square, or nothing while it may still come. */
  figure(name: string): FigureData {
    const known = this.figures.get(name);
    if (known) return known;
    this.missing(`The figure ${name}`);
    return standIn(name, this.expected.size > 0 ? [] : [{ name: 'body', bone: 'body', picture: 'placeholder' }]);
  }

  /** Whether a figure has arrived, with all its pictures that may still come. */
  hasFigure(name: string): boolean {
    const parts = this.figures.get(name)?.rig.parts;
    if (!parts) return false;
    return this.expected.size === 0 || parts.every(({ picture }) => !picture || this.has(picture));
  }

  /** Whether a figure, or a picture of it, is still on its way. */
  isComing(figure: string): boolean {
    return this.expected.size > 0 && !this.hasFigure(figure);
  }

  /** Notes once what is nowhere. As long as files are still to come, it can't be known. */
  missing(what: string): void {
    if (this.expected.size > 0 || this.told.has(what)) return;
    this.told.add(what);
    this.log.error(`${what} is missing`);
  }

  /** Whether the file is there in the end. Two groups that want the same file share one request. */
  private take(path: string, heard?: Progress): Promise<boolean> {
    const asked = this.requests.get(path);
    if (asked) return asked;
    const taken = this.read(path, heard).finally(() => this.requests.delete(path));
    this.requests.set(path, taken);
    return taken;
  }

  private async read(path: string, heard?: Progress): Promise<boolean> {
    if (this.loaded.has(path)) return true;
    try {
      if (PICTURE.test(path)) this.show(path, await this.source.pixels(path, getResolutionOfUrl(path), false, heard));
      else if (!(await this.keep(path, await this.source.bytes(path), heard))) return false;
      this.loaded.add(path);
      this.expected.delete(path);
      guarded(this.log, 'Showing what has arrived', () => this.arrived.send());
      return true;
    } catch (error) {
      this.log.error(`${path} could not be loaded`, error);
      if (PICTURE.test(path) && this.expected.size === 0) this.show(path, this.placeholder.source);
      return false;
    }
  }

  /** Fills the texture of a single picture; a page may be showing it already. */
  private show(path: string, pixels: TextureSource): void {
    const texture = this.pictures.get(path) ?? new Texture({ dynamic: true, label: path });
    texture.source = pixels;
    texture.update();
    this.pictures.set(path, texture);
    if (this.standIns.includes(pixels)) return;
    // Nothing changes any more, and sprites that have been thrown away would go on listening.
    texture.dynamic = false;
    texture.removeAllListeners('update');
  }

  /** False when something that belongs to the file is missing. */
  private async keep(path: string, bytes: Uint8Array, heard?: Progress): Promise<boolean> {
    const data: unknown = path.endsWith('.json') ? JSON.parse(new TextDecoder().decode(bytes)) : null;
    if (typeof data === 'object' && data !== null) {
      if (isSheet(data) && !(await this.unpack(path, data, heard))) return false;
      if (isFigureFile(data)) for (const figure of readFigures(data)) this.figures.set(figure.name, figure);
    }
    this.contents.set(path, bytes);
    return true;
  }

  private async unpack(path: string, data: SpritesheetData, heard?: Progress): Promise<boolean> {
    const { image, scale, related_multi_packs: pages = [] } = data.meta;
    const [pixels, ...others] = await Promise.all([
      this.source.pixels(beside(path, image!), Number(scale), true, heard),
      ...pages.map((page) => this.take(beside(path, page))),
    ]);
    const textures = new Spritesheet(new Texture(pixels), data).parseSync();
    for (const [name, texture] of Object.entries(textures)) this.pictures.set(name, texture);
    return !others.includes(false);
  }
}

/** What a missing figure looks like. */
const standIn = (name: string, parts: FigureData['rig']['parts']): FigureData => ({
  name,
  rig: { bones: [{ name: 'body', x: 0, y: 0 }], parts },
  clips: {},
  bounds: { x: -24, y: -24, width: 48, height: 48 },
});
