/*
 * Steps a headless engine through the crossings and judges them by the x of the labels on the
 * screen.
 */
import { expect, it } from 'vitest';
import { Headless } from '#engine/headless';
import { design } from '../tank-merge-page';
import { UIBulletScreen } from './ui-bullet-screen';

it('lets comments run both ways, at most four each, until they are turned off', () => {
  const engine = new Headless({ design });
  const comments = new UIBulletScreen(engine);
  engine.stage.root.addChild(comments);
  const places = (): number[] => comments.children.map(({ x }) => x);
  // The left pause of 2 seconds is over after about 120 steps, the right one of 3 seconds only
  // after about 180.
  engine.drive.step(122);
  expect(places()).toHaveLength(1);
  const [first] = places();
  engine.drive.step(60);
  const [left, right] = places();
  expect([left! > first!, right! > 700]).toEqual([true, true]);
  let most = 0;
  // Seven seconds at one every 2 fill the four left lanes; at one every 3, at most three overlap
  // from the right.
  for (let second = 0; second < 60; second++) {
    engine.drive.step(60);
    most = Math.max(most, places().length);
  }
  // One lasts seven seconds.
  expect(most).toBe(4 + 3);
  expect([comments.OnBtnBSClick(), places()]).toEqual(['uncheck', []]);
  engine.drive.step(600);
  expect(places()).toEqual([]);
  expect(comments.OnBtnBSClick()).toBe('check');
  engine.drive.step(600);
  expect(places().length).toBeGreaterThan(3);
});
