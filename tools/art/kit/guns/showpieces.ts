/*
 * Draws three elaborate guns as complete pictures, each from a function without arguments. They
 * borrow grip, trigger, barrel and body from the modules and so keep the same frame: hand at (0,
 * 0), bore at y -24, muzzle to the left. Unlike a family they have no steps and return bare markup
 * without the place of the muzzle, so a caller that needs it must know it from the drawing. Pieces
 * are joined from back to front, and later ones hide the joints of earlier ones.
 */
import { flame, gem, scales, shine } from '../details';
import { bead, cluster, cord, ellipse, flat, poly, rrect, type Svg, soft, stroke, vol } from '../draw';
import { barrel, body, bolt, grip, trigger } from './modules';

/** Guns that are characters, drawn by hand one by one, from the first to the last a player may get. */
export const showpieces = {
  // The jar is drawn before its yellow collar and the body, which cover its neck. The body also
  // reaches left to -62 and hides the root of the barrel, which starts at -50.
  sweets: (): Svg =>
    body('24 -36 .3, 62 -40 .3, 68 -20, 58 -8 .4, 26 -16 .3', '#9c5a34') +
    grip('#5a3b52') +
    trigger() +
    barrel(-50, 34, 7, '#8a93b5', { rings: [0.5] }) +
    vol('-42 -12 .3, -20 -12 .3, -18 24 .5, -31 30, -44 24 .5', '#d8f3ff', {
      soft: 5,
      inside:
        bead(-36, 20, 5.4, '#ff4d6a', { line: 1.4 }) +
        bead(-26, 21, 5.4, '#ffc42e', { line: 1.4 }) +
        bead(-31, 12, 5.4, '#59c94f', { line: 1.4 }) +
        bead(-24, 6, 5.4, '#b86bff', { line: 1.4 }) +
        bead(-37, 4, 5.4, '#ff8a2b', { line: 1.4 }) +
        bead(-30, -2, 5.4, '#ff4d6a', { line: 1.4 }) +
        bead(-22, -4, 5.4, '#42b6ff', { line: 1.4 }),
      over: stroke('M-39 -4V16', '#ffffff', 3, 'opacity=".8"'),
    }) +
    vol(rrect(-46, -16, 31, 9, 3), '#ffd257', { soft: 3 }) +
    body('-62 -40 .4, 22 -42 .3, 30 -30, 24 -12 .3, -54 -12 .4', '#ef4056', stroke('M-70 -17H30', '#a81f4b', 7)) +
    vol(rrect(-30, -52, 26, 12, 5), '#5a6390', { soft: 4 }) +
    bolt(10, -28) +
    shine(-52, -35, 46),
  // The four coils sit at x -62, -74, -86 and -98 and shrink from 17 to 13.4 in height radius
  // towards the muzzle at -110. They follow the barrel, to lie around it, and precede the body,
  // whose edge at -58 meets the first one.
  thunder: (): Svg =>
    body('24 -40 .3, 58 -56 .2, 78 -50 .2, 64 -28, 74 -6 .2, 52 -2 .3, 26 -12 .3', '#8a48d6') +
    grip('#43246e') +
    trigger() +
    barrel(-50, 60, 10, '#6a35b8', { flare: 7, bore: '#ffe95c' }) +
    [0, 1, 2, 3]
      .map((i) => vol(ellipse(-62 - i * 12, -24, 5, 17 - i * 1.2), '#ffc83a', { soft: 3.4, line: 2.6 }))
      .join('') +
    body(
      '-58 -46 .4, 16 -52 .4, 36 -36, 26 -8 .4, -52 -2 .4',
      '#a55cf0',
      flat('-60 -14, -20 -18, 40 -8, 40 12, -60 12', '#ffc83a'),
    ) +
    soft(-16, -30, 34, 26, '#fff27a', 0.9) +
    vol(ellipse(-16, -30, 17), '#fff27a', {
      soft: 6,
      ink: '#5a2a12',
      inside: stroke('M-30 -34L-20 -30L-24 -24L-8 -30L-14 -36L-2 -40', '#ffffff', 4),
    }) +
    stroke(ellipse(-16, -30, 18), '#ffb31f', 4) +
    vol(rrect(-47, -70, 7, 28, 3), '#ffc83a', { soft: 3, line: 2.6 }) +
    vol(rrect(5, -68, 7, 26, 3), '#ffc83a', { soft: 3, line: 2.6 }) +
    bead(-44, -72, 7, '#ff77d8') +
    bead(8, -70, 7, '#ff77d8') +
    cord('M-42 -74L-30 -84L-24 -72L-10 -84L-4 -72L6 -74', '#ffffff', 1.8, '#fff27a', 4.5),
  // The mouth is built in layers: lower jaw, glow, dark throat, flame, teeth, and then the upper
  // head, which hides the roots of the upper teeth. Those roots rise by one unit per tooth while
  // the tips stay at y -20. Eye and brow must follow the head or it would paint over them. The
  // head in wonders.ts has outlines of its own, so a change here doesn't reach it.
  dragon: (): Svg =>
    flame(66, -28, 1.15, 74) +
    flame(60, -14, 0.8, 104) +
    cluster(['10 -44 .3, 30 -84, 70 -100 .1, 62 -78, 80 -72 .1, 62 -58, 70 -46 .1, 40 -36'], '#ffb31f', { soft: 7 }) +
    stroke('M22 -48Q36 -74 60 -88M28 -46Q44 -62 66 -69M32 -43Q46 -50 58 -49', '#d2601a', 3.2) +
    grip('#7a1f35') +
    trigger() +
    body('-30 -6 .3, -84 2 .5, -104 -6 .3, -96 -16, -40 -24', '#e8a21c') +
    soft(-92, -22, 34, 18, '#fff27a', 1) +
    flat('-50 -32, -104 -28 .2, -98 -14, -50 -12', '#7a1230') +
    flame(-84, -21, 0.62, -92) +
    [-98, -84, -70]
      .map((x, i) => vol(poly(`${x} ${-32 - i}, ${x + 9} ${-33 - i}, ${x + 4} -20`), '#fff6dc', { soft: 2, line: 1.8 }))
      .join('') +
    [-92, -78].map((x) => vol(poly(`${x} -5, ${x + 8} -7, ${x + 3} -17`), '#fff6dc', { soft: 2, line: 1.8 })).join('') +
    body(
      '-112 -34 .4, -108 -46, -92 -48, -74 -58, -40 -62, 12 -56, 40 -38, 30 -8 .4, -26 0 .4, -46 -20, -74 -28, -100 -28 .4',
      '#e23a3a',
      scales(-34, -52, 5, 3, '#a81e3f', 15, 13),
      10,
    ) +
    cluster(
      ['-58 -58 .3, -40 -84, -14 -92 .1, -24 -72, -34 -56', '-36 -58 .3, -14 -76, 10 -78 .1, -4 -64, -14 -54'],
      '#ffc83a',
      { soft: 5 },
    ) +
    vol('-86 -49, -70 -56, -58 -46, -68 -38, -80 -40', '#fff6a8', { soft: 4, line: 2.8 }) +
    flat(ellipse(-72, -46, 3, 6.5), '#5a1030') +
    stroke('M-92 -54L-58 -56', '#7a1230', 5) +
    flat(ellipse(-104, -40, 3, 2.4), '#5a1030') +
    gem(2, -28, 12, '#46e0ff') +
    stroke(ellipse(2, -28, 17), '#ffc83a', 4.5),
};
