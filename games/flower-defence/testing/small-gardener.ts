import type { Headless } from '#engine/headless';
import type { Random } from '#engine/seams/random';
import type { FlowerDefence } from '../flower-defence';
import type { Point } from '../shell/game-def';
import { GreenThumb } from './green-thumb';

/** What the finger that carries does, one thing after the other: it drops a plant, touches another, is called away. */
const WAYS = ['down', 'move', 'move', 'up', 'down', 'up', 'down', 'move', 'move', 'cancel'] as const;
/** So many steps lie between two of them at least; mostly it is five times as many. */
const PACE = 3;

/** A child that carries plants about, also into the bin. Every other minute it plays well, too, and gets far. */
export class SmallGardener {
  private readonly thumb: GreenThumb;
  private done = 0;
  private place: Point = { x: 0, y: 0 };

  constructor(
    private readonly engine: Headless,
    private readonly game: FlowerDefence,
    private readonly random: Random,
  ) {
    this.thumb = new GreenThumb(game, false, () => engine.drive.tap('btn_BuyPlant'));
  }

  /** Whether it has played well in this step. */
  playWell(): boolean {
    const { board, guide, windows } = this.game;
    const isDue = this.isGood && this.engine.steps % 120 === 30;
    if (!isDue || windows.isCovered || guide.IsGuide || board.DraggingPlant) return false;
    this.thumb.act();
    return true;
  }

  /** Whether it has carried something on. */
  carry(): boolean {
    const { engine, random } = this;
    if (engine.steps % PACE !== 0 || random() < 0.8) return false;
    const kind = WAYS[this.done++ % WAYS.length]!;
    if (kind === 'down' || kind === 'move') this.place = this.goal(kind === 'move' && !this.isGood);
    engine.touches.report({ kind, id: 3, ...this.place });
    return true;
  }

  private get isGood(): boolean {
    return this.engine.steps % 7200 < 3600;
  }

  /** Any plot, or now and then the bin. */
  private goal(isWild: boolean): Point {
    const { engine, game, random } = this;
    const { x, y } = game.board.plantMap[Math.floor(14 * random())]!.pos;
    const isBin = isWild && random() < 0.2;
    return isBin ? { x: 120, y: engine.stage.height - 50 } : { x, y: y + game.board.move_y - 36 };
  }
}
