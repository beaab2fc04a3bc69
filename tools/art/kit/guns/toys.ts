/*
 * Draws the five families of the lower levels, each a function from a step to a list of pieces and
 * the place of the muzzle. Step 1 hangs something under the body, step 2 adds a stock, step 3
 * something on top and step 4 a gem. A piece that isn't due yet is false, and armoury.ts filters
 * those out before it joins the rest. The position in a list sets the depth, not the step at which
 * a piece appears. Lengths in front derive from the muzzle, while the body stays where it is.
 */
import { gem, shine } from '../details';
import { at, bead, type Color, cord, ellipse, flat, limb, rrect, type Svg, smooth, star, stroke, vol } from '../draw';
import { barrel, body, bolt, type Family, grip, trigger } from './modules';

// The first five families: things from the kitchen, the toy box and the shed.

/** A biscuit tin with a chair leg. */
export const tin: Family = (step) => {
  // Runs from -80 to -96. It has to stay below zero, because armoury.ts divides by its negative to
  // find the scale. A longer barrel therefore makes the whole gun a little smaller in its picture:
  // about 0.82 for gun 1 and 0.71 for gun 5.
  const muzzle = -80 - step * 4;
  // The barrel starts at -30 and is -30 - muzzle long, so it ends exactly at the muzzle: 50 units
  // at step 0, 66 at step 4. Ring places are fractions of that length and move along with it. The
  // last entry always draws something: a bolt on the lower steps, the gem on the last.
  return {
    muzzle,
    svg: [
      step > 1 &&
        vol('16 -34 .3, 28 -38, 34 -31, 42 -38, 52 -34, 54 -20, 48 -8, 38 -15, 30 -9, 16 -14 .3', '#c07a42', {
          soft: 6,
          inside: stroke('M34 -44V0', '#8a4f28', 3),
        }),
      grip('#b06a3a'),
      trigger('#c9d3e6'),
      barrel(-30, -30 - muzzle, 10, '#b9c5de', { rings: step > 2 ? [0.4, 0.75] : [0.62], ring: '#d9a066' }),
      step > 0 &&
        vol('-36 -12 .2, -16 -12 .2, -18 19 .4, -39 17 .4', '#f2b53a', {
          soft: 5,
          inside: stroke('M-44 0H-10', '#c9781f', 4),
        }),
      body(
        '-40 -43 .3, 16 -45 .3, 25 -32, 19 -8 .3, -38 -8 .3',
        '#a4b4d2',
        flat(rrect(-26, -60, 32, 70), '#f2604a') + flat(star(5, 10, 4.6, -10, -26), '#fff4d8'),
      ),
      vol(rrect(-43, -47, 9, 42, 4), '#dfe7f5', { soft: 3, line: 2.6 }),
      step > 2 &&
        vol(rrect(-10, -52, 12, 10, 2), '#46508a', { soft: 2 }) +
          vol('-30 -70 .3, -8 -66, 16 -68 .3, 16 -52 .3, -8 -54, -30 -50 .3', '#5a6cc0', { soft: 5 }) +
          vol(ellipse(-30, -60, 5, 10), '#8fe4ff', { soft: 3, line: 2.6 }),
      shine(-36, -37, 8),
      step === 4 ? gem(-10, -26, 10, '#46a8ff') + stroke(ellipse(-10, -26, 13), '#ffd257', 4) : bolt(14, -27),
    ],
  };
};

const stripes = (from: number, to: number, color: Color): Svg =>
  Array.from({ length: Math.ceil((to - from) / 12) }, (_, i) =>
    stroke(`M${from + i * 12} -50L${from + i * 12 + 14} 0`, color, 5),
  ).join('');

/**
 * Stacks six sweets in three rows of two from the bottom up, so the upper ones overlap the lower:
 * rows are 9 apart and a sweet is 12 across. The top row shifts 5 to the left. From (-34, 20) the
 * first lies there, the second at (-23, 20) and the fifth at (-39, 2).
 */
const beans = (x: number, y: number): Svg =>
  (['#ff4d6a', '#ffc42e', '#59c94f', '#b86bff', '#42b6ff', '#ff8a2b'] as const)
    .map((color, i) => bead(x + (i % 2) * 11 + (i > 3 ? -5 : 0), y - Math.floor(i / 2) * 9, 6, color, { line: 1.4 }))
    .join('');

/** Sugar, from the barrel of candy cane to the lemonade on top. */
export const candy: Family = (step) => {
  // The white tube begins at muzzle + 8 and its width makes it end at -32 on every step. The pink
  // mouthpiece, 14 long from muzzle + 14, ends right at the muzzle.
  const muzzle = -84 - step * 4;
  // The stock is one path drawn twice, white and then dashed red, so both copies must stay equal.
  // No bolt stands in for the gem here: below step 4 the lollipop fills that spot, and the gem
  // later covers its middle.
  return {
    muzzle,
    svg: [
      step > 1 &&
        cord('M18 -34Q50 -46 52 -26Q52 -8 26 -12', '#ffffff', 10, '#7a1f4a', 16) +
          stroke('M18 -34Q50 -46 52 -26Q52 -8 26 -12', '#ff4d6a', 10, 'stroke-dasharray="7 11"'),
      grip('#ff9a2e'),
      trigger('#ffe05a'),
      vol(rrect(muzzle + 8, -33, -muzzle - 40, 18, 5), '#ffffff', {
        soft: 6,
        inside: stripes(muzzle - 8, -30, '#ff4d6a'),
      }),
      barrel(muzzle + 14, 14, 9, '#ff7ab8', { flare: 5 }),
      step > 0 &&
        vol('-42 -10 .3, -14 -10 .3, -13 20 .5, -28 28, -43 20 .5', '#e4f7ff', { soft: 5, inside: beans(-34, 20) }) +
          vol(rrect(-45, -15, 34, 9, 3), '#ff9a2e', { soft: 3 }),
      body(
        '-46 -28, -34 -46 .7, 10 -47 .7, 30 -28, 12 -8 .7, -34 -8 .7',
        '#8fd04a',
        stroke('M-44 -16Q-4 0 40 -18', '#d9f56a', 8),
      ),
      at(
        [-6, -27],
        vol(ellipse(0, 0, 14), '#ff7ab8', {
          soft: 4,
          line: 2.6,
          inside: stroke('M0 0Q6 -6 8 2Q4 12 -6 8Q-16 0 -6 -12Q6 -18 16 -8', '#ffffff', 4),
        }),
      ),
      step > 2 &&
        vol('-20 -44 .2, -20 -72 .3, 12 -72 .3, 12 -44 .2', '#f4493f', {
          soft: 6,
          inside: stroke('M-30 -56Q-4 -68 20 -56', '#ffffff', 6),
        }) +
          vol(ellipse(-4, -72, 16, 4.4), '#dfe7f5', { soft: 2, line: 2.4 }) +
          [-12, 0, 9].map((x, i) => bead(x, -80 - (i % 2) * 6, 4 + (i % 2), '#d9f7ff', { line: 1.6 })).join(''),
      shine(-32, -39, 30),
      step === 4 && gem(-6, -27, 10, '#ffd23f') + stroke(ellipse(-6, -27, 15), '#ffe05a', 4),
    ],
  };
};

/**
 * A band 8 wide whose middle points lie 4 further right than its ends, so it seems to bend around
 * the cask. Hoop -40 covers -40 to -32 at top and bottom, and -36 to -28 halfway.
 */
const hoop = (x: number, color: Color): Svg =>
  vol(`${x} -48, ${x + 4} -27, ${x} -5, ${x + 8} -5, ${x + 12} -27, ${x + 8} -48`, color, { soft: 3, line: 2.4 });

/** An old captain's wine barrel that shoots its own cork. */
export const cask: Family = (step) => {
  // Marks the end of the metal barrel, not the tip of the cork, which sticks out 9 units beyond
  // it. The cork is 18 long, centred on the muzzle and drawn before the barrel, so its rear half
  // disappears inside.
  const muzzle = -82 - step * 4;
  // Four spokes run right through the hub, so turns up to 135 are enough for eight ends. They
  // reach 21 from the centre and the rim only 14, which leaves handles outside it. The lines on
  // the body bulge away from y -20: the one at -36 bends towards -40, the one at -20 is straight
  // and the one at -4 bends towards 0.
  return {
    muzzle,
    svg: [
      step > 1 &&
        body(
          '18 -36 .3, 42 -40 .3, 54 -30, 50 -8 .4, 20 -14 .3',
          '#8a5233',
          stroke('M24 -24Q36 -32 48 -22', '#5a3020', 3),
        ),
      grip('#7a4a3a'),
      trigger('#ffd257'),
      vol(rrect(muzzle - 9, -33, 18, 18, 5), '#e8b67c', { soft: 4 }),
      barrel(-40, -40 - muzzle, 9, '#e8a83a', {
        flare: 7,
        rings: step > 2 ? [0.3] : [],
        ring: '#fff0a0',
        bore: '#c98f57',
      }),
      step > 0 &&
        [0, 45, 90, 135].map((turn) => at([-26, 6, 1, turn], cord('M0 -21V21', '#c98f57', 5, '#3a1a2e', 9))).join('') +
          cord(ellipse(-26, 6, 14), '#a8683a', 5.5, '#3a1a2e', 10) +
          bead(-26, 6, 5, '#ffd257'),
      body(
        '-46 -42 .4, -14 -50, 20 -42 .4, 26 -26, 20 -9 .4, -14 -2, -46 -9 .4',
        '#cf8748',
        [-36, -20, -4].map((y) => stroke(`M-60 ${y}Q-14 ${y + (y + 20) * 0.25} 40 ${y}`, '#a05f2e', 2.4)).join(''),
      ),
      hoop(-40, '#9fb0d0'),
      hoop(8, '#9fb0d0'),
      step > 2 &&
        vol(rrect(-16, -56, 9, 12, 2), '#7a4a3a', { soft: 2 }) +
          vol(rrect(-36, -70, 22, 15, 4), '#ffd257', { soft: 4 }) +
          vol(rrect(-16, -68, 24, 11, 4), '#e8a83a', { soft: 4 }) +
          vol(ellipse(-36, -62.5, 4.6, 8), '#8fe4ff', { soft: 3, line: 2.4 }),
      step === 4 &&
        cord('M16 -44V-88', '#e8b67c', 4, '#3a1a2e', 8) +
          vol('18 -88 .2, 34 -92, 54 -84 .2, 52 -60 .2, 34 -66, 18 -62 .2', '#2a2440', { soft: 4 }) +
          flat(ellipse(35, -79, 7, 6.4) + rrect(31, -75, 8, 6, 2), '#ffffff') +
          flat(ellipse(32, -79, 1.8) + ellipse(38, -79, 1.8), '#2a2440'),
      shine(-24, -42, 24),
      step === 4 ? gem(-14, -26, 10, '#46a8ff') + stroke(ellipse(-14, -26, 14), '#ffd257', 4) : bolt(-14, -26, 4.4),
    ],
  };
};

/** Both barrels between the teeth, and a tail for a stock. */
export const fox: Family = (step) => {
  // Both barrels end here, at y -33 and -16, so the bore line at -24 runs between them rather than
  // through either.
  const muzzle = -90 - step * 3;
  // The ear is drawn around its own base and then moved, so the turn swings it about that base:
  // -14 tips the first towards the muzzle, 8 tips the second away. Both come before the body,
  // which hides where they join.
  const ear = (x: number, turn: number): Svg =>
    at(
      [x, -44, 1, turn],
      vol('-11 4 .3, -4 -26 .1, 12 2 .3', '#e8432f', { soft: 4, inside: flat('-4 2, 0 -14 .1, 6 2', '#3a1a2e') }),
    );
  // The yellow clamp is placed from the muzzle and spans y -44 to -5, enough to hold both barrels.
  // The face has fixed coordinates, so longer barrels grow out of it without moving the nose or
  // the eye.
  return {
    muzzle,
    svg: [
      step > 1 &&
        vol('16 -34 .3, 36 -48, 58 -46, 64 -30 .2, 54 -14, 34 -6, 18 -16 .3', '#f2603c', {
          soft: 7,
          inside: flat('46 -60, 80 -50, 80 0, 50 -4, 56 -18, 44 -28, 54 -38', '#fff4e0'),
        }),
      grip('#5a2f3a'),
      trigger('#ffd257'),
      barrel(-50, -50 - muzzle, 7.5, '#aab6d8', { y: -33 }),
      barrel(-50, -50 - muzzle, 7.5, '#aab6d8', { y: -16 }),
      vol(rrect(muzzle + 9, -44, 9, 39, 4), '#ffd257', { soft: 3 }),
      step > 0 &&
        vol('-26 -10 .2, -8 -10 .2, -10 22 .3, -32 20 .3', '#46508a', {
          soft: 5,
          inside: stroke('M-36 6H-4', '#2a3060', 3),
        }),
      ear(-20, -14),
      ear(2, 8),
      body(
        '-62 -26 .5, -46 -40, -20 -49, 16 -46 .4, 26 -30, 18 -8 .4, -14 -4, -50 -10',
        '#f2503a',
        flat('-70 -24, -40 -22, -16 -10, 30 -12, 30 10, -70 10', '#fff4e0'),
      ),
      vol('-34 -34, -22 -40, -14 -32, -24 -27', '#ffe9a0', { soft: 3, line: 2.4 }),
      flat(ellipse(-24, -33, 2.4, 4.6), '#3a1a2e'),
      stroke('M-40 -40L-16 -43', '#7a1d2b', 4.4),
      bead(-60, -25, 5, '#3a1a2e', { line: 1 }),
      step > 2 &&
        vol(rrect(0, -60, 10, 14, 2), '#46508a', { soft: 2 }) +
          vol(rrect(-16, -70, 42, 14, 7), '#5a6cc0', { soft: 5 }) +
          vol(ellipse(-16, -63, 5, 7.6), '#8fe4ff', { soft: 3, line: 2.4 }),
      step === 4 ? gem(4, -24, 9, '#5ae06a') + stroke(ellipse(4, -24, 13), '#ffd257', 4) : bolt(8, -26),
    ],
  };
};

/** Barrels in a whirl, and a mill that drives them. */
export const whirl: Family = (step) => {
  // The outer barrels are 4 shorter and end at muzzle + 4; the middle one reaches the muzzle and
  // is drawn last, over them. Step 0 gives lengths of 44 and 48.
  const muzzle = -94 - step * 3;
  // The blade starts at (0, 0), which becomes the hub: four copies turned by 20, 110, 200 and 290
  // degrees make the mill, in alternating colours.
  const blade = smooth('0 0 .2, -4 -12, 4 -26 .2, 14 -18, 8 -4');
  // The belt hangs in a curve because each cartridge moves 3 right and 8.5 down and turns 9
  // degrees more than the one before: the first lies level at (-32, -2), the fifth at (-20, 32),
  // turned by 36.
  return {
    muzzle,
    svg: [
      step > 1 &&
        body('18 -38 .3, 46 -46 .3, 56 -34, 50 -6 .4, 22 -12 .3', '#ff9a3a', stroke('M30 -50V0', '#d9721a', 4)),
      grip('#4a5488'),
      trigger('#ffc23a'),
      barrel(-46, -46 - muzzle - 4, 6.5, '#7d88b8', { y: -37 }),
      barrel(-46, -46 - muzzle - 4, 6.5, '#7d88b8', { y: -11 }),
      barrel(-46, -46 - muzzle, 8, '#b9c5e8'),
      [muzzle + 12, muzzle + 30].map((x) => vol(rrect(x, -48, 10, 48, 5), '#ffc23a', { soft: 3.4 })).join(''),
      step > 0 &&
        [0, 1, 2, 3, 4]
          .map((i) =>
            at(
              [-32 + i * 3, -2 + i * 8.5, 1, 9 * i],
              vol(limb(-11, 0, 4.4, 8, 0, 3.8), '#ffcf3f', { soft: 2.5, line: 2.2 }),
            ),
          )
          .join(''),
      body(
        '-54 -46 .4, 14 -48 .4, 28 -32, 22 -7 .3, -50 -3 .4',
        '#4f7ae8',
        stroke('M-44 -14Q-14 4 2 -16Q8 -34 -12 -34Q-28 -30 -18 -20', '#d9ecff', 6),
      ),
      step > 2 &&
        cord('M-6 -44V-64', '#ffc23a', 4, '#3a1a4a', 8) +
          [0, 90, 180, 270]
            .map((turn, i) =>
              at([-6, -68, 0.94, turn + 20], vol(blade, i % 2 ? '#ffffff' : '#ff5a6a', { soft: 3, line: 3 })),
            )
            .join('') +
          bead(-6, -68, 5, '#ffc23a'),
      shine(-44, -40, 34),
      step === 4 ? gem(8, -26, 10, '#46d8ff') + stroke(ellipse(8, -26, 14), '#ffc23a', 4) : bolt(14, -28),
    ],
  };
};

/**
 * The order of the names here has no effect on the levels; the array in armoury.ts sets that.
 */
export const toys = { tin, candy, cask, fox, whirl };
