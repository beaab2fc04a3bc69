/*
 * Builds the map scenery as SVG fragments: each exported function joins the output of the drawing
 * kit into one string and returns it. The order of the joined terms is the paint order, so a later
 * shape covers an earlier one, and many pieces hide joints and cut ends that way. Heights are
 * negative, since y grows downwards from the foot. The shared shadow helper goes in before the
 * solid shapes it belongs to, and the shared stripe helper supplies the cloth of awnings and tent
 * walls. Arguments vary only colour, scale or variant, and nothing here keeps state between calls.
 */
import {
  at,
  bead,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  limb,
  mirrored,
  mix,
  poly,
  ramp,
  rrect,
  type Svg,
  scatter,
  soft,
  stroke,
  vol,
} from '../../kit/draw';
import { grassTuft } from '../../kit/ground/ground';
import { props } from '../../kit/ground/props';
import { icon } from '../../kit/ui/icon';

// What stands on the seven battlefields and around them, the middle of its foot at (0, 0).

const cast = (rx: number, ry: number, x = 8, y = 0): Svg => soft(x, y, rx, ry, '#2a1f4a', 0.5);

/** Stripes of cloth, from the left edge. */
const cloth = (w: number, h: number, color: Color, count = 6): string =>
  Array.from({ length: count }, (_, i) => flat(rrect(-w / 2 + (i * w) / count, -h, w / count / 2, h * 2), color)).join(
    '',
  );

// Garden ------------------------------------------------------------------------

export const picket = (): Svg => vol('-6 2 .2, -6 -20 .3, 0 -27 .2 |', '#fffaff', { soft: 3, line: 2.4 });

/**
 * The shadow comes first so that the leaves cover it. The four ellipses go to the kit in a single
 * cluster call, with the heart of the cabbage last and highest.
 */
export const cabbage = (color: Color = '#7cc95a'): Svg =>
  cast(16, 6, 3, 2) +
  cluster([ellipse(-9, -6, 9, 7), ellipse(9, -6, 9, 7), ellipse(0, -2, 11, 7), ellipse(0, -9, 9, 8)], color, {
    soft: 4,
    line: 2.4,
    seam: 1.6,
  });

/**
 * The rim is the part of the pink ellipse that the water leaves uncovered: 17 units at the front
 * (46 against 29) but 9 at the back (-46 against -37), which gives the view from above. The spots
 * follow the front curve, y falling by 9 for each step away from the middle: i = 3 lies at (0, 30)
 * and i = 0 at (-96, 3). The water is painted later and trims the tops of the middle spots, so it
 * must stay after the rim.
 */
export const pool = (): Svg =>
  cast(104, 46, 6, 8) +
  vol(ellipse(0, 0, 100, 46), '#ff8ab0', {
    soft: 8,
    inside: flat(
      [0, 1, 2, 3, 4, 5, 6].map((i) => ellipse(-96 + i * 32, 30 - Math.abs(i - 3) * 9, 7)).join(''),
      '#fff4f8',
    ),
  }) +
  vol(ellipse(0, -4, 82, 33), '#57c8f2', { soft: 7, line: 2.6 }) +
  stroke('M-50 -8q12 -7 24 0t24 0M6 8q12 -7 24 0t24 0', '#d4f6ff', 3) +
  at(
    [34, -6, 0.8],
    vol('-22 4, -20 -8, 2 -6, 6 -22, 20 -22, 22 -10, 12 4', '#ffd23f', { soft: 4, line: 2.4 }) +
      flat(ellipse(14, -17, 2), '#2a1030') +
      flat('20 -18, 29 -15, 21 -13', '#ff8a2b'),
  );

/**
 * The reel is painted after the hose because it hides the hose's cut end at (-60, 20). Move the
 * two together.
 */
export const hose = (): Svg =>
  cord('M-60 20C-20 -30 30 40 70 -4S130 -30 150 10', '#4fb04a', 7, '#1f5a30') +
  vol(ellipse(-66, 16, 24, 17), '#e8493f', { soft: 5 }) +
  vol(ellipse(-66, 14, 10, 7), '#ffd042', { soft: 3, line: 2.4 });

// Town --------------------------------------------------------------------------

/** A parked car, seen from the front and above. */
export const car = (color: Color): Svg => {
  // The dark tone is derived from the body colour, so the strip between the headlamps suits
  // whatever colour the caller picks. The wheels are drawn before the body, which leaves just
  // their lower ends in sight.
  const { dark } = ramp(color);
  return (
    cast(62, 40, 8, -20) +
    scatter('-46, 46', (x) => vol(rrect(x - 7, -26, 14, 26, 6), '#3f3a58', { soft: 3, line: 2.6 })) +
    vol('-48 -12 .5, -50 -60, -42 -104 .6 | 40 -4 .5, -40 -4 .5', color, { soft: 9 }) +
    vol('-36 -50 .4, -32 -92 .4 |', mix(color, '#ffffff', 0.25), { soft: 7, line: 2.6 }) +
    vol('-38 -34 .4, -34 -50 .3 |', '#a9e4f8', { soft: 4, line: 2.6 }) +
    flat(rrect(-20, -16, 40, 7, 3), dark) +
    bead(-36, -16, 6, '#fff6c0') +
    bead(36, -16, 6, '#fff6c0')
  );
};

/** The front of a shop; its foot is the pavement. */
export const shop = (wall: Color, awning: Color, sign: Svg): Svg =>
  vol(rrect(-96, -150, 192, 152, 4), wall, { soft: 9 }) +
  vol(rrect(-78, -72, 64, 60, 5), '#a9e4f8', {
    soft: 5,
    line: 2.6,
    over: stroke('M-68 -30L-44 -60', '#fff', 5, 'opacity=".8"'),
  }) +
  vol(rrect(6, -74, 56, 76, 5), '#7a4a3a', { soft: 5, line: 2.6 }) +
  bead(52, -34, 4, '#ffd23f', { line: 2 }) +
  vol('-104 -78 .2, -96 -112 .2 |', '#fffaf0', { soft: 5, inside: cloth(208, 130, awning, 7) }) +
  vol(rrect(-52, -146, 104, 28, 8), '#fff2d4', { soft: 4, line: 2.6 }) +
  at([0, -132], sign);

/**
 * The awning cloth is 152 wide, twice the 76 of the awning's left edge: six steps of about 25.3,
 * each half stripe and half gap. Its stripes run from -130 to 130, well past the awning itself,
 * and count on being passed as the inside of that shape. In the paper stack the scattered numbers
 * are heights, not x positions: sheets 7 tall rise by 5, so each overlaps the one below by 2.
 */
export const newsstand = (): Svg =>
  cast(78, 24, 8, 0) +
  vol(rrect(-64, -86, 128, 90, 5), '#4f9ad8', { soft: 8 }) +
  vol(rrect(-52, -74, 104, 40, 4), '#2f3a68', { soft: 5, line: 2.6 }) +
  scatter(
    '-34 -52, -10 -52, 14 -52, 38 -52',
    (x, y) =>
      vol(rrect(x - 9, y - 12, 18, 25, 2), x % 4 ? '#ffe9c2' : '#ffc9a8', { soft: 2, line: 2 }) +
      stroke(`M${x - 5} ${y - 5}h10M${x - 5} ${y}h10M${x - 5} ${y + 5}h6`, '#8a6a7a', 2),
  ) +
  vol(poly('-60 -32, 60 -32, 66 -18, -66 -18'), '#d9904f', { soft: 4, line: 2.6 }) +
  scatter('0, 5, 10, 15', (y) => vol(rrect(18, -27 - y, 34, 7, 2), '#f7f0e4', { soft: 2, line: 1.8 })) +
  vol('-76 -78 .2, -66 -112 .3 |', '#fffaf0', { soft: 5, inside: cloth(152, 130, '#f2503c', 6) }) +
  bead(0, -114, 7, '#ffd23f');

// Desert ------------------------------------------------------------------------

export const redRock = (s = 1): Svg =>
  at(
    [0, 0, s],
    cast(26, 9, 5, 2) + vol('-24 4 .5, -22 -12, -6 -24, 14 -20, 26 -4, 22 6 .5', '#d97a55', { soft: 6, line: 2.8 }),
  );

/**
 * The lizard has its own origin at (18, -62), near the top of the right-hand rock, so a change to
 * that rock's outline means moving this point too. Its legs are stroked first and the body then
 * covers where they join.
 */
export const boulders = (): Svg =>
  cast(70, 24) +
  cluster(
    [
      '-62 4 .4, -64 -26, -42 -54 .6, -12 -50 .6, 4 -20, 0 8 .4',
      '-18 12 .4, -22 -30 .5, 4 -72 .6, 40 -62 .6, 60 -24, 56 10 .4',
    ],
    '#d9775a',
    { soft: 11 },
  ) +
  stroke('M18 -40L28 -28L22 -12M-42 -30L-34 -20', '#9a4440', 3) +
  // A lizard in the sun.
  at(
    [18, -62],
    stroke('M-6 2L-12 8M6 2L12 7M-10 -4L-16 -8M8 -5L13 -10', '#2f6a4a', 3.4) +
      vol('-22 -2, -14 -8, 6 -7, 20 -3, 42 6 .1, 20 3, 2 4, -14 4', '#5fc27a', { soft: 3, line: 2.4 }) +
      bead(-17, -5, 2, '#ffd23f', { line: 1.4 }),
  );

/**
 * Window tops climb by 2 per window, from -66 to -72, to keep roughly in line with the roof, which
 * rises from -70 to -84. The sand stays outside the group so that the -8 given to the bus does not
 * affect it, and it comes last because it has to bury the lower edge.
 */
export const sunkBus = (): Svg =>
  at(
    [0, 0, 1, -8],
    vol('-120 20 .2, -118 -70 .5, 118 -84 .5, 122 20 .2', '#ffb52e', {
      soft: 11,
      inside: flat(rrect(-130, -16, 260, 14), '#c9601a'),
    }) +
      [-90, -44, 2, 48]
        .map((x, i) => vol(rrect(x, -66 - i * 2, 36, 34, 6), '#7fb8d0', { soft: 4, line: 2.8 }))
        .join('') +
      bead(108, 2, 9, '#fff6c0'),
  ) + flat('-150 16, -90 2, -30 18, 40 4, 110 14, 160 6, 170 40 .2, -160 46 .2', '#eecb8a');

// Churchyard ---------------------------------------------------------------------

export const pumpkin = (s = 1): Svg =>
  at(
    [0, 0, s],
    cast(26, 8, 4, 0) +
      cluster([ellipse(-13, -13, 12, 13), ellipse(13, -13, 12, 13), ellipse(0, -12, 13, 14)], '#ff9a2e', {
        soft: 5,
        line: 2.8,
      }) +
      flat(poly('-11 -16, -3 -16, -7 -22') + poly('11 -16, 3 -16, 7 -22'), '#5a2412') +
      flat('-11 -9 .1, 0 -6, 11 -9 .1, 4 -2, -4 -2', '#ffe27a', 'stroke="#5a2412" stroke-width="2"') +
      stroke('M0 -25Q2 -33 9 -34', '#5a8a3a', 4.4),
  );

/**
 * The index alone decides the look, so a given stone is the same on every draw and the pattern
 * repeats after 12. The remainder by 3 lowers the stone by 0 to 2 units and puts moss on every
 * third one; the remainder by 4 picks the darker grey. For i = 5 the top is at -18, with no moss,
 * in dark grey; for i = 9 it is at -20, mossy and dark. It expects whole numbers from 0 up, as a
 * negative index gives negative remainders.
 */
export const wallStone = (i: number): Svg =>
  vol(rrect(-15, -20 + (i % 3), 30, 24, 7), i % 4 === 1 ? '#8d93b4' : '#9aa3c0', {
    soft: 4,
    line: 2.6,
    inside: i % 3 ? '' : flat(ellipse(-4, -20, 14, 6), '#7fae62'),
  });

/**
 * The glow lies beneath the wax and the flame, and the flame reaches 1 unit below the top of the
 * wax so that no gap shows.
 */
export const candle = (): Svg =>
  soft(0, -14, 22, 20, '#ffd25a', 0.75) +
  vol(rrect(-4, -12, 8, 13, 2), '#fff4dc', { soft: 2, line: 2 }) +
  flat('0 -22 .1, 4 -15, 0 -11, -4 -15', '#ffb02e');

/**
 * The wreath is a ring of six green beads around (-20, -6); the red one goes on last, over the gap
 * at the bottom of the ring.
 */
export const tombstone = (): Svg =>
  props.tomb() +
  at(
    [-20, -6],
    scatter('-9 0, -3 -8, 6 -9, 11 -2, 7 6, -4 7', (x, y) => bead(x, y, 5, '#5fae5a', { line: 2 })) +
      bead(0, 8, 4, '#ff6a7a', { line: 1.8 }),
  );

/**
 * The 1.18 scale applies to the tree alone. The owl is placed in unscaled units, so changing the
 * scale shifts the branches under it and its offset has to be set again.
 */
export const owlTree = (): Svg =>
  at([0, 0, 1.18], props.deadTree()) +
  at(
    [1, -47],
    vol('-10 8, -11 -8 .5, -9 -15 .1, -4 -11 |', '#c98a5a', { soft: 3, line: 2.2 }) +
      bead(-4.5, -4, 4.4, '#fff6c0', { line: 1.6 }) +
      bead(4.5, -4, 4.4, '#fff6c0', { line: 1.6 }) +
      flat(ellipse(-4, -4, 1.8) + ellipse(4, -4, 1.8), '#2a1030') +
      flat(poly('-2 -1, 2 -1, 0 3'), '#ff9a2e'),
  );

// Beach ------------------------------------------------------------------------

export const shell = (color: Color): Svg =>
  flat('0 5 .3, -9 -3, -6 -10, 0 -12, 6 -10, 9 -3', color, 'stroke="#b07a6a" stroke-width="1.6"') +
  stroke('M0 4V-9M0 4L-5 -7M0 4L5 -7', '#b07a6a', 1.4);

/**
 * Only points at x = 0 or to the right are written out: the top arm and two others. The left arms
 * depend on the closing bar.
 */
export const starfish = (): Svg =>
  vol('0 -15 .5, 4 -5, 15 -6 .5, 7 2, 10 12 .5, 0 7 |', '#ff8a5a', { soft: 3, line: 2 });

/**
 * The stripes drop 4 units from left to right, like the top and bottom edges of the towel, and
 * they run past both sides so that their ends do not show.
 */
export const towel = (color: Color): Svg =>
  vol(poly('-34 -54, 38 -50, 32 52, -40 48'), color, {
    soft: 4,
    line: 2.2,
    shade: 0.4,
    inside: stroke('M-50 -30L50 -26M-50 34L50 38', '#fffaf0', 8),
  });

/**
 * The smaller, darker tuft is painted second, in front of the larger one and a little to the
 * right.
 */
export const duneGrass = (): Svg => at([0, 0, 1.5], grassTuft('#b9b45a')) + at([9, 2, 1.2], grassTuft('#a3a64e'));

/**
 * Goes from the chair to the pole to the canopy, since the canopy must cover the top of the pole.
 * The three red panels all narrow to a point near (-8, -150), and the last bead hides where they
 * meet.
 */
export const parasol = (): Svg =>
  cast(76, 26, 12, 0) +
  vol(poly('-6 -34, 46 -20, 50 -2, -2 -14'), '#fff4e0', {
    soft: 4,
    line: 2.6,
    inside: stroke('M6 -40L10 0M22 -36L26 4M38 -32L42 8', '#4fb0e0', 6),
  }) +
  vol(poly('-12 -62, 4 -58, 0 -14, -10 -20'), '#fff4e0', {
    soft: 4,
    line: 2.6,
    inside: stroke('M-20 -44H20M-20 -28H20', '#4fb0e0', 6),
  }) +
  stroke('M-2 2L48 8M-2 -14L-8 6M48 -2L54 10', '#a9683c', 5) +
  cord('M-18 4L-8 -128', '#f4ead8', 6) +
  vol('-84 -84 .3, -64 -124, -10 -146, 44 -128, 74 -88 .3, 34 -96, -8 -94, -50 -96', '#fffaf0', {
    soft: 9,
    inside:
      flat('-96 -80 .2, -60 -130, -10 -150 .1, -50 -92', '#ff6a5a') +
      flat('-18 -90 .2, -16 -130, -8 -150 .1, 4 -130, 12 -90 .2', '#ff6a5a') +
      flat('40 -92 .2, 20 -130, -6 -150 .1, 60 -128, 90 -80 .2', '#ff6a5a'),
  }) +
  bead(-10, -147, 5, '#ffd23f');

export const sandcastle = (): Svg => {
  const sand: Color = '#e8b96a';
  // Here w is half the width at the foot and h the height of the wall, which narrows to 0.82 of w
  // at the top. The three battlements are 0.4w wide and centred 0.6w apart: for w = 26 that is
  // 10.4 wide with gaps of 5.2. Their outer edge at 0.8w stays just within the wall top, and they
  // sink 3 units into it so that no seam opens.
  const tower = (x: number, w: number, h: number): Svg =>
    vol(
      [
        [x - w, 4, 0.2],
        [x - w * 0.82, -h, 0.2],
        [x + w * 0.82, -h, 0.2],
        [x + w, 4, 0.2],
      ],
      sand,
      { soft: 6 },
    ) +
    scatter('-0.6, 0, 0.6', (k) =>
      vol(rrect(x + k * w - w * 0.2, -h - 9, w * 0.4, 12, 2), sand, { soft: 2, line: 2.4 }),
    );
  // The middle tower comes after the side ones because it overlaps each by 10 units and has to
  // stand in front. The door, flagpole and shells sit at fixed points that match these tower
  // sizes, so resizing a tower means moving them as well; the pole, for one, starts at -74, just
  // under the battlement top at -75.
  return (
    cast(76, 26) +
    flat('-66 4, -40 -10, 0 -12, 44 -10, 68 4, 40 16, -40 16', '#f0cf90') +
    tower(-36, 20, 46) +
    tower(38, 20, 46) +
    tower(0, 26, 66) +
    vol('-9 6 .2, -9 -18, 0 -26 |', '#8a5a3a', { soft: 3, line: 2.4 }) +
    cord('M0 -74V-100', '#f4ead8', 3) +
    flat('1 -100 .1, 24 -94 .2, 1 -84 .1', '#f4493f', 'stroke="#3b1a36" stroke-width="2.4"') +
    at(
      [58, 12],
      vol('-12 -22 .2, 12 -22 .2, 9 2 .3, -9 2 .3', '#4fb0e0', { soft: 4, line: 2.6 }) +
        stroke('M-11 -24Q0 -38 11 -24', '#ffd23f', 3.4),
    ) +
    scatter('-46 -20, 46 -18, 0 -44', (x, y) => at([x, y, 0.6], shell('#fff0e4')))
  );
};

// Snow -------------------------------------------------------------------------

export const fir = (lights = false): Svg => {
  // Here y is the level of the branch tips, w the half width and h the height. The outline lists
  // the right half from top to bottom and is then mirrored, while the snow is given in full so
  // that its lower edge is uneven. The snow starts 6 units above the tip and reaches past the
  // sides, so that it leaves no green along the top.
  const tier = (y: number, w: number, h: number): Svg =>
    vol(
      mirrored([
        [0, y - h, 0.2],
        [w * 0.5, y - h * 0.4],
        [w, y, 0.2],
        [w * 0.5, y - 5, 0.4],
        [0, y + 4],
      ]),
      '#3f9a8a',
      {
        soft: 8,
        inside: flat(
          [
            [0, y - h - 6],
            [w * 0.6, y - h * 0.34],
            [w * 0.3, y - h * 0.3],
            [w * 0.1, y - h * 0.16],
            [-w * 0.2, y - h * 0.36],
            [-w * 0.5, y - h * 0.18],
            [-w * 0.66, y - h * 0.34],
          ],
          '#f4fbff',
        ),
      },
    );
  const colors: Color[] = ['#ff5a5a', '#ffd23f', '#7fd0ff', '#ff9ad0'];
  // Colour follows from x: adding 40 keeps the index from going negative for any x down to -40,
  // and x = -34 gives 6 % 4 = 2, the blue. A new bulb needs a whole-number x in that range,
  // because the non-null mark would hide a failed lookup from the compiler.
  const bulbs = scatter(
    '-34 -34, -6 -26, 28 -36, -20 -78, 16 -80, 0 -118',
    (x, y) => soft(x, y, 11, 11, '#fff6a0', 0.8) + bead(x, y, 4.4, colors[(x + 40) % 4]!, { line: 1.8 }),
  );
  // Tiers go from the bottom up, each covering the tip of the one below: the first ends at -80 and
  // the second starts at -58. The star's -152 is the tip of the last tier (-98 - 54), so the two
  // must change together. Bulbs and star appear only when lights are asked for.
  return (
    cast(56, 18) +
    vol(rrect(-9, -24, 18, 28, 4), '#8a5a4a', { soft: 4 }) +
    tier(-18, 60, 62) +
    tier(-58, 48, 56) +
    tier(-98, 34, 54) +
    (lights ? bulbs + at([0, -152], icon('star', 26, { line: 2.4 })) : '')
  );
};

/**
 * The arms are stroked before the snowballs so that the middle one hides their inner ends. The
 * balls overlap by 15 and 11 units, and the scarf, painted later, covers the join under the head.
 */
export const snowman = (): Svg =>
  cast(46, 16) +
  stroke('M-26 -58L-48 -74M-42 -70L-50 -64M26 -58L46 -78M40 -72L50 -72', '#7a4a3a', 4.4) +
  vol(ellipse(0, -24, 36, 29), '#f4fbff', { soft: 9, shade: 0.6 }) +
  vol(ellipse(0, -62, 27, 24), '#f4fbff', { soft: 8, shade: 0.6 }) +
  vol(ellipse(0, -94, 21, 19), '#f4fbff', { soft: 7, shade: 0.6 }) +
  flat(
    ellipse(-7, -97, 2.8, 3.4) + ellipse(8, -97, 2.8, 3.4) + ellipse(0, -64, 2.6) + ellipse(0, -52, 2.6),
    '#2a2342',
  ) +
  stroke('M-13 -105L-4 -108M13 -105L4 -108M-6 -84Q0 -89 6 -84', '#2a2342', 2.6) +
  vol('-2 -95 .3, -22 -88 .1, -1 -90 .3', '#ff9a2e', { soft: 2, line: 2 }) +
  vol('-22 -82, 0 -74, 22 -82, 22 -72, 0 -64, -22 -72', '#f4493f', { soft: 4, line: 2.6 }) +
  vol('8 -72 .2, 20 -70 .2, 18 -44 .2, 8 -46 .2', '#f4493f', { soft: 3, line: 2.6 }) +
  vol('-17 -108 .2, -13 -130 .3 |', '#4fb0e0', { soft: 4 }) +
  stroke('M-17 -110Q0 -104 17 -110', '#fff', 4);

/**
 * Shadow and heap are scaled together, so the shadow keeps its proportion at any size. It uses a
 * paler blue than the shared shadow helper.
 */
export const snowHeap = (s = 1): Svg =>
  at(
    [0, 0, s],
    soft(6, 4, 34, 11, '#7a8ac0', 0.5) +
      vol('-34 5 .3, -26 -10, -8 -18, 12 -15, 28 -6, 34 5 .3, 0 9', '#f2f8ff', { soft: 7, line: 2.4, shade: 0.5 }),
  );

/**
 * The glow is painted first, behind everything. The roof and base come after the glass and cover
 * its upper and lower edges.
 */
export const lantern = (): Svg =>
  soft(0, -26, 40, 34, '#ffd27a', 0.7) +
  cast(14, 5, 4, 0) +
  vol(rrect(-10, -36, 20, 26, 4), '#ffe9a0', { soft: 4, line: 3.4, ink: '#4a4f74' }) +
  vol('-14 -36 .2, 0 -47 .3, 14 -36 .2', '#4a5488', { soft: 3 }) +
  vol(rrect(-13, -11, 26, 7, 3), '#4a5488', { soft: 3 });

/**
 * Rows of four, three and two logs. Logs are 26 wide and 26 apart, so neighbours touch, and each
 * row is shifted by 13 to rest between the logs below. Rows rise by 21 against a log height of 24,
 * which closes the gaps. The lowest row ends exactly at y = 0.
 */
export const logPile = (): Svg =>
  cast(64, 16, 6, 0) +
  scatter('-40 -12, -14 -12, 12 -12, 38 -12, -27 -33, -1 -33, 25 -33, -14 -54, 12 -54', (x, y) =>
    vol(ellipse(x, y, 13, 12), '#d9a066', { soft: 3, line: 2.8, inside: stroke(ellipse(x, y, 7, 6), '#a9683c', 2) }),
  ) +
  vol('-30 -64 .4, -6 -74, 16 -72, 28 -62 .4, 0 -60', '#f4fbff', { soft: 4, line: 2.4 });

/**
 * For the windows x is the left edge, so the glow is centred at x + 14, half the pane's width. The
 * glow lies over the planks but under the pane. The snowy roof follows the walls to cover their
 * top edge, and the chimney follows the roof to stand in front of it.
 */
export const hut = (): Svg =>
  cast(120, 26, 10, 0) +
  vol(rrect(-86, -92, 172, 96, 4), '#a9683c', {
    soft: 10,
    inside: stroke('M-100 -66H100M-100 -40H100M-100 -14H100', '#7a4430', 4),
  }) +
  vol(rrect(-20, -62, 40, 66, 5), '#6b3f2a', { soft: 5 }) +
  scatter(
    '-62, 36',
    (x) =>
      soft(x + 14, -48, 30, 26, '#ffd27a', 0.8) +
      vol(rrect(x, -62, 28, 28, 4), '#ffe27a', {
        soft: 4,
        over: stroke(`M${x + 14} -62V-34M${x} -48H${x + 28}`, '#6b3f2a', 3),
      }),
  ) +
  vol('-112 -82 .4, -60 -142, 0 -168 | 70 -92, 30 -84, -20 -94, -64 -84', '#f4fbff', { soft: 13, shade: 0.6 }) +
  vol(rrect(44, -168, 24, 40, 3), '#b06a5a', { soft: 4 }) +
  vol(ellipse(56, -168, 17, 6), '#f4fbff', { soft: 3, line: 2.4 });

// Fairground -----------------------------------------------------------------------

export const post = (color: Color): Svg =>
  cast(12, 5, 3, 0) +
  vol(rrect(-5, -38, 10, 40, 4), '#f4ead8', {
    soft: 3,
    line: 2.6,
    inside: flat(rrect(-8, -28, 16, 7) + rrect(-8, -13, 16, 7), color),
  }) +
  bead(0, -40, 6, '#ffd23f');

/**
 * The wall cloth is 184 wide, twice the 92 of the wall's left edge, and the roof is painted later
 * to hide the wall's top. The four pale roof panels meet at (0, -170), 10 units above the peak, so
 * that they are already spreading where the roof begins.
 */
export const tent = (color: Color): Svg =>
  cast(120, 26, 10, 0) +
  vol('-92 4 .2, -88 -70 .2 |', '#fff4e0', { soft: 10, inside: cloth(184, 130, color, 7) }) +
  vol('-24 4 .2, -10 -40, 0 -60 .2 |', '#4a2358', { soft: 5 }) +
  vol(
    '-110 -64 .3, -48 -118, 0 -160 .3 | 82 -58 .3, 54 -70 .3, 28 -58 .3, 0 -70 .3, -28 -58 .3, -54 -70 .3, -82 -58 .3',
    color,
    {
      soft: 11,
      inside: flat(
        poly('0 -170, -52 -50, -24 -50') +
          poly('0 -170, 24 -50, 52 -50') +
          poly('0 -170, -120 -50, -84 -50') +
          poly('0 -170, 84 -50, 120 -50'),
        '#fff4e0',
      ),
    },
  ) +
  cord('M0 -158V-180', '#f4ead8', 3) +
  flat('1 -182 .1, 24 -175 .2, 1 -166 .1', '#ffd23f', 'stroke="#3b1a36" stroke-width="2.4"');

/** The roof of a merry-go-round. */
export const carousel = (): Svg => {
  const colors: Color[] = ['#f2503c', '#fff4e0', '#4fb0e0', '#fff4e0'];
  // Each wedge is 25 wide at its base, so twelve of them run from -150 to 150 without a gap. Cream
  // fills every odd place, and the even ones switch between red and blue. The bases stop at -40,
  // which leaves the canopy's own cream as a border beneath.
  const wedge = (i: number): Svg =>
    flat(
      poly([
        [0, -130],
        [-150 + i * 25, -40],
        [-125 + i * 25, -40],
      ]),
      colors[i % 4]!,
    );
  // The posts start at -40, above the lower edge of the roof, and are painted before it so that
  // their tops are hidden.
  return (
    cast(150, 34, 10, 0) +
    scatter('-100, -36, 36, 100', (x) => cord(`M${x} -40V0`, '#ffd23f', 6)) +
    vol('-130 6, 0 24, 130 6, 130 -4, 0 10, -130 -4', '#8a5cf0', { soft: 6 }) +
    vol('0 -140 .3, 60 -92, 146 -56 .4, 120 -30, 0 -16 |', '#fff4e0', {
      soft: 12,
      inside: Array.from({ length: 12 }, (_, i) => wedge(i)).join(''),
    }) +
    Array.from({ length: 9 }, (_, i) => {
      const x = -128 + i * 32;
      // The lights follow the curved edge of the roof. Dividing by 128 turns x into -1 to 1, and
      // the cosine, in radians, then gives -22 in the middle and about -35.3 at both ends. If the
      // number or spacing of lights changes, the 128 has to change with it.
      const y = -38 + Math.cos((x / 128) * 1.4) * 16;
      // With nine lights the even places are pink, so both ends and the middle match and the row
      // is symmetrical.
      return soft(x, y, 13, 13, '#fff6a0', 0.8) + bead(x, y, 5, i % 2 ? '#ffd23f' : '#ff8ac0', { line: 2 });
    }).join('') +
    bead(0, -142, 10, '#ffd23f')
  );
};

/**
 * The awning reaches up to -142, so its cloth takes a height of 160. In the popcorn list the third
 * number is the radius of each piece.
 */
export const popcornCart = (): Svg =>
  cast(70, 22) +
  vol(rrect(-44, -58, 88, 46, 5), '#f2503c', { soft: 7, inside: flat(rrect(-60, -40, 120, 9), '#ffd23f') }) +
  vol(rrect(-40, -112, 80, 56, 4), '#d9f5ff', {
    soft: 6,
    inside: scatter('-30 -62 9, -14 -66 10, 4 -64 10, 22 -66 10, 34 -60 8, -22 -74 8, -4 -78 8, 14 -76 8', (x, y, r) =>
      bead(x, y, r, '#fff0b0', { line: 1.8 }),
    ),
  }) +
  vol('-60 -106 .2, -48 -142 .3 |', '#fffaf0', { soft: 6, inside: cloth(120, 160, '#f2503c', 6) }) +
  scatter(
    '-30, 30',
    (x) =>
      vol(ellipse(x, -8, 16), '#ffd23f', { soft: 4 }) +
      stroke(`M${x - 14} -8H${x + 14}M${x} -22V6`, '#8a4a12', 3) +
      bead(x, -8, 4, '#f2503c', { line: 2 }),
  ) +
  stroke('M44 -44H62V-52', '#8a5a3a', 6);

/**
 * The pole is painted before the animal, so the body hides its middle and it seems to pass
 * through. The legs also come before the body, which covers their upper ends; the saddle comes
 * after it. The knob at x = 2 caps the pole and has to keep the same x.
 */
export const horse = (): Svg =>
  cast(54, 18) +
  vol(ellipse(0, 0, 34, 10), '#8a5cf0', { soft: 4 }) +
  cord('M2 0V-146', '#ffd23f', 7) +
  vol('44 -62, 62 -74, 64 -48, 56 -30 .2, 48 -48', '#ff8ac0', { soft: 4 }) +
  cluster(
    [
      limb(-26, -44, 8, -44, -20, 5),
      limb(-16, -42, 8, -20, -14, 5),
      limb(32, -42, 8, 26, -14, 5),
      limb(38, -46, 8, 54, -22, 5),
    ],
    '#fff6ec',
    { soft: 4 },
  ) +
  vol('-34 -50, -30 -74, 0 -74, 36 -78, 50 -60, 42 -40, 6 -36, -26 -38', '#fff6ec', { soft: 8 }) +
  vol('-18 -60 .4, -30 -92, -40 -108, -62 -96, -64 -84 .5, -44 -80, -38 -54 .4', '#fff6ec', { soft: 7 }) +
  cluster(
    ['-34 -112, -20 -104, -16 -84, -10 -64 .2, -22 -74, -30 -96', '-40 -116 .3, -26 -122, -22 -108 .3'],
    '#ff8ac0',
    { soft: 4 },
  ) +
  vol('-16 -78 .3, 18 -80 .3, 16 -58 .3, -12 -56 .3', '#4fb0e0', {
    soft: 5,
    inside: flat(ellipse(2, -68, 5), '#ffd23f'),
  }) +
  flat(ellipse(-49, -97, 3, 3.6), '#2a1030') +
  stroke('M-62 -90L-46 -86L-40 -102', '#f2503c', 3) +
  bead(2, -148, 8, '#ffd23f');
