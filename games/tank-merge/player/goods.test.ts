/*
 * Drives whole games through the shop, the bonuses that run for a while, the flying box and the
 * offers for an empty purse. No video is played: the tests call what follows one. Where the page
 * could close halfway, a second game starts from the same storage and must find what the player is
 * due. Random choices are met by checking what holds for any draw, or by repeating until the
 * wanted case comes.
 */
import { describe, expect, it } from 'vitest';
import { SteppedGame } from '../testing/stepped-game';

const FROM = { x: 0, y: 0 };
const MINUTE = 60_000;
/**
 * With a best plant of level 10, levels 1 to 5 cost sunshine and 6 to 8 diamonds, so the level 8
 * used below is the highest that a video can bring.
 */
const ten = { highestTank: 10, money: 1e9, star: 1000 };

describe('the shop', () => {
  // Each letter begins the name of a way: money, star or locked. For a best plant of 3, the last
  // level for sunshine would be 3 - 5 and is raised to 1. For 50, the table ends at level 50,
  // which leaves two locked plants instead of four.
  it.each([
    [3, 'm sss llll'],
    [10, 'mmmmm sss llll'],
    [50, `${'m'.repeat(45)} sss ll`],
  ])('with a best plant of level %i sells %s', (highestTank, ways) => {
    const { goods } = new SteppedGame({ role: { highestTank } }).game;
    const list = (hasVideos: boolean): string =>
      goods
        .wares(hasVideos)
        .map(({ way }) => way[0])
        .join('');
    expect(list(false)).toBe(ways.replaceAll(' ', ''));
    const withVideo = list(true);
    // Which of the three goes for a video is random, so the test turns the v back into an s and
    // checks that there was just one.
    expect([withVideo.replace('v', 's'), withVideo.split('v').length]).toEqual([list(false), 2]);
  });

  it('closes the road by video for as long as the plant is good', () => {
    const one = new SteppedGame({ role: ten });
    const { goods } = one.game;
    expect(goods.isVideoReady(8)).toBe(true);
    goods.giveForVideo(8);
    // Thirty seconds for each level make 240 for level 8; the two looks lie just before and just
    // after that.
    one.clock.pass(239_000);
    expect(goods.isVideoReady(8)).toBe(false);
    one.clock.pass(2000);
    expect(goods.isVideoReady(8)).toBe(true);
  });

  it('puts a plant into a box when the bench has filled up during the video', () => {
    // Levels 1 to 10 on the ten places of the bench. The front row is empty, but room there
    // doesn't count.
    const bench = Object.fromEntries([5, 6, 7, 8, 9, 10, 11, 12, 13, 14].map((slot) => [slot, slot - 4]));
    const one = new SteppedGame({ role: { ...ten, tanks: bench } });
    const { field, goods } = one.game;
    goods.giveForVideo(8);
    one.game.OnPauseGame();
    const next = new SteppedGame({ storage: one.storage });
    next.game.field.DeleteTank(next.game.field.tanks[7]!);
    next.seconds(12);
    expect([field.boxes.needDropBox, next.game.field.tanks[7]?.lv]).toEqual([1, 8]);
  });

  it('sells cards level by level, and what they do holds at once', () => {
    const one = new SteppedGame({ role: { star: 20, buyHistory: { 1: 1 } } });
    const { data, goods } = one.game;
    expect(goods.cards.map(({ id, state }) => `${id}${state[0]}`).join(' ')).toBe('1n 2n 1l 2l 1l 2l');
    const [first, other] = goods.cards;
    // The first purchase takes all 20 diamonds. The second asks for a level that is owned by now,
    // and the third finds the purse empty.
    goods.buyCard(first!);
    goods.buyCard(first!);
    goods.buyCard(other!);
    expect([data.role.star, data.role.privileges]).toEqual([0, { 1: 1 }]);
    // Rounding comes before the discount, so the price may have a fraction: 107 * 0.95.
    expect(data.GetTankCost(1)).toBeCloseTo(101.65, 9);
  });
});

it('keeps the plain plant while a better one is offered', () => {
  const one = new SteppedGame({ role: { ...ten, highestTank: 12 } });
  const { field, shop, ui } = one.game;
  const answers: (() => void)[] = [];
  // Takes the popup's place and keeps both of its answers, so that they can be given late, twice
  // or one after the other.
  Object.assign(ui, { UIFreeTankUp: { Show: (video: () => void, close: () => void) => answers.push(video, close) } });
  // Not every purchase brings the offer. Clearing the field leaves room for the next try.
  while (answers.length === 0) {
    for (const tank of field.tanks) if (tank) field.DeleteTank(tank);
    shop.BuyTank();
  }
  one.game.OnPauseGame();
  const next = new SteppedGame({ storage: one.storage });
  next.seconds(12);
  expect(next.game.field.tanks[5]?.lv).toBeGreaterThanOrEqual(4);
  // He declines, and then the video ends after all, and so does another one for the same plant.
  const [video, close] = answers;
  close!();
  video!();
  video!();
  expect([field.GetTankLength(), field.boxes.needDropBox]).toEqual([1, 1]);
});

describe('what runs for a while', () => {
  it('is never shortened by a gift', () => {
    const one = new SteppedGame();
    const { buffs, data } = one.game;
    buffs.speedFree();
    buffs.speedFree();
    expect(data.GetSpdUpDuration()).toBe(MINUTE);
    for (let i = 0; i < 5; i++) buffs.speedByVideo();
    // One free minute and five videos of five minutes each make 26; a sixth would make 31 and is
    // cut to 30.
    expect([data.GetSpdUpDuration() / MINUTE, buffs.hasRoomForSpeed]).toEqual([26, true]);
    buffs.speedByVideo();
    expect([data.GetSpdUpDuration() / MINUTE, buffs.hasRoomForSpeed]).toEqual([30, false]);
    // With 27.5 minutes left there is still no room for another video; one second later there is.
    one.clock.pass(150_000);
    expect(buffs.hasRoomForSpeed).toBe(false);
    one.clock.pass(1000);
    expect(buffs.hasRoomForSpeed).toBe(true);
    // Pushes the end far beyond the usual thirty minutes, which a further video must not cut back.
    data.role.spdUpTick += 60 * MINUTE;
    const before = data.GetSpdUpDuration();
    buffs.speedByVideo();
    expect(data.GetSpdUpDuration()).toBe(before);
    buffs.mergeByVideo();
    buffs.mergeFree();
    expect(data.GetAutoComposeDuration() / MINUTE).toBe(6);
    buffs.fivefold();
    buffs.fivefold();
    expect(data.GetX5MoneyDuration() / MINUTE).toBe(2);
  });

  it.each([
    [false, 20],
    [true, 30],
  ])('lets plants fire twice as fast (%s) and shots fly %i px a step', (isFast, pixels) => {
    const one = new SteppedGame({ role: { tanks: { 2: 1 } } });
    const { buffs, field } = one.game;
    if (isFast) buffs.speedByVideo();
    field.aim = { x: 372, y: 300 };
    one.seconds(2);
    let shots = 0;
    const { AddBullet } = field;
    field.AddBullet = (...shot) => {
      shots++;
      AddBullet.apply(field, shot);
    };
    one.seconds(10);
    // A precision of -1 allows a difference of less than 5.
    expect(shots / (isFast ? 2 : 1)).toBeCloseTo(38, -1);
    // Still more than 200 px away from the aim, so the measured step is a full one.
    const bullet = [...field.pools.bullets.all()].find(({ used, y }) => used && y > 500)!;
    const { x, y } = bullet;
    one.step();
    expect(Math.hypot(bullet.x - x, bullet.y - y)).toBeCloseTo(pixels, 3);
  });

  it('merges ten equal plants on the bench, about two a second, and leaves those in front alone', () => {
    const slots = Array.from({ length: 15 }, (_, slot) => slot);
    const one = new SteppedGame({
      role: { highestTank: 9, tanks: Object.fromEntries(slots.map((slot) => [slot, 2])) },
    });
    const { buffs, field } = one.game;
    const places: number[] = [];
    field.planted.on(one, (tank) => places.push(field.GetSlotIdxByTank(tank)));
    buffs.mergeByVideo();
    one.seconds(2.9);
    // 5 merges into 6 and 7 into 8. Then the two plants of level 3 at 6 and 8 meet in 8, before 9
    // goes into 10 and 11 into 12.
    expect(places.slice(0, 5)).toEqual([6, 8, 8, 10, 12]);
    expect(field.tanks.slice(0, 5).map((tank) => tank?.lv)).toEqual([2, 2, 2, 2, 2]);
  });

  it('makes zombie 2 pay five times as much, and a diamond stays one', () => {
    const one = new SteppedGame({ role: { money: 0 } });
    const { buffs, data, field } = one.game;
    buffs.fivefold();
    field.waves.RefreshZombie(2, 1, 0).Die(false);
    field.waves.RefreshZombie(15, 1, 1).Die(false);
    // Both rewards are still on their way, so they stand in what is owed and not yet in the role.
    expect([data.GetCustomData('owed_money'), data.GetCustomData('owed_star')]).toEqual([100, 1]);
  });
});

it('lets a box fly after half a minute, for 80 seconds, and rests for 30', () => {
  const one = new SteppedGame();
  const { flyBox } = one.game;
  const changes: number[] = [];
  let last = false;
  for (let second = 1; second <= 150; second++) {
    one.seconds(1);
    if (flyBox.isFlying !== last) changes.push(second);
    last = flyBox.isFlying;
  }
  expect(changes).toEqual([31, 111, 141]);
});

describe('for an empty purse', () => {
  it('ten videos a day pay 81 diamonds, and more above rank 5', () => {
    const day = (lv: number): number => {
      const { data, offers } = new SteppedGame({ role: { lv, maxPlayerRank: lv } }).game;
      let videos = 0;
      // The offer is read again after each payment, and the loop ends when there is none left for
      // the day.
      for (let { diamonds } = offers; diamonds; { diamonds } = offers) {
        offers.payDiamonds(diamonds.stars);
        videos++;
      }
      expect(videos).toBe(10);
      return data.role.star;
    };
    expect([day(1), day(5), day(12)]).toEqual([81, 81, 151]);
  });

  it('five videos a day bring sunshine, also counting those that nobody has watched to their end', () => {
    const { data, offers } = new SteppedGame().game;
    expect([1, 2, 3, 4, 5, 6].map(() => offers.startSunVideo())).toEqual([true, true, true, true, true, false]);
    // Makes the stored day an earlier one, so that the daily counts are cleared without moving the
    // clock.
    data.SetCustomData('game_day', 0);
    data.UpdateDayTick();
    expect(offers.startSunVideo()).toBe(true);
  });

  it.each([
    [3, 1800],
    [1, 600],
  ])('the piggy bank of rank 1, full at 600, pays %i times that: %i', (times, paid) => {
    const one = new SteppedGame({ role: { money: 0, money2: 5000 } });
    const { data, offers } = one.game;
    expect([offers.openBank(), data.GetBankCostStar()]).toEqual([600, 3]);
    // More comes before the video ends.
    data.role.money2 += 460;
    offers.bank.offer()(times, FROM);
    one.game.OnPauseGame();
    const { role } = new SteppedGame({ storage: one.storage }).game.data;
    // The 460 that came after the bank was opened are neither paid out nor left in it.
    expect([role.money, role.money2]).toEqual([paid, 0]);
  });
});
