import type { Texture } from 'three';
import { blended, box, paint, soften } from './paint';

const SIZE = 256;
export const PAD = '#fbfd49';

/** Chevrons that point ahead, on a dark plate: they stand out on ground of any colour. */
export const padFace = (): Texture =>
  paint(SIZE, SIZE, (brush) => {
    box(brush, PAD, 4, 4, SIZE - 8, SIZE - 8, 44);
    box(brush, '#35154f', 16, 16, SIZE - 32, SIZE - 32, 34);
    brush.strokeStyle = PAD;
    brush.lineWidth = 30;
    brush.lineCap = brush.lineJoin = 'round';
    for (const y of [90, 148, 206]) brush.stroke(new Path2D(`M58 ${y}l70 -44l70 44`));
  });

/** A beam of light that rises from the pad, widest at its foot. */
export const padGlow = (): Texture =>
  paint(128, 256, (brush) => {
    const white = (alpha: number): string => `rgba(255,255,255,${alpha})`;
    const up = brush.createLinearGradient(0, 256, 0, 0);
    soften(brush, 7, () => {
      brush.fillStyle = blended(up, { 0: white(0.9), 0.12: white(0.62), 0.45: white(0.26), 1: white(0) });
      brush.fill(new Path2D('M14 262L36 14H92L114 262Z'));
    });
    // From afar the light is all that one sees of a pad: it says what the pad does.
    brush.lineWidth = 17;
    brush.lineCap = brush.lineJoin = 'round';
    for (const [y, alpha] of [
      [206, 0.95],
      [162, 0.7],
      [118, 0.45],
    ] as const) {
      brush.strokeStyle = white(alpha);
      brush.stroke(new Path2D(`M34 ${y}l30 -26l30 26`));
    }
  });
