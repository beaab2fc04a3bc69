/*
 * Plays the whole page as a player would, with stepped time, reported touches and taps on parts
 * found by name. The tests open a page or a started one, step until the game is ready, act, and
 * step again before they look, since much of what follows a touch takes effect in later steps.
 * Some go past the screen and call the rules directly to reach a state sooner. `errors` and
 * `missing` gather what went wrong on the way and have to stay empty.
 */
import { expect, it } from 'vitest';
import { TestPortal } from '#kit/testing/test-portal';
import type { PlantMerge } from './plant-merge';
import type { GuideView } from './rules/flow/guide-view';
import type { Grid } from './rules/grid/grid';
import { buyPlaces, middleOf, type Point, recoverPlace, slotPlace } from './shell/places';
import { openedPage, site, startedPage } from './testing/opened-page';
import { pictureFiles } from './view/pictures';

it('a new player learns to buy and to merge with a finger, and the first level begins', async () => {
  const { page, engine, errors, missing } = await startedPage();
  const { drive } = engine;
  const { GameControl: field } = page.classes as { GameControl: { running: boolean } };
  drive.step(40);
  expect(drive.find('spotlight')!.text).toContain('先来购买一个毛豆射手');
  drive.tap('buyBtn2');
  // An eager finger taps twice.
  drive.tap('buyBtn1');
  // The second tap comes after four steps, while the purchase from the first may still be under
  // way.
  drive.step(4);
  drive.tap('buyBtn1');
  drive.step(20);
  expect(drive.find('spotlight')!.text).toContain('相同的两个炮塔');
  expect(drive.find('goldTxt')!.text).toBe('809');
  const [from, to] = [drive.find('pos_2')!, drive.find('pos_1')!];
  const middle = ({ x, y, width, height }: typeof from) => ({ x: x + width / 2, y: y + height / 2 });
  // The finger goes down on the second plant and up on the first, with no move reported between.
  // The merge has to go by the place where the finger is lifted.
  engine.touches.report({ kind: 'down', id: 1, ...middle(from) });
  drive.step();
  engine.touches.report({ kind: 'up', id: 1, ...middle(to) });
  // The level doesn't begin at the moment of the merge but within the next 30 steps.
  expect(field.running).toBe(false);
  drive.step(30);
  expect(field.running).toBe(true);
  expect(drive.find('spotlight')).toBeNull();
  drive.step(600);
  expect(drive.find('monster')).not.toBeNull();
  expect([errors, missing]).toEqual([[], []]);
});

it('a player faster than the line sees two whole levels, and waits for dialogs only', async () => {
  const { engine, errors, game, missing } = await startedPage({}, new TestPortal(true));
  const { drive } = engine;
  drive.step(40);
  // The lesson is put away so that it can't hold up the purchases and merges below.
  game.guide.hideGuide();
  engine.later.flush();
  for (let second = 0; game.gameData.guanka < 2; second++) {
    // Ends the test with the level reached, where a game that is stuck would keep the loop running
    // for good.
    if (second > 300) throw new Error(`Still in level ${game.gameData.currGuanka}`);
    // Purchases fall on rounds 0, 10, 20 and so on, and blows to the monsters on rounds 0, 8, 16.
    // Each round merges at most one pair.
    if (second % 10 === 0) game.scene.onBuyPlant(1);
    const pair = game.grid.getHechengPlants();
    if (pair) {
      game.grid.press(pair[0]);
      game.grid.move(pair[1]);
      game.grid.release();
    }
    drive.step(60);
    // A dialog that can't be closed yet is tried again in the next round.
    for (const dialog of game.layers.dialogs) if (dialog.canClose) dialog.close();
    for (const monster of game.gameControl.monsterList) if (second % 8 === 0) monster.changeBlood(20);
  }
  expect(game.gameData.userData.hechengPlants).toContain(10103);
  expect([errors, missing]).toEqual([[], []]);

  game.layers.openScene('dialog/PlayTips.scene');
  drive.step(30);
  // The dialog is open, but its parts appear once the pictures are loaded.
  expect(drive.find('closeBtn')).toBeNull();
  await engine.files.load(pictureFiles);
  drive.step(30);
  expect(drive.find('closeBtn')).not.toBeNull();
  expect(missing).toEqual([]);
});

it('a plant stays with the finger that took it', async () => {
  const { page, engine } = await openedPage();
  const { GuideView: guide, PlantView: grid } = page.classes as { GuideView: GuideView; PlantView: Grid };
  engine.drive.step(40);
  guide.hideGuide();
  engine.touches.report({ kind: 'down', id: 1, ...slotPlace(1) });
  // A second finger goes down on another place and up again while the first still holds its plant.
  // It must neither take over the carried plant nor drop it.
  engine.touches.report({ kind: 'down', id: 2, ...slotPlace(7) });
  engine.touches.report({ kind: 'move', id: 1, x: 300, y: 700 });
  engine.touches.report({ kind: 'up', id: 2, ...slotPlace(7) });
  engine.step();
  expect(grid.carried?.plant).toMatchObject({ x: 300, y: 700 });
  // A lesson step that was still due has gone with the lesson.
  engine.drive.step(30);
  expect(guide.step).toBeUndefined();
});

it('the lesson about merging stays until two plants have merged', async () => {
  const { page, engine } = await openedPage();
  const { GuideView: guide, PlantView: grid } = page.classes as { GuideView: GuideView; PlantView: Grid };
  const tap = (place: Point): void => {
    for (const kind of ['down', 'up'] as const) engine.touches.report({ kind, id: 1, ...place });
    engine.drive.step(30);
  };
  engine.drive.step(60);
  tap(middleOf(buyPlaces[0]!));
  // Kept so that the three taps on a plant can be shown to leave the lesson where it was.
  const { step } = guide;
  for (let taps = 0; taps < 3; taps++) tap(slotPlace(1));
  expect([step?.text, guide.step]).toEqual(['相同的两个炮塔可以合成一个更高级的炮塔', step]);
  // Carries a plant from one place to another through the grid itself, then gives the move time to
  // end.
  const carry = (from: number, to: number): void => {
    grid.press(slotPlace(from));
    grid.move(slotPlace(to));
    grid.release();
    engine.drive.step(30);
  };
  // A plant that is sold has to be bought again.
  grid.press(slotPlace(2));
  grid.move(recoverPlace);
  grid.release();
  engine.drive.step(30);
  // With one plant left there is nothing to merge, so the lesson goes back to the buy button.
  expect(guide.step?.target).toEqual(buyPlaces[0]);
  tap(middleOf(buyPlaces[0]!));
  // Hand and light follow a plant that is put elsewhere.
  carry(1, 8);
  // The plant from place 1 now stands on place 8, so the hand begins at 2 and the target is 8.
  expect([guide.step?.hand, guide.step?.to]).toEqual([slotPlace(2), slotPlace(8)]);
  carry(2, 8);
  engine.drive.step(30);
  expect(guide.step).toBeUndefined();
});

it('the lesson waits for a dialog that was opened just before it', async () => {
  const { engine, game } = await openedPage();
  const { drive } = engine;
  // Early enough that the spotlight isn't there yet, so that the shop opens ahead of it.
  drive.step(22);
  drive.tap('shopBtn');
  drive.step(60);
  // The lesson step is already set and merely keeps its spotlight back until the dialog is gone.
  expect([game.guide.step?.event, drive.find('spotlight')]).toEqual(['newzhiyin1', null]);
  drive.tap('closeBtn');
  drive.step(2);
  expect([game.layers.dialogs, drive.find('spotlight')?.text]).toEqual([[], expect.stringContaining('先来购买')]);
});

it('a wheel that stayed open overnight has the free turns of the new day', async () => {
  const { engine, game, page } = await openedPage({}, new TestPortal(true));
  const { drive } = engine;
  // Two turns use up the day's free ones, so the wheel offers a video at first.
  game.gameData.userData.zhuanpanFreeTimes = 2;
  game.layers.openScene('dialog/ZhuanPan.scene');
  drive.step(30);
  expect([drive.find('freeBtn'), drive.find('adBtn')]).toEqual([null, expect.anything()]);
  engine.clock.pass(24 * 3_600_000);
  // Passing the clock isn't enough by itself: the open dialog looks at the day again when the page
  // comes back.
  page.comeBack();
  expect([drive.find('freeBtn'), drive.find('adBtn')]).toEqual([expect.anything(), null]);
});

it('a tap anywhere closes a mutation', async () => {
  const { page, engine } = await openedPage();
  const { layers, guide } = page.classes.game as PlantMerge;
  await engine.files.load(pictureFiles);
  engine.drive.step(40);
  guide.hideGuide();
  layers.openScene('dialog/PlantBianyi.scene', [1, 2]);
  engine.drive.step(60);
  expect(layers.dialogs).toHaveLength(1);
  // The place is given as a bare point and not as a button, because no button is needed to close
  // this dialog.
  for (const kind of ['down', 'up'] as const) engine.touches.report({ kind, id: 1, x: 90, y: 700 });
  engine.drive.step(2);
  expect(layers.dialogs).toEqual([]);
});

it('does not start without its tables', async () => {
  // Everything else of the site stays as it is; just the reading of bytes fails, as it would
  // without a network.
  const source = { ...site(), bytes: () => Promise.reject(new Error('offline')) };
  await expect(openedPage({ source })).rejects.toThrow('No tables');
});
