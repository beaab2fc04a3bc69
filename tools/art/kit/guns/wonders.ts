/*
 * Draws the five families of the higher levels, in the same form as the toys: a step goes in, a
 * list of pieces and the muzzle come out. Eel, frost and thunder grow 3 units longer per step and
 * place their front parts from the muzzle. Dragon and gold share one head with fixed coordinates,
 * so their muzzle stays at -106 and the steps show in what is added around it. Pieces run from
 * back to front, and armoury.ts drops the false ones.
 */
import { crystal, flame, gem, scales, shine } from '../details';
import {
  at,
  bead,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  poly,
  rrect,
  type Svg,
  scatter,
  soft,
  spark,
  stroke,
  vol,
} from '../draw';
import { barrel, body, bolt, type Family, grip, trigger } from './modules';

// The last five families: each gun is a creature or a force of nature, and knows it.

const arc = (path: string): Svg => cord(path, '#ffffff', 2, '#fff27a', 5);

/** It shoots out of its own mouth. */
export const eel: Family = (step) => {
  // Goes from -92 to -104. There is no separate barrel here: the body itself stretches, as the
  // front points of its outline are counted from this value.
  const muzzle = -92 - step * 3;
  // Mouth, eye, pupil and brow are all offsets from the muzzle and travel with the stretching
  // head, while the spots and the coils stay put on the body. A new part of the face needs such an
  // offset too, or it slips back along the head as the steps go up. The pupil sits 3 units further
  // forward than the white, so the eel looks where it shoots.
  return {
    muzzle,
    svg: [
      step > 1 &&
        cluster(['16 -38 .3, 38 -56, 60 -58 .1, 50 -32, 62 -8 .1, 40 -6, 18 -12 .3'], '#ff6a9a', { soft: 6 }) +
          stroke('M26 -32L50 -50M28 -25L48 -26M26 -18L50 -10', '#c9306a', 3),
      grip('#2a6a7a'),
      trigger('#ffe05a'),
      step > 0 &&
        vol('-40 -10 .3, -14 -10 .3, -13 18 .5, -27 25, -41 18 .5', '#d9fbff', {
          soft: 5,
          inside: soft(-27, 6, 16, 20, '#fff27a', 1) + stroke('M-30 -8L-22 2L-32 6L-24 18', '#ffb51f', 4),
        }) + vol(rrect(-43, -15, 32, 8, 3), '#ff6a9a', { soft: 3 }),
      body(
        `${muzzle + 2} -38 .4, ${muzzle + 22} -46, -50 -42, -20 -50, 14 -46, 27 -28, 14 -8, -20 -3, -50 -9, ${muzzle + 22} -4, ${muzzle + 2} -10 .4`,
        '#2fb8a8',
        flat(`${muzzle - 10} -14, -50 -14, 0 -8, 40 -16, 40 20, ${muzzle - 10} 20`, '#c8f5c0') +
          scatter('-44, -26, -8, 10', (x) => flat(ellipse(x, -38, 5, 3.4), '#168a8a')),
      ),
      vol(ellipse(muzzle + 3, -24, 7, 15), '#1a6a72', { soft: 3, line: 2.8 }),
      flat(ellipse(muzzle + 1, -24, 4.4, 10), '#fff27a'),
      step > 2 &&
        [0, 1, 2].map((i) => vol(ellipse(-58 + i * 11, -25, 4.6, 20 + i), '#ffd23f', { soft: 3, line: 2.6 })).join(''),
      vol(ellipse(muzzle + 24, -40, 8.4, 8.8), '#ffffff', { soft: 3, line: 2.6 }),
      flat(ellipse(muzzle + 21, -39, 4), '#24102c'),
      stroke(`M${muzzle + 13} -49L${muzzle + 34} -51`, '#0e4a52', 5),
      step > 3 &&
        cord('M-20 -46V-62M8 -44V-60', '#ffd23f', 5, '#0e4a52', 9) +
          bead(-20, -66, 7, '#ff6a9a') +
          bead(8, -64, 7, '#ff6a9a') +
          soft(-6, -72, 30, 16, '#fff27a', 0.9) +
          arc('M-16 -68L-8 -78L-3 -68L3 -76L6 -66'),
      shine(-14, -42, 20),
      step === 4 ? gem(-2, -25, 10, '#ff5ad0') + stroke(ellipse(-2, -25, 14), '#ffe05a', 4) : bolt(2, -26),
    ],
  };
};

/** Ice grows out of it, more with every level. */
export const frost: Family = (step) => {
  // The barrel starts at -44 and ends here, 48 long at step 0 and 60 at step 4. Its rings are
  // fractions of that length and spread out with it.
  const muzzle = -92 - step * 3;
  // The snowflake is one stroke through the centre, turned by 0, 60 and 120 degrees, which makes
  // six arms. The crystals on top come before the body and the row of snow, so both hide their
  // roots. The snow heaps alternate between y -44 and -42 to look less regular. Gem and ice bead
  // share one spot on the glow, the bead serving the steps below 4.
  return {
    muzzle,
    svg: [
      step > 1 && crystal(20, -30, 42, 9, 72) + crystal(22, -22, 34, 8, 104),
      grip('#3a4a8f'),
      trigger('#bff4ff'),
      barrel(-44, -44 - muzzle, 9.5, '#5f9af0', { rings: [0.36, 0.68], ring: '#e8fbff', flare: 6, bore: '#9df3ff' }),
      step > 0 &&
        vol(ellipse(-26, 4, 19), '#e8fbff', { soft: 6, line: 3 }) +
          scatter('0, 60, 120', (turn) =>
            at([-26, 4, 0.9, turn], stroke('M0 -13V13M-4 -9L0 -5L4 -9M-4 9L0 5L4 9', '#4a9af0', 3)),
          ),
      step > 2 &&
        crystal(-54, -34, 26, 7, -34) +
          crystal(-32, -42, 36, 9, -16) +
          crystal(-12, -42, 46, 11, 4) +
          crystal(8, -42, 32, 9, 26),
      body(
        '-52 -42 .3, 16 -46 .3, 30 -32, 20 -8 .4, -28 -4 .4, -50 -11 .3',
        '#4273e0',
        flat(poly('-60 -20, -20 -20, -6 -9, 60 -9, 60 10, -60 10'), '#e3f6ff'),
      ),
      cluster(
        [-46, -32, -18, -4, 10].map((x, i) => ellipse(x, -44 + (i % 2) * 2, 9, 6.4)),
        '#ffffff',
        { soft: 3, line: 2.6, seam: 0, shade: 0.4 },
      ),
      step > 3 &&
        vol('-34 -58 .1, -34 -80 .1, -22 -68 .2, -12 -88 .1, -2 -68 .2, 10 -80 .1, 10 -58 .1, -12 -53', '#ffd66a', {
          soft: 5,
        }) + bead(-12, -66, 5, '#ff5ad0', { line: 2 }),
      soft(-12, -26, 22, 18, '#8ff2ff', 0.95),
      step === 4
        ? gem(-12, -25, 11, '#ff5ad0') + stroke(ellipse(-12, -25, 14), '#e8fbff', 4)
        : vol(ellipse(-12, -25, 8.6), '#8ff2ff', { soft: 4, line: 2.6, over: flat(ellipse(-15, -28, 2.6), '#ffffff') }),
    ],
  };
};

/**
 * The colours that tell one dragon's head from another. Teeth, throat, pupil, brow and nostril are
 * fixed in dragonHead and the same for both families that use it.
 */
interface Hide {
  skin: Color;
  /**
   * Goes into the pattern drawn inside the upper head, so it should stand out against `skin`.
   */
  scale: Color;
  jaw: Color;
  /**
   * Read only when the head is asked for with a step above 2. The dragon passes its own step and
   * grows horns at 3; gold passes 0 and draws a mane and antlers itself.
   */
  horn: Color;
  membrane: Color;
  /**
   * Fills the eye, beneath a dark slit, so a dark colour here would swallow the pupil.
   */
  iris: Color;
}

/**
 * The outline is drawn around the shoulder, which lands at (10, -40), so a larger scale spreads
 * the wing without moving its root. Both callers use 0.86 + step * 0.04 from step 2 on, which
 * gives 0.94, 0.98 and 1.02. The veins sit in the same group and scale along.
 */
const wing = (color: Color, vein: Color, scale = 1): Svg =>
  at(
    [10, -40, scale],
    cluster(['-8 2 .3, 8 -38, 46 -56 .1, 38 -32, 56 -26 .1, 38 -12, 44 2 .1, 18 6'], color, { soft: 7 }) +
      stroke('M2 -2Q14 -28 38 -44M6 0Q22 -16 44 -23M10 3Q24 -4 36 -3', vein, 3.2),
  );

/** The head of a dragon, from its teeth to the end of its neck. */
const dragonHead = (o: Hide, step: number): readonly (Svg | false)[] => [
  body('-30 -7 .3, -82 1 .5, -104 -7 .3, -96 -17, -40 -24', o.jaw),
  soft(-92, -22, 36, 20, '#fff27a', 1),
  flat('-50 -32, -104 -29 .2, -98 -15, -50 -13', '#7a1230'),
  flame(-82, -21, 0.62, -92),
  [-98, -84, -70]
    .map((x, i) => vol(poly(`${x} ${-32 - i}, ${x + 9} ${-33 - i}, ${x + 4} -20`), '#fff6dc', { soft: 2, line: 1.8 }))
    .join(''),
  scatter('-92, -78', (x) => vol(poly(`${x} -6, ${x + 8} -8, ${x + 3} -18`), '#fff6dc', { soft: 2, line: 1.8 })),
  body(
    '-112 -34 .4, -108 -46, -92 -48, -74 -58, -40 -60, 6 -54, 28 -38, 22 -8 .4, -26 0 .4, -46 -20, -74 -28, -100 -28 .4',
    o.skin,
    scales(-38, -52, 5, 3, o.scale, 15, 13),
    10,
  ),
  step > 2 &&
    cluster(
      ['-58 -57 .3, -42 -80, -16 -88 .1, -26 -70, -36 -55', '-36 -57 .3, -16 -72, 6 -74 .1, -6 -62, -14 -53'],
      o.horn,
      { soft: 5 },
    ),
  vol('-86 -49, -70 -56, -58 -46, -68 -38, -80 -40', o.iris, { soft: 4, line: 2.8 }),
  flat(ellipse(-72, -46, 3, 6.5), '#5a1030'),
  stroke('M-92 -54L-58 -56', '#7a1230', 5),
  flat(ellipse(-104, -40, 3, 2.4), '#5a1030'),
];

/** It has eaten too much pepper. */
export const dragon: Family = (step) => ({
  muzzle: -106,
  svg: [
    step > 3 && flame(44, -22, 1, 84) + flame(38, -10, 0.7, 112),
    step > 1 && wing('#ffb31f', '#d2601a', 0.86 + step * 0.04),
    grip('#7a1f35'),
    trigger(),
    step > 0 &&
      [0, 1, 2, 3]
        .map((i) =>
          vol(
            [
              [-34 + i * 4, -4 + i * 7, 0.2],
              [-16 + i * 3, -2 + i * 7, 0.2],
              [-20 + i * 3, 8 + i * 7],
              [-32 + i * 4, 6 + i * 7],
            ],
            i % 2 ? '#f4493f' : '#ff8a2a',
            { soft: 2.5, line: 2.4 },
          ),
        )
        .join(''),
    ...dragonHead(
      { skin: '#e23a3a', scale: '#a81e3f', jaw: '#e8a21c', horn: '#ffc83a', membrane: '#ffb31f', iris: '#fff6a8' },
      step,
    ),
    step === 4 ? gem(-2, -28, 12, '#46e0ff') + stroke(ellipse(-2, -28, 16), '#ffc83a', 4.5) : bolt(4, -28, 4.4),
  ],
});

/** A cloud in a bottle would be quieter. */
export const thunder: Family = (step) => {
  // From -100 to -112, which makes the barrel 50 to 62 long, with its last 16 units widening into
  // the bell.
  const muzzle = -100 - step * 3;
  // The number of coils follows the length of the barrel: 2, 3, 3, 4 and 4 for steps 0 to 4. They
  // sit 11 apart from -60, so the fourth is at -93, just where the bell begins at step 3; a fourth
  // at step 0 would land on the bell, which starts at -84 there. The cloud comes before the
  // glowing core, so the core stays bright in front of it.
  return {
    muzzle,
    svg: [
      step > 1 &&
        body(
          '18 -40 .3, 42 -54 .2, 60 -50 .2, 50 -28, 58 -6 .2, 40 -2 .3, 22 -12 .3',
          '#8a48d6',
          stroke('M30 -44L42 -28L32 -24L46 -8', '#ffc83a', 4),
        ),
      grip('#43246e'),
      trigger(),
      barrel(-50, -50 - muzzle, 11, '#6a35b8', { flare: 8, bore: '#ffe95c' }),
      Array.from({ length: 2 + Math.ceil(step / 2) }, (_, i) =>
        vol(ellipse(-60 - i * 11, -24, 5, 18 - i), '#ffc83a', { soft: 3.4, line: 2.6 }),
      ).join(''),
      step > 0 &&
        vol(rrect(-44, -8, 36, 26, 8), '#ff6ad0', {
          soft: 6,
          inside: stroke('M-50 -1L-2 12M-50 12L-2 -1', '#ffffff', 3),
        }) +
          vol(rrect(-47, -9, 42, 7, 3), '#ffc83a', { soft: 2, line: 2.4 }) +
          vol(rrect(-47, 14, 42, 7, 3), '#ffc83a', { soft: 2, line: 2.4 }),
      body(
        '-56 -46 .4, 12 -51 .4, 30 -36, 22 -7 .4, -50 -2 .4',
        '#a55cf0',
        flat('-60 -13, -20 -17, 40 -8, 40 12, -60 12', '#ffc83a'),
      ),
      step > 2 &&
        cluster(
          [ellipse(-40, -58, 13, 11), ellipse(-20, -66, 16, 14), ellipse(2, -60, 14, 12), ellipse(-20, -54, 26, 9)],
          '#d9ccff',
          { soft: 5, seam: 0 },
        ) + arc('M-34 -48L-42 -34L-34 -35L-40 -24M6 -50L0 -38L8 -39L3 -28'),
      soft(-16, -28, 32, 25, '#fff27a', 0.9),
      vol(ellipse(-16, -27, 15), '#fff27a', {
        soft: 6,
        ink: '#5a2a12',
        inside: stroke('M-10 -42L-20 -27L-11 -28L-20 -12', '#ff8a1f', 6),
      }),
      stroke(ellipse(-16, -27, 16), '#ffb31f', 4),
      step === 4 && spark(-48, -76, 13, '#fff27a') + spark(22, -66, 15, '#ffffff') + gem(12, -22, 9, '#ff5ad0'),
    ],
  };
};

/** The last one. It wears a mane, antlers and its own small sun. */
export const gold: Family = (step) => ({
  muzzle: -106,
  svg: [
    soft(-20, -30, 96, 66, '#ffe66a', 0.55 + step * 0.08),
    step > 3 &&
      scatter('-60, -30, 0, 30, 60', (turn) =>
        at(
          [-10, -34, 1, turn],
          flat(
            '-7 -44 .2, 0 -66 .1, 7 -44 .2',
            '#ffd23f',
            'stroke="#8a4a12" stroke-width="4" stroke-linejoin="round" paint-order="stroke"',
          ),
        ),
      ),
    step > 1 && wing('#f4493f', '#a81e3f', 0.86 + step * 0.04),
    grip('#8a1f3a'),
    trigger('#fff0a0'),
    step > 0 &&
      vol('-44 -8 .4, -14 -6 .4, -10 12, -28 26 .1, -44 12', '#46d8a4', {
        soft: 5,
        inside: stroke('M-38 2Q-28 10 -18 2', '#d9fff0', 4),
      }),
    ...dragonHead(
      { skin: '#ffc42e', scale: '#d97a12', jaw: '#ffe9a0', horn: '#fff6dc', membrane: '#f4493f', iris: '#8ff2ff' },
      0,
    ),
    cluster(['-50 -58 .3, -34 -74, -14 -74 .1, -20 -62, 0 -66 .1, -6 -52, 10 -50 .1, -4 -40, -30 -46'], '#f4493f', {
      soft: 5,
    }),
    step > 2 && cord('M-58 -56L-50 -84L-34 -96M-52 -80L-62 -92M-50 -84L-38 -82', '#fff0c8', 5, '#7a3a12', 10),
    cord('M-102 -38Q-124 -50 -118 -66', '#fff6dc', 3.4, '#7a3a12', 7),
    step === 4
      ? gem(2, -26, 12, '#ff4d8a') +
        stroke(ellipse(2, -26, 16), '#fff6dc', 4.5) +
        spark(-20, -92, 12, '#ffffff') +
        spark(30, -10, 12, '#fff2a0')
      : bolt(6, -27, 5, '#fff6dc'),
  ],
});

/**
 * Listing a family here doesn't yet give it any levels: armoury.ts takes them out by name and
 * makes five pictures for each entry of its own array.
 */
export const wonders = { eel, frost, dragon, thunder, gold };
