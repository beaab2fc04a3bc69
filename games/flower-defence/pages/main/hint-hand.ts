import type { Container, Rectangle } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { Hand } from '#kit/lessons/hand';
import { placeOf } from '#kit/lessons/spotlight';
import type { FlowerDefence } from '../../flower-defence';
import type { Hint } from '../../rules/lessons/hints';
import { GameDef, type Point } from '../../shell/game-def';
import { fui_guideLabel } from '../components/board';
import type { fui_MainScene } from '../components/main-scene';

/** A finger means the middle of a plant, not its foot. */
const MIDDLE = 36;

/** Where the hand comes from to show the hydrant's plot, and where the plot lies, counted from the hydrant. */
const TO_HYDRANT = [
  { x: 0, y: -250 },
  { x: -140, y: -110 },
] as const;

/** The one hand over the garden. It shows a hint, or where to buy. */
export class HintHand {
  private readonly hand: Hand;
  private readonly words: fui_guideLabel;
  private shown: Hint | null = null;

  constructor(
    private readonly engine: Engine,
    private readonly game: FlowerDefence,
    private readonly parts: Pick<fui_MainScene, 'btn_BuyPlant' | 'removeComp'>,
    layer: Container,
  ) {
    this.hand = layer.addChild(new Hand(engine));
    this.words = layer.addChild(new fui_guideLabel(engine));
    this.words.fit(430, 76);
    this.words.visible = false;
    this.words.t_describle.text = '拖动植物到此';
  }

  update(): void {
    const { board, buying, hints, windows } = this.game;
    const isBuying = buying.shownBuys > 0 && !board.DraggingPlant && !windows.isCovered;
    const hint = hints.hint ?? (isBuying ? buyHere : null);
    if (hint !== this.shown) this.show(hint);
    // The button may be on its way.
    if (hint?.kind === 'buy') this.hand.aim(this.stageRect());
  }

  private show(hint: Hint | null): void {
    this.shown = hint;
    this.words.visible = hint?.kind === 'hydrant';
    if (!hint) this.hand.hide();
    else if (hint.kind === 'buy') this.hand.tap();
    else if (hint.kind === 'merge') this.hand.drag(this.onPlant(hint.from), this.onPlant(hint.to));
    else if (hint.kind === 'bin') this.hand.drag(this.onPlant(hint.from), this.aboveBin());
    else this.showHydrant();
  }

  private showHydrant(): void {
    const { x, y } = this.onStage(GameDef.Battery_Special1_Point);
    const [from, to] = TO_HYDRANT.map((way) => ({ x: x + way.x, y: y + way.y }));
    this.hand.drag(from!, to!);
    this.words.position.set(this.engine.stage.width / 2, y + this.words.high / 2);
  }

  private stageRect(): Rectangle {
    return placeOf(this.parts.btn_BuyPlant, this.engine.stage.root);
  }

  /** Where the bin will be. */
  private aboveBin(): Point {
    const { width, height } = this.engine.stage;
    return { x: width / 2, y: height - this.parts.removeComp.high / 2 };
  }

  private onPlant({ x, y }: Point): Point {
    return this.onStage({ x, y: y - MIDDLE });
  }

  private onStage({ x, y }: Point): Point {
    const { move_x, move_y } = this.game.board;
    return { x: x + move_x, y: y + move_y };
  }
}

const buyHere: Hint = { kind: 'buy' };
