/*
 * Plays whole games in memory, with a clock and a storage that the tests control, and checks that
 * the player's record survives closing, bad data and odd clocks. Seconds that are stepped let the
 * game run, while time passed on the clock alone stands for absence or a changed clock. A second
 * game on the same storage stands for the next start, so what it shows must have been in the
 * record. Prices, ranks and flying rewards are then checked on top of that.
 */
import { describe, expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { SteppedGame } from '../testing/stepped-game';
import { TankShop } from './tank-shop';

const SAVE = 'Quimb_Save100';
const DAY_MS = 86_400_000;
/**
 * Reads the text that was written, so a change that exists only in memory does not count.
 */
const stored = (storage: MemoryStorage) => JSON.parse(storage.get(SAVE)!);

describe('the record', () => {
  it('begins with a thousand sunshine, and this device keeps its number', () => {
    const one = new SteppedGame();
    one.seconds(1);
    expect(stored(one.storage)).toMatchObject({ lv: 1, money: 1000, highestTank: 1, maxPlayerRank: 1, atkRate: 1 });
    const { uid } = one.game.data;
    expect(uid).toMatch(/^[0-9a-f]{32}$/);
    expect(new SteppedGame({ storage: one.storage }).game.data.uid).toBe(uid);
  });

  it('is written within a second of any change, and not without one', () => {
    const one = new SteppedGame();
    // A running battle could change the record by itself, and saveCount would then rise without
    // the change that is tested here.
    one.game.field.pause = true;
    one.seconds(2);
    const { saveCount } = one.game.data.role;
    one.seconds(5);
    expect(one.game.data.role.saveCount).toBe(saveCount);
    one.game.data.role.star = 7;
    one.seconds(1);
    // Exactly one more write: the count grows by one for the changed diamonds.
    expect(stored(one.storage)).toMatchObject({ star: 7, saveCount: saveCount + 1 });
  });

  // Each field is judged alone: 12 diamonds survive beside a rank of 0 and negative sunshine.
  // Large is not senseless, so 1.5e30 stays, while rank 41 lies beyond the last one, 40, and falls
  // back to 1.
  it.each([
    ['{}', { lv: 1, money: 1000, atkRate: 1, costRate: 1 }],
    [
      '{"lv":0,"money":-5,"star":12,"tanks":{"5":3,"6":99},"atkRate":null}',
      { lv: 1, money: 1000, star: 12, atkRate: 1 },
    ],
    ['{"money":1.5e30,"maxPlayerRank":41}', { money: 1.5e30, maxPlayerRank: 1 }],
  ])('takes a new value for each that makes no sense: %s', (text, expected) => {
    const one = new SteppedGame({ storage: new MemoryStorage({ [SAVE]: text }) });
    expect(one.game.data.role).toMatchObject(expected);
    // Nothing is expected afterwards: these seconds pass if the game runs on the mended record
    // without throwing.
    one.seconds(10);
  });

  it('keeps a text that nobody can read, and begins anew today', () => {
    const one = new SteppedGame({ storage: new MemoryStorage({ [SAVE]: '{"lv":12,' }) });
    one.seconds(1);
    // The old text may lie under any key, so all values are searched; the usual key holds the new
    // record by then.
    expect([...one.storage.texts.values()]).toContain('{"lv":12,');
    const { lv, customData } = stored(one.storage);
    expect([lv, customData.gameStartTime]).toEqual([1, customData.game_day]);
  });

  it('asks once what to do when nothing can be stored, and again only after it has worked', () => {
    const one = new SteppedGame();
    let asked = 0;
    const ShowOKCANCEL = (): void => void asked++;
    Object.assign(one.game.ui, { UIPopDialog: { ShowOKCANCEL } });
    // Ten seconds of refused writes may raise the question only once. A write that works in
    // between makes the next refusal ask again.
    one.storage.refuses = true;
    one.seconds(10);
    expect(asked).toBe(1);
    one.storage.refuses = false;
    one.seconds(2);
    one.storage.refuses = true;
    one.seconds(2);
    expect(asked).toBe(2);
  });
});

describe('time away', () => {
  // Room limits the boxes: 100 s would fill more than two places, but only two are free. The time
  // itself is capped at 12 hours, so 13 hours count as 43200 s.
  it.each([
    [20, 10, 0, 20],
    [50, 10, 2, 50],
    [100, 2, 2, 100],
    [600, 10, 10, 600],
    [13 * 3600, 10, 10, 43200],
  ])('of %i s, with room for %i, brings %i boxes', (seconds, room, boxes, offlineTime) => {
    // Fills the bench from slot 14 downwards. Room for 2 means eight plants in slots 14 to 7,
    // which leaves 5 and 6 free.
    const tanks = Object.fromEntries(Array.from({ length: 10 - room }, (_, index) => [14 - index, 1]));
    const one = new SteppedGame({ role: { tanks } });
    one.game.OnPauseGame();
    one.clock.pass(seconds * 1000);
    one.game.OnEnterGame();
    const { role } = one.game.data;
    expect([one.game.field.boxes.needDropBox, Math.round(role.offlineTime), role.offlineTick]).toEqual([
      boxes,
      offlineTime,
      0,
    ]);
  });

  it('counts the longer of two absences, and what falls during a boss fight waits on the own field', () => {
    const one = new SteppedGame();
    const { data, field } = one.game;
    const fight = one.game.dungeons.StartDungeon(data.allSeeds.dungeons[1]!);
    // The longer absence comes first, so a later one that overwrote it would show as 50, and a sum
    // as 140.
    for (const seconds of [90, 50]) {
      one.game.OnPauseGame();
      one.clock.pass(seconds * 1000);
      one.game.OnEnterGame();
    }
    expect([data.role.offlineTime, field.boxes.needDropBox, fight.battle.boxes.needDropBox]).toEqual([90, 6, 0]);
  });

  it.each(['away', 'at play', 'on a page'])(
    'midnight begins a new day, with its time online, for who is %s',
    (where) => {
      // The game's day turns at 16:00 UTC, midnight at UTC+8, so this start is one minute before
      // it.
      const one = new SteppedGame({ now: Date.UTC(2026, 0, 5, 15, 59) });
      const { data, time } = one.game;
      data.SetRefreshData('SignedToday', 1);
      if (where === 'away') {
        one.game.OnPauseGame();
        one.clock.pass(60_000);
        one.game.OnEnterGame();
      } else {
        // The day must turn by the clock even while the battle's time stands still.
        if (where === 'on a page') time.Pause();
        one.seconds(59);
        expect(data.CanSign()).toBe(false);
        one.seconds(1);
      }
      one.seconds(30);
      expect([data.CanSign(), data.GetRefreshData('Task_1')]).toEqual([true, 1]);
      // Only the 30 s since midnight count, not the minute before it. A precision of -2 allows a
      // difference of less than 50 ms.
      expect(data.GetDayOnlineTime()).toBeCloseTo(30_000, -2);
      // Going back to an earlier day is no new day: the mark set here must outlast the update, or
      // a player could sign in again.
      one.clock.pass(-DAY_MS);
      data.SetRefreshData('SignedToday', 1);
      data.UpdateDayTick();
      expect(data.CanSign()).toBe(false);
    },
  );
});

it.each(['while the page is closed', 'at play'])(
  'a clock that is set back by a day makes nothing last longer: %s',
  (when) => {
    let one = new SteppedGame();
    one.game.buffs.speedByVideo();
    one.game.buffs.mergeFree();
    one.seconds(10);
    if (when === 'at play') one.clock.pass(-DAY_MS);
    else {
      one.game.OnPauseGame();
      // The next start finds a record that was written a day later than its own clock shows.
      one = new SteppedGame({ storage: one.storage, now: one.clock.now() - DAY_MS });
    }
    one.seconds(20);
    const { data, tasks } = one.game;
    // Ten seconds before the change and twenty after it are used up, whichever way the clock
    // moved: 270 of 300 s remain here, and 30 of 60 s for the free merging.
    expect(data.GetSpdUpDuration()).toBeCloseTo(300_000 - 30_000, -2);
    expect(data.GetAutoComposeDuration()).toBeCloseTo(30_000, -2);
    expect(Math.abs(tasks.open.find(({ row }) => row.id === 4)!.done - 30)).toBeLessThanOrEqual(1);
  },
);

it('a clock that was once a year ahead costs no sign-in', () => {
  const ahead = new SteppedGame({ now: Date.UTC(2027, 0, 5) });
  ahead.game.data.SetRefreshData('SignedToday', 1);
  ahead.game.OnPauseGame();
  // The record's day now lies a year ahead. Signing in stays closed for the rest of this day but
  // opens on the next one, rather than after a year.
  const one = new SteppedGame({ storage: ahead.storage, now: Date.UTC(2026, 0, 5) });
  expect(one.game.data.CanSign()).toBe(false);
  one.clock.pass(DAY_MS);
  // Passing time moves only the clock; the game notices the new day when it steps.
  one.step();
  expect(one.game.data.CanSign()).toBe(true);
});

describe('the buy button', () => {
  it('makes a plant dearer with each purchase, and takes what a card takes off', () => {
    const one = new SteppedGame({ role: { money: 1000 } });
    const { data, shop } = one.game;
    // The price is read before each purchase, since buying raises the next one: 100 + 107 + 114 +
    // 122 = 443.
    const prices = [1, 2, 3, 4].map(() => {
      const { cost } = shop;
      shop.BuyTank();
      return cost;
    });
    expect([prices, data.role.money]).toEqual([[100, 107, 114, 122], 1000 - 443]);
    // Without past purchases the price is 100 again, so the 95 comes from the card alone.
    data.role.buyHistory = {};
    data.role.privileges = { 1: 1 };
    expect(shop.cost).toBe(95);
  });

  // The offer ends five levels below the best plant and spans at most four. A best of 6 leaves
  // only level 1; a best of 12 gives 4 to 7, where five purchases make level 4 dearer for its
  // worth than level 5.
  it.each([
    [6, {}, 1],
    [12, {}, 4],
    [12, { 4: 5 }, 5],
  ])('with plants up to level %i and purchases %o offers level %i', (highestTank, buyHistory, level) => {
    const { game } = new SteppedGame({ role: { highestTank, buyHistory } });
    expect(new TankShop(game.field, game).currBuyTankId).toBe(level);
  });

  it('sells nothing without room or sunshine, and says so', () => {
    // Levels 1 to 10 in slots 5 to 14: the bench is full and no two plants are alike. With a
    // million sunshine, only room is lacking.
    const bench = Object.fromEntries([5, 6, 7, 8, 9, 10, 11, 12, 13, 14].map((slot) => [slot, slot - 4]));
    const one = new SteppedGame({ role: { money: 1e6, tanks: bench, highestTank: 10 } });
    const said: string[] = [];
    Object.assign(one.game.ui, { UIPopTips: { ShowTips: (text: string) => said.push(text) } });
    one.game.shop.BuyTank();
    expect([one.game.data.role.money, said]).toEqual([1e6, ['没有空位了！']]);
  });
});

describe('ranks', () => {
  const full = { lv: 1, exp: 20, highestTank: 3 };

  it('bring diamonds and strength once, and those diamonds are never lost', () => {
    const one = new SteppedGame({ role: full });
    const { ranks, data } = one.game;
    // The order matters: the first call must see the full bar before the second one empties it.
    expect([ranks.CanRankUP(), ranks.RankUp(), data.role.atkRate, data.role.exp]).toEqual([true, true, 1.01, 0]);
    one.game.OnPauseGame();
    const next = new SteppedGame({ storage: one.storage });
    // The reward was never taken, so the next start pays it from the record.
    expect(next.game.data.role.star).toBe(2);
    // Climbing back to rank 2 returns false, because the best rank is already 2, and the diamonds
    // stay at 2.
    next.game.ranks.RankDown();
    next.game.data.role.exp = 20;
    expect([next.game.ranks.RankUp(), next.game.data.role.lv, next.game.data.role.star]).toEqual([false, 2, 2]);
  });

  it('end at the highest', () => {
    const { ranks } = new SteppedGame({ role: { lv: 40, maxPlayerRank: 40, exp: 840 } }).game;
    // The bar is full, yet there is no rank above 40, so the next one is the last one itself.
    expect([ranks.CanRankUP(), ranks.next.lv, ranks.progress]).toEqual([false, 40, 1]);
  });
});

describe('sunshine and diamonds on their way', () => {
  it.each([
    [5000, 4],
    [0.5, 1],
    [1.2345e25, 12],
  ])('%d sunshine flies in %i parts', (amount, parts) => {
    const one = new SteppedGame({ role: { money: 0 } });
    let icons = 0;
    one.game.flights.launched.on(one, ({ kind }) => {
      if (kind === 'money') icons++;
    });
    one.game.flights.FlyMoneys({ x: 0, y: 0 }, amount);
    one.seconds(4);
    // Dividing by the amount makes the check relative, so the parts must add up equally well for
    // 0.5 and for 1.2345e25.
    expect([icons, one.game.data.role.money / amount]).toEqual([parts, expect.closeTo(1, 12)]);
  });

  it('odd diamonds fly at once, the others wait for the battle, and no later window holds them', () => {
    const one = new SteppedGame();
    one.game.time.Pause();
    one.game.flights.FlyStars({ x: 0, y: 0 }, 12);
    one.seconds(3);
    expect(one.game.data.role.star).toBe(2);
    one.game.OnPauseGame();
    // The ten that still wait are owed in the record, so a start at this moment pays them.
    expect(new SteppedGame({ storage: one.storage }).game.data.role.star).toBe(12);
    one.game.time.Resume();
    // This moment of battle is enough to send them off; they land although time is paused again.
    one.seconds(0.15);
    one.game.time.Pause();
    one.seconds(3);
    expect(one.game.data.role.star).toBe(12);
  });
});
