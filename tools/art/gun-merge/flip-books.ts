/*
 * Effects are drawn page by page: a function takes the progress from 0 to 1 and returns one
 * complete still, and the export samples it in even steps. No page knows of another. Clods,
 * splinters and stars take their places from fixed lists or from their index, never from chance,
 * so they keep their identity from one page to the next.
 */
import { crystal } from '../kit/details';
import { at, bead, ellipse, flat, type Svg, scatter, fade as seeThrough, soft, spark, stroke } from '../kit/draw';
import { centred, type Pictures, type Piece } from '../kit/sheet';

/**
 * Clamped at both ends, and `from` may be the larger: between(26, 6, way * 1.6) has reached 6 at
 * way = 0.625 and stays there.
 */
const between = (from: number, to: number, way: number): number => from + (to - from) * Math.min(1, Math.max(0, way));

/** Pages `name0`, `name1` and so on; `way` runs from 0 to 1. */
const pages = (name: string, count: number, draw: (way: number) => Piece): Pictures =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [`${name}${i}`, draw(i / (count - 1))]));

/** The ground opens, clods fly, and it closes again. Its middle is (64, 64). */
const soil = (way: number): Piece => {
  // Neither end is fully shut: the sine starts at 0.14 of its half wave, about 0.43, and ends at
  // 0.96, about 0.13.
  const open = Math.sin(Math.PI * between(0.14, 0.96, way ** 0.75));
  const clod = (x: number, y: number, r: number): Svg => bead(x, y, r, '#a8713f', { line: 2 });
  const edge = Array.from({ length: 11 }, (_, i) => {
    const angle = (i / 11) * 2 * Math.PI + 0.4;
    return clod(Math.cos(angle) * 38 * open, Math.sin(angle) * 14 * open, (6.5 + ((i * 5) % 4)) * (0.4 + 0.6 * open));
  });
  // Clods 0 to 4 have angles between 0 and half a turn, so they lie lower on the screen and are
  // painted after the others.
  const [behind, before] = [edge.slice(5), edge.slice(0, 5)];
  const hole = soft(0, 2, 54 * open, 24 * open, '#5a3a24', 0.9) + flat(ellipse(0, 0, 37 * open, 13 * open), '#2e1830');
  const flying = scatter('-24 -30 6, 22 -36 7, -6 -44 5, 38 -20 5, -42 -16 5, 10 -28 4', (dx, dy, r) => {
    // Rise and fall: dy = -30 gives -21 at way 0.5 and -9 at 0.75.
    const [x, y] = [dx * (0.4 + 1.1 * way), dy * 3.4 * way + 120 * way * way];
    return way === 0 || way > 0.8 ? '' : clod(x, y, r);
  });
  return { svg: at([64, 64], hole + behind.join('') + before.join('') + flying), w: 128, h: 128 };
};

/** Two become one: a flash, a ring, and stars that fly apart. */
const merge = (way: number): Piece => {
  const grow = 1 - (1 - way) ** 2.4;
  const fade = between(1, 0, (way - 0.45) / 0.55);
  const core = between(26, 6, way * 1.6);
  const ring = stroke(ellipse(0, 0, 8 + 48 * grow), '#fff3a0', between(13, 1, way), `opacity="${fade.toFixed(2)}"`);
  const stars = Array.from({ length: 8 }, (_, i) => {
    const angle = (i * Math.PI) / 4 + 0.3;
    const reach = (i % 2 ? 46 : 56) * grow;
    return spark(
      Math.cos(angle) * reach,
      Math.sin(angle) * reach,
      between(13, 3, way) * (i % 2 ? 0.7 : 1),
      i % 2 ? '#ffffff' : '#ffd23f',
    );
  });
  return centred(
    soft(0, 0, 58, 58, '#fff27a', 0.9 * fade) +
      ring +
      (way < 0.5 ? flat(ellipse(0, 0, core), '#fffdf0') : '') +
      stars.join(''),
    128,
  );
};

/** Ice grows around an enemy that stands on (86, 120). */
const ice = (way: number): Piece => {
  const grow = between(0.25, 1, 1 - (1 - way) ** 2);
  const splinters = scatter(
    '-44 0 58 -26 13, 44 2 56 26 13, -26 4 84 -10 15, 28 5 80 12 15, 0 8 62 2 16',
    (x, y, l, turn, w) => crystal(x * grow, y, l * grow, w, turn, way > 0.8 ? '#a9ecff' : '#8fe2ff'),
  );
  const mist = soft(0, 2, 70, 20, '#d9f7ff', 0.8);
  const glint = way > 0.7 ? spark(-26, -58, 9) + spark(34, -40, 7) : '';
  return { svg: at([86, 120], mist + seeThrough(0.82, splinters) + glint), w: 172, h: 144 };
};

/**
 * Each count must be at least 2, because the progress is i / (count - 1).
 */
export const flipBooks: Pictures = {
  ...pages('battle/soil', 9, soil),
  ...pages('battle/ice', 8, ice),
  ...pages('ani/m', 12, merge),
};
