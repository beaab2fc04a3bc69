/*
 * Builds the tiger's figure for one of four levels, with striped sword leaves as its mark. `sword`
 * draws a single leaf, `tiger` spreads several into one fan, and the level decides where that fan
 * goes: on the crest at levels 1 and 2, with the head at level 3, in a tail entry at level 4.
 * Colours come first, since the leaves, fur and stripes share them, and `creature` receives the
 * finished pieces with their offsets.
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
  smooth,
  stroke,
  vol,
} from '../../kit/draw';
import type { Actor } from '../../kit/figures/figure-file';
import { by, type Level } from '../../kit/plants/parts';
import { bib, blush, cloud, creature, halo, look, neckOf, torso, tuft } from './parts';

/** A leaf of the snake plant: a sword with bands and a bright edge. It stands on its foot. */
function sword(length: number, w: number, turn: number, color: Color, edge: Color): Svg {
  const l = length;
  // Places a band at each fraction of the length. `t` mirrors the control point of `q`, so a band
  // rises in its left half and dips in its right. With length 40 and w 10 the first one starts at
  // -10 -8 and ends at 10 -8.
  const bands = [0.2, 0.36, 0.52, 0.68, 0.82].map((k) => `M${-w} ${-l * k}q${w * 0.5} -7 ${w} 0t${w} 0`).join('');
  // The foot reaches 4 below the origin, and the leaf is turned about that origin, so leaves of
  // different lean still meet at one spot.
  const shape = smooth([
    [-w * 0.6, 4, 0.3],
    [-w, -l * 0.4],
    [-w * 0.7, -l * 0.8],
    [0, -l, 0.1],
    [w * 0.8, -l * 0.76],
    [w, -l * 0.36],
    [w * 0.6, 4, 0.3],
  ]);
  return at(
    [0, 0, 1, turn],
    vol(shape, color, {
      soft: 5,
      sun: turn,
      inside: stroke(bands, ramp(color).deep, 4, 'opacity=".75"') + stroke(shape, edge, 6),
    }),
  );
}

/** Snake plant, 虎皮兰: "the orchid in a tiger's skin". The last one guards the west. */
export function tiger(level: Level): Actor {
  const fur = by<Color>(level, '#ffe27a', '#b8d85a', '#ff9a2e', '#f4f8ff');
  const ink = by<Color>(level, '#d8943a', '#3f8a4a', '#5a2a2a', '#4a78d8');
  // A colour here, not the drawing function that snake.ts imports under the same name.
  const blade = by<Color>(level, '#8fd05a', '#4fa85a', '#2f8a5a', '#ffc52e');
  const edge = by<Color>(level, '#eaf58a', '#ffe45a', '#ffd23f', '#fff6c0');
  const pale = mix(fur, '#ffffff', 0.75);
  // Their lengths, and how far they lean.
  const leaves = by(
    level,
    '22 -20, 26 18',
    '40 -34, 42 36, 56 -12, 60 14',
    '58 112, 70 84, 78 56, 80 28, 72 0, 62 -28',
    '62 84, 80 60, 86 36, 74 12',
  );
  // `scatter` passes length and lean here, not x and y: "22 -20, 26 18" makes a leaf of 22 leaning
  // by -20 and one of 26 leaning by 18. Later pairs are painted over earlier ones.
  const fan = scatter(leaves, (length, turn) => sword(length, by(level, 6, 10, 11, 12), turn, blade, edge));
  const ear = vol(ellipse(0, -6, 12, 12), fur, { soft: 4 }) + flat(ellipse(-1, -4, 6, 6.4), ink);
  const stripes = `M-6 -64L-3 -48M6 -64L6 -46M18 -60L14 -48M40 -34L25 -30M42 -22L27 -20M38 -9L25 -10`;
  // Painted before the skull, so what shows is mainly the tufts that reach left to -44, past the
  // skull's edge at -36.
  const cheeks = vol('-30 -26 .3, -44 -14 .1, -34 -8, -36 2 .1, -16 4, 6 4', pale, { soft: 5, line: 2.6 });
  const skull = vol('2 -57, 26 -52, 36 -30, 44 -14 .2, 34 -6, 34 6 .2, 4 5, -22 2, -36 -16, -27 -46', fur, {
    soft: 10,
    inside: stroke(stripes, ink, 5.4) + flat('-46 -14, -24 -24, -8 -12, 2 10, -30 12', pale),
  });
  // Nose and mouth lie over the white snout. From level 3 on two fangs hang from the mouth line,
  // so they must come after it.
  const muzzle =
    vol('-20 -20, -38 -20, -44 -12, -38 -2, -20 0, -10 -9', '#ffffff', { soft: 5, shade: 0.4 }) +
    vol('-44 -20 .3, -33 -21 .3, -38 -12 .3', by<Color>(level, '#ff8fa0', '#ff7a8a', '#c8405a', '#ff8fb8'), {
      soft: 2,
      line: 2.2,
    }) +
    stroke('M-37 -12Q-36 -5 -26 -6', '#3a1a2e', 2.8) +
    (level > 2
      ? flat('-35 -7 .1, -32 3 .1, -28 -6 .1', '#ffffff', 'stroke="#3a1a2e" stroke-width="2"') +
        flat('-26 -6 .1, -23 3 .1, -20 -6 .1', '#ffffff', 'stroke="#3a1a2e" stroke-width="2"')
      : '');
  // Level 4 wears three bars and an upright, the form of 王. At level 1 the same slot holds a pink
  // and blue piece in front of the mouth instead.
  const brow =
    level === 4
      ? stroke('M-7 -58H9M-6 -51H8M-8 -44H10M1 -58V-44', '#e8a01a', 3.6)
      : level === 1
        ? at(
            [-44, 2],
            vol(ellipse(0, 0, 9, 7), '#ff8fb8', { soft: 2 }) + vol(ellipse(-5, 0, 4, 5), '#7ad0ff', { soft: 2 }),
          )
        : '';
  const collar = by<Svg>(
    level,
    '',
    cord('M-20 -31Q0 -22 22 -33', '#ffd23f', 6),
    cluster(['-25 -36 .3, 0 -27, 24 -37 .3, 20 -22, -2 -8 .2, -21 -22'], '#e8405a', { soft: 4 }),
    cord('M-22 -30Q0 -20 23 -32', '#ffcf3f', 7) + vol(ellipse(-6, -20, 7), '#ff5a6a', { soft: 3 }),
  );
  const tail =
    cord('M0 0Q24 6 28 -14Q28 -26 36 -32', fur, 9) + stroke('M15 -4l3 7M22 -11l8 2M24 -21l9 2M31 -31l7 3', ink, 4);
  // The fan's entries at the tail and crest stay in the list when they are empty. The first tail
  // entry holds the offset 12 -14, and the tail after it names none.
  return creature(
    by(level, 0.84, 0.94, 0.99, 1),
    [
      [
        'root',
        (level === 4 ? halo(4, -54, 78, '#bfe0ff') + cloud(-27, -1, 0.9) + cloud(28, 0, 1) : '') +
          tuft(by<Color>(level, '#8fd05a', '#4fa85a', '#2f8a5a', '#2fa37a'), by(level, 1, 2, 2, 2)),
      ],
      ['tail', level === 4 ? fan : '', 12, -14],
      ['tail', level === 2 ? '' : tail],
      [
        'body',
        torso(level, fur, stroke('M32 -26L16 -24M34 -15L18 -14M30 -4L16 -5', ink, 5) + bib(pale)) + collar,
        0,
        -1,
      ],
      ['head', (level === 3 ? at([2, -24], fan) : '') + at([-21, -47, 0.9], ear), 0, neckOf(level)],
      ['crest', level < 3 ? fan : '', 4, by(level, -53, -46, 0, 0)],
      ['head', cheeks + skull + muzzle + blush(6, -10) + brow],
      look(-4, -30, level, by<Color>(level, '#c98a2a', '#3f8a4a', '#ffb52e', '#3aa0ff')),
      ['ear', ear, 24, -46],
    ],
    ['head', -48, -8],
  );
}
