/*
 * Sends the player away and back, and checks which pages open and what the time away and the
 * sign-in pay. Pages are replaced by recorders, and sums are read from a second game on the same
 * storage, because rewards still in flight are settled at the next start.
 */
import { expect, it } from 'vitest';
import { SteppedGame } from '../testing/stepped-game';

const FROM = { x: 0, y: 0 };
/**
 * Returns pay only beyond lesson step 1; without this no page would open.
 */
const learnt = { GameOnEnterGuide_Step: 99 };
const HOUR = 3600;

/** The pages that a return opens. */
function openedBy(one: SteppedGame): string[] {
  const opened: string[] = [];
  for (const name of ['UIOfflineReward', 'UISignDay'] as const) {
    Object.assign(one.game.ui, { [name]: { Show: () => opened.push(name) } });
  }
  return opened;
}

const leave = (one: SteppedGame, seconds: number): void => {
  one.game.OnPauseGame();
  one.clock.pass(seconds * 1000);
  one.game.OnEnterGame();
};

// At rank 1 an hour brings 22600, so half an hour pays 11300. A whole day counts as the 12 hours
// of the cap: 271200. After 59 s nothing is due.
it.each([
  [59, [], 0],
  [HOUR / 2, ['UIOfflineReward'], 11300],
  [24 * HOUR, ['UIOfflineReward', 'UISignDay'], 271200],
])('pays for %i s away', (seconds, pages, money) => {
  const one = new SteppedGame({ role: { money: 0, customData: learnt } });
  // This is the day of the first play.
  one.game.data.SetCustomData('gameStartTime', one.game.util.SystemDay());
  const opened = openedBy(one);
  leave(one, seconds);
  expect(opened).toEqual(pages);
  if (pages.length === 0) return;
  one.game.returns.harvest.offer()(1, FROM);
  one.game.OnPauseGame();
  // Still in flight as the page closes.
  expect(new SteppedGame({ storage: one.storage }).game.data.role.money).toBeCloseTo(money, 0);
});

it('brings high boxes from one hour on, three times as many for a video that ends late', () => {
  const one = new SteppedGame({ role: { offlineTime: 9 * HOUR, customData: learnt } });
  const { field, returns } = one.game;
  const take = returns.harvest.offer();
  take(1, FROM);
  // Nine hours bring only five boxes, the most there can be, and taking them sets the time away
  // back to zero.
  expect([field.boxes.needDropBox, returns.isDue]).toEqual([5, false]);
  // Five were paid already, so three times as many adds ten. The two calls after it find nothing
  // left to pay.
  take(3, FROM);
  take(3, FROM);
  take(1, FROM);
  expect(field.boxes.needDropBox).toBe(15);
});

it('waits until the first lessons are over', () => {
  const one = new SteppedGame({ role: { customData: { GameOnEnterGuide_Step: 1 } } });
  const opened = openedBy(one);
  leave(one, 48 * HOUR);
  expect(opened).toEqual([]);
});

// Day 0 pays a fifth of an hour's 22600. Day 3 pays four such shares at the best rank, 5, not at
// the present rank 3. After day 6 the week starts again at 0.
it.each([
  [0, 1, { money: 4520 }],
  [0, 2, { money: 9040 }],
  [1, 2, { star: 100 }],
  [3, 1, { money: 0.2 * 4 * 212900 }],
  [6, 2, { star: 240 }],
])('day %i of the sign-in, %i times, pays %o, once', (signDay, times, paid) => {
  const rank = signDay === 3 ? { lv: 3, maxPlayerRank: 5 } : {};
  const one = new SteppedGame({ role: { money: 0, signDay, ...rank } });
  one.game.field.pause = true;
  const { day } = one.game.returns;
  day.offer()(times, FROM);
  one.game.OnPauseGame();
  const { data } = new SteppedGame({ storage: one.storage }).game;
  for (const [kind, amount] of Object.entries(paid)) expect(data.role[kind as 'money']).toBeCloseTo(amount, 3);
  expect([data.CanSign(), data.role.signDay]).toEqual([false, (signDay + 1) % 7]);
});
