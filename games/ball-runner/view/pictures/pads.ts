import type { Texture } from 'three';
import { box, paint, soften } from './paint';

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
    for (const y of [90, 148, 206]) {
      brush.beginPath();
      brush.moveTo(58, y);
      brush.lineTo(SIZE / 2, y - 44);
      brush.lineTo(SIZE - 58, y);
      brush.stroke();
    }
  });

/** A beam of light that rises from the pad, widest at its foot. */
export const padGlow = (): Texture =>
  paint(128, 256, (brush) => {
    const up = brush.createLinearGradient(0, 256, 0, 0);
    for (const [at, alpha] of [
      [0, 0.9],
      [0.12, 0.62],
      [0.45, 0.26],
      [1, 0],
    ] as const) {
      up.addColorStop(at, `rgba(255,255,255,${alpha})`);
    }
    soften(brush, 7, () => {
      brush.fillStyle = up;
      brush.beginPath();
      brush.moveTo(14, 262);
      brush.lineTo(36, 14);
      brush.lineTo(92, 14);
      brush.lineTo(114, 262);
      brush.fill();
    });
    // From afar the light is all that one sees of a pad: it says what the pad does.
    brush.lineWidth = 17;
    brush.lineCap = brush.lineJoin = 'round';
    for (const [y, alpha] of [
      [206, 0.95],
      [162, 0.7],
      [118, 0.45],
    ] as const) {
      brush.strokeStyle = `rgba(255,255,255,${alpha})`;
      brush.beginPath();
      brush.moveTo(34, y);
      brush.lineTo(64, y - 26);
      brush.lineTo(94, y);
      brush.stroke();
    }
  });
