/*
 * Builds two finished actors while the module loads, each by handing a look to monster(). Torso
 * decorations are functions of width and height, while the hats use fixed coordinates around the
 * head. The cat takes the common clips. The treasurer replaces the walk and adds a pot, but still
 * strikes and falls like the others.
 */
import { at, bead, ellipse, flat, type Svg, scatter, soft, spark, stroke, vol } from '../../kit/draw';
import * as wear from '../../kit/figures/wear';
import { monster, ride } from './moves';
import { collar, GOLD } from './regalia';

// They carry gold, and drop it.

/** A cat that waves gold to itself, worn as a suit. */
export const luckyCat = monster({
  skin: '#8fc4e8',
  mouth: 'comb',
  shape: 'round',
  nose: 'ball',
  eyes: { big: 18, small: 16, lid: [0.2, 0.2], iris: '#ffb51f' },
  top: {
    color: '#fff8ea',
    // The red band and its bell hang from -h, so they follow the shoulders; at w 33 the band's top
    // runs from -31 to 31. The coin stays at y -14 whatever the height, so a different h changes
    // the gap between bell and coin.
    over: (w, h) =>
      vol(
        [
          [-w + 2, -h + 6],
          [0, -h + 14],
          [w - 2, -h + 6],
          [w - 4, -h + 15],
          [0, -h + 24],
          [-w + 4, -h + 15],
        ],
        '#f4493f',
        { soft: 3, line: 2.6 },
      ) +
      bead(0, -h + 24, 9, GOLD, { over: stroke(`M-5 ${-h + 24}h10M0 ${-h + 24}v6`, '#a8641a', 2.4) }) +
      vol(ellipse(0, -14, 15, 17), GOLD, {
        soft: 4,
        line: 2.6,
        over: stroke('M-5 -20H5M-5 -14H5M0 -24V-6', '#a8641a', 2.6),
      }),
  },
  legs: { color: '#fff8ea' },
  shoes: '#ffb0a0',
  cuff: '#f4493f',
  w: 33,
  belly: 10,
  hatShade: false,
  // Both ears use one unmirrored outline; just the place and the turn differ, -16 on the left and
  // 30 on the right. They come before the cap, which hides their lower ends.
  wear: () => ({
    hat:
      scatter('-1, 1', (side) =>
        at(
          [side * 38, -112, 1, side < 0 ? -16 : 30],
          vol('-20 12 .3, -10 -34 .2, 22 4 .3', '#fff8ea', { soft: 5 }) + flat('-9 4, -6 -20 .2, 11 2', '#ff9ab0'),
        ),
      ) +
      vol('-58 -74 .2, -54 -110, -24 -130 | 34 -90, 0 -96, -34 -90', '#fff8ea', {
        soft: 9,
        inside: flat('10 -136, 60 -126, 56 -90, 26 -100', '#ff9a3a'),
      }) +
      spark(-34, -116, 9, '#fff6c0'),
  }),
});

/**
 * Drawn around its own origin, so x and y say where it lies and size scales it there.
 */
const ingot = (x: number, y: number, size = 1): Svg =>
  at([x, y, size], vol('-22 -8 .2, -10 -2, 0 -12 | 14 10, -14 10', '#ffd23f', { soft: 4, line: 2.8 }));

/**
 * The spread of ride comes first so that the tracks after it win. The legs lift by 10 in turn
 * without swinging, the back one at 0 and the front one at .5. Each arm has a single key, which
 * holds it still around the pot. The pot hangs on the torso and leans with it.
 */
export const treasurer = monster(
  {
    skin: '#e0a0b8',
    mouth: 'gape',
    shape: 'pear',
    nose: 'ball',
    face: wear.moustache('#3a2a4e'),
    eyes: { big: 16, small: 15, lid: [0.16, 0.16], tilt: [0.2, -0.2], iris: '#5ab52f' },
    top: { color: '#f4493f', inside: (_w, h) => stroke(`M-50 ${-h * 0.7}H50`, GOLD, 5), over: collar(30) },
    legs: { color: '#d9303a', inside: stroke('M-20 22H20', GOLD, 5) },
    shoes: '#3a2a4e',
    cuff: GOLD,
    w: 35,
    belly: 13,
    hatShade: false,
    // The wing is drawn for the right side; a horizontal scale of -1 mirrors it, so its tip at 100
    // lands at -100. Cap, gold band and ingot follow in that order, and the cap covers the inner
    // ends of the wings.
    wear: () => ({
      hat:
        scatter('-1, 1', (side) =>
          at(
            [0, -104, side, 0, 1],
            vol('44 -2 .3, 72 -16, 98 -12, 100 2, 74 4, 46 10 .3', '#3a2a4e', {
              soft: 4,
              inside: stroke('M50 2Q76 -10 96 -4', GOLD, 3.4),
            }),
          ),
        ) +
        vol('-55 -84 .3, -52 -112, -34 -120, -30 -142, 0 -150 | 0 -100', '#f4493f', { soft: 9 }) +
        vol('-57 -90 .3, 0 -106, 57 -90 .3, 56 -78 .3, 0 -94, -56 -78 .3', GOLD, { soft: 3, line: 2.6 }) +
        ingot(0, -118, 0.9),
    }),
  },
  {
    walk: {
      ...ride,
      legB: '0 0 0 -10, .25 0 0 0, .75 0 0 0',
      legF: '0 0 0 0, .25 0 0 0, .5 0 0 -10, .75 0 0 0',
      armB: '0 -16',
      foreB: '0 -64',
      armF: '0 16',
      foreF: '0 64',
    },
    extras: [
      {
        name: 'pot',
        parent: 'torso',
        x: 0,
        y: -12,
        svg:
          soft(0, -18, 52, 34, '#fff2a0', 0.8) +
          ingot(-18, -14, 0.8) +
          ingot(18, -14, 0.8) +
          ingot(0, -22, 0.9) +
          vol('-36 -10 .3, 36 -10 .3, 40 10, 22 30, -22 30, -40 10', '#e0963a', {
            soft: 7,
            inside: stroke('M-42 8H42', '#fff0b0', 4),
          }),
        over: 'head',
        track: '0 2, .5 -2',
      },
    ],
  },
);
