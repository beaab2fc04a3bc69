import { at, bead, type Color, clip, cord, ellipse, flat, rrect, type Svg, smooth, stroke, vol } from '../kit/draw';
import type { Piece } from '../kit/sheet';

const SIZE = 256;
/** Crates that slide are tinted so strongly that only what is nearly black stays dark: each has much of it. */
const INK: Color = '#0c0512';

interface Paint {
  readonly frame: Color;
  readonly board: Color;
  readonly gap: string;
  readonly nail: Color;
  readonly mark: Svg;
}

const skull = (bone: Color): Svg =>
  vol('-52 0, -46 -44, 0 -62 | 32 22 .3, 28 52 .3, -28 52 .3, -32 22 .3', bone, { soft: 10, line: 9, ink: INK }) +
  flat(ellipse(-21, -8, 15, 17) + ellipse(21, -8, 15, 17) + smooth('0 12 .2, 9 27 .3, -9 27 .3'), INK) +
  stroke('M-10 36V50M10 36V50', INK, 7);

const cross: Svg = cord('M-38 -38L38 38M38 -38L-38 38', '#ffffff', 22, INK, 42);

/** One side of a box: a frame of four beams around boards, with a warning. */
function crate({ frame, board, gap, nail, mark }: Paint): Piece {
  const inner = rrect(44, 44, 168, 168, 10);
  const boards = [44, 100, 156].map((y) => vol(rrect(44, y, 168, 56), board, { soft: 7, line: 0 })).join('');
  const beam = (turn: number): Svg =>
    at(
      [128, 128, 1, turn],
      vol('-119 -119 .1, 119 -119 .1, 80 -80 .1, -80 -80 .1', frame, { soft: 8, line: 4, ink: INK, sun: turn }),
    );
  const nails = [26, 230].flatMap((y) => [26, 230].map((x) => bead(x, y, 9, nail, { line: 4, ink: INK })));
  const svg =
    flat(rrect(0, 0, SIZE, SIZE), INK) +
    clip(inner, boards + stroke('M44 100H212M44 156H212', gap, 6)) +
    stroke(inner, INK, 9) +
    [0, 90, 180, 270].map(beam).join('') +
    nails.join('') +
    at([128, 128], mark);
  return { svg: clip(rrect(0, 0, SIZE, SIZE), svg), w: SIZE, h: SIZE };
}

/** What stands in the way: in a race, and in a diamond run. */
export const crates: readonly Piece[] = [
  crate({ frame: '#ffb53d', board: '#2c1638', gap: '#120618', nail: '#fff0b8', mark: at([0, 2], skull('#fff6e0')) }),
  crate({ frame: '#58e0f4', board: '#2aa0dc', gap: '#0e3a70', nail: '#eaffff', mark: cross }),
];
