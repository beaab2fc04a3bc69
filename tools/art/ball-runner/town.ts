/*
 * Builds a house front as SVG text: a grid of windows over one wall, some lit and some with a
 * zombie cut to the pane. Nothing is random, so equal arguments give equal houses.
 */
import { at, type Color, clip, ellipse, flat, mix, rrect, type Svg } from '../kit/draw';
import { INK } from '../kit/ui/ink';

const LIGHTS: readonly Color[] = ['#ffd27a', '#9fe3ff', '#ff9ad8'];

/** A zombie at a window, in a box of 20 x 26. */
const dweller =
  flat(
    ellipse(10, 14, 5.4, 6) + ellipse(10, 27, 7.4, 7) + ellipse(2.6, 17, 2, 2.4) + ellipse(17.4, 17, 2, 2.4),
    '#2a1440',
  ) + flat(ellipse(7.8, 13, 1.8) + ellipse(12.4, 13, 1.3), '#fff3a0');

/** A house of the night town, its upper left corner at (0, 0). */
export function tower(columns: number, rows: number, color: Color, seed: number): Svg {
  const panes = Array.from({ length: columns * rows }, (_, i): Svg => {
    const place = [12 + (i % columns) * 32, 16 + Math.floor(i / columns) * 40] as const;
    // A number from 0 to 16 for a whole seed that is not negative. Below 6 the window is lit; 0
    // and 4 also show a zombie. With three columns and seed 1, the first window gets 2, the second
    // 16.
    const dice = (i * 37 + seed * 53 + (i % columns) * 11) % 17;
    const pane = rrect(0, 0, 20, 26, 7);
    const light = flat(pane, dice < 6 ? LIGHTS[dice % 3]! : mix(color, '#1b0b35', 0.4));
    return at(place, light + (dice === 0 || dice === 4 ? clip(pane, dweller) : ''));
  });
  const width = 12 + columns * 32;
  return flat(rrect(0, 0, width, 26 + rows * 40, 6), color, `stroke="${INK}" stroke-width="5"`) + panes.join('');
}
