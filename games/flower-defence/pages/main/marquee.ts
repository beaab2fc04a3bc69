/*
 * Queued messages slide through the bar one at a time. What the winners tell is put in a queue,
 * and each engine step moves the current text by the time that has passed. Once it has left on the
 * left side the next one begins, or the bar hides until another arrives.
 */
import { Graphics } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { Winners } from '../../player/welfare/winners';
import type { fui_cpt_marquee } from '../components/marquee';

/** Pixels a second. */
const SPEED = 200;
const marks = /\[.*?\]/g;

/** One line after the other runs from right to left. Without one nothing is there. */
export class Marquee {
  private readonly waiting: string[] = [];
  private length = 0;
  private readonly window = new Graphics();

  constructor(
    engine: Engine,
    winners: Winners,
    private readonly bar: fui_cpt_marquee,
  ) {
    const { cpt } = bar;
    cpt.addChild(this.window);
    cpt.label_text.parent!.mask = this.window;
    winners.told.on(this, (text) => this.waiting.push(text));
    engine.onStep((ms) => this.move((SPEED * ms) / 1000));
  }

  private move(distance: number): void {
    const { bar } = this;
    const { label_text } = bar.cpt;
    if (bar.visible) {
      label_text.x -= distance;
      // The text starts one bar width right of its rest place and ends its own length left of it:
      // with a bar of 400 and a text of 300 that is 700 pixels, or 3.5 seconds.
      if (label_text.x - label_text.rest.x > -this.length) return;
    }
    const next = this.waiting.shift();
    bar.visible = next !== undefined;
    if (next) this.begin(next);
  }

  private begin(text: string): void {
    const { bar } = this;
    const { cpt } = bar;
    // The bracketed marks are left out of the measured copy, or they would count into the length.
    cpt.label_model.text = text.replace(marks, '');
    this.length = cpt.label_model.textWidth;
    cpt.label_text.text = text;
    cpt.label_text.x = cpt.label_text.rest.x + cpt.wide;
    this.window.clear().rect(0, 0, cpt.wide, cpt.high).fill('#ffffff');
  }
}
