/*
 * Builds one tall evening scene by joining drawings into a single string, which the sheet writes
 * as a file of its own instead of packing it into an atlas. Later drawings cover earlier ones, so
 * the order in the string is the depth, from the sky to the logo. Far figures are tinted with the
 * haze before they are placed, while the near ones go in untinted.
 */
import { at, type Color, ellipse, flat, type Svg, soft, spark, tint } from '../kit/draw';
import { cast } from '../kit/figures/cast';
import { stranger } from '../kit/figures/crowd';
import { hero, heroes } from '../kit/figures/hero';
import type { Look } from '../kit/figures/look';
import { pet, pets } from '../kit/figures/pet';
import { zombie } from '../kit/figures/zombie';
import { flash, shot } from '../kit/fx';
import { lawn } from '../kit/ground/ground';
import { props } from '../kit/ground/props';
import { showpieces } from '../kit/guns/showpieces';
import { gunLogo } from '../kit/logo';
import { still } from '../kit/render';
import { POSES, sky, stand } from '../kit/scene';
import type { Sheet } from '../kit/sheet';
import { rays } from '../kit/ui/panels';

/** The longest phone. On shorter ones up to 160 are cut above and below, so all that counts stands between. */
const [W, H] = [562, 1311];
/**
 * Trees, lawn and both ranks are measured from here and move with it; the boss, the near zombies
 * and the hero have heights of their own. The sky reaches 20 further down, under the lawn, so no
 * gap shows.
 */
const HORIZON = 690;
/** Far figures sink into the colour of the evening. */
const HAZE: Color = '#a8508c';

/** Each zombie reaches out a little differently. */
const reach = (i: number) => ({
  torso: [-4, 5, 0][i % 3]!,
  head: [8, -8, 3][i % 3]!,
  armB: 40 + ((i * 37) % 50),
  foreB: 20,
  armF: -30 - ((i * 53) % 50),
  foreF: -20,
  jaw: [4, 0, 3 + (i % 3) * 2] as const,
});

/**
 * `i` must be a whole number from 0 up, as it picks from lists of three: 1 gives torso 5, head -8,
 * armB 77 and armF -33.
 */
const monster = (look: Look, x: number, y: number, scale: number, i: number): Svg =>
  stand(zombie({ ...look, turn: 0.12 }), x, y, scale, reach(i));

/**
 * Seeds of two ranks should lie further apart than their counts, or strangers repeat: here 40 to
 * 48 and 60 to 66.
 */
const rank = (y: number, count: number, scale: number, haze: number, seed: number): Svg =>
  Array.from({ length: count }, (_, i) => {
    const figure = still(monster(stranger(seed + i), 0, 0, 1, i + seed), scale * 2);
    // Spread over 60 more than the width: nine figures stand about 69 apart, from x 5 to 557.
    return at([((i + 0.5) * (W + 60)) / count - 30, y + ((i * 29) % 14), scale], tint(figure, HAZE, haze));
  }).join('');

const far = (body: Svg, x: number, y: number, scale: number, haze: number): Svg =>
  at([x, y, scale], tint(still(body, scale * 2), HAZE, haze));

/**
 * Of the three shots the outer ones start 13 further left and 31 higher or lower, which makes a
 * fan.
 */
const poster = (): Svg =>
  sky(W, HORIZON + 20, '#3a2488', '#7a3a9a', '#d0607a', '#ffb06a', '#ffd27a') +
  at([W / 2, 520], rays(640, '#ffe0a0', 16, 0.5)) +
  flat(ellipse(W / 2, 560, 132), '#fff0b8', 'opacity=".85"') +
  far(props.tree(), 58, HORIZON + 8, 1, 0.55) +
  far(props.deadTree(), 508, HORIZON + 8, 1.1, 0.55) +
  at([0, HORIZON], lawn(W, H - HORIZON, '#8aa85a')) +
  soft(W / 2, HORIZON, 460, 190, HAZE, 0.9) +
  rank(HORIZON + 42, 9, 0.46, 0.6, 40) +
  far(
    stand(zombie({ ...cast.boss, turn: 0.15 }), 0, 0, 1, {
      armB: 30,
      foreB: 24,
      armF: -20,
      foreF: -10,
      jaw: [4, 0, 8],
    }),
    W / 2,
    826,
    1,
    0.22,
  ) +
  rank(HORIZON + 104, 7, 0.6, 0.34, 60) +
  monster(cast.diver, 84, 862, 0.78, 1) +
  monster(cast.chef, 482, 858, 0.8, 2) +
  monster(cast.farmer, 202, 874, 0.8, 3) +
  monster(cast.punk, 366, 870, 0.78, 4) +
  soft(160, 925, 250, 180, '#ffb03a', 0.75) +
  stand(hero({ ...heroes.mika, gun: at([0, 0, 0.82], showpieces.dragon()) }), 326, 1002, 1.12, POSES.aim) +
  at([190, 920, 1.65], flash()) +
  [-13, 0, 13].map((turn) => at([124 - Math.abs(turn), 920 + turn * 2.4, 1.4, turn], shot(58, '#ff7a2a'))).join('') +
  stand(pet(pets.fox), 468, 1010, 0.98, { legFL: 20, legBR: -18, tail: 10 }) +
  soft(W / 2, H, 560, 330, '#2a1250', 0.95) +
  at([W / 2 + 4, 326, 0.9], gunLogo()) +
  spark(66, 236, 20) +
  spark(504, 430, 17);

/** The picture that stands for the game while it loads. */
export default {
  apart: true,
  scale: 1.4,
  quality: 60,
  pictures: { 'loading/loading_bg': { svg: poster(), w: W, h: H } },
} satisfies Sheet;
