import { ellipse, flat, type Point, type Svg, scatter, smooth } from '../kit/draw';
import type { Piece } from '../kit/sheet';

const SIZE = 160;

const arms = '0 74, 38 60, 74 72, 112 58, 150 74, 186 60, 222 70, 262 57, 300 72, 334 60';

/** Round arms with deep bays between them. */
const blot = (grow = 0): string => {
  const tips = arms.split(',').map((arm) => arm.trim().split(' ').map(Number) as [number, number]);
  const at = (degrees: number, reach: number): Point => {
    const angle = (degrees * Math.PI) / 180;
    return [SIZE / 2 + Math.cos(angle) * (reach + grow), SIZE / 2 + Math.sin(angle) * (reach + grow)];
  };
  const list = tips.flatMap(([degrees, reach], i) => {
    const next = (tips[(i + 1) % tips.length]![0] || 360) - degrees;
    return [at(degrees - 7, reach), at(degrees + 7, reach), at(degrees + next / 2, 47)];
  });
  return smooth(list);
};

const piece = (svg: Svg): Piece => ({ svg, w: SIZE, h: SIZE });

/** What is left of a ball: a white shape for its colour, and the light that lies on it. */
export const splat: readonly Piece[] = [
  piece(flat(blot(), '#38203e') + flat(blot(-6), '#ffffff') + flat(ellipse(86, 90, 40, 36), '#dcd4e4')),
  piece(
    flat(`M0 0H${SIZE}V${SIZE}H0Z`, '#000000') +
      flat(blot(-9), '#16101e') +
      scatter('58 52 17 9, 92 46 8 5, 38 82 6 9, 112 112 7 5', (x, y, rx, ry) =>
        flat(ellipse(x, y, rx, ry), '#b8a8cc'),
      ),
  ),
];
