import { CanvasTexture } from 'three';

export type Brush = CanvasRenderingContext2D;

/** Draws a texture with the browser's own pen: no file, and sharp at any size. */
export function paint(width: number, height: number, draw: (brush: Brush) => void): CanvasTexture {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  draw(canvas.getContext('2d')!);
  const texture = new CanvasTexture(canvas);
  // The road is seen at a flat angle.
  texture.anisotropy = 8;
  return texture;
}

export function box(brush: Brush, colour: string, x: number, y: number, w: number, h: number, round = 0): void {
  brush.fillStyle = colour;
  brush.beginPath();
  brush.roundRect(x, y, w, h, round);
  brush.fill();
}
