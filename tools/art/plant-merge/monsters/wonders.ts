/*
 * Builds two finished actors, and a function that makes a spirit in chosen colours and one of two
 * sizes. What carries a figure is drawn separately: the carpet is an extra with its own bone,
 * whereas the lamp and its smoke are part of the belt. The floating figures start from the ride
 * tracks, which keep the legs still and move the hip. Within a drawing, later strings cover
 * earlier ones.
 */
import {
  at,
  bead,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  moved,
  poly,
  rrect,
  type Svg,
  scatter,
  smooth,
  soft,
  stroke,
  vol,
} from '../../kit/draw';
import { neckline } from '../../kit/figures/prints';
import * as wear from '../../kit/figures/wear';
import { INK } from '../../kit/ui/ink';
import { monster, ride } from './moves';
import { GOLD } from './regalia';

// Monsters that float, fly or think themselves away.

const atom = (turn: number, color: Color): Svg =>
  at(
    [0, -124, 1, turn],
    stroke(ellipse(0, 0, 68, 19), color, 3.6, 'opacity=".9"') + bead(62, 8, 7, color, { line: 2.4 }),
  );

export const brain = monster({
  skin: '#a8a0f0',
  mouth: 'comb',
  shape: 'pear',
  nose: 'hook',
  face: wear.glasses('#f4493f', '#d8fff0'),
  eyes: { big: 17, small: 15, lid: [0.1, 0.1], iris: '#2fa7a0' },
  top: {
    color: '#f7f4ff',
    // Coat seam, pocket and pen are placed from f, so they stay together when the turned body
    // shifts its middle. The pen starts above the pocket, at 0.6 of the height against 0.5, and so
    // sticks out of it.
    inside: (_w, h, f) =>
      stroke(`M${f} ${-h}V8`, '#b8b0d8', 3) +
      flat(rrect(f + 8, -h * 0.5, 13, 13, 2), '#d8f0ff') +
      stroke(`M${f + 12} ${-h * 0.6}V${-h * 0.46}`, '#f4493f', 3.4),
  },
  legs: { color: '#5b6390' },
  shoes: '#2fa7a0',
  w: 27,
  belly: 2,
  hatShade: false,
  // One orbit is added before the brain and one after it, so the first passes behind and the
  // second in front. Their turns of -24 and 24 make them cross.
  wear: () => ({
    hat:
      atom(-24, '#59e0ff') +
      cluster(
        [
          ellipse(-34, -108, 22, 20),
          ellipse(34, -108, 22, 20),
          ellipse(-18, -128, 22, 20),
          ellipse(20, -128, 22, 20),
          ellipse(0, -112, 22, 20),
        ],
        '#ff9ac0',
        {
          soft: 7,
          seam: 3,
          over: stroke(
            'M-30 -116q8 6 4 14M-12 -136q8 6 0 14M16 -138q-6 8 4 14M34 -118q-8 4 -4 12M0 -118q6 6 0 12',
            '#d2588c',
            3.4,
          ),
        },
      ) +
      vol('-55 -92 .3, 0 -106, 55 -92 .3, 54 -82 .3, 0 -95, -54 -82 .3', '#c3cbe2', { soft: 3, line: 2.6 }) +
      atom(24, '#8af06a'),
  }),
});

const carpet = (): Svg => {
  // Fifteen strands, 10 apart, from x -70 to 70. They start at y 16 and are painted before the
  // cloth, which hides the upper ends of those it overlaps.
  const fringe = Array.from({ length: 15 }, (_, i) => `M${-70 + i * 10} 16v11`).join('');
  return (
    soft(0, 34, 78, 15, '#2a1f4a', 0.4) +
    cord(fringe, '#ffe27a', 3, INK, 6) +
    vol('-78 -8 .2, -40 -14, 0 -6 | 74 18 .2, 40 12, 0 20, -40 12, -74 18 .2', '#c93a7a', {
      soft: 7,
      inside:
        stroke('M-70 -2Q-36 -6 0 1Q36 -6 70 -2M-68 10Q-36 4 0 12Q36 4 68 10', GOLD, 3.4) +
        scatter('-40, 0, 40', (x) => flat(poly(moved('-9 4, 0 -2, 9 4, 0 10', x)), '#59d0ff')),
    })
  );
};

/**
 * The legs stay, since the figure stands on the carpet. The carpet hangs on the hip, 60 below it,
 * so the two bob together; its tilt from 2 to -2 keeps time with the sway of the torso from 3 to
 * -3.
 */
export const flyer = monster(
  {
    skin: '#7cc0e4',
    mouth: 'tongue',
    shape: 'egg',
    nose: 'ball',
    eyes: { big: 20, small: 17, lid: [0.5, 0.4], iris: '#a35cf0' },
    top: {
      color: '#a35cf0',
      // The neckline repeats the skin colour by hand, so change both together. The gold trim is a
      // V with its point at f, 0.26 of the height above the hip.
      inside: (_w, h, f) =>
        neckline(f, h, '#7cc0e4') + stroke(`M${f - 16} ${-h}L${f} ${-h * 0.26}L${f + 16} ${-h}`, GOLD, 4),
    },
    legs: { color: '#ffd98a' },
    shoes: '#f4493f',
    w: 29,
    belly: 6,
    wear: () => ({
      hat:
        cluster(
          [
            '-60 -84, -58 -108, -20 -112, 10 -96, -10 -84',
            '60 -84, 60 -110, 20 -116, -16 -98, 10 -84',
            '-44 -106, -24 -136, 24 -138, 46 -108, 10 -102',
          ],
          '#fff6e0',
          { soft: 7 },
        ) +
        bead(0, -104, 10, '#f4493f', { line: 2.8 }) +
        vol('-5 -112, -12 -146, 6 -160 .2, 14 -140, 6 -112', '#59d0ff', { soft: 4 }),
    }),
  },
  {
    walk: ride,
    extras: [{ name: 'carpet', parent: 'hip', x: 0, y: 60, svg: carpet(), over: 'footF', track: '0 2, .5 -2' }],
  },
);

/** Where legs should be: smoke out of a lamp. */
const lampTail = (color: Color): Svg =>
  soft(0, 58, 58, 14, '#2a1f4a', 0.45) +
  vol('-36 40, -14 32, 20 32, 34 36, 62 24 .2, 50 44, 30 54, 14 62, -18 62, -34 52', GOLD, {
    soft: 6,
    inside: stroke('M-30 48H36', '#e0861a', 4),
  }) +
  cord('M-34 42Q-58 38 -50 52Q-44 58 -32 52', GOLD, 4.4, INK, 9) +
  vol('-30 -8 .4, 30 -8 .4, 28 8, 12 18, 18 28, 6 36, -8 36, -4 26, -22 14', color, { soft: 7 });

/**
 * Part names as monster() compares them. A misspelt one raises no error: it matches nothing, and
 * that part is still drawn.
 */
const FLOATING = ['legB', 'legF', 'footB', 'footF'];

/**
 * Makes a new actor on each call. isSmall picks face, build and headgear together, for example 25
 * by 50 against 33 by 62. The hip track replaces the one in ride and keeps the body lifted,
 * between 4 and 10 above its rest, so the spirit hovers instead of touching down.
 */
export const spirit = (skin: Color, cloth: Color, isSmall: boolean) =>
  monster(
    {
      skin,
      mouth: isSmall ? 'buck' : 'tusks',
      shape: isSmall ? 'round' : 'wide',
      nose: isSmall ? 'snub' : 'ball',
      eyes: { big: isSmall ? 22 : 18, small: isSmall ? 20 : 15, lid: [0.1, 0.14], iris: '#ffb51f' },
      ...(!isSmall && {
        // Spreading false adds nothing, so a small spirit has no beard key at all.
        beard: (f: number) => vol(moved('-9 8, 11 8, 7 28, 14 38 .1, -4 30', f), '#3a2a5e', { soft: 3 }),
      }),
      top: {
        color: skin,
        bare: true,
        // The two halves of an open waistcoat, joined into one outline string so that they are
        // filled and shaded in one go. Between them the bare chest shows, 18 wide at the top and
        // 26 at the bottom. The outer edges go past w to cover the sides of the torso.
        over: (w, h) =>
          vol(
            smooth([
              [-w - 2, -h + 8],
              [-9, -h + 4, 0.2],
              [-13, -8, 0.3],
              [-w - 4, -6, 0.3],
            ]) +
              smooth([
                [w + 2, -h + 8],
                [9, -h + 4, 0.2],
                [13, -8, 0.3],
                [w + 4, -6, 0.3],
              ]),
            cloth,
            { soft: 5, line: 2.8 },
          ),
      },
      legs: { color: skin },
      cuff: GOLD,
      w: isSmall ? 25 : 33,
      h: isSmall ? 50 : 62,
      belly: 6,
      armR: isSmall ? 10 : 13,
      hatShade: false,
      // The tail belongs to the belt, which remains when the legs are left out. It takes the skin
      // colour so that body and smoke look like one, and the sash is painted after it to hide the
      // join around y -8.
      wear: () => ({
        hat: isSmall
          ? vol('-54 -86 .3, -42 -116, 0 -128 | 0 -102', cloth, { soft: 7 }) + bead(0, -128, 9, GOLD)
          : vol('-12 -112, -16 -132, -6 -146, -22 -164 .2, 14 -160, 22 -142, 14 -130, 14 -112', '#3a2a5e', {
              soft: 5,
            }) + vol(rrect(-16, -124, 32, 13, 5), GOLD, { soft: 3 }),
        belt: lampTail(skin) + vol('-34 -14 .2, 0 -6, 34 -14 .2, 34 0 .2, 0 8, -34 0 .2', cloth, { soft: 4 }),
      }),
    },
    { walk: { ...ride, hip: '0 -3 0 -4, .25 0 0 -10, .5 3 0 -4, .75 0 0 -10' }, without: FLOATING },
  );
