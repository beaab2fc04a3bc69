/*
 * Plays the whole game without a screen, one engine step at a time, and checks what becomes of the
 * player. A newcomer does what the lessons and hands show, which proves that the beginning can be
 * mastered. A simulated child taps about in between, while each look checks that balances stay
 * sound and progress never shrinks. The long test cuts this play into visits, handing storage and
 * clock from one to the next, and compares a restarted game with the one just closed. Seeds make
 * the runs repeatable.
 */
import { expect, it } from 'vitest';
import type { Headless, HeadlessOptions } from '#engine/headless';
import { soakMinutes, soakSeed } from '#engine/headless/soak';
import { seeded } from '#engine/seams/random';
import { MemoryStorage } from '#engine/seams/storage';
import { letChildPlay } from '#kit/testing/child';
import { TestHost } from '#kit/testing/test-host';
import type { Watch } from '#kit/testing/watch';
import type { GunMerge } from './gun-merge';
import { payWhatIsOwed } from './player/pay-reward';
import { goesOn, lookAt } from './testing/all-is-well';
import { Newcomer } from './testing/newcomer';
import { playedGame, TablesOnly } from './testing/played-game';
import { purses } from './testing/purses';
import { settle } from './testing/settle';

it('does not start without its first pictures: the page then offers another try', async () => {
  const source = new TablesOnly();
  // The start must fail with its own message, not pass on this one.
  source.pixels = () => Promise.reject(new Error('lost'));
  await expect(playedGame({ source })).rejects.toThrow('No pictures');
});

it('leads a new player to the first pet, touching only what the lessons leave open', async () => {
  const failed: string[] = [];
  // Only errors that mention a timer are collected; others don't fail this test.
  const error = (text: string): void => void (text.includes('timer') && failed.push(text));
  const { engine, game } = await playedGame({ log: { note: () => {}, error } });
  const newcomer = new Newcomer(engine, game);
  const { playerData, guide } = game;
  const steps: number[] = [];
  // Ten minutes at most, at 60 steps a second. The closing step 0 ends the loop before it can be
  // recorded, which is why the list below stops at 102.
  for (let i = 0; i < 60 * 600 && !(steps.length > 5 && playerData.newbieGuideStep === 0); i++) {
    if (steps.at(-1) !== playerData.newbieGuideStep) steps.push(playerData.newbieGuideStep);
    newcomer.play();
    engine.step();
  }
  expect(steps).toEqual([1, 2, 3, 4, 5, 6, 8, 9, 10, 100, 101, 102]);
  // The lessons are over, but their last reward is still to come. Five more seconds are played, in
  // which exactly 100 diamonds must arrive.
  const before = playerData.diamondNum;
  for (let i = 0; i < 300; i++) {
    newcomer.play();
    engine.step();
  }
  expect(playerData.getPetLvl(game.tables.pet.FIRST_PET)).toBe(2);
  expect(playerData.diamondNum).toBe(before + 100);
  expect(guide.isGuiding).toBe(false);
  expect(failed).toEqual([]);
});

it.each([1, 2, 3, 716])(
  'lets a player who does only what the lessons teach win the first three battles (seed %i)',
  async (seed) => {
    const { engine, game } = await playedGame({ seed });
    const newcomer = new Newcomer(engine, game);
    const { playerData, pages, gameManager, guide, block } = game;
    const main = pages.page('PageMain');
    for (let i = 0; i < 60 * 600 && playerData.stageId < 4; i++) {
      newcomer.play();
      engine.step();
      // Checked after each engine step, so a defeat fails the test at once, even if a later try
      // would be won.
      expect(gameManager.hero.hp).toBeGreaterThan(0);
      // Once a second, and only when no lesson runs and nothing swallows touches, the test itself
      // goes from battle to battle: it starts the next one from the home page or takes the reward
      // of the last.
      if (i % 60 > 0 || guide.isGuiding || block.visible) continue;
      if (pages.isOnlyThisPageShowing(main)) engine.drive.tap('ImgStartGame');
      else if (pages.isPageVisible('PageFinish')) engine.drive.tap('LabelReward');
    }
    expect(playerData.stageId).toBe(4);
  },
);

it('leads a player who does only what hands show through the first half hour, never at a loss', async () => {
  const { engine, game } = await playedGame({ seed: 5 });
  const newcomer = new Newcomer(engine, game);
  for (let i = 0; i < 60 * 60 * 30; i++) {
    newcomer.play();
    if (i % 60 === 0) newcomer.playOn();
    engine.step();
  }
  const { stageId, carMaxLvl } = game.playerData;
  expect(newcomer.longestIdle).toBeLessThan(10);
  // Compared as a pair, so that a failure shows which of the two fell short.
  expect([stageId > 5, carMaxLvl > 10]).toEqual([true, true]);
});

/** A player who has most things to press, and two guns of the highest level. */
const someWeeks = {
  coinNum: '1000000',
  diamondNum: '2000',
  gunMaxLvl: '4',
  gunId: '4',
  gunList: '4,0|4,1|3,2|3,3|',
  stageId: '7',
  petList: '1,1',
  skillList: '1,2|2,1',
};

/** One who has reached the end of every table. */
const complete = {
  ...someWeeks,
  coinNum: '9e25',
  gunMaxLvl: '50',
  gunId: '50',
  gunList: '50,0|50,1|49,2|49,3|48,4|',
  stageId: '154',
  stageMode: '1',
  characterList: '1,10|2,10|3,10|4,10|5,10|6,9',
  petList: '1,10|2,10|3,10|4,10|5,10|6,9',
  skillList: '1,20|2,20|3,19',
  curOnlinePStep: '11',
};

interface Run {
  engine: Headless;
  game: GunMerge;
}

/** Lets a small child tap everywhere. Nothing may fail, stand still or get lost, and balances stay numbers. */
async function childPlays(seed: number, steps: number, options: Partial<HeadlessOptions> = {}): Promise<Run> {
  const errors: unknown[] = [];
  // Only errors that come with a cause count as failures here.
  const error = (text: string, cause?: unknown): void => void (cause && errors.push([text, cause]));
  const videos = new TestHost();
  const storage = new MemoryStorage({ ...someWeeks });
  // The options come last, so a caller's storage replaces the one made above.
  const { engine, game } = await playedGame({ seed, log: { note: () => {}, error }, storage, ...options }, videos);
  // Pictures that are missing here.
  errors.length = 0;
  const { playerData } = game;
  let before = lasting(game);
  const look = (watch: Watch): void => {
    lookAt(game, watch);
    const { coinNum, diamondNum } = playerData;
    // NaN fails every comparison, and an infinite balance fails the last one, so this covers
    // negative, broken and overflowing balances alike.
    const isSound = coinNum >= 0 && diamondNum >= 0 && coinNum + diamondNum < Number.POSITIVE_INFINITY;
    watch.never('A balance is no number', !isSound, 0, () => [coinNum, diamondNum]);
    // Compared with the previous look, not with the start: a count that goes 5, 8, 7 is caught,
    // though it ends above where it began.
    const now = lasting(game);
    watch.never(
      'Something is lost',
      now.some((count, i) => count < before[i]!),
      0,
      () => [before, now],
    );
    before = now;
  };
  const learner = new Newcomer(engine, game);
  // True while the learner plays, false when the child's taps have their turn.
  const act = (): boolean => {
    // Of each minute it fights for three quarters, or tidies its park for one, as it was shown. Then it taps about.
    if (engine.steps % 3600 > (game.gameManager.isFought ? 2700 : 900)) return false;
    learner.play();
    if (engine.steps % 60 === 0) learner.playOn();
    return true;
  };
  const takeOver = (): void => goesOn(engine, game);
  letChildPlay(steps, { engine, page: game, random: seeded(seed), videos, act, look, takeOver, moneys: purses(game) });
  expect(errors).toEqual([]);
  return { engine, game };
}

/** What no purchase takes away: it never becomes less. */
const lasting = ({ playerData: p }: GunMerge): number[] => [
  ...[p.characters, p.pets, p.skills].map(({ levels }) => levels.reduce((sum, level) => sum + level, 0)),
  ...[p.carMaxLvl, p.stageId, p.totalCheckInDays, p.watchAdCount, p.killEnemyCount, p.carUpgradeCount],
];

/** What a player would miss. */
const state = ({ playerData: p }: GunMerge) =>
  structuredClone({
    balances: [p.coinNum, p.diamondNum, Math.ceil(p.doubleRemainTime)],
    guns: [p.carId, p.carMaxLvl, p.carParkList, p.carBuyCountList, p.owed.get('guns')],
    owned: [p.characters, p.pets, p.skills].map(({ ids, levels }) => [ids, levels]),
    chosen: [p.driverId, p.petId, p.stageId, p.stageMode],
    prizes: [p.totalCheckInDays, p.curOnlinePStep, p.randomPrizeCnt, p.lotteryYesBigCnt, p.owed.get('spin')],
    counted: [p.watchAdCount, p.shareCount, p.killEnemyCount, p.carUpgradeCount, p.achiList, p.taskList],
  });

it.each([
  { seed: 1, who: 'after some weeks', saved: someWeeks },
  { seed: 2, who: 'after some weeks', saved: someWeeks },
  { seed: 3, who: 'who has everything', saved: complete },
])('loses nothing whenever a child $who closes the page (seed $seed)', async ({ seed, saved }) => {
  // Draws only the lengths of the visits; what the child does comes from the seed handed to each
  // visit.
  const random = seeded(seed + soakSeed);
  let storage = new MemoryStorage({ ...saved });
  let now: number | undefined;
  for (let left = 3600 * soakMinutes; left > 0; ) {
    // The longer the test, the longer the visits.
    const steps = Math.ceil(random() ** 3 * 2400 * soakMinutes);
    // What is left also goes into the next visit's seed, so visits differ from each other. The
    // last one may take it below zero, which ends the loop. The cube above keeps most visits
    // short: with one soak minute, a draw of 0.5 gives 300 steps and 0.9 gives 1750.
    left -= steps;
    const { engine, game } = await childPlays(left + soakSeed, steps, { storage, now });
    // It is saved once a second.
    game.playerData.saveDoubleRemainTime();
    game.hide();
    // The restart below happens at the very moment of closing, so that no time away can change
    // what is compared.
    now = engine.clock.now();
    storage = storage.copy();
    // This game is started only for the comparison. It gets a copy of its own, so that the next
    // visit begins with what the child left, not with what this start writes.
    const { game: next } = await playedGame({ storage: storage.copy(), now });
    // What was on its way has come with the new start. Gift boxes are gone, and leave their slots to waiting guns.
    game.playerData.carParkBonusList.fill(0);
    // A new start pays out what is owed, so the closed game has to do the same before the two can
    // be equal.
    payWhatIsOwed(game.playerData);
    settle(game.playerData);
    expect(state(next)).toEqual(state(game));
    // Ten minutes pass before the next visit, added only after the comparison.
    now += 10 * 60_000;
  }
});

it('plays the same ten minutes again in the same way', async () => {
  const play = async (): Promise<unknown[]> => {
    const { engine } = await childPlays(4, 10 * 3600);
    // The next random number is compared as well: it shows when one run drew more often than the
    // other, even if both saved the same texts.
    return [Object.fromEntries(engine.storage.texts), engine.random()];
  };
  expect(await play()).toEqual(await play());
});
