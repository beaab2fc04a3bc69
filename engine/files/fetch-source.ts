/*
 * Brings the page's files through fetchFile, which asks again when a line breaks, and wraps
 * pictures for the graphics card.
 */
import type { TextureSource } from 'pixi.js';
import { isNowhere } from './address';
import { fetchFile } from './fetch-file';
import type { FileSource, Progress } from './file-source';
import { PackedPicture } from './packed-picture';

/** Files of the web page, by their path from it. */
export class FetchSource implements FileSource {
  readonly lacks = isNowhere;

  bytes(path: string): Promise<Uint8Array> {
    return fetchFile(path);
  }

  async pixels(path: string, resolution: number, isAtlas: boolean, heard?: Progress): Promise<TextureSource> {
    // The packed bytes stay with the picture, which unpacks them anew once its bitmap is closed.
    const packed = new Blob([await fetchFile(path, { heard })]);
    return new PackedPicture(packed, await createImageBitmap(packed), resolution, isAtlas);
  }
}
