import type { Texture } from 'three';
import { type Brush, box, paint } from './paint';

const [WIDE, HIGH] = [256, 1024];
const COLUMNS = 4;
const ROWS = 20;
const lights = ['#ffd27a', '#ffb05e', '#9fe3ff', '#ff9ad8'];

/** A fixed pattern that looks like chance. */
const hash = (n: number): number => (Math.imul(n + 7, 0x9e3779b1) >>> 8) / 2 ** 24;

function windows(brush: Brush, colour: (index: number) => string | null): void {
  const [wide, high] = [WIDE / COLUMNS, HIGH / ROWS];
  for (let index = 0; index < COLUMNS * ROWS; index++) {
    const [x, y] = [(index % COLUMNS) * wide, Math.floor(index / COLUMNS) * high];
    const fill = colour(index);
    if (fill) box(brush, fill, x + wide * 0.24, y + high * 0.2, wide * 0.52, high * 0.62, wide * 0.2);
  }
}

/** The walls of a tower, and the windows in which somebody is awake. */
export const towers = (): { texture: Texture; glow: Texture } => ({
  texture: paint(WIDE, HIGH, (brush) => {
    box(brush, '#ffffff', 0, 0, WIDE, HIGH);
    box(brush, '#e4dcf6', 0, 0, 10, HIGH);
    box(brush, '#e4dcf6', WIDE - 10, 0, 10, HIGH);
    windows(brush, () => '#a99ccb');
  }),
  glow: paint(WIDE, HIGH, (brush) => {
    box(brush, '#000000', 0, 0, WIDE, HIGH);
    windows(brush, (index) => (hash(index) < 0.3 ? lights[Math.floor(hash(index + 999) * lights.length)]! : null));
  }),
});
