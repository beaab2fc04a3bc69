import { DiskSource } from '#engine/files/disk-source';
import type { FileSource } from '#engine/files/file-source';
import { Headless, type HeadlessOptions } from '#engine/headless';
import { TestPortal } from '#kit/testing/test-portal';
import { plantMergeFiles } from '#tools/tables/plant-merge/write';
import type { PlantMerge } from '../plant-merge';
import { design, PlantMergePage } from '../plant-merge-page';
import { pictureFiles } from '../view/pictures';

/** The game's folder on the site: its pictures from the disk, its tables from the build. */
export function site(): FileSource {
  const disk = new DiskSource(new URL('../../../assets/plant-merge/', import.meta.url));
  const tables = plantMergeFiles();
  return {
    bytes: async (path) => (tables.has(path) ? new TextEncoder().encode(tables.get(path)) : disk.bytes(path)),
    pixels: (path, resolution) => disk.pixels(path, resolution),
  };
}

/** The game with its looks, started as a player would start it and stepped by hand. Nothing is loaded meanwhile. */
export async function startedPage(options: Partial<HeadlessOptions> = {}, portal = new TestPortal(false)) {
  const errors: unknown[] = [];
  /** Pictures that were asked for and are not there, or not yet. */
  const missing: string[] = [];
  const log = {
    note() {},
    error: (text: string, cause?: unknown) => void (cause ? errors.push([text, cause]) : missing.push(text)),
  };
  const engine = new Headless({ design, source: site(), log, ...options });
  const page = new PlantMergePage(engine, () => portal);
  await page.start();
  const { game } = page.classes as { game: PlantMerge };
  return { engine, errors, game, missing, page, portal };
}

/** The same once all pictures have arrived. */
export async function openedPage(...given: Parameters<typeof startedPage>) {
  const started = await startedPage(...given);
  await started.engine.files.load(pictureFiles);
  return started;
}
