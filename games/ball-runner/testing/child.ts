/*
 * Plays at random by the engine's step count: every 90th step answers a video request, every 10th
 * sends one whole touch from down to up or cancel. All chances are drawn from the one random
 * source passed in, so adding or reordering a draw changes the rest of the run.
 */
import type { Container, PointData } from 'pixi.js';
import { Button } from '#engine/controls/button';
import type { Headless } from '#engine/headless';
import type { Random } from '#engine/seams/random';
import type { TestPortal } from '#kit/testing/test-portal';

/** A small child with a phone: taps and drags anywhere, mostly on buttons, and watches videos or leaves them. */
export class Child {
  constructor(
    private readonly engine: Headless,
    private readonly portal: TestPortal,
    private readonly random: Random,
  ) {}

  /** Before each step. */
  play(): void {
    const { engine, random } = this;
    if (engine.steps % 90 === 0) this.watch();
    if (engine.steps % 10 !== 0) return;
    const from = this.place();
    const to = random() < 0.3 ? this.place() : from;
    engine.touches.report({ kind: 'down', id: 1, ...from });
    engine.touches.report({ kind: 'move', id: 1, ...to });
    engine.touches.report({ kind: random() < 0.02 ? 'cancel' : 'up', id: 1, ...to });
  }

  /** Videos end, fail, end twice or long ago, and sometimes there are none. */
  private watch(): void {
    const { portal, random } = this;
    portal.hasVideos = random() < 0.8;
    // The newest request or the one before it: with three asked, index 2 or 1. With none asked the
    // index is negative.
    const request = portal.asked.length - 1 - Math.floor(random() * 2);
    portal.answer(random() < 0.7 ? 10001 : 10010, request);
    if (random() < 0.3) portal.answer(10001, request);
  }

  private place(): PointData {
    const { root, width, height } = this.engine.stage;
    const buttons = this.random() < 0.7 ? buttonsIn(root) : [];
    // An empty list gives undefined here, and the touch falls on a random point of the stage
    // instead.
    const button = buttons[Math.floor(this.random() * buttons.length)];
    if (!button) return { x: width * this.random(), y: height * this.random() };
    // The button's middle is in its own coordinates; touches need those of the root.
    const { x, y } = root.toLocal({ x: button.wide / 2, y: button.high / 2 }, button);
    return { x, y };
  }
}

function buttonsIn(node: Container): Button[] {
  // A hidden or untouchable node rules out everything below it as well.
  if (!node.visible || node.eventMode === 'none') return [];
  const below = node.children.flatMap(buttonsIn);
  return node instanceof Button ? [...below, node] : below;
}
