import { Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { letThrough } from '#engine/touch/touch';
import { DECK, FIELD } from '../tables/places';

/** The landscape, the tank in front of it, and the clouds that zombies come from. */
export const sceneryFiles = ['ground@1.5x.webp', 'deck@1.5x.webp', 'clouds@1.5x.webp'] as const;

/** Where boss fights are. */
export const pondFile = 'pond@1.5x.webp';
/** The same tank and the same clouds, by night. */
export const MOONLIGHT = '#8c98e6';

export type Place = 'meadow' | 'pond';

/** The landscape ends so far below the edge of the deck. */
export const GROUND_BELOW = 60;
/** So much of the tank's picture lies above that edge. */
const BOW = 110 / 610;

/** What stands still on a field of any height. */
export class Scenery {
  readonly ground: Sprite;
  readonly deck: Sprite;
  readonly clouds: Sprite;

  constructor({ files }: Pick<Engine, 'files'>, height: number, place: Place = 'meadow') {
    const [meadow, deck, clouds] = sceneryFiles;
    const sprite = (name: string, y: number): Sprite =>
      letThrough(new Sprite({ texture: files.picture(name), anchor: { x: 0.5, y }, x: FIELD.width / 2 }));
    this.ground = sprite(place === 'pond' ? pondFile : meadow, 1);
    this.deck = sprite(deck, BOW);
    this.clouds = sprite(clouds, 0);
    if (place === 'pond') this.deck.tint = this.clouds.tint = MOONLIGHT;
    this.fit(height);
  }

  fit(height: number): void {
    this.ground.y = height - DECK + GROUND_BELOW;
    this.deck.y = height - DECK;
  }
}
