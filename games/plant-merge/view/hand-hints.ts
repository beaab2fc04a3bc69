import { type Container, Rectangle } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { Hand } from '#kit/lessons/hand';
import { PlantMax } from '../player/plant-slot-vo';
import type { LayerRoot } from '../rules/dialogs/layer-root';
import type { Hints } from '../rules/flow/hints';
import { type PlantType, plantTypes } from '../shell/constant';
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
  private words: readonly [tip: Point, side: Side] = [middleOf(buyPlaces[0]!), 'above'];
  private text = '';
  /** Begins what the hand shows. */
  private point: () => void = () => {};

  constructor(
    private readonly engine: Engine,
    hints: Hints,
    layers: LayerRoot,
    layer: Container,
  ) {
    this.hand = new Hand(engine);
    this.bubble = new SpeechBubble(engine);
    layer.addChild(this.bubble, this.hand);
    hints.offered.on(this, (type) => this.begin(TAPS_MS, () => this.showButton(type)));
    hints.pointed.on(this, (at) => {
      this.begin(TAPS_MS, () => (at.y < groundRect.y ? this.showMenu(at) : this.showBed(at)));
    });
    hints.drawn.on(this, (from, to) => this.begin(DRAGS_MS, () => this.showWay(from, to)));
    hints.said.on(this, (text) => {
      this.text = text;
      this.say();
    });
    hints.hidden.on(this, () => this.hide());
    layers.opened.on(this, () => this.hide());
    // Hand and words keep clear of the window's edges, which lie elsewhere then.
    engine.stage.resized.on(this, () => {
      if (!this.hand.visible) return;
      this.point();
      if (this.bubble.visible) this.say();
    });
  }

  private begin(ms: number, point: () => void): void {
    this.point = point;
    point();
    this.bubble.visible = false;
    this.engine.timers.after(this, ms, () => this.hide(), { name: 'hint' });
  }

  private say(): void {
    this.bubble.say(this.text, ...this.words);
  }

  private showButton(type: PlantType): void {
    const { x, y, width, height } = buyPlaces[plantTypes.indexOf(type)]!;
    this.words = [{ x: x + width / 2, y: y + OVERLAP }, 'above'];
    this.tap(new Rectangle(x, y, width, height));
  }

  private showWay(from: Point, to: Point): void {
    this.words = from.y === LOWEST ? [{ x: from.x, y: LOWEST + SLOT }, 'below'] : [{ x: from.x, y: HIGHEST }, 'above'];
    this.hand.drag(from, to);
  }

  /** The menu keeps to the edge of the window. Above it hang the counters, and the hand is below: words stand beside it. */
  private showMenu({ x, y }: Point): void {
    const left = x + this.engine.stage.view.x;
    this.words = [{ x: left + SLOT, y: y - NEAR }, 'right'];
    this.tap(around({ x: left, y }));
  }

  /** A hand that taps stays where it is, and would hide words below. */
  private showBed(at: Point): void {
    this.words = [{ x: at.x, y: HIGHEST }, 'above'];
    this.tap(around(at));
  }

  private tap(place: Rectangle): void {
    this.hand.aim(place);
    this.hand.tap();
  }

  private hide(): void {
    this.engine.timers.clear(this);
    this.hand.hide();
    this.bubble.visible = false;
  }
}

const around = ({ x, y }: Point): Rectangle => new Rectangle(x - NEAR, y - NEAR, 2 * NEAR, 2 * NEAR);
