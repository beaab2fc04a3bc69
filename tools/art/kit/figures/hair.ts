/*
 * Paints hair, beards and glasses as SVG text in the coordinates of a head. Pieces for the scalp
 * take a colour and return the finished drawing at once. Pieces for the face take the colour first
 * and return a function of f, so a look can be chosen early while the slide is supplied when the
 * turned face is drawn. No state is kept between calls.
 */
import {
  at,
  type Color,
  cluster,
  cord,
  ellipse,
  flat,
  points,
  ramp,
  rrect,
  type Svg,
  scatter,
  smooth,
  stroke,
  vol,
} from '../draw';

// Hair on the head ---------------------------------------------------------------

/** Locks that stand up; each as 'x y of its tip, x of its foot, half width'. */
export function tuft(color: Color, locks = '-18 -126 -20 14, 2 -138 2 16, 22 -130 24 14'): Svg {
  // The outline climbs the left side, passes the tip and comes down the right. For '-18 -126 -20
  // 14' the foot spans x -34 to -6, the left side bends at (-30, -123) and the right at (-9,
  // -117), which makes the lock lean unevenly.
  const lock = (x: number, y: number, foot: number, w: number): string =>
    smooth([
      [foot - w, -108, 0.4],
      [(foot - w + x) / 2 - 4, (y - 108) / 2 - 6],
      [x, y, 0.1],
      [(foot + w + x) / 2 + 3, (y - 108) / 2],
      [foot + w, -106, 0.4],
      [foot, -98],
    ]);
  const shapes = locks.split(',').map((text) => {
    // Numbers must be parted by exactly one space: a double space yields an extra 0 and shifts the
    // values after it. The defaults fill in missing numbers only, not ones that fail to parse.
    const [x = 0, y = 0, foot = 0, w = 0] = text.trim().split(' ').map(Number);
    return lock(x, y, foot, w);
  });
  return cluster(shapes, color, { soft: 5 });
}

export const mohawk = (color: Color): Svg =>
  cluster(
    [
      '-42 -100 .4, -52 -128, -48 -136 .1, -28 -126, -14 -108',
      '-24 -108 .4, -30 -142, -22 -150 .1, -4 -132, 6 -110',
      '32 -100 .4, 56 -118, 66 -116 .1, 60 -100, 46 -84',
      '14 -108 .4, 32 -136, 44 -140 .1, 42 -118, 38 -98',
      '-6 -110 .4, 0 -150, 10 -156 .1, 20 -132, 24 -108',
    ],
    color,
    { soft: 6 },
  );

export const bob = (color: Color): Svg =>
  cluster(
    [
      '0 -126, 44 -116, 66 -78, 66 -30, 54 -14 .3, 40 -24, 46 -70, 30 -92, 0 -98',
      '8 -126, -34 -120, -60 -92, -64 -56 .2, -50 -66, -34 -92, -10 -86 .2, 4 -98, 24 -84 .2, 34 -100, 30 -118',
    ],
    color,
    { soft: 8 },
  );

/**
 * The third number is the radius of a curl here, not a property of an outline point.
 */
export const curls = (color: Color): Svg =>
  cluster(
    points('-50 -84 14, 54 -80 15, -46 -104 16, 50 -102 17, -26 -120 18, 30 -120 18, 2 -126 19').map(([x, y, r = 16]) =>
      ellipse(x, y, r),
    ),
    color,
    { soft: 6 },
  );

/** A bald head with a little left above the ears and three hairs on top. */
export const sides = (color: Color): Svg =>
  cluster(['40 -92 .3, 60 -96, 66 -78, 58 -66 .2, 46 -72', '-54 -90 .3, -64 -84, -62 -68 .2, -52 -74'], color, {
    soft: 4,
  }) + stroke('M-20 -118Q2 -132 26 -114M-14 -119Q2 -126 18 -116', color, 3.4);

/**
 * The tie comes last and spans x -10 to 22, centred under the ball at x 6, so it covers the place
 * where ball and hair meet.
 */
export const bun = (color: Color): Svg =>
  cluster(
    [ellipse(6, -138, 19, 17), '-56 -84 .2, -44 -112, 2 -126, 46 -112, 56 -78 .2, 30 -102, 0 -96 .2, -30 -102'],
    color,
    { soft: 7 },
  ) + vol(rrect(-10, -126, 32, 8, 4), '#ff5a7a', { soft: 3, line: 2.4 });

// Hair on the face; f is how far the face has slid to the left ---------------------

export const moustache =
  (color: Color) =>
  (f: number): Svg =>
    at(
      [f, 0],
      cluster(['-2 -32, -20 -34, -36 -20 .1, -22 -18, -4 -22', '2 -32, 20 -34, 36 -20 .1, 22 -18, 4 -22'], color, {
        soft: 4,
      }),
    );

/**
 * Locks are 18 wide but start 12 or 13 apart, so neighbours overlap. The tips reach y 14, 19, 24,
 * 19 and 14, longest in the middle.
 */
export const beard =
  (color: Color) =>
  (f: number): Svg =>
    cluster(
      [-30, -18, -5, 8, 21].map((x, i) =>
        smooth([
          [x + f - 8, -6],
          [x + f - 7, 10],
          [x + f + 1, 24 - Math.abs(i - 2) * 5, 0.1],
          [x + f + 9, 10],
          [x + f + 10, -6],
        ]),
      ),
      color,
      { soft: 4 },
    );

/** Bushy, from ear to ear, around the open mouth. */
export const fullBeard =
  (color: Color) =>
  (f: number): Svg =>
    at(
      [f + 8, 0],
      cluster(
        [
          '38 -44 .3, 42 -10, 26 22, 10 26, 16 4, 26 -16, 30 -40 .3',
          '-50 -44 .3, -58 -8, -46 22, -28 28, -34 4, -42 -14, -42 -40 .3',
          '-40 2, -40 26, -26 34, -22 48 .2, -8 38, 2 44 .2, 8 32, 24 24, 24 0, 4 6, -20 6',
        ],
        color,
        { soft: 7 },
      ) + stroke('M-24 14Q-22 26 -14 32M-2 16Q0 26 -4 34M12 12Q14 20 10 28', ramp(color).deep, 2.6),
    );

export const glasses =
  (color: Color, lens: Color = '#bfeaff') =>
  (f: number): Svg =>
    at(
      [f, 0],
      scatter('-24 -60 18, 20 -61 22', (x, y, r) => {
        const ring = ellipse(x, y, r);
        const shine = stroke(
          `M${x - r * 0.5} ${y - r * 0.1}L${x - r * 0.1} ${y - r * 0.5}`,
          '#ffffff',
          3,
          'opacity=".8"',
        );
        // The tint goes under the rim and the shine on top.
        return flat(ring, lens, 'opacity=".25"') + cord(ring, color, 3.6, '#2b1a3a', 7) + shine;
      }) + stroke('M-6 -62L-2 -62M42 -62L60 -60', '#2b1a3a', 5),
    );
