import type { Texture } from 'three';
import { paint } from './paint';

const SIZE = 256;

/** Chevrons that point ahead. */
export const padFace = (): Texture =>
  paint(SIZE, SIZE, (brush) => {
    brush.fillStyle = 'rgba(255,255,255,0.28)';
    brush.beginPath();
    brush.roundRect(6, 6, SIZE - 12, SIZE - 12, 40);
    brush.fill();
    brush.strokeStyle = '#ffffff';
    brush.lineWidth = 30;
    brush.lineCap = brush.lineJoin = 'round';
    for (const y of [84, 148, 212]) {
      brush.beginPath();
      brush.moveTo(44, y);
      brush.lineTo(SIZE / 2, y - 50);
      brush.lineTo(SIZE - 44, y);
      brush.stroke();
    }
  });

/** A curtain of light that rises from the pad. */
export const padGlow = (): Texture =>
  paint(64, 128, (brush) => {
    const up = brush.createLinearGradient(0, 128, 0, 0);
    up.addColorStop(0, 'rgba(255,255,255,0.95)');
    up.addColorStop(0.25, 'rgba(255,255,255,0.5)');
    up.addColorStop(1, 'rgba(255,255,255,0)');
    brush.fillStyle = up;
    brush.fillRect(0, 0, 64, 128);
    brush.globalCompositeOperation = 'destination-in';
    const across = brush.createLinearGradient(0, 0, 64, 0);
    for (const [at, alpha] of [
      [0, 0],
      [0.2, 1],
      [0.8, 1],
      [1, 0],
    ] as const)
      across.addColorStop(at, `rgba(0,0,0,${alpha})`);
    brush.fillStyle = across;
    brush.fillRect(0, 0, 64, 128);
  });
