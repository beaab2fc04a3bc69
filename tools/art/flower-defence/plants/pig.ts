/*
 * Draws a pig at one of four levels, with a pitcher for a snout and a different headpiece at each
 * level. Pieces are drawn around their own origin, then scaled and placed in the list given to
 * `plant`. Here `size` is applied by hand, both to the art through `at` and to most offsets, so a
 * new piece needs it in both places. The snout is built from two measures, `r` and `long`, which
 * also drive the ribs, the tusk and the closing muzzle point.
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
  rrect,
  type Svg,
  scatter,
  stroke,
  vol,
} from '../../kit/draw';
import type { Actor } from '../../kit/figures/figure-file';
import { by, type Level } from '../../kit/plants/parts';
import { blush, cloud, eyes, halo, plant, tuft } from './parts';

/** The nine teeth of the rake that the marshal of heaven brought along. */
const rake =
  cord('M0 30L0 -62', '#b0703a', 6) +
  vol(rrect(-27, -72, 54, 11, 4), '#ffcf3f', { soft: 4 }) +
  Array.from({ length: 5 }, (_, i) =>
    vol(`${-26 + i * 12} -72 .2, ${-24 + i * 12} -88 .1, ${-20 + i * 12} -72 .2`, '#e8eefc', { soft: 2, line: 2.4 }),
  ).join('');

/** Pitcher plant, 猪笼草: "the grass with the pig's basket". Its snout is the pitcher. */
export function pig(level: Level): Actor {
  const skin = by<Color>(level, '#ffb0c8', '#ff8ab4', '#d0785a', '#ff9ab8');
  const lip = by<Color>(level, '#ff7a9e', '#f2487e', '#a8384a', '#ffcf3f');
  const green = by<Color>(level, '#9ada4a', '#6fc24a', '#4fa05a', '#2fa37a');
  const size = by(level, 0.86, 0.94, 1, 1.03);
  // Height of the head, chosen per level and used without `size`. Both `head` entries must get the
  // same value, or the far ear would part from the skull.
  const neck = by(level, -12, -28, -31, -32);
  const tone = ramp(skin);

  // Freckles appear from level 2 on. The third number of each group is the radius, and the
  // callback's `r` is its own parameter, apart from the snout radius `r` declared below.
  const skull = vol('2 -58, 28 -50, 37 -26, 29 -3, 2 4, -24 1, -35 -20, -25 -48', skin, {
    soft: 11,
    inside:
      level > 1
        ? scatter('16 -44 4, 26 -32 3, 22 -16 3.6, 10 -52 3, 31 -20 2.4', (x, y, r) =>
            flat(ellipse(x, y, r, r * 0.8), mix(lip, '#8a1a4a', 0.2), 'opacity=".6"'),
          )
        : '',
  });
  // The snout is a short tube with a ribbed lip, as pitchers have.
  const r = by(level, 12, 14.5, 16, 17);
  // The snout points towards negative x, so this is the distance from the origin to its front edge
  // at `-long`.
  const long = by(level, 13, 17, 19, 20);
  // Seven spokes around the centre of the lip. At level 2, with `r` 14.5 and `long` 17, the first
  // runs from x -10.91 to -5.4 at y 0. The inner ends start at 0.42 of `r` sideways, the same
  // width as the opening painted later, which therefore covers them.
  const ribs = Array.from({ length: 7 }, (_, i) => {
    const a = (i / 7) * Math.PI * 2;
    return `M${-long + Math.cos(a) * r * 0.42} ${Math.sin(a) * r * 0.62}L${-long + Math.cos(a) * r * 0.8} ${Math.sin(a) * r * 1.2}`;
  }).join('');
  // The order matters from back to front: tube, lip, opening, nostrils. The lip is centred on the
  // tube's front edge and is taller than it (1.1 against 1.02 of `r`), which hides the cut end.
  // The nostrils sit 2 units further forward, at a third of `r` above and below the middle.
  const snout =
    vol(
      [
        [4, -r * 0.95, 0.4],
        [-long, -r * 1.02, 0.3],
        [-long, r * 1.02, 0.3],
        [4, r * 0.95, 0.4],
      ],
      tone.light,
      { soft: 6 },
    ) +
    vol(ellipse(-long, 0, r * 0.66, r * 1.1), lip, {
      soft: 4,
      inside: stroke(ribs, ramp(lip).pale, 2.2, 'opacity=".8"'),
    }) +
    flat(ellipse(-long - 0.5, 0, r * 0.42, r * 0.76), mix(lip, '#ffffff', 0.25)) +
    flat(
      ellipse(-long - 2, -r * 0.34, r * 0.16, r * 0.24) + ellipse(-long - 2, r * 0.34, r * 0.16, r * 0.24),
      '#5a1638',
    );

  const lid = '-4 4 .3, -30 -4, -40 -17 .2, -20 -25, 6 -22, 21 -8, 12 4 .3';
  // Level 1 wears a sprout, level 2 the `lid`, level 3 three spikes and level 4 a cap with a band,
  // a plume and a gem. The shapes start near y 0 because the crest is placed at the top of the
  // skull, 53 units up before scaling.
  const hat = by<Svg>(
    level,
    cord('M0 2Q-1 -8 4 -13', '#6fae3a', 4) +
      at([4, -12, 0.86], vol('0 0 .2, -12 -2, -20 -14 .1, -6 -17', green, { soft: 4 })) +
      at([4, -12, 0.86], vol('0 0 .2, 12 -4, 18 -17 .1, 4 -16', green, { soft: 4 })),
    vol(lid, green, {
      soft: 7,
      inside:
        stroke('M10 -2Q-10 -14 -34 -15', ramp(green).pale, 3, 'opacity=".7"') +
        flat(ellipse(-2, -18, 5, 3) + ellipse(10, -10, 4, 3), lip, 'opacity=".7"'),
    }),
    cluster(
      [
        '14 6 .2, 30 -4, 38 -22 .1, 16 -16, 4 0 .2',
        '4 2 .2, 16 -14, 16 -34 .1, -2 -18, -8 0 .2',
        '-8 3 .2, -2 -16, -12 -32 .1, -22 -14, -20 4 .2',
      ],
      green,
      { soft: 5 },
    ),
    vol('-30 6 .2, -30 -12, -8 -28, 16 -22, 30 -2, 30 8 .2, 0 2', '#ffcf3f', {
      soft: 7,
      inside: stroke('M-36 0Q0 -10 36 2', '#e08a1a', 4),
    }) +
      at([-4, -26], vol('-5 2 .2, -14 -14, 0 -30 .1, 12 -14, 6 2 .2', '#ff4f6a', { soft: 4 })) +
      vol(ellipse(-9, -9, 6, 6.4), '#4ad8e8', { soft: 3, line: 2.4, over: flat(ellipse(-11, -11, 2, 1.6), '#ffffff') }),
  );
  // Its foot is the pivot, so one outline serves for both ears: -30 leans the far one forward, 34
  // tips the near one back. The same angle goes to `sun`, so the shading is told how the shape
  // will stand.
  const ear = (turn: number): Svg =>
    at(
      [0, 0, 1, turn],
      vol('-9 4 .3, -13 -12, -2 -25 .1, 10 -10, 10 4 .3', skin, { soft: 5, sun: turn }) +
        flat('-4 0, -7 -9, -2 -17 .1, 4 -8, 4 0', lip, 'opacity=".75"'),
    );
  // Level 3 only. It hangs from 0.72 of `r`, which is 11.52 below the snout's middle, and is
  // joined to the snout before scaling so that the two stay together.
  const tusk =
    level === 3
      ? at([0, r * 0.72, 0.9, 16], vol('-8 4 .3, -12 -8, -6 -22 .1, 0 -8, 4 4 .3', '#fff6dc', { soft: 3, line: 2.8 }))
      : '';
  const bodyShape = vol('0 -38, 24 -30, 32 -12, 22 2, -18 2, -28 -10, -20 -30', level === 2 ? '#a8d84e' : skin, {
    soft: 9,
    inside:
      level === 2
        ? scatter('-18 -8 4, -8 -18 3, 2 -6 4.4, 12 -16 3.4, 20 -6 4, -4 -28 3, 22 -22 3', (x, y, r) =>
            flat(ellipse(x, y, r, r * 0.8), '#e0506a', 'opacity=".8"'),
          )
        : flat('-30 -20, -6 -26, 8 -8, -4 8, -28 6', mix(skin, '#fff6e0', 0.55)),
  });
  // Empty at levels 1 and 3, which is why the head tests it before wrapping it in `at`. It is
  // placed 30 units down and drawn ahead of the skull, so the chin overlaps its upper edge.
  const sash =
    level === 4
      ? cluster(['-24 -36 .3, 0 -28, 26 -36 .3, 24 -24, 0 -17, -24 -24'], '#7a5af0', { soft: 4 })
      : level === 2
        ? cord('M-20 -30Q0 -20 22 -32', green, 6)
        : '';
  const curl = by(
    level,
    'M0 0Q14 4 15 -6Q14 -14 7 -11Q2 -7 9 -4Q18 -3 22 -14',
    'M0 0Q16 6 18 -6Q17 -16 8 -13Q2 -8 10 -4Q24 -2 28 -18',
    'M0 0Q16 6 18 -6Q17 -16 8 -13Q2 -8 10 -4Q24 -2 28 -18',
    'M0 0Q16 6 18 -6Q17 -16 8 -13Q2 -8 10 -4Q24 -2 28 -18',
  );

  // The far ear comes before the skull and the near ear after it, which puts the head between
  // them. At level 1 the body shrinks to 0.68 while the head keeps 0.86, giving a young animal's
  // proportions. The final point lies 6 units beyond the tube's front edge, still within the lip:
  // at level 2 it is -(17 + 6) * 0.94, or -21.62.
  return plant(
    [
      [
        'root',
        (level === 4
          ? halo(4, -54, 80, '#ffd0f0') + cloud(-28, -2, 0.95, '#ffe9f5') + cloud(28, -1, 1.05, '#ffe9f5')
          : '') + tuft(green, by(level, 1, 2, 3, 2), by(level, 0.9, 1, 1.05, 1)),
      ],
      ['tail', (level === 4 ? at([14, -16, 0.94, 20], rake) : '') + cord(curl, green, 5), 22 * size, -12],
      ['body', at([0, 0, level > 1 ? size : 0.68], bodyShape), 0, -1],
      ['head', at([-18 * size, -48 * size, size * 0.8], ear(-30)), 0, neck, 'earB'],
      [
        'head',
        at(
          [0, 0, size],
          (sash ? at([0, 30], sash) : '') +
            skull +
            (level === 3 ? stroke('M12 -18L22 -8M22 -18L12 -8', '#ffd9e6', 3.6) : '') +
            blush(4, -10, 1.1),
        ),
        0,
        neck,
      ],
      eyes(-2, -32, size, { iris: by<Color>(level, '#7a3a5a', '#8a3a7a', '#f0a020', '#3a8ae8'), level }),
      ['crest', at([0, 0, size], hat), 4 * size, -53 * size],
      ['ear', at([0, 0, size], ear(34)), 24 * size, -44 * size],
      ['muzzle', at([0, 0, size], snout + tusk), -26 * size, -13 * size],
    ],
    ['muzzle', -(long + 6) * size, 0],
  );
}
