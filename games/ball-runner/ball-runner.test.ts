import { expect, it } from 'vitest';
import { soakMinutes, soakSeed } from '#engine/headless/soak';
import { type Random, seeded } from '#engine/seams/random';
import { MemoryStorage } from '#engine/seams/storage';
import { letChildPlay } from '#kit/testing/child';
import type { EndOfVideo } from '#kit/testing/test-host';
import { TestPortal } from '#kit/testing/test-portal';
import type { Watch } from '#kit/testing/watch';
import type { BallRunner } from './ball-runner';
import { EGameState, EnumAward, EnumCurrency, EnumLvModel } from './shell/enums';
import { ResConfigData } from './tables/res-config-data';
import { goesOn, lookAt } from './testing/all-is-well';
import { newGame } from './testing/by-hand';
import { Pilot } from './testing/pilot';
import { purses } from './testing/purses';

const MINUTE = 3600;
const HOUR = 3_600_000;

const START = Date.UTC(2026, 0, 5, 4);

/** Each child finds another record on the phone: later ones have more buttons on the screens. */
const newcomer = {};
const someWeeks = { diamond: 3000, playCount: 20, signCount: 5, IsNewData: 'x' };
const noTickets = { diamondTickets: 0, lastTicketTime: START };
const late = { ...someWeeks, ...noTickets, diamond: 90_000, record: 240, reLiveCount: 28, skinIndex: 0 };

/** What is the player's by all that the screens have shown, whether or not it is in the record yet. */
function belongings({ storageData: record, gameScene, gameModule, uiCenter, awards }: BallRunner) {
  const open = [awards, ...awards.waiting].filter(({ goodsType }) => goodsType === EnumAward.Diamond);
  const isPaid =
    uiCenter.isOpen('MatchDialog') || (uiCenter.isOpen('GameView') && gameScene.gameState === EGameState.WAIT);
  const { skinIndex, trailIndex, sceneIndex, signCount, reLiveCount, ticketVideos, loginId, videoNums } = record;
  return {
    diamonds: open.reduce((sum, { param }) => sum + param, record.diamond + gameScene.diamond),
    tickets: Math.min(3, record.diamondTickets + (isPaid && gameModule.lvModel === EnumLvModel.Diamond ? 1 : 0)),
    balls: [...record.getUnlockSkins()],
    chosen: [skinIndex, trailIndex, sceneIndex],
    counts: [signCount, reLiveCount, ticketVideos, loginId, ...videoNums],
  };
}

/** Diamonds, and what they have bought: only the child's own purchases turn the one into the other. */
function worth(game: BallRunner): number {
  const { storageData: record } = game;
  const { ballSkin, trailSkin } = ResConfigData;
  const owned = [
    ...ballSkin.filter(({ id }) => record.isUnlockSkin(id)),
    ...trailSkin.filter(({ id }) => record.isUnlockTrail(id)),
  ];
  const bought = owned.filter(({ currency }) => currency === EnumCurrency.Diamonds);
  return bought.reduce((sum, { param }) => sum + param, belongings(game).diamonds);
}

/** Plays from the opened page to a moment at which it is closed, and returns what the player had by then. */
function visit(storage: MemoryStorage, seed: number, now: number, videos: boolean, longest: number) {
  const random = seeded(seed);
  const portal = new TestPortal();
  const { game, engine, notes } = newGame({
    seed,
    storage,
    now,
    portal: videos ? portal : undefined,
    signIn: true,
  });
  const { gameScene, gameModule, storageData } = game;
  const seen = new Set<string>();
  let best = storageData.record;
  gameModule.on('CloseUI', seen, (id) => seen.add(id));
  gameModule.on('score_change', seen, (score) => {
    if (gameModule.lvModel === EnumLvModel.Normal) best = Math.max(best, score);
  });
  const pilot = new Pilot(gameScene, { pads: true });
  /** Some can drive, up to this score, and a few stay for long. */
  const skill = 300 * random() ** 4 - 10;
  const steps = Math.min(longest, Math.ceil(random() ** 5 * 30 * MINUTE));
  const act = (): boolean => {
    const drives = gameScene.gameState === EGameState.GAME && gameScene.exceedNum < skill;
    if (drives) pilot.steer();
    return drives;
  };
  let had = worth(game);
  const look = (watch: Watch): void => {
    const { diamond, diamondTickets } = storageData;
    const has = worth(game);
    lookAt(game, watch);
    watch.never('Diamonds are lost', !(has >= had && diamond >= 0), 0, () => `${had}, then ${has}`);
    watch.never('Tickets are miscounted', ![0, 1, 2, 3].includes(diamondTickets));
    had = has;
  };
  const takeOver = (): void => goesOn(engine, game);
  /** Every third half minute the host is slow, and the next run may have begun when a video ends. */
  const answerSome = (_: Random, end: EndOfVideo): void => {
    if (Math.floor(engine.steps / 1800) % 3 < 2) portal.answerSome(random, end);
  };
  letChildPlay(steps, {
    engine,
    page: game,
    random,
    videos: { answerSome },
    act,
    look,
    takeOver,
    moneys: purses(game),
  });
  expect(notes.filter((note) => !/^UI已经|is missing$/.test(note))).toEqual([]);
  return { steps, seen, now: engine.clock.now(), had: { best, ...belongings(game) } };
}

it.each([
  [1, true, newcomer],
  [2, true, late],
  [3, false, someWeeks],
])('survives child %i, who taps everywhere and closes the page at any moment (videos: %s)', (seed, videos, record) => {
  const storage = new MemoryStorage(record === newcomer ? {} : { packData: JSON.stringify(record), version: '9' });
  const random = seeded(seed + soakSeed);
  const seen = new Set<string>();
  let now = START;
  for (let left = soakMinutes * MINUTE; left > 0; ) {
    const { steps, had, ...end } = visit(storage, Math.floor(1e9 * random()), now, videos, left);
    left -= steps;
    for (const id of end.seen) seen.add(id);
    const { game } = newGame({ storage: storage.copy(), now: end.now });
    const has = { best: game.storageData.record, ...belongings(game) };
    // One may have grown in the last minute.
    expect(has.tickets).toBeGreaterThanOrEqual(had.tickets);
    expect(has).toEqual({ ...had, tickets: has.tickets });
    now = end.now + random() ** 6 * 48 * HOUR;
  }
  expect(seen.size).toBeGreaterThan(6);
});
