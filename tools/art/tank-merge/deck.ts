import {
  at,
  bead,
  type Color,
  cord,
  ellipse,
  flat,
  flip,
  mix,
  moved,
  poly,
  ramp,
  rrect,
  type Svg,
  scatter,
  smooth,
  soft,
  star,
  stroke,
  veil,
  vol,
} from '../kit/draw';
import { centred, type Pictures, type Piece } from '../kit/sheet';
import { WIDTH } from './landscape';

// The toy tank that all plants ride on, seen from behind and above. y 0 is the line that no zombie may pass.

const STEEL: Color = '#1d8f93';
const NAVY: Color = '#2b4a7c';
const ORANGE: Color = '#ff7f2a';
export const BRASS: Color = '#f7bb3a';
const POT: Color = '#f08a3c';

/** The tank reaches so far above and below the line. */
export const ABOVE = 110;
export const BELOW = 500;

const rivet = (x: number, y: number, r = 4): Svg =>
  flat(ellipse(x + 0.8, y + 1.6, r + 1.2), '#0e2a44', 'opacity=".5"') +
  flat(ellipse(x, y, r), BRASS) +
  flat(ellipse(x - r * 0.3, y - r * 0.35, r * 0.42), '#fff6cf');

const rivets = (from: number, to: number, y: number, step = 58): Svg =>
  Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, i) => rivet(from + i * step, y)).join('');

/** One chain. Its front end sticks out before the hull, where the links bend down and away. */
function track(): Svg {
  const cleats = Array.from({ length: 21 }, (_, i): Svg => {
    const y = i < 3 ? [-96, -82, -60][i]! : -32 + (i - 3) * 32;
    const h = i < 3 ? [7, 12, 16][i]! : 18;
    const rise = i < 3 ? [3, 7, 11][i]! : 14;
    const bar = (top: number, high: number): string =>
      poly([
        [-40, top + rise * 2],
        [31, top],
        [102, top + rise * 2],
        [102, top + rise * 2 + high],
        [31, top + high],
        [-40, top + rise * 2 + high],
      ]);
    return flat(bar(y + 3, h), '#1a2246') + flat(bar(y, h), '#7c8abb') + flat(bar(y, h * 0.34), '#b3bfe6');
  }).join('');
  const bolts = Array.from({ length: 19 }, (_, i) => flat(ellipse(31, -22 + i * 32, 4.4), '#1f2950')).join('');
  return vol('-40 -72 .6, -22 -98 .6, 78 -98 .6, 100 -72 .6, 100 600 .1, -40 600 .1', '#38446f', {
    soft: 10,
    line: 4,
    shade: 0.9,
    inside: cleats + bolts,
  });
}

/** A headlight, tilted up a little; its light falls on the ground ahead. */
function lamp(x: number): Svg {
  const [beam, definition] = veil('#fffbd0', '0 0, 1 .8');
  const light = smooth(moved('-16 -46 .2, -48 -106 .5, 48 -106 .5, 16 -46 .2', x));
  return (
    definition +
    flat(light, beam) +
    vol(rrect(x - 9, -34, 18, 22, 5), NAVY, { soft: 3 }) +
    vol(ellipse(x, -42, 21, 17), BRASS, { soft: 5, line: 3.4 }) +
    vol(ellipse(x, -43, 14, 10.5), '#fff6b8', { soft: 3, line: 2, shade: 0.3 }) +
    flat(ellipse(x - 5, -47, 4.4, 2.6), '#ffffff')
  );
}

/** A plate that lies on the one below: its floor, and the edge one sees under it. */
function tier(x: number, y: number, w: number, h: number, r: number, color: Color, edge = 12): Svg {
  const tone = ramp(color);
  return (
    flat(rrect(x - 5, y + 4, w + 10, h + edge + 6, r + 6), '#0b2038', 'opacity=".4"') +
    vol(rrect(x, y, w, h + edge, r), mix(color, tone.dark, 0.9), { soft: 5, line: 4 }) +
    vol(rrect(x, y, w, h, r), color, { soft: 9, line: 0, glow: 0.9, shade: 0.5 }) +
    stroke(`M${x + r} ${y + 5}H${x + w - r}`, '#ffffff', 3, 'opacity=".35"')
  );
}

/** The bow between the chains: a sloping plate with an orange edge that zombies run into. */
function bow(): Svg {
  const ring = (x: number): Svg => cord(ellipse(x, -13, 9, 8), BRASS, 5, '#1c2748', 10);
  return (
    vol('88 -20 .3, 112 -34 .5, 638 -34 .5, 662 -20 .3, 690 22 .2, 60 22 .2', mix(STEEL, '#ffffff', 0.14), {
      soft: 6,
      line: 4,
      inside: flat(rrect(60, -40, 630, 16), ORANGE) + flat(rrect(60, -25, 630, 3), '#0f4a5e', 'opacity=".4"'),
    }) +
    rivets(128, 300, -11, 43) +
    rivets(450, 640, -11, 43) +
    ring(322) +
    ring(428) +
    at([375, -14, 1.15], badge())
  );
}

const badge = (): Svg => bead(0, 0, 17, BRASS, { soft: 5 }) + flat(star(5, 12, 5.2, 0, 0.6), '#c9402a');

/** A mudguard over each chain. */
const guard = (): Svg =>
  vol('-20 -14 .2, 70 -14 .4, 92 4 .4, 92 30 .2, -20 30 .2', ORANGE, { soft: 6, line: 4 }) +
  rivet(18, 0) +
  rivet(60, 0);

function tank(): Svg {
  const [deep, definition] = veil('#152a52', '0 0, 1 .8');
  const louvres = Array.from({ length: 5 }, (_, i) => rrect(250, 420 + i * 15, 250, 7, 3.5)).join('');
  const turret = mix(STEEL, NAVY, 0.34);
  return (
    definition +
    soft(WIDTH / 2, -26, 440, 50, '#3a2a4a', 0.5) +
    track() +
    at([WIDTH, 0], flip(track())) +
    bow() +
    lamp(196) +
    lamp(554) +
    guard() +
    at([WIDTH, 0], flip(guard())) +
    tier(30, 4, 690, 520, 26, STEEL, 0) +
    rivets(160, 590, 20, 143) +
    scatter('52 142, 698 142, 52 388, 698 388', (x, y) => rivet(x!, y!, 5.5)) +
    flat(rrect(34, 400, 682, 130), NAVY) +
    flat(louvres, '#142448') +
    // The turret carries the bench.
    tier(24, 138, 702, 244, 74, turret, 14) +
    stroke(rrect(36, 149, 678, 222, 64), mix(turret, '#ffffff', 0.3), 3, 'opacity=".5"') +
    flat(star(5, 112, 46, WIDTH / 2, 262), mix(turret, '#ffffff', 0.5), 'opacity=".16"') +
    stroke('M60 260H690', '#0f3a52', 3, 'opacity=".4"') +
    stroke('M60 263H690', '#ffffff', 2, 'opacity=".14"') +
    rivets(134, 620, 383, 60.7) +
    flat(rrect(30, 396, 690, 130), deep)
  );
}

/** What one sees through a place: earth in a ring. */
const earth = (y: number, rx: number, ry: number): Svg =>
  flat(ellipse(0, y, rx, ry), '#4a2530') +
  flat(ellipse(0, y + ry * 0.16, rx * 0.95, ry * 0.84), '#7a4636') +
  scatter(
    `${-rx * 0.5} ${y + 2} 3, ${rx * 0.42} ${y - 1} 2.4, ${rx * 0.1} ${y + 5} 2.8, ${-rx * 0.1} ${y - 3} 2`,
    (x, at, r) => flat(ellipse(x, at, r, r * 0.6), '#a8684a'),
  );

/** A flower pot sunk into the deck: the plant in it fires. */
function pot(): Svg {
  return (
    soft(4, 50, 62, 16, '#0e2a44', 0.55) +
    vol('-50 34 .2, 50 34 .2, 41 64 .4, -41 64 .4', POT, {
      soft: 7,
      line: 3.4,
      inside: stroke('M-50 55Q0 63 50 55', '#ffe9c0', 5),
    }) +
    vol('-57 30 .5, -40 17 | 55 40 .5, 36 50, -36 50, -55 40 .5', mix(POT, '#ffffff', 0.2), { soft: 5, line: 3.4 }) +
    earth(32, 46, 12)
  );
}

/** A hatch of the bench: a brass ring flush with the deck. */
function hatch(): Svg {
  return (
    flat(ellipse(0, 41, 54, 21), '#0e2a44', 'opacity=".35"') +
    vol(ellipse(0, 37, 50, 18), '#7f93bd', { soft: 4, line: 3 }) +
    earth(37, 41, 13)
  );
}

/** Below plants that would merge with the one in the hand: a bright tile, with room for the eye on all sides. */
function lit(body: Svg): Svg {
  const tile = rrect(-60, -62, 120, 122, 26);
  return (
    soft(0, 0, 96, 96, '#fff3a0', 0.9) +
    flat(tile, '#ffd83a', 'opacity=".62"') +
    body +
    stroke(tile, '#b8601a', 10, 'opacity=".55"') +
    stroke(tile, '#fffbe0', 6.5)
  );
}

export const deck: Piece = {
  svg: at([0, ABOVE], tank()),
  w: WIDTH,
  h: ABOVE + BELOW,
  anchor: [0.5, ABOVE / (ABOVE + BELOW)],
};

/** A place is 120 x 120. */
const place = (body: Svg): Piece => ({ ...centred(body, 120), spill: 30 });

export const placePictures: Pictures = {
  'place/pot': place(pot()),
  'place/pot-lit': place(lit(pot())),
  'place/bench': place(hatch()),
  'place/bench-lit': place(lit(hatch())),
};
