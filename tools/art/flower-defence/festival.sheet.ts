/*
 * Draws a tree, a phone and a browser window as strings of SVG and exports them, together with the
 * honeybee, as one sheet. Within a drawing the shadow on the ground comes first, because later
 * pieces cover earlier ones. In the two screens a soft glow is laid down just before the thing to
 * notice, the blossom or the three dots, so that it shines from behind.
 */
import { at, type Color, ellipse, flat, rrect, type Svg, scatter, soft, spark, stroke, vol } from '../kit/draw';
import { leaf } from '../kit/plants/parts';
import { centred, type Pictures, type Sheet } from '../kit/sheet';
import { INK } from '../kit/ui/ink';
import { coin } from '../kit/ui/money';
import { honeybee } from './honeybee';
import { blossom } from './interface/garden';

/**
 * Eight points around (x, y) make a round that is flatter below: the top lies a full `r` away, the
 * bottom 0.86 of it. With y = -250 and r = 102 these points are at -352 and about -162.
 */
const crown = (x: number, y: number, r: number, color: Color): Svg =>
  vol(
    [
      [x - r, y + 0.1 * r, 0.9],
      [x - 0.78 * r, y - 0.62 * r, 0.9],
      [x, y - r, 0.9],
      [x + 0.78 * r, y - 0.62 * r, 0.9],
      [x + r, y + 0.1 * r, 0.9],
      [x + 0.66 * r, y + 0.72 * r, 0.9],
      [x, y + 0.86 * r, 0.9],
      [x - 0.66 * r, y + 0.72 * r, 0.9],
    ],
    color,
    { soft: 16, ink: INK, line: 5 },
  );

/** A tree that bears coins. It stands on (0, 0). */
const moneyTree = (): Svg =>
  soft(0, -2, 150, 30, '#2a1f4a', 0.5) +
  vol('-58 4, -30 -26, -24 -80, -36 -150 | 0 14', '#b5703f', {
    soft: 12,
    ink: INK,
    line: 5,
    inside: stroke('M-6 -130Q2 -70 -8 -6M14 -110Q10 -60 16 -10', '#8a4f2c', 5, 'opacity=".7"'),
  }) +
  crown(-92, -190, 76, '#5fb53a') +
  crown(92, -190, 76, '#5fb53a') +
  crown(0, -250, 102, '#84cf4a') +
  scatter('-110 -196 1, -58 -238 .86, 8 -292 1, 62 -230 .9, 112 -190 1, 0 -206 1.06', (x, y, size) =>
    at([x, y, size], coin()),
  ) +
  scatter('-140 -160 .5, 140 -152 .5, -36 -318 .6, 66 -296 .5, -30 -176 .5', (x, y, size) =>
    at([x, y, size], blossom(56, '#ff9fc0')),
  ) +
  at([-52, 2, 0.9], leaf(0, 0, 40, 14, -30, '#6dbb44')) +
  at([54, 4, 0.9], leaf(0, 0, 40, 14, 30, '#6dbb44')) +
  scatter('-150 -262 20, 150 -270 24, 96 -338 16', (x, y, size) => spark(x, y, size, '#fffbe0'));

/** A phone whose first screen holds the garden, between others. */
const homeScreen = (): Svg =>
  soft(0, 150, 120, 20, '#5a1f3a', 0.4) +
  vol(rrect(-94, -150, 188, 300, 30), '#5b3a8c', { soft: 10, ink: INK, line: 6 }) +
  flat(rrect(-78, -126, 156, 246, 14), '#bfe8ff') +
  scatter('-46 -92, 0 -92, 46 -92, -46 -44, 46 -44, -46 4, 0 4, 46 4, -46 52, 0 52', (x, y) =>
    flat(rrect(x - 17, y - 17, 34, 34, 9), x < 0 ? '#ffd68a' : x > 0 ? '#a9dc8c' : '#c9b2f4'),
  ) +
  soft(0, -44, 46, 46, '#fff6a0', 0.95) +
  at([0, -44, 1.15], blossom(60, '#ff9fc0')) +
  flat(ellipse(0, 134, 9), '#d9c8f4');

/** A browser whose menu shines. */
const browserMenu = (): Svg =>
  soft(0, 140, 150, 20, '#5a1f3a', 0.4) +
  vol(rrect(-140, -130, 280, 260, 24), '#ffffff', { soft: 8, ink: INK, line: 6 }) +
  flat(rrect(-137, -127, 274, 62, 22), '#f4a3c0') +
  flat(rrect(-116, -112, 176, 34, 17), '#ffffff') +
  soft(100, -96, 42, 42, '#fff6a0', 1) +
  scatter('100 -112, 100 -96, 100 -80', (x, y) => flat(ellipse(x, y, 6.5), '#5b2a4a')) +
  flat(rrect(20, -56, 110, 138, 12), '#fff3c4', `stroke="${INK}" stroke-width="4"`) +
  scatter('75 -30 1, 75 0 0, 75 30 0, 75 58 0', (x, y, isLit) =>
    flat(rrect(x - 40, y - 8, 80, 16, 8), isLit ? '#ff9fc0' : '#e6cfa4'),
  ) +
  at([-62, 20, 1.3], blossom(70, '#ff9fc0'));

/**
 * The tree grows upwards from its foot, so it is moved down by 180 before it is boxed. Its highest
 * crown point goes from -352 to -172, inside a box that reaches from -210 to 210. The other two
 * are drawn around their own middle and need no shift.
 */
const pictures: Pictures = {
  'page/tree': centred(at([0, 180], moneyTree()), 400, 420),
  'page/menu': centred(browserMenu(), 310, 310),
  'page/home-screen': centred(homeScreen(), 260, 340),
};

/**
 * The bee has a clip to play, so it belongs to the figures and not to the still pictures.
 */
export default { pictures, figures: { honeybee }, scale: 1.1 } satisfies Sheet;
