import type { TextureSource } from 'pixi.js';
import { isNowhere } from './address';
import { fetchFile } from './fetch-file';
import type { FileSource, Progress } from './file-source';
import { PackedPicture } from './packed-picture';

/** Files of the web page, by their path from it. */
export class FetchSource implements FileSource {
  readonly lacks = isNowhere;

  async bytes(path: string): Promise<Uint8Array> {
    return new Uint8Array(await (await fetchFile(path)).arrayBuffer());
  }

  async pixels(path: string, resolution: number, isAtlas: boolean, heard?: Progress): Promise<TextureSource> {
    const packed = await fetchFile(path, { heard });
    return new PackedPicture(packed, await createImageBitmap(packed), resolution, isAtlas);
  }
}
