import type { Texture } from 'three';
import { type Brush, paint } from './paint';

const [WIDE, HIGH] = [768, 512];
const MOON = { x: 500, y: 240, radius: 76 };
const stars = [
  [60, 130, 3],
  [150, 300, 2],
  [210, 70, 2],
  [262, 212, 3],
  [330, 120, 2],
  [372, 330, 2],
  [420, 60, 3],
  [610, 90, 2],
  [664, 330, 3],
  [700, 190, 2],
] as const;

function dot(brush: Brush, colour: string, x: number, y: number, rx: number, ry = rx): void {
  brush.fillStyle = colour;
  brush.beginPath();
  brush.ellipse(x, y, rx, ry, 0, 0, 2 * Math.PI);
  brush.fill();
}

/** The moon over the town, fast asleep, and some stars. Hazy: nothing on the road may drown in its light. */
export const moon = (): Texture =>
  paint(WIDE, HIGH, (brush) => {
    for (const [x, y, size] of stars) dot(brush, 'rgba(214,200,255,0.75)', x, y, size);
    const { x, y, radius } = MOON;
    const halo = brush.createRadialGradient(x, y, radius * 0.8, x, y, radius * 3);
    halo.addColorStop(0, 'rgba(178,150,255,0.34)');
    halo.addColorStop(0.4, 'rgba(178,150,255,0.12)');
    halo.addColorStop(1, 'rgba(178,150,255,0)');
    brush.fillStyle = halo;
    brush.fillRect(0, 0, WIDE, HIGH);
    const light = brush.createLinearGradient(x - radius, y - radius, x + radius, y + radius);
    light.addColorStop(0, '#e6daff');
    light.addColorStop(0.55, '#b9a4ec');
    light.addColorStop(1, '#7d68b8');
    brush.fillStyle = light;
    brush.beginPath();
    brush.arc(x, y, radius, 0, 2 * Math.PI);
    brush.fill();
    const crater = 'rgba(110,86,170,0.35)';
    dot(brush, crater, x + 40, y - 38, 14, 12);
    dot(brush, crater, x - 48, y + 22, 9, 8);
    dot(brush, crater, x + 16, y + 52, 11, 8);
    brush.strokeStyle = 'rgba(74,52,128,0.85)';
    brush.lineWidth = 6;
    brush.lineCap = 'round';
    for (const [from, wide] of [
      [-34, 26],
      [10, 30],
    ] as const) {
      brush.beginPath();
      brush.arc(x + from + wide / 2, y - 10, wide / 2, 0.15 * Math.PI, 0.85 * Math.PI);
      brush.stroke();
    }
    brush.beginPath();
    brush.arc(x, y + 14, 10, 0.1 * Math.PI, 0.8 * Math.PI);
    brush.stroke();
  });
