import { crystal, flame, gem, scales, shine } from '../details';
import { bead, cluster, ellipse, flat, poly, rrect, type Svg, smooth, soft, stroke, vol } from '../draw';
import { barrel, body, bolt, grip, trigger } from './modules';

/** Guns that are characters, drawn by hand one by one, from the first to the last a player may get. */
export const showpieces = {
  tin: (): Svg =>
    grip('#b06a3a') +
    trigger('#c9d3e6') +
    barrel(-24, 30, 8, '#a9b7d1') +
    body('-36 -38 .3, 12 -40 .4, 22 -30, 18 -12 .3, -34 -12 .3', '#8fa3c9', '', 6) +
    vol(smooth('-54 -31 .3, -66 -33 .3, -66 -15 .3, -54 -17 .3'), '#d9a066', { soft: 4 }) +
    bolt(6, -27) +
    shine(-28, -33, 26),
  splash: (): Svg =>
    vol(smooth('-18 -42, -14 -66, 10 -70, 30 -58, 28 -40'), '#5fd0f5', {
      soft: 7,
      inside:
        flat(poly('-30 -52, -8 -56, 14 -50, 40 -54, 40 -30, -30 -30'), '#1d9be0') +
        flat(ellipse(2, -46, 3), '#ffffff', 'opacity=".7"') +
        flat(ellipse(14, -42, 2), '#ffffff', 'opacity=".7"'),
    }) +
    vol(rrect(2, -78, 14, 9, 3), '#ff8a2b', { soft: 3 }) +
    grip('#ff8a2b') +
    trigger('#ffe08a') +
    barrel(-40, 34, 8, '#ff8a2b', { flare: 4 }) +
    body(
      '-46 -40 .5, 20 -43 .5, 34 -32, 26 -12 .4, -40 -10 .5, -52 -24',
      '#a2dc3f',
      stroke('M-60 -20H40', '#ffe23d', 7),
    ) +
    shine(-34, -35, 34),
  sweets: (): Svg =>
    body('24 -36 .3, 62 -40 .3, 68 -20, 58 -8 .4, 26 -16 .3', '#9c5a34') +
    grip('#5a3b52') +
    trigger() +
    barrel(-50, 34, 7, '#8a93b5', { rings: [0.5] }) +
    vol(smooth('-42 -12 .3, -20 -12 .3, -18 24 .5, -31 30, -44 24 .5'), '#d8f3ff', {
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
  corn: (): Svg =>
    body('22 -36 .3, 64 -46 .3, 72 -24, 60 -4 .4, 26 -14 .3', '#7bb33b') +
    grip('#8b5a2f') +
    trigger() +
    vol(smooth('-34 -40, -70 -45, -104 -37, -112 -24, -104 -11, -70 -3, -34 -8'), '#ffc928', {
      soft: 8,
      inside: Array.from({ length: 33 }, (_, i) => {
        const c = Math.floor(i / 3);
        const r = i % 3;
        return stroke(rrect(-114 + c * 8, -43 + r * 14 + (c % 2) * 3, 8, 13, 4), '#d9861a', 1.8);
      }).join(''),
    }) +
    flat(ellipse(-109, -24, 5, 8), '#3a1230') +
    cluster(
      [
        smooth('-18 -50 .2, -52 -56, -86 -44 .1, -56 -38, -18 -28'),
        smooth('-18 -18 .2, -50 -14, -90 0 .1, -50 6, -14 0'),
        smooth('18 -44 .4, -14 -50, -60 -24 .1, -16 -4, 18 -10 .4'),
      ],
      '#6fbf3f',
      { soft: 6 },
    ) +
    stroke('M12 -27Q-14 -30 -44 -25', '#3d8a35', 3) +
    bolt(10, -36) +
    bolt(10, -18),
  spinner: (): Svg =>
    body('24 -38 .3, 60 -44 .3, 66 -26, 56 -6 .4, 28 -12 .3', '#4a5488') +
    grip('#33385e') +
    trigger('#ff9f43') +
    [-36, -12].map((y) => barrel(-50, 58, 6, '#7d88b8', { y })).join('') +
    barrel(-50, 62, 7, '#a9b5df', { y: -24, rings: [] }) +
    vol(rrect(-84, -45, 10, 42, 4), '#ff9f43', { soft: 3 }) +
    vol(rrect(-104, -45, 9, 42, 4), '#ff9f43', { soft: 3 }) +
    vol(ellipse(-24, 10, 23), '#ffb638', { soft: 7, inside: stroke(ellipse(-24, 10, 13), '#c7691f', 4) }) +
    bolt(-24, 10, 4.5) +
    [0, 1, 2, 3, 4, 5]
      .map((i) => bolt(-24 + Math.cos(i * 1.047) * 17, 10 + Math.sin(i * 1.047) * 17, 2.2, '#fff0b8'))
      .join('') +
    body(
      '-62 -48 .4, 18 -50 .4, 32 -34, 26 -8 .3, -56 -2 .4',
      '#5a6bd8',
      flat(poly('-66 -22, -40 -22, -28 -12, 40 -12, 40 10, -66 10'), '#3d48a8'),
    ) +
    vol(smooth('-36 -50 .3, -30 -62 .4, 2 -62 .4, 10 -50 .3'), '#ff9f43', { soft: 4 }) +
    shine(-52, -42, 40) +
    bolt(14, -28),
  frost: (): Svg =>
    crystal(44, -30, 44, 9, 72) +
    crystal(46, -24, 36, 8, 104) +
    grip('#3a4a8f') +
    trigger('#bff4ff') +
    barrel(-44, 58, 9, '#5f86e0', { rings: [0.35, 0.66], ring: '#d9f7ff', flare: 5, bore: '#9df3ff' }) +
    crystal(-58, -32, 26, 7, -34) +
    crystal(-30, -42, 40, 9, -16) +
    crystal(-12, -42, 50, 11, 8) +
    crystal(8, -42, 34, 9, 30) +
    body(
      '-56 -42 .3, 22 -46 .3, 44 -32, 30 -10 .4, -30 -4 .4, -54 -12 .3',
      '#4263cf',
      flat(poly('-60 -20, -20 -20, -6 -8, 60 -8, 60 10, -60 10'), '#e3f6ff'),
    ) +
    soft(-12, -28, 22, 18, '#8ff2ff', 0.95) +
    vol(ellipse(-12, -27, 9), '#8ff2ff', { soft: 4, line: 2.6, over: flat(ellipse(-15, -30, 2.6), '#ffffff') }) +
    shine(-48, -37, 22),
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
      flat(smooth('-60 -14, -20 -18, 40 -8, 40 12, -60 12'), '#ffc83a'),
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
    stroke('M-42 -74L-30 -84L-24 -72L-10 -84L-4 -72L6 -74', '#fff27a', 4.5) +
    stroke('M-42 -74L-30 -84L-24 -72L-10 -84L-4 -72L6 -74', '#ffffff', 1.8),
  dragon: (): Svg =>
    flame(66, -28, 1.15, 74) +
    flame(60, -14, 0.8, 104) +
    cluster([smooth('10 -44 .3, 30 -84, 70 -100 .1, 62 -78, 80 -72 .1, 62 -58, 70 -46 .1, 40 -36')], '#ffb31f', {
      soft: 7,
    }) +
    stroke('M22 -48Q36 -74 60 -88M28 -46Q44 -62 66 -69M32 -43Q46 -50 58 -49', '#d2601a', 3.2) +
    grip('#7a1f35') +
    trigger() +
    body('-30 -6 .3, -84 2 .5, -104 -6 .3, -96 -16, -40 -24', '#e8a21c') +
    soft(-92, -22, 34, 18, '#fff27a', 1) +
    flat(smooth('-50 -32, -104 -28 .2, -98 -14, -50 -12'), '#7a1230') +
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
      [
        smooth('-58 -58 .3, -40 -84, -14 -92 .1, -24 -72, -34 -56'),
        smooth('-36 -58 .3, -14 -76, 10 -78 .1, -4 -64, -14 -54'),
      ],
      '#ffc83a',
      {
        soft: 5,
      },
    ) +
    vol(smooth('-86 -49, -70 -56, -58 -46, -68 -38, -80 -40'), '#fff6a8', { soft: 4, line: 2.8 }) +
    flat(ellipse(-72, -46, 3, 6.5), '#5a1030') +
    stroke('M-92 -54L-58 -56', '#7a1230', 5) +
    flat(ellipse(-104, -40, 3, 2.4), '#5a1030') +
    gem(2, -28, 12, '#46e0ff') +
    stroke(ellipse(2, -28, 17), '#ffc83a', 4.5),
};
