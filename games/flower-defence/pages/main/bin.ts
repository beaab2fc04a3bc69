import type { Engine } from '#engine/engine';
import type { Battle } from '../../rules/battle';
import type { Point } from '../../shell/game-def';
import type { PlantOnBoard } from '../../shell/windows';
import type { fui_MainScene } from '../components/main-scene';

/** The bin and the lowest row take turns; the bin stays a moment longer than the finger. */
const SLIDE_MS = 300;
const LINGER_MS = 100;
/** From this plant on there is something to throw away. */
const BIN_FROM = 3;
/** The bin grows below a plant. */
const EAGER = 0.05;

/** How far a plant must lie over it before it opens, as a share of its width and height. */
const WELL = 0.16;

/**
 * Comes up in the corner while a plant is carried, away from the buy button on which the thumb rests. What is dropped
 * on it is gone.
 */
export class Bin {
  private isOut = false;
  private isBelow = false;
  private isHinted = false;

  constructor(
    private readonly engine: Engine,
    private readonly game: Battle,
    private readonly parts: Pick<fui_MainScene, 'group_lowestBtn' | 'removeComp'>,
  ) {
    game.events.on('DRAGSTART', this, this.show);
    game.events.on('DRAGEND', this, ({ plant, at }) => this.take(plant, at));
  }

  /** The plant in the player's hand is here. */
  carry(pointer: Point): void {
    if (!this.isOut) return;
    const isBelow = this.isAt(pointer);
    if (isBelow === this.isBelow) return;
    this.isBelow = isBelow;
    const size = isBelow ? 1 + EAGER : 1;
    this.engine.tweens.to(this.parts.removeComp.scale, { x: size, y: size }, 80, { owner: this.parts.removeComp });
  }

  /** The hand of a hint leads here: the bin is seen, too. What it lies on can still be tapped. */
  beckon(isHinted: boolean): void {
    if (this.isHinted === isHinted) return;
    this.isHinted = isHinted;
    this.slide();
  }

  private show(): void {
    if (this.game.player.GetMaxUnlockPlantLevel() < BIN_FROM) return;
    this.engine.timers.clear(this, 'bin');
    this.isOut = true;
    // The plant before this one may have gone in just now: then the bin still lingers, and is not below this one.
    this.isBelow = false;
    this.slide();
  }

  private take(plant: PlantOnBoard, at?: Point): void {
    if (!this.isOut) return;
    // Where the phone was turned since the last move, the bin lies elsewhere now.
    if (this.isBelow && at && this.isAt(at)) this.game.board.RemovePlant(plant);
    this.engine.timers.after(
      this,
      LINGER_MS,
      () => {
        this.isOut = this.isBelow = false;
        this.slide();
      },
      { name: 'bin' },
    );
  }

  private slide(): void {
    const { group_lowestBtn, removeComp } = this.parts;
    const { tweens } = this.engine;
    for (const [part, way] of [
      [removeComp, this.isOut || this.isHinted ? -124 : 0],
      [group_lowestBtn, this.isOut ? 180 : 0],
    ] as const) {
      tweens.clear(part);
      tweens.to(part, { y: part.rest.y + way }, SLIDE_MS, { ease: 'cubicOut' });
    }
    removeComp.scale.set(1);
  }

  /** Once it is open it reaches as far as it is seen. */
  private isAt(pointer: Point): boolean {
    const { removeComp } = this.parts;
    const { wide, high } = removeComp;
    const { x, y } = removeComp.toLocal(pointer, this.engine.stage.root);
    const least = this.isBelow ? 0 : WELL;
    const isOver = (at: number, size: number): boolean => at >= least * size && at <= (1 - least) * size;
    return isOver(x, wide) && isOver(y, high);
  }
}
