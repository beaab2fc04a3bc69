/*
 * Checks the small moving parts of the screens in a game that is stepped by hand, 60 steps to a
 * second. Every test gets a fresh game from `beforeEach`, so nothing that flies or sounds in one
 * reaches the next.
 */
import { Container } from 'pixi.js';
import { beforeEach, expect, it } from 'vitest';
import { Digits } from '#engine/controls/digits';
import { newGame } from '../../testing/by-hand';
import { EnumFlyer } from './fly-unit';
import { NumberLabel } from './number-label';
import { WinRibbon } from './win-ribbon';

let made: ReturnType<typeof newGame>;
beforeEach(() => {
  made = newGame();
});

it('lets a burst of icons arrive together', () => {
  const { game, step } = made;
  const flight = { start: { x: 375, y: 700 }, end: { x: 700, y: 100 }, flyer: EnumFlyer.Diamond };
  const told: string[] = [];
  const tell = { each: () => told.push('each'), done: () => told.push('done') };
  game.rewardFly.fly({ ...flight, ...tell, count: 0 });
  expect(told).toEqual(['each', 'done']);
  // Empties the array in place, as the callbacks in `tell` hold on to this very one.
  told.length = 0;
  game.rewardFly.fly({ ...flight, ...tell, count: 20 });
  // A flight takes 200 ms to dart and 800 ms to curve, about 60 steps: nothing may arrive after
  // 59, and everything must have by 62.
  step(59);
  expect(told).toEqual([]);
  step(3);
  expect(told).toEqual([...Array(20).fill('each'), 'done']);
  expect(game.screens.layers.top.children).toHaveLength(0);
});

it('counts up in whole numbers', () => {
  const { engine, step } = made;
  const digits = new Digits({ size: 30 });
  const label = new NumberLabel(engine, digits);
  label.setFix('x', '!');
  label.tweenToValue(1500, 1000, 500);
  const shown = new Set([digits.text]);
  for (let i = 0; i < 31; i++) {
    step();
    shown.add(digits.text);
  }
  expect([...shown].every((text) => /^x\d{4}!$/.test(text))).toBe(true);
  expect([[...shown][0], digits.text]).toEqual(['x1000!', 'x1500!']);
});

it('ends the confetti when the last chip has fallen, and never shows more than 50', () => {
  const { engine, step } = made;
  const parent = new Container();
  WinRibbon.playRibbon(engine, 80, parent);
  expect(parent.children[0]!.children).toHaveLength(50);
  // At worst 50 chips wait 3 steps each, and the last needs about 150 more from -250 to below 2000
  // at speed 20: some 300 steps in all.
  step(400);
  expect(parent.children).toHaveLength(0);
});

it('sounds a button as it is pressed, once', () => {
  const { engine, step } = made;
  step(30);
  const { x, y, width, height } = engine.drive.find('btnSetting')!;
  const heard = (['down', 'up'] as const).map((kind) => {
    engine.touches.report({ kind, id: 1, x: x + width / 2, y: y + height / 2 });
    step();
    return engine.sound.played.map(({ name }) => name);
  });
  expect(heard).toEqual([['press_button'], ['press_button']]);
});
