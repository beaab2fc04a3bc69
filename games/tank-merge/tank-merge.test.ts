/*
 * Plays whole games without a screen and checks that they repeat exactly, lose nothing and raise
 * no errors. Two tests compare the running game with one restarted from a copy of its storage, by
 * all that `belongings` lists. The last one runs the full page under random taps and also watches
 * that treasures never shrink without a sale. All chance comes from seeds, so a failing run can be
 * played again.
 */
import { expect, it } from 'vitest';
import { soakMinutes, soakSeed } from '#engine/headless/soak';
import type { Screens } from '#engine/screens/screens';
import { type Random, seeded } from '#engine/seams/random';
import { MemoryStorage } from '#engine/seams/storage';
import type { WallClock } from '#engine/seams/wall-clock';
import { letChildPlay } from '#kit/testing/child';
import type { Watch } from '#kit/testing/watch';
import type { GGuide } from './pages/guide/g-guide';
import { ENTRY } from './rules/boss-fight';
import type { TankMerge } from './tank-merge';
import { goesOn, lookAt } from './testing/all-is-well';
import { Newcomer } from './testing/newcomer';
import { openedPage } from './testing/opened-page';
import { Player } from './testing/player';
import { purses } from './testing/purses';
import { SteppedGame } from './testing/stepped-game';

/** What the player would miss. What is on its way is his already. */
function belongings({ data, field, wheel }: TankMerge) {
  // The next start pays what the disk still turns for.
  wheel.payOwed();
  const { role } = data;
  // Sums are only so exact.
  const with_ = (kind: 'money' | 'money2' | 'star'): number =>
    Number((role[kind] + data.GetCustomData(`owed_${kind}`)).toPrecision(12));
  // Sums in hand and sums still owed are added up, so a restart that has already paid compares
  // equal: 80 with 20 owed is the same as 100 with nothing owed.
  return {
    money: with_('money'),
    bank: with_('money2'),
    stars: with_('star') + data.GetCustomData('owed_rank'),
    boxes: field.boxes.owed,
    tanks: Object.entries(role.tanks).filter(([, level]) => level > 0),
    bonuses: [role.spdUpTick, role.autoComposeTick, data.GetCustomData('X5_Money_EndTick')],
    cards: role.privileges,
    days: [role.signDay, data.CanSign()],
    goals: Object.entries(role.customData).filter(([key]) => key.startsWith('Achieve')),
    gifts: [data.GetCustomData('isGetLuckyBag'), data.GetCustomData('limitBagDay'), wheel.turns],
    ranks: [role.lv, role.maxPlayerRank, role.exp, role.atkRate, role.costRate],
    bosses: [role.currentDungeonId, data.GetCustomData(ENTRY)],
  };
}

/** The game as the next start finds it. */
const restarted = (storage: MemoryStorage, clock: WallClock): TankMerge =>
  new SteppedGame({ storage: storage.copy(), now: clock.now() }).game;

it('runs a day of forty minutes in no time, and twice alike', () => {
  const [one, two] = [1, 1].map((seed) => {
    const stepped = new SteppedGame({ seed });
    const player = new Player(stepped);
    player.play(40);
    return stepped.game.data.role;
  });
  expect(one).toEqual({ ...two });
  // Two games that both got stuck at the start would be alike too, so the rank has to show
  // progress.
  expect(one!.lv).toBeGreaterThanOrEqual(10);
});

it('gives a free turn of the wheel for every five minutes, also while a page is open', () => {
  const one = new SteppedGame();
  const { data, time } = one.game;
  time.Pause();
  // Five minutes are 18000 steps at 60 a second: this stops ten short, and the next 20 steps go
  // ten beyond.
  one.step(17990);
  expect(data.GetCustomData('51FreeCount')).toBe(0);
  one.step(20);
  expect(data.GetCustomData('51FreeCount')).toBe(1);
});

it('loses nothing when the page closes at any moment, and gives nothing twice', () => {
  const one = new SteppedGame({ seed: 5 });
  const player = new Player(one);
  const random = seeded(5);
  for (let visit = 0; visit < 150; visit++) {
    player.play(0.1);
    // Up to 59 further steps let the closing fall at uneven moments, also in the middle of
    // something.
    one.step(Math.floor(random() * 60));
    one.game.OnPauseGame();
    // The restarted game is built and read first. Only then does `belongings` pay the running
    // game's wheel, so the restart must find that debt in the storage by itself.
    expect(belongings(restarted(one.storage, one.clock)), `visit ${visit}`).toEqual(belongings(one.game));
  }
});

/** Opens a page that needs no reason. */
function openAny({ ui }: TankMerge, random: Random): void {
  // `length` counts the parameters before the first one with a default, so pages that need
  // callbacks or figures are left out. `BlackMark` has no `Show` at all.
  const plain = Object.values(ui).filter((page): page is { Show(): void } => 'Show' in page && page.Show.length === 0);
  const pages = [
    ...plain.map((page) => () => page.Show()),
    () => ui.UIEnterDungeon.Show(''),
    () => ui.UIFlyBoxReward.ShowBoxReward(),
    () => ui.UIFlyBoxReward.ShowBuffReward(),
  ];
  pages[Math.floor(random() * pages.length)]!();
}

const sum = (numbers: readonly number[]): number => numbers.reduce((all, each) => all + each, 0);

/** What only grows. Plants count by what they are worth in merging: only a sale takes any of that. */
const treasures = ({ data: { role }, field }: TankMerge): number[] => [
  role.highestTank,
  role.maxPlayerRank,
  role.currentDungeonId,
  sum(Object.values(role.privileges)),
  sum(Object.values(field.levels).map((level) => (level > 0 ? 2 ** level : 0))),
];

/**
 * For the seeds that begin with a role of their own; seed 1 begins with an empty storage.
 */
const learnt = { GameOnEnterGuide_Step: 99 };

it.each([
  { seed: 1, role: undefined },
  {
    seed: 2,
    role: {
      ...{ lv: 30, maxPlayerRank: 30, atkRate: 1.1, highestTank: 38, currentDungeonId: 2, customData: learnt },
      ...{ money: 1e14, star: 5000, privileges: { 1: 2, 2: 2 }, tanks: { 0: 36, 1: 35, 2: 38, 3: 34, 5: 30, 6: 30 } },
    },
  },
  { seed: 3, role: { highestTank: 6, money: 1e4, money2: 500, star: 40, customData: learnt, offlineTime: 8000 } },
])('survives a child who taps everywhere (seed $seed), and remembers everything', async ({ seed, role }) => {
  const storage = new MemoryStorage(role && { Quimb_Save100: JSON.stringify(role) });
  const { engine, errors, game, page, portal } = await openedPage({ seed: seed + soakSeed, storage });
  const { GGuide: guide, Screens: screens } = page.classes as { GGuide: GGuide; Screens: Screens };
  const seen = { game, guide, screens };
  const newcomer = new Newcomer(engine, game, guide);
  // The same player as in the tests above, but its steps drive the whole page's engine and not a
  // `SteppedGame`.
  const player = new Player({ game, step: (count) => engine.drive.step(count) });
  const { data, dungeons } = game;
  const { record } = data;
  // Shared by `act`, `openAny` and `letChildPlay`: one draw more or less anywhere changes the rest
  // of the run for that seed.
  const random = seeded(seed + soakSeed);
  let owned = treasures(game);
  let isForSale = false;
  game.field.binned.on(seen, () => {
    isForSale = true;
  });
  // Tells whether it did something. Each branch draws anew and only if those before it declined,
  // so the order matters: lessons come before all chance.
  const act = (): boolean => {
    // During the first lessons nothing is saved, and the test leads the child through them.
    if (record.isHeld) newcomer.play();
    else if (random() < 1 / 600) openAny(game, random);
    // The video for it ends late, whatever is open by now.
    else if (random() < 1 / 3000) dungeons.EnterDungeon(dungeons.current);
    else if (random() < 1 / 50 && guide.isFree) player.act();
    else return false;
    return true;
  };
  const look = (watch: Watch): void => {
    lookAt(seen, watch);
    const before = owned;
    // Taken anew at every look, so after a sale the smaller sum is what later looks compare with.
    owned = treasures(game);
    // Merging passes this: two plants of level 3 count 8 each, and the one of level 4 that they
    // become counts 16.
    watch.never('Something has gone', !isForSale && owned.some((now, index) => now < before[index]!));
    // Cleared only after the check above, so the look that finds the dialog closed still excuses
    // what the sale took.
    isForSale &&= screens.in('dialog').length > 0;
  };
  const takeOver = (): void => {
    if (!record.isHeld) goesOn(engine, seen);
  };
  // Skipped during the lessons: with nothing saved, a restart couldn't match the running game.
  const close = (): void => {
    if (!record.isHeld) expect(belongings(restarted(storage, engine.clock))).toEqual(belongings(game));
  };
  letChildPlay(soakMinutes * 3600, {
    engine,
    page,
    random,
    videos: portal,
    act,
    look,
    takeOver,
    close,
    moneys: purses(game),
  });
  // The lessons must be over by the end, or `takeOver` and `close` would have skipped their checks
  // all along and the test would pass for nothing.
  expect([errors, record.isHeld]).toEqual([[], false]);
});
