/*
 * Rejects with the path in the message; being async, neither method throws at the call itself.
 */
import type { TextureSource } from 'pixi.js';
import type { FileSource } from '../files/file-source';

/** Has no files at all. */
export class EmptySource implements FileSource {
  async bytes(path: string): Promise<Uint8Array> {
    throw new Error(`There is no ${path}`);
  }

  async pixels(path: string): Promise<TextureSource> {
    throw new Error(`There is no ${path}`);
  }
}
