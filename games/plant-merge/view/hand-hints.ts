import { type Container, Rectangle } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { Hand } from '#kit/lessons/hand';
import { PlantMax } from '../player/plant-slot-vo';
import type { LayerRoot } from '../rules/dialogs/layer-root';
import type { Hints } from '../rules/flow/hints';
import { plantTypes } from '../shell/constant';
import { buyPlaces, groundRect, type Point, type Rect, slotPlace } from '../shell/places';
import { SpeechBubble } from './speech-bubble';

const TAPS_MS = 4000;
const DRAGS_MS = 5500;

/** From the middle of a slot to the rim of its bed. */
const SLOT = 46;
/** The hand taps this close to it, clear of the plant below. */
const NEAR = 26;
/** Words about the lowest row stand below the garden, those about the others above it: between they would hide plants. */
const LOWEST = slotPlace(0).y;
const HIGHEST = slotPlace(PlantMax - 1).y - SLOT;

/** On the road only the menu's handle is spoken of. The words stand beside it: above hang the counters, below is the hand. */
const BESIDE = 20;

/** Words about a buy button lie over its edge: the lowest plants stand just above it. */
const OVERLAP = 24;

/** The hand that shows what to do, and the bubble that says why. */
export class HandHints {
  private readonly hand: Hand;
  private readonly bubble: SpeechBubble;
  /** What the hand shows, and the words speak of. */
  private subject: Rect = buyPlaces[0]!;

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
      const place = buyPlaces[plantTypes.indexOf(type)]!;
      this.tap(place, { ...place, y: place.y + OVERLAP });
    });
    hints.pointed.on(this, ({ x, y }) => {
      // The menu keeps to the edge of the window, which may show more than the stage.
      const at = { x: y < groundRect.y ? x + engine.stage.view.x : x, y };
      this.tap(around(at, NEAR), around(at, SLOT));
    });
    hints.drawn.on(this, (from, to) => {
      this.subject = around(from, SLOT);
      this.hand.drag(from, to);
      this.endAfter(DRAGS_MS);
    });
    hints.said.on(this, (text) => this.say(text));
    hints.hidden.on(this, () => this.hide());
    layers.opened.on(this, () => this.hide());
  }

  private tap({ x, y, width, height }: Rect, subject: Rect = { x, y, width, height }): void {
    this.subject = subject;
    this.hand.aim(new Rectangle(x, y, width, height));
    this.hand.tap();
    this.endAfter(TAPS_MS);
  }

  private say(text: string): void {
    const { x, y, width, height } = this.subject;
    const foot = y + height;
    if (foot < groundRect.y) {
      this.bubble.say(text, { x: x + width, y: y + BESIDE }, 'right');
      return;
    }
    const isLow = y < LOWEST && foot > LOWEST;
    const tip = isLow ? foot : foot < LOWEST ? Math.min(y, HIGHEST) : y;
    this.bubble.say(text, { x: x + width / 2, y: tip }, isLow ? 'below' : 'above');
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

const around = ({ x, y }: Point, far: number): Rect => ({ x: x - far, y: y - far, width: 2 * far, height: 2 * far });
