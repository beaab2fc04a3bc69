import { ball } from '../kit/balls';
import { at, flat, poly, type Svg, scatter, stroke } from '../kit/draw';
import { skins } from './skins';

const YELLOW = '#fbfd49';
const INK = '#3b1a36';

/** A chevron that points ahead, as wide as the pad is there. */
const chevron = (y: number, wide: number): Svg =>
  stroke(`M${-wide} ${y}L0 ${y - wide * 0.46}L${wide} ${y}`, YELLOW, wide * 0.26);

/** A ball that a yellow pad hurls forward: it says what pads are for. */
export const ballOnPad = (): Svg =>
  flat(poly('-58 -18, 58 -18, 92 74, -92 74'), INK, `stroke="${INK}" stroke-width="12" stroke-linejoin="round"`) +
  flat(
    poly('-56 -16, 56 -16, 88 72, -88 72'),
    '#35154f',
    `stroke="${YELLOW}" stroke-width="7" stroke-linejoin="round"`,
  ) +
  chevron(60, 50) +
  chevron(31, 42) +
  scatter('-66 -62 34, -88 -40 26, 66 -62 34, 88 -40 26', (x, y, high) =>
    stroke(`M${x} ${y}V${y + high}`, '#ffffff', 8),
  ) +
  at([0, -42], ball(skins[0]!, 46));
