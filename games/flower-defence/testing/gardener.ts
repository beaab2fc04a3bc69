import { MemoryStorage } from '#engine/seams/storage';
import { EnumPot } from '../rules/pot';
import { GreenThumb } from './green-thumb';
import { type Given, SteppedGame } from './stepped-game';
import { Taker } from './taker';

/** A calm thumb: so often it does something. */
const ACTS_EVERY_MS = 2000;

/** How a player got past a level. */
export interface CareerStep {
  readonly level: number;
  /** Minutes of play since the first. */
  readonly at: number;
  readonly losses: number;
  readonly best: number;
}

/** A green thumb through whole careers. Watches no videos and taps no hamster. */
export class Gardener {
  readonly stepped: SteppedGame;
  private readonly thumb: GreenThumb;
  private losses = 0;
  /** Minutes in which a new plant came, or a new level. */
  private readonly news = [0];
  /** Levels of the plants that the buy button sold. */
  private readonly bought: number[] = [];
  private readonly taker: Taker | undefined;

  /**
   * Leaves all offers alone, takes those that are free, or all. With nothing given the play begins with the first tap:
   * the first plants are the lessons'.
   */
  constructor(seed: number, takes?: 'free' | 'all', given: Given = { storage: new MemoryStorage() }) {
    this.stepped = new SteppedGame({ seed, ...given });
    const { game } = this.stepped;
    const { events } = game;
    if (takes) game.windows = this.taker = new Taker(game, takes === 'all');
    this.thumb = new GreenThumb(game, takes !== undefined);
    events.on('ENEMY_REACH_END', this, () => {
      this.losses += 1;
    });
    events.on('GET_PLANTS', this, (plant) => this.bought.push(plant!.level));
    for (const event of ['UNLOCK_NEW_PLANT', 'GAME_PASSLEVEL'] as const) {
      events.on(event, this, () => this.news.push(this.stepped.engine.steps / 3600));
    }
  }

  /** The most minutes in which nothing new came. */
  get longestWait(): number {
    return Math.max(...this.news.slice(1).map((at, index) => at - this.news[index]!));
  }

  /** Which share of the bought plants was like the one before. */
  get boughtAgain(): number {
    const { bought } = this;
    return bought.filter((level, index) => level === bought[index - 1]).length / bought.length;
  }

  /** Level after level, until so many minutes are over. */
  *career(minutes: number): Generator<CareerStep> {
    const { game, engine } = this.stepped;
    let { level } = game.gameMgr;
    while (engine.steps < minutes * 3600) {
      this.stepped.wait(ACTS_EVERY_MS);
      this.thumb.act();
      this.takeAll();
      if (game.gameMgr.level === level) continue;
      yield { level, at: engine.steps / 3600, losses: this.losses, best: game.player.GetMaxUnlockPlantLevel() };
      this.losses = 0;
      level = game.gameMgr.level;
    }
  }

  private takeAll(): void {
    const { taker } = this;
    if (!taker) return;
    taker.look();
    for (const box of this.stepped.game.board.plantMap.flatMap(({ plant }) => plant ?? [])) {
      if (box.pot?.type === EnumPot.BOX) taker.showWindow('WinLuckyBox', box);
    }
  }
}
