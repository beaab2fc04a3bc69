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
  const start = timeOf(track, next - 1, loop);
  const length = timeOf(track, next, loop) - start;
  const way = length > 0 ? (time - start) / length : 0;
  const back = way - 1;
  for (let i = 0; i < VALUES; i++) {
    const from = valueAt(track, next - 1, loop, i);
    const change = valueAt(track, next, loop, i) - from;
    out[first + i] =
      change === 0
        ? from
        : from +
          change * way * way * (3 - 2 * way) +
          length * way * back * (back * speedAt(track, next - 1, loop, i) + way * speedAt(track, next, loop, i));
  }
}

/** How fast a value changes at a key. Halfway between the speeds on both sides, so that it never shoots over. */
function speedAt(track: readonly Key[], key: number, loop: boolean, value: number): number {
  const here = valueAt(track, key, loop, value);
  const time = timeOf(track, key, loop);
  const before = time - timeOf(track, key - 1, loop);
  const after = timeOf(track, key + 1, loop) - time;
  if (before <= 0 || after <= 0) return 0;
  const coming = (here - valueAt(track, key - 1, loop, value)) / before;
  const going = (valueAt(track, key + 1, loop, value) - here) / after;
  if (coming * going <= 0) return 0;
  return (3 * (before + after)) / ((2 * after + before) / coming + (after + 2 * before) / going);
}

/** Keys beyond the ends are those of the neighbouring rounds, or the outermost again. */
function indexOf({ length }: readonly Key[], key: number, loop: boolean): number {
  return loop ? (key + length) % length : Math.min(length - 1, Math.max(0, key));
}

function timeOf(track: readonly Key[], key: number, loop: boolean): number {
  const round = loop ? Math.floor(key / track.length) : 0;
  return track[indexOf(track, key, loop)]![0] + round;
}

function valueAt(track: readonly Key[], key: number, loop: boolean, value: number): number {
  return track[indexOf(track, key, loop)]![value + 1] ?? AT_REST[value]!;
}
