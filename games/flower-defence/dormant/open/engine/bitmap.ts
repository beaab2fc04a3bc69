import type { Picture } from '../host';
import type { ImageCache } from './image-cache';
import { Sprite } from './sprite';

const clamp = (value: number): number => Math.max(0, Math.min(value, 1));

/** A picture. Without an address it hides its children, too. */
export class Bitmap extends Sprite {
  /** The point of the picture that lies at the node's place, as parts of its size. */
  originX = 0;
  originY = 0;
  image: Picture | null = null;
  private source = '';

  constructor(private readonly images: ImageCache) {
    super();
  }

  get skin(): string {
    return this.source;
  }

  set skin(source: string) {
    this.source = source;
    this.image = this.images.load(source);
  }

  origin(x: number, y = x): this {
    this.originX = clamp(x);
    this.originY = clamp(y);
    return this;
  }

  override update(context?: CanvasRenderingContext2D | null): void {
    if (this.image) super.update(context);
  }

  /** Browsers throw at a picture that will never come. */
  protected override draw(context: CanvasRenderingContext2D): void {
    const loaded = this.images.get(this.source);
    if (!loaded) return;
    const { width, height } = this;
    context.drawImage(loaded as HTMLImageElement, -width * this.originX, -height * this.originY, width, height);
  }
}
