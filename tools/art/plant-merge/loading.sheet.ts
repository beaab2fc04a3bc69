/*
 * Paints one tall poster, a morning scene in which monsters come over a hill towards a fenced
 * garden full of plants. The poster function joins SVG strings from back to front, so its order of
 * terms is the depth of the scene. Small helpers put monsters, plants and clouds in place, while
 * the lawn's stripes and tufts are built beforehand as constants. Nothing is random: scattered
 * things get their places from remainders, so each run gives the same picture.
 */
import { at, type Color, ellipse, flat, rrect, type Svg, shadow, soft, spark, tint, vol } from '../kit/draw';
import type { Actor } from '../kit/figures/figure-file';
import { frame } from '../kit/figures/rig';
import { flower, grassTuft } from '../kit/ground/ground';
import { props } from '../kit/ground/props';
import { gunners } from '../kit/plants/gunners';
import { helpers } from '../kit/plants/helpers';
import { shooters } from '../kit/plants/shooters';
import { still } from '../kit/render';
import { hill, sky } from '../kit/scene';
import type { Sheet } from '../kit/sheet';
import { rays } from '../kit/ui/panels';
import { bullet } from './bullets';
import { desert } from './monsters/desert';
import { strangers } from './monsters/strangers';

/** The longest phone. On shorter ones up to 142 are cut above and below. */
const [W, H] = [640, 1420];
/** Far things sink into the light of the morning. */
const HAZE: Color = '#ffe2b0';

const cloud = (x: number, y: number, size: number): Svg =>
  at(
    [x, y, size],
    flat(
      ellipse(-46, 6, 34, 20) +
        ellipse(44, 8, 38, 20) +
        ellipse(-8, -10, 42, 34) +
        ellipse(28, -4, 32, 26) +
        rrect(-74, 4, 150, 24, 12),
      '#ffffff',
      'opacity=".88"',
    ) + flat(ellipse(-10, 14, 60, 12), '#cfeaff', 'opacity=".7"'),
  );

/** A monster on its way to us, at a moment of its walk. */
const comes = ({ puppet, clips }: Actor, x: number, y: number, size: number, moment: number, haze = 0): Svg => {
  // The walk clip is taken for granted, so only actors that have one can be used here.
  const figure = still(frame(puppet, clips.walk!, moment), size * 2);
  return at([x, y, size], haze ? tint(figure, HAZE, haze) : figure);
};

/**
 * The shadow goes first, so that the plant stands on it.
 */
const plant = (svg: Svg, x: number, y: number, size: number): Svg =>
  at([x, y, size], shadow(54) + still(svg, size * 1.6));

/**
 * The ground reaches 60 past the bottom of the picture, which keeps its lower edge out of sight.
 */
const meadow = (y: number, bend: number, color: Color): Svg =>
  vol(hill(W, y, bend, H + 60), color, { soft: 12, line: 0, shade: 0.2 });

const lawnThings = Array.from({ length: 60 }, (_, i) => {
  // Remainders scatter without chance: i = 7 gives x = 710 % 640 = 70 and y = 915 + 427 % 250 =
  // 1092. As 97 shares no factor with 640, no two of the 60 things have the same x.
  const [x, y] = [(i * 97 + 31) % W, 915 + ((i * 61) % 250)];
  return at(
    [x, y, 0.9 + (i % 3) * 0.2],
    i % 4 ? grassTuft('#5faf3f') : flower((['#ffffff', '#ffe05a', '#ff9ac0'] as const)[i % 3]!),
  );
}).join('');

/**
 * Stripes start 74 apart at the top and end 190 apart at the bottom, each half a step wide, so the
 * lawn seems to run towards the viewer.
 */
const stripes = Array.from({ length: 8 }, (_, i) =>
  flat(
    [
      [W / 2 + (i - 4) * 74, 880, 0.1],
      [W / 2 + (i - 3.5) * 74, 880, 0.1],
      [W / 2 + (i - 3.5) * 190, H, 0.1],
      [W / 2 + (i - 4) * 190, H, 0.1],
    ],
    '#a8e06a',
    'opacity=".55"',
  ),
).join('');

/**
 * The five far monsters are hazy and come before the meadow, which covers what lies below its
 * edge. The three near ones follow without haze. Walk moments differ so that the crowd is not in
 * step, and plants go from the farthest, at 1010, to the nearest, at 1102.
 */
const poster = (): Svg =>
  sky(W, 700, '#3fa9f0', '#7fd0fa', '#c8efff', '#fff4cc') +
  at([W / 2, 560], rays(760, '#fff6c0', 18, 0.5)) +
  flat(ellipse(W / 2, 560, 150), '#fff8d0', 'opacity=".95"') +
  cloud(110, 400, 0.9) +
  cloud(548, 372, 1) +
  cloud(300, 92, 0.8) +
  cloud(600, 120, 0.7) +
  comes(desert.shunyijiangshi, 96, 600, 0.62, 0.2, 0.25) +
  comes(strangers.xiaochoujiangshi, 206, 588, 0.66, 0.6, 0.2) +
  comes(desert.fazhangjiangshi, 322, 606, 0.78, 0.1, 0.12) +
  comes(desert.aijijiangshi, 440, 588, 0.66, 0.4, 0.2) +
  comes(strangers.motuojiangshi, 548, 604, 0.64, 0.8, 0.25) +
  meadow(590, 46, '#f0cf8a') +
  at([40, 640, 0.8], props.cactus()) +
  at([606, 650, 0.8], props.tomb()) +
  soft(W / 2, 640, 420, 70, HAZE, 0.8) +
  comes(desert.gaosujiangshi, 150, 790, 0.78, 0.5) +
  comes(desert.shamojiangshi, 318, 812, 0.84, 0) +
  comes(desert.nadunjiangshi, 492, 794, 0.78, 0.3) +
  at([60, 800, 0.7], props.rock()) +
  at([590, 806, 0.7], props.cactus()) +
  flat(rrect(0, 872, W, H), '#8bd257') +
  stripes +
  at([W / 2, 894, 1.5], props.fence(17)) +
  lawnThings +
  at([236, 776, 1.7], bullet('edamame', true)) +
  at([420, 800, 1.5], bullet('sunflower', true)) +
  plant(shooters.sunflower(3), 98, 1010, 1.28) +
  plant(gunners.melon(4), 548, 1016, 1.24) +
  plant(helpers.mushroom(3), 208, 1066, 1.16) +
  plant(shooters.chilli(3), 440, 1070, 1.18) +
  plant(shooters.edamame(3), 322, 1102, 1.62) +
  at([40, 1100, 0.9], props.hedge()) +
  at([604, 1104, 0.9], props.hedge()) +
  soft(W / 2, H + 20, 620, 300, '#1f5a3a', 0.9) +
  spark(70, 470, 15) +
  spark(580, 500, 18);

/** The picture that stands for the game while it loads. */
export default {
  apart: true,
  scale: 1.3,
  quality: 68,
  pictures: { 'loading/poster': { svg: poster(), w: W, h: H } },
} satisfies Sheet;
