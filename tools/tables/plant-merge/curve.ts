/** Known values by level; what lies between them follows from both neighbours, what lies beyond goes on as it did. */
export type Anchors = Readonly<Record<number, number>>;

function between(anchors: Anchors, level: number, mix: (from: number, to: number, way: number) => number): number {
  const levels = Object.keys(anchors).map(Number);
  const after = levels.findIndex((known) => known >= level);
  const to = after < 0 ? levels.length - 1 : Math.max(1, after);
  const [a, b] = [levels[to - 1]!, levels[to]!];
  return mix(anchors[a]!, anchors[b]!, (level - a) / (b - a));
}

/** Rises by the same amount at each level. */
export const line = (anchors: Anchors, level: number): number =>
  between(anchors, level, (from, to, way) => from + (to - from) * way);

/** Rises by the same share at each level. */
export const curve = (anchors: Anchors, level: number): number =>
  between(anchors, level, (from, to, way) => from * (to / from) ** way);

export const round = (value: number, places = 0): number => Number(value.toFixed(places));

/** Large prices are kept to fifteen digits. */
export const digits15 = (value: number): number => Number(value.toPrecision(15));
