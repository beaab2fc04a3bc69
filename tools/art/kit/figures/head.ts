/*
 * Draws a head in two pieces, a jaw and a skull with its face, from one description of the body.
 * The tables hold outlines and colours by name, and the names that a look may use are derived from
 * their keys. Both pieces read the same row of teeth and use the same turn, which blends a front
 * outline into a turned one and slides the features left. The jaw slides less than the face, 8
 * against 13 at full turn. Within each piece the order of the joined SVG decides what covers what.
 */
import {
  at,
  blend,
  type Color,
  ellipse,
  flat,
  flip,
  mix,
  type Point,
  type Points,
  type Ramp,
  ramp,
  rrect,
  type Svg,
  scatter,
  smooth,
  soft,
  stroke,
  vol,
} from '../draw';
import type { Body, EyeKind, Eyes } from './look';

/**
 * Left edges are given for a face that looks straight ahead. The upper tooth '-22 9 10' at full
 * turn starts at x -35 and hangs from y -23 to -13.
 */
interface Teeth {
  /** 'left width height, …'. They hang on the skull. */
  upper: string;
  /** They stand on the jaw. */
  lower: string;
  /**
   * Adds a long tongue that hangs out over the lower teeth; the small one inside the mouth is
   * drawn regardless.
   */
  tongue?: boolean;
}

const MOUTHS = {
  gape: { upper: '-22 9 10, 6 9 8', lower: '-30 10 12, 14 10 10' },
  tusks: { upper: '-6 8 7', lower: '-37 12 21, 20 12 21' },
  comb: { upper: '-29 9 9, -18 9 11, -7 9 9, 4 9 11, 15 9 9', lower: '' },
  buck: { upper: '-14 12 17, -1 12 16', lower: '20 8 8' },
  tongue: { upper: '-24 9 9, 12 9 9', lower: '20 9 9', tongue: true },
  bite: { upper: '-26 8 9, -4 8 9, 18 8 8', lower: '-32 9 11, -16 8 8, 6 9 10, 22 8 9' },
  gums: { upper: '', lower: '-8 13 13' },
  saw: {
    upper: '-27 8 7, -17.5 8 10, -8 8 7, 1.5 8 10, 11 8 7, 20.5 8 9',
    lower: '-28 9 8, -16 9 10, -4 9 8, 8 9 10, 20 9 8',
  },
} satisfies Record<string, Teeth>;
export type Mouth = keyof typeof MOUTHS;

/** Small stories on the skin. They are drawn under the shading, so they follow the form. */
const MARKS = {
  stitch: (r: Ramp) => stroke('M24 -104Q34 -94 42 -78M26 -94L34 -101M32 -85L41 -91', r.line, 2.6),
  // It may use spots, a constant defined further down, because the call runs only when a head is
  // drawn. Calling it while the table is being built would throw.
  moss: () =>
    flat('14 -122, 46 -108, 50 -84, 36 -80, 28 -92, 18 -90, 10 -104', '#a9cf4a', 'opacity=".9"') +
    spots('26 -104, 38 -94, 20 -100', 2.6, '#7da535'),
  plaster: () =>
    at(
      [30, -98, 1, 38],
      flat(rrect(-14, -5, 28, 10, 5), '#ffdcae') +
        flat(rrect(-5, -5, 10, 10, 1), '#f2bd84') +
        stroke(rrect(-14, -5, 28, 10, 5), '#a5683c', 1.8),
    ),
  freckles: (r: Ramp) => spots('-36 -38, -30 -33, -41 -31, 24 -36, 31 -33, 28 -28', 2.2, r.deep),
  bruise: () => soft(32, -38, 16, 12, '#7a3aa0', 0.8) + soft(32, -38, 8, 6, '#c25aa0', 0.6),
};
export type Mark = keyof typeof MARKS;

const spots = (places: string, radius: number, color: Color): Svg =>
  scatter(places, (x, y) => flat(ellipse(x, y, radius), color, 'opacity=".8"'));

/** Factors for the width, the height above the eyes and the width below them. */
const SHAPES = {
  round: [1, 1, 1],
  long: [0.93, 1.08, 0.92],
  wide: [1.1, 0.93, 1.06],
  pear: [0.94, 0.92, 1.12],
  egg: [1.03, 1.08, 0.88],
  flat: [1.08, 0.8, 0.98],
} as const;
export type HeadShape = keyof typeof SHAPES;

/**
 * Outlines are centred near x 0; head() moves the chosen one along with the face.
 */
const NOSES = {
  snub: '-5 -58, -14 -44, -11 -35, 2 -35, 6 -43, 2 -56',
  long: '-4 -60, -16 -40, -15 -27, -2 -26, 4 -38, 2 -56',
  flat: '-8 -46, -15 -38, -8 -33, 8 -33, 14 -39, 6 -47',
  hook: '-2 -58, -12 -46, -22 -34 .5, -12 -31, 3 -36, 4 -54',
  ball: '-8 -52, -16 -44, -14 -34, -4 -30, 6 -35, 7 -46, 0 -53',
} satisfies Record<string, Points>;
export type Nose = keyof typeof NOSES;

/**
 * Grows downwards from its top left corner and tapers to a tip at half its width. The jaw turns it
 * by 180 degrees for the lower row.
 */
const tooth = (x: number, y: number, w: number, h: number): Svg =>
  vol(
    [
      [x, y, 0.2],
      [x + w, y, 0.2],
      [x + w * 0.9, y + h * 0.7],
      [x + w * 0.5, y + h],
      [x + w * 0.1, y + h * 0.7],
    ],
    '#fbeec2',
    { line: 1.7, soft: 3, shade: 0.5 },
  );

interface Eye {
  skin: Color;
  iris: Color;
  /**
   * Shift of the iris from the centre, in radii of the eye.
   */
  look: readonly [number, number];
  /**
   * Share of the eye's height that the lid covers: 0 leaves it open, 1 reaches the bottom.
   */
  lid: number;
  tilt: number;
  kind: EyeKind | undefined;
}

/** An eyeball with a glowing iris under a heavy lid. */
function eye(x: number, y: number, r: number, { skin, iris, look, lid, tilt, kind }: Eye): Svg {
  const tone = ramp(skin);
  // Buttons and shut eyes return early, so look, lid and tilt have no effect on them.
  if (kind === 'button') {
    const holes = [-1, 1].flatMap((i) => [-1, 1].map((j) => ellipse(x + i * r * 0.22, y + j * r * 0.22, r * 0.12)));
    const ring = stroke(ellipse(x, y, r * 0.62), tone.line, 1.8, 'opacity=".6"');
    return vol(ellipse(x, y, r * 0.95), iris, { line: 2.8, soft: 4, over: ring }) + flat(holes.join(''), tone.line);
  }
  if (kind === 'shut') {
    const [a, b] = [r * 0.7, r * 0.5];
    return stroke(`M${x - a} ${y - b}L${x + a} ${y + b}M${x + a} ${y - b}L${x - a} ${y + b}`, tone.line, 5.5);
  }
  const reach = r * 1.4;
  // For the far eye at y -62 with r 15 and lid 0.34 this gives -66.8. A tilt of -0.22 then puts
  // the left end at -70.1 and the right end at -63.5, lower towards the nose.
  const cut = y - r + r * 2 * lid;
  const slant = tilt * r;
  // Leaves out the leading command, so the same curve can close the filled lid after an L and be
  // stroked alone after an M.
  const edge = `${x + reach} ${cut - slant}Q${x} ${cut + r * 0.25} ${x - reach} ${cut + slant}`;
  const [ix, iy] = [x + look[0] * r, y + look[1] * r];
  const inside =
    flat(ellipse(ix, iy, r * 0.5), iris) +
    flat(ellipse(ix, iy + r * 0.14, r * 0.36, r * 0.32), mix(iris, '#ffe98a', 0.6)) +
    flat(ellipse(ix, iy, r * 0.25), '#2a1030') +
    flat(`M${x - reach} ${y - r * 2}H${x + reach}V${cut - slant}L${edge}Z`, tone.dark) +
    stroke(`M${edge}`, tone.line, Math.max(2, r * 0.16));
  // The glint is added after the eyeball, so the lid can't cover it.
  return (
    vol(ellipse(x, y, r, r * 1.06), '#fff6cf', { line: 2.6, soft: r * 0.45, shade: 0.45, ink: tone.line, inside }) +
    flat(ellipse(ix - r * 0.16, iy - r * 0.18, r * 0.14), '#ffffff')
  );
}

/** Chin, dark mouth, tongue and lower teeth. It lies behind the skull and drops open. */
export function jaw(o: Body): Svg {
  const f = -8 * o.turn;
  // Typed as Teeth because most rows have no tongue key. The default must match the one for the
  // upper teeth in head().
  const teeth: Teeth = MOUTHS[o.mouth ?? 'gape'];
  const chin = smooth(
    blend(
      '-40 -40, -42 -12, -28 10, 0 16, 28 10, 42 -12, 40 -40',
      '-46 -40, -53 -14, -42 9, -12 17, 20 8, 38 -16, 34 -40',
      o.turn,
    ),
  );
  const slid = (path: string): Svg => `<g transform="translate(${f} 0)">${path}</g>`;
  const mouth = slid(
    flat('-38 -46, -38 -14, -24 -3, 2 0, 27 -8, 35 -26, 24 -52', '#571a3a') +
      flat('-22 -4, -12 -12, 6 -10, 14 0, -4 8', '#d95773'),
  );
  const tongue = vol('-20 -10 .4, -4 -14, 12 -10 .4, 13 12, 4 26, -10 24, -20 10', '#e8607c', {
    soft: 5,
    line: 2.6,
    over: stroke('M-4 -6Q-2 6 -3 15', '#a8325a', 2.4),
  });
  // Outer teeth stand a little higher, following the curve of the jaw. '-30 10 12' without turn is
  // centred at x -25 and y -4.8, and its tip points up to -15.8.
  const lower = scatter(teeth.lower, (x, w, h) =>
    at([x + f + w / 2, -3 - Math.abs(x) * 0.06, 1, 180], tooth(-w / 2, -1, w, h)),
  );
  return (
    vol(chin, o.skin, { soft: 9, inside: mouth }) + (o.beard?.(f) ?? '') + lower + (teeth.tongue ? slid(tongue) : '')
  );
}

export function head(o: Body): Svg {
  const { turn, skin, browTilt = 0, browW = 5.5 } = o;
  const tone = ramp(skin);
  const f = -13 * turn; // the face slides to the side it looks at
  const [wide, up, low] = SHAPES[o.shape ?? 'round'];
  // Keeps the eye region in place: only points above y -96 are stretched in height, and only those
  // from -60 down get the lower width. With 'long' the crown goes from -118 to about -121.7.
  const shaped = ([x, y, k]: Point): Point => [
    x * wide * (y < -60 ? 1 : low),
    y < -96 ? -96 + (y + 96) * up * up : y,
    k,
  ];
  // Both outlines list nine points in the same order round the skull; keep them paired when you
  // edit one.
  const skull = blend(
    '44 -15, 55 -54, 46 -96, 0 -118, -46 -96, -55 -54, -44 -15, -22 -20, 22 -20',
    '36 -11, 54 -50, 47 -96, 6 -119, -38 -108, -57 -74, -54 -20, -34 -22, 8 -19',
    turn,
  );
  const ear = vol('-4 -14, 12 -22 .5, 22 -14, 20 4, 8 14, -4 10', skin, {
    soft: 5,
    inside: flat('4 -8, 14 -13, 15 0, 6 6', tone.deep),
  });
  // Pairs hold the far eye first, then the near one. Leave a key out to get its default, since one
  // set to undefined would overwrite it.
  const eyes: Required<Pick<Eyes, 'big' | 'small' | 'lid' | 'tilt'>> & Eyes = {
    big: 19,
    small: 15,
    lid: [0.34, 0.26],
    tilt: [-0.22, 0.16],
    ...o.eyes,
  };
  const { iris = '#e8702a', look = [-0.2, 0.1] as const } = eyes;
  const [farX, farY, nearX, nearY] = [-24 + f, -62, 20 + f, -63];
  // Brows hang on the size of the eyes: with the defaults these are -82 and -87, so bigger eyes
  // push them up.
  const [farTop, nearTop] = [farY - eyes.small - 5, nearY - eyes.big - 5];
  const brow = o.brow ?? tone.line;
  const sockets = soft(farX, farY + 1, 24, 24, tone.deep, 0.8) + soft(nearX, nearY + 1, 28, 27, tone.deep, 0.8);
  // Marks get no slide, so they stay on the skull when the face turns.
  const marks = (o.marks ?? []).map((mark) => MARKS[mark](tone)).join('');
  const upper = scatter(MOUTHS[o.mouth ?? 'gape'].upper, (x, w, h) => tooth(x + f, -23, w, h));
  // The skull covers the roots of the ears, and the far ear is dropped from half a turn on. What
  // the look adds to the face lies over eyes and nose but under the brows.
  return (
    at([(48 - 4 * turn) * wide, -58], ear) +
    (turn < 0.5 ? at([-48 * wide, -58], flip(ear)) : '') +
    vol(skull.map(shaped), skin, { soft: 15, inside: sockets + marks }) +
    upper +
    stroke(`M${38 + f * 0.6} -27Q${45 + f * 0.6} -20 ${44 + f * 0.6} -12`, tone.line, 2.6) +
    eye(farX, farY, eyes.small, { skin, iris, look, lid: eyes.lid[0], tilt: eyes.tilt[0], kind: eyes.far }) +
    eye(nearX, nearY, eyes.big, { skin, iris, look, lid: eyes.lid[1], tilt: eyes.tilt[1], kind: eyes.near }) +
    at([f, 0], vol(NOSES[o.nose ?? 'snub'], skin, { line: 2.2, soft: 5 })) +
    (o.face?.(f) ?? '') +
    stroke(
      `M${farX - 15} ${farTop + 2 - browTilt}Q${farX} ${farTop - 7} ${farX + 13} ${farTop + 4 + browTilt}`,
      brow,
      browW,
    ) +
    stroke(
      `M${nearX - 16} ${nearTop + 1 + browTilt}Q${nearX + 3} ${nearTop - 8} ${nearX + 18} ${nearTop + 3 - browTilt}`,
      brow,
      browW,
    )
  );
}
