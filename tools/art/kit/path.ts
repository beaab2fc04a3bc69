/** A point and how round the outline bends there: 1 is smooth, 0 a sharp corner. */
export type Point = readonly [x: number, y: number, round?: number];

/**
 * Written out, or shorter as text: 'x y round, x y, …'. An even shape needs only one half of its points: at a '|'
 * stands the mirror, in which they come again from the last to the first.
 */
export type Points = string | readonly Point[];

/** Left, top, width, height. */
export type Box = readonly [x: number, y: number, width: number, height: number];

const two = (n: number): number => +n.toFixed(2);
const join = (...numbers: number[]): string => numbers.map(two).join(' ');

const point = (text: string): Point => {
  const [x, y, round] = text.trim().split(/\s+/).map(Number);
  if (x === undefined || y === undefined || Number.isNaN(x + y)) throw new Error(`Not a point: "${text}"`);
  return round === undefined ? [x, y] : [x, y, round];
};

/** One half of an even shape, and the other one. What lies in the middle stays single. */
export const mirrored = (half: readonly Point[]): readonly Point[] => [
  ...half,
  ...half
    .filter(([x]) => x !== 0)
    .map(([x, ...rest]): Point => [-x, ...rest])
    .reverse(),
];

export function points(list: Points): readonly Point[] {
  if (typeof list !== 'string') return list;
  const [half, rest] = list.split('|').map((text) => (text.trim() ? text.split(',').map(point) : []));
  return rest ? [...mirrored(half!), ...rest] : half!;
}

/** The same shape somewhere else. */
export const moved = (list: Points, dx: number, dy = 0): readonly Point[] =>
  points(list).map(([x, y, ...round]) => [x + dx, y + dy, ...round]);

/** A smooth curve through all points: five to twelve make a good silhouette. */
export function smooth(list: Points, closed = true): string {
  const all = points(list);
  const count = all.length;
  const near = (i: number): Point => all[closed ? (i + count) % count : Math.min(count - 1, Math.max(0, i))]!;
  /** The handle points along the line between the neighbours and is a third of the stretch long. */
  const handle = (from: Point, to: Point, length: number): [number, number] => {
    const way = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
    return [((to[0] - from[0]) / way) * length, ((to[1] - from[1]) / way) * length];
  };
  let path = `M${join(all[0]![0], all[0]![1])}`;
  for (let i = 0; i < (closed ? count : count - 1); i++) {
    const [before, from, to, after] = [near(i - 1), near(i), near(i + 1), near(i + 2)];
    const third = Math.hypot(to[0] - from[0], to[1] - from[1]) * 0.36;
    const out = handle(before, to, third * (from[2] ?? 1));
    const into = handle(from, after, third * (to[2] ?? 1));
    path += `C${join(from[0] + out[0], from[1] + out[1], to[0] - into[0], to[1] - into[1], to[0], to[1])}`;
  }
  return closed ? `${path}Z` : path;
}

/** What a body is drawn from: a path as it is, or the points of a smooth curve around it. */
export const pathOf = (shape: Points): string =>
  typeof shape === 'string' && !/^\s*[-.\d]/.test(shape) ? shape : smooth(shape);

// The shapes below write only M, L, C and Z with absolute numbers: bounds() counts on it.

/** A box with round corners. */
export function rrect(x: number, y: number, width: number, height: number, rx = 0, ry = rx): string {
  const [a, b] = [Math.min(rx, width / 2), Math.min(ry, height / 2)];
  const [right, bottom] = [x + width, y + height];
  const k = 0.4477; // how far a handle stays from the corner of a quarter circle
  return (
    `M${join(x + a, y)}L${join(right - a, y)}C${join(right - a * k, y, right, y + b * k, right, y + b)}` +
    `L${join(right, bottom - b)}C${join(right, bottom - b * k, right - a * k, bottom, right - a, bottom)}` +
    `L${join(x + a, bottom)}C${join(x + a * k, bottom, x, bottom - b * k, x, bottom - b)}` +
    `L${join(x, y + b)}C${join(x, y + b * k, x + a * k, y, x + a, y)}Z`
  );
}

export const ellipse = (x: number, y: number, rx: number, ry = rx): string =>
  rrect(x - rx, y - ry, 2 * rx, 2 * ry, rx, ry);

export const poly = (list: Points): string =>
  `M${points(list)
    .map(([x, y]) => join(x, y))
    .join('L')}Z`;

/** A star, a burst or a cog: every second corner stands at the inner radius. */
export function star(tips: number, outer: number, inner: number, x = 0, y = 0): string {
  return poly(
    Array.from({ length: tips * 2 }, (_, i) => {
      const [angle, radius] = [(i * Math.PI) / tips, i % 2 ? inner : outer];
      return [x + Math.sin(angle) * radius, y - Math.cos(angle) * radius] as const;
    }),
  );
}

/** The box around a path written by this file; curves may stay a little inside it. */
export function bounds(path: string): Box {
  const numbers = (path.match(/-?[\d.]+/g) ?? []).map(Number);
  const xs = numbers.filter((_, i) => i % 2 === 0);
  const ys = numbers.filter((_, i) => i % 2 === 1);
  const [x, y] = [Math.min(...xs), Math.min(...ys)];
  return [x, y, Math.max(...xs) - x, Math.max(...ys) - y];
}

/** A limb that grows thinner from radius `ra` at one end to `rb` at the other, bulging to one side by `bend`. */
export function limb(ax: number, ay: number, ra: number, bx: number, by: number, rb: number, bend = 0): string {
  const angle = Math.atan2(by - ay, bx - ax);
  const [cx, cy] = [Math.cos(angle), Math.sin(angle)];
  const [nx, ny] = [-cy, cx];
  const [mx, my, rm] = [(ax + bx) / 2 + nx * bend, (ay + by) / 2 + ny * bend, (ra + rb) / 2];
  return smooth([
    [ax - cx * ra, ay - cy * ra],
    [ax + nx * ra, ay + ny * ra],
    [mx + nx * rm, my + ny * rm],
    [bx + nx * rb, by + ny * rb],
    [bx + cx * rb, by + cy * rb],
    [bx - nx * rb, by - ny * rb],
    [mx - nx * rm, my - ny * rm],
    [ax - nx * ra, ay - ny * ra],
  ]);
}

/** The same shape between two views, such as from the front (0) and from the side (1). */
export function blend(from: Points, to: Points, amount: number): readonly Point[] {
  const [a, b] = [points(from), points(to)];
  return a.map((p, i) => [p[0] + (b[i]![0] - p[0]) * amount, p[1] + (b[i]![1] - p[1]) * amount, p[2] ?? 1]);
}

/** A place on a circle around (0, 0), clockwise from the top. */
export const onCircle = (degrees: number, r: number): readonly [x: number, y: number] => {
  const angle = (degrees * Math.PI) / 180;
  return [Math.sin(angle) * r, -Math.cos(angle) * r];
};

const onRim = (degrees: number, r: number): string =>
  onCircle(degrees, r)
    .map((n) => n.toFixed(1))
    .join(' ');

/** A field of a wheel around (0, 0). Its arc is nothing for `bounds`. */
export const sector = (from: number, to: number, r: number): string =>
  `M0 0L${onRim(from, r)}A${r} ${r} 0 0 1 ${onRim(to, r)}Z`;

/** The lines between six fields, the first of them at this angle. */
export const spokes = (first: number, r: number): string =>
  [0, 60, 120, 180, 240, 300].map((turn) => `M0 0L${onRim(first + turn, r)}`).join('');
