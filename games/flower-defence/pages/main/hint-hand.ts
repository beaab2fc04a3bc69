import type { Container } from 'pixi.js';
import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import { Hand } from '#kit/lessons/hand';
import { placeOf } from '#kit/lessons/spotlight';
import type { FlowerDefence } from '../../flower-defence';
import type { Hint } from '../../rules/lessons/hints';
import { GameDef, type Point } from '../../shell/game-def';
import { fui_guideLabel } from '../components/board';
import type { fui_MainScene } from '../components/main-scene';
import type { Bin } from './bin';

/** A finger means the middle of a plant, not its foot. */
const MIDDLE = 36;

/** One sees both plants beside the hand. */
const SMALL = 0.6;

/** Where the hand comes from to show the hydrant's plot, and where the plot lies, counted from the hydrant. */
const TO_HYDRANT = [
  { x: 0, y: -250 },
  { x: -140, y: -110 },
] as const;

/** A hint, or what other parts want to be pressed. */
type Shown = Hint | { readonly kind: 'treasure' };

const buyHere: Shown = { kind: 'buy' };
const callIt: Shown = { kind: 'treasure' };

/** The one hand over the garden. It shows a hint, where to buy, or how to call the zombie with the treasure. */
export class HintHand {
  private readonly hand: Hand;
  private readonly words: fui_guideLabel;
  private shown: Shown | null = null;

  constructor(
    private readonly engine: Engine,
    private readonly game: FlowerDefence,
    private readonly parts: Pick<fui_MainScene, 'btn_BuyPlant' | 'removeComp' | 'treasure_Tips'>,
    layer: Container,
    private readonly bin: Bin,
  ) {
    this.hand = layer.addChild(new Hand(engine));
    this.hand.scale.set(SMALL);
    this.words = layer.addChild(new fui_guideLabel(engine));
    this.words.fit(430, 76);
    this.words.visible = false;
    this.words.t_describle.text = '拖动植物到此';
  }

  update(): void {
    const shown = this.choose();
    if (shown !== this.shown) this.show(shown);
    // The button may be on its way.
    if (shown?.kind === 'buy') this.aim(this.parts.btn_BuyPlant);
    else if (shown?.kind === 'treasure') this.aim(this.parts.treasure_Tips.btn_immediately);
  }

  private choose(): Shown | null {
    const { board, bossResult, buying, gameMgr, guide, hamster, hints, treasure, windows } = this.game;
    if (hints.hint) return hints.hint;
    if (board.DraggingPlant || windows.isCovered || bossResult.isOpen || guide.IsGuide || gameMgr.isTreasure)
      return null;
    // The treasure zombie has a hand of its own, and one at a time is enough.
    if (hamster.hint !== null) return null;
    if (treasure.hasHint) return callIt;
    return buying.shownBuys > 0 ? buyHere : null;
  }

  private show(shown: Shown | null): void {
    this.shown = shown;
    this.words.visible = shown?.kind === 'hydrant';
    this.bin.beckon(shown?.kind === 'bin');
    if (!shown) this.hand.hide();
    else if (shown.kind === 'merge') this.hand.drag(() => [this.onPlant(shown.from), this.onPlant(shown.to)]);
    else if (shown.kind === 'bin') this.hand.drag(() => [this.onPlant(shown.from), this.aboveBin()]);
    else if (shown.kind === 'hydrant') this.hand.drag(() => this.toHydrant());
    else this.hand.tap();
  }

  private aim(target: Area): void {
    this.hand.aim(placeOf(target, this.engine.stage.root));
  }

  private toHydrant(): [Point, Point] {
    const { x, y } = this.onStage(GameDef.Battery_Special1_Point);
    this.words.position.set(this.engine.stage.width / 2, y + this.words.high / 2);
    const [from, to] = TO_HYDRANT.map((way) => ({ x: x + way.x, y: y + way.y }));
    return [from!, to!];
  }

  /** It is on its way up. */
  private aboveBin(): Point {
    const { x, width, height } = placeOf(this.parts.removeComp, this.engine.stage.root);
    return { x: x + width / 2, y: this.engine.stage.height - height / 2 };
  }

  private onPlant({ x, y }: Point): Point {
    return this.onStage({ x, y: y - MIDDLE });
  }

  private onStage({ x, y }: Point): Point {
    const { move_x, move_y } = this.game.board;
    return { x: x + move_x, y: y + move_y };
  }
}
