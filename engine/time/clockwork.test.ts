/*
 * Hangs a zombie's flip-book, tween, motion and repeating timer on a second clockwork, and a
 * single timer on the engine that the clockwork was made from. Stepping one must leave the other's
 * work where it was.
 */
import { expect, it } from 'vitest';
import { Headless } from '../headless';
import { Clockwork } from './clockwork';

it('stands still while the engine goes on, and goes on alone when it is stepped', () => {
  const engine = new Headless({ design: { width: 750, height: 1334, fit: 'width' }, log: { note() {}, error() {} } });
  const battle = new Clockwork(engine);
  const zombie = battle.animations.flipBook('walk', 10, 50);
  zombie.play();
  battle.tweens.to(zombie, { x: 100 }, 100);
  battle.motion.play('dimOut', { dim: zombie });
  const shots: string[] = [];
  battle.timers.every(zombie, 50, () => shots.push('battle'));
  engine.timers.after(zombie, 50, () => shots.push('engine'));
  const state = () => [zombie.x, zombie.alpha, zombie.head.ms, shots.length];

  for (let i = 0; i < 60; i++) engine.step();
  expect([...state(), shots]).toEqual([0, 1, 0, 1, ['engine']]);
  // Six steps are 100 ms: the tween arrives, and the timer of 50 ms fires twice.
  for (let i = 0; i < 6; i++) battle.step();
  expect(zombie.alpha).toBeLessThan(0.5);
  expect([zombie.x, Math.round(zombie.head.ms), shots]).toEqual([100, 100, ['engine', 'battle', 'battle']]);
});
