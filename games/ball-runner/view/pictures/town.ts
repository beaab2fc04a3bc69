/*
 * Paints the walls, the lit windows and the roof of a house, mostly in white and pale tones with
 * dark outlines. windows() hands the same 40 panes to both pictures of walls(), so each light
 * falls exactly on its window, and a change to the grid moves both. What looks random comes from
 * hash(), so a picture that has to be painted once more comes out the same.
 */
import { RepeatWrapping, type Texture } from 'three';
import { type Brush, box, oval, paint, roundedPath } from './paint';

export const INK = '#1c0d33';
const lights = ['#ffd27a', '#ffb05e', '#ffd27a', '#9fe3ff', '#ff9ad8'];

/** A fixed pattern that looks like chance. */
const hash = (n: number): number => (Math.imul(n + 7, 0x9e3779b1) >>> 8) / 2 ** 24;

const [WIDE, HIGH] = [512, 1024];
const COLUMNS = 4;
const ROWS = 10;

function windows(paintPane: (index: number, x: number, y: number, w: number, h: number) => void): void {
  const [wide, high] = [(WIDE - 48) / COLUMNS, HIGH / ROWS];
  for (let index = 0; index < COLUMNS * ROWS; index++) {
    // Cells are 116 x 102.4: index 5 is column 1 of row 1, with its corner at (140, 102.4).
    const [x, y] = [24 + (index % COLUMNS) * wide, Math.floor(index / COLUMNS) * high];
    paintPane(index, x + wide * 0.24, y + high * 0.17, wide * 0.52, high * 0.6);
  }
}

/** A zombie looks out, both hands on the glass. */
function dweller(brush: Brush, x: number, y: number, w: number, h: number): void {
  // The clip would also cut whatever is painted later, so restore() has to end it. It holds back
  // the body, whose centre lies just below the pane.
  brush.save();
  roundedPath(brush, x, y, w, h, w * 0.3);
  brush.clip();
  const blot = (dx: number, dy: number, rx: number, ry: number, colour = '#24123a'): void =>
    oval(brush, colour, x + dx * w, y + dy * h, rx * w, ry * h);
  blot(0.5, 0.5, 0.25, 0.25);
  blot(0.5, 1.02, 0.36, 0.3);
  for (const side of [-1, 1]) {
    blot(0.5 + side * 0.37, 0.62, 0.09, 0.1);
    blot(0.5 + side * 0.34, 0.84, 0.08, 0.24);
    blot(0.5 + side * 0.11, 0.46, side < 0 ? 0.085 : 0.06, side < 0 ? 0.07 : 0.05, '#fff3a0');
  }
  brush.restore();
}

const repeating = (picture: Texture): Texture => {
  picture.wrapT = RepeatWrapping;
  return picture;
};

/** The walls of a house with inked corners, and the windows that are lit. */
export const walls = (): { texture: Texture; glow: Texture } => ({
  texture: repeating(
    paint(WIDE, HIGH, (brush) => {
      box(brush, '#ffffff', 0, 0, WIDE, HIGH);
      // Some bricks, a ledge below every other floor.
      for (let i = 0; i < 60; i++) {
        box(brush, '#d9cdf0', 30 + hash(i) * 420, Math.floor(hash(i + 99) * 64) * 16, 30, 9, 3);
      }
      // Ledges at 102.4, 307.2, 512, 716.8 and 921.6: five steps of 204.8 fill the height, so the
      // spacing holds where the picture repeats.
      for (let y = HIGH / ROWS; y <= HIGH; y += (2 * HIGH) / ROWS) {
        box(brush, INK, 0, y - 13, WIDE, 15);
        box(brush, '#ffffff', 0, y - 10, WIDE, 7);
      }
      for (const x of [0, WIDE - 26]) {
        box(brush, '#c9bbe8', x, 0, 26, HIGH);
        box(brush, INK, x ? WIDE - 10 : 0, 0, 10, HIGH);
      }
      windows((_, x, y, w, h) => {
        box(brush, INK, x - 9, y - 9, w + 18, h + 18, w * 0.4);
        box(brush, '#f4eeff', x - 4, y - 4, w + 8, h + 8, w * 0.36);
        box(brush, '#6a5a98', x, y, w, h, w * 0.3);
        box(brush, '#8d7fb6', x + w * 0.46, y, 5, h);
        box(brush, INK, x - 13, y + h + 2, w + 26, 13, 4);
        box(brush, '#ffffff', x - 9, y + h + 5, w + 18, 6, 2);
      });
    }),
  ),
  glow: repeating(
    paint(WIDE, HIGH, (brush) => {
      box(brush, '#000000', 0, 0, WIDE, HIGH);
      windows((index, x, y, w, h) => {
        // Window 0 has a hash of about 0.33 and is lit; hash(999), about 0.74, picks lights[3],
        // and hash(5), about 0.42, gives it a bar instead of a dweller.
        if (hash(index) >= 0.4) return;
        box(brush, lights[Math.floor(hash(index + 999) * lights.length)]!, x, y, w, h, w * 0.3);
        if (hash(index * 13 + 5) < 0.35) dweller(brush, x, y, w, h);
        else box(brush, 'rgba(60,20,60,0.55)', x + w * 0.46, y, 5, h);
      });
    }),
  ),
});

/** Tiles above, a gutter below. */
export const roof = (): Texture =>
  paint(256, 256, (brush) => {
    box(brush, '#ffffff', 0, 0, 256, 256);
    // From the lowest row up: each is 42 high but only 30 above the last, so it covers the top of
    // the row below. Odd rows shift by half a tile, and i starts at -1 to fill the gap on their
    // left.
    for (let row = 0; row < 7; row++) {
      const y = 199 - row * 30;
      for (let i = -1; i < 9; i++) {
        const x = i * 32 + (row % 2) * 16;
        box(brush, INK, x - 1, y - 40, 34, 42, 15);
        box(brush, (i + row) % 3 ? '#dcd0f0' : '#ffffff', x + 2, y - 40, 28, 39, 13);
      }
    }
    box(brush, INK, 0, 200, 256, 56);
    box(brush, '#ffffff', 0, 211, 256, 30);
    box(brush, '#b8a8da', 0, 230, 256, 11);
  });
