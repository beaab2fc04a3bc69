/*
 * Draws the frames, bars, bands and backdrops of the interface as SVG strings, with later layers
 * painted over earlier ones. Most functions return the drawing with its size and four borders, in
 * the order left, top, right, bottom, which enclose corners and ornaments. Where a gradient is
 * used, the helper gives a paint and a definition, and both must end up in the same drawing, or
 * the paint refers to nothing. Shapes usually keep a few units from the edge of the picture,
 * because half of an outline falls outside its shape.
 */
import {
  bead,
  type Color,
  clip,
  define,
  flat,
  gradient,
  mix,
  poly,
  ramp,
  rrect,
  type Svg,
  smooth,
  soft,
  stroke,
  veil,
} from '../draw';
import type { Piece } from '../sheet';
import { faceGradient, HUES, type Hue, INK, inked } from './ink';

/** Most pages are written on this: a wooden frame around cream paper. */
export function panel(w: number, h: number, frame: Color = '#d98236', paper: Color = '#fff2d4'): Piece {
  const tone = ramp(frame);
  const [paint, definition] = gradient([tone.light, frame, tone.dark]);
  // The outline is 7 wide and centred on this edge, so it reaches 3.5 beyond it and stops 0.5
  // short of the picture's edge. The paper starts at 19, which leaves 15 of wood.
  const outer = rrect(4, 4, w - 8, h - 8, 30);
  const inner = rrect(19, 19, w - 38, h - 38, 18);
  // A nail at 20 with radius 6 and a line of 2.4 ends at 28.4, well within the border of 44, so
  // nails and rounded corners stay inside the corner pieces.
  const nails = [20, h - 20].flatMap((y) => [20, w - 20].map((x) => bead(x, y, 6, '#ffd45a', { soft: 3 })));
  return {
    svg:
      definition +
      flat(outer, INK, `stroke="${INK}" stroke-width="7"`) +
      flat(outer, paint) +
      clip(
        outer,
        stroke(rrect(6, 6, w - 12, h - 12, 28), tone.pale, 4, 'opacity=".85"') +
          stroke(`M30 ${h - 6}H${w - 30}`, tone.deep, 7, 'opacity=".5"'),
      ) +
      flat(inner, paper, `stroke="${tone.deep}" stroke-width="5"`) +
      clip(
        inner,
        stroke(rrect(19, 17, w - 38, h - 30, 18), '#b9783c', 12, 'opacity=".28"') +
          stroke(rrect(23, 25, w - 46, h - 50, 14), '#fffdf2', 3, 'opacity=".9"'),
      ) +
      nails.join(''),
    w,
    h,
    borders: [44, 44, 44, 44],
  };
}

/** Carries the title. */
export function ribbon(w: number, h = 84, hue: Hue = 'red'): Piece {
  const color = HUES[hue];
  const tone = ramp(color);
  const [paint, definition] = faceGradient(color);
  // The ends run from 4 to `tail + 16`, here 62, while the band begins near `tail - 10`, here 36:
  // they overlap, so no gap can open between them. The side borders of 66 enclose the whole end.
  const tail = 46;
  const low = h - 16;
  // The left end, with its notch halfway down: for a height of 84 it spans 18 to 80 and the notch
  // is at 49. The deep triangle just under the band is the fold. The right end is this same
  // drawing mirrored, x becoming `w - x`.
  const end =
    inked(
      poly([
        [4, 18],
        [tail + 16, 18],
        [tail + 16, h - 4],
        [4, h - 4],
        [20, 18 + (h - 22) / 2],
      ]),
      tone.dark,
      6,
    ) +
    flat(
      poly([
        [tail - 8, low + 1],
        [tail + 16, low + 1],
        [tail + 16, h - 4],
      ]),
      tone.deep,
    );
  // The middle points lie 2 higher than the corners, above and below, which gives the band a
  // slight arch.
  const band = smooth([
    [tail - 10, 6, 0.2],
    [w / 2, 4],
    [w - tail + 10, 6, 0.2],
    [w - tail + 10, low + 2, 0.2],
    [w / 2, low],
    [tail - 10, low + 2, 0.2],
  ]);
  return {
    svg:
      end +
      `<g transform="translate(${w} 0)scale(-1 1)">${end}</g>` +
      definition +
      flat(band, INK, `stroke="${INK}" stroke-width="6" stroke-linejoin="round"`) +
      flat(band, paint) +
      clip(
        band,
        stroke(`M0 9H${w}`, tone.pale, 4, 'opacity=".8"') +
          flat(rrect(0, 12, w, low * 0.34), '#fff', 'opacity=".18"') +
          stroke(`M0 ${low - 5}H${w}`, '#ffe28a', 3, 'opacity=".9"'),
      ),
    w,
    h,
    borders: [tail + 20, 10, tail + 20, 10],
  };
}

/** One row of a list; a yellow one is in use or ready to be claimed. */
export function row(w: number, h: number, isReady = false, paper: Color = '#fbdcae', line: Color = '#a9622f'): Piece {
  // A ready row ignores `paper`.
  const color: Color = isReady ? '#ffe08a' : paper;
  // The darker shape behind ends at `h - 3` and this one at `h - 5`, so a thin lip shows below.
  const body = rrect(3, 3, w - 6, h - 8, 18);
  const [paint, definition] = gradient([mix(color, '#ffffff', 0.5), color]);
  return {
    svg:
      flat(rrect(3, 6, w - 6, h - 9, 18), mix(line, color, 0.4)) +
      definition +
      flat(body, paint) +
      stroke(body, line, 3) +
      stroke(rrect(6.5, 6.5, w - 13, h - 15, 15), '#fffaf0', 2.5, 'opacity=".9"'),
    w,
    h,
    borders: [26, 24, 26, 26],
  };
}

/** A field set into the paper, for a picture in a row. */
export function well(w: number, h: number, color: Color = '#f3c98e'): Piece {
  // The dark stroke is clipped to the body and its shape is taller than the field. It shows 2
  // units at the top and 3 at the sides, but its lower edge starts at `h`, past the body's end at
  // `h - 2`. So the shadow falls from above and the field looks sunken.
  const body = rrect(2, 2, w - 4, h - 4, 14);
  return {
    svg:
      flat(body, color) +
      clip(body, stroke(rrect(1, 0, w - 2, h + 4, 14), ramp(color).deep, 8, 'opacity=".32"')) +
      stroke(rrect(1.5, 1.5, w - 3, h - 3, 14), '#fffaf0', 2.5, 'opacity=".8"'),
    w,
    h,
    borders: [22, 22, 22, 22],
  };
}

/**
 * Open tabs default to the same cream as the paper of `panel`. A colour passed in replaces that
 * default, but `isOpen` still decides the upper gradient stop and the bright line.
 */
export function tab(w: number, h: number, isOpen: boolean, color: Color = isOpen ? '#fff2d4' : '#c97a36'): Piece {
  const tone = ramp(color);
  // The shape runs 6 units past the picture and is clipped at `h`, so its lower corners and bottom
  // outline are cut off and the tab has no line where it meets what lies below.
  const shape = smooth([
    [4, h + 6, 0.1],
    [8, 14, 0.3],
    [18, 4, 0.3],
    [w - 18, 4, 0.3],
    [w - 8, 14, 0.3],
    [w - 4, h + 6, 0.1],
  ]);
  const [paint, definition] = gradient([isOpen ? '#fffaf0' : tone.light, color]);
  const edge = stroke(`M18 8H${w - 18}`, isOpen ? '#ffffff' : tone.pale, 3, 'opacity=".8"');
  return {
    svg:
      definition +
      clip(rrect(0, 0, w, h), flat(shape, paint, `stroke="${INK}" stroke-width="6"`) + flat(shape, paint) + edge),
    w,
    h,
    borders: [24, 18, 24, 4],
  };
}

/** Coloured card for one thing to choose or win, with a glow in its middle and a thick lower edge. */
export function card(w: number, h: number, color: Color = '#6fb7ff'): Piece {
  const tone = ramp(color);
  const body = rrect(4, 4, w - 8, h - 16, 22);
  // Same size as the body but 6 lower; the part left uncovered is the thick edge. The lower border
  // is 40 rather than 30 to take it in.
  const foot = rrect(4, 10, w - 8, h - 16, 22);
  const [paint, definition] = faceGradient(color, 0.6);
  return {
    svg:
      flat(foot, tone.deep, `stroke="${INK}" stroke-width="7"`) +
      flat(foot, tone.deep) +
      definition +
      flat(body, paint) +
      clip(body, soft(w / 2, h * 0.42, w * 0.5, h * 0.36, '#fffbe0', 0.75)) +
      stroke(rrect(6.5, 6.5, w - 13, h - 21, 20), tone.pale, 3.5, 'opacity=".9"'),
    w,
    h,
    borders: [30, 30, 30, 40],
  };
}

/** A stone pad set into the ground, for something to stand on. */
export function slot(w = 108, h = 112, color: Color = '#e8d3a4'): Piece {
  const tone = ramp(color);
  const [paint, definition] = faceGradient(color);
  // Its shadow works as in `well`: the clipped stroke shows at the top and sides, while its lower
  // edge lies just outside the hollow.
  const hollow = rrect(13, 13, w - 26, h - 40, 14);
  return {
    svg:
      flat(rrect(4, 8, w - 8, h - 14, 20), tone.deep, `stroke="${INK}" stroke-width="5"`) +
      definition +
      flat(rrect(4, 4, w - 8, h - 20, 20), paint) +
      stroke(rrect(6, 6, w - 12, h - 24, 18), tone.pale, 3, 'opacity=".9"') +
      flat(hollow, tone.dark, 'fill-opacity=".42"') +
      clip(hollow, stroke(rrect(12, 11, w - 24, h - 34, 14), tone.deep, 7, 'opacity=".4"')),
    w,
    h,
    borders: [30, 30, 30, 34],
  };
}

/** The dark pill behind a number; a picture sits on its left end. */
export function counter(w = 162, h = 44): Piece {
  // With no border above or below, only the round ends are set apart: 24 on either side at the
  // default height.
  const pill = rrect(3, 3, w - 6, h - 6, h / 2);
  return {
    svg:
      flat(pill, '#3b2154', `fill-opacity=".82" stroke="${INK}" stroke-width="5"`) +
      stroke(rrect(6, 6, w - 12, h - 12, h / 2), '#b99be0', 2, 'opacity=".55"'),
    w,
    h,
    borders: [h / 2 + 2, 0, h / 2 + 2, 0],
  };
}

/** The groove that a bar runs in. */
export function barBack(w: number, h: number): Piece {
  // The inner shadow is shifted up by 2 and is as tall as the picture, so it darkens the top and
  // sides of the groove but not its floor.
  const pill = rrect(3, 3, w - 6, h - 6, h / 2);
  return {
    svg:
      flat(pill, '#4a2a52', `stroke="${INK}" stroke-width="5"`) +
      clip(pill, stroke(rrect(2, 1, w - 4, h, h / 2), '#1d0d2a', 7, 'opacity=".5"')),
    w,
    h,
    borders: [h / 2 + 2, 0, h / 2 + 2, 0],
  };
}

/** What fills the groove: `h` is its own height. Striped where it keeps its width. */
export function barFill(w: number, h: number, hue: Hue, striped = false): Piece {
  const color = HUES[hue];
  const tone = ramp(color);
  // Fills the whole picture without margin or outline, unlike the groove.
  const pill = rrect(0, 0, w, h, h / 2);
  const [paint, definition] = gradient([tone.light, color, tone.dark]);
  // Stripes are 10 wide, 22 apart, and lean 12 to the left on their way down. A width of 100 gives
  // 5; the last has its top at 100 to 110, and the clip removes what sticks out. Unstriped bars
  // get an empty list.
  const stripes = Array.from({ length: striped ? Math.ceil(w / 22) : 0 }, (_, i) =>
    poly([
      [i * 22 + 12, 0],
      [i * 22 + 22, 0],
      [i * 22 + 10, h],
      [i * 22, h],
    ]),
  );
  const gloss = flat(rrect(h * 0.2, h * 0.12, w - h * 0.4, h * 0.32, h * 0.16), '#fff', 'opacity=".5"');
  return {
    svg:
      definition +
      flat(pill, paint) +
      clip(pill, (striped ? flat(stripes.join(''), '#fff', 'opacity=".13"') : '') + gloss),
    w,
    h,
    borders: [h / 2, 0, h / 2, 0],
  };
}

/** A band for words that need no answer, fading at both ends. */
export function toast(w = 562, h = 60, color: Color = '#452a86', edge: Color = '#ffd257'): Piece {
  // Each pair is a position and an opacity: at a width of 562 the band is at full strength from
  // about 112 to 450. The side borders of 30% lie beyond the fading parts.
  const [paint, definition] = veil(color, '0 0, .2 .94, .8 .94, 1 0', true);
  return {
    svg:
      definition +
      flat(rrect(0, 4, w, h - 8, 2), paint) +
      flat(rrect(w * 0.1, 4, w * 0.8, 2.5) + rrect(w * 0.1, h - 6.5, w * 0.8, 2.5), edge, 'opacity=".9"'),
    w,
    h,
    borders: [w * 0.3, 8, w * 0.3, 8],
  };
}

/**
 * A speech bubble with its tail at the lower left; the left border of 94 takes in the tail, which
 * ends at 88.
 */
export function speech(w: number, h: number, paper = '#fffaf0', seam = '#f3d9ae'): Piece {
  const low = h - 26;
  const box = rrect(4, 4, w - 8, low - 8, 26);
  // The tail begins 8 units inside the box. Both are outlined together first and filled with paper
  // afterwards, so the fills hide the outline where they join.
  const tail = smooth([
    [54, low - 12, 0.2],
    [88, low - 12, 0.2],
    [66, low + 20, 0.2],
  ]);
  return {
    svg:
      flat(box + tail, INK, `stroke="${INK}" stroke-width="9" stroke-linejoin="round"`) +
      flat(box, paper) +
      flat(tail, paper) +
      stroke(rrect(9, 9, w - 18, low - 18, 22), seam, 3),
    w,
    h,
    borders: [94, 34, 34, 60],
  };
}

/** The quiet backdrop of full pages: violet stripes, light from above. */
export function backdrop(w: number, h: number): Svg {
  // Stripes shift left by 0.46 of the height on their way down, so the count must cover that shift
  // too. For 600 by 1000 it is 1060 / 90, rounded up to 12: the last foot starts at 530, and
  // another would start at 620, outside the page.
  const stripes = Array.from({ length: Math.ceil((w + h * 0.46) / 90) }, (_, i) => {
    const foot = i * 90 - h * 0.46;
    return poly([
      [foot, h],
      [foot + 45, h],
      [i * 90 + 45, 0],
      [i * 90, 0],
    ]);
  });
  return (
    flat(rrect(0, 0, w, h), '#5a46b4') +
    flat(stripes.join(''), '#6450c0') +
    soft(w / 2, 0, w * 0.82, 420, '#a58cff', 0.75) +
    soft(w / 2, h, w * 0.82, 300, '#24104e', 0.7)
  );
}

/** A plain shade from the upper edge to nothing. */
export function shade(w: number, h: number, color: Color, opacity: number): Piece {
  // Has no borders: the fade spans the whole height.
  const [paint, definition] = veil(color, `0 ${opacity}, 1 0`);
  return { svg: definition + flat(rrect(0, 0, w, h), paint), w, h };
}

/** Turning light behind a prize: rays that are soft at their ends, and at their sides where they will be enlarged. */
export function rays(r: number, color: Color = '#ffe27a', count = 12, opacity = 0.55, softness = 0): Svg {
  // The gradient is measured in drawing units around (0, 0), so all rays fade with distance from
  // the shared centre, wherever they point.
  const [paint, definition] = define(
    (id) =>
      `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="${r}"><stop offset="0" stop-color="${color}" stop-opacity="${opacity}"/><stop offset=".45" stop-color="${color}" stop-opacity="${opacity * 0.7}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>`,
  );
  // Rays take 55% of the circle: with 12 of them, each is 16.5 degrees wide in a step of 30.
  const half = (Math.PI / count) * 0.55;
  const ray = (i: number): string => {
    const angle = (i * 2 * Math.PI) / count;
    return poly([
      [0, 0],
      [Math.cos(angle - half) * r, Math.sin(angle - half) * r],
      [Math.cos(angle + half) * r, Math.sin(angle + half) * r],
    ]);
  };
  const beams = flat(Array.from({ length: count }, (_, i) => ray(i)).join(''), paint);
  const [blur, filter] = define((id) => `<filter id="${id}"><feGaussianBlur stdDeviation="${softness}"/></filter>`);
  const softened = softness ? `<defs>${filter}</defs><g filter="${blur}">${beams}</g>` : beams;
  return `<defs>${definition}</defs>${softened}${soft(0, 0, r * 0.62, r * 0.62, color, opacity)}`;
}
