import type { SD_DungeonLv } from '../../../games/tank-merge/tables/sd-rows';
import { byNumber } from './numbers';

/** A boss: which one, how large, in which column, so many seconds of walking above the edge. */
type Boss = readonly [id: number, size: number, column: number, distance: number];

const SMALL = 1.5;
const LARGE = 3;

/** The first levels have bosses of their own. */
const FIRST: readonly (readonly [rank: number, ...bosses: Boss[]])[] = [
  [1, [19, SMALL, 4, 1]],
  [1, [19, SMALL, 4, 1], [17, LARGE, 4, 4]],
  [2, [19, SMALL, 0, 1], [17, LARGE, 3, 4], [19, SMALL, 6, 1]],
  [2, [19, SMALL, 0, 1], [17, LARGE, 2, 4], [17, LARGE, 5, 4], [19, SMALL, 7, 1]],
  [3, [20, SMALL, 0, 1], [17, LARGE, 2, 4], [19, SMALL, 4, 1], [17, LARGE, 5, 4], [20, SMALL, 7, 1]],
  [
    4,
    [20, SMALL, 0, 3],
    [20, SMALL, 1, 9],
    [17, LARGE, 2, 18],
    [17, LARGE, 5, 18],
    [20, SMALL, 6, 9],
    [20, SMALL, 7, 3],
  ],
];

/** Ranks of the levels up to 10, from the seventh on. */
const RANKS = [6, 6, 7, 8];

/**
 * From level 7 on these ten return. `a` and `b` are small, `a` the stronger one; `X` and `Y` are large. Each stands in
 * a column, so many seconds away. The large ones need the columns 1 to 6, or they hang over the edge.
 */
const FORMATIONS = [
  'a0/3 b2/12 X4/3 b5/12 a7/3',
  'a0/18 b1/12 X2/3 Y5/3 b6/12 a7/18',
  'a2/0 b5/0 X2/6 Y5/6 b1/15 a6/15',
  'a0/0 b7/0 X2/6 Y5/6 b2/0 a5/0',
  // A wedge.
  'X4/0 b2/6 b6/6 a1/12 a7/12',
  // Two columns.
  'a1/0 a6/0 X1/5 Y6/5 b1/11 b6/11',
  // A gate that closes.
  'b0/0 b7/0 a1/4 a6/4 X3/9 Y5/13',
  // One after the other, from left to right.
  'a0/0 X2/3 b3/8 b4/10 Y5/12 a7/16',
  // A wall, and its master behind it.
  'b0/0 a2/0 a5/0 b7/0 X4/6',
  // A cross.
  'a4/0 X2/5 Y6/5 b4/8 a4/13',
].map((line) => line.split(' '));

const LARGE_ONES = [16, 17, 18];
const FIRST_LAST = 47;
const MIXED_FROM = 33;

function later(level: number): Boss[] {
  const [weak, strong] = [18 + Math.floor(level / 5), 19 + Math.floor(level / 5)];
  const turn = (Math.floor((level - 1) / 5) + 1) % 3;
  const large = LARGE_ONES[turn]!;
  const other = level < MIXED_FROM ? large : LARGE_ONES[(turn + 1) % 3]!;
  const ids: Readonly<Record<string, number>> = { a: strong, b: weak, X: large, Y: other };
  return FORMATIONS[(level - 7) % FORMATIONS.length]!.map((word) => {
    const [column, distance] = word.slice(1).split('/').map(Number);
    const kind = word[0]!;
    const size = kind === 'a' || kind === 'b' ? SMALL : LARGE;
    // Guards of their own keep the last four levels.
    return [level < FIRST_LAST ? ids[kind]! : level - 18, size, column!, distance!];
  });
}

const rankOf = (level: number): number =>
  RANKS[level - 7] ?? (level <= 30 ? Math.round(8 + ((level - 10) * 6) / 10) : level - 10);

function row(lvId: number): SD_DungeonLv {
  const [rank, ...bosses] = FIRST[lvId - 1] ?? [rankOf(lvId), ...later(lvId)];
  return {
    lvId,
    rank,
    rewardStars: 10,
    bossIds: bosses.map(([id]) => id),
    bossSizes: bosses.map(([, size]) => size),
    bossX: bosses.map(([, , column]) => column),
    bossY: bosses.map(([, , , distance]) => distance),
    bossOnly: 1,
  };
}

export const dungeons = (): Record<string, SD_DungeonLv> =>
  byNumber(Array.from({ length: 50 }, (_, index) => row(index + 1)));
