import { at, type Color, ellipse, flat, type Point, poly, rrect, type Svg, soft, vol } from './draw';
import { wrapped } from './render';

// Patterns for balls, written in degrees of longitude (to the right) and latitude (up). One drawing makes the
// texture of the ball that rolls, and, wrapped round a ball, its picture in the shop.

interface Patch {
  readonly color: Color;
  readonly outline: readonly Point[];
}

const steps = (from: number, to: number, count: number): number[] =>
  Array.from({ length: count + 1 }, (_, i) => from + ((to - from) * i) / count);

/** Between two latitudes all around, with wavy edges. */
const band = (color: Color, low: number, high: number, wave = 0, waves = 6): Patch => {
  const edge = (latitude: number): Point[] =>
    steps(0, 360, 72).map((x) => [x, latitude + wave * Math.sin((x * waves * Math.PI) / 180)]);
  return { color, outline: [...edge(high), ...edge(low).reverse()] };
};

/** From pole to pole; `lean` turns it into a spiral. */
const slice = (color: Color, from: number, to: number, lean = 0): Patch => ({
  color,
  outline: [
    ...steps(-90, 90, 30).map((y): Point => [from + y * lean, y]),
    ...steps(90, -90, 30).map((y): Point => [to + y * lean, y]),
  ],
});

/** Round, or with five tips. Near the poles it grows wider, so that it looks the same everywhere. */
const spot = (color: Color, x: number, y: number, r: number, isStar = false): Patch => ({
  color,
  outline: Array.from({ length: 20 }, (_, i): Point => {
    const angle = (i / 20) * 2 * Math.PI;
    const reach = isStar && i % 4 > 1 ? r * 0.5 : r;
    const stretch = Math.max(0.25, Math.cos((y * Math.PI) / 180));
    return [x + (Math.cos(angle) * reach) / stretch, y + Math.sin(angle) * reach];
  }),
});

const spots = (colors: readonly Color[], r: number, around = 10, areStars = false): Patch[] =>
  [-56, -28, 0, 28, 56].flatMap((y, row) => {
    const count = Math.round(around * Math.cos((y * Math.PI) / 180));
    return Array.from({ length: count }, (_, i) =>
      spot(colors[(i + row) % colors.length]!, (i * 360) / count + row * 19, y, r, areStars),
    );
  });

export interface BallSkin {
  readonly base: Color;
  readonly patches: readonly Patch[];
}

/** A new ball is a new entry. */
export const balls = {
  beach: {
    base: '#fff8ea',
    patches: [
      slice('#ff4d5e', 0, 60),
      slice('#ffc62e', 120, 180),
      slice('#2fa4f2', 240, 300),
      spot('#ff8a2b', 0, 88, 14),
    ],
  },
  melon: { base: '#6cc04a', patches: steps(0, 315, 7).map((x) => slice('#1f7a3d', x, x + 15, 0.06)) },
  court: {
    base: '#f08a2e',
    patches: [
      band('#5a2a2a', -2, 2),
      ...[0, 90, 180, 270].map((x) => slice('#5a2a2a', x, x + 4)),
      band('#5a2a2a', 34, 38, 12, 2),
      band('#5a2a2a', -38, -34, -12, 2),
    ],
  },
  bug: { base: '#f2403f', patches: [...spots(['#3a1a36'], 11, 7), slice('#3a1a36', 40, 45)] },
  stars: { base: '#4a4fd0', patches: spots(['#ffe05a', '#8fe4ff', '#ffffff'], 10, 9, true) },
  candy: {
    base: '#fff4f8',
    patches: steps(0, 300, 5).map((x, i) => slice(i % 2 ? '#ff9ac2' : '#ff5a9a', x, x + 30, 1.1)),
  },
  planet: {
    base: '#b86be0',
    patches: [
      band('#d79af2', 40, 58, 3),
      band('#8a45c0', 8, 24, 4),
      band('#e8b8ff', -16, -4, 3, 4),
      band('#8a45c0', -52, -34, 4),
      spot('#ffd08a', 60, -26, 13),
    ],
  },
  lava: {
    base: '#4a2a4a',
    patches: [
      band('#ff7a1f', 14, 24, 12, 5),
      band('#ffd23f', 17, 21, 12, 5),
      band('#ff7a1f', -38, -26, 13, 4),
      band('#ffd23f', -34, -30, 13, 4),
      ...spots(['#ff7a1f'], 5, 5),
    ],
  },
} satisfies Record<string, BallSkin>;

/** For the ball that rolls: 360 x 180 units, north at the top. */
export const ballTexture = ({ base, patches }: BallSkin): Svg =>
  flat(rrect(0, 0, 360, 180), base) +
  patches
    .flatMap(({ color, outline }) =>
      [-360, 0, 360].map((round) => flat(poly(outline.map(([x, y]) => [x + round, 90 - y])), color)),
    )
    .join('');

/** A ball of radius r around (0, 0), with its shadow. */
export const ball = (skin: BallSkin, r = 46, turn = 62, tip = 24): Svg =>
  soft(6, r * 0.96, r * 0.95, r * 0.24, '#2a1f4a', 0.55) +
  vol(ellipse(0, 0, r), skin.base, { soft: r * 0.34, shade: 0.85, inside: wrapped(ballTexture(skin), r, turn, tip) }) +
  soft(-r * 0.36, -r * 0.42, r * 0.5, r * 0.36, '#ffffff', 0.75, -38) +
  at(-r * 0.42, -r * 0.5, 1, flat(ellipse(0, 0, r * 0.2, r * 0.11), '#fff', 'opacity=".95"'), -38);
