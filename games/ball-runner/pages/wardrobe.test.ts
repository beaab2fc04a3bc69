/*
 * Plays the wardrobe through its real screens, with a stored record as the start and a test portal
 * in place of the video host. A helper opens the dialog and returns ways to tap, scroll and read
 * texts. The tests then check the record, the award and what is visible after buying, using,
 * changing tabs and turning the phone. The last one makes sure that repeated opening leaves no
 * timers, tweens or layers' children behind.
 */
import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { TestPortal } from '#kit/testing/test-portal';
import { ballSkin } from '../tables/balls';
import { newGame } from '../testing/by-hand';
import type { BallPreview } from './ball-preview';
import type { SkinControl } from './skin-control';

function wardrobe(record: object) {
  // The given record overrides the defaults, so each test names only the fields it depends on.
  const storage = new MemoryStorage({ packData: JSON.stringify({ IsNewData: 'x', ...record }), version: '3' });
  const portal = new TestPortal();
  const made = newGame({ storage, portal });
  const { game, engine, step } = made;
  const text = (name: string): string | undefined => engine.drive.find(name)?.text;
  let preview: BallPreview | undefined;
  // Replaced before the dialog opens, as the ball page hands over its preview while opening.
  game.ballStage = { show: (shown) => (preview = shown) };
  game.uiCenter.openUI('SkinDialog');
  const tap = (name: string): void => {
    // Fails with the name of the button if it can't be tapped, instead of letting a later check
    // fail for no clear reason.
    expect(engine.drive.tap(name), name).toBe(true);
    step(2);
  };
  /** Without a swing: the balls stay where the finger leaves them. */
  const drag = (from: number, to: number): void => {
    engine.touches.report({ kind: 'down', id: 1, x: 375, y: from });
    engine.touches.report({ kind: 'move', id: 1, x: 375, y: to });
    step(20);
    engine.touches.report({ kind: 'up', id: 1, x: 375, y: to });
    step();
  };
  /** Pulls the balls up until this one can be pressed. */
  const pick = (id: number): void => {
    // Each drag moves the list up by 300 at most. It goes in one direction only, so a ball that
    // has already left at the top isn't brought back.
    while (engine.drive.find(`ball${id}`)!.y > 860) drag(1000, 700);
    tap(`ball${id}`);
  };
  return { ...made, portal, text, tap, pick, preview: () => preview! };
}

// The price is 500: the exact amount is enough and leaves 0, while one diamond less buys nothing
// and is kept.
it.each([
  [500, 0, true, undefined],
  [499, 499, false, '钻石不足！'],
])('with %i diamonds ball 19 leaves %i', (diamond, left, isOwned, toast) => {
  const { game, tap, pick, text } = wardrobe({ diamond });
  pick(19);
  tap('btnBuyBall');
  const { storageData, awards } = game;
  expect([storageData.diamond, storageData.isUnlockSkin(19), text('toast')]).toEqual([left, isOwned, toast]);
  expect(awards.param).toBe(isOwned ? 19 : 0);
  if (!isOwned) return;
  // Taking the award also puts the ball to use, without a tap on the use button.
  tap('btnGet');
  expect([storageData.skinIndex, text('tfBallUseTxt')]).toEqual([19, '已使用']);
});

it('counts videos for the ball that they were watched for', () => {
  // Ball 31 is one video short of its price.
  const videoNums = ballSkin.map((_, id) => (id === 31 ? 3 : 0));
  const { game, portal, tap, pick, preview, step } = wardrobe({ videoNums });
  const { storageData, awards } = game;
  pick(31);
  expect(preview().texture).toBe(30);
  tap('btnBuyBall');
  portal.answer(10010);
  // The first answer is a failure, so the count stays at 3 and the button can be tried again.
  expect([storageData.videoNums[31], storageData.isUnlockSkin(31)]).toEqual([3, false]);
  tap('btnBuyBall');
  // The host is silent; the player picks another ball and asks for that one too.
  step(60);
  pick(32);
  tap('btnBuyBall');
  portal.answer(10001, 1);
  // The same request is answered twice, yet ball 31 may gain only one video: 3 becomes 4, not 5.
  portal.answer(10001, 1);
  portal.answer(10001, 2);
  expect([storageData.videoNums[31], storageData.videoNums[32]]).toEqual([4, 1]);
  // Ball 31 is unlocked although ball 32 is the one on show when the answer comes.
  expect([storageData.isUnlockSkin(31), storageData.isUnlockSkin(32), awards.param]).toEqual([true, false, 31]);
});

it('sells a trail for its last video, and puts it to use', () => {
  // Every trail has two videos, so whichever buy button the tap finds, one more is enough. The
  // test reads the trail's id from the award.
  const { game, portal, tap, step, text } = wardrobe({ trailVideoNums: Array(18).fill(2) });
  const { storageData, awards } = game;
  tap('tabWare/item1');
  tap('btnTrailBuy');
  portal.answer(10010);
  expect([awards.param, text('toast')]).toEqual([0, '播放广告失败，请重试']);
  step(60);
  tap('btnTrailBuy');
  portal.answer();
  const { goodsType, param } = awards;
  expect([goodsType, storageData.isUnlockTrail(param), storageData.trailVideoNum(param)]).toEqual([2, true, 3]);
  step(20);
  tap('btnGet');
  expect(storageData.trailIndex).toBe(param);
});

it('shows the picked ball on its page only, and a picture for the random choice', () => {
  const { engine, tap, pick, preview } = wardrobe({ skinIndex: 0 });
  const shown = () => ['boxScene', 'imgRandom'].map((name) => engine.drive.find(name) !== null);
  expect(shown()).toEqual([false, true]);
  pick(1);
  // Ball 1 has texture 0, the same value that the random choice is held at, so only the visible
  // parts tell the two apart.
  expect([...shown(), preview().texture]).toEqual([true, false, 0]);
  tap('tabWare/item1');
  expect(shown()).toEqual([false, false]);
});

it('lets the grounds share the height that there is, also after the phone was turned', () => {
  const { game, engine, tap } = wardrobe({});
  const list = (game.screens.in('dialog').at(-1) as SkinControl).parts.listScene;
  tap('tabWare/item2');
  const heights = [
    [390, 844],
    [844, 390],
    [390, 844],
  ].map(([wide, high]) => {
    engine.stage.fit(wide!, high!);
    return [Math.round(list.contentLength), Math.round(list.high)];
  });
  // Upright, five scenes share the height exactly and nothing scrolls. Lying, they keep 5 * 182 =
  // 910 in a list of 770. Turning back must give the first numbers again.
  expect(heights).toEqual([
    [1143, 1143],
    [910, 770],
    [1143, 1143],
  ]);
});

it('unlocks with one more video what an older record has had enough for', () => {
  // Four videos are already the price of ball 31, but a full count alone doesn't unlock it: that
  // happens with the next paid video.
  const { game, portal, tap, pick } = wardrobe({ videoNums: ballSkin.map(() => 4) });
  pick(31);
  tap('btnBuyBall');
  portal.answer();
  expect([game.storageData.isUnlockSkin(31), game.awards.param]).toEqual([true, 31]);
});

it('unlocks a ground with the twentieth ball, and shows it after the ball', () => {
  const owned = ballSkin
    .map(({ id }) => id)
    .filter((id) => id !== 19)
    .slice(0, 20);
  const { game, tap, pick, step } = wardrobe({
    diamond: 500,
    skinUnlocks: [...new Set([0, 1, ...owned])].slice(0, 20),
  });
  pick(19);
  tap('btnBuyBall');
  expect([game.awards.goodsType, game.awards.param]).toEqual([1, 19]);
  tap('btnGet');
  step(20);
  // The scene's award waits until the ball's has been taken, and only then takes its place.
  expect([game.awards.goodsType, game.awards.param]).toEqual([3, 3]);
  tap('btnGet');
  expect(game.storageData.sceneIndex).toBe(3);
});

it('leaves nothing behind', () => {
  const { game, engine, step } = wardrobe({});
  game.uiCenter.closeUI('SkinDialog');
  step(30);
  const count = () => [engine.timers.count, engine.tweens.count, game.screens.layers.dialog.children.length];
  // Taken after one full round of opening and closing, so that what is created once and kept
  // doesn't count. One timer left per opening would make a difference of 20.
  const before = count();
  for (let i = 0; i < 20; i++) {
    game.uiCenter.openUI('SkinDialog');
    step(12);
    game.uiCenter.closeUI('SkinDialog');
    step(12);
  }
  expect(count()).toEqual(before);
});
