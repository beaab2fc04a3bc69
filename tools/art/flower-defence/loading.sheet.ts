/*
 * Paints one upright still as a single string of SVG. What is joined later covers what came
 * before, so the order in poster runs from sky, clouds and meadows over the house and the plants
 * to petals, ground shade and sparks. Figures become part of it by freezing their idle clip at a
 * given moment. Tufts and petals come from fixed arithmetic and a fixed list, with no chance in
 * it, so the scatter is the same each time.
 */
import { at, type Color, ellipse, flat, rrect, type Svg, shadow, soft, spark, stroke, vol } from '../kit/draw';
import type { Actor } from '../kit/figures/figure-file';
import { frame } from '../kit/figures/rig';
import { flower, grassTuft } from '../kit/ground/ground';
import { props } from '../kit/ground/props';
import { still } from '../kit/render';
import { hill, sky } from '../kit/scene';
import type { Sheet } from '../kit/sheet';
import { rays } from '../kit/ui/panels';
import { cottage } from './cottage';
import { plantOf } from './garden';
import { loosePetal } from './interface/garden';
import { zombies } from './zombies';

/** The tallest phone. On the shortest one 200 are cut above and below. */
const [W, H] = [720, 1680];
const MIDDLE = W / 2;

/**
 * The three puffs and the flat bar are joined before flat gets them, so one opacity goes for the
 * whole cloud.
 */
const cloud = (x: number, y: number, size: number): Svg =>
  at(
    [x, y, size],
    flat(
      ellipse(-46, 6, 34, 20) + ellipse(44, 8, 38, 20) + ellipse(-8, -10, 42, 34) + rrect(-74, 4, 150, 24, 12),
      '#ffffff',
      'opacity=".9"',
    ),
  );

/**
 * The last measure for hill is 60 more than the picture's height, which keeps the meadow's lower
 * edge out of sight.
 */
const meadow = (y: number, bend: number, color: Color): Svg =>
  vol(hill(W, y, bend, H + 60), color, { soft: 12, line: 0, shade: 0.18 });

/** All put on a face for the photograph. */
const sitter = ({ puppet, clips }: Actor, x: number, y: number, size: number, moment: number, turned = false): Svg =>
  at(
    [x, y, size],
    shadow(44) + at([0, 0, turned ? -1 : 1, 0, 1], still(frame(puppet, clips.idle!, moment), size * 1.6)),
  );

/**
 * Mirrored about MIDDLE. It is 92 wide at 1010, 460 at 1330 and 840 at its end, wider than the
 * picture, so its lower corners are not seen.
 */
const lane = (): Svg =>
  flat(
    [
      [MIDDLE - 46, 1010, 0.2],
      [MIDDLE + 46, 1010, 0.2],
      [MIDDLE + 230, 1330, 0.4],
      [MIDDLE + 420, H + 40, 0.1],
      [MIDDLE - 420, H + 40, 0.1],
      [MIDDLE - 230, 1330, 0.4],
    ],
    '#fbe6b8',
  ) + stroke(`M${MIDDLE - 20} 1070l40 0M${MIDDLE - 60} 1300l60 6M${MIDDLE + 40} 1420l70 -4`, '#ecd2a0', 9);

const things = Array.from({ length: 54 }, (_, i) => {
  // Steps of 113 and 67, wrapped round, spread the spots without visible rows: 0 falls on (40,
  // 1050), 1 on (153, 1117).
  const [x, y] = [(i * 113 + 40) % W, 1050 + ((i * 67) % 520)];
  // Keeps the lane free, with a strip that widens downwards as the lane does. At 1330 it clears
  // 241.5 to each side, where the lane takes 230. Spot 3 at (379, 1251) is only 19 from the middle
  // and goes.
  if (Math.abs(x - MIDDLE) < 60 + (y - 1000) * 0.55) return '';
  const colors = ['#ffffff', '#ffe05a', '#ff9ac0'] as const;
  return at([x, y, 1.3], i % 3 ? grassTuft('#5faf3f') : flower(colors[i % 3]!));
}).join('');

const petals = (
  [
    [90, 520, 20],
    [640, 470, -40],
    [600, 700, 70],
    [60, 760, -20],
    [210, 470, 50],
    [530, 560, 10],
  ] as const
)
  .map(([x, y, turn], i) => at([x, y], loosePetal(1.5, i % 2 ? '#ff9fc0' : '#ffd9e4', turn)))
  .join('');

/** The family before its house, and a zombie that would like to be in the picture. */
const poster = (): Svg =>
  sky(W, 980, '#4fb4f4', '#96dcfb', '#d6f4ff', '#fff2d0') +
  at([MIDDLE, 700], rays(900, '#fffbe0', 16, 0.5)) +
  cloud(120, 250, 1.1) +
  cloud(610, 300, 1) +
  cloud(430, 130, 0.8) +
  meadow(800, 50, '#b9e88a') +
  at([70, 862, 1.2], props.tree()) +
  at([664, 872, 1.3], props.tree()) +
  meadow(930, 30, '#a3da68') +
  lane() +
  sitter(zombies.rival, 590, 1010, 0.86, 0.3) +
  at([610, 1024, 1.3], props.hedge()) +
  at([110, 1026, 1.2], props.hedge()) +
  at([MIDDLE - 160 * 1.42, 590, 1.42], cottage.whole()) +
  things +
  sitter(plantOf(8), 176, 1130, 1.7, 0.1, true) +
  sitter(plantOf(12), 540, 1136, 1.7, 0.5) +
  sitter(plantOf(16), MIDDLE, 1150, 1.76, 0.2) +
  sitter(plantOf(4), 118, 1270, 1.8, 0.4, true) +
  sitter(plantOf(7), 606, 1272, 1.7, 0.7) +
  sitter(plantOf(1), 272, 1268, 1.9, 0.6, true) +
  sitter(plantOf(5), 440, 1272, 1.9, 0.3) +
  petals +
  soft(MIDDLE, H + 10, 700, 330, '#2f6a3a', 0.85) +
  spark(150, 600, 18) +
  spark(560, 640, 22);

/**
 * poster() runs while the module loads, so the constants it joins must be set above this.
 */
export default {
  apart: true,
  scale: 1,
  quality: 58,
  pictures: { 'loading/poster': { svg: poster(), w: W, h: H } },
} satisfies Sheet;
