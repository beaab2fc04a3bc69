import type { Texture } from 'pixi.js';
import type { FigureData } from '../figures/rig';
import type { Log } from '../seams/log';
import type { FileSource } from './file-source';
import type { Pictures } from './pictures';

export interface LoadResult {
  /** Paths that could not be had. Asking for them again tries again. */
  readonly missing: readonly string[];
}

/** A game's files: loaded in groups, then at hand at once by path; pictures and figures by name. */
export class Files implements Pictures {
  constructor(
    private readonly source: FileSource,
    private readonly log: Log,
  ) {}

  /**
   * Loads what is not there yet; `progress` hears from 0 to 1. Atlases bring all their pages, pictures and figures.
   * The result never comes within the call.
   */
  async load(paths: readonly string[], progress: (share: number) => void = () => {}): Promise<LoadResult> {
    throw new Error('TODO');
  }

  /** The picture of that name, out of an atlas or, for a name with an ending (`map/park.webp`), a file of its own. */
  picture(name: string): Texture {
    throw new Error('TODO');
  }

  white(name: string): Texture {
    throw new Error('TODO');
  }

  figure(name: string): FigureData {
    throw new Error('TODO');
  }

  has(path: string): boolean {
    throw new Error('TODO');
  }

  /** A loaded file's own bytes, null when it is missing. */
  bytes(path: string): Uint8Array | null {
    throw new Error('TODO');
  }

  text(path: string): string | null {
    throw new Error('TODO');
  }

  json(path: string): unknown {
    throw new Error('TODO');
  }

  missing(what: string): void {
    this.log.error(what);
  }
}
