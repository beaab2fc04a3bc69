import type { Texture } from 'three';
import { paint } from './paint';

/** From the horizon up: the lights of a town that doesn't sleep. */
export const glow = (): Texture =>
  paint(4, 256, (brush) => {
    const up = brush.createLinearGradient(0, 256, 0, 0);
    for (const [at, colour] of [
      [0, '#000000'],
      [0.05, '#1e1010'],
      [0.12, '#603232'],
      [0.2, '#94503c'],
      [0.3, '#7c3c4a'],
      [0.55, '#42204a'],
      [0.8, '#180c22'],
      [1, '#000000'],
    ] as const) {
      up.addColorStop(at, colour);
    }
    brush.fillStyle = up;
    brush.fillRect(0, 0, 4, 256);
  });
