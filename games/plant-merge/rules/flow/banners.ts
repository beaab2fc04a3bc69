import { Signal } from '#engine/signal';
import type { GameData } from '../../player/game-data';

/** How long each announcement stands over the field. */
const lengths = {
  /** The number of the level that begins. */
  level: 1900,
  /** A level whose first monsters carry gold. */
  gold: 4200,
  /** The last wave of a level, with a boss and without one. */
  boss: 2200,
  last: 2200,
} as const;

export type Banner = keyof typeof lengths;

/** Announcements that the battle waits for. */
export class Banners {
  readonly shown = new Signal<[banner: Banner, level: number]>();
  /** The number of a wave that begins. The battle goes on meanwhile. */
  readonly waveShown = new Signal<[wave: number]>();

  constructor(private readonly data: GameData) {}

  show(banner: Banner, then: () => void, level = this.data.currGuanka): void {
    this.shown.send(banner, level);
    this.data.game.engine.timers.after(this, lengths[banner], then);
  }

  showBoShu(wave: number): void {
    this.waveShown.send(wave);
  }
}
