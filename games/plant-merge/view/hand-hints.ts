import { type Container, Rectangle } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { Hand } from '#kit/lessons/hand';
import { PlantMax } from '../player/plant-slot-vo';
import type { LayerRoot } from '../rules/dialogs/layer-root';
import type { Hints } from '../rules/flow/hints';
import { plantTypes } from '../shell/constant';
import { buyPlaces, groundRect, middleOf, type Point, slotPlace } from '../shell/places';
import { type Side, SpeechBubble } from './speech-bubble';

const TAPS_MS = 4000;
const DRAGS_MS = 5500;

/** From the middle of a slot to the rim of its bed. */
const SLOT = 46;
/** The hand taps this close to it, clear of the plant below. */
const NEAR = 26;
/** Words about plants stand above the garden, or below it: between they would hide other plants. */
const LOWEST = slotPlace(0).y;
const HIGHEST = slotPlace(PlantMax - 1).y - SLOT;

/** Words about a buy button lie over its edge: the lowest plants stand just above it. */
const OVERLAP = 24;

/** The hand that shows what to do, and the bubble that says why. */
export class HandHints {
  private readonly hand: Hand;
  private readonly bubble: SpeechBubble;
  /** Where the next words point, and on which side of that they stand. */
  private words: readonly [tip: () => Point, side: Side] = [() => middleOf(buyPlaces[0]!), 'above'];

  constructor(
    private readonly engine: Engine,
    hints: Hints,
    layers: LayerRoot,
    layer: Container,
  ) {
    this.hand = new Hand(engine);
    this.bubble = new SpeechBubble(engine);
    layer.addChild(this.bubble, this.hand);
    hints.offered.on(this, (type) => {
      const { x, y, width, height } = buyPlaces[plantTypes.indexOf(type)]!;
      this.words = [() => ({ x: x + width / 2, y: y + OVERLAP }), 'above'];
      this.tap(() => new Rectangle(x, y, width, height));
    });
    hints.pointed.on(this, (at) => (at.y < groundRect.y ? this.showMenu(at) : this.showBed(at)));
    hints.drawn.on(this, (from, to) => {
      const isLowest = from.y === LOWEST;
      this.words = [() => ({ x: from.x, y: isLowest ? LOWEST + SLOT : HIGHEST }), isLowest ? 'below' : 'above'];
      this.hand.drag(() => [from, to]);
      this.endAfter(DRAGS_MS);
    });
    hints.said.on(this, (text) => this.bubble.say(text, ...this.words));
    hints.hidden.on(this, () => this.hide());
    layers.opened.on(this, () => this.hide());
  }

  /** The menu keeps to the edge of the window. Above it hang the counters, and the hand is below: words stand beside it. */
  private showMenu({ x, y }: Point): void {
    const left = (): number => x + this.engine.stage.view.x;
    this.words = [() => ({ x: left() + SLOT, y: y - NEAR }), 'right'];
    this.tap(() => around({ x: left(), y }));
  }

  /** A hand that taps stays where it is, and would hide words below. */
  private showBed(at: Point): void {
    this.words = [() => ({ x: at.x, y: HIGHEST }), 'above'];
    this.tap(() => around(at));
  }

  private tap(place: () => Rectangle): void {
    this.hand.tap(place);
    this.endAfter(TAPS_MS);
  }

  private endAfter(ms: number): void {
    this.bubble.visible = false;
    this.engine.timers.after(this, ms, () => this.hide(), { name: 'hint' });
  }

  private hide(): void {
    this.engine.timers.clear(this);
    this.hand.hide();
    this.bubble.visible = false;
  }
}

const around = ({ x, y }: Point): Rectangle => new Rectangle(x - NEAR, y - NEAR, 2 * NEAR, 2 * NEAR);
