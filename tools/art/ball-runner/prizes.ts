/*
 * Draws the prizes, tickets, logo, gauge and night sky as strings of SVG. Most drawings are made
 * around the point 0 0, and only the table of pictures moves and scales them into a size; the
 * gauge and the sky start at their top left corner instead. Strings are joined in the order of
 * painting, so what comes later covers what came before. The sky is not in the table: the sheet
 * for the wardrobe calls it itself.
 */
import { ball } from '../kit/balls';
import {
  at,
  type Color,
  clip,
  cord,
  ellipse,
  fade,
  flat,
  gradient,
  poly,
  ramp,
  rrect,
  type Svg,
  scatter,
  smooth,
  soft,
  spark,
  star,
  stroke,
  vol,
} from '../kit/draw';
import { centred, type Pictures } from '../kit/sheet';
import { INK } from '../kit/ui/ink';
import { lettering } from '../kit/ui/lettering';
import { label } from '../kit/ui/letters';
import { pinkDiamond } from '../kit/ui/money';
import { LIGHT } from './night';
import { skins } from './skins';
import { tower } from './town';

// What a run is entered with and what it brings.

/** A ticket, about 200 wide, with a diamond on it. */
const ticket = (): Svg => {
  const body = smooth(
    '-96 -52 .2, 96 -52 .2, 96 -16 .2, 82 0, 96 16 .2, 96 52 .2, -96 52 .2, -96 16 .2, -82 0, -96 -16 .2',
  );
  // The dotted line runs from -70 to 70, past the body's edges at -52 and 52, so it leaves no gap
  // there. The frame spans -28 to 76, which is why the diamond sits at 24, its middle.
  const print =
    stroke('M-44 -70V70', '#fff3c8', 5, 'stroke-dasharray="2 13"') +
    flat(rrect(-28, -36, 104, 72, 14), '#ffe27a') +
    stroke(rrect(-28, -36, 104, 72, 14), '#d97a12', 3.4);
  return (
    vol(body, '#ffb51f', { soft: 10, line: 6, ink: INK, inside: print }) +
    at([24, 2], pinkDiamond(72)) +
    at([-68, 0], flat(star(5, 16, 7), '#fff6cf', `stroke="${INK}" stroke-width="4" paint-order="stroke"`))
  );
};

/** A cup on a plinth, about 300 high; what it holds looks out of it. */
function cup(color: Color, inside: Svg): Svg {
  const tone = ramp(color);
  // The side is -1 or 1 and mirrors each x: the left handle starts at -92 and ends at -70.
  const handle = (side: number): Svg => {
    const way = `M${92 * side} -52C${168 * side} -66 ${156 * side} 32 ${70 * side} 36`;
    // Both cords follow the same path. The second is thinner, so the first still shows on either
    // side of it.
    return cord(way, tone.dark, 23, INK, 34) + cord(way, tone.pale, 5, color, 17);
  };
  const bowl = smooth('-104 -70 .2, 104 -70 .2, 96 0, 52 54, 22 68 .3, -22 68 .3, -52 54, -96 0');
  const gleam = flat('-78 -50 .2, -58 -50 .2, -52 10, -34 44, -66 8', '#ffffff', 'opacity=".55"');
  // The order makes the cup hollow: the dark opening first, then the contents, then bowl and rim,
  // which hide the lower part of what stands inside. The handles come before the bowl so that it
  // covers their ends.
  return (
    soft(0, 146, 130, 20, '#120833', 0.6) +
    handle(-1) +
    handle(1) +
    flat(ellipse(0, -70, 104, 22), tone.deep, `stroke="${INK}" stroke-width="12"`) +
    inside +
    vol(bowl, color, { soft: 20, line: 6, ink: INK, over: gleam }) +
    vol(rrect(-112, -82, 224, 24, 12), color, { soft: 7, line: 6, ink: INK }) +
    vol('-20 64 .2, 20 64 .2, 26 98 .2, -26 98 .2', color, { soft: 8, line: 5, ink: INK }) +
    vol('-64 96 .3, 64 96 .3, 82 142 .3, -82 142 .3', '#6a4bd6', { soft: 10, line: 6, ink: INK }) +
    stroke('M-62 128H62', LIGHT, 6) +
    vol(star(5, 34, 15.5, 0, -6), '#ffffff', { soft: 7, line: 4.4, ink: INK, shade: 0.35 })
  );
}

/**
 * The third number is a turn. The left ball wears texture 34, the right one 29, and the duck is
 * joined last to stand in front of both.
 */
const winner =
  scatter('-62 -96 -16, 62 -94 14', (x, y, turn) => at([x, y, 1, turn], ball(skins[x < 0 ? 34 : 29]!, 38))) +
  at([0, -112], ball(skins[0]!, 58));

/**
 * Here the third number is the size of the diamond.
 */
const treasure = scatter('-58 -86 54, 58 -86 54, -22 -110 62, 34 -116 58, 4 -82 66', (x, y, size) =>
  at([x, y], pinkDiamond(size)),
);

/** Says that this run was the best so far. */
const record = (): Svg => {
  const ray = star(16, 186, 160);
  return (
    at([0, 0, 1, 0, 0.38], vol(ray, '#e8316a', { soft: 12, line: 7, ink: INK })) +
    lettering(0, -2, '新纪录', 96, { colors: '#ffd12d', bend: 5, turn: 4, gap: 1.04, rim: 0.07 })
  );
};

/**
 * The same shape is drawn twice, so that the plain green covers the inner half of the dark
 * outline. The pale line is inset by 6 on each side: 112 by 50 becomes 100 by 38.
 */
const stamp = (): Svg =>
  at(
    [0, 0, 1, -12],
    flat(rrect(-56, -25, 112, 50, 14), '#0f6a4a', `stroke="${INK}" stroke-width="8" paint-order="stroke"`) +
      flat(rrect(-56, -25, 112, 50, 14), '#28c76a') +
      stroke(rrect(-50, -19, 100, 38, 9), '#d8ffe0', 3) +
      label(0, 0, '已领取', 30),
  );

/** What the chosen ball floats above. */
const pedestal = (): Svg => {
  // As wide as the ellipse on top, which is painted later and hides this straight upper edge.
  const side = smooth('-140 0 .2, 140 0 .2, 120 66 .3, 0 84, -120 66 .3');
  const ring = stroke(ellipse(0, 0, 118, 23), LIGHT, 12, 'opacity=".3"') + stroke(ellipse(0, 0, 118, 23), LIGHT, 5);
  return (
    soft(0, 66, 156, 28, '#120833', 0.7) +
    vol(side, '#5a3fc4', {
      soft: 14,
      line: 5,
      ink: INK,
      inside: cord('M-150 44Q0 78 150 44', '#ffffff', 2, LIGHT, 7),
    }) +
    vol(ellipse(0, 0, 140, 30), '#8a6cf0', { soft: 8, line: 5, ink: INK }) +
    soft(0, 0, 104, 22, '#e0fbff', 0.8) +
    ring
  );
};

/**
 * Also gives the two pictures in the table their size, so drawing and frame change together.
 */
const GAUGE = { w: 324, h: 118, cells: 12 };

/** A gauge that grows to the right. The full one lies below the empty one, so both have the same outline. */
function gauge(isFull: boolean): Svg {
  const { w, h, cells } = GAUGE;
  // The upper edge at x, with y growing downwards: 78 at 0, about 52.5 in the middle and 6 at 324.
  // The power of 1.5 lets it climb slowly at first; x must not be negative, or the result is NaN.
  const top = (x: number): number => h - 6 - 34 - (h - 46) * (x / w) ** 1.5;
  const colors: Color[] = ['#4ff9ff', '#4fc8ff', '#7a8cff', '#b46aff', '#ff5ad0', '#ff5a7a', '#ff8a2a', '#ffd12d'];
  const cell = (i: number): Svg => {
    // A cell takes 308 / 12, about 25.7, of which 5 stay free as a gap: the first goes from 8 to
    // about 28.7, the next starts at about 33.7.
    const [left, right] = [8 + (i * (w - 16)) / cells, 8 + ((i + 1) * (w - 16)) / cells - 5];
    const shape = smooth([
      [left, top(left), 0.2],
      [right, top(right), 0.2],
      [right, h - 8, 0.2],
      [left, h - 8, 0.2],
    ]);
    // Spreads 8 colours over 12 cells: cells 0 and 1 take the first, cell 2 the second, cell 11
    // the last.
    const color = colors[Math.floor((i * colors.length) / cells)]!;
    // The definition has to go into the same drawing, since the paint only refers to it.
    const [paint, definition] = gradient(isFull ? [ramp(color).pale, color, ramp(color).dark] : ['#5a44b0', '#3a2880']);
    return (
      definition +
      flat(shape, INK, `stroke="${INK}" stroke-width="7"`) +
      flat(shape, paint) +
      stroke(shape, isFull ? '#ffffff' : '#a592f0', 2, 'opacity=".7"')
    );
  };
  return Array.from({ length: cells }, (_, i) => cell(i)).join('');
}

const logo = (): Svg => {
  // The third number is the length: each streak starts as a point on the left and is 14 high at
  // its right end.
  const streaks = scatter('-282 6 190, -236 44 130, -262 82 150', (x, y, length) =>
    flat(poly(`${x} ${y}, ${x + length} ${y - 7}, ${x + length} ${y + 7}`), LIGHT, 'opacity=".75"'),
  );
  return (
    soft(0, 10, 310, 130, '#8a5cff', 0.55) +
    streaks +
    at([-196, -64, 1, -12], ball(skins[29]!, 50)) +
    at([206, -66, 1, 12], ball(skins[32]!, 46)) +
    at([0, -78, 1, 4], ball(skins[0]!, 58)) +
    lettering(0, 36, '滚球快跑', 146, {
      colors: ['#2fd0ff', '#ff5ab8', '#ffb51f', '#7be03a'],
      rim: 0.11,
      bend: 10,
      turn: 5,
      gap: 0.98,
    }) +
    spark(-286, -50, 13) +
    spark(278, 8, 11)
  );
};

/**
 * The run sheet spreads this table last, so a name that also occurs among its other pictures would
 * be taken from here.
 */
export const prizes: Pictures = {
  'index/logo': centred(at([0, -5, 0.9], logo()), 600, 260),
  'index/img_ticketBig': centred(at([0, 0, 1.06], ticket()), 220, 150),
  'index/img_ticketSamll': centred(at([0, 0, 0.235], ticket()), 48, 34),
  'game/img_cup': centred(at([0, 14, 0.98], cup('#ffc42e', winner)), 340),
  'game/img_diamondCup': centred(at([0, 14, 0.98], cup('#b98cf5', treasure)), 340),
  'game/img_best': centred(record(), 390, 160),
  'sign/img_isGet': centred(stamp(), 130, 92),
  'index/stage': { svg: at([160, 34], pedestal()), w: 320, h: 130 },
  'index/img_speed': { svg: gauge(true), w: GAUGE.w, h: GAUGE.h },
  'index/img_speedBg': { svg: gauge(false), w: GAUGE.w, h: GAUGE.h },
};

/** The night above the town, calm in the middle: behind everything that fills the whole stage. */
export function nightSky(w = 375, h = 834): Svg {
  const [paint, definition] = gradient(['#1c1046', '#3a2688', '#4a30a0', '#2c1a66', '#1a0e42']);
  // The clip cuts off the towers that begin left of 0. The right towers follow w, but the stars
  // and the heights of the towers are fixed, so a much smaller size would lose some of them.
  return clip(
    rrect(0, 0, w, h),
    definition +
      flat(rrect(0, 0, w, h), paint) +
      soft(w / 2, h * 0.36, w * 0.62, h * 0.3, '#9a6cff', 0.55) +
      scatter(
        '40 60 2, 120 34 1.5, 300 70 2.2, 336 150 1.4, 70 170 1.6, 230 44 1.4, 190 110 1.2, 24 250 1.6, 350 260 1.6',
        (x, y, r) => flat(ellipse(x, y, r), '#e8dcff', 'opacity=".8"'),
      ) +
      fade(
        0.62,
        at([-34, 452, 0.86], tower(3, 14, '#4a34a0', 1)) +
          at([w - 62, 410, 0.86], tower(3, 14, '#4a34a0', 4)) +
          at([-50, 612, 1.1], tower(3, 8, '#38267e', 7)) +
          at([w - 66, 640, 1.1], tower(3, 8, '#38267e', 2)),
      ) +
      soft(w / 2, h, w * 0.8, h * 0.2, '#120833', 0.8),
  );
}
