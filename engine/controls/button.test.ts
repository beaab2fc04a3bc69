/*
 * Drives a bare button through reported touches and engine steps, so that hits, motions and taps
 * work together as in play.
 */
import { beforeEach, expect, it } from 'vitest';
import { Headless } from '../headless';
import { Button } from './button';

let engine: Headless;
let button: Button;
let taps: number;

const finger = (kind: 'down' | 'move' | 'up', x: number): void => {
  engine.touches.report({ kind, id: 1, x, y: 50 });
  for (let i = 0; i < 15; i++) engine.step();
};

beforeEach(() => {
  engine = new Headless({ design: { width: 600, height: 1200, fit: 'width' } });
  button = new Button(engine, {});
  // Nothing is drawn here, so a finger can hit only the ground that fit sets.
  button.fit(400, 100);
  button.onTap(() => (taps += 1));
  taps = 0;
  engine.stage.root.addChild(button);
});

it('acts wherever it was hit, though it shrinks below the finger', () => {
  // At scale 0.95 the button itself spans 10 to 390, but its held ground, 440 wide, still spans -9
  // to 409.
  for (const x of [1, 200, 399]) {
    finger('down', x);
    expect(button.scale.x).toBeLessThan(0.95);
    finger('up', x);
  }
  expect(taps).toBe(3);
});

it('springs back as soon as the finger leaves it', () => {
  finger('down', 200);
  finger('move', 420);
  expect(button.scale.x).toBe(1);
  finger('up', 420);
  expect(taps).toBe(0);
});
