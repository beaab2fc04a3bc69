/*
 * Walks one sprite across a headless stage, disturbs it for a few steps, and compares how many
 * blinks `blinksIn` reports with the number expected. Before each step `play` restores the sprite
 * in full, so a disturbance ends by itself.
 */
import { Container, Sprite } from 'pixi.js';
import { expect, it } from 'vitest';
import { Headless } from '#engine/headless';
import { blinksIn } from './blinks';

/** What is done to a zombie that walks by, in its 60th step and in some more. */
const cases: [string, steps: number, change: (zombie: Sprite, all: Container) => void, found: number][] = [
  ['vanishes', 4, (zombie) => Object.assign(zombie, { visible: false }), 1],
  ['is taken off the stage', 1, (zombie) => zombie.removeFromParent(), 1],
  ['vanishes with all others', 8, (_, all) => Object.assign(all, { alpha: 0 }), 1],
  ['turns round', 1, (zombie) => Object.assign(zombie.scale, { x: -1 }), 1],
  ['is elsewhere', 3, (zombie) => Object.assign(zombie, { y: 300 }), 1],
  ['vanishes', 9, (zombie) => Object.assign(zombie, { visible: false }), 0],
  ['grows a little', 4, (zombie) => zombie.scale.set(1.1), 0],
];

it.each(cases)('counts the blinks of a zombie that %s for %i steps', (_, steps, change, found) => {
  const engine = new Headless({ design: { width: 600, height: 900, fit: 'width' }, log: { note() {}, error() {} } });
  const all = new Container();
  const zombie = new Sprite({ texture: engine.files.picture('placeholder'), y: 100 });
  engine.stage.root.addChild(all);
  const play = (): void => {
    all.addChild(zombie);
    all.alpha = 1;
    Object.assign(zombie, { x: 2 * engine.steps, y: 100, visible: true });
    zombie.scale.set(1);
    // The steps before the 60th make it steady, which takes 30. Hidden for 8 steps, it is back 18
    // pixels further on, within the 20 that still count as before; 9 steps are over the limit.
    if (engine.steps >= 60 && engine.steps < 60 + steps) change(zombie, all);
  };
  expect(blinksIn(engine, 120, play)).toHaveLength(found);
});
