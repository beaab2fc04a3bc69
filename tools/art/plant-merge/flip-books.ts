import { frameAnimations } from '../../../games/plant-merge/battle/frame-animations';
import { crystal } from '../kit/details';
import {
  at,
  bead,
  type Color,
  ellipse,
  fade,
  flat,
  mix,
  type Point,
  poly,
  ramp,
  type Svg,
  scatter,
  smooth,
  soft,
  spark,
  stroke,
  vol,
} from '../kit/draw';
import { centred, type Pictures } from '../kit/sheet';

// The battle's small effects, drawn picture by picture out of a few families.

/** One moment of an effect; `way` runs from 0 to 1. */
type Moment = (way: number) => Svg;

const clamp = (value: number): number => Math.min(1, Math.max(0, value));
/** Quick at first, then slow. */
const out = (way: number): number => 1 - (1 - clamp(way)) ** 2.4;
const leaving = (way: number, from = 0.5): number => +clamp((1 - way) / (1 - from)).toFixed(2);

/** Things around the middle, each a little nearer or further than the last. */
const ring = (count: number, reach: number, draw: (i: number) => Svg, start = 0): Svg =>
  Array.from({ length: count }, (_, i) => {
    const angle = ((i + start) / count) * 2 * Math.PI;
    const r = reach * (0.8 + ((i * 5) % 4) * 0.1);
    return at(Math.cos(angle) * r, Math.sin(angle) * r, 1, draw(i), (angle * 180) / Math.PI + 90);
  }).join('');

/** A ragged star: no two rays are equally long. */
const rays = (tips: number, outer: number, inner: number): string =>
  poly(
    Array.from({ length: tips * 2 }, (_, i): Point => {
      const r = i % 2 ? inner : outer * (0.76 + ((i * 7) % 5) * 0.06);
      const angle = (i * Math.PI) / tips - 0.3;
      return [Math.cos(angle) * r, Math.sin(angle) * r];
    }),
  );

const drop = (size: number, color: Color): Svg =>
  flat(
    smooth([
      [0, -size * 1.5, 0.1],
      [size * 0.6, 0],
      [0, size * 0.8],
      [-size * 0.6, 0],
    ]),
    color,
  );

// What flies off when something bursts.
const bits = {
  drops: (color: Color) => (i: number) => drop(6 + (i % 3) * 2, i % 2 ? color : ramp(color).pale),
  halves: (color: Color) => (i: number) =>
    flat(ellipse(0, 0, 6 - (i % 2), 5), ramp(color).deep) + flat(ellipse(-1, -1, 4.4, 3.6), color),
  leaves: (color: Color) => () =>
    flat(smooth('0 -9 .2, 5 0, 0 8 .2, -5 0'), color, `stroke="${ramp(color).deep}" stroke-width="1.6"`),
  thorns: (color: Color) => () => flat(poly('-3 6, 0 -11, 3 6'), color, 'stroke="#5a7a3a" stroke-width="1.4"'),
  fluff: (color: Color) => () => stroke('M0 8V-2M-5 -7L0 -2L5 -7M0 -2V-9', color, 2.4),
  flakes: (color: Color) => () => stroke('M0 -7V7M-6 -3.5L6 3.5M6 -3.5L-6 3.5', color, 2.4),
} satisfies Record<string, (color: Color) => (i: number) => Svg>;

/** A small bullet has met somebody: over in a quarter of a second. */
const hit =
  (color: Color, kind: keyof typeof bits): Moment =>
  (way) => {
    const isFirst = way < 0.4;
    return isFirst
      ? soft(0, 0, 40, 40, color, 0.8) +
          flat(rays(8, 32, 13), color) +
          flat(rays(8, 21, 9), '#fff6b8') +
          flat(ellipse(0, 0, 8), '#ffffff')
      : soft(0, 0, 36, 36, color, 0.4) +
          flat(rays(7, 15, 7), '#fffbe0', 'opacity=".85"') +
          ring(7, 34, bits[kind](color));
  };

const puffs = (count: number, reach: number, size: number, color: Color, start = 0): string =>
  ring(count, reach, (i) => flat(ellipse(0, 0, size * (0.8 + ((i * 3) % 4) * 0.14)), color), start);

/** A shell goes off: a flash, a cloud in the colour of the fruit, and smoke that drifts apart. */
const boom =
  (color: Color, heart: Color = '#ffe66a'): Moment =>
  (way) => {
    const r = 24 + 40 * out(way * 1.3);
    if (way < 0.12)
      return soft(0, 0, 62, 62, '#fff2a0', 1) + flat(rays(10, 46, 22), '#fffbe0') + flat(ellipse(0, 0, 20), '#ffffff');
    if (way < 0.55) {
      const heat = 1 - (way - 0.12) / 0.43;
      return (
        soft(0, 0, r * 1.3, r * 1.3, color, 0.75) +
        puffs(10, r * 0.8, r * 0.3, ramp(color).dark) +
        puffs(9, r * 0.64, r * 0.33, color, 0.5) +
        puffs(7, r * 0.36, r * 0.32, mix(color, heart, 0.65)) +
        flat(ellipse(0, 0, r * 0.5 * heat + 4), '#fff8d0') +
        ring(9, r * 1.08, bits.drops(mix(color, heart, 0.5)), 0.3)
      );
    }
    const smoke = mix('#e8dcee', color, 0.22);
    const size = r * (0.26 + 0.16 * leaving(way, 0.55));
    return fade(
      +(leaving(way, 0.4) * 0.9).toFixed(2),
      puffs(9, r * 0.74, size, mix(smoke, '#7a6a92', 0.4)) +
        at(-2, -4, 1, puffs(9, r * 0.72, size * 0.82, smoke)) +
        ring(8, r * 1.15, bits.drops(color), 0.3),
    );
  };

/** Juice everywhere. */
const juice =
  (color: Color, seeds: Color): Moment =>
  (way) => {
    const size = 0.35 + 0.65 * out(way * 1.6);
    const tone = ramp(color);
    const blot = smooth(
      '-56 4, -44 -18, -48 -36, -22 -32, -4 -54, 14 -34, 42 -40, 40 -14, 58 2, 38 16, 34 40, 8 34, -10 52, -24 32, -50 32, -40 14',
    );
    return fade(
      leaving(way, 0.55),
      soft(0, 0, 66, 66, tone.pale, 0.6) +
        at(
          0,
          0,
          size,
          flat(blot, tone.dark) +
            at(-2, -3, 0.9, flat(blot, color)) +
            at(-5, -7, 0.5, flat(blot, tone.pale, 'opacity=".75"')),
        ) +
        ring(6, 30 * size, () => flat(ellipse(0, 0, 2.6, 4), seeds), 0.2) +
        ring(9, 42 + 26 * out(way), bits.drops(color), 0.5),
    );
  };

/** It plays for over a second, so most of it is small and pale: nobody shall hide behind it. */
const popcorn: Moment = (way) => {
  const size = 0.82 - 0.5 * way;
  const flake = (i: number): Svg =>
    at(
      0,
      0,
      size * (1 + (i % 3) * 0.2),
      vol(smooth('-9 2, -10 -7, -2 -10, 6 -10, 11 -2, 8 8, -1 10'), i % 3 ? '#fffbe8' : '#ffe890', {
        soft: 4,
        line: 2,
        ink: '#a8742a',
      }),
    );
  return fade(
    leaving(way, 0.3),
    (way < 0.2 ? flat(rays(9, 48, 22), '#ffe66a') : soft(0, 0, 60, 60, '#ffe66a', 0.4)) +
      ring(8, 14 + 52 * out(way * 1.5), flake) +
      ring(4, 6 + 26 * out(way * 1.5), flake, 0.4),
  );
};

const cabbage: Moment = (way) =>
  fade(
    leaving(way, 0.7),
    soft(0, 0, 60, 60, '#c8ff8a', 0.6) +
      (way < 0.25 ? flat(rays(9, 44, 20), '#eaffb0') : '') +
      ring(9, 14 + 46 * out(way), (i) =>
        vol(smooth('0 -14 .4, 10 -6, 9 6, 0 13 .3, -9 6, -10 -6'), i % 2 ? '#8fdc5a' : '#b8ec7a', {
          soft: 4,
          line: 2,
          inside: stroke('M0 13V-10', '#eaffc8', 2),
        }),
      ),
  );

const hole: Moment = (way) => {
  const size = Math.sin(Math.PI * clamp(way * 0.88 + 0.1));
  const arm = smooth('0 -10, 34 -34, 50 -6, 40 -16, 22 -8, 6 6');
  return at(
    0,
    0,
    size,
    soft(0, 0, 66, 74, '#8a5cf0', 0.95) +
      flat(ellipse(0, 0, 42, 50), '#4a2a9a') +
      [0, 120, 240].map((turn) => at(0, 0, 1, flat(arm, '#b79aff'), turn + way * 200)).join('') +
      flat(ellipse(0, 0, 20, 24), '#1e0c3e'),
  );
};

const bubble: Moment = (way) => {
  const wobble = Math.sin(way * 2 * Math.PI) * 2.4;
  const shell = ellipse(0, 0, 54 + wobble, 68 - wobble);
  return (
    flat(shell, '#8fe4ff', 'opacity=".26"') +
    stroke(shell, '#4ab8f0', 6, 'opacity=".8"') +
    stroke(shell, '#dff8ff', 3) +
    stroke('M-38 -30Q-30 -50 -14 -56', '#ffffff', 7, 'opacity=".9"') +
    flat(ellipse(-42, -16, 3.4, 5), '#ffffff', 'opacity=".9"') +
    spark(26 + way * 8, 34 - way * 10, 8)
  );
};

/** Exhaust that rises without an end. */
const smoke: Moment = (way) =>
  [0, 1, 2, 3]
    .map((i) => {
      const own = (way + i / 4) % 1;
      const puff =
        flat(ellipse(-8, 2, 12) + ellipse(9, 3, 11) + ellipse(0, -7, 12), '#8a7fa0') +
        flat(ellipse(-9, -1, 9) + ellipse(7, 0, 8) + ellipse(-1, -9, 9), '#cfc6dc');
      return fade(
        +(0.9 - own * 0.8).toFixed(2),
        at((i % 2 ? 20 : -18) * (0.5 + own * 0.6), 30 - own * 92, 0.6 + own * 0.9, puff),
      );
    })
    .join('');

/** Arrows that rise or sink around a plant. */
const arrows =
  (up: boolean, color: Color): Moment =>
  (way) => {
    const shape = flat(
      poly('0 -13, 12 2, 5 2, 5 12, -5 12, -5 2, -12 2'),
      color,
      'stroke="#3b1a36" stroke-width="4.4" paint-order="stroke" stroke-linejoin="round"',
    );
    return (
      soft(0, 20, 52, 22, color, 0.7) +
      [-36, 0, 36]
        .map((x, i) => {
          const own = (way + i * 0.37) % 1;
          const y = 30 - own * 66;
          return fade(+Math.sin(Math.PI * clamp(own)).toFixed(2), at(x, up ? y : -y, up ? 0.9 : -0.9, shape));
        })
        .join('')
    );
  };

const ice: Moment = (way) => {
  const grow = 0.3 + 0.7 * out(way * 1.5);
  const splinters = scatter(
    '-36 56 62 -16 13, 36 56 60 16 13, -18 58 96 -7 15, 20 58 92 8 15, 0 60 76 0 17',
    (x, y, l, turn, w) => crystal(x * grow, y, l * grow, w, turn, '#a0e6ff'),
  );
  return (
    soft(0, 50, 66, 24, '#e0f8ff', 0.9) +
    fade(0.78, splinters) +
    (way > 0.5 ? spark(-24, -14, 10) + spark(28, 12, 7) : '')
  );
};

/** Light gathers before a beam. */
const charge: Moment = (way) =>
  soft(0, 0, 26 + 40 * way, 26 + 40 * way, '#ffe14a', 0.95) +
  ring(8, 66 * (1 - way) + 14, () => flat(smooth('0 -12 .1, 3 0, 0 12 .1, -3 0'), '#fffbe0'), way) +
  flat(rays(9, 14 + 20 * way, 6 + 9 * way), '#fff6a8') +
  flat(ellipse(0, 0, 5 + 10 * way), '#ffffff');

/** A ring of whirling leaves that stays on the ground. */
const whirl: Moment = (way) => {
  const leaf = (i: number): Svg =>
    vol(smooth('0 -17 .1, 10 -2, 7 11, 0 16 .2, -7 11, -10 -2'), i % 2 ? '#7ccc4a' : '#a8e05a', {
      soft: 4,
      line: 2.2,
      inside: stroke('M0 16V-12', '#e4ffb8', 2.2),
    });
  return (
    stroke(ellipse(0, 0, 100), '#c8ff8a', 12, 'opacity=".3"') +
    stroke(ellipse(0, 0, 100), '#f0ffc8', 3, 'opacity=".7" stroke-dasharray="46 32"') +
    Array.from({ length: 8 }, (_, i) => at(0, 0, 1, at(0, -96 + (i % 2) * 18, 1, leaf(i), 70), i * 45 + way * 45)).join(
      '',
    )
  );
};

/** Points at the plant that shoots faster now. */
const cheer: Moment = (way) =>
  fade(
    leaving(way, 0.6),
    at(
      0,
      -10 - 46 * out(way),
      1,
      soft(0, 0, 30, 34, '#b8ff7a', 0.8) +
        flat(
          poly('0 -26, 19 -3, 8 -3, 8 15, -8 15, -8 -3, -19 -3'),
          '#7ddc3f',
          'stroke="#1f5a2a" stroke-width="6" paint-order="stroke" stroke-linejoin="round"',
        ) +
        stroke('M-9 -7L0 -17', '#eaffc8', 4),
    ),
  );

const meteor: Moment = (way) => {
  const flicker = way % 0.5 < 0.25 ? 1 : 0.9;
  return (
    soft(0, 0, 70, 70, '#ff8a1f', 0.8) +
    at(
      0,
      0,
      1,
      flat(smooth('-40 4, -36 -60, -14 -48, -6 -116 .1, 12 -56, 30 -84 .1, 40 4, 0 34'), '#ff5a2a') +
        flat(smooth('-28 4, -22 -44, -8 -34, 2 -84 .1, 14 -40, 28 4, 0 26'), '#ffb02e') +
        flat(smooth('-16 0, -8 -34, 2 -52 .1, 12 -24, 16 0'), '#fff2a0'),
      0,
      flicker,
    ) +
    vol(smooth('-36 -6, -20 -32, 14 -35, 37 -10, 30 23, 0 36, -30 23'), '#a06a6a', {
      soft: 9,
      inside: scatter('-12 -10 8, 12 6 7, -10 16 5, 16 -16 5', (x, y, r) => flat(ellipse(x, y, r, r * 0.8), '#6a3f52')),
    })
  );
};

const song: Moment = (way) => {
  const note = (color: Color): Svg =>
    stroke('M-5 8V-12L9 -16V4', '#3a1a33', 7) +
    stroke('M-5 8V-12L9 -16V4', color, 3.4) +
    bead(-9, 9, 5, color, { line: 2 }) +
    bead(5, 5, 5, color, { line: 2 });
  return fade(
    leaving(way, 0.5),
    [0, 1, 2]
      .map((i) =>
        stroke(
          `M${-14 - i * 14} ${-8 - i * 12}Q0 ${-30 - i * 18} ${14 + i * 14} ${-8 - i * 12}`,
          '#ffffff',
          5 - i,
          `opacity="${way * 3 > i ? 0.85 : 0.2}"`,
        ),
      )
      .join('') +
      at(-24, -way * 30, 0.9, note('#ff5a9a'), -12) +
      at(24, 6 - way * 40, 0.8, note('#ffc42e'), 12),
  );
};

const slower: Moment = (way) =>
  soft(0, 0, 44, 44, '#a0e4ff', 0.75 * leaving(way)) +
  (way < 0.3 ? flat(rays(8, 32, 13), '#c8f2ff') : '') +
  ring(6, 12 + 28 * out(way), bits.flakes('#ffffff')) +
  at(0, 4, 1, fade(0.8, crystal(0, 12, 26, 7, 0, '#b0ecff')));

const sundae: Moment = (way) =>
  fade(
    leaving(way, 0.7),
    soft(0, 0, 60, 60, '#ffd0ea', 0.7) +
      at(
        0,
        6,
        0.5 + 0.5 * out(way * 2),
        flat(smooth('-52 4, -40 -14, -18 -16, 0 -28, 24 -16, 46 -10, 50 8, 26 20, 0 16, -28 22'), '#ff9ac8') +
          flat(smooth('-40 0, -16 -12, 2 -20, 22 -10, 38 -4, 22 8, -16 8'), '#fff0f8'),
      ) +
      ring(9, 20 + 46 * out(way), bits.drops('#ff9ac8')),
  );

const fireball: Moment = (way) =>
  soft(0, 0, 40, 40, '#ff8a1f', 0.9) +
  flat(rays(9, 34, 20), '#ff6a2a', `transform="rotate(${Math.round(way * 80)})"`) +
  flat(ellipse(0, 0, 19), '#ffb52e') +
  flat(ellipse(0, 0, 11), '#fffbe0');

/** How large the picture is, what it shows, and in how many steps: as many as there are pictures, or fewer. */
type Effect = readonly [size: number, moment: Moment, steps?: number];

const small = (color: Color, kind: keyof typeof bits): Effect => [96, hit(color, kind)];
const pea = small('#9ae85a', 'halves');
const red = small('#ff5a5a', 'drops');
const orange = small('#ff9a3a', 'drops');
const white = small('#dcecff', 'fluff');
const green = small('#7ad86a', 'leaves');

const effects: Readonly<Record<string, Effect>> = {
  wandou: pea,
  ci: small('#d8f08a', 'thorns'),
  xiangjiao: small('#ffe04a', 'halves'),
  lajiao: red,
  sanyecao: green,
  lianzi: small('#ffb0d8', 'halves'),
  shirenhua: small('#d87af0', 'drops'),
  'p-shirenhua': small('#d87af0', 'drops'),
  shiliu: red,
  pugongying: white,
  huluobo: orange,
  guazi: small('#ffd23f', 'halves'),
  luhui: green,
  juhua: small('#ffc25a', 'leaves'),
  suan: small('#e0c8ff', 'halves'),
  'y-baozha': [156, boom('#ffb03a')],
  'o-baozha': [156, boom('#ff7a2a')],
  'z-baozha': [156, boom('#a35cf0', '#ffc8ff')],
  'b-baozha': [156, boom('#a35cf0', '#ffc8ff'), 6],
  'g-baozha': [156, boom('#ffb03a'), 6],
  'r-baozha': [156, boom('#ff7a2a'), 6],
  'r-guozhi': [156, juice('#ff4f5a', '#4a1a2e')],
  'w-guozhi': [156, juice('#f0f4ff', '#a8724a')],
  'y-guozhi': [156, juice('#ffce3a', '#8a6a1a')],
  pingguo: [156, juice('#b8e05a', '#5a3a1e')],
  baocai: [156, cabbage],
  yumi: [156, popcorn, 7],
  jiansu: [104, slower],
  yinfu: [116, song],
  db: [190, cheer],
  juqi: [136, charge],
  heidong: [150, hole],
  hudun: [150, bubble],
  MotoSmoke: [150, smoke],
  qianghua: [124, arrows(true, '#ffd23f')],
  jiansuice: [124, arrows(false, '#7ac8ff')],
  iceEffect: [150, ice],
  bingqiling: [150, sundae, 6],
  fq: [236, whirl],
  starRock: [240, meteor],
  starRockBoom: [190, (way) => at(0, 0, 1.22, boom('#ff7a2a')(way))],
  // Nothing shows these yet: they share the pictures of others.
  huoleft: [96, fireball, 3],
  iceball: [104, slower, 3],
  xilanhua: green,
  yezi: white,
  'q-yezi': white,
  's-yezi': white,
  hulu: white,
  xigua: red,
  tudou: orange,
  nangua: orange,
  'b-nangua': orange,
  'y-nangua': orange,
  wogua: pea,
};

/** Those that loop show their last picture before the first one again; all others end without showing it. */
export function flipBook(name: string): Pictures {
  const { skins } = frameAnimations.get(name)!;
  const last = skins.length - 1;
  const [size, moment, steps = last] = effects[name]!;
  const way = (i: number): number => Math.min(Math.round((i * steps) / last), steps - 1) / steps;
  return Object.fromEntries(skins.map((skin, i) => [skin, centred(moment(way(i)), size)]));
}

export const flipBooks = (names: Iterable<string>): Pictures => Object.assign({}, ...[...names].map(flipBook));

/** What the first five levels show; then skills, special monsters, and the bullets of the next families. */
export const firstEffects = ['wandou', 'ci', 'y-baozha', 'g-baozha', 'jiansu', 'qianghua', 'jiansuice'];
export const nextEffects = [
  ...['iceEffect', 'starRock', 'starRockBoom', 'heidong', 'hudun', 'fq'],
  ...['xiangjiao', 'lajiao', 'sanyecao', 'lianzi', 'baocai', 'r-guozhi', 'yumi', 'o-baozha', 'r-baozha', 'yinfu'],
];
export const laterEffects = [...frameAnimations.keys()].filter(
  (name) => !firstEffects.includes(name) && !nextEffects.includes(name),
);
