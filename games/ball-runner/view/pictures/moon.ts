/*
 * Paints a picture of the night sky from back to front: stars, halo, disc, craters, face. Each
 * layer lies over the ones before, so the order of the calls matters.
 */
import type { Texture } from 'three';
import { blended, oval, paint } from './paint';

const [WIDE, HIGH] = [768, 512];
/**
 * The craters and the face have picture coordinates of their own and don't follow when this is
 * moved.
 */
const MOON = { x: 500, y: 240, radius: 76 };
/** Two closed eyes and a mouth. */
const FACE = 'M490.6 235.9a13 13 0 0 1 -23.2 0M538.4 236.8a15 15 0 0 1 -26.8 0M509.5 257.1a10 10 0 0 1 -17.6 2.8';
type Spot = readonly [x: number, y: number, rx: number, ry?: number];
const CRATERS: readonly Spot[] = [
  [540, 202, 14, 12],
  [452, 262, 9, 8],
  [516, 292, 11, 8],
];
const STARS: readonly Spot[] = [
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
];

/** The moon over the town, fast asleep, and some stars. Hazy: nothing on the road may drown in its light. */
export const moon = (): Texture =>
  paint(WIDE, HIGH, (brush) => {
    for (const star of STARS) oval(brush, 'rgba(214,200,255,0.75)', ...star);
    const { x, y, radius } = MOON;
    // The halo begins at 60.8, beneath the disc, so that no gap shows at the rim. It ends at 228,
    // still inside the picture: 240 + 228 = 468 of 512.
    brush.fillStyle = blended(brush.createRadialGradient(x, y, radius * 0.8, x, y, radius * 3), {
      0: 'rgba(178,150,255,0.34)',
      0.4: 'rgba(178,150,255,0.12)',
      1: 'rgba(178,150,255,0)',
    });
    brush.fillRect(0, 0, WIDE, HIGH);
    const light = brush.createLinearGradient(x - radius, y - radius, x + radius, y + radius);
    oval(brush, blended(light, { 0: '#e6daff', 0.55: '#b9a4ec', 1: '#7d68b8' }), x, y, radius);
    for (const crater of CRATERS) oval(brush, 'rgba(110,86,170,0.35)', ...crater);
    brush.strokeStyle = 'rgba(74,52,128,0.85)';
    brush.lineWidth = 6;
    brush.lineCap = 'round';
    brush.stroke(new Path2D(FACE));
  });
