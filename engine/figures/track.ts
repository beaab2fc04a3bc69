import type { Key } from './clip';

/** Degrees, dx, dy, stretch along x and y, alpha: what a key says after its time. */
export const AT_REST = [0, 0, 0, 1, 1, 1] as const;
export const VALUES = AT_REST.length;

/**
 * Writes what a track says at a time from 0 to 1. The movement flows through its keys and rests only where it turns
 * round. In a loop the last key leads back to the first; otherwise the bone stands still before and behind the keys.
 */
export function readTrack(
  track: readonly Key[] | undefined,
  time: number,
  loop: boolean,
  out: Float64Array | number[],
  first = 0,
): void {
  if (!track?.length) {
    for (let i = 0; i < VALUES; i++) out[first + i] = AT_REST[i]!;
    return;
  }
  let next = 0;
  while (next < track.length && track[next]![0] <= time) next++;
  // The time lies between `from` and `to`; their other neighbours tell how the movement comes and goes on.
  const before = keyAt(track, next - 2, loop);
  const from = keyAt(track, next - 1, loop);
  const to = keyAt(track, next, loop);
  const after = keyAt(track, next + 1, loop);
  const start = timeAt(track, next - 1, loop);
  const end = timeAt(track, next, loop);
  const length = end - start;
  const lengthBefore = start - timeAt(track, next - 2, loop);
  const lengthAfter = timeAt(track, next + 1, loop) - end;
  const way = length > 0 ? (time - start) / length : 0;
  const back = way - 1;
  for (let i = 0; i < VALUES; i++) {
    const rest = AT_REST[i]!;
    const a = from[i + 1] ?? rest;
    const b = to[i + 1] ?? rest;
    if (a === b || length <= 0) {
      out[first + i] = a;
      continue;
    }
    const change = (b - a) / length;
    const leaving = speed((a - (before[i + 1] ?? rest)) / lengthBefore, change, lengthBefore, length);
    const arriving = speed(change, ((after[i + 1] ?? rest) - b) / lengthAfter, length, lengthAfter);
    out[first + i] = a + (b - a) * way * way * (3 - 2 * way) + length * way * back * (back * leaving + way * arriving);
  }
}

/** How fast a value passes a key: between the speeds on both sides, such that it never shoots over. */
function speed(coming: number, going: number, before: number, after: number): number {
  if (before <= 0 || after <= 0 || coming * going <= 0) return 0;
  return (3 * (before + after)) / ((2 * after + before) / coming + (after + 2 * before) / going);
}

/** Beyond its ends a loop goes on with the keys of the next round; any other track repeats its outermost key. */
function keyAt(track: readonly Key[], index: number, loop: boolean): Key {
  const { length } = track;
  return track[loop ? (index + 2 * length) % length : Math.min(length - 1, Math.max(0, index))]!;
}

function timeAt(track: readonly Key[], index: number, loop: boolean): number {
  return keyAt(track, index, loop)[0] + (loop ? Math.floor(index / track.length) : 0);
}
