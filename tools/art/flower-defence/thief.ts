/*
 * Describes a thief as plain data for a `Look`, with the sack drawn once as a constant when the
 * module loads. In the sack, gems and coins come before the cloth, so its rim covers their lower
 * parts. The mask puts its outline and two ovals into one path, and the even-odd rule turns the
 * ovals into holes; all of it shifts sideways with `f`.
 */
import { at, bead, ellipse, flat, smooth, soft, stroke, vol } from '../kit/draw';
import type { Look } from '../kit/figures/look';
import { PRINTS } from '../kit/figures/prints';
import * as wear from '../kit/figures/wear';
import { coin, diamond } from '../kit/ui/money';

/** All that he has found in other gardens. It is larger than he is. */
const sack =
  soft(0, -30, 96, 96, '#ffe27a', 0.5) +
  at([-34, -112, 0.8, -14], diamond(60)) +
  at([26, -118], coin(52)) +
  at([-4, -126], coin(58)) +
  vol('-52 -94 .3, 0 -106, 52 -94 .3, 84 -40, 92 22, 60 62, -60 62, -92 22, -84 -40', '#c98a4a', {
    soft: 15,
    inside: stroke('M-60 -60Q-76 -10 -62 40M54 -66Q72 -10 58 44', '#8a5a2a', 5, 'opacity=".6"'),
  }) +
  vol('-60 -98 .3, 0 -88, 60 -98 .3, 56 -80 .3, 0 -70, -56 -80 .3', '#e8b06a', { soft: 4 }) +
  at([0, -8], vol('0 -34, 32 0, 0 34, -32 0', '#ffd45a', { soft: 5 }) + bead(0, 0, 12, '#fff2b0', { soft: 3 })) +
  flat('48 30, 74 26, 70 50, 50 54', '#7ac0a0', 'stroke="#3a1a2e" stroke-width="3"');

/** Comes when called: a thief with a sack full of gold. */
export const thief = {
  skin: '#8fb884',
  shape: 'long',
  nose: 'hook',
  mouth: 'comb',
  eyes: { big: 20, small: 18, lid: [0.12, 0.2], iris: '#ffb52e' },
  // A mask, with holes for the eyes.
  face: (f) =>
    flat(
      smooth(`${f - 50} -78, ${f} -92, ${f + 50} -80, ${f + 48} -48, ${f + 4} -38, ${f - 48} -46`) +
        ellipse(f - 24, -62, 18) +
        ellipse(f + 20, -63, 20),
      '#3a2a4e',
      'fill-rule="evenodd"',
    ),
  top: { color: '#f4ecff', inside: PRINTS.hoops('#4a3a6e') },
  legs: { color: '#4a3a6e' },
  shoes: '#e8505a',
  sole: '#6a2a3a',
  w: 28,
  grip: true,
  // The sack is drawn around its own middle, then moved to 62 -34, shrunk to 0.92 and tilted by
  // 10, so its outline, 184 wide, becomes about 169.
  wear: () => ({ hat: wear.beanie('#4a3a6e', '#ffcf3f'), back: at([62, -34, 0.92, 10], sack) }),
} satisfies Look;
