import type { PointData } from 'pixi.js';
import type { Headless } from '../headless';
import type { Random } from '../seams/random';
import { buttonsIn } from './buttons-in';

/** The next tap comes within half a second, often while the last one still has its effect. */
const NEXT = 30;
/** Now and then the child looks on for up to ten seconds. */
const LOOKS_ON = 600;
/** So many steps lie between two taps while it insists on one place. */
const STUBBORN = 5;
/** So many buttons it looks at until one lies in front. */
const TRIES = 8;

/** Taps and drags anywhere, as a small child would. */
export class RandomTaps {
  private last: PointData = { x: 0, y: 0 };
  /** So many more taps go to the same place. */
  private again = 0;
  private due = 0;

  constructor(
    private readonly engine: Headless,
    private readonly random: Random,
  ) {}

  /** Before each step of the game. */
  play(): void {
    const { engine, random } = this;
    if (engine.steps < this.due) return;
    if (this.again > 0) this.again -= 1;
    else {
      this.last = this.place();
      if (random() < 0.03) this.again = 30;
    }
    this.due = engine.steps + (this.again > 0 ? STUBBORN : Math.ceil(random() * (random() < 0.01 ? LOOKS_ON : NEXT)));
    const from = this.last;
    const to = this.again === 0 && random() < 0.3 ? this.place() : from;
    const id = random() < 0.05 ? 2 : 1;
    engine.touches.report({ kind: 'down', id, ...from });
    // A quick tap has no way.
    if (to !== from) engine.touches.report({ kind: 'move', id, ...to });
    // Now and then a finger stays down until the next tap.
    if (random() < 0.1) return;
    engine.touches.report({ kind: random() < 0.02 ? 'cancel' : 'up', id, ...to });
  }

  /** Mostly on a button, and on one in front: a page may cover most of them. */
  private place(): PointData {
    const { stage, touches } = this.engine;
    const { root, view } = stage;
    const buttons = this.random() < 0.6 ? buttonsIn(root) : [];
    for (let tries = Math.min(TRIES, buttons.length); tries > 0; tries--) {
      const button = buttons[Math.floor(this.random() * buttons.length)]!;
      const { x, y } = button.middleIn(root);
      if (touches.at(x, y) === button) return { x, y };
    }
    return { x: view.x + view.width * this.random(), y: view.y + view.height * this.random() };
  }
}
