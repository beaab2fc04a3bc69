/*
 * Describes zombies as data: an entry of `latecomers` gives colours, face, clothes and build, and
 * its `wear` function hands over what the zombie has on or carries, sorted by slots such as `hat`,
 * `hold` or `back`. The constants before it are those things, strings of SVG made once when the
 * module loads. They are drawn in the coordinates of their slot: hats lie well above y = 0, while
 * things to hold are drawn around the point where they are held. Pieces that need a colour or a
 * place, such as `cone`, `straw` and `board`, are functions instead.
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
  ramp,
  rrect,
  type Svg,
  scatter,
  stroke,
  vol,
} from '../kit/draw';
import type { Look } from '../kit/figures/look';
import { PRINTS } from '../kit/figures/prints';
import * as wear from '../kit/figures/wear';
import { blossom, upright } from './visitors';

// Zombies from the thirteenth level on. Each is known by its outline alone.

/** A garden gnome is mostly hat. */
const cone = (color: Color): Svg =>
  vol('-58 -84 .2, -40 -128, -8 -190, 26 -232 .2, 30 -180, 46 -128, 60 -82 .2, 24 -94, -22 -94', color, {
    soft: 12,
    inside: stroke('M-20 -190Q10 -182 40 -192M-40 -140Q0 -128 54 -142', ramp(color).dark, 5, 'opacity=".5"'),
  });

/**
 * The colour of a blob is looked up by its x, so each x must be unique and have an entry: the blob
 * at (-8, 22) gets the violet one. Moving a blob sideways means changing its key too, and the `!`
 * would hide a miss from the compiler. Negative keys are quoted because an object literal takes no
 * bare negative number.
 */
const palette =
  vol('-38 -2, -30 -30, 4 -40, 36 -24, 40 6, 20 14 .4, 18 28, -4 36, -30 24', '#e8b87a', { soft: 7 }) +
  flat(ellipse(10, 14, 7, 6), '#6a3a2a') +
  scatter('-20 -14, 0 -24, 22 -12, -22 8, -8 22', (x, y) =>
    bead(
      x,
      y,
      7,
      ({ '-20': '#ff5a6a', 0: '#ffcf3f', 22: '#5ac8f5', '-22': '#7ad84a', '-8': '#b07af5' } as Record<number, Color>)[
        x
      ]!,
    ),
  );

/**
 * The stalk starts at -138, just below the top of the cap, so no gap shows between them.
 */
const beret =
  vol('-64 -96, -50 -128, 0 -142, 50 -130, 72 -100, 56 -86 .4, 0 -98, -50 -84 .4', '#e8405a', { soft: 9 }) +
  cord('M4 -138L12 -152', '#e8405a', 6);

/**
 * The strings start together at (0, 10), in the hand, and come first, so that the balloons cover
 * their upper ends. One outline is moved to three places; its lowest point lies 32 below the
 * middle, so the balloon at -156 meets its string at -124. The middle balloon is last and overlaps
 * the outer two.
 */
const balloons =
  stroke('M0 10L-44 -96M0 10L6 -124M0 10L46 -92', '#3a1a2e', 3) +
  (
    [
      [-46, -124, '#ff5a6a'],
      [46, -120, '#ffcf3f'],
      [4, -156, '#5ac8f5'],
    ] as const
  )
    .map(([x, y, color]) =>
      vol(moved('0 -36, 30 -10, 12 24, 0 32 .3, -12 24, -30 -10', x, y), color, {
        soft: 8,
        over: flat(ellipse(x - 11, y - 16, 6, 9), '#ffffff', 'opacity=".8"'),
      }),
    )
    .join('');

/** A bird's nest on the head. */
const nest =
  cluster(['-58 -96 .3, -64 -122 .3, -30 -112, 0 -108, 32 -112, 66 -124 .3, 58 -94 .3, 30 -84, -30 -86'], '#b07a4a', {
    soft: 6,
  }) +
  stroke(
    'M-60 -112L-30 -98M-50 -94L-16 -104M-20 -92L14 -104M16 -92L48 -108M34 -92L62 -104M-70 -126L-52 -112M70 -128L54 -114',
    '#6a4028',
    4,
  ) +
  vol('-26 -112, -20 -142, 6 -150, 26 -134, 30 -112, 0 -106', '#5ab8f5', { soft: 7 }) +
  vol('-18 -134 .2, -40 -128 .1, -18 -122 .2', '#ffb52e', { soft: 3 }) +
  flat(ellipse(-8, -134, 4, 5), '#24102c') +
  flat(ellipse(-9.4, -136, 1.6), '#ffffff') +
  vol('10 -128, 34 -134, 46 -122 .1, 22 -114', '#3a8ad8', { soft: 4 });

/**
 * Both tubes come from one drawing, 24 wide, at -22 and at 8. That leaves a gap from -2 to 8,
 * which the yellow bridge spans with 2 to spare at either side.
 */
const binoculars =
  scatter(
    '-22, 8',
    (x) =>
      vol(rrect(x, -20, 24, 44, 7), '#4a4668', { soft: 5 }) + vol(ellipse(x + 12, -20, 13, 7), '#8ae0ff', { soft: 3 }),
  ) + vol(rrect(-4, -4, 14, 12, 3), '#ffcf3f', { soft: 3 });

/** A scarecrow's, on which crows like to sit. */
const strawHat =
  vol('-36 -100 .3, -28 -146 .5, 30 -150 .5, 42 -100 .3', '#f0c85a', {
    soft: 8,
    inside: stroke('M-50 -110H50', '#e8405a', 10),
  }) +
  vol(
    '-44 -104, 0 -110, 46 -104, 96 -84 .1, 70 -86 .1, 44 -78 .1, 0 -88, -44 -78 .1, -66 -88 .1, -94 -82 .1',
    '#f0c85a',
    { soft: 5 },
  ) +
  vol('14 -146, 22 -172, 46 -174, 56 -152, 78 -140 .1, 50 -138, 30 -136', '#3a3450', { soft: 5 }) +
  vol('24 -164 .2, 4 -156 .1, 24 -152 .2', '#ffb52e', { soft: 2 }) +
  flat(ellipse(32, -162, 3.4), '#ffffff');

/**
 * Five stalks fan out downwards from one point, which is also the point the tuft turns around.
 */
const straw = (x: number, y: number, turn: number): Svg =>
  at([x, y, 1, turn], stroke('M0 0L-10 20M0 0L0 24M0 0L10 20M0 0L-4 22M0 0L5 22', '#e8b83a', 4.4));

/**
 * The lower edge rises to -96 in the middle and hangs down to about -50 at both sides, so the face
 * stays free. The grooves start a little above the outline and rely on `inside` being cut off by
 * it.
 */
const pumpkin =
  vol(
    '-66 -64, -62 -110, -32 -140, 4 -136, 40 -142, 68 -108, 70 -64, 60 -52 .2, 48 -84, 0 -96, -44 -84, -56 -50 .2',
    '#ff8a2a',
    {
      soft: 12,
      inside: stroke('M-34 -144Q-52 -110 -46 -74M4 -140V-92M42 -146Q58 -110 54 -70', '#c8501a', 6, 'opacity=".7"'),
    },
  ) + cord('M4 -138Q4 -158 22 -162', '#5f9a3a', 9);

/**
 * Hangs from a short cord that ends at the origin. The bars are drawn after the flame, so they
 * pass in front of it.
 */
const lantern =
  cord('M0 0V-22', '#3a3450', 4) +
  vol('-22 4, -20 -20 .5 | 16 30 .4, -16 30 .4', '#ffcf3f', {
    soft: 7,
    inside: flat(ellipse(0, 8, 9, 13), '#fffbe0'),
  }) +
  stroke('M-22 4H22M-8 -20V30M8 -20V30', '#3a3450', 3);

/** He waters himself. */
const sprinkler =
  vol(rrect(-16, -134, 36, 24, 6), '#8a96b8', { soft: 4 }) +
  vol('-46 -146 .4, 50 -150 .4, 50 -134 .4, -46 -132 .4', '#5ac8a0', { soft: 4 }) +
  stroke(
    'M-46 -148Q-80 -176 -96 -140M-38 -152Q-60 -196 -88 -186M50 -150Q84 -178 100 -142M42 -154Q62 -198 92 -188M2 -156V-190',
    '#7ad8ff',
    6,
    'stroke-dasharray="12 11"',
  );

/**
 * Three coils, 13 apart and 11 thick, start at -34, -21 and -8. The control point lies 18 lower
 * than the ends, which makes the middle of a coil sag by 9.
 */
const hose = [0, 1, 2]
  .map((i) => cord(`M-50 ${-34 + i * 13}Q0 ${-16 + i * 13} 52 ${-34 + i * 13}`, i % 2 ? '#4fb85a' : '#6fd06a', 11))
  .join('');

/**
 * The bag is made see-through by rewriting the first bare `<g>` in what `vol` returns. If that
 * opening tag ever gains an attribute, nothing is replaced, no error appears and the bag turns
 * opaque. Mesh, rim and butterfly are added afterwards, so they keep their full strength.
 */
const net =
  cord('M0 40L-6 -84', '#c98a4a', 6) +
  vol('-50 -104, -54 -134, -38 -168, 10 -176, 42 -150, 40 -112, -6 -88', '#eafcff', {
    line: 0,
    soft: 3,
    shade: 0.2,
  }).replace('<g>', '<g opacity=".5">') +
  stroke(
    'M-44 -118L30 -170M-50 -140L10 -178M-30 -100L42 -146M-44 -160L30 -100M-20 -174L42 -128M-52 -136L-6 -92',
    '#5a8ab0',
    2.4,
  ) +
  cord(ellipse(-6, -100, 46, 15), '#ffcf3f', 5, '#3a1a2e', 10) +
  at(
    [0, -140, 1, 14],
    cluster([ellipse(-10, -5, 10, 9), ellipse(10, -5, 10, 9), ellipse(-7, 8, 7, 6), ellipse(7, 8, 7, 6)], '#ff7ab8', {
      soft: 3,
    }) + stroke('M0 -10V12', '#3a1a2e', 4),
  );

/**
 * The stripes reach past the board, the long one from -200 to 50 where the outline spans -196 to
 * 44. They count on `inside` being cut to the shape, which saves fitting their ends.
 */
const board = (color: Color, stripe: Color): Svg =>
  vol('0 -196 .2, 34 -140, 40 -70, 32 10, 0 44 .4 |', color, {
    soft: 10,
    inside: stroke('M0 -200V50', stripe, 12) + flat(ellipse(0, -76, 60, 12), stripe),
  });

/**
 * The dark opening is 14 narrower at either side than the bell and lies 2 higher, so the rim looks
 * thicker in front.
 */
const tuba =
  cord('M-4 -6Q-34 30 6 44Q58 48 52 -10Q48 -56 44 -96', '#ffc52e', 24, '#3a1a2e', 32) +
  stroke('M-2 4Q-20 28 8 36Q48 38 44 -10Q42 -50 38 -90', '#fff0a0', 5) +
  vol(ellipse(42, -128, 56, 28), '#ffc52e', { soft: 9 }) +
  flat(ellipse(42, -130, 42, 18), '#8a4a12');

/**
 * The third number of a flower is no size but an index into the four colours, so it must stay
 * between 0 and 3: the flower at (-20, -80) has 3 and becomes violet. The paper comes last and
 * hides where the stems meet.
 */
const bouquet =
  cord('M0 0L-38 -54M0 0L36 -56M0 0V-84', '#5a9a3a', 5) +
  scatter('0 -92 2, -38 -60 0, 38 -62 1, -20 -80 3, 22 -80 0, 0 -54 3', (x, y, kind) =>
    at([x, y], blossom((['#ff7aa8', '#ff9a3f', '#ffffff', '#a87af5'] as const)[kind]!, 23)),
  ) +
  vol('-34 -36 .2, 34 -36 .2, 8 42 .2, -8 42 .2', '#fff0dc', { soft: 5, inside: stroke('M-30 0L30 0', '#ff8fb8', 8) });

/** Whatever the kitchen had. */
const colander =
  vol('-60 -82 .2, -54 -122, -22 -146, 24 -146, 56 -122, 62 -82 .2, 24 -92, -24 -92', '#b8c4dc', {
    soft: 11,
    inside: scatter('-36 -112, -18 -126, 4 -130, 26 -126, 42 -110, -10 -110, 14 -112, -30 -98, 34 -98', (x, y) =>
      flat(ellipse(x, y, 4.4), '#4a5478'),
    ),
  }) +
  cord('M-62 -92L-80 -100M64 -92L82 -102', '#8a96b8', 8) +
  vol('-4 -146 .2, -16 -176, 10 -196, 40 -182 .1, 22 -168, 14 -146 .2', '#e8405a', { soft: 5 });

/**
 * The bowl reaches down to -56 and is drawn over the handle, which ends at -60, so the joint is
 * covered.
 */
const ladle =
  cord('M0 30V-60', '#c98a4a', 8) +
  vol('-26 -84, -20 -112 | 0 -56', '#d8a86a', { soft: 6, inside: flat(ellipse(0, -94, 15, 11), '#a8703a') });

/**
 * Drawn around its own middle, so whoever wears it decides where it hangs.
 */
const lid =
  vol(ellipse(0, 0, 44, 46), '#b8c4dc', { soft: 9, inside: stroke(ellipse(0, 0, 30, 32), '#8a96b8', 4) }) +
  bead(0, 0, 10, '#4a4668');

/** He has brought his house. */
const shell = vol('-6 6, -10 -50, 30 -96, 84 -84, 104 -36, 80 8, 34 16', '#e89a5a', {
  soft: 13,
  inside: stroke('M20 4Q8 -44 40 -66Q82 -76 84 -34Q78 -4 50 -10Q32 -22 46 -38Q60 -42 58 -28', '#a8542a', 7),
});

/**
 * The tips stand 1.7 times as far out as the roots, -24 to about -41 and 28 to about 48, so the
 * feelers spread. The knobs use the same factor and have to change with it.
 */
const feelers = scatter(
  '-24, 28',
  (x) => cord(`M${x} -110L${x * 1.7} -160`, '#b8d87a', 7) + bead(x * 1.7, -164, 10, '#ffe06a'),
);

/**
 * Red wedges run from the top at (4, -206) down to -120, past the scalloped edge, and are trimmed
 * by the outline. The cloth between them stays white.
 */
const sunshade =
  cord('M4 -112V-150', '#c98a4a', 8) +
  vol(
    '-110 -132 .2, -70 -186, 4 -206 .4, 78 -186, 118 -132 .2, 84 -142 .1, 46 -130 .1, 4 -140 .1, -38 -130 .1, -76 -142 .1',
    '#ffffff',
    {
      soft: 11,
      inside: flat(
        poly('4 -206, -120 -120, -76 -120') + poly('4 -206, -38 -120, 4 -120') + poly('4 -206, 46 -120, 84 -120'),
        '#ff5a6a',
      ),
    },
  );

/**
 * The colours belong to the scoops in order, so the third, the upper one, is the green. The scoops
 * are drawn after the cone and overlap its rim.
 */
const icecream =
  vol(poly('-13 -6, 13 -6, 0 42'), '#e8b06a', { soft: 4, inside: stroke('M-14 4L8 26M14 4L-8 26', '#a86a2a', 2.6) }) +
  cluster(
    [ellipse(-9, -14, 14, 13), ellipse(10, -14, 14, 13), ellipse(0, -32, 14, 13)],
    ['#ffb8d0', '#fff6d8', '#b8f0d0'],
    { soft: 4 },
  );

/** Cut like a hedge before a palace. */
const topiary =
  vol(ellipse(2, -122, 58, 32), '#4fa84a', { soft: 9 }) +
  vol(ellipse(2, -168, 36, 24), '#5fbe54', { soft: 8 }) +
  vol(ellipse(2, -204, 20, 18), '#7ad060', { soft: 6 }) +
  scatter('-30 -120, 10 -132, 36 -116, -8 -170, 18 -164, 4 -206', (x, y) => at([x, y], blossom('#ffffff', 13)));

/**
 * The three red beads sit within 2 of the crown's tips at -146, -158 and -148, so a changed tip
 * needs its bead moved as well.
 */
const royal =
  vol(poly('-46 -92, -58 -146, -28 -122, 0 -158, 30 -122, 62 -148, 50 -90'), '#ffcf3f', {
    soft: 8,
    inside: stroke('M-50 -100Q0 -112 54 -98', '#e08a1a', 6),
  }) +
  scatter('-56 -148, 0 -160, 60 -150', (x, y) => bead(x, y, 8, '#ff5a7a')) +
  bead(2, -114, 8, '#4ad8e8');

/**
 * The pale hem is a stroke 18 wide along the lower edge; the part that falls outside the cloth is
 * cut away.
 */
const mantle = vol('-36 -64 .3, 36 -66 .3, 76 -20, 88 44 .2, 40 54, 0 48, -44 50 .2, -48 -10', '#c83a5a', {
  soft: 12,
  inside: stroke('M90 46Q40 62 -46 50', '#fff6e8', 18),
});

/**
 * This `blossom`, from the visitors, takes the colour first and then the size. The one that the
 * other sheets take from the interface's garden has them the other way round.
 */
const sceptre = cord('M0 40V-120', '#ffcf3f', 7) + at([0, -144], blossom('#ff5a7a', 40));

/**
 * `satisfies` checks every entry as a Look and still keeps the exact names, so `latecomers.gnome`
 * is known to the compiler. Whoever has something in `hold` or `holdB` also sets `grip`; the
 * tubist sets it too, though his tuba goes on his back.
 */
export const latecomers = {
  gnome: {
    skin: '#e8a88a',
    mouth: 'buck',
    shape: 'round',
    nose: 'ball',
    beard: wear.fullBeard('#fff6ee'),
    eyes: { big: 17, small: 16, lid: [0.24, 0.2], iris: '#3a8ad8' },
    top: { color: '#4a7ad8', inside: PRINTS.plain() },
    legs: { color: '#8a5a3a' },
    shoes: '#5a3a2e',
    w: 34,
    belly: 9,
    // One colour is enough, since `cone` derives its darker folds from it.
    wear: () => ({ hat: cone('#e8303f') }),
  },
  painter: {
    skin: '#a8c4f0',
    mouth: 'tongue',
    shape: 'long',
    nose: 'long',
    face: wear.moustache('#3a3450'),
    eyes: { big: 18, small: 16, lid: [0.3, 0.2], iris: '#b04ad8' },
    top: {
      color: '#ffffff',
      // The third number is the radius, flattened to 0.8 in height. Splashes left of the middle
      // are pink and the others blue, so the one at x = 10 is blue.
      inside: () =>
        scatter('-20 -44 7, 10 -30 9, -8 -12 6, 24 -52 6', (x, y, r) =>
          flat(ellipse(x, y, r, r * 0.8), x < 0 ? '#ff7a9a' : '#5ac8f5'),
        ),
    },
    legs: { color: '#5a5f8a' },
    shoes: '#8a4a3a',
    w: 27,
    grip: true,
    // The palette is shifted and enlarged first and `upright` wraps the result, as with the other
    // held things that need fitting.
    wear: () => ({ hat: beret, hold: upright(at([-6, -14, 1.2], palette)) }),
  },
  partygoer: {
    skin: '#c0a0f0',
    mouth: 'gape',
    shape: 'egg',
    eyes: { big: 21, small: 19, lid: [0.06, 0.06], iris: '#ff5aa0' },
    top: { color: '#ffcf3f', inside: PRINTS.dots('#ff5a6a') },
    legs: { color: '#3aa8a0' },
    shoes: '#ffffff',
    sole: '#ff5a6a',
    w: 28,
    grip: true,
    // At 0.94 the highest balloon's top comes down from -192 to about -180.
    wear: () => ({ hair: wear.curls('#ff8a3a'), holdB: upright(at([0, 0, 0.94], balloons)) }),
  },
  birdwatcher: {
    skin: '#9ac88a',
    mouth: 'comb',
    shape: 'wide',
    nose: 'hook',
    eyes: { big: 20, small: 20, lid: [0.12, 0.3], iris: '#8a5a2a' },
    top: { color: '#a89a5a', inside: PRINTS.zip('#6a5a2a') },
    legs: { color: '#7a7a4a', short: true },
    shoes: '#6a4a3a',
    w: 31,
    belly: 6,
    grip: true,
    // The binoculars are already drawn around the hand in their right size, so they need no `at`.
    wear: () => ({ hat: nest, hold: upright(binoculars) }),
  },
  scarecrow: {
    skin: '#e8cc8a',
    mouth: 'bite',
    shape: 'pear',
    eyes: { far: 'button', near: 'open', big: 18, small: 15, iris: '#5a9a3a' },
    marks: ['stitch'],
    top: { color: '#c8603a', inside: PRINTS.checks('#ffd9a0'), pad: straw(0, 4, 10) },
    legs: { color: '#5a6a9a', inside: flat(rrect(-8, 0, 14, 12, 2), '#e8b83a') },
    w: 28,
    // The tufts hang down by themselves. Turned by 30 on the left and by -30 on the right, they
    // stick outwards at both sides.
    wear: () => ({ hat: strawHat, back: straw(-20, -10, 30) + straw(26, -8, -30) }),
  },
  pumpkin: {
    skin: '#8ac8a0',
    mouth: 'tusks',
    shape: 'round',
    nose: 'flat',
    eyes: { big: 18, small: 17, lid: [0.3, 0.3], tilt: [-0.3, 0.3], iris: '#ffb52e' },
    top: { color: '#4a3a6a', inside: PRINTS.plain() },
    legs: { color: '#3a3450' },
    shoes: '#ff8a2a',
    w: 33,
    belly: 6,
    grip: true,
    // Moved down by 14 and enlarged, the lantern reaches from about -12 to 49, so most of it hangs
    // below the hand.
    wear: () => ({ hat: pumpkin, hold: upright(at([-4, 14, 1.16], lantern)) }),
  },
  sprinkler: {
    skin: '#7ac8e8',
    mouth: 'gape',
    shape: 'long',
    nose: 'long',
    eyes: { big: 19, small: 21, lid: [0.04, 0.04], iris: '#2f8a5a' },
    top: { color: '#ffe06a', inside: PRINTS.zip('#d8a01a') },
    legs: { color: '#ffe06a' },
    shoes: '#e8405a',
    sole: '#8a2a3a',
    w: 30,
    // The coils are drawn about 100 wide to go round the waist, hence the `belt` slot.
    wear: () => ({ hat: sprinkler, belt: hose }),
  },
  catcher: {
    skin: '#f0a8b8',
    mouth: 'buck',
    shape: 'egg',
    nose: 'ball',
    eyes: { big: 22, small: 20, lid: [0.06, 0.1], iris: '#3aa8d8' },
    face: wear.glasses('#3a3450'),
    top: { color: '#e8d8a8', inside: PRINTS.zip('#a8904a') },
    legs: { color: '#c8b07a', short: true },
    shoes: '#7a5a3a',
    w: 27,
    grip: true,
    // The handle runs from 40 below the origin to 84 above it, so the hand closes around its lower
    // part.
    wear: () => ({ hair: wear.bun('#8a4a2a'), holdB: upright(at([0, 0, 0.92], net)) }),
  },
  surfer: {
    skin: '#e8b070',
    mouth: 'tongue',
    shape: 'long',
    nose: 'flat',
    eyes: { big: 16, small: 16, lid: [0.4, 0.4], iris: '#2ac8c0' },
    top: {
      color: '#e8b070',
      bare: true,
      // Takes its place from the measures passed in, so it fits other builds: for h = 100 it lies
      // at -50. Two waves of 14 each, starting at f - 14, keep it centred on f.
      inside: (_w, h, f) => stroke(`M${f - 14} ${-h * 0.5}q7 6 14 0t14 0`, '#a8683a', 3),
    },
    legs: { color: '#ff5aa0', short: true, inside: scatter('-6 4, 6 12', (x, y) => flat(ellipse(x, y, 4), '#ffffff')) },
    w: 28,
    // The board leans by 14 degrees and is set 34 to the side, so that it shows beside the body
    // and not just above it.
    wear: () => ({ hair: wear.bob('#ffe06a'), back: at([34, 26, 1, 14], board('#4ad8e8', '#ffffff')) }),
  },
  tubist: {
    skin: '#d88ab0',
    mouth: 'gape',
    shape: 'pear',
    eyes: { big: 15, small: 15, lid: [0.1, 0.1], iris: '#ffb52e' },
    top: {
      color: '#d8303f',
      // Three braids, each 32 wide around f, at 0.7, 0.45 and 0.2 of the height: for h = 100 they
      // lie at -70, -45 and -20, evenly 25 apart.
      inside: (_w, h, f) =>
        stroke(
          `M${f - 16} ${-h * 0.7}H${f + 16}M${f - 16} ${-h * 0.45}H${f + 16}M${f - 16} ${-h * 0.2}H${f + 16}`,
          '#ffcf3f',
          5,
        ),
    },
    legs: { color: '#f4f0ff' },
    shoes: '#3a3450',
    w: 35,
    belly: 9,
    grip: true,
    // The shift brings the middle of the bell to (68, -162), up and to the side, where the body
    // leaves it in view.
    wear: () => ({ hat: wear.cap('#d8303f', '#ffcf3f'), back: at([26, -34], tuba) }),
  },
  florist: {
    skin: '#b8d88a',
    mouth: 'comb',
    shape: 'round',
    nose: 'ball',
    eyes: { big: 20, small: 20, lid: [0.1, 0.16], iris: '#e84f8a' },
    top: { color: '#ff9ac0', inside: PRINTS.hoops('#ffffff') },
    legs: { color: '#7a5ad0' },
    shoes: '#ffffff',
    w: 30,
    belly: 4,
    grip: true,
    wear: () => ({ hair: wear.curls('#8a5af0'), holdB: upright(at([-4, -6, 1.1], bouquet)) }),
  },
  knight: {
    skin: '#a0a8d8',
    mouth: 'tusks',
    shape: 'wide',
    nose: 'hook',
    eyes: { big: 16, small: 18, lid: [0.3, 0.24], tilt: [-0.3, 0.3], iris: '#e8405a' },
    top: { color: '#8a96b8', inside: PRINTS.checks('#5a6488') },
    legs: { color: '#5a6488' },
    shoes: '#b8c4dc',
    sole: '#5a6488',
    w: 34,
    grip: true,
    // Both hands are full. The ladle goes through `upright`, but the lid doesn't: it is round and
    // simply hangs 26 lower, like a shield.
    wear: () => ({ hat: colander, hold: at([0, 26], lid), holdB: upright(at([0, 0, 1.1], ladle)) }),
  },
  snail: {
    skin: '#b8d87a',
    mouth: 'buck',
    shape: 'long',
    nose: 'flat',
    eyes: { big: 15, small: 15, lid: [0.5, 0.5], iris: '#8a5a2a' },
    top: { color: '#d8c07a', inside: PRINTS.hoops('#b89a4a') },
    legs: { color: '#b89a4a' },
    w: 30,
    belly: 4,
    // The shell is drawn almost wholly to the right of its origin, up to 104, so a small shift is
    // enough to put it behind him.
    wear: () => ({ hat: feelers, back: at([2, 10, 1.1], shell) }),
  },
  sunbather: {
    skin: '#f08a7a',
    mouth: 'tongue',
    shape: 'pear',
    nose: 'ball',
    eyes: { big: 16, small: 16, lid: [0.5, 0.44], iris: '#3a8ad8' },
    top: {
      color: '#f08a7a',
      bare: true,
      // A pale strap mark at the left edge of the body. For w = 36 and h = 100 it spans -46 to -32
      // across and -62 to -22 down, so it starts outside the body and depends on being cut off
      // there.
      inside: (w, h) => flat(rrect(-w - 10, -h * 0.62, 14, 40), '#ffd0c4', 'opacity=".8"'),
    },
    legs: { color: '#3ac8a0', short: true, inside: stroke('M-14 4H16', '#ffffff', 5) },
    w: 36,
    belly: 12,
    grip: true,
    // Raised by 6 and enlarged by a fifth, the cone's tip ends at about 44 below the hand.
    wear: () => ({ hat: sunshade, hold: upright(at([0, -6, 1.2], icecream)) }),
  },
  topiary: {
    skin: '#e8c0e0',
    mouth: 'comb',
    shape: 'egg',
    nose: 'hook',
    browTilt: 4,
    eyes: { big: 17, small: 18, lid: [0.3, 0.3], iris: '#4fa84a' },
    top: { color: '#3a5a4a', inside: PRINTS.tie('#ffcf3f') },
    legs: { color: '#2f4a40' },
    shoes: '#3a2a2e',
    w: 28,
    wear: () => ({ hat: topiary }),
  },
  king: {
    skin: '#8aa8e8',
    mouth: 'tusks',
    shape: 'wide',
    nose: 'long',
    beard: wear.beard('#ffd45a'),
    browTilt: 4,
    eyes: { big: 19, small: 16, lid: [0.34, 0.3], tilt: [-0.2, 0.2], iris: '#ff5a4a' },
    top: { color: '#6a4ad0', inside: PRINTS.sash('#ffcf3f') },
    legs: { color: '#ffffff' },
    shoes: '#c83a5a',
    w: 36,
    belly: 11,
    grip: true,
    // The mantle goes in `back`, apart from the sash on his top, and the sceptre alone passes
    // through `upright`, being the one thing he holds.
    wear: () => ({ hat: royal, back: mantle, holdB: upright(sceptre) }),
  },
} satisfies Record<string, Look>;
