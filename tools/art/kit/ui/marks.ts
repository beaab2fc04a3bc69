import {
  at,
  bead,
  type Color,
  cord,
  ellipse,
  flat,
  type Point,
  ramp,
  rrect,
  type Svg,
  smooth,
  soft,
  stroke,
  vol,
} from '../draw';
import type { Piece } from '../sheet';
import { HUES, type Hue, INK, inked } from './ink';
import { small } from './letters';

// Small things around their middle (0, 0), unless they say otherwise.

/** Something waits here. */
export const redDot = (s = 30): Svg =>
  vol(ellipse(0, 0, s / 2 - 4), '#ff3b3b', { soft: 4, line: 3.4, ink: '#ffffff' }) +
  stroke(`M0 ${-s * 0.2}V${s * 0.04}`, '#fff', s * 0.15) +
  flat(ellipse(0, s * 0.21, s * 0.085), '#fff');

/** A shield for a level. */
export const badge = (s = 46, color: Color = HUES.gold): Svg =>
  at(
    [0, 0, s / 46],
    inked('0 -20 .5, 16 -14 .5, 18 4 .6, 0 20 .3 |', color, 6) +
      stroke(smooth('0 -15 .5, 11.5 -10 .5, 13 3 .6, 0 14 .3 |'), ramp(color).pale, 2),
  );

/** A round cream plate under a picture. */
export const token = (s = 68, color: Color = '#fff2d4'): Svg =>
  flat(ellipse(0, 3, s / 2), INK) +
  vol(ellipse(0, 0, s / 2 - 3), color, { soft: 5, ink: INK, shade: 0.45 }) +
  stroke(ellipse(0, 0, s / 2 - 6), '#fffdf4', 2, 'opacity=".9"');

/** A small word on a picture: what a tap does there, or what is new. */
export function tag(text: string, hue: Hue = 'blue', size = 22): Piece {
  const w = [...text].length * size + 28;
  const h = size * 1.5 + 6;
  const pill = rrect(3, 3, w - 6, h - 6, h / 2);
  return {
    svg:
      flat(pill, INK, `stroke="${INK}" stroke-width="6"`) +
      flat(pill, HUES[hue]) +
      flat(rrect(9, 6, w - 18, h * 0.3, h * 0.2), '#fff', 'opacity=".3"') +
      small(w / 2, h / 2, text, size, { ink: INK, fill: '#ffffff' }),
    w,
    h,
  };
}

export const check = (s = 40): Svg =>
  flat(ellipse(0, s * 0.05, s / 2), INK) +
  inked(ellipse(0, 0, s / 2 - 3), '#4fc22a', 4, 2.6) +
  stroke(`M${-s * 0.2} ${s * 0.01}L${-s * 0.05} ${s * 0.16}L${s * 0.21} ${-s * 0.15}`, '#fff', s * 0.13);

export function star(s = 40, isWon = true): Svg {
  const tips = Array.from({ length: 10 }, (_, i): Point => {
    const r = s * (i % 2 ? 0.27 : 0.5);
    return [Math.sin((i * Math.PI) / 5) * r, -Math.cos((i * Math.PI) / 5) * r, i % 2 ? 0.3 : 0.25];
  });
  return inked(tips, isWon ? '#ffc629' : '#8a7aa8', s * 0.1, Math.max(2, s * 0.07));
}

/** A stage on a road: behind the player, next, or still to come. */
export const roadMark = (color: Color): Svg => flat(ellipse(0, 2, 20), INK) + inked(ellipse(0, 0, 17), color, 4, 2.6);

/** A round groove. */
export const ringBack = (r: number): Svg =>
  flat(ellipse(0, 0, r), '#2a1240', 'opacity=".75"') + cord(ellipse(0, 0, r), '#5b4690', r * 0.2, INK, r * 0.2 + 9);

/** Runs in it: a whole ring would not be seen to turn. */
export const ringArc = (r: number): Svg => {
  const [arc, tone] = [`M0 ${-r}A${r} ${r} 0 1 1 ${-r} 0`, ramp('#ffb51f')];
  return cord(arc, tone.base, r * 0.14, tone.dark, r * 0.2) + stroke(arc, tone.pale, r * 0.04, 'opacity=".8"');
};

/** A switch. */
export function toggle(isOn: boolean, w = 128, h = 64): Piece {
  const color: Color = isOn ? HUES.green : '#b3a69c';
  const pill = rrect(3, 3, w - 6, h - 6, h / 2);
  const knob = inked(ellipse(isOn ? w - h / 2 : h / 2, h / 2 - 1, h / 2 - 5), '#fff8ea', 5);
  const groove = stroke(rrect(7, 7, w - 14, h - 14, h / 2), ramp(color).deep, 6, 'opacity=".35"');
  return { svg: flat(pill, color, `stroke="${INK}" stroke-width="5"`) + groove + knob, w, h };
}

/** A fat arrow that points up; its tip is at (0, 0). */
export const arrow = (s = 90): Svg =>
  at([0, 0, s / 90], inked('0 0 .2, 41 41 .2, 18 40 .2, 17 90 .2 |', '#ffc42e', 7, 5));

/** A hand that shows where to press; its fingertip is at (0, 0). */
export const hand = (): Svg =>
  at(
    [0, 0, 1, -8],
    soft(26, 52, 40, 36, '#2a1f4a', 0.4) +
      vol(
        '-2 -6, 8 -4, 20 24 .6, 34 18, 42 26 .6, 54 24, 60 34 .6, 70 38, 74 56, 70 82 .5, 38 96 .5, 16 78, -4 56, 2 46, 12 50 .4, -8 8',
        '#fff4e2',
        { soft: 7, ink: INK, line: 4.5, inside: stroke('M30 28L36 44M44 28L49 43M58 36L61 48', '#c9a48a', 3) },
      ) +
      inked('40 98 .3, 74 84 .3, 82 100 .3, 48 116 .3', HUES.blue, 5, 4.5),
  );

/** A small lucky wheel. */
export function pinwheel(s = 52): Svg {
  const r = s * 0.42;
  const tip = (i: number): string =>
    `${(Math.sin((i * Math.PI) / 4) * r).toFixed(1)} ${(-Math.cos((i * Math.PI) / 4) * r).toFixed(1)}`;
  const colors: Color[] = ['#ffcf4a', '#ff7f6a', '#7fd0ff', '#b58cff'];
  const sectors = Array.from({ length: 8 }, (_, i) =>
    flat(`M0 0L${tip(i)}A${r} ${r} 0 0 1 ${tip(i + 1)}Z`, colors[i % 4]!),
  );
  return (
    inked(ellipse(0, 0, s * 0.47), '#e8493f', 4, 2.4) +
    sectors.join('') +
    bead(0, 0, s * 0.12, '#ffc42e', { soft: 2, ink: INK }) +
    inked(
      [
        [-s * 0.11, -s * 0.56, 0.4],
        [s * 0.11, -s * 0.56, 0.4],
        [0, -s * 0.26, 0.1],
      ],
      '#ffe08a',
      2,
      2.4,
    )
  );
}

/** A bin to drop things on; it stands on (0, 0). */
export const bin = (): Svg =>
  soft(4, 0, 40, 11, '#2a1f4a', 0.55) +
  vol('-27 -50 .2, 27 -50 .2, 22 2 .3, -22 2 .3', '#3fa9e8', {
    soft: 6,
    ink: INK,
    inside: stroke('M-11 -42L-9 -4M0 -42V-4M11 -42L9 -4', '#1f6fb8', 4),
  }) +
  inked(rrect(-32, -60, 64, 13, 6), '#58bdf5', 4) +
  cord('M-9 -63Q-9 -70 0 -70Q9 -70 9 -63', '#8ed6ff', 4, INK, 9);
