import { type Container, Rectangle } from 'pixi.js';
import { Label } from '#engine/controls/label';
import { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';
import { Hand } from '#kit/lessons/hand';
import type { PlantMerge } from '../plant-merge';
import { plantTypes } from '../shell/constant';
import { buyPlaces } from '../shell/places';

const TAPS_MS = 4000;
const DRAGS_MS = 5500;

/** The hand that shows what to do, and the bubble that says why. */
export class HandHints {
  private readonly hand: Hand;
  private readonly bubble: Picture;
  private readonly words = new Label({ size: 25, face: 'plain', fill: '#7a3d1c', outline: 'none', wrap: true });

  constructor(
    private readonly engine: Engine,
    game: PlantMerge,
    layer: Container,
  ) {
    this.hand = new Hand(engine);
    this.bubble = new Picture(engine.files, 'ui/speech');
    this.bubble.lay(this.words, { l: 22, r: 22, t: 14, b: 34 });
    this.bubble.fit(430, 120);
    this.bubble.position.set(320, 930);
    this.bubble.visible = false;
    this.bubble.eventMode = 'none';
    layer.addChild(this.bubble, this.hand);
    const { hints } = game;
    hints.offered.on(this, (type) => {
      const { x, y, width, height } = buyPlaces[plantTypes.indexOf(type)]!;
      this.hand.aim(new Rectangle(x, y, width, height));
      this.hand.tap();
      this.endAfter(TAPS_MS);
    });
    hints.drawn.on(this, (from, to) => {
      this.hand.drag(from, to);
      this.endAfter(DRAGS_MS);
    });
    hints.said.on(this, (text) => {
      this.words.text = text;
      this.bubble.visible = true;
    });
    hints.hidden.on(this, () => this.hide());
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
