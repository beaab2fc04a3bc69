/**
 * Where a node lies in the area around it, in design pixels. Each direction takes two of its three or four measures:
 * distances from the edges (`l` `r`, `t` `b`), the middle's distance from the middle (`cx`, `cy`), a size (`w`, `h`).
 * What is left out comes from the picture's own size, or fills the area. With both distances, a size is the most that
 * it takes, at the right or lower edge.
 */
export interface Box {
  readonly l?: number;
  readonly r?: number;
  readonly t?: number;
  readonly b?: number;
  readonly cx?: number;
  readonly cy?: number;
  readonly w?: number;
  readonly h?: number;
}

export interface Size {
  readonly wide: number;
  readonly high: number;
}

/** A node's own size; null in a direction in which it takes what it gets. */
export interface Natural {
  readonly wide: number | null;
  readonly high: number | null;
}

/** One direction: where it starts and how long it is. */
function span(
  room: number,
  own: number | null,
  start: number | undefined,
  end: number | undefined,
  middle: number | undefined,
  size: number | undefined,
): [at: number, length: number] {
  if (start !== undefined && end !== undefined) {
    const most = Math.min(room - start - end, size ?? Number.POSITIVE_INFINITY);
    return [room - end - most, most];
  }
  const length = size ?? own ?? room - (start ?? end ?? 0);
  if (start !== undefined) return [start, length];
  if (end !== undefined) return [room - end - length, length];
  return [(room - length) / 2 + (middle ?? 0), length];
}

/** The place and size that a box gives to a node. */
export function measure(box: Box, area: Size, natural: Natural): Size & { x: number; y: number } {
  const [x, wide] = span(area.wide, natural.wide, box.l, box.r, box.cx, box.w);
  const [y, high] = span(area.high, natural.high, box.t, box.b, box.cy, box.h);
  return { x, y, wide, high };
}
