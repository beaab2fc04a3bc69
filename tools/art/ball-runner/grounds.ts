import { at, clip, ellipse, flat, poly, rrect, type Svg, scatter, smooth, stroke } from '../kit/draw';
import type { Piece } from '../kit/sheet';

// Five grounds, seen from above: 8 lanes wide and long, the road in the middle, and its far edges go on to both sides.
// They are nearly white, since the colour of the moment runs over them. The player looks along them, almost from the
// height of the ball: whatever shall be recognised is several times as long as it is wide.

const LANE = 64;
export const GROUND = 8 * LANE;
const LEFT = 1.5 * LANE;
const RIGHT = GROUND - LEFT;
const KERB = 22;

const lanes = [0, 1, 2, 3, 4];
const middle = (lane: number): number => LEFT + (lane + 0.5) * LANE;

interface Look {
  readonly sides: string;
  /** Lanes in turn. */
  readonly lanes: readonly [string, string];
  readonly seam: string;
  readonly kerb: readonly [string, string];
  /** How many pairs of stripes the kerbs have. */
  readonly stripes: number;
  readonly drawing: Svg;
}

function ground({ sides, lanes: [one, two], seam, kerb, stripes, drawing }: Look): Piece {
  const step = GROUND / stripes;
  const kerbs = [LEFT - KERB, RIGHT].map(
    (x) =>
      flat(rrect(x, 0, KERB, GROUND), kerb[0]) +
      flat(Array.from({ length: stripes }, (_, i) => rrect(x, i * step, KERB, step / 2)).join(''), kerb[1]) +
      flat(rrect(x === RIGHT ? x : x + KERB - 4, 0, 4, GROUND), '#6d5c9c', 'opacity=".5"'),
  );
  const svg =
    flat(rrect(0, 0, GROUND, GROUND), sides) +
    flat(rrect(LEFT - KERB - 14, 0, 14, GROUND) + rrect(RIGHT + KERB, 0, 14, GROUND), '#5d4e8a', 'opacity=".5"') +
    lanes.map((lane) => flat(rrect(LEFT + lane * LANE, 0, LANE, GROUND), lane % 2 ? two : one)).join('') +
    clip(rrect(LEFT, 0, RIGHT - LEFT, GROUND), drawing) +
    [1, 2, 3, 4].map((lane) => flat(rrect(LEFT + lane * LANE - 2, 0, 4, GROUND), seam)).join('') +
    kerbs.join('');
  return { svg: clip(rrect(0, 0, GROUND, GROUND), svg), w: GROUND, h: GROUND };
}

const street = ground({
  sides: '#9488b4',
  lanes: ['#faf8ff', '#ece6f6'],
  seam: '#c6bbdc',
  kerb: ['#ffffff', '#8b7cb8'],
  stripes: 8,
  drawing: lanes
    .map((lane) => flat(rrect(middle(lane) - 4, 40, 8, 120, 4) + rrect(middle(lane) - 4, 296, 8, 120, 4), '#d6cde6'))
    .join(''),
});

/** Chevrons and a chequered line. */
const track = ground({
  sides: '#8f86a8',
  lanes: ['#ffffff', '#f1edf8'],
  seam: '#d2c9e2',
  kerb: ['#ffffff', '#574a7c'],
  stripes: 4,
  drawing:
    flat(
      Array.from({ length: 20 * 2 }, (_, i) => [i % 20, Math.floor(i / 20)] as const)
        .filter(([column, row]) => (column + row) % 2)
        .map(([column, row]) => rrect(LEFT + column * 16, 12 + row * 40, 16, 40))
        .join(''),
      '#a79bc4',
    ) +
    [0, 2, 4]
      .flatMap((lane) =>
        [190, 350].map((y) =>
          at(middle(lane), y, 1, flat(poly('0 -60, 20 10, 20 52, 0 -10, -20 52, -20 10'), '#d8cfea')),
        ),
      )
      .join(''),
});

/** Tiles that light up in turn. */
const danceFloor = ground({
  sides: '#8d84b0',
  lanes: ['#ffffff', '#ffffff'],
  seam: '#b7a9d6',
  kerb: ['#ffffff', '#b9a2ee'],
  stripes: 4,
  drawing: Array.from({ length: 20 }, (_, i): Svg => {
    const [lane, row] = [i % 5, Math.floor(i / 5)];
    const shade = ['#ffffff', '#e2d8f4', '#f4effc', '#d3c6ec'][(lane * 3 + row * 2 + (row >> 1)) % 4]!;
    const box = [LEFT + lane * LANE + 3, row * 128 + 3, LANE - 6, 122] as const;
    return (
      flat(rrect(...box, 9), shade) + flat(rrect(box[0] + 9, box[1] + 14, 46 - 6, 94, 7), '#ffffff', 'opacity=".55"')
    );
  }).join(''),
});

/** Polished boards with the marks of a bowling alley. */
const alley = ground({
  sides: '#988bb0',
  lanes: ['#fbf7ff', '#f1eaf8'],
  seam: '#c3b4d6',
  kerb: ['#e8dcf8', '#9a86bc'],
  stripes: 2,
  drawing:
    Array.from({ length: 20 }, (_, i) => {
      const x = LEFT + i * 16;
      const end = ((i * 211) % 512) + 8;
      return (
        flat(rrect(x, 0, 16, GROUND), ['#ffffff', '#e9dff2', '#f6f0fc'][(i * 2) % 3]!, 'opacity=".6"') +
        flat(rrect(x, end, 16, 4) + rrect(x, 0, 1.4, GROUND), '#cdbfe0')
      );
    }).join('') +
    lanes
      .map((lane) =>
        flat(
          poly(
            `${middle(lane)} ${170 + Math.abs(lane - 2) * 44}, ${middle(lane) + 13} ${270 + Math.abs(lane - 2) * 44}, ${middle(lane) - 13} ${270 + Math.abs(lane - 2) * 44}`,
          ),
          '#a995cc',
        ),
      )
      .join(''),
});

const foot: Svg =
  flat(smooth('-10 60, -13 10, -16 -30, 0 -52, 15 -36, 13 10, 9 60, 0 74'), '#c8bcde') +
  scatter('-14 -62 6, -4 -76 5.4, 5 -78 5, 13 -68 4.6, 19 -54 4.2', (x, y, r) =>
    flat(ellipse(x, y, r, r * 2.4), '#c8bcde'),
  );

/** Somebody has been here before: his feet drag. */
const footprints = ground({
  sides: '#847a9e',
  lanes: ['#fbf9ff', '#efebf6'],
  seam: '#cfc6de',
  kerb: ['#f2ecff', '#6a5c8c'],
  stripes: 6,
  drawing:
    lanes
      .map((lane) => {
        const shift = (lane * 97) % 170;
        return [0, 1]
          .map((step) => at(middle(lane) + (step ? 13 : -13), 100 + step * 200 + shift / 2, 0.86, foot, step ? 5 : -5))
          .join('');
      })
      .join('') + stroke('M180 380q6 60 -4 120M330 20q-6 60 4 110', '#d3c9e4', 7),
});

export const grounds: readonly Piece[] = [street, track, danceFloor, alley, footprints];
