import { CanvasSource, Texture, type TextureSource } from 'pixi.js';
import { PackedPicture } from './packed-picture';

/** A quarter as sharp as the picture: it isn't seen in the blink that it lasts, and it takes next to no memory. */
const SHARPNESS = 0.25;

/** White shapes of pictures, made when the first of an atlas is asked for. Until then the picture itself has to do. */
export class Whites {
  /** Null while it is being made. */
  private readonly sources = new Map<TextureSource, TextureSource | null>();
  private readonly textures = new Map<Texture, Texture>();

  of(picture: Texture): Texture {
    const known = this.textures.get(picture);
    if (known) return known;
    const source = this.whiten(picture.source);
    if (!source) return picture;
    const { frame, orig, trim, defaultAnchor } = picture;
    const white = new Texture({ source, frame, orig, trim, defaultAnchor });
    this.textures.set(picture, white);
    return white;
  }

  private whiten(source: TextureSource): TextureSource | null {
    const known = this.sources.get(source);
    // Where nothing is drawn there are no pixels to whiten, and a placeholder stays as it is.
    if (known !== undefined || !(source instanceof PackedPicture)) return known ?? null;
    this.sources.set(source, null);
    source.paint((pixels) => {
      const { height, resolution, width } = source;
      // It brings its own canvas: one that is painted already it would empty where their sizes differ by a rounding.
      const white = new CanvasSource({ width, height, resolution: resolution * SHARPNESS });
      const { context2D: context, resource: canvas } = white;
      context.drawImage(pixels, 0, 0, canvas.width, canvas.height);
      context.globalCompositeOperation = 'source-in';
      context.fillStyle = '#fff';
      context.fillRect(0, 0, canvas.width, canvas.height);
      this.sources.set(source, white);
    });
    return null;
  }
}
