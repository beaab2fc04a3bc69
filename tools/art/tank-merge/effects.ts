/*
 * Builds the effect pictures of the field as SVG text and lists them under names that begin with
 * 'field/'. Helpers join their layers with +, and a later layer covers an earlier one. The table
 * calls them once, while the module loads. Tail and alert are drawn from the corner 0, 0 and state
 * their own width and height; the others go through centred, which is given their size.
 */
import { at, cord, ellipse, flat, gradient, rrect, type Svg, scatter, shadow, soft, star, stroke } from '../kit/draw';
import { hit } from '../kit/fx';
import { centred, type Pictures } from '../kit/sheet';
import { highCrate, icons } from './ui/icons';

/** The streak behind a fast shot, brightest where it hangs on the shot. */
function tail(): Svg {
  // The paint refers to its definition, so both have to end up in the same SVG text.
  const [paint, definition] = gradient([
    [0, '#ffffff', 0.95],
    [0.3, '#ffe98a', 0.7],
    [1, '#ffb13a', 0],
  ]);
  // The 18 by 120 drawn here has to agree with w and h in the table below.
  return definition + flat(rrect(0, 0, 18, 120, 8), paint);
}

/** A red sky over the deck. */
function alert(): Svg {
  const [paint, definition] = gradient([
    [0, '#ff3a2a', 0],
    [0.7, '#ff3a2a', 0.55],
    [1, '#ff2a3a', 0.8],
  ]);
  return definition + flat(rrect(0, 0, 40, 256, 0), paint);
}

/** Light, a ring and petals: two plants have become one. */
const union = (): Svg =>
  soft(0, 0, 92, 92, '#fff6b0', 0.95) +
  stroke(ellipse(0, 0, 56), '#ffffff', 7, 'opacity=".9"') +
  flat(star(12, 66, 26), '#ffe14a', 'opacity=".85"') +
  flat(star(12, 44, 18), '#fffbe0') +
  scatter('0 -62, 54 -31, 54 31, 0 62, -54 31, -54 -31', (x, y) => flat(ellipse(x, y, 7), '#8fe05a'));

const leaf = (): Svg => flat('0 -13 .1, 8 -2, 0 13 .1, -8 -2', '#7fd94a') + stroke('M0 -9V9', '#3f9a3a', 2);

/** Where the player's finger shows all plants to shoot. */
const aim = (): Svg => {
  // This is path text, not finished SVG, so ring + ticks makes one path, and the ring can be
  // stroked again in red. The arms run from 24 to 48 across the ring at 36; with half of the width
  // 13 they reach 54.5, just inside the 56 that a size of 112 allows.
  const ring = ellipse(0, 0, 36);
  const ticks = 'M0 -48V-24M0 48V24M-48 0H-24M48 0H24';
  return (
    cord(ring + ticks, '#ffffff', 7, '#3b1a36', 13) +
    stroke(ring, '#ff4a3a', 3.4) +
    flat(ellipse(0, 0, 5), '#ff4a3a', 'stroke="#3b1a36" stroke-width="3"')
  );
};

/** What happens on the field. */
export const effectPictures: Pictures = {
  'field/tail': { svg: tail(), w: 18, h: 120, anchor: [0.5, 0] },
  'field/alert': { svg: alert(), w: 40, h: 256 },
  'field/union': centred(union(), 190),
  'field/leaf': centred(leaf(), 28),
  'field/spark': centred(hit('#ffae2a'), 72),
  'field/aim': centred(aim(), 112),
  'field/shadow': centred(shadow(46, 0, 0), 110, 40),
  'field/box': centred(at([0, 0, 1.55], icons.crate), 112),
  'field/box-high': centred(at([0, 0, 1.55], highCrate), 112),
  'field/box-advert': centred(at([0, 0, 1.55], icons['crate-video']), 112),
  'field/life-back': centred(flat(rrect(-34, -6, 68, 12, 6), '#3b1a36'), 68, 12),
  'field/life': centred(flat(rrect(-31, -3, 62, 6, 3), '#ffffff'), 62, 6),
};
