import { DiskSource } from '#engine/files/disk-source';
import type { FileSource } from '#engine/files/file-source';
import { Headless, type HeadlessOptions } from '#engine/headless';
import { MemoryStorage } from '#engine/seams/storage';
import type { Surroundings } from '../flower-defence';
import { design, FlowerDefencePage } from '../flower-defence-page';
import { windowFiles } from '../pages/load-mgr';
import { ConfigUrl } from '../tables/sheets';
import { archive, saved } from './stepped-game';

/** The game's folder on the site: its pictures from the disk, its sheets from the build. */
export function site(): FileSource {
  const disk = new DiskSource(new URL('../../../assets/flower-defence/', import.meta.url));
  return {
    bytes: async (path) => (path === ConfigUrl ? archive : disk.bytes(path)),
    pixels: (path, resolution) => disk.pixels(path, resolution),
  };
}

/** The game with its looks, not started yet. */
export function page(options: Partial<HeadlessOptions> = {}, surroundings?: Surroundings) {
  const errors: unknown[] = [];
  const log = { note() {}, error: (text: string, cause?: unknown) => void errors.push(cause ? [text, cause] : text) };
  const engine = new Headless({ design, source: site(), log, ...options });
  return { engine, errors, page: new FlowerDefencePage(engine, surroundings) };
}

/** Started as a player would start it who knows the first lessons, and stepped by hand from then on. */
export async function openedPage(options: Partial<HeadlessOptions> = {}, surroundings?: Surroundings) {
  const opened = page({ storage: new MemoryStorage(saved({})), ...options }, surroundings);
  await opened.page.start();
  // On a fast line the pictures of windows are there at once.
  await opened.engine.files.load(windowFiles);
  return { ...opened, game: opened.page.game };
}
