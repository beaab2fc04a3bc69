import { CanvasTexture } from 'three';

/** Without what older iPhones lack. */
export type Brush = Omit<CanvasRenderingContext2D, 'roundRect' | 'reset' | 'createConicGradient' | 'filter'>;

/** Draws a texture with the browser's own pen: no file, and sharp at any size. */
export function paint(width: number, height: number, draw: (brush: Brush) => void): CanvasTexture<HTMLCanvasElement> {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  // So the processor paints it: it is many times as fast as to have it painted on the graphics card and handed over.
  draw(canvas.getContext('2d', { willReadFrequently: true })!);
  const texture = new CanvasTexture(canvas);
  // The road is seen at a flat angle.
  texture.anisotropy = 8;
  return texture;
}

/** So far beside the texture that nothing of it shows. */
const FAR = 10_000;

/** Shows only the white shadow of what is drawn, with a soft edge: Safari knows no filters here. */
export function soften(brush: Brush, blur: number, draw: () => void): void {
  brush.save();
  brush.shadowColor = '#ffffff';
  brush.shadowBlur = 2 * blur;
  brush.shadowOffsetX = FAR;
  brush.translate(-FAR, 0);
  draw();
  brush.restore();
}

export function box(brush: Brush, colour: string, x: number, y: number, w: number, h: number, round = 0): void {
  brush.fillStyle = colour;
  roundedPath(brush, x, y, w, h, round);
  brush.fill();
}

/** Begins the path of a box with round corners. */
export function roundedPath(brush: Brush, x: number, y: number, w: number, h: number, round: number): void {
  const [right, below] = [x + w, y + h];
  const radius = Math.min(round, w / 2, h / 2);
  brush.beginPath();
  brush.moveTo(x + radius, y);
  brush.arcTo(right, y, right, below, radius);
  brush.arcTo(right, below, x, below, radius);
  brush.arcTo(x, below, x, y, radius);
  brush.arcTo(x, y, right, y, radius);
  brush.closePath();
}
