/*
 * Draws a dragon with gentian and agave parts as SVG text hung on bones, for one of four levels.
 * Colours are chosen first, then every part is built as a string, and `creature` finally scales
 * the pieces and hands them to `plant`. Strings joined with `+` paint in that order, so a later
 * one lies on top, and the list of pieces runs from back to front in the same way. `by` gets its
 * four variants as finished arguments, so all of them are built on every call, whichever level is
 * asked for.
 */
import { at, type Color, cluster, cord, ellipse, flat, mix, ramp, type Svg, stroke, vol } from '../../kit/draw';
import type { Actor } from '../../kit/figures/figure-file';
import { by, type Level } from '../../kit/plants/parts';
import { bib, blush, cloud, creature, halo, look, neckOf, torso, tuft } from './parts';

/** A gentian: a deep blue cup with five points. It stands on its foot. */
const gentian = (color: Color): Svg => {
  const tone = ramp(color);
  return (
    vol('-5 2 .3, -11 -16, -17 -34 .1, -8 -29 .2, 0 -40 .1 |', color, {
      soft: 5,
      inside: stroke('M0 -4V-26M-5 -6L-9 -24M5 -6L9 -24', tone.pale, 2.4, 'opacity=".7"'),
    }) + flat(ellipse(0, -29, 7, 3), tone.deep)
  );
};

/** A leaf of the agave: thick, toothed, with a thorn at its tip. */
const thorn = (length: number, turn: number, color: Color): Svg => {
  const l = length;
  // Three pairs of teeth climb the leaf and move inward with it. At length 40, k = 0.25 starts a
  // pair at x = 9 and -9, y = -10, and each tooth runs 6 outward and 3 up. They are painted before
  // the leaf, so its edge covers their inner ends.
  const teeth = [0.25, 0.45, 0.65].map((k) => `M${10 - k * 4} ${-l * k}l6 -3M${-10 + k * 4} ${-l * k}l-6 -3`).join('');
  return at(
    [0, 0, 1, turn],
    stroke(teeth, '#8a3a2a', 3.4) +
      vol(
        [
          [-7, 3, 0.3],
          [-11, -l * 0.4],
          [-5, -l * 0.8],
          [0, -l, 0.1],
          [5, -l * 0.8],
          [11, -l * 0.4],
          [7, 3, 0.3],
        ],
        color,
        {
          soft: 5,
          sun: turn,
          inside:
            stroke(`M0 0V${-l * 0.8}`, ramp(color).pale, 4, 'opacity=".6"') + flat(ellipse(0, -l, 5, 8), '#c8503a'),
        },
      ),
  );
};

/**
 * One beam and two tines in a single path. It is rooted at 0 0, so `at` can place and turn it by
 * its base.
 */
const antler = cord('M0 0Q-6 -18 6 -36M-1 -14Q-12 -20 -14 -30M3 -24Q14 -26 18 -36', '#ffcf3f', 5.4);

/** Gentian and agave, 龙胆花 and 龙舌兰: "the dragon's gall" and "the dragon's tongue". The last one makes the rain. */
export function dragon(level: Level): Actor {
  const skin = by<Color>(level, '#8ae8d8', '#5a8af5', '#6fd0a0', '#2fc4c8');
  const belly = by<Color>(level, '#f4ffe0', '#e8f0ff', '#fff2c0', '#fff0b0');
  const green = by<Color>(level, '#8fd05a', '#4fb87a', '#3a9a7a', '#25a58a');
  // Head parts share one set of coordinates whose origin is the head's joint, near the chin.
  // Moving this outline means moving snout, jaw, fins, eyes and crest with it.
  const skull = vol('6 -56, 27 -48, 34 -26, 26 -4, 2 4, -20 2, -32 -10, -28 -36, -14 -52', skin, {
    soft: 10,
    inside: flat(ellipse(14, -48, 4, 3) + ellipse(24, -38, 3.4, 3) + ellipse(24, -14, 3, 4), ramp(skin).light),
  });
  // The fang of levels 3 and 4 belongs to the snout and not to the jaw. The snout is painted after
  // the jaw, so the fang hangs in front of it and stays put when the jaw moves.
  const snout =
    vol('-16 -26, -34 -28 .6, -50 -24 .6, -54 -14, -46 -7, -20 -4, -8 -12', mix(skin, '#ffffff', 0.25), { soft: 6 }) +
    vol(ellipse(-47, -23, 5, 4), skin, { soft: 2, line: 2.2 }) +
    flat(ellipse(-49, -23, 1.8, 1.8), '#24102c') +
    stroke('M-50 -11Q-36 -6 -18 -8', '#24102c', 2.6) +
    (level > 2 ? flat('-44 -10 .1, -41 0 .1, -37 -9 .1', '#ffffff', 'stroke="#24102c" stroke-width="2"') : '');
  // Drawn in head coordinates, as its piece gives no offset and its joint therefore falls on the
  // head's origin. The tongue of level 3 hangs down to y = 24 while the jaw ends at 4, so it goes
  // in `over` and not in `inside`.
  const jaw = vol('-44 -10 .4, -16 -10, -14 0, -28 4, -42 2', '#8a2444', {
    soft: 3,
    over: level === 3 ? cord('M-30 -3Q-48 0 -54 14Q-56 22 -48 24', '#ff6f9a', 7) : '',
    inside: flat(ellipse(-30, 2, 10, 5), '#ff8a9a'),
  });
  const whisker = level === 4 ? cord('M-50 -22Q-66 -26 -70 -42M-44 -14Q-60 -10 -70 -18', '#ffcf3f', 3.4) : '';
  // At level 3 the outer thorns come first and the upright one last, so the middle lies in front.
  // The first two are 34 long, the other three 42. The roots are near y = 0 because the crest has
  // its own joint on the head.
  const crest = by<Svg>(
    level,
    vol('-30 4 .1, -22 -4 .1, -12 3 .1, 0 -4 .1, 12 3 .1, 22 -4 .1, 30 3 .1, 24 -18, 4 -30, -18 -22', '#fff4e0', {
      soft: 7,
      inside: flat(ellipse(-8, -14, 5, 4) + ellipse(12, -18, 6, 4) + ellipse(18, -6, 4), '#7ad0c8'),
    }),
    at([-18, 2, 0.86, -34], gentian('#4a5af0')) +
      at([20, 2, 0.9, 34], gentian('#4a5af0')) +
      at([0, 2, 1.1, 0], gentian('#3a3ae0')),
    [-52, 60, -26, 34, 4].map((turn, i) => thorn(34 + (i > 1 ? 8 : 0), turn, i % 2 ? '#4fb88a' : '#3aa07a')).join(''),
    at([-12, 2, 0.9, -8], antler) + at([14, 2, 1.06, 8], antler),
  );
  const fins =
    level === 1
      ? ''
      : cluster(
          ['26 -46 .2, 48 -50 .1, 36 -32 .2', '30 -32 .2, 54 -26 .1, 32 -14 .2', '28 -16 .2, 44 -2 .1, 20 0 .2'],
          by<Color>(level, '#ffffff', '#8a5af0', '#ffb52e', '#ff8a3a'),
          { soft: 4 },
        );
  // The tail is painted before the body, which hides its root. At level 3 the lengths grow as the
  // leaves rise: 44 at a turn of 96, which is just below level, up to 59 at a turn of 38. The
  // gentian of level 2 and the flame of level 4 sit at the tail's tip and must follow it if the
  // outline changes.
  const tail = by<Svg>(
    level,
    vol('-4 6 .3, 16 8, 30 -8 .1, 14 -10, -2 -8 .3', skin, { soft: 4 }),
    vol('-4 6 .3, 22 12, 40 -6, 42 -26 .1, 28 -16, 12 -12, -2 -10 .3', skin, { soft: 5 }) +
      at([40, -20, 0.74, 24], gentian('#4a5af0')),
    [96, 78, 58, 38].map((turn, i) => thorn(44 + i * 5, turn, i % 2 ? '#4fb88a' : '#3aa07a')).join(''),
    vol('-6 8 .3, 30 14, 54 -4, 50 -30, 34 -40, 24 -32, 38 -24, 36 -10, 20 -6, -2 -14 .3', skin, {
      soft: 7,
      inside: stroke(
        'M4 8L10 -2M18 10L20 -2M32 8L32 -4M44 0L38 -8M50 -16L40 -18M44 -32L38 -26',
        belly,
        4,
        'opacity=".8"',
      ),
    }) +
      at(
        [30, -38, 1, -20],
        cluster(['0 2 .3, -16 -8 .1, -10 -18 .1, 0 -26 .1, 10 -16 .1, 12 -4', ellipse(2, -8, 7)], '#ff8a3a', {
          soft: 4,
        }),
      ),
  );
  const pearl =
    level === 4
      ? vol(ellipse(-34, -6, 11), '#fff2fb', { soft: 4, over: flat(ellipse(-38, -10, 3.4, 2.6), '#ffffff') })
      : '';
  // The second `head` piece needs no offset: `creature` gives it the joint of the first. Its name
  // is made from its place in the list, here `head5`, so a piece put in before it renames it. The
  // last argument is where shots leave, in head coordinates before scaling: at level 1, -56
  // becomes -48.16.
  return creature(
    by(level, 0.86, 0.94, 0.95, 0.98),
    [
      [
        'root',
        (level === 4 ? halo(4, -54, 80, '#a0f4ff') + cloud(-26, 0, 0.9, '#eafcff') + cloud(27, 0, 1, '#eafcff') : '') +
          tuft(green, by(level, 2, 2, 1, 2)),
      ],
      ['tail', tail, 16, -9],
      [
        'body',
        torso(
          level,
          skin,
          bib(belly) + stroke('M-24 -26H-4M-26 -17H0M-26 -8H-2', ramp(belly).dark, 2.4, 'opacity=".6"'),
        ) + pearl,
        0,
        -1,
      ],
      ['jaw', jaw],
      ['head', fins + skull, 0, neckOf(level)],
      ['head', snout + blush(4, -10)],
      ['muzzle', whisker],
      look(-3, -32, level, by<Color>(level, '#ff8a3a', '#ffc02e', '#e8603a', '#ff5a4a')),
      ['crest', crest, 5, -51],
    ],
    ['head', -56, -9],
  );
}
