import type { OpenDataHost, Picture } from '../host';

/** All pictures that have come, by their addresses. */
export class ImageCache {
  private readonly loaded = new Map<string, Picture>();

  constructor(private readonly host: Pick<OpenDataHost, 'createImage'>) {}

  /** The picture, which may still be on its way. */
  load(source: string): Picture {
    const known = this.loaded.get(source);
    if (known) return known;
    const image = this.host.createImage();
    image.onload = () => this.loaded.set(source, image);
    image.src = source;
    return image;
  }

  get(source: string): Picture | undefined {
    return this.loaded.get(source);
  }
}
