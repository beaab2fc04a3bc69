import type { Texture } from 'three';
import { paint } from './paint';

const SIZE = 128;
const RAYS = 8;

/** A ring of warm light with short rays, open in the middle: a ball is seen through it. */
export const flash = (): Texture =>
  paint(SIZE, SIZE, (brush) => {
    const half = SIZE / 2;
    brush.translate(half, half);
    const ring = brush.createRadialGradient(0, 0, 0, 0, 0, half * 0.72);
    ring.addColorStop(0, 'rgba(255,190,40,0.1)');
    ring.addColorStop(0.6, 'rgba(255,200,40,0.3)');
    ring.addColorStop(0.82, 'rgba(255,226,90,1)');
    ring.addColorStop(1, 'rgba(255,170,30,0)');
    brush.fillStyle = ring;
    brush.fillRect(-half, -half, SIZE, SIZE);
    brush.strokeStyle = 'rgba(255,226,90,0.95)';
    brush.lineWidth = 5;
    brush.lineCap = 'round';
    for (let i = 0; i < RAYS; i++) {
      brush.rotate((2 * Math.PI) / RAYS);
      brush.beginPath();
      brush.moveTo(0, half * 0.76);
      brush.lineTo(0, half * 0.93);
      brush.stroke();
    }
  });
