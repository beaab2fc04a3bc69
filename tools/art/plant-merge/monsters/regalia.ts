/*
 * Holds colours and SVG drawing helpers for costume, shared with the other monster files. The
 * torso pieces are functions, so the figure can pass in its own width and height when it draws
 * them, whereas nemes returns finished strings straight away. Drawings are joined with +, and
 * whatever comes later in the string is painted on top.
 */
import { bead, type Color, cord, ellipse, flat, type Svg, scatter, stroke, vol } from '../../kit/draw';
import type { OnTorso } from '../../kit/figures/look';
import { INK } from '../../kit/ui/ink';

// What people wore in the old desert kingdom.

export const LINEN: Color = '#f4e6c4';

export const GOLD: Color = '#ffc42e';

export const LAPIS: Color = '#3a6fd8';

/**
 * Ignores the torso's size: the creases stay between y -62 and 6 whatever the height.
 */
export const folds: OnTorso = () =>
  stroke('M-60 -62L60 -44M-60 -40L60 -52M-60 -30L60 -18M-60 -8L60 -24M-60 6L60 2', '#c9a874', 3.4);

/** A broad collar of gold and blue stones. */
export const collar =
  (w = 30): OnTorso =>
  (_w, h) =>
    vol(
      [
        [-w, -h + 2, 0.3],
        [0, -h + 9],
        [w, -h + 2, 0.3],
        [w - 3, -h + 18],
        [0, -h + 30],
        [-w + 3, -h + 18],
      ],
      GOLD,
      {
        soft: 4,
        line: 2.6,
        inside:
          stroke(`M${-w} ${-h + 10}Q0 ${-h + 27} ${w} ${-h + 10}`, LAPIS, 5) +
          stroke(`M${-w} ${-h + 3}Q0 ${-h + 18} ${w} ${-h + 3}`, '#f4493f', 2.6),
      },
    );

/** The striped cloth of the kings; a snake sits on its forehead. */
export const nemes = (cloth: Color, stripes: Color): { hat: Svg; hairBack: Svg } => {
  // Stripes 14 apart from -66 to 4. They reach x 84 on both sides, past the cloth's widest point
  // at 78, so none stops short of its edge.
  const bands = scatter('-66, -52, -38, -24, -10, 4', (y) => stroke(`M-84 ${y}H84`, stripes, 6.4));
  const snake =
    cord('M0 -104Q-11 -112 0 -122Q10 -130 2 -140', '#7ee04a', 6, INK, 11) +
    bead(1, -141, 7, '#7ee04a', { line: 2.6 }) +
    flat(ellipse(-2, -142, 1.8) + ellipse(4, -142, 1.8), INK);
  // The keys are the ones a look's wear function hands back. The hat stripes lean inwards: the one
  // for x 40 runs from 50 at the brow to 16 at the crown. The snake comes last, in front of the
  // gold band.
  return {
    hairBack: vol('-46 -104, 46 -104, 74 -60, 78 -4 .2, 40 4 .2, -40 4 .2, -78 -4 .2, -74 -60', cloth, {
      soft: 9,
      inside: bands,
    }),
    hat:
      vol('-60 -80 .2, -50 -118, -20 -134 | 30 -94, 0 -98, -30 -94', cloth, {
        soft: 9,
        inside: scatter('-40, -20, 0, 20, 40', (x) => stroke(`M${x * 1.25} -84Q${x} -120 ${x * 0.4} -140`, stripes, 6)),
      }) +
      vol('-61 -84 .3, -30 -99, 0 -103 | 59 -74 .3, 30 -89, 0 -92, -30 -89, -59 -74 .3', GOLD, { soft: 3, line: 2.6 }) +
      snake,
  };
};
