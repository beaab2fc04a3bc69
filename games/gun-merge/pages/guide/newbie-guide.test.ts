/*
 * Plays the tutorial through a simulated newcomer and checks that no player can get stuck in it.
 * The main test touches everything outside the open way at each lesson, and afterwards starts a
 * new game from the storage copied at each step, as if the page had been closed there. The others
 * cover pages that wait for a lesson to end, a stage that changes its size, and random taps before
 * the tutorial is played.
 */
import { expect, it } from 'vitest';
import type { Headless } from '#engine/headless';
import { RandomTaps } from '#engine/headless/random-taps';
import { seeded } from '#engine/seams/random';
import type { MemoryStorage } from '#engine/seams/storage';
import type { GunMerge } from '../../gun-merge';
import { atHome } from '../../testing/at-home';
import { Newcomer } from '../../testing/newcomer';
import { playedGame } from '../../testing/played-game';

/** Plays as a newcomer until something is true. */
function playUntil(engine: Headless, game: GunMerge, seconds: number, isTrue: () => boolean): void {
  const newcomer = new Newcomer(engine, game);
  // Sixty steps make a second, so 600 seconds allow 36000 steps. The condition is asked before
  // each move, so a state that is already reached costs no tap.
  for (let i = 0; i < seconds * 60; i++) {
    if (isTrue()) return;
    newcomer.play();
    engine.step();
  }
  throw new Error(
    `Locked at step ${game.playerData.newbieGuideStep} on ${game.pages.openPages().map((page) => page.pageName)}`,
  );
}

const MERGE = 9;
const PET_LIST = 101;
const BUY = 8;

/** Touches the whole glass except the way that is left open, and drags a gun out of it. */
function touchAround(engine: Headless, { guide, playerData }: GunMerge): void {
  // A lesson must be on show, as there is no way otherwise; the caller checks that first.
  const way = guide.way!;
  const { width, height } = engine.stage;
  const inside = { x: way.x + 54, y: way.y + 40 };
  for (let x = 20; x < width; x += 87) {
    for (let y = 20; y < height; y += 97) {
      if (way.contains(x, y)) continue;
      engine.touches.report({ kind: 'down', id: 1, x, y });
      engine.touches.report({ kind: 'up', id: 1, x, y });
      // In the merge lesson a drag may begin inside the light, so letting go at a closed spot is
      // tried too, and must move no gun.
      if (playerData.newbieGuideStep === MERGE) {
        engine.touches.report({ kind: 'down', id: 1, ...inside });
        engine.touches.report({ kind: 'up', id: 1, x, y });
      }
      engine.step();
    }
  }
  if (playerData.newbieGuideStep < PET_LIST) return;
  // The list must not carry the lesson away.
  engine.touches.report({ kind: 'down', id: 1, ...inside });
  // Twelve moves of 50 swipe upwards from inside the light, and the finger lifts 600 above its
  // start. The 120 steps afterwards let any movement run out before the caller compares.
  for (let y = inside.y; y > inside.y - 600; y -= 50) {
    engine.touches.report({ kind: 'move', id: 1, x: inside.x, y });
    engine.step();
  }
  engine.touches.report({ kind: 'up', id: 1, x: inside.x, y: inside.y - 600 });
  engine.drive.step(120);
}

it('leaves only one way open at each step, and closing the page there locks no player out', async () => {
  const { engine, game } = await playedGame();
  const { playerData, guide, pages } = game;
  const lessons = new Set<number>();
  const left = new Map<number, MemoryStorage>();
  // Toasts are left out, since a refused touch may well raise one without changing the game.
  const state = () => ({
    saved: [playerData.newbieGuideStep, playerData.carParkList, playerData.carId, playerData.petId],
    pages: pages.openPages().flatMap(({ pageName }) => (pageName === 'PageTip' ? [] : pageName)),
  });
  const newcomer = new Newcomer(engine, game);
  // Step 0 also stands for a finished tutorial, so it ends the run only after more than five
  // lessons have been seen.
  for (let i = 0; i < 60 * 600 && !(lessons.size > 5 && playerData.newbieGuideStep === 0); i++) {
    const { newbieGuideStep: step } = playerData;
    // Copied when a step is first met, before the newcomer acts on it, so each copy is what a
    // player leaving right there would come back to.
    if (!left.has(step)) left.set(step, engine.storage.copy());
    if (guide.way && !lessons.has(step)) {
      lessons.add(step);
      // A deep copy, so that a list changed in place still shows up as a difference.
      const before = structuredClone(state());
      touchAround(engine, game);
      expect(state()).toEqual(before);
      // Even a player without a coin gets the second gun.
      if (step === BUY) playerData.coinNum = 0;
    }
    newcomer.play();
    engine.step();
  }
  // A set keeps the order in which steps were added, so this checks their sequence as well as
  // their number.
  expect([...lessons]).toEqual([1, 2, 4, 6, 8, 9, 10, 100, 101, 102]);

  for (const storage of left.values()) {
    const { engine: next, game: again } = await playedGame({ storage });
    const isFree = (): boolean =>
      again.pages.isOnlyThisPageShowing(again.pages.page('PageMain')) &&
      !again.guide.isGuiding &&
      !again.block.visible &&
      again.playerData.newbieGuideStep === 0;
    // Who hasn't won yet begins anew.
    playUntil(next, again, 600, isFree);
    next.drive.tap('ImgStartGame');
    next.step();
    expect(again.pages.isPageVisible('PageGaming')).toBe(true);
  }
});

it('opens nothing by itself below a lesson, but after it', async () => {
  // Without a pet the main page begins the pet lesson at step 100 as soon as it is told that it
  // stands alone.
  const { engine, game } = await atHome({ petList: '' });
  const { playerData, pages } = game;
  const { unlocks } = pages.page('PageMain');
  unlocks.onOtherPageAllHide();
  expect(playerData.newbieGuideStep).toBe(100);
  unlocks.tell(() => pages.showPage('PageCheckIn'));
  playUntil(engine, game, 60, () => pages.isPageVisible('PageCheckIn'));
  expect(playerData.newbieGuideStep).toBe(0);
});

it('points at its target also when the stage has got another size', async () => {
  const { engine, game, pass } = await atHome();
  const { root } = engine.stage;
  game.guide.showNow('buy', game.pages.page('PageMain').parts.ImgBuy);
  const above = (): number => {
    // Long enough for the arrow, which comes 50 steps after a lesson with speech.
    pass(1.5);
    return game.guide.way!.y - root.toLocal({ x: 0, y: 0 }, root.getChildByLabel('s1/guide_arrow', true)!).y;
  };
  const before = above();
  engine.stage.fit(768, 1024);
  // It knocks 30 pixels up and down.
  expect(Math.abs(above() - before)).toBeLessThan(31);
});

it.each([1, 2, 3, 4, 5, 6])('can still be finished after a child has tapped everywhere (seed %i)', async (seed) => {
  const { engine, game } = await playedGame({ seed });
  const child = new RandomTaps(engine, seeded(seed));
  // The child plays longer with each seed: 25 seconds for seed 1, and 150 seconds or 9000 steps
  // for seed 6.
  for (let i = 0; i < 60 * 25 * seed; i++) {
    child.play();
    engine.step();
  }
  playUntil(engine, game, 600, () => game.playerData.newbieGuideStep === 0);
});
