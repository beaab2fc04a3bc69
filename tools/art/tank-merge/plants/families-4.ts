/*
 * Draws two families of plants that share the same plan: pick the colours for the step, build the
 * body and the five hats from joined SVG text, and return them in one record. Small local helpers,
 * a flame for the peppers and a petal for the lotus, are drawn pointing up from their root and
 * then placed and turned by at. A root therefore stays where it is when size or turn changes.
 */
import {
  at,
  bead,
  type Color,
  cord,
  ellipse,
  flat,
  poly,
  ramp,
  rrect,
  type Svg,
  scatter,
  soft,
  star,
  stroke,
  vol,
} from '../../kit/draw';
import { leaf } from '../../kit/plants/parts';
import { both, crown, type Drawn, jewel } from './families';
import { by, type Mouth, type Step } from './parts';
import { burner, root } from './tubes';

/**
 * The root is at 0, 0 and the highest tip at y -44 before scaling. At size 0.8 and y -70 the tip
 * thus reaches about -105. The yellow core scales and turns along with the flame.
 */
const tongue = (x: number, y: number, size: number, turn = 0): Svg =>
  at(
    [x, y, size, turn],
    vol('0 0 .5, -13 -8, -12 -24, -2 -44 .1, 4 -28, 12 -34 .1, 14 -12', '#ff7a1f', { soft: 3, line: 2.8 }) +
      flat('0 -2, -6 -9, -2 -24 .1, 6 -10', '#ffe45a'),
  );

/** Peppers: each of them burns more than the one before. */
export function pepper(step: Step): Drawn {
  const skin = by<Color>(step, '#8fd84a', '#ffe03a', '#ff5a2a', '#7a2a5a', '#e8142a');
  const green = by<Color>(step, '#58a83a', '#5fb83f', '#3f9a4a', '#2f7a5a', '#3fae55');
  // Both sides are written out because they differ: the shoulders are at 24 -92 on the right but
  // at -28 -92 on the left. Adding a mirrored half would lose the uneven shape.
  const body = vol(
    '-2 -86, 24 -92, 46 -76, 48 -44, 36 -14, 18 -2, 4 -8, -12 2, -34 -6, -46 -34, -48 -70, -28 -92',
    skin,
    {
      soft: 12,
      inside:
        stroke('M-14 -96Q-26 -50 -12 4M16 -96Q28 -50 14 0', ramp(skin).dark, 4.4, 'opacity=".5"') +
        stroke('M-36 -74Q-42 -52 -36 -34', '#ffffff', 6, 'opacity=".7"'),
    },
  );
  const stalk =
    vol('-32 -80 .2, -14 -94 | 16 -76, 8 -66 .2, 0 -76, -8 -66 .2, -16 -76', green, { soft: 4 }) +
    vol('-6 -88 .3, -8 -104, 6 -112 .3, 14 -106 .3, 7 -88 .3', green, { soft: 3, line: 2.8 });
  const band =
    cord('M-45 -66Q0 -84 46 -66', '#2f6ac8', 11) +
    vol('42 -70 .3, 62 -84, 72 -70 .1, 58 -68, 68 -54 .1, 44 -62 .3', '#2f6ac8', { soft: 3 });
  // The badge comes last because it lies over both the cap and the brim.
  const fireman =
    vol('-42 -64 .2, -38 -88, -16 -101 | 0 -72', '#ffcf3f', { soft: 8, inside: stroke('M0 -106V-64', '#e09a1a', 8) }) +
    vol('-58 -62 .5, 0 -76, 58 -62 .5, 44 -52, 0 -62, -44 -52', '#ffb01f', { soft: 3 }) +
    vol(poly('-12 -88, 12 -88, 10 -72, 0 -65, -10 -72'), '#f4493f', { soft: 3, line: 2.6 });
  // Horns stand behind, then one flame in the middle and two smaller ones. Those are turned by 16
  // at x 15 and mirrored, so they lean away from the middle on both sides.
  const demon =
    both(vol('20 -76 .3, 26 -96, 50 -108 .1, 48 -84, 38 -66 .3', '#ffcf9a', { soft: 4 })) +
    tongue(0, -70, 0.8) +
    both(tongue(15, -72, 0.6, 16));
  // These flames are joined before the crown in the last step, so the crown covers their roots.
  const burning = both(tongue(32, -72, 0.9, 24));
  return {
    leaves: green,
    body,
    hat: by(step, stalk, band, fireman, demon, burning + crown(28, -70, '#ffcf3f') + jewel(-74, '#59e0ff', 1.1)),
    eyes: -45,
    mouth: by<readonly [Mouth, number]>(step, ['oh', -27], ['grit', -27], ['grin', -28], ['fang', -28], ['fang', -28]),
    iris: by<Color>(step, '#b8602a', '#2f6ac8', '#3f8f4a', '#ff8a1f', '#ff9a1f'),
    gaze: [12, 13.5, 17],
    tube: burner,
    wood: by<Color>(step, '#b4e86a', '#ffd02a', '#ff7a3a', '#a83a7a', '#ff3a3a'),
  };
}

/** Lotus: it rises from the mud and stays clean. The last one has seen everything. */
export function lotus(step: Step): Drawn {
  const petal = by<Color>(step, '#ffe0ee', '#ff9ac8', '#a8c8ff', '#8a6ae0', '#fff0b0');
  const heart = by<Color>(step, '#c8e88a', '#a8dc6a', '#ffe08a', '#6ad0c8', '#ffc93a');
  const green = by<Color>(step, '#9cd45a', '#58b94a', '#3f9a8a', '#3a7aa8', '#3fae7a');
  // A petal of length long, with its widest point at 42 percent of it. For long 82 and wide 18 it
  // is widest near y -34 and ends at -82. The dark tip begins near -51 and goes 4 past the end, so
  // no pale edge is left there. All this happens before the turn.
  const one = (turn: number, long: number, wide: number, y = -16): Svg =>
    at(
      [0, y, 1, turn],
      vol(`0 10 .3, ${wide} ${-long * 0.42}, 0 ${-long} .1, ${-wide} ${-long * 0.42}`, petal, {
        soft: 6,
        line: 3,
        inside: flat(`0 ${-long * 0.62}, 7 ${-long * 0.8}, 0 ${-long - 4} .1, -7 ${-long * 0.8}`, ramp(petal).dark),
      }),
    );
  // Three turns and their mirror images make six petals. The flattest, at 82 degrees, comes first,
  // and each steeper one lies over the one before.
  const back = both(one(82, 64, 16) + one(58, 76, 18) + one(34, 82, 18));
  const front = both(one(88, 50, 11, -3));
  // The order gives depth: petals behind, the heart, then two low petals in front of its foot.
  const body = back + vol('0 -82, 26 -78, 40 -56, 38 -24, 22 0 |', heart, { soft: 11 }) + front;
  const pod =
    vol(ellipse(0, -77, 31, 12), ramp(heart).light, { soft: 4 }) +
    scatter('-19 -77, -8 -82, 8 -82, 19 -77, -8 -72, 8 -72', (x, y) => flat(ellipse(x, y, 3.4, 2.4), '#4a7a3a'));
  const umbrella =
    vol('-62 -64 .3, -46 -86, 0 -100 | 34 -70, 0 -62, -34 -70', green, {
      soft: 7,
      inside: stroke('M0 -98L-50 -66M0 -98L-18 -60M0 -98L18 -60M0 -98L50 -66', ramp(green).dark, 3),
    }) + scatter('-26 -82, 30 -78', (x, y) => bead(x, y, 4.4, '#d8f4ff', { line: 1.8 }));
  // The side wings start at x 30, and the cap reaches 38, so the cap has to come after them to
  // hide their inner ends.
  const scholar =
    both(vol('30 -72, 74 -80 .5, 76 -68 .5, 34 -62', '#2a2f5f', { soft: 3 })) +
    vol('-38 -62 .2, -36 -90, -14 -102 | 0 -70', '#3a4080', { soft: 7 }) +
    vol(rrect(-39, -70, 78, 11, 5), '#ffcf3f', { soft: 3, line: 2.6 }) +
    bead(0, -64, 5, '#f4493f', { line: 2.2 });
  // The plumes are joined before the golden rim, which is kept for last to close the lower edge of
  // the helmet.
  const knight =
    vol('-42 -58 .3, -40 -86, -18 -100 | 0 -70', '#c8d4f0', { soft: 8, inside: stroke('M0 -104V-62', '#8a96c0', 6) }) +
    both(leaf(14, -94, 34, 10, 40, '#ff5a9a')) +
    vol('-46 -62 .4, 0 -76, 46 -62 .4, 42 -52, 0 -65, -42 -52', '#ffcf3f', { soft: 3 });
  // The wide glow comes first, so it shines behind the crown and the jewel instead of veiling
  // them.
  const halo =
    soft(0, -88, 84, 46, '#fff2a0', 0.4) +
    crown(30, -70, '#ff5a9a') +
    jewel(-76, '#59e0ff', 1.25) +
    both(flat(star(4, 9, 2.6, 52, -92), '#ffffff'));
  // Unlike the peppers, the last step has its crown and jewel already inside halo, so nothing is
  // added here.
  return {
    leaves: green,
    body,
    hat: by(step, pod, umbrella, scholar, knight, halo),
    eyes: -43,
    mouth: by<readonly [Mouth, number]>(step, ['smile', -25], ['grin', -26], ['oh', -26], ['grit', -26], ['grin', -26]),
    iris: by<Color>(step, '#d84a9a', '#3f8f4a', '#8a4ac0', '#e0a01a', '#c8302a'),
    gaze: [11.5, 13.5, 15.5],
    tube: root,
    wood: by<Color>(step, '#f4dcc8', '#f0b8c8', '#c8d8f4', '#a89af0', '#ffd24a'),
  };
}
