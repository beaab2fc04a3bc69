import { MemoryStorage } from '#engine/seams/storage';
import type { MapData, Plant } from '../rules/plant';
import { EnumPot } from '../rules/pot';
import { GameDef } from '../shell/game-def';
import { type Given, SteppedGame } from './stepped-game';
import { Taker } from './taker';

/** A calm thumb: so often it does something. */
const ACTS_EVERY_MS = 2000;

/** How much of the path a plot reaches. */
function reachOf({ pos }: MapData): number {
  const { PathPointList } = GameDef;
  let count = 0;
  for (const [index, from] of PathPointList.slice(0, -1).entries()) {
    const to = PathPointList[index + 1]!;
    const length = Math.hypot(to.x - from.x, to.y - from.y);
    for (let far = 0; far < length; far += 10) {
      const x = from.x + ((to.x - from.x) * far) / length;
      const y = from.y + ((to.y - from.y) * far) / length;
      if (Math.hypot(x - pos.x, y - pos.y) < 350) count += 1;
    }
  }
  return count;
}

/** How a player got past a level. */
export interface CareerStep {
  readonly level: number;
  /** Minutes of play since the first. */
  readonly at: number;
  readonly losses: number;
  readonly best: number;
}

/**
 * Plays as most people do: merges the best pair, puts the best plants where they reach most of the path, buys what the
 * button offers, and throws the lowest away when nothing fits any more. Watches no videos and taps no hamster.
 */
export class Gardener {
  readonly stepped: SteppedGame;
  private readonly reach: readonly number[];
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
    const { board, events } = game;
    if (takes) game.windows = this.taker = new Taker(game, takes === 'all');
    // Beside a battery a plant works it; the simple player only shoots.
    this.reach = board.plantMap.map((plot) => (plot.index >= GameDef.Special_Map_Index1 ? 0 : reachOf(plot)));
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
      this.act();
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

  private act(): void {
    const { board, buying, gameMgr, player } = this.stepped.game;
    if (this.merge() || this.arrange()) return;
    if (gameMgr.CheckHasEmptyGround()) {
      if (player.Coin >= buying.price || this.taker) buying.buy();
      return;
    }
    const [lowest] = this.plants.sort((a, b) => a.level - b.level);
    if (lowest && lowest.level < buying.level + 1) board.RemovePlant(lowest);
  }

  private get plants(): Plant[] {
    return this.stepped.game.board.plantMap.flatMap(({ plant }) =>
      plant && !plant.pot && !plant.isMerge ? [plant] : [],
    );
  }

  private rank({ mapData }: Plant): number {
    return this.reach[mapData!.index]!;
  }

  /** The best pair, onto the better of its two plots. */
  private merge(): boolean {
    const { plants } = this;
    plants.sort((a, b) => b.level - a.level || this.rank(b) - this.rank(a));
    const at = plants.findIndex(({ level }, index) => level === plants[index + 1]?.level);
    if (at < 0) return false;
    this.move(plants[at + 1]!, plants[at]!.mapData!);
    return true;
  }

  /** The first plant that stands farther from the path than a weaker one, or than an empty plot. */
  private arrange(): boolean {
    const { plantMap } = this.stepped.game.board;
    const plots = [...plantMap].sort((a, b) => this.reach[b.index]! - this.reach[a.index]!);
    const wanted = this.plants.sort((a, b) => b.level - a.level);
    for (const [index, plant] of wanted.entries()) {
      const plot = plots[index]!;
      const isThere = plant.mapData === plot || plot.plant?.level === plant.level || plot.plant?.pot;
      if (isThere) continue;
      this.move(plant, plot);
      return true;
    }
    return false;
  }

  private move(plant: Plant, to: MapData): void {
    this.stepped.drag(plant.mapData!.index, this.stepped.at(to.index));
  }
}
