import type { Texture } from 'three';
import { blended, box, paint, soften } from './paint';

/** A round shadow with a soft edge. */
export const softDisc = (): Texture =>
  paint(64, 64, (brush) => {
    const light = brush.createRadialGradient(32, 32, 8, 32, 32, 32);
    brush.fillStyle = blended(light, { 0: '#ffff', 0.6: '#fffc', 1: '#fff0' });
    brush.fillRect(0, 0, 64, 64);
  });

/** The shadow at the foot of a crate, which covers the middle two thirds. */
export const softBox = (): Texture =>
  paint(64, 64, (brush) => soften(brush, 5, () => box(brush, '#ffffff', 9, 9, 46, 46, 6)));
