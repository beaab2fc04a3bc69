import type { Texture } from 'three';
import { type Brush, box, paint, roundedPath } from './paint';

const [WIDE, HIGH] = [256, 1024];
const COLUMNS = 4;
const ROWS = 20;
const lights = ['#ffd27a', '#ffb05e', '#9fe3ff', '#ff9ad8'];

/** A fixed pattern that looks like chance. */
const hash = (n: number): number => (Math.imul(n + 7, 0x9e3779b1) >>> 8) / 2 ** 24;

function windows(paintPane: (index: number, x: number, y: number, w: number, h: number) => void): void {
  const [wide, high] = [WIDE / COLUMNS, HIGH / ROWS];
  for (let index = 0; index < COLUMNS * ROWS; index++) {
    const [x, y] = [(index % COLUMNS) * wide, Math.floor(index / COLUMNS) * high];
    paintPane(index, x + wide * 0.22, y + high * 0.16, wide * 0.56, high * 0.68);
  }
}

/** Somebody looks out, both hands on the glass. */
function dweller(brush: Brush, x: number, y: number, w: number, h: number): void {
  brush.save();
  roundedPath(brush, x, y, w, h, w * 0.34);
  brush.clip();
  const blot = (dx: number, dy: number, rx: number, ry: number, colour = '#24123a'): void => {
    brush.fillStyle = colour;
    brush.beginPath();
    brush.ellipse(x + dx * w, y + dy * h, rx * w, ry * h, 0, 0, 2 * Math.PI);
    brush.fill();
  };
  blot(0.5, 0.5, 0.25, 0.25);
  blot(0.5, 1.02, 0.36, 0.3);
  for (const side of [-1, 1]) {
    blot(0.5 + side * 0.37, 0.62, 0.09, 0.1);
    blot(0.5 + side * 0.34, 0.84, 0.08, 0.24);
    blot(0.5 + side * 0.11, 0.46, side < 0 ? 0.085 : 0.06, side < 0 ? 0.07 : 0.05, '#fff3a0');
  }
  brush.restore();
}

/** The walls of a tower, and the windows in which somebody is awake. */
export const towers = (): { texture: Texture; glow: Texture } => ({
  texture: paint(WIDE, HIGH, (brush) => {
    box(brush, '#ffffff', 0, 0, WIDE, HIGH);
    box(brush, '#dcd2f2', 0, 0, 10, HIGH);
    box(brush, '#dcd2f2', WIDE - 10, 0, 10, HIGH);
    windows((_, x, y, w, h) => {
      box(brush, '#cfc4ea', x - 4, y - 4, w + 8, h + 8, w * 0.42);
      box(brush, '#8d7fb6', x, y, w, h, w * 0.34);
      // A sill.
      box(brush, '#f6f0ff', x - 7, y + h + 1, w + 14, 4, 2);
    });
  }),
  glow: paint(WIDE, HIGH, (brush) => {
    box(brush, '#000000', 0, 0, WIDE, HIGH);
    windows((index, x, y, w, h) => {
      if (hash(index) >= 0.32) return;
      box(brush, lights[Math.floor(hash(index + 999) * lights.length)]!, x, y, w, h, w * 0.34);
      if (hash(index * 13 + 5) < 0.35) dweller(brush, x, y, w, h);
    });
  }),
});
