/*
 * Draws a long-nosed rodent at one of four levels, where the tail changes most: a bare cord, two
 * spikes of sage, a squirrel's brush, then a golden curl. `sage`, `brush` and `acorn` build the
 * separate props around their own origin. `rat` picks among them by level, draws the head from a
 * shared skull and snout, and lists the pieces from back to front for `creature`. Colours such as
 * `pale` are mixed from the level's fur, so changing `fur` also recolours the muzzle and the bib.
 */
import {
  at,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  mix,
  ramp,
  type Svg,
  scatter,
  stroke,
  vol,
} from '../../kit/draw';
import type { Actor } from '../../kit/figures/figure-file';
import { by, type Level } from '../../kit/plants/parts';
import { bib, blade, blush, creature, halo, look, neckOf, torso, tuft } from './parts';

/** A spike of sage: whorls of lilac lips around a stem. It stands on its foot. */
const sage = (color: Color): Svg =>
  cord('M0 0Q-4 -30 -10 -64', '#6fae6a', 4) +
  [0, 1, 2, 3]
    .map((i) =>
      at(
        [-1.6 * i - 1, -14 - 14 * i, 1 - 0.15 * i],
        cluster(
          [ellipse(-9, 0, 8, 6), ellipse(9, 0, 8, 6), ellipse(0, -2, 7, 8)],
          [color, mix(color, '#ffffff', 0.3)],
          {
            soft: 3,
            seam: 0,
          },
        ),
      ),
    )
    .join('');

/** The tail of a squirrel, which is larger than the squirrel. */
const brush = (color: Color): Svg => {
  // The light streak runs along the middle of the tail and the short dark strokes cross its outer
  // edge as hair. Both are derived from `color`, so one paint sets the whole tail.
  const tone = ramp(color);
  return vol('0 4 .3, 22 2, 44 -16, 50 -46, 38 -76, 14 -82, 4 -66 .2, 18 -60, 20 -42, 6 -20, -8 -8', color, {
    soft: 10,
    inside:
      stroke('M8 -4Q36 -18 36 -44Q34 -66 18 -70', tone.pale, 9, 'opacity=".6"') +
      stroke('M30 -10L40 -6M42 -24L52 -22M46 -42L56 -44M40 -60L48 -66', tone.deep, 3, 'opacity=".6"'),
  });
};

const acorn = (): Svg =>
  vol('-9 -2, -7 10, 0 17 .2, 7 10, 9 -2', '#d89a4a', { soft: 4 }) +
  vol('-12 0 .3, -9 -10, 0 -13 |', '#8a5a3a', { soft: 3 }) +
  cord('M0 -13L2 -18', '#8a5a3a', 3);

/** Sage, 鼠尾草: "the grass like a rat's tail". The wild one is a squirrel, the last the rat hero in brocade. */
export function rat(level: Level): Actor {
  const fur = by<Color>(level, '#c9c4e0', '#9ccaa0', '#d8743a', '#fff2d0');
  const skin: Color = '#ffa8b8';
  const green = by<Color>(level, '#8fd05a', '#8ab89a', '#6aae4a', '#2fa37a');
  const pale = mix(fur, '#ffffff', 0.65);
  // At level 3 the tufted, pointed ear ignores its argument. The round ear reaches 0.34 of `r`
  // below its root, 6.46 units for `r` 19, and this overlap keeps it joined to the skull.
  const ear = (r: number): Svg =>
    level === 3
      ? vol('-9 6 .3, -12 -12, 0 -30 .1, 10 -10, 9 6 .3', fur, { soft: 4 }) +
        stroke('M-3 -26L-6 -36M1 -28L2 -40M4 -24L9 -34', '#8a3a1a', 3.4)
      : vol(ellipse(0, -r * 0.7, r, r * 1.04), fur, { soft: 5 }) +
        flat(ellipse(-1, -r * 0.62, r * 0.62, r * 0.68), skin);
  // Used by both ears, which differ in scale and turn at the call. The 0 for level 3 has no
  // effect, since that ear has fixed measurements.
  const r = by(level, 19, 19, 0, 18);
  const skull = vol('6 -56, 28 -46, 34 -24, 26 -3, 4 4, -22 0, -38 -12, -28 -32, -16 -50', fur, {
    soft: 10,
    inside: flat('-46 -16, -24 -22, -8 -10, 2 8, -30 12', pale),
  });
  // Painted in order: muzzle, nose, teeth, the line at x -35 that divides the teeth, and the
  // whiskers. The teeth must follow the muzzle, as their upper edge lies on it.
  const snout =
    vol('-22 -22, -42 -18, -50 -11, -42 -3, -22 0, -12 -10', pale, { soft: 5, shade: 0.5 }) +
    vol(ellipse(-49, -13, 5.4, 5), '#ff6f8f', { soft: 2, line: 2.2 }) +
    vol('-40 -4 .2, -30 -3 .2, -31 9 .2, -39 8 .2', '#ffffff', { soft: 2, line: 2.4 }) +
    stroke('M-35 -3V7', '#3a1a2e', 1.8) +
    stroke('M-24 -9L-2 -14M-24 -6L-2 -4', '#3a1a2e', 2, 'opacity=".55"');
  const tail = by<Svg>(
    level,
    cord('M0 0Q26 6 30 -12Q32 -30 20 -28', skin, 5),
    at([4, 2, 1, 62], sage('#a878e8')) + at([0, 0, 1.1, 34], sage('#8a6af0')),
    at([4, 2, 1.05], brush('#e88a3a')),
    cord('M4 0Q40 10 44 -20Q46 -52 30 -60Q18 -62 22 -50', '#ffcf3f', 7),
  );
  // Kept as a `body` entry of its own ahead of the torso, so it hangs behind the animal. The dots
  // take just a place from the string, because their radius is fixed at 3.4.
  const cape =
    level === 4
      ? vol('-14 -36 .3, 16 -36 .3, 44 -18, 54 4 .1, 40 0 .1, 30 8 .1, 16 2 .1, 2 6', '#e8405a', {
          soft: 8,
          inside: scatter('18 -20, 32 -10, 24 -2, 42 -4', (x, y) => flat(ellipse(x, y, 3.4), '#ffd45a')),
        })
      : '';
  // Leaves at the first two levels, nothing at level 3, where the ears have tufts, and a headscarf
  // at level 4. The leaves carry their own offset to the top of the skull, since the `crest` entry
  // gives none.
  const knot = by<Svg>(
    level,
    at([6, -52], blade(0, 0, 18, 6, -30, green) + blade(0, 0, 20, 6, 24, green)),
    at([4, -52], blade(0, 0, 20, 7, -52, green) + blade(0, 0, 20, 7, 46, green) + blade(0, 0, 22, 6, -4, green)),
    '',
    vol('-31 -40 .3, -12 -48, 16 -48, 33 -36 .3, 32 -27 .3, 12 -38, -12 -38, -33 -31 .3', '#3a6ad8', { soft: 4 }) +
      vol('-16 -50 .1, -9 -42, -16 -34 .1, -22 -42', '#ffcf3f', { soft: 2, line: 2.2 }),
  );
  // The far ear is smaller than the near one (0.84 or 0.86 against 1), which adds depth, and the
  // skull is listed between them. The acorn shares the torso's entry, so it is painted over the
  // belly. The closing point -52, -8 falls near the nose, centred at -49, -13.
  return creature(
    by(level, 0.84, 0.94, 0.96, 1),
    [
      ['root', (level === 4 ? halo(4, -52, 78, '#ffe48a') : '') + tuft(green, by(level, 1, 2, 2, 3))],
      ['tail', tail, 14, -8],
      ['body', cape, 0, -1],
      ['body', torso(level, fur, bib(pale)) + (level === 3 ? at([-22, -14, 1.15, -12], acorn()) : '')],
      ['head', level === 3 ? at([-12, -44, 0.84, -14], ear(r)) : at([-18, -42, 0.86, -18], ear(r)), 0, neckOf(level)],
      ['head', skull + snout + blush(2, -8)],
      look(-4, -28, level, by<Color>(level, '#8a5ad0', '#5a8a5a', '#7a3a1a', '#e8405a')),
      ['crest', knot],
      ['ear', ear(r), 24, -40],
    ],
    ['head', -52, -8],
  );
}
