import type { Texture } from 'three';
import { type Brush, paint } from './paint';

const [WIDE, HIGH] = [256, 128];

/** Longitude runs to the right, 0 to 1, and latitude down. A ball rolls along its equator, so that is where it shows. */
type Pattern = (brush: Brush, colours: readonly string[]) => void;

const stripe = (brush: Brush, colour: string, from: number, to: number, lean = 0): void => {
  brush.fillStyle = colour;
  for (const turn of [-1, 0, 1]) {
    brush.beginPath();
    brush.moveTo((from + turn) * WIDE, 0);
    brush.lineTo((to + turn) * WIDE, 0);
    brush.lineTo((to + turn + lean) * WIDE, HIGH);
    brush.lineTo((from + turn + lean) * WIDE, HIGH);
    brush.fill();
  }
};

const spot = (brush: Brush, colour: string, at: number, height: number, size: number): void => {
  brush.fillStyle = colour;
  // Pictures shrink towards the poles.
  const wide = size / Math.max(0.3, Math.sin(height * Math.PI));
  for (const turn of [-1, 0, 1]) {
    brush.beginPath();
    brush.ellipse((at + turn) * WIDE, height * HIGH, wide, size, 0, 0, 2 * Math.PI);
    brush.fill();
  }
};

const patterns: readonly Pattern[] = [
  // A beach ball.
  (brush, colours) => {
    for (const [i, colour] of colours.entries()) stripe(brush, colour, i / 3, i / 3 + 1 / 6);
  },
  // Candy.
  (brush, [first, second]) => {
    for (let i = 0; i < 5; i++) stripe(brush, i % 2 ? second! : first!, i / 5, i / 5 + 0.1, 0.35);
  },
  // A bug.
  (brush, [first, second]) => {
    for (const [i, height] of [0.3, 0.5, 0.7, 0.42, 0.6].entries())
      spot(brush, i % 2 ? second! : first!, i / 5, height, 15);
    stripe(brush, second!, 0.46, 0.5);
  },
  // One eye.
  (brush, [first, second]) => {
    spot(brush, '#ffffff', 0.3, 0.5, 34);
    spot(brush, first!, 0.3, 0.5, 21);
    spot(brush, '#16061c', 0.3, 0.5, 11);
    stripe(brush, second!, 0.74, 0.86);
  },
];

/** A ball's texture: its own colour, and a pattern that tells how it rolls. */
export const ballSkin = (texture: number, base: string): Texture =>
  paint(WIDE, HIGH, (brush) => {
    brush.fillStyle = base;
    brush.fillRect(0, 0, WIDE, HIGH);
    const accents = ['#ffffff', '#ffd12d', '#ff5a8a', '#3fd0ff', '#8bf06a'].filter((colour) => colour !== base);
    const colours = [0, 1, 2].map((i) => accents[(texture + i) % accents.length]!);
    patterns[texture % patterns.length]!(brush, colours);
  });
