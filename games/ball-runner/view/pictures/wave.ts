import type { Texture } from 'three';
import { blended, paint } from './paint';

const SIZE = 128;

/** A ring of light with a sharp front and a soft wake. */
export const wave = (): Texture =>
  paint(SIZE, SIZE, (brush) => {
    const half = SIZE / 2;
    brush.fillStyle = blended(brush.createRadialGradient(half, half, 0, half, half, half), {
      0.35: 'rgba(255,236,170,0)',
      0.8: 'rgba(255,240,190,0.5)',
      0.88: 'rgba(255,252,235,1)',
      0.95: 'rgba(255,252,235,1)',
      1: 'rgba(255,252,235,0)',
    });
    brush.fillRect(0, 0, SIZE, SIZE);
  });
