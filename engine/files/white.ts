import { BufferImageSource, CanvasSource, DOMAdapter, Texture, type TextureSource } from 'pixi.js';

/** A quarter as sharp as the picture: nobody sees it in the blink that it lasts, and it takes next to no memory. */
const SHARPNESS = 0.25;

/** White shapes of pictures, made when the first of an atlas is asked for. */
export class Whites {
  private readonly sources = new Map<TextureSource, TextureSource>();
  private readonly textures = new Map<Texture, Texture>();

  of(picture: Texture): Texture {
    const known = this.textures.get(picture);
    if (known) return known;
    const { frame, orig, trim, defaultAnchor } = picture;
    const white = new Texture({ source: this.whiten(picture.source), frame, orig, trim, defaultAnchor });
    this.textures.set(picture, white);
    return white;
  }

  private whiten(source: TextureSource): TextureSource {
    const known = this.sources.get(source);
    if (known) return known;
    const { pixelWidth, pixelHeight, resolution, resource } = source;
    // Where nothing is drawn there are no pixels to whiten, and a placeholder stays as it is.
    if (!resource || source instanceof BufferImageSource) return source;
    const [width, height] = [pixelWidth * SHARPNESS, pixelHeight * SHARPNESS];
    const canvas = DOMAdapter.get().createCanvas(Math.ceil(width), Math.ceil(height));
    const context = canvas.getContext('2d')!;
    context.drawImage(resource, 0, 0, width, height);
    context.globalCompositeOperation = 'source-in';
    context.fillStyle = '#fff';
    context.fillRect(0, 0, canvas.width, canvas.height);
    const white = new CanvasSource({ resource: canvas, resolution: resolution * SHARPNESS });
    this.sources.set(source, white);
    return white;
  }
}
