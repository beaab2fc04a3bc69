import type { TextureSource } from 'pixi.js';
import { addressOf } from './address';
import type { FileSource } from './file-source';
import { PackedPicture } from './packed-picture';
import { persist } from './persist';
import { receive } from './receive';

/** Files of the web page, by their path from it. */
export class FetchSource implements FileSource {
  async bytes(path: string): Promise<Uint8Array> {
    return new Uint8Array(await (await fetchFile(path)).arrayBuffer());
  }

  async pixels(path: string, resolution: number, isAtlas: boolean): Promise<TextureSource> {
    const packed = await fetchFile(path);
    return new PackedPicture(packed, await createImageBitmap(packed), resolution, isAtlas);
  }
}

/**
 * A file of the page, whole: a line may break at any moment. Past the first try no cache is asked: there the new request
 * would wait for the one that was never answered.
 */
export const fetchFile = (path: string, patience?: number): Promise<Blob> =>
  persist((isAgain) => receive(addressOf(path), isAgain ? 'reload' : 'default'), patience);
