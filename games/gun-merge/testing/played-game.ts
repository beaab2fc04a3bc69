// Before PixiJS itself, which looks for a browser as soon as it loads.
import '#engine/headless/pixi';
import { TextureSource } from 'pixi.js';
import { DiskSource } from '#engine/files/disk-source';
import type { FileSource } from '#engine/files/file-source';
import { Headless, type HeadlessOptions } from '#engine/headless';
import type { HostPage } from '#kit/videos/host-player';
import { GunMerge } from '../gun-merge';
import { design } from '../shell/design';
import { operatorSettings } from '../tables/rows/operator-settings';
import { tableTexts } from '../tables/rows/texts';
import { scramble } from '../tables/scramble';

/** The game's tables as the build writes them, and sheets without pictures. */
export class TablesOnly implements FileSource {
  async bytes(path: string): Promise<Uint8Array> {
    const encode = (text: string): Uint8Array => new TextEncoder().encode(text);
    if (path === 'res/config/config.txt') return encode(operatorSettings);
    const name = /^res\/txt\/(.+)\.txt$/.exec(path)?.[1];
    const text = Object.entries(tableTexts).find(([table]) => table === name)?.[1];
    return text === undefined ? encode('{}') : scramble(encode(text));
  }

  async pixels(_path: string, _resolution: number): Promise<TextureSource> {
    return new TextureSource({ width: 1, height: 1 });
  }
}

/** The game's folder on the site: its pictures from the disk, its tables from the build. */
export class WholeSite extends TablesOnly {
  private readonly disk = new DiskSource(new URL('../../../assets/gun-merge/', import.meta.url));

  override async bytes(path: string): Promise<Uint8Array> {
    return path.startsWith('res/') ? super.bytes(path) : this.disk.bytes(path);
  }

  override async pixels(path: string, resolution: number): Promise<TextureSource> {
    return this.disk.pixels(path, resolution);
  }
}

// The build and the tests set it, plain scripts don't.
Reflect.set(globalThis, 'DRIVE', true);

/** The whole game with every page, started as a player or another host would start it, and stepped by hand. */
export async function playedGame(
  options: Partial<HeadlessOptions> = {},
  host?: HostPage,
  start: (game: GunMerge) => Promise<unknown> = (game) => game.start(),
): Promise<{ engine: Headless; game: GunMerge }> {
  const log = { note: () => {}, error: () => {} };
  const engine = new Headless({ design, log, source: new TablesOnly(), ...options });
  const game = new GunMerge(engine, host);
  await start(game);
  // Late pictures too: enemies come with theirs.
  while (engine.files.coming > 0) await new Promise((done) => setTimeout(done));
  return { engine, game };
}
