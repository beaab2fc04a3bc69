import type { Texture } from 'three';
import { type Brush, box, paint } from './paint';

const SIZE = 256;
/** Sliders are tinted so strongly that only what is nearly black stays dark. */
const INK = '#1c0a22';

interface Paintwork {
  readonly rim: string;
  readonly light: string;
  readonly face: string;
  readonly mark: string;
}

function crate(brush: Brush, { rim, light, face, mark }: Paintwork): void {
  box(brush, INK, 0, 0, SIZE, SIZE);
  box(brush, rim, 7, 7, SIZE - 14, SIZE - 14, 20);
  // The rim catches the light above and on the left.
  brush.save();
  brush.beginPath();
  brush.moveTo(7, SIZE - 7);
  brush.lineTo(7, 7);
  brush.lineTo(SIZE - 7, 7);
  brush.closePath();
  brush.clip();
  box(brush, light, 7, 7, SIZE - 14, SIZE - 14, 20);
  brush.restore();
  box(brush, INK, 37, 37, SIZE - 74, SIZE - 74, 14);
  box(brush, face, 43, 43, SIZE - 86, SIZE - 86, 10);
  brush.strokeStyle = mark;
  brush.lineWidth = 22;
  brush.lineCap = 'round';
  brush.beginPath();
  brush.moveTo(88, 88);
  brush.lineTo(168, 168);
  brush.moveTo(168, 88);
  brush.lineTo(88, 168);
  brush.stroke();
}

/** What stands in the way: in a race, and in a diamond run. */
export const crates = (): Texture[] =>
  [
    { rim: '#ffc04d', light: '#ffe2a0', face: '#ff9a3d', mark: INK },
    { rim: '#4fd6e8', light: '#b4f4ff', face: '#2aa7d6', mark: INK },
  ].map((paintwork) => paint(SIZE, SIZE, (brush) => crate(brush, paintwork)));
