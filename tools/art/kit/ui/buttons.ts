import {
  at,
  type Color,
  clip,
  cord,
  ellipse,
  flat,
  gradient,
  mix,
  ramp,
  rrect,
  type Svg,
  smooth,
  stroke,
} from '../draw';
import type { Piece } from '../sheet';
import { HUES, INK } from './ink';

/** A toy button: a face with a gloss on a dark lip. Pressed, the face lies down on the lip. */
export function button(w: number, h: number, color: Color, down = false, r = Math.min(h * 0.34, 26)): Piece {
  const tone = ramp(color);
  const lip = Math.max(5, h * 0.11);
  const [x, y, width, height] = face(w, h, down);
  const [paint, definition] = gradient([
    down ? color : tone.light,
    color,
    down ? tone.dark : mix(color, tone.dark, 0.35),
  ]);
  const top = rrect(x, y, width, height, r);
  const foot = rrect(x, y + (down ? 0 : 2), width, h - 3 - y - (down ? 0 : 2), r);
  const gloss = flat(
    rrect(x + 5, y + 4, width - 10, height * 0.42, r * 0.72),
    '#fff',
    `opacity="${down ? 0.12 : 0.27}"`,
  );
  const edge = stroke(
    rrect(x + 1.5, y + 1.5, width - 3, height - 3, r - 1.5),
    tone.pale,
    3,
    `opacity="${down ? 0.3 : 0.8}"`,
  );
  const spark = at(
    [x + r * 0.62, y + r * 0.5, 1, -32],
    flat(ellipse(0, 0, r * 0.26, r * 0.16), '#fff', 'opacity=".95"'),
  );
  return {
    svg:
      definition +
      flat(foot, tone.deep, `stroke="${INK}" stroke-width="6" stroke-linejoin="round"`) +
      flat(foot, tone.deep) +
      flat(top, paint) +
      clip(top, gloss + edge) +
      (down ? '' : spark),
    w,
    h,
    borders: [r + 8, r + 6, r + 8, r + lip + 4],
  };
}

/** The box of a button's face, without its lip. */
function face(w: number, h: number, down: boolean): [x: number, y: number, w: number, h: number] {
  const lip = Math.max(5, h * 0.11);
  return [3, 3 + (down ? lip * 0.7 : 0), w - 6, h - 6 - lip];
}

const triangle = (s: number): string =>
  smooth([
    [-s * 0.36, -s * 0.5, 0.25],
    [s * 0.56, 0, 0.25],
    [-s * 0.36, s * 0.5, 0.25],
  ]);

export const play = (s = 30): Svg =>
  flat(triangle(s), INK, `stroke="${INK}" stroke-width="${s * 0.3}" stroke-linejoin="round"`) +
  flat(triangle(s), '#fff');

/** What the strip shows after a video that failed: sharing pays as well. */
export const share = (s = 30): Svg => {
  const arrow = smooth([
    [s * 0.56, -s * 0.08, 0.2],
    [s * 0.06, -s * 0.52, 0.2],
    [s * 0.06, -s * 0.24, 0.2],
    [-s * 0.42, s * 0.04],
    [-s * 0.5, s * 0.46, 0.2],
    [-s * 0.24, s * 0.16],
    [s * 0.06, s * 0.1, 0.2],
    [s * 0.06, s * 0.36, 0.2],
  ]);
  return flat(arrow, INK, `stroke="${INK}" stroke-width="${s * 0.3}" stroke-linejoin="round"`) + flat(arrow, '#fff');
};

/** A reward for a video: the only strong violet, with a strip of film at its left end. */
export function video(w: number, h: number, down = false, mark: (size: number) => Svg = play): Piece {
  const base = button(w, h, HUES.violet, down);
  const [x, y, width, height] = face(w, h, down);
  const r = Math.min(h * 0.34, 26);
  const strip = height * 0.86;
  const hole = height * 0.13;
  const holes = [0.56, 1.5, 2.44].flatMap((i) =>
    [hole * 0.6, height - hole * 1.6].map((dy) =>
      rrect(x + (i * strip) / 3 - hole * 0.6, y + dy, hole * 1.2, hole, hole * 0.3),
    ),
  );
  const film =
    flat(rrect(x, y, strip, height), '#43197a') +
    flat(holes.join(''), '#f3e4ff') +
    stroke(`M${x + strip} 0V${h}`, '#e9ccff', 3) +
    stroke(rrect(x + 1.5, y + 1.5, width - 3, height - 3, r - 1.5), '#d9b3ff', 3);
  return {
    ...base,
    svg:
      base.svg + clip(rrect(x, y, width, height, r), film) + at([x + strip / 2, y + height / 2], mark(height * 0.42)),
    // The film must not be pulled apart: only the width stretches.
    borders: [strip + 8, 0, r + 8, 0],
  };
}

/** The way out beside a main button: seen, never loud. */
export function quiet(w: number, h: number, down = false): Piece {
  const pill = rrect(3, 3, w - 6, h - 6, h / 2);
  const fill = flat(pill, down ? '#35235a' : '#4a3374', 'fill-opacity=".92"');
  return { svg: fill + stroke(pill, '#a58fd6', 3), w, h, borders: [h / 2 + 2, 0, h / 2 + 2, 0] };
}

/** A calm plate for places to go, so that the real buttons stay the loudest. */
export function plate(w: number, h: number, down = false): Piece {
  const color: Color = '#8b78ea';
  const tone = ramp(color);
  const dy = down ? 3 : 0;
  const [paint, definition] = gradient(down ? [color, color] : [tone.light, color]);
  return {
    svg:
      flat(rrect(3, 6, w - 6, h - 9, 20), tone.deep, `stroke="${INK}" stroke-width="5"`) +
      definition +
      flat(rrect(3, 3 + dy, w - 6, h - 9, 20), paint) +
      stroke(rrect(5, 5 + dy, w - 10, h - 13, 18), tone.pale, 2.5, 'opacity=".7"'),
    w,
    h,
    borders: [26, 24, 26, 28],
  };
}

/** A red button with a white cross. */
export function close(s = 76, down = false): Piece {
  const base = button(s, s, HUES.red, down, s * 0.34);
  const [x, y, width, height] = face(s, s, down);
  const arm = s * 0.18;
  const cross = `M${-arm} ${-arm}L${arm} ${arm}M${arm} ${-arm}L${-arm} ${arm}`;
  const mark = at([x + width / 2, y + height / 2], cord(cross, '#fff', s * 0.135, INK, s * 0.24));
  return { svg: base.svg + mark, w: s, h: s };
}
