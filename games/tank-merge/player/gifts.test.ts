/*
 * Plays out the tasks, the achievements, the wheel and the gift bags in whole games. Many rewards
 * are checked on the next page: one game is paused, which stores its record, and a second one
 * starts from the same storage at the same or a later time. What is found there was therefore
 * stored, either as paid or as still owed. A day between the two visits also brings the daily
 * counts back.
 */
import { describe, expect, it } from 'vitest';
import { SteppedGame } from '../testing/stepped-game';

const FROM = { x: 0, y: 0 };
const DAY_MS = 86_400_000;

/** The player goes for a while, and the next page finds what he has. */
function nextVisit(one: SteppedGame, awayMs = 0): SteppedGame {
  one.game.OnPauseGame();
  return new SteppedGame({ storage: one.storage, now: one.clock.now() + awayMs });
}

describe('tasks', () => {
  it('are open once a day, and pay by rank', () => {
    const one = new SteppedGame({ role: { money: 0 } });
    const { data, field, tasks } = one.game;
    field.pause = true;
    // One short of what each task asks, so that the single steps below complete them.
    data.SetRefreshData('Task_2', 19);
    data.SetRefreshData('Task_5', 99);
    const ready = (): number[] => tasks.open.filter(({ isDone }) => isDone).map(({ row }) => row.id);
    expect(ready()).toEqual([1]);
    data.AddRefreshDataValue('Task_2', 1);
    data.AddRefreshDataValue('Task_5', 1);
    // The count of task 4 holds the moment when the day's play began, so time alone completes it.
    one.clock.pass(300_000);
    expect(ready()).toEqual([1, 2, 4, 5]);
    for (const { row } of tasks.open.filter(({ isDone }) => isDone)) tasks.take(row, FROM);
    expect([tasks.open.map(({ row }) => row.id), tasks.ShowTaskDoc(), data.role.star]).toEqual([[3], false, 10]);
    const { game } = nextVisit(one, DAY_MS);
    expect(game.data.role.money).toBeCloseTo(2260 + 6780, 3);
    expect(game.tasks.open).toHaveLength(5);
  });
});

describe('achievements', () => {
  it('count new plants of a level, and the next of a chain has counted, too', () => {
    const one = new SteppedGame();
    const { achievements, data, field } = one.game;
    // Read anew at each call, since taking a row puts the next of its chain in its place.
    const first = () => achievements.open[0]!;
    for (let plant = 1; plant <= 5; plant++) {
      expect(achievements.ShowAchieveDoc()).toBe(false);
      field.CreateTank(plant, 4);
    }
    expect([first().row.des, first().isDone, achievements.open.length]).toEqual(['获得5棵4级植物', true, 16]);
    const pay = achievements.take(first().row);
    expect([first().row.des, first().done, data.role.star]).toEqual(['获得10棵4级植物', 5, 0]);
    // The page closes before the popup has paid.
    expect(nextVisit(one).game.data.role.star).toBe(5);
    // The popup may pay again for a higher multiple, but only the difference: 5, then 15 - 5 = 10,
    // then nothing.
    expect([pay(1), pay(3), pay(3), data.role.star]).toEqual([5, 10, 0, 15]);
    expect(nextVisit(one).game.data.role.star).toBe(15);
  });
});

describe('the wheel', () => {
  it('draws its prizes as often as it should', () => {
    const { wheel } = new SteppedGame({ seed: 3 }).game;
    const drawn = Array<number>(6).fill(0);
    const TURNS = 20_000;
    // Each turn adds 0.005, so the sums are percentages already.
    for (let turn = 0; turn < TURNS; turn++) drawn[wheel.CalcReward()]! += 100 / TURNS;
    for (const [sector, chance] of [20, 5, 15, 35, 15, 10].entries()) {
      // For the likeliest sector, 35 in a hundred, one point is about three standard deviations
      // over this many turns.
      expect(Math.abs(drawn[sector]! - chance), `sector ${sector}`).toBeLessThan(1);
    }
  });

  it.each([
    [0, { star: 20 }],
    [1, { money: 24 * 22600 }],
    [3, { boxes: 6 }],
    [4, { speed: 60 }],
  ])('owes prize %i until the disk has stopped: %o', (sector, won) => {
    const role = { money: 0, star: 0, customData: { GameOnEnterGuide_Step: 99 } };
    // The draw can't be chosen, so this keeps the first of thirty seeds whose free turn lands on
    // the wanted sector. That game has already made its turn.
    const one = Array.from({ length: 30 }, (_, seed) => new SteppedGame({ seed: seed + 1, role })).find(
      ({ game }) => game.wheel.turn('free') === sector,
    )!;
    const { data, field } = nextVisit(one).game;
    const { star, money } = data.role;
    // A prize may still be on its way to the purse, so what is owed counts along with what has
    // arrived.
    expect({
      star: star + data.GetCustomData('owed_star'),
      money: money + data.GetCustomData('owed_money'),
      boxes: field.boxes.needDropBox,
      speed: Math.round(data.GetSpdUpDuration() / 1000),
    }).toEqual({ star: 0, money: 0, boxes: 0, speed: 0, ...won });
    // Nothing more comes of it.
    expect(data.GetCustomData('owed_wheel')).toBe(0);
  });
});

describe('gift bags', () => {
  it('need no video after a quarter of an hour of play, in one visit or several', () => {
    let one = new SteppedGame();
    // Three visits of 299 seconds leave 900 - 897 = 3 seconds; the hours between them don't count.
    for (let visit = 0; visit < 3; visit++) {
      one.clock.pass(299_000);
      one = nextVisit(one, 3_600_000);
    }
    expect(one.game.gifts.untilFree).toBe(3000);
    one.clock.pass(3000);
    expect(one.game.gifts.untilFree).toBe(0);
    one = nextVisit(one, DAY_MS);
    expect(one.game.gifts.untilFree).toBe(900_000);
  });

  it('bring more diamonds each day, and boxes', () => {
    let one = new SteppedGame();
    const stars = Array.from({ length: 5 }, () => {
      const { gifts } = one.game;
      const taken = [gifts.takeElite(), gifts.takeElite()];
      // A new day lets the bag be taken again, while the number of bags taken so far lasts, and so
      // the amounts climb.
      one = nextVisit(one, DAY_MS);
      return taken;
    });
    expect(stars).toEqual([100, 200, 300, 400, 400].map((count) => [count, 0]));
    expect(one.game.data.role.star).toBe(1400);
    const { field, gifts } = one.game;
    const before = field.boxes.needDropBox;
    expect([gifts.takeLucky(), gifts.takeLucky(), field.boxes.needDropBox - before]).toEqual([true, false, 6]);
  });
});
