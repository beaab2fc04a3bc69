import { expect, it } from 'vitest';
import { soakMinutes } from '#engine/headless/soak';
import { type Random, seeded } from '#engine/seams/random';
import { MemoryStorage } from '#engine/seams/storage';
import type { WallClock } from '#engine/seams/wall-clock';
import { letChildPlay } from '#kit/testing/child';
import type { GGuide } from './pages/guide/g-guide';
import { ENTRY } from './rules/boss-fight';
import type { TankMerge } from './tank-merge';
import { Newcomer } from './testing/newcomer';
import { openedPage } from './testing/opened-page';
import { Player } from './testing/player';
import { SteppedGame } from './testing/stepped-game';

/** What the player would miss. What is on its way is his already. */
function belongings({ data, field, wheel }: TankMerge) {
  // The next start pays what the disk still turns for.
  wheel.payOwed();
  const { role } = data;
  const with_ = (kind: 'money' | 'money2' | 'star'): number => role[kind] + data.GetCustomData(`owed_${kind}`);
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
  expect(one!.lv).toBeGreaterThanOrEqual(10);
});

it('gives a free turn of the wheel for every five minutes, also while a page is open', () => {
  const one = new SteppedGame();
  const { data, time } = one.game;
  time.Pause();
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
    one.step(Math.floor(random() * 60));
    one.game.OnPauseGame();
    expect(belongings(restarted(one.storage, one.clock)), `visit ${visit}`).toEqual(belongings(one.game));
  }
});

/** Opens a page that needs no reason. */
function openAny({ ui }: TankMerge, random: Random): void {
  const pages = Object.values(ui).filter((page): page is { Show(): void } => 'Show' in page && page.Show.length === 0);
  pages[Math.floor(random() * pages.length)]!.Show();
}

const learnt = { GameOnEnterGuide_Step: 99 };

it.each([
  { seed: 1, role: undefined },
  {
    seed: 2,
    role: { lv: 9, maxPlayerRank: 9, highestTank: 11, money: 1e7, star: 5000, tanks: { 0: 9, 1: 9, 5: 3, 6: 3 } },
  },
  { seed: 3, role: { highestTank: 6, money: 1e4, money2: 500, star: 40, customData: learnt, offlineTime: 8000 } },
])('survives a child who taps everywhere (seed $seed), and remembers everything', async ({ seed, role }) => {
  const storage = new MemoryStorage(role && { Quimb_Save100: JSON.stringify(role) });
  const { engine, errors, game, page, portal } = await openedPage({ seed, storage });
  const { GGuide: guide } = page.classes as { GGuide: GGuide };
  const newcomer = new Newcomer(engine, game, guide);
  const { record } = game.data;
  const random = seeded(seed);
  const act = (): boolean => {
    // During the first lessons nothing is saved, and the test leads the child through them.
    if (record.isHeld) newcomer.play();
    else if (random() < 1 / 600) openAny(game, random);
    else return false;
    return true;
  };
  const close = (): void => {
    if (!record.isHeld) expect(belongings(restarted(storage, engine.clock))).toEqual(belongings(game));
  };
  letChildPlay(soakMinutes * 3600, { engine, page, random, videos: portal, act, close });
  expect([errors, record.isHeld]).toEqual([[], false]);
});
