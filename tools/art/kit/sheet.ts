import type { Actor } from './figures/figure-file';
import { at, type Svg } from './svg';

/** What keeps its size while the middle stretches: left, top, right, bottom. */
export type Borders = readonly [left: number, top: number, right: number, bottom: number];

/** A drawing with a size of its own; its origin is the upper left corner. */
export interface Piece {
  readonly svg: Svg;
  readonly w: number;
  readonly h: number;
  readonly borders?: Borders;
  /** The point that a sprite turns and scales around, 0 to 1. */
  readonly anchor?: readonly [x: number, y: number];
  /** So far the drawing may hang out of its size: a page is laid out by the body, not by the end of a wing. */
  readonly spill?: number;
}

/** A drawing around its middle as a piece of that size. */
export const centred = (svg: Svg, w: number, h = w): Piece => ({
  svg: at([w / 2, h / 2], svg),
  w,
  h,
  anchor: [0.5, 0.5],
});

/** Pictures by name. A bare drawing is as large as what is painted, and its origin becomes its anchor. */
export type Pictures = Readonly<Record<string, Svg | Piece>>;

export interface Sheet {
  readonly pictures?: Pictures;
  /** Their parts join the pictures, as `<figure>/<part>`. */
  readonly figures?: Readonly<Record<string, Actor>>;
  /**
   * Each figure gets a page of the atlas: the graphics card then holds those that are on the field, not all. What
   * several of them share lies on the first page.
   */
  readonly figurePages?: boolean;
  /** Each picture becomes a file of its own: grounds that repeat, posters, pictures for web pages. */
  readonly apart?: boolean;
  /** Pixels for one unit. Figures are sharp on phones at 1.2, heroes and interface at 1.5. */
  readonly scale?: number;
  /** The longest side of an atlas, in pixels. */
  readonly size?: number;
  /** Of the WebP files, 0 to 100. */
  readonly quality?: number;
}

/** Large drawings of what pages show at several times its usual size. Each is a file that comes when it is shown. */
export const large = (pictures: Pictures): Sheet => ({
  apart: true,
  scale: 5,
  quality: 78,
  pictures: Object.fromEntries(Object.entries(pictures).map(([name, picture]) => [`large/${name}@5x`, picture])),
});

/** The pictures with matching names, for a sheet of their own. */
export const only = (pictures: Pictures, names: RegExp): Pictures =>
  Object.fromEntries(Object.entries(pictures).filter(([name]) => names.test(name)));

/** The same pictures without those. */
export const without = (pictures: Pictures, names: RegExp): Pictures =>
  Object.fromEntries(Object.entries(pictures).filter(([name]) => !names.test(name)));

/** The pictures that an earlier sheet doesn't bring. */
export const besides = (earlier: Pictures, pictures: Pictures): Pictures =>
  Object.fromEntries(Object.entries(pictures).filter(([name]) => !(name in earlier)));
