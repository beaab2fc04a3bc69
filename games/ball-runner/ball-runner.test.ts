import { expect, it } from 'vitest';
import { soakMinutes } from '#engine/headless/soak';
import { seeded } from '#engine/seams/random';
import { MemoryStorage } from '#engine/seams/storage';
import { letChildPlay } from '#kit/testing/child';
import { TestPortal } from '#kit/testing/test-portal';
import type { BallRunner } from './ball-runner';
import { EGameState, EnumAward, EnumLvModel } from './shell/enums';
import { newGame } from './testing/by-hand';
import { Pilot } from './testing/pilot';

const MINUTE = 3600;
const HOUR = 3_600_000;

/** The record of a player with most buttons on the screens. */
const someWeeks = { diamond: 3000, playCount: 20, signCount: 5, IsNewData: 'x' };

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

/** Plays from the opened page to a moment at which it is closed, and returns what the player had by then. */
function visit(storage: MemoryStorage, seed: number, now: number, videos: boolean) {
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
  /** Some can drive, up to this score. */
  const skill = 40 * random() - 10;
  const steps = Math.ceil(random() ** 2 * 2 * MINUTE);
  const act = (): boolean => {
    const drives = gameScene.gameState === EGameState.GAME && gameScene.exceedNum < skill;
    if (drives) pilot.steer();
    return drives;
  };
  const look = (): void => {
    const { diamond, diamondTickets } = storageData;
    if (diamond >= 0 && diamond < Number.POSITIVE_INFINITY && diamondTickets >= 0 && diamondTickets <= 3) return;
    throw new Error(`There are ${diamond} diamonds and ${diamondTickets} tickets`);
  };
  letChildPlay(steps, { engine, page: game, random, videos: portal, act, look });
  expect(notes.filter((note) => !/^UI已经|is missing$/.test(note))).toEqual([]);
  return { steps, seen, now: engine.clock.now(), had: { best, ...belongings(game) } };
}

it.each([
  [1, true],
  [2, true],
  [3, false],
])('survives a child who taps everywhere and closes the page at any moment (seed %i, videos: %s)', (seed, videos) => {
  const storage = new MemoryStorage({ packData: JSON.stringify(someWeeks), version: '9' });
  const random = seeded(seed);
  const seen = new Set<string>();
  let now = Date.UTC(2026, 0, 5, 4);
  for (let left = soakMinutes * MINUTE; left > 0; ) {
    const { steps, had, ...end } = visit(storage, Math.floor(1e9 * random()), now, videos);
    left -= steps;
    for (const id of end.seen) seen.add(id);
    const { game } = newGame({ storage: storage.copy(), now: end.now });
    const has = { best: game.storageData.record, ...belongings(game) };
    // One may have grown in the last minute.
    expect(has.tickets).toBeGreaterThanOrEqual(had.tickets);
    expect(has).toEqual({ ...had, tickets: has.tickets });
    now = end.now + random() ** 3 * 48 * HOUR;
  }
  expect(seen.size).toBeGreaterThan(6);
});
