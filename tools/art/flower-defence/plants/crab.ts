/*
 * Draws the crab cactus in its four levels. The level picks colours, markings, hat and arms from
 * lists of four, and creature joins the pieces into an Actor, listed from back to front. Most
 * pieces are drawn round the shell, whose middle lies near (0, -20), so a change to the hull must
 * be followed by arms, spines, stalks and hat. The left arm belongs to the muzzle part, which also
 * holds the point given last.
 */
import {
  at,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  mix,
  moved,
  type Points,
  poly,
  ramp,
  type Svg,
  scatter,
  stroke,
  vol,
} from '../../kit/draw';
import type { Actor } from '../../kit/figures/figure-file';
import { by, type Level } from '../../kit/plants/parts';
import { blade, blush, creature, gaze, halo, tuft } from './parts';

/** A claw that opens upwards. Its wrist is at its origin. */
const claw = (color: Color, teeth = false): Svg =>
  vol('-5 4 .3, -20 -8, -24 -28, -10 -44 .1, -8 -26, 0 -20, 8 -28, 16 -42 .1, 24 -24, 16 -6, 6 4 .3', color, {
    soft: 7,
    inside:
      flat(ellipse(-14, -22, 4, 7), ramp(color).pale, 'opacity=".7"') +
      (teeth ? flat(poly('-9 -34, -3 -30, -8 -26') + poly('13 -34, 6 -30, 11 -26'), '#ffffff') : ''),
  });

/** The flat joints of the crab cactus, with a bloom at their end. */
const cactus = (color: Color, bloom: Color): Svg =>
  [0, 1, 2]
    .map((i) =>
      at(
        [0, -i * 19, 1 - i * 0.06],
        vol('-5 2 .3, -14 -5 .1, -10 -11, -14 -18 .1, 0 -22 |', color, {
          soft: 4,
          inside: stroke('M0 0V-18', ramp(color).pale, 2.4, 'opacity=".7"'),
        }),
      ),
    )
    .join('') +
  at(
    [0, -58],
    cluster(
      ['-2 2 .2, -18 -8 .1, -12 -16, 0 -6 .2', '2 2 .2, 18 -8 .1, 12 -16, 0 -6 .2', '-6 0 .2, -8 -18, 0 -26 .1 |'],
      [bloom, mix(bloom, '#ffffff', 0.3)],
      { soft: 3 },
    ),
  );

/**
 * The origin lies within the shaft, where a claw can grip it. The middle prong ends at -74, 8
 * above the outer two.
 */
const trident =
  cord('M0 40V-50', '#c98a4a', 6) +
  cord('M-14 -66V-52Q-14 -44 0 -44Q14 -44 14 -52V-66M0 -44V-74', '#ffcf3f', 6, '#3a1a2e', 11);

/** Crab cactus, 蟹爪兰: "the orchid of crab's claws". It comes from the side. */
export function crab(level: Level): Actor {
  const shell = by<Color>(level, '#ff8a6a', '#5fb86a', '#8a4ad0', '#2fb8b0');
  const arm = by<Color>(level, '#ff7a5a', '#4fa85a', '#a85ae8', '#ff7a4a');
  const green = by<Color>(level, '#8fd05a', '#6fc24a', '#4fa05a', '#2fa37a');
  // Mixed from shell, so the belly, and the spots of level 1, follow when that colour changes.
  const pale = mix(shell, '#ffffff', 0.6);
  // Mirrored about x = 0, from 44 above the origin to 4 below it. Move points in pairs to keep the
  // shell even.
  const hull: Points = '0 -44, 26 -40, 44 -24, 40 -6, 18 4, -18 4, -40 -6, -44 -24, -26 -40';
  const decor = by<Svg>(
    level,
    flat(ellipse(14, -34, 5, 4) + ellipse(26, -28, 4, 3), pale),
    stroke('M10 -40Q20 -24 36 -20M-4 -42Q-4 -36 -8 -34', ramp(shell).pale, 3, 'opacity=".6"'),
    scatter('6 -38, 20 -34, 32 -24, 36 -12, 24 -20', (x, y) =>
      flat(moved('-4 3 .2, 0 -6 .1, 4 3 .2', x, y), '#e0b0ff'),
    ),
    stroke('M-36 -28Q0 -48 38 -26M-42 -16Q0 -34 42 -14', '#ffe08a', 4),
  );
  // The pale belly begins at -48, beyond the hull's edge at -44, so no strip of shell colour is
  // left at the rim.
  const back = vol(hull, shell, { soft: 10, inside: decor + flat('-48 -8, -20 -2 | 30 10, -30 10', pale) });
  // Each entry is one number, which arrives as x and serves as the turn. The upright spine reaches
  // from -40 to -62: its foot lies under the shell's top at -44, and 18 stick out. That works only
  // because the spines are painted before back.
  const spines =
    level === 3
      ? scatter('-58, -30, 0, 30, 58', (turn) =>
          at([0, -22, 1, turn], vol('-7 -18 .2, 0 -40 .1, 7 -18 .2', '#a85ae8', { soft: 3 })),
        )
      : '';
  // Y grows downwards, so a middle at -11 lets the corners hang for the upper two levels, and one
  // at -1 makes the others smile.
  const mouth =
    level > 2 ? stroke('M-26 -5Q-16 -11 -4 -6', '#24102c', 3) : stroke('M-26 -9Q-16 -1 -4 -8', '#24102c', 3);
  const legs = cord('M-26 -6L-44 -2L-48 8M-20 0L-34 6L-36 12M26 -6L46 -2L50 8M20 0L36 6L38 12', arm, 6, '#24102c', 11);
  // The first stalk ends at (-2, -54), where the eyes part is set at (-3, -54). Move both
  // together.
  const stalks = cord('M-4 -38L-2 -54M-26 -36L-28 -52', shell, 6);
  // Each hat has its foot at its own origin. The crest entry below gives it a place for each
  // level, where the shell's edge is.
  const hat = by<Svg>(
    level,
    blade(0, 0, 20, 6, -24, green) + blade(0, 0, 24, 7, 24, green),
    at([0, 0, 0.5, 10], cactus('#5fb86a', '#ff5aa8')),
    vol(poly('-17 2, -20 -18, -9 -8, 0 -24 |'), '#ffcf3f', { soft: 4, inside: flat(ellipse(0, -4, 3.4), '#ff4f6a') }),
    vol('-22 4 .2, -18 -12, 0 -22 |', '#ffcf3f', { soft: 5, inside: stroke('M-22 -2H22', '#d8791a', 3) }) +
      vol('-4 -20 .2, -8 -38, 8 -44 .1, 4 -20 .2', '#ff5a4a', { soft: 3 }),
  );
  // The first of each pair sits on the left and goes into the muzzle part, before the shell; the
  // second goes into the tail part, behind it. At level 4 the claw comes after the trident, so it
  // closes over the shaft.
  const arms = by<readonly [far: Svg, near: Svg]>(
    level,
    [at([-34, -20, 0.5, -30], claw(arm)), at([38, -18, 0.56, 34], claw(arm))],
    [at([-34, -20, 0.66, -44], cactus('#4fa85a', '#ff5aa8')), at([34, -20, 0.74, 38], cactus('#4fa85a', '#ff5aa8'))],
    [at([-36, -22, 0.8, -32], claw(arm, true)), at([42, -22, 1.2, 26], claw(arm, true))],
    [at([-38, -20, 0.74, -40], claw(arm, true)), at([44, -20, 0.8, 12], trident) + at([44, -10, 0.7, 10], claw(arm))],
  );
  return creature(
    by(level, 0.8, 0.92, 0.9, 0.94),
    [
      ['root', (level === 4 ? halo(4, -44, 80, '#9af0ff') : '') + tuft(green, by(level, 1, 1, 1, 2))],
      ['body', legs, 0, -10],
      ['tail', arms[1]],
      ['head', spines + stalks + back, 0, 0],
      ['head', mouth + blush(10, -12) + blush(-34, -12, 0.8)],
      ['eyes', gaze(0, 0, { iris: by<Color>(level, '#c8503a', '#e83a8a', '#ffb52e', '#ff7a3a'), level }), -3, -54],
      ['crest', hat, by(level, 16, 22, 25, 29), by(level, -40, -38, -38, -33)],
      ['muzzle', arms[0]],
    ],
    ['muzzle', -48, -34],
  );
}
