import { unzipSync } from 'fflate';
import type { Engine } from '#engine/engine';
import type { GD_Role } from '../../player/gd-role';

/** Files that a host keeps for the game. */
export interface FileCache {
  has(name: string): boolean;
  save(name: string, bytes: Uint8Array): void;
  delete(name: string): void;
}

const DownloadVer = 'ver_012';
/** Files by the archive in which they come. */
const archives = {
  'res1.zip': ['t1.png', 't2.png', 't3.png', 'disk.png', 'imgs.png', 'lower.png', 'Middle.png', 'bg_js.png', 't4.png'],
  'res2.zip': ['imgs.json'],
} as const;

const TRIES = 6;
const RETRY_MS = 200;

/** Pictures that don't fit into a host's package: fetched once for each version, and kept there. */
export class UIDownload {
  /** What the player reads meanwhile. */
  lp = '';

  constructor(
    private readonly engine: Pick<Engine, 'log' | 'timers'>,
    private readonly cache: FileCache,
    /** Gives the bytes of an archive, or throws. */
    private readonly fetch: (archive: string) => Promise<Uint8Array>,
  ) {}

  /** Whatever can't be had, the game starts. `save` stores the record. */
  async DownLoadAllRes(role: GD_Role, save: () => void): Promise<void> {
    const { cache, engine } = this;
    if (role.downloadVer !== DownloadVer) {
      for (const name of Object.values(archives).flat()) cache.delete(name);
      role.downloadVer = DownloadVer;
      save();
    }
    for (const [archive, names] of Object.entries(archives)) {
      if (names.every((name) => cache.has(name))) continue;
      this.lp = `下载 ${archive}`;
      const bytes = await this.StartDown(archive);
      if (bytes) this.UnzipFiles(archive, bytes, names);
    }
    engine.log.note('资源检查完毕');
  }

  private async StartDown(archive: string): Promise<Uint8Array | undefined> {
    const { engine } = this;
    for (let tries = 0; tries < TRIES; tries++) {
      try {
        return await this.fetch(archive);
      } catch {
        engine.log.note(`加载失败 ${archive}`);
        await new Promise<void>((done) => engine.timers.after({}, RETRY_MS * 2 ** tries, done));
      }
    }
    return undefined;
  }

  /** Only files that it should hold. */
  private UnzipFiles(archive: string, bytes: Uint8Array, names: readonly string[]): void {
    this.lp = '保存到本地';
    try {
      const files = unzipSync(bytes, { filter: ({ name }) => names.includes(name) });
      for (const [name, content] of Object.entries(files)) this.cache.save(name, content);
    } catch (error) {
      this.engine.log.error(`${archive} can't be opened`, error);
    }
  }
}
