import { strFromU8, unzipSync } from 'fflate';
import type { Texture } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { GD_Role } from '../../player/gd-role';
import type { HostFiles } from './host-files';
import type { Resources } from './resources';
import { within } from './within';

const DownloadVer = 'ver_012';
/** Files by the archive in which they come. Sheets need their pictures, so they come last. */
const resDictPng = [
  't1.png',
  't2.png',
  't3.png',
  'disk.png',
  'imgs.png',
  'lower.png',
  'Middle.png',
  'bg_js.png',
  't4.png',
];
const resDictJson = ['imgs.json'];
const archives = { 'res1.zip': resDictPng, 'res2.zip': resDictJson } as const;
type Archive = keyof typeof archives;

const TRIES = 6;
const RETRY_MS = 200;
/** A large file on a slow line. */
const LIMIT_MS = 60_000;

/** While a file comes, the bar creeps on to nine tenths. */
const CREEP_MS = 100;
const [CREEP, CREPT] = [30 / 390, 0.9];

const percent = (progress: number): string => `${Math.floor(100 * progress)}%`;

/** The bytes of a file on the operator's server. */
export async function download(url: string): Promise<Uint8Array> {
  const answer = await fetch(url, { headers: { 'Content-Type': 'application/x-www-form-urlencoded' } });
  if (!answer.ok) throw new Error(`${answer.status}`);
  return new Uint8Array(await answer.arrayBuffer());
}

interface Needs {
  readonly files: HostFiles;
  readonly resources: Resources;
  /** Undefined: that is no picture. */
  readonly read: (png: Uint8Array) => Promise<Texture | undefined>;
  /** Where the archives lie. */
  readonly DownloadURL: string;
  /** Gives the bytes of an archive, or throws. */
  readonly fetch: (url: string) => Promise<Uint8Array>;
  /** What the player reads meanwhile, and how far it is. */
  readonly tell: (lp: string, progress: number) => void;
}

/** Pictures that don't fit into a host's package: fetched once for each version, and kept there. */
export class UIDownload {
  constructor(
    private readonly engine: Pick<Engine, 'log' | 'timers'>,
    private readonly needs: Needs,
  ) {}

  /** Whatever can't be had, the game starts. `save` stores the record. */
  async DownLoadAllRes(role: GD_Role, save: () => void): Promise<void> {
    const { files, resources, tell } = this.needs;
    if (role.downloadVer !== DownloadVer) {
      for (const name of [...resDictPng, ...resDictJson]) files.DeleteFile(name);
      role.downloadVer = DownloadVer;
      save();
    }
    const missing = new Set<Archive>();
    for (const [index, name] of resDictPng.entries()) {
      const progress = index / resDictPng.length;
      tell(percent(progress), progress);
      if (!(await this.LoadPNGTimes(name))) missing.add('res1.zip');
    }
    for (const name of resDictJson) {
      tell(`检查${name}`, 1);
      if (!resources._CacheJson(name, files.LoadTXTFile(name))) missing.add('res2.zip');
    }
    for (const archive of missing) {
      const bytes = await this.StartDown(archive);
      if (bytes) await this.UnzipFiles(archive, bytes);
    }
    this.engine.log.note('资源检查完毕');
  }

  private async LoadPNGTimes(name: string): Promise<boolean> {
    const { files, read, resources } = this.needs;
    const bytes = files.LoadPNGFile(name);
    this.engine.log.note(bytes ? `存在资源+${name}` : `需要下载${name}`);
    const picture = bytes && (await read(bytes));
    if (picture) resources._CachePNG(name, picture);
    return picture !== undefined;
  }

  private async StartDown(archive: Archive): Promise<Uint8Array | undefined> {
    const { log, timers } = this.engine;
    const { DownloadURL, fetch, tell } = this.needs;
    const url = DownloadURL + archive;
    for (let tries = 0; tries < TRIES; tries++) {
      if (tries > 0) await new Promise<void>((done) => timers.after({}, RETRY_MS * 2 ** (tries - 1), done));
      let progress = 0;
      const creep = (): void => {
        tell(`下载 ${archive}`, progress);
        if (progress < CREPT) progress += CREEP;
      };
      creep();
      timers.every(creep, CREEP_MS, creep);
      try {
        return await within(timers, LIMIT_MS, fetch(url));
      } catch {
        log.note(`加载失败 ${url}`);
      } finally {
        timers.clear(creep);
      }
    }
    return undefined;
  }

  /** Only files that it should hold. */
  private async UnzipFiles(archive: Archive, bytes: Uint8Array): Promise<void> {
    const { files, resources, tell } = this.needs;
    tell('保存到本地', 1);
    try {
      const entries = Object.entries(unzipSync(bytes, { filter: ({ name }) => archives[archive].includes(name) }));
      for (const [index, [name, content]] of entries.entries()) {
        const progress = index / entries.length;
        if (index > 0) tell(percent(progress), progress);
        else if (archive === 'res2.zip') tell(`解压缩 ${name}`, 1);
        if (archive === 'res1.zip') {
          files.SaveBASE64File(name, content);
          await this.LoadPNGTimes(name);
        } else if (resources._CacheJson(name, strFromU8(content))) files.SaveTXTFile(name, strFromU8(content));
      }
    } catch (error) {
      this.engine.log.error(`${archive} can't be opened`, error);
    }
  }
}
