import type { Texture } from 'three';
import { blended, paint } from './paint';

/** From the horizon up: the lights of a town that doesn't sleep. */
export const glow = (): Texture =>
  paint(4, 256, (brush) => {
    brush.fillStyle = blended(brush.createLinearGradient(0, 256, 0, 0), {
      // Slowly, or a line shows where the road climbs over it.
      0: '#000000',
      0.06: '#0a0505',
      0.12: '#241313',
      0.19: '#512b29',
      0.26: '#804639',
      0.32: '#8a4841',
      0.4: '#6f364a',
      0.55: '#42204a',
      0.8: '#180c22',
      1: '#000000',
    });
    brush.fillRect(0, 0, 4, 256);
  });
