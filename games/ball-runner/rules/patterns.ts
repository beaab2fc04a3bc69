import type { MathUtil } from '../shell/math-util';
import type { PatternType } from '../tables/levels';

/** One cube of a row: its lane and how many cubes are below it. */
export interface Cube {
  readonly lane: number;
  readonly level: number;
  /** It moves between these two places … */
  readonly slides?: readonly [from: number, to: number];
  /** … and takes a second cube along on its right. */
  readonly double?: boolean;
}

export interface Pattern {
  /** A group has this many rows, or one more. */
  readonly rows: number;
  /** Under a roof the camera ducks, at this row counted from the group's end. */
  readonly roofRow?: number;
  lay(dice: MathUtil): readonly Cube[];
}

const LANES = [-2, -1, 0, 1, 2];

const column = (lane: number, height: number): Cube[] =>
  Array.from({ length: height }, (_, level) => ({ lane, level }));

const beam = (lanes: readonly number[], level: number): Cube[] => lanes.map((lane) => ({ lane, level }));

/** Three legs of this height below a roof across the road; two lanes stay open. */
const roof = (height: number) => (dice: MathUtil) => [
  ...beam(LANES, height),
  ...[-2, dice.pick([-1, 1]), 2].flatMap((lane) => column(lane, height)),
];

export const patterns: Record<PatternType, Pattern> = {
  // A single block.
  0: { rows: 3, lay: (dice) => [{ lane: dice.pick(LANES), level: 0 }] },
  // A gate: one leg or two, closed above.
  1: {
    rows: 3,
    roofRow: 2,
    lay(dice) {
      const legs = dice.pick([[-2], [-2, 2], [2]]);
      const height = dice.randomInt(2, 4);
      const open = LANES.filter((lane) => !legs.includes(lane));
      return [...legs.flatMap((lane) => column(lane, height)), ...beam(open, height - 1)];
    },
  },
  // A column at the edge, mostly with a cube beside it.
  2: {
    rows: 3,
    lay(dice) {
      const edge = dice.pick([-2, 2]);
      const height = dice.randomInt(1, 4);
      const arm = dice.randomInt(1, 5) > 1 && height > 1;
      return [...column(edge, height), ...(arm ? beam([edge / 2], dice.randomInt(0, height - 1)) : [])];
    },
  },
  // A slider.
  3: { rows: 3, lay: (dice) => [{ lane: dice.pick(LANES), level: 0, slides: [-2, 2] }] },
  // Two sliders side by side.
  4: { rows: 1, lay: (dice) => [{ lane: dice.randomInt(-2, 1), level: 0, slides: [-2, 1], double: true }] },
  // A low roof and a high one.
  5: { rows: 1, roofRow: 1, lay: roof(1) },
  6: { rows: 1, roofRow: 1, lay: roof(2) },
  // A wall over two lanes at one side.
  7: {
    rows: 1,
    lay(dice) {
      const left = dice.pick([-2, 1]);
      return [left, left + 1].flatMap((lane) => column(lane, 4));
    },
  },
  // A wall with a gap of two lanes.
  8: {
    rows: 1,
    lay(dice) {
      const gap = dice.randomInt(-2, 1);
      return LANES.filter((lane) => lane !== gap && lane !== gap + 1).flatMap((lane) => column(lane, 4));
    },
  },
};
