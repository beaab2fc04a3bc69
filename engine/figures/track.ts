import type { Key } from './clip';

/** Degrees, dx, dy, stretch along x and y, alpha: what a key says after its time. */
export const AT_REST = [0, 0, 0, 1, 1, 1] as const;
export const VALUES = AT_REST.length;

/** Writes what a track says at a time from 0 to 1. Without a track the bone stands as the rig has it. */
export function readTrack(
  track: readonly Key[] | undefined,
  time: number,
  loop: boolean,
  out: Float64Array | number[],
  first = 0,
): void {
  if (!track || track.length === 0) {
    for (let i = 0; i < VALUES; i++) out[first + i] = AT_REST[i]!;
    return;
  }
  const last = track.length - 1;
  let after = 0;
  while (after <= last && track[after]![0] <= time) after++;
  // Before its first key and behind its last a loop goes round; anything else stands still there.
  const from = track[after > 0 ? after - 1 : loop ? last : 0]!;
  const to = track[after <= last ? after : loop ? 0 : last]!;
  const start = after > 0 ? from[0] : from[0] - 1;
  const end = after <= last ? to[0] : to[0] + 1;
  const way = from === to ? 0 : (time - start) / (end - start);
  const soft = way * way * (3 - 2 * way);
  for (let i = 0; i < VALUES; i++) {
    const rest = AT_REST[i]!;
    const a = from[i + 1] ?? rest;
    out[first + i] = a + ((to[i + 1] ?? rest) - a) * soft;
  }
}
