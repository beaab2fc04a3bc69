// What sits on a head, in the measures of the skull: x -55 to 55, its top at y -118, the brows near y -88.

import {
  at,
  bead,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  type Point,
  poly,
  ramp,
  type Svg,
  scatter,
  smooth,
  stroke,
  vol,
} from '../draw';

/** Two bands of cloth, knotted behind the head. */
export const headband = (color: Color, second: Color): Svg => {
  // The knot's two ends are painted before this band, so the band hides their roots near x 48.
  const band = smooth('-50 -99 .2, -20 -106, 18 -107, 51 -97 .2, 54 -83 .2, 20 -93, -22 -92, -56 -84 .2');
  return (
    cluster(['48 -92 .3, 66 -104, 74 -98 .2, 64 -88', '48 -90 .3, 68 -86, 74 -74 .2, 58 -78'], color, { soft: 4 }) +
    vol(band, color, { soft: 5, inside: stroke('M-56 -91Q-20 -99 20 -100Q40 -98 56 -90', second, 4) })
  );
};

/** A cloth over the whole crown, knotted at the back. */
export const bandana = (color: Color, dots: Color): Svg =>
  cluster(['46 -92 .3, 70 -110, 84 -104 .2, 68 -92', '46 -90 .3, 74 -86, 84 -66 .2, 60 -76'], color, { soft: 4 }) +
  vol('-56 -84 .3, -50 -112, -22 -130, 14 -132, 44 -116, 56 -84 .3, 24 -96, -22 -96', color, {
    soft: 9,
    inside: scatter('-34 -108, -14 -120, 10 -108, 30 -120, -8 -102, 42 -100, 28 -102, -46 -96', (x, y) =>
      flat(ellipse(x, y, 4.4), dots),
    ),
  }) +
  bead(50, -91, 8, color);

export const melonHelmet = (): Svg => {
  const dome = smooth('-62 -84 .2, -58 -112, -34 -136, 0 -144, 36 -134, 58 -110, 62 -80 .2, 30 -90, 0 -93, -32 -92');
  // Makes one zigzag stripe of the rind; x is where it would run at the widest part of the dome
  // and w is half its width there.
  const zig = (x: number, w: number): string => {
    const left: Point[] = [];
    const right: Point[] = [];
    for (let i = 0; i <= 6; i++) {
      // Seven steps from y -150 to -78 overshoot the dome at the top and bottom, so a stripe
      // leaves no gap at either edge.
      const y = -150 + i * 12;
      // Narrows the stripes towards the top, like lines of longitude. At i 0 the factor is about
      // 0.16, so the stripe for x 60 starts near 10; at i 5 it is almost 1 and the stripe sits
      // near 60.
      const k = Math.sin(((i + 0.6) / 7) * 1.9);
      const cx = x * k;
      // Shifts odd steps right and even ones left by 3, which gives the zigzag. Both sides get the
      // same shift, so the width is unaffected.
      const q = i % 2 ? 3 : -3;
      left.push([cx - w * k + q, y]);
      // Adding at the front keeps the right side in reverse order. The joined outline then goes
      // down the left and back up the right; with push it would cross itself.
      right.unshift([cx + w * k + q, y]);
    }
    return poly([...left, ...right]);
  };
  // Painted after the dome, whose lower edge it hides.
  const rim = smooth('-64 -86 .2, -32 -97, 0 -99, 32 -96, 64 -83 .2, 62 -72 .2, 30 -84, 0 -87, -32 -85, -63 -75 .2');
  return (
    vol(dome, '#6cc04a', {
      soft: 12,
      inside: [-56, -28, 2, 32, 60].map((x) => flat(zig(x, 6.5), '#1f7a3d')).join(''),
    }) +
    vol(rim, '#eaf7c6', { soft: 4, inside: stroke('M-64 -74Q-32 -86 0 -88Q32 -86 64 -72', '#f0485a', 8) }) +
    stroke('M10 -142q3 -10 12 -12', '#3f7a2c', 6)
  );
};

/**
 * Three puffs and the band form one cluster. The pleats are stroked afterwards, since they have to
 * lie on the band.
 */
export const chefHat = (): Svg =>
  cluster(
    [
      ellipse(-34, -140, 24, 21),
      ellipse(36, -138, 25, 22),
      ellipse(2, -152, 30, 25),
      '-42 -124 .3, 0 -134, 42 -122 .3, 38 -92 .3, 0 -100, -42 -94 .3',
    ],
    '#f7f3ff',
    { soft: 9, shade: 0.55 },
  ) + stroke('M-18 -124L-16 -106M4 -127L4 -108M24 -125L23 -106', '#c9bfe0', 3);

export const nightcap = (color: Color, second: Color): Svg => {
  // The cap bends over to the right and its tip hangs at about (78, -66). The three balls of the
  // tassel are placed around that point, so move them along with the tip. The pale brim comes last
  // and covers the lower edge of the cap.
  const cap = smooth('-52 -88 .3, -40 -124, 4 -146, 50 -136, 78 -106, 84 -70, 72 -62, 60 -88, 50 -98 .4, 0 -104');
  return (
    vol(cap, color, {
      soft: 10,
      inside: scatter('-20 -120, 14 -132, 44 -122, 66 -98, 0 -110, 32 -108', (x, y) =>
        flat(ellipse(x, y, 4.5), second),
      ),
    }) +
    cluster([ellipse(72, -58, 9), ellipse(84, -62, 8), ellipse(80, -50, 9)], '#fff4e0', { soft: 4 }) +
    vol('-58 -92, -20 -108, 20 -110, 56 -94, 54 -80, 20 -94, -20 -93, -56 -78', '#fff4e0', { soft: 5 })
  );
};

/**
 * The two flaps start at the lower corners of the carton, (-62, -84) and (62, -92), and are
 * painted over it. If a corner moves, the flap's first point has to follow.
 */
export const box = (): Svg =>
  vol(poly('-56 -150, 50 -156, 62 -92, -62 -84'), '#d9a066', {
    soft: 8,
    shade: 0.6,
    inside:
      flat(poly('-9 -156, 9 -156, 12 -86, -9 -82'), '#efd7a0') +
      at([36, -112, 1, -3], stroke('M-7 8V-8M-12 -3L-7 -9L-2 -3M7 8V-8M2 -3L7 -9L12 -3', '#8a4b2f', 3.4)),
  }) +
  vol(poly('-62 -84, -80 -66, -30 -72, 0 -86'), '#e7b67c', { soft: 5 }) +
  vol(poly('62 -92, 82 -80, 40 -74, 4 -86'), '#c98d55', { soft: 5 });

/** Glass bowl over the whole head, with its own small inhabitant. */
export const fishbowl = (): Svg =>
  `<g opacity=".96">` +
  flat(ellipse(-2, -62, 76, 74), '#bfeaff', 'opacity=".26"') +
  flat('-76 -70, -40 -78, 0 -70, 40 -78, 74 -70, 66 -20, 34 6, -2 12, -40 4, -68 -22', '#4ab8ee', 'opacity=".28"') +
  stroke('M-76 -70Q-56 -80 -38 -74T0 -72T38 -75T74 -70', '#e6fbff', 3, 'opacity=".9"') +
  '</g>' +
  at(
    [40, -40],
    vol('-12 0, 0 -8, 12 -2, 22 -9 .2, 20 0, 22 8 .2, 12 2, 0 8', '#ff9130', { soft: 3, line: 2.2 }) +
      flat(ellipse(-5, -2, 1.8), '#2a1030'),
  ) +
  stroke(ellipse(-2, -62, 76, 74), '#1d3a5c', 4) +
  stroke(ellipse(-2, -62, 72.5, 70.5), '#eafcff', 2.5, 'opacity=".55"') +
  stroke('M-62 -86Q-54 -112 -30 -122', '#ffffff', 8, 'opacity=".85"') +
  stroke('M-66 -66L-65 -72', '#ffffff', 8, 'opacity=".85"') +
  vol('-40 -2, 0 6, 40 -2, 46 10, 0 20, -46 10', '#e2b13c', { soft: 4 });

/**
 * The strap is painted first and shows mainly at the sides, because the frame covers x -46 to 44.
 * The glass repeats the frame's outline a little smaller, which leaves an even border.
 */
export const goggles = (): Svg =>
  cord('M-56 -88Q0 -104 56 -88', '#4d63b8', 7, '#27305e', 13) +
  vol('-44 -112, 0 -120, 40 -112, 44 -92, 22 -84, 0 -92, -24 -84, -46 -92', '#ffb02e', { soft: 5 }) +
  vol('-36 -107, 0 -113, 33 -107, 35 -95, 20 -91, 0 -98, -22 -91, -37 -95', '#58c8f2', {
    soft: 4,
    line: 2.4,
    over: stroke('M-26 -97L-16 -107M-14 -98L-7 -106', '#ffffff', 4, 'opacity=".8"'),
  });

/** A crown of cutlery, for a king of scrap. */
export const scrapCrown = (): Svg => {
  // Draws a fork upright around its own foot, then turns and places it. The points all have a
  // negative x, so they describe just the left side; the text closes with a bar, as in the toast
  // below.
  const fork = (x: number, y: number, angle: number, color: Color): Svg =>
    at(
      [x, y, 1, angle],
      vol('-5 6 .3, -5 -18, -12 -28, -12 -48 .3, -7 -48 .3, -7 -32 .3, -2.5 -32 .3, -2.5 -50 .3 |', color, {
        soft: 4,
        line: 2.8,
      }),
    );
  // Order matters: the golden fork overlaps the two silver ones, the band hides the feet of all
  // three, and the jewels lie on the band. Their heights, -106, -115 and -105, follow its curve.
  return (
    fork(-38, -104, -24, '#c3cbe2') +
    fork(38, -104, 24, '#c3cbe2') +
    fork(0, -112, 0, '#ffd257') +
    vol('-56 -92 .2, 0 -106, 56 -90 .2, 59 -112 .2, 0 -128, -59 -114 .2', '#ffbe2e', {
      soft: 6,
      inside: stroke('M-60 -98Q0 -112 60 -96', '#c9741a', 3),
    }) +
    bead(-36, -106, 7.5, '#ff4d5e') +
    bead(0, -115, 7.5, '#4ad2ff') +
    bead(36, -105, 7.5, '#7ee04a')
  );
};

/**
 * The crown's ribs lean together at the top: the one that starts at x 36 ends at x 9. The cuff has
 * twelve upright ribs 10.5 apart, from x -58 to 57.5, and covers the lower ends of the crown's
 * ribs.
 */
export const beanie = (color: Color, second: Color): Svg =>
  vol('-56 -88 .3, -52 -118, -24 -138, 10 -140, 44 -126, 57 -86 .3, 28 -98, -28 -98', color, {
    soft: 9,
    inside: [-36, -18, 0, 18, 36]
      .map((x) => stroke(`M${x} -92Q${x * 0.9} -120 ${x * 0.25} -142`, ramp(color).dark, 3))
      .join(''),
  }) +
  vol('-59 -94 .4, -24 -106, 22 -106, 59 -92 .4, 59 -76 .4, 22 -90, -24 -90, -59 -78 .4', second, {
    soft: 5,
    inside: Array.from({ length: 12 }, (_, i) => stroke(`M${-58 + i * 10.5} -110V-70`, ramp(second).dark, 2.4)).join(
      '',
    ),
  }) +
  cluster([ellipse(-4, -146, 10), ellipse(8, -146, 10), ellipse(2, -154, 10), ellipse(2, -141, 9)], second, {
    soft: 4,
    seam: 0,
  });

/**
 * The peak points left, the side to which a turned face slides. It takes the dark tone of the main
 * colour, while the front panel and the button share the second one.
 */
export const cap = (color: Color, second: Color = '#ffffff'): Svg =>
  vol('-54 -88 .3, -46 -118, -8 -134, 34 -126, 56 -84 .3, 24 -96, -24 -98', color, {
    soft: 9,
    inside: flat('-36 -130, -6 -140, 10 -96, -34 -96', second),
  }) +
  vol('-30 -98 .4, -62 -98, -92 -82 .4, -86 -74, -50 -84, -22 -88', ramp(color).dark, { soft: 5 }) +
  vol(ellipse(2, -131, 5), second, { soft: 2, line: 2.4 });

/** A slice of buttered toast, around its own middle. */
export const slice: Svg =
  vol('-34 22 .3, -34 -6, -44 -22, -30 -38, 0 -34 |', '#d9924a', { soft: 7 }) +
  vol('-26 16 .3, -26 -8, -34 -21, -25 -30, 0 -26 |', '#ffe2a6', { soft: 5, line: 0 }) +
  vol('-12 -14, 10 -16, 12 2, -10 4', '#ffd23f', { soft: 4, line: 2 });

/**
 * Moving the slice by -122 puts its lower edge at y -100, below the top of the skull at -118, so
 * it rests on the head without a gap.
 */
export const toast = (): Svg => at([2, -122, 1, -6], slice);

/**
 * The spots are given as x, y and two radii. The cap spans x -70 to 72, well beyond the skull, and
 * its rim stays near the brows.
 */
export const mushroomCap = (color: Color): Svg =>
  vol('-70 -84 .5, -54 -122, 0 -146, 56 -120, 72 -80 .5, 34 -92, 0 -94, -36 -92', color, {
    soft: 11,
    inside: scatter('-34 -112 12 9, 8 -128 13 8, 44 -104 10 9, -4 -104 7 5', (x, y, a, b) =>
      flat(ellipse(x, y, a, b), '#fff4e0'),
    ),
  });
