import { at, type Color, clip, ellipse, flat, type Point, poly, rrect, type Svg, scatter, soft, vol } from './draw';
import { wrapped } from './render';
import type { Piece } from './sheet';

// Skins of balls, drawn as one sees them roll: x runs from the left pole (-90) to the right one (90), y once around
// in degrees, and the front is at 0. One drawing makes the texture of the ball that rolls, and, wrapped round a
// ball, its picture. What comes more than four times around seems to stand still or to run backwards at full speed.

export interface BallSkin {
  readonly base: Color;
  readonly paint: Svg;
  /** How the picture shows it: turned by so many degrees around its axis, and leaning. */
  readonly turn?: number;
  readonly lean?: number;
}

const AROUND = 360;

/** Puts a drawing on the ball. Towards the poles the texture shrinks, so there it is stretched to look the same. */
export function lay(x: number, y: number, drawing: Svg, turn = 0, scale = 1): Svg {
  const stretch = Math.min(4, 1 / Math.cos((x * Math.PI) / 180));
  return at([x, y, 1, 0, stretch], at([0, 0, scale, turn], drawing));
}

/** The same at several places: 'x y turn scale, …'. */
export const layAll = (places: string, draw: Svg | ((index: number) => Svg)): Svg => {
  let index = 0;
  return scatter(places, (x, y, turn, scale) =>
    lay(x, y, typeof draw === 'string' ? draw : draw(index++), turn, scale || 1),
  );
};

const steps = (from: number, to: number, count: number): number[] =>
  Array.from({ length: count + 1 }, (_, i) => from + ((to - from) * i) / count);

/** From pole to pole, like the gores of a beach ball; `lean` turns it into a spiral. */
export const gore = (color: Color, from: number, to: number, lean = 0): Svg =>
  flat(
    poly([
      ...steps(-90, 90, 36).map((x): Point => [x, from + x * lean]),
      ...steps(90, -90, 36).map((x): Point => [x, to + x * lean]),
    ]),
    color,
  );

/** All around between two latitudes. Its edges wave, so that one sees it roll. */
export const band = (color: Color, left: number, right: number, wave = 0, waves = 3, shift = 0): Svg => {
  const edge = (x: number): Point[] =>
    steps(-180, 180, 90).map((y) => [x + wave * Math.sin(((y + shift) * waves * Math.PI) / 180), y]);
  return flat(poly([...edge(left), ...edge(right).reverse()]), color);
};

/** Its rows run along the equator, where it rolls; the poles lie above and below. */
function ballTexture({ base, paint }: BallSkin): Svg {
  // The middle one last: what it has near its ends lies on top of its neighbours' stripes.
  const around = [-AROUND, AROUND, 0].map((y) => at([0, y], paint)).join('');
  return clip(rrect(0, 0, AROUND, 180), flat(rrect(0, 0, AROUND, 180), base) + at([90, 90, 1, -90], around));
}

/** The texture as a picture of its own. */
export const ballTexturePiece = (skin: BallSkin): Piece => ({ svg: ballTexture(skin), w: AROUND, h: 180 });

/** A ball of radius r around (0, 0), with its shadow. */
export function ball(skin: BallSkin, r = 46): Svg {
  const { base, turn = 0, lean = 0 } = skin;
  const inside = at([0, 0, 1, 90 + lean], wrapped(ballTexture(skin), r, 90 + turn, 0));
  return (
    soft(r * 0.1, r * 0.96, r * 0.95, r * 0.24, '#1b0b35', 0.55) +
    vol(ellipse(0, 0, r), base, { soft: r * 0.3, shade: 0.8, glow: 0.45, line: r * 0.07, inside }) +
    soft(-r * 0.38, -r * 0.46, r * 0.44, r * 0.28, '#ffffff', 0.6, -38) +
    at([-r * 0.44, -r * 0.54, 1, -38], flat(ellipse(0, 0, r * 0.17, r * 0.09), '#fff', 'opacity=".95"'))
  );
}
