/*
 * Draws the battle pictures: marks on the ground, the hero's shield, bombs, effects, the stick and
 * the skill buttons. Small functions return either a bare drawing around 0 0, which `battle`
 * frames with `centred`, or a finished piece with its own width and height. Drawings that are
 * measured from a corner or stand on their foot give their frame, and at times an anchor,
 * themselves.
 */
import { flame } from '../kit/details';
import {
  at,
  type Color,
  cord,
  ellipse,
  flat,
  poly,
  ramp,
  rrect,
  type Svg,
  scatter,
  shadow,
  soft,
  stroke,
  vol,
} from '../kit/draw';
import { centred, type Pictures, type Piece } from '../kit/sheet';
import { icon } from '../kit/ui/icon';
import { INK } from '../kit/ui/ink';
import { lettering } from '../kit/ui/lettering';
import { token } from '../kit/ui/marks';

/** A round skill button. */
const skill = (picture: Svg, color: Color): Piece => ({
  svg: at(
    [52, 52],
    flat(ellipse(0, 4, 52), INK) +
      flat(ellipse(0, 4, 48), ramp(color).deep) +
      flat(ellipse(0, -1, 48), '#fff0b0') +
      vol(ellipse(0, -1, 41), color, { soft: 6, line: 0, glow: 0.5 }) +
      at([0, -1], picture),
  ),
  w: 104,
  h: 108,
});

/** Turns around the hero while nothing can hurt him. He is seen inside it, and it on snow as on grass. */
const shield = (): Svg => {
  const ring = ellipse(0, 0, 50);
  // Ten teeth, 36 degrees apart, close the circle. Their tips reach 63 from the middle, which just
  // fits the frame of 128.
  const teeth = Array.from({ length: 10 }, (_, i) => at([0, 0, 1, i * 36], flat('M-7 -53L0 -63L7 -53Z', '#f5a623')));
  // The ring goes over the teeth and hides their bases. Its second stroke is half as wide, so 2
  // units of orange remain on either side.
  return soft(0, 0, 50, 50, '#fff27a', 0.25) + teeth.join('') + stroke(ring, '#f5a623', 8) + stroke(ring, '#fff3a0', 4);
};

/**
 * Radius 81 and half the stroke make 83.5, just inside the frame of 168.
 */
const stick = (): Svg =>
  flat(ellipse(0, 0, 81), '#2a1240', 'opacity=".34"') +
  stroke(ellipse(0, 0, 81), '#fff', 5, 'opacity=".7"') +
  [0, 90, 180, 270].map((turn) => at([0, 0, 1, turn], flat('M-10 -58L0 -70L10 -58Z', '#fff', 'opacity=".8"'))).join('');

/** Marks the edge of the screen that an enemy comes from. */
const comingEnemy = (): Svg =>
  soft(0, 0, 32, 32, '#ff3b3b', 0.7) + token(50, '#ff6a5a') + at([0, -2], icon('skull', 34, { line: 2 }));

/** On the ground below enemies that count for the stage. */
const keyMark = (): Svg =>
  soft(0, 0, 48, 27, '#ff3b3b', 0.75) +
  cord(ellipse(0, 0, 38, 20), '#ffd0a0', 1.8, '#ff4d4d', 5) +
  flat(
    [0, 90, 180, 270]
      .map((turn) => {
        const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
        // Turns first and flattens afterwards, so that all four arrows lie on the ground like the
        // ring, whose 20 to 38 is about the same 0.53. At 90 degrees, point(40, -7) becomes 7,
        // 21.2.
        const point = (along: number, across: number): [number, number] => [
          cos * along - sin * across,
          (sin * along + cos * across) * 0.53,
        ];
        // The tip is at 26 and the base at 40, so each arrow points inwards.
        return poly([point(26, 0), point(40, -7), point(40, 7)]);
      })
      .join(''),
    '#ff4d4d',
  );

/**
 * The nose is at 0 0. Placed at 26 66 in a frame of 52 by 68 with its anchor at the bottom middle,
 * the bomb is positioned by where it lands.
 */
const fallingBomb = (): Svg =>
  flat(
    poly('-15 -58, 15 -58, 10 -40, -10 -40'),
    '#f4493f',
    `stroke="${INK}" stroke-width="5" stroke-linejoin="round"`,
  ) +
  vol('0 0, 20 -12, 22 -32, 11 -46 |', '#4a4f74', { soft: 7, inside: flat(rrect(-30, -30, 60, 8), '#ffc42e') }) +
  at([0, -14, 0.28], icon('skull', 64));

/** Its rim is for light ground, snow above all. */
const puff = (): Svg =>
  scatter('-12 2 12, 11 4 12, 0 -9 14, 2 5 11', (x, y, r) => flat(ellipse(x, y, r + 2.5), '#a08f9c', 'opacity=".7"')) +
  scatter('-12 2 12, 11 4 12, 0 -9 14, 2 5 11', (x, y, r) => flat(ellipse(x, y, r), '#fff7e6')) +
  scatter('-10 6 6, 12 9 6', (x, y, r) => flat(ellipse(x, y, r), '#e3d3bd', 'opacity=".8"'));

/** A wave of cold: it grows to many times its size, so it has no sharp edge. */
const iceRing = (): Svg => {
  // Flattened to 0.62, so radius 25 is 15.5 high.
  const wave = (r: number, opacity: number): Svg =>
    stroke(ellipse(0, 0, r, r * 0.62), '#bff0ff', 3, `opacity="${opacity}"`);
  // The strongest line lies between two fainter ones. They are 3 wide and 2 apart, so they overlap
  // and fade to both sides.
  return soft(0, 0, 30, 19, '#7fdcff', 0.35) + wave(27, 0.35) + wave(25, 0.7) + wave(23, 0.35);
};

/**
 * Measured from the top left corner, so it needs no centring. `paint-order` puts the outline below
 * the fill, and only its outer 1.5 shows: the cloth ends at 21.5 of 22.
 */
const flag = (): Piece => ({
  svg:
    cord('M6 32V6', '#ffe9c2', 3, INK, 7) +
    flat(
      'M7 5L20 11L7 17Z',
      '#ffc42e',
      `stroke="${INK}" stroke-width="3" stroke-linejoin="round" paint-order="stroke"`,
    ),
  w: 22,
  h: 36,
});

/**
 * Both hearts share size and frame, so one can replace the other when a life is lost. The health
 * bar is the empty one: its rim of 2 leaves 54 by 6 inside.
 */
export const battle: Pictures = {
  'battle/shadow': centred(shadow(40, 0), 84, 22),
  'battle/health': {
    svg: flat(rrect(0, 0, 58, 10, 3), INK) + flat(rrect(2, 2, 54, 6, 1), '#6a4a6a'),
    w: 58,
    h: 10,
    anchor: [0.5, 0.5],
  },
  'battle/heart': centred(icon('heart-suit', 23, { line: 2 }), 28),
  'battle/heart-lost': centred(icon('heart-suit', 23, { line: 2, saturation: 0 }), 28),
  'battle/crit': centred(lettering(0, 0, '暴击', 27, { colors: ['#ff5a2a', '#ffa91f'], rim: 0.16, turn: 8 }), 74, 47),
  'battle/dodge': centred(lettering(0, 0, '闪避', 34, { colors: ['#46bfff', '#7fe0ff'], rim: 0.16, turn: 8 }), 92, 58),
  'battle/enemy-tip': centred(comingEnemy(), 64),
  'battle/key-mark': centred(keyMark(), 100, 56),
  'battle/glow': centred(shield(), 128),
  'battle/rage': centred(flame(0, 30, 1.5), 60, 76),
  'battle/smoke': centred(puff(), 64),
  'battle/bomb': { svg: at([26, 66], fallingBomb()), w: 52, h: 68, anchor: [0.5, 1] },
  'battle/ice-ring': centred(iceRing(), 64),
  'battle/flag': flag(),
  'battle/stick': centred(stick(), 168),
  'battle/skill-glow': centred(soft(0, 0, 41, 41, '#fff27a', 1), 82),
  'battle/skill-rage': skill(icon('high-voltage', 58), '#7a5fe0'),
  'battle/skill-frost': skill(icon('snowflake', 58), '#3fa9f0'),
  'battle/skill-bombs': skill(icon('bomb', 58), '#ffb52e'),
};
