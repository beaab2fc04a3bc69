/*
 * Shows passing hints with one hand and one bubble, driven by the signals of the game's hints. An
 * offer makes the hand bob over a buy button, a drawn hint makes it sweep between two points, and
 * a said hint fills the bubble. Both movements begin by hiding whatever is there, the bubble
 * included, so words have to be said after the movement they belong to.
 */
import { type Container, Sprite } from 'pixi.js';
import { Label } from '#engine/controls/label';
import { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';
import { plantTypes } from '../constant';
import { buyPlaces, type Point } from '../places';
import type { PlantMerge } from '../plant-merge';
import { wear } from './plant-node';

/** The hand that shows what to do, and the bubble that says why. */
export class HandHints {
  private readonly hand: Sprite;
  private readonly bubble: Picture;
  private readonly words = new Label({ size: 25, face: 'plain', fill: '#7a3d1c', outline: 'none', wrap: true });

  constructor(
    private readonly engine: Engine,
    game: PlantMerge,
    layer: Container,
  ) {
    this.hand = new Sprite({ label: 'handImg', visible: false, eventMode: 'none' });
    wear(this.hand, engine, 'ui/hand');
    this.bubble = new Picture(engine.files, 'ui/speech');
    this.bubble.lay(this.words, { l: 22, r: 22, t: 14, b: 34 });
    this.bubble.fit(430, 120);
    this.bubble.position.set(320, 930);
    this.bubble.visible = false;
    // Taps go through the bubble to whatever lies under it.
    this.bubble.eventMode = 'none';
    layer.addChild(this.bubble, this.hand);
    const { hints } = game;
    // The buy places must be in the order of plantTypes, and the offered type must be one of them,
    // as its index picks the button.
    hints.offered.on(this, (type) => this.bob(buyPlaces[plantTypes.indexOf(type)]!));
    hints.drawn.on(this, (from, to) => this.sweep(from, to));
    hints.said.on(this, (text) => {
      this.words.text = text;
      this.bubble.visible = true;
    });
    hints.hidden.on(this, () => this.hide());
  }

  /** Up and down over a button, five times. It comes from the left: name and price stay readable. */
  private bob(button: Point): void {
    this.hide();
    this.hand.scale.x = -1;
    const { x, y } = { x: button.x + 20, y: button.y + 70 };
    // For a button at y 1000 the hand moves between 1070 and 1040; five rounds of 800 ms take 4
    // seconds.
    const legs = Array.from({ length: 5 }, () => [
      { to: { y: y - 30 }, ms: 400 },
      { to: { y }, ms: 400 },
    ]).flat();
    this.move({ x, y }, legs);
  }

  /** From one plant to the other, three times. */
  private sweep(from: Point, to: Point): void {
    this.hide();
    this.hand.scale.x = 1;
    // The leg of 0 ms puts the hand back at the start, so it sweeps one way only, three times 600
    // ms.
    const legs = [1, 2, 3].flatMap(() => [
      { to: { ...from }, ms: 0 },
      { to: { ...to }, ms: 600 },
    ]);
    this.move(from, legs);
  }

  private move(from: Point, legs: readonly { to: { x?: number; y?: number }; ms: number }[]): void {
    this.hand.visible = true;
    this.hand.position.copyFrom(from);
    // When the legs are done, the bubble goes away together with the hand.
    this.engine.tweens.line(this.hand, legs, { done: () => this.hide() });
  }

  private hide(): void {
    // Stops a hint that is still running, so its legs do not pull the hand away from the next one.
    this.engine.tweens.clear(this.hand);
    this.hand.visible = this.bubble.visible = false;
  }
}
