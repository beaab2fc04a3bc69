import type { Container, PointData } from 'pixi.js';
import { Button } from '#engine/controls/button';
import type { Headless } from '#engine/headless';
import type { Random } from '#engine/seams/random';
import { QuietHost } from './quiet-host';

/** A host that plays every video, and now and then says twice that it has closed. */
export class ReadyHost extends QuietHost {
  private answered = 0;

  /** Some time later. */
  answer(random: Random): void {
    if (this.asked === this.answered) return;
    this.answered += 1;
    this.close();
    if (random() < 0.3) this.close();
  }
}

/** Taps and drags anywhere, as a small child would. */
export class RandomTaps {
  private last: PointData = { x: 0, y: 0 };
  /** So many more taps go to the same place, fast. */
  private stubborn = 0;

  constructor(
    private readonly engine: Headless,
    private readonly random: Random,
  ) {}

  /** Before each step of the game. */
  play(): void {
    const { engine, random } = this;
    if (engine.steps % (this.stubborn > 0 ? 5 : 12) !== 0) return;
    if (this.stubborn > 0) this.stubborn -= 1;
    else {
      this.last = this.place();
      if (random() < 0.05) this.stubborn = 40;
    }
    const from = this.last;
    const to = this.stubborn === 0 && random() < 0.25 ? this.place() : from;
    engine.touches.report({ kind: 'down', id: 1, x: from.x, y: from.y });
    engine.touches.report({ kind: 'move', id: 1, x: to.x, y: to.y });
    engine.touches.report({ kind: random() < 0.02 ? 'cancel' : 'up', id: 1, x: to.x, y: to.y });
  }

  /** Mostly on something that looks like a button. */
  private place(): PointData {
    const { width, height, root } = this.engine.stage;
    const buttons: Button[] = [];
    if (this.random() < 0.7) collect(root, buttons);
    const button = buttons[Math.floor(this.random() * buttons.length)];
    if (!button) return { x: width * this.random(), y: height * this.random() };
    return root.toLocal({ x: button.wide / 2, y: button.high / 2 }, button);
  }
}

function collect(node: Container, buttons: Button[]): void {
  if (!node.visible || node.eventMode === 'none') return;
  if (node instanceof Button) buttons.push(node);
  for (const child of node.children) collect(child, buttons);
}
