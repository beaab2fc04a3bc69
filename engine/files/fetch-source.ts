import type { TextureSource } from 'pixi.js';
import { addressOf } from './address';
import type { FileSource, Progress } from './file-source';
import { PackedPicture } from './packed-picture';
import { persist } from './persist';
import { receive } from './receive';

interface Fetching {
  /** For how long it is asked for. */
  readonly patience?: number;
  readonly heard?: Progress;
}

/** Files of the web page, by their path from it. */
export class FetchSource implements FileSource {
  async bytes(path: string): Promise<Uint8Array> {
    return new Uint8Array(await (await fetchFile(path)).arrayBuffer());
  }

  async pixels(path: string, resolution: number, isAtlas: boolean, heard?: Progress): Promise<TextureSource> {
    const packed = await fetchFile(path, { heard });
    return new PackedPicture(packed, await createImageBitmap(packed), resolution, isAtlas);
  }
}

/**
 * A file of the page, whole: a line may break at any moment. Past the first try no cache is asked: there the new request
 * would wait for the one that was never answered.
 */
export const fetchFile = (path: string, { patience, heard }: Fetching = {}): Promise<Blob> =>
  persist((isAgain) => receive(addressOf(path), isAgain ? 'reload' : 'default', heard), patience);
