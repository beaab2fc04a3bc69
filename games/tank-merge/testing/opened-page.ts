import { DiskSource } from '#engine/files/disk-source';
import type { FileSource } from '#engine/files/file-source';
import { Headless, type HeadlessOptions } from '#engine/headless';
import { TestPortal } from '#kit/testing/test-portal';
import { PortalPlayer } from '#kit/videos/portal-player';
import type { VideoPlayer } from '#kit/videos/videos';
import { tankMergeFiles } from '#tools/tables/tank-merge/write';
import type { TankMerge } from '../tank-merge';
import { design, TankMergePage } from '../tank-merge-page';
import { laterPictures } from '../view/pictures';

/** The game's folder on the site: its pictures from the disk, its figures from the build. */
function site(): FileSource {
  const disk = new DiskSource(new URL('../../../assets/tank-merge/', import.meta.url));
  const tables = tankMergeFiles();
  return {
    bytes: async (path) => (tables.has(path) ? new TextEncoder().encode(tables.get(path)) : disk.bytes(path)),
    pixels: (path, resolution) => disk.pixels(path, resolution),
  };
}

interface Other {
  /** Another host's videos. */
  readonly player?: VideoPlayer;
  readonly start?: (page: TankMergePage, engine: Headless) => Promise<void>;
}

/** The game with its looks, started as a player would start it and stepped by hand. All pictures have arrived. */
export async function openedPage(
  options: Partial<HeadlessOptions> = {},
  portal = new TestPortal(),
  { player, start }: Other = {},
) {
  const errors: unknown[] = [];
  const log = { note() {}, error: (text: string, cause?: unknown) => void errors.push([text, cause]) };
  const engine = new Headless({ design, source: site(), log, ...options });
  const page = new TankMergePage(engine, player ?? new PortalPlayer(() => portal, engine.clock));
  await (start ? start(page, engine) : page.start());
  await engine.files.load(laterPictures);
  const { game } = page.classes as { game: TankMerge };
  return { engine, errors, game, page, portal };
}
