/*
 * Draws trails as SVG text in an upright box of 48 by 192. Each entry of the table pairs the
 * ribbon's colours with the ornaments that lie on it, and small helpers set those ornaments out
 * along the length. The drawing function picks an entry by index, lays ornaments and light edges
 * over the gradient, and fades the whole stack with one mask. The list pictures use the table's
 * order too, for file names and for the choice of ball.
 */
import {
  at,
  type Color,
  ellipse,
  flat,
  gradient,
  poly,
  rrect,
  type Svg,
  scatter,
  smooth,
  star,
  stroke,
} from '../kit/draw';
import { define } from '../kit/svg';

// Trails, from the ball at the top down to their end. What lies on them is twice as long as wide: they are seen at a
// flat angle, and stretched by the speed.

export const TAIL = { w: 48, h: 192 } as const;
/**
 * Needed before the table below, whose drawings are made once, as the module loads.
 */
const { w, h } = TAIL;

interface Look {
  /**
   * A single colour is enough for a plain ribbon, since `tail` doubles it into a gradient of two
   * equal ends.
   */
  readonly colors: readonly Color[];
  /**
   * Lies over the gradient and under the light edges. It may reach past the box, as the slanted
   * bands that start at y = -144 do, because the mask cuts it off there.
   */
  readonly on?: Svg;
}

/**
 * Places are written as x, y, turn, scale, while `at` takes the scale before the turn. A scale
 * left out counts as 1: '36 62 0' is full size, '35 52 20 .8' is turned by 20 and smaller.
 */
const beside = (places: string, draw: (index: number) => Svg): Svg => {
  let index = 0;
  return scatter(places, (x, y, turn, scale) => at([x, y, scale || 1, turn], draw(index++)));
};
/**
 * Shares the height equally and sets each drawing a little below the middle of its part: four of
 * them lie at 28.8, 76.8, 124.8 and 172.8.
 */
const down = (count: number, draw: (index: number) => Svg): Svg =>
  Array.from({ length: count }, (_, i) => at([w / 2, (h * (i + 0.6)) / count], draw(i))).join('');
/**
 * The stretch happens inside the turn that `beside` gives, so a slanted leaf grows along its own
 * length and is not skewed.
 */
const long = (svg: Svg): Svg => at([0, 0, 1, 0, 1.7], svg);
/**
 * Six colours give stripes 8 wide. The extra 0.5 lets neighbours overlap, so no hairline shows
 * between them; the mask trims the last one at 48.
 */
const lines = (colors: readonly Color[]): Svg =>
  colors.map((color, i) => flat(rrect((i * w) / colors.length, 0, w / colors.length + 0.5, h), color)).join('');

const heart = smooth('0 9 .1, -10 -2, -6 -9, 0 -4 .1, 6 -9, 10 -2');
const flame = smooth('0 -26 .1, 11 -4, 7 14, 0 20 |');
const note = `${rrect(2, -14, 3, 22)}${ellipse(-1, 8, 6, 4.6)}M2 -14L12 -8V-3L2 -9Z`;
const bone = `${rrect(-3, -12, 6, 24)}${ellipse(-4, -13, 4.6)}${ellipse(4, -13, 4.6)}${ellipse(-4, 13, 4.6)}${ellipse(4, 13, 4.6)}`;
const leaf = smooth('0 -14 .1, 9 -2, 0 14 .1, -9 -2');

export const tails: readonly Look[] = [
  { colors: ['#ffffff', '#d8c8ff', '#a98cff'], on: flat(rrect(19, 0, 10, h), '#ffffff') },
  { colors: ['#ffe27a', '#ff9a1f', '#f2401f'], on: down(4, () => flat(flame, '#fff3a8')) },
  {
    colors: ['#e8ffff', '#7fe4ff', '#2f8aff'],
    on: beside('12 24 20, 36 62 0, 14 104 40, 34 146 10', () => long(flat(star(6, 10, 3.6), '#ffffff'))),
  },
  {
    colors: ['#d0ff7a', '#6ad82a', '#1f8a3a'],
    on: beside('14 26 -24, 34 64 24, 14 104 -24, 34 144 24', () => long(flat(leaf, '#f0ffc0'))),
  },
  { colors: ['#ffc8e4', '#ff6ab4', '#e02a8a'], on: down(5, () => long(flat(heart, '#ffffff'))) },
  { colors: ['#ffffff'], on: lines(['#ff4d5e', '#ff9a2a', '#ffe04a', '#5ad84a', '#3ab8ff', '#a06aff']) },
  {
    colors: ['#4a5af0', '#2a2ab0', '#1a1470'],
    on: beside('14 20 0 1.1, 35 52 20 .8, 16 88 10 1, 34 122 0 1, 16 156 0 .8', () =>
      long(flat(star(5, 10, 4.4), '#ffe76a')),
    ),
  },
  {
    colors: ['#b8ffff', '#2fe0ff', '#2a6aff'],
    on: stroke('M24 0L12 34L34 46L14 88L36 98L16 142L32 150L24 192', '#ffffff', 8),
  },
  {
    colors: ['#d8fff4', '#7ff0d8', '#2ab8b0'],
    on: beside('14 22 0 1, 34 50 0 1.3, 14 88 0 1.2, 36 118 0 .9, 18 150 0 1.1', () =>
      long(stroke(ellipse(0, 0, 6.4), '#ffffff', 3)),
    ),
  },
  {
    colors: ['#ffffff'],
    on: Array.from({ length: 8 }, (_, i) =>
      flat(poly(`0 ${i * 48 - 96}, 48 ${i * 48 - 144}, 48 ${i * 48 - 120}, 0 ${i * 48 - 72}`), '#ff4d7a'),
    ).join(''),
  },
  {
    colors: ['#c8ff4a', '#7ae02a', '#4aa81f'],
    on: beside('15 26 -10, 33 70 10, 15 114 -10, 33 158 10', () =>
      flat(
        ellipse(0, 4, 6, 13) + [-6, -2, 2, 6].map((x, i) => ellipse(x, -14 + (i % 3 ? 0 : 2), 2, 4)).join(''),
        '#2a5a1a',
      ),
    ),
  },
  {
    colors: ['#fff0a8', '#ffc42e', '#e08a12'],
    on: down(5, () => long(flat(ellipse(0, 0, 11), '#c9780e') + flat(ellipse(0, 0, 8.4), '#fff3b0'))),
  },
  {
    colors: ['#f0d8ff', '#b46aff', '#6a2ae0'],
    on: beside('15 28 0 1, 33 72 0 1, 15 116 0 1, 33 160 0 1', () => at([0, 0, 1, 0, 1.4], flat(note, '#ffffff'))),
  },
  {
    colors: ['#4a4060', '#2a2240', '#16101f'],
    on: down(6, (i) => at([0, 0, 1, i % 2 ? 34 : -34], flat(bone, '#fff8e6'))),
  },
  {
    colors: ['#4ff9ff'],
    on: Array.from({ length: 7 }, (_, i) =>
      stroke(`M6 ${i * 30 + 22}L24 ${i * 30}L42 ${i * 30 + 22}`, i % 2 ? '#ffffff' : '#7a3cff', 9),
    ).join(''),
  },
  {
    colors: ['#ff7a2a', '#c4212d', '#4a1030'],
    on: stroke('M14 0Q4 40 20 70T12 140T22 192M34 0Q44 30 32 64T38 130T30 192', '#ffe04a', 6),
  },
  {
    colors: ['#7fe8ff', '#3ea8f0', '#2a5ad0'],
    on: down(4, () =>
      at(
        [0, 0, 1, 0, 1.3],
        flat(poly('-14 -5, -8 -14 | 0 16'), '#ffffff') + flat(poly('-5 -5, 5 -5, 0 16'), '#a8f0ff'),
      ),
    ),
  },
  {
    colors: ['#ffb0f0', '#b04af0', '#3a1a9a'],
    on:
      flat('0 0 0, 20 30, 8 70, 30 110, 14 150, 26 192 0, 0 192 0', '#ff5ac0', 'opacity=".8"') +
      beside('36 20 0 .8, 30 66 0 1.1, 40 112 0 .7, 34 150 0 1', () => long(flat(star(4, 9, 2.8), '#ffffff'))),
  },
];

/** The whole ribbon; `solid` and `last` say how much of it is left at its middle and at its end. */
export function tail(index: number, solid = 0.9, last = 0): Svg {
  const { colors, on = '' } = tails[index]!;
  const [paint, definition] = gradient(colors.length > 1 ? colors : [colors[0]!, colors[0]!]);
  // White at three strengths: .95 at the ball, `solid` at 40% of the length, `last` at the end.
  // The mask is measured in the ribbon's own units, so ornaments that stick out cannot stretch it.
  // The gradient takes the mask's id with a "g" added, which keeps the pair together when several
  // trails share a picture.
  const [fade, mask] = define(
    (id) =>
      `<linearGradient id="${id}g" x2="0" y2="1"><stop offset="0" stop-color="#fff" stop-opacity=".95"/><stop offset=".4" stop-color="#fff" stop-opacity="${solid}"/><stop offset="1" stop-color="#fff" stop-opacity="${last}"/></linearGradient><mask id="${id}" maskUnits="userSpaceOnUse" x="0" y="0" width="${w}" height="${h}"><rect width="${w}" height="${h}" fill="url(#${id}g)"/></mask>`,
  );
  const edge = flat(rrect(0, 0, 3.4, h) + rrect(w - 3.4, 0, 3.4, h), '#ffffff', 'opacity=".55"');
  return `<defs>${mask}</defs>${definition}<g mask="${fade}">${flat(rrect(0, 0, w, h), paint)}${on}${edge}</g>`;
}
