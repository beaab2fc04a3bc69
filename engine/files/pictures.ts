import type { Texture } from 'pixi.js';

/** Where everything that is drawn gets its pictures. */
export interface Pictures {
  /** Answers at once; an unknown name gives a placeholder. */
  picture(name: string): Texture;
  /** The same picture as a white shape. */
  white(name: string): Texture;
  /** Notes once what a drawing asked for and did not get. */
  missing(what: string): void;
}
