import type { FlowerDefence } from '../flower-defence';
import type { MapData, Plant } from '../rules/plant';
import { GameDef } from '../shell/game-def';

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

/**
 * Plays as most people do: merges the best pair, puts the best plants where they reach most of the path, buys what the
 * button offers, and throws the lowest away when nothing fits any more.
 */
export class GreenThumb {
  private readonly reach: readonly number[];

  constructor(
    private readonly game: FlowerDefence,
    /** Asks for coins where they run out. */
    private readonly asks = false,
    private readonly buy: () => void = () => game.buying.buy(),
  ) {
    // Beside a battery a plant works it; the simple player only shoots.
    this.reach = game.board.plantMap.map((plot) => (plot.index >= GameDef.Special_Map_Index1 ? 0 : reachOf(plot)));
  }

  /** One thing at a time. */
  act(): void {
    const { board, buying, gameMgr, player } = this.game;
    if (this.merge() || this.arrange()) return;
    if (gameMgr.CheckHasEmptyGround()) {
      if (player.Coin >= buying.price || this.asks) this.buy();
      return;
    }
    const [lowest] = this.plants.sort((a, b) => a.level - b.level);
    if (lowest && lowest.level < buying.level + 1) board.RemovePlant(lowest);
  }

  private get plants(): Plant[] {
    return this.game.board.plantMap.flatMap(({ plant }) => (plant && !plant.pot && !plant.isMerge ? [plant] : []));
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
    const { plantMap } = this.game.board;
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

  private move(plant: Plant, { pos }: MapData): void {
    const { board } = this.game;
    const place = { x: pos.x, y: pos.y - 40 + board.move_y };
    board.press(plant);
    board.carry(place);
    board.drop(place);
  }
}
