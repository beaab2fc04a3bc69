import { GROUND, grounds } from '../../../games/ball-runner/view/pictures/grounds';
import { ball } from '../kit/balls';
import { at, type Color, clip, define, flat, gradient, mix, rrect, type Svg, scatter, soft, stroke } from '../kit/draw';
import { still } from '../kit/render';
import type { Pictures, Piece } from '../kit/sheet';
import { INK } from '../kit/ui/ink';
import { skins } from './skins';
import { TAIL, tail, tails } from './tails';

// Trails and grounds as pictures for lists.

const [W, H] = [310, 141];

/** A ball that comes along and draws its trail. */
function trailView(index: number): Piece {
  const length = 236;
  const ribbon = at([262, 47, 46 / TAIL.w, 90, length / TAIL.h], tail(index, 0.9, 0.12));
  return {
    svg:
      soft(W / 2, 122, 140, 12, '#120833', 0.45) +
      ribbon +
      at([258, 70, 1, -8], ball(skins[index === 0 ? 0 : TRAIL_BALLS[index % TRAIL_BALLS.length]!]!, 44)),
    w: W,
    h: H,
  };
}
const TRAIL_BALLS = [0, 4, 5, 17, 1, 23, 11, 10, 8, 9, 29, 14, 13, 35, 21, 30, 15, 32];

/** Pixels to a lane. */
const LANE = 64;
const [WIDE, LONG] = [GROUND.wide * LANE, GROUND.long * LANE];
/** Pixels of the ground between the eye and the lower edge. */
const FIRST = 170;

/** So many lanes from its beginning one sees best what is special about each ground. */
const EYES = [13, -2.4, 0, 4.6, 2.4];

/** A ground from above in the colour of the moment. */
function plan(index: number, color: Color): Svg {
  const paint = (light: number): Color =>
    light < 0.9 ? mix('#2c1152', color, light / 0.9) : mix(color, '#ffffff', 0.75 * (light - 0.9));
  const patches = grounds[index]!.map(([light, path]) => flat(path, paint(light)));
  return at([WIDE / 2, LONG, LANE, 0, -LANE], patches.join(''));
}

/** What lies on the ground as one sees it from the road: strip by strip from the horizon down. */
function inDepth(plan: Svg, eye: number, width: number, horizon: number, bottom: number): Svg {
  const [url, picture] = define((id) => `<g id="${id}">${still(plan, 0.7)}</g>`);
  const name = url.slice(4, -1);
  const rows = 80;
  const strips = Array.from({ length: rows }, (_, i) => {
    const [from, to] = [i, i + 1].map((row) => horizon + 2 + (bottom - horizon - 2) * (row / rows) ** 1.4) as [
      number,
      number,
    ];
    const near = ((from + to) / 2 - horizon) / (bottom - horizon);
    // The scale across the road grows with the height on the picture, that along it with its square.
    const [across, along] = [near * 0.7, (near * near * (bottom - horizon)) / FIRST];
    const depth = LONG - eye * LANE - FIRST / near;
    const shift = ((depth % LONG) + LONG) % LONG;
    const middle = (from + to) / 2;
    const copies = [-LONG, 0].map(
      (more) =>
        `<use href="${name}" transform="translate(${width / 2} ${middle.toFixed(2)})scale(${across.toFixed(4)} ${along.toFixed(4)})translate(${-WIDE / 2} ${(more - shift + LONG).toFixed(2)})"/>`,
    );
    return clip(rrect(0, from, width, to - from + 0.6), copies.join(''));
  });
  return `<defs>${picture}</defs>${strips.join('')}`;
}

const TINTS: readonly Color[] = ['#d6a0ff', '#ff6a78', '#d6a0ff', '#5ae07a', '#d860f0'];
const RIDERS = [0, 15, 1, 21, 29];

function groundView(index: number): Piece {
  const horizon = 36;
  const [sky, skyDefinition] = gradient(['#352a5a', '#6a4478', '#d0788c']);
  const [haze, hazeDefinition] = gradient([
    [0, '#a8647e', 1],
    [0.5, '#a8647e', 0.35],
    [1, '#a8647e', 0],
  ]);
  const tower = (x: number, top: number, wide: number): Svg => {
    const windows = Array.from({ length: 18 }, (_, i) => [i % 3, Math.floor(i / 3)] as const);
    const lit = windows.filter(([column, row]) => (column * 5 + row * 3 + Math.round(x)) % 3 === 0);
    const pane = ([column, row]: readonly [number, number]): string =>
      rrect(x + wide * (0.14 + column * 0.28), top + 7 + row * 13, wide * 0.17, 8, 2.4);
    return (
      flat(rrect(x, top, wide, horizon + 14 - top, 2), '#3e3160') +
      flat(windows.map(pane).join(''), '#2e2450') +
      flat(lit.map(pane).join(''), index % 2 ? '#ffd27a' : '#9fe3ff')
    );
  };
  const floor = rrect(0, horizon, W, H - horizon);
  const body = rrect(3, 3, W - 6, H - 6, 18);
  return {
    svg:
      skyDefinition +
      hazeDefinition +
      clip(
        body,
        flat(rrect(0, 0, W, H), sky) +
          scatter('0 -16 44, 48 4 30, 236 0 32, 270 -20 46', tower) +
          flat(floor, mix('#2c1152', TINTS[index]!, 0.4)) +
          inDepth(plan(index, TINTS[index]!), EYES[index]!, W, horizon, H) +
          flat(rrect(0, horizon, W, 22), haze) +
          at([W / 2 - 42, 100], ball(skins[RIDERS[index]!]!, 20)),
      ) +
      stroke(body, INK, 6) +
      stroke(rrect(6, 6, W - 12, H - 12, 15), '#ffffff', 2.4, 'opacity=".55"'),
    w: W,
    h: H,
  };
}

export const trailViews: Pictures = Object.fromEntries(
  tails.map((_, index) => [`store/img_trail${index}`, trailView(index)]),
);
export const groundViews: Pictures = Object.fromEntries(
  grounds.map((_, index) => [`store/img_scene${index}`, groundView(index)]),
);
