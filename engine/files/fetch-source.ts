import { ImageSource, type TextureSource } from 'pixi.js';
import { addressOf } from './address';
import type { FileSource } from './file-source';

/** Files of the web page, by their path from it. */
export class FetchSource implements FileSource {
  async bytes(path: string): Promise<Uint8Array> {
    return new Uint8Array(await (await this.fetch(path)).arrayBuffer());
  }

  async pixels(path: string, resolution: number): Promise<TextureSource> {
    const resource = await createImageBitmap(await (await this.fetch(path)).blob());
    // Figures are often shown at half their size or less: without smaller copies their outlines would flicker.
    return new ImageSource({ resource, resolution, autoGenerateMipmaps: true });
  }

  private async fetch(path: string): Promise<Response> {
    const answer = await fetch(addressOf(path));
    if (!answer.ok) throw new Error(`${path}: ${answer.status} ${answer.statusText}`);
    return answer;
  }
}
