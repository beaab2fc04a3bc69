import type { Texture } from 'three';
import { paint } from './paint';

/** A round shadow with a soft edge. */
export const softDisc = (): Texture =>
  paint(64, 64, (brush) => {
    const light = brush.createRadialGradient(32, 32, 8, 32, 32, 32);
    light.addColorStop(0, 'rgba(255,255,255,1)');
    light.addColorStop(0.6, 'rgba(255,255,255,0.8)');
    light.addColorStop(1, 'rgba(255,255,255,0)');
    brush.fillStyle = light;
    brush.fillRect(0, 0, 64, 64);
  });

const tails = [
  ['#ffffff', '#bfa8ff'],
  ['#ffe27a', '#ff7a3d'],
  ['#8fe4ff', '#2f7dff'],
  ['#c6ff8f', '#21c447'],
  ['#ffb3dc', '#ff3d9a'],
  ['#ffd12d', '#c4212d'],
] as const;

/** The picture of a trail, from the ball at its top to its end. */
export const tail = (index: number): Texture =>
  paint(32, 128, (brush) => {
    const [near, far] = tails[index % tails.length]!;
    const fade = brush.createLinearGradient(0, 0, 0, 128);
    fade.addColorStop(0, near);
    fade.addColorStop(1, far);
    brush.fillStyle = fade;
    brush.fillRect(0, 0, 32, 128);
    // The first family is plain, the second has a bright core, the third is made of beads.
    const family = Math.floor(index / tails.length);
    brush.fillStyle = '#ffffff';
    if (family === 1) brush.fillRect(12, 0, 8, 128);
    if (family === 2) {
      for (let y = 8; y < 128; y += 20) {
        brush.beginPath();
        brush.arc(16, y, 7, 0, 2 * Math.PI);
        brush.fill();
      }
    }
    brush.globalCompositeOperation = 'destination-in';
    const clear = brush.createLinearGradient(0, 0, 0, 128);
    clear.addColorStop(0, 'rgba(0,0,0,0.95)');
    clear.addColorStop(1, 'rgba(0,0,0,0)');
    brush.fillStyle = clear;
    brush.fillRect(0, 0, 32, 128);
  });
