import { readFile } from 'node:fs/promises';
import { TextureSource } from 'pixi.js';
import sharp from 'sharp';
import type { FileSource } from './file-source';

/** Files of a folder, for games that are stepped by hand. Pictures have their sizes and nothing else. */
export class DiskSource implements FileSource {
  constructor(private readonly folder: URL) {}

  async bytes(path: string): Promise<Uint8Array> {
    // A copy, since small files share their memory in Node.
    return new Uint8Array(await readFile(new URL(path, this.folder)));
  }

  async pixels(path: string, resolution: number): Promise<TextureSource> {
    const { width, height } = await sharp(await readFile(new URL(path, this.folder))).metadata();
    return new TextureSource({ width: width / resolution, height: height / resolution, resolution });
  }
}
