import { seeded } from '#engine/seams/random';
import {
  at,
  type Color,
  fade,
  flat,
  gradient,
  mix,
  type Point,
  ramp,
  rrect,
  type Svg,
  smooth,
  soft,
  stroke,
} from '../kit/draw';
import { bone, flower, type GroundLook, grassTuft, ground, grounds } from '../kit/ground/ground';
import { props } from '../kit/ground/props';
import type { Sheet } from '../kit/sheet';

/** Wide enough for every window; the field's 640 lie in the middle. */
const [W, H] = [900, 960];
const LANE = 108;
const LEFT = (W - 5 * LANE) / 2;

/** A beaten track with ragged edges. */
function track(lane: number, color: Color): Svg {
  const random = seeded(lane + 3);
  const side = (x: number, down: boolean): Point[] => {
    const points = Array.from({ length: 15 }, (_, i): Point => [x + (random() - 0.5) * 13, -20 + i * 72]);
    return down ? points : points.reverse();
  };
  const x = LEFT + lane * LANE;
  return flat(smooth([...side(x + 10, true), ...side(x + LANE - 10, false)]), color, 'opacity=".5"');
}

/** Where the monsters come down: five tracks, with the evening behind them and things along both edges. */
function road(look: GroundLook, lane: Color, haze: Color, edges: Svg): Svg {
  const [paint, definition] = gradient([
    [0, haze, 0.72],
    [0.4, haze, 0.4],
    [1, haze, 0],
  ]);
  const tracks = [0, 1, 2, 3, 4].map((i) => track(i, lane)).join('');
  return ground(look, W, H) + fade(0.8, tracks) + edges + definition + flat(rrect(0, 0, W, 520), paint);
}

const both = (things: readonly (readonly [x: number, y: number, size: number, thing: Svg])[]): Svg =>
  [...things]
    .sort((a, b) => a[1] - b[1])
    .map(([x, y, size, thing]) => at(x, y, size, thing))
    .join('');

// Only the outer 50 of the field are free; what stands there may look in by half.
const desert = both([
  [136, 330, 0.74, props.deadTree()],
  [770, 300, 0.72, props.tomb()],
  [120, 452, 0.7, props.tomb()],
  [776, 470, 0.76, props.cactus()],
  [138, 610, 0.78, props.cactus()],
  [774, 640, 0.66, props.rock()],
  [126, 768, 0.66, props.rock()],
  [768, 806, 0.72, props.tomb()],
  [146, 884, 0.5, props.cactus()],
  [60, 520, 0.8, props.cactus()],
  [840, 560, 0.8, props.deadTree()],
  [40, 720, 0.8, props.tomb()],
  [850, 760, 0.8, props.cactus()],
  [756, 560, 1.2, bone()],
  [150, 690, 1.2, bone()],
  [758, 890, 1, grassTuft('#b7a452')],
]);

const city = both([
  [128, 320, 0.8, props.lamp()],
  [772, 350, 0.74, props.rock()],
  [126, 480, 0.62, props.hedge()],
  [774, 520, 0.8, props.lamp()],
  [122, 640, 0.62, props.bench()],
  [778, 690, 0.62, props.hedge()],
  [128, 800, 0.8, props.lamp()],
  [778, 850, 0.62, props.bench()],
  [50, 560, 0.8, props.tree()],
  [850, 620, 0.8, props.tree()],
]);

/** Paving for the city: slabs a little different from each other. */
const slabs = Array.from({ length: 13 * 12 }, (_, i) => {
  const [column, row] = [i % 13, Math.floor(i / 13)];
  const random = seeded(i + 11);
  return flat(
    rrect(column * 72 - (row % 2) * 36 + 2, row * 84 + 2, 68, 80, 7),
    mix('#c6c0d0', '#aaa2ba', random()),
    'opacity=".5"',
  );
}).join('');

/** A garden with one field of mown lawn for every plant. */
function garden(color: Color, petals: readonly Color[]): Svg {
  const tone = ramp(color);
  const random = seeded(9);
  const fields = Array.from({ length: 5 * 9 }, (_, i): string => {
    const [row, column] = [Math.floor(i / 9), (i % 9) - 2];
    return (row + column) % 2 ? '' : rrect(LEFT + column * LANE, -62 + row * 106, LANE, 106, 4);
  }).join('');
  const stripes = Array.from({ length: 5 }, (_, row) =>
    stroke(`M0 ${-9 + row * 106}H${W}`, tone.dark, 46, 'opacity=".07"'),
  ).join('');
  const things = Array.from({ length: 110 }, (_, i) => {
    const [x, y] = [random() * W, random() * 420];
    const thing = i % 4 ? grassTuft(mix(color, tone.dark, 0.55)) : flower(petals[i % petals.length]!);
    return at(x, y, 0.7 + random() * 0.3, thing);
  });
  const bushes = [
    [108, 120],
    [796, 150],
    [96, 262],
    [806, 300],
    [120, 392],
    [786, 404],
  ].map(([x, y], i) => at(x!, y!, i % 2 ? 0.62 : 0.52, props.hedge()));
  const shade = soft(W / 2, 12, W * 0.7, 34, '#1f4a3a', 0.6);
  return (
    flat(rrect(0, 0, W, 420), color) +
    flat(fields, mix(color, tone.light, 0.85)) +
    stripes +
    things.join('') +
    shade +
    bushes.join('')
  );
}

export default {
  apart: true,
  scale: 1.5,
  quality: 76,
  pictures: {
    'shamo_road@1.5x.webp': { svg: road(grounds.desert, '#f6dca4', '#c98aa8', desert), w: W, h: H },
    'dushi_road@1.5x.webp': {
      svg: road({ ...grounds.street, patches: ['#b2acba', '#c1bcc8'] }, '#c9c4d2', '#7a6ac0', slabs + city),
      w: W,
      h: H,
    },
    'shamo_land@1.5x.webp': { svg: garden('#86cf5c', ['#ffffff', '#ffe05a', '#ffb3c7']), w: W, h: 420 },
    'dushi_land@1.5x.webp': { svg: garden('#74c49a', ['#ffffff', '#d0b0ff', '#a0e0ff']), w: W, h: 420 },
  },
} satisfies Sheet;
