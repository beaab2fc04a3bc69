/*
 * Plays games step by step and checks what becomes of plants that are dragged, merged, sold or
 * left alone. A fresh game goes into the shared variable that the helpers read, so begin has to
 * run before them. Finger events move a plant, further steps let its walk or merge end, and then
 * the levels on the field are compared with what was expected and, in several tests, with the
 * player's record.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import type { GD_Role } from '../player/gd-role';
import { SteppedGame } from '../testing/stepped-game';
import type { GTank } from './g-tank';

let one: SteppedGame;
const levels = (): number[] => one.game.field.tanks.map((tank) => tank?.lv ?? 0);
/**
 * Takes its length from the field and reads a place that the record lacks as 0, so both lists can
 * be compared place by place.
 */
const saved = (): number[] => levels().map((_, slot) => one.game.data.role.tanks[slot] ?? 0);
const tankOn = (slot: number): GTank => one.game.field.tanks[slot]!;

function begin(tanks: Record<number, number>, role: Partial<GD_Role> = {}): void {
  one = new SteppedGame({ role: { tanks, highestTank: 50, money: 1000, ...role } });
}

/** Takes the plant of a place and lets it go so far away. */
function drag(slot: number, dx: number, dy = 0): void {
  const tank = tankOn(slot);
  tank.onTouchBegin({ x: 100, y: 100 });
  tank.onTouchMove({ x: 100 + dx, y: 100 + dy });
  tank.onTouchEnd();
}

/** Long enough for a merge, and for a plant to come home. */
const settle = (): void => one.step(30);

describe('a plant that is let go', () => {
  beforeEach(() => begin({ 1: 3, 2: 5, 5: 3, 6: 3 }));

  // Each row has the place, the way of the finger and the levels expected on places 0 to 6. 145 px
  // sideways reaches the next place; 70 px ends between two.
  it.each([
    ['70 px to the left of its place: on the lower of two places', 1, -70, 0, [3, 0, 5, 0, 0, 3, 3]],
    ['70 px to the right: at home', 1, 70, 0, [0, 3, 5, 0, 0, 3, 3]],
    ['on another level: both change places', 1, 145, 0, [0, 5, 3, 0, 0, 3, 3]],
    ['on its equal: the next level', 5, 145, 0, [0, 3, 5, 0, 0, 0, 4]],
    ['beside all places: at home', 6, 0, -400, [0, 3, 5, 0, 0, 3, 3]],
  ])('%s', (_, slot, dx, dy, expected) => {
    drag(slot, dx, dy);
    settle();
    expect(levels().slice(0, 7)).toEqual(expected);
    expect(saved()).toEqual(levels());
  });

  it('can be taken again only when it is home', () => {
    drag(1, 70);
    // It is still walking home, so the touch is refused until the steps of settle have passed.
    expect(tankOn(1).onTouchBegin({ x: 0, y: 0 })).toBe(false);
    settle();
    expect(tankOn(1).x).toBeCloseTo(168.67);
    expect(tankOn(1).onTouchBegin({ x: 0, y: 0 })).toBe(true);
    // These are the places whose plants equal the one in the hand, which is of level 3.
    expect(one.game.field.matching).toEqual([5, 6]);
    // Another finger takes one of those: nothing is left to merge with on its place.
    tankOn(5).onTouchBegin({ x: 0, y: 0 });
    expect(new Set(one.game.field.matching)).toEqual(new Set([6]));
  });

  it('belongs to one finger', () => {
    const tank = tankOn(5);
    expect([tank.onTouchBegin({ x: 0, y: 0 }), tank.onTouchBegin({ x: 0, y: 0 })]).toEqual([true, false]);
    // Another one can't be dropped on it meanwhile.
    drag(6, -145);
    // The plant from 6 finds its equal on 5 in another hand, so it goes home instead of merging.
    settle();
    expect(levels().slice(5, 7)).toEqual([3, 3]);
  });
});

it('two of the highest level only change places', () => {
  begin({ 5: 50, 6: 50 });
  const [first] = [tankOn(5)];
  const said: string[] = [];
  Object.assign(one.game.ui, { UIPopTips: { ShowTips: (text: string) => said.push(text) } });
  drag(5, 145);
  settle();
  // Both levels are 50, so a list of levels would look the same before and after. Only the
  // identity of the plant shows that the two changed places.
  expect([tankOn(6) === first, said]).toEqual([true, ['当前植物已达到最高等级，无法合成']]);
});

it('who closes the page in the middle of a merge has the new plant', () => {
  begin({ 5: 3, 6: 3 });
  drag(5, 145);
  // Two steps are too few for the clash to end. The record has the 4 already because ComposeTank
  // writes the new level before the plants start to move.
  one.step(2);
  expect(saved().slice(5, 7)).toEqual([0, 4]);
  one.game.OnPauseGame();
  one = new SteppedGame({ storage: one.storage });
  expect(levels().slice(5, 7)).toEqual([0, 4]);
});

// The merge on 6 has removed both plants, but the new one is created only after the player
// answers. Until then the place looks empty, though the record already holds level 7 for it.
it('loses no plant that is dropped where a merge waits for an answer', () => {
  begin({ 5: 6, 6: 6, 7: 3 });
  let answer = (): void => {};
  Object.assign(one.game.ui, { UIFreeTankUp: { Show: (_: unknown, no: () => void) => (answer = no) } });
  // A draw of 0 lets the chance in giveOrStepUp succeed, so the offer is shown.
  Object.assign(one.game.util, { RandomRangeFloat: () => 0 });
  drag(5, 145);
  settle();
  drag(7, -145);
  settle();
  expect(levels().slice(5, 8)).toEqual([0, 0, 3]);
  // This is the refusal: the plain level 7 is given, and the plant from 7 has stayed at home.
  answer();
  expect(levels().slice(5, 8)).toEqual([0, 7, 3]);
  expect(saved()).toEqual(levels());
});

describe('a sale', () => {
  const bin = (): void => {
    const tank = tankOn(10);
    tank.onTouchBegin({ x: tank.x, y: tank.y });
    tank.onTouchMove({ x: 32, y: 1334 - 98 - 834 });
    tank.onTouchEnd();
  };

  it('pays the first price, whatever was paid', () => {
    // Money starts at 0, so the 4650 at the end comes from the sale alone.
    begin({ 10: 3 }, { buyHistory: { 3: 7 }, money: 0 });
    bin();
    one.seconds(4);
    expect([levels()[10], one.game.data.role.money]).toEqual([0, 4650]);
  });

  it('keeps the plant from being merged while the player is asked', () => {
    // The huge tick keeps merging by itself switched on throughout, so only the open question can
    // hold the pair back.
    begin({ 10: 3, 11: 3 }, { autoComposeTick: 1e15 });
    let answer = (): void => {};
    Object.assign(one.game.ui, { UISellPopDialog: { Show: (_: GTank, __: unknown, no: () => void) => (answer = no) } });
    bin();
    one.seconds(3);
    expect(levels().slice(10, 12)).toEqual([3, 3]);
    answer();
    one.seconds(3);
    // After the refusal the pair is free again. The lower place is the source and the higher one
    // the target, so the new plant stands on 11.
    expect(levels().slice(10, 12)).toEqual([0, 4]);
  });
});

describe('merging by itself', () => {
  it('takes a pair of the bench every half second, and leaves the firing row alone', () => {
    begin(
      { 0: 1, 1: 1, ...Object.fromEntries([5, 6, 7, 8, 9, 10, 11, 12, 13, 14].map((slot) => [slot, 1])) },
      {
        autoComposeTick: 1e15,
      },
    );
    const merges: number[] = [];
    // Declared outside the loop because the listener reads it to note the step of each merge.
    let step = 0;
    one.game.field.merged.on(merges, () => merges.push(step));
    for (step = 1; step <= 110; step++) one.step();
    expect(merges).toHaveLength(3);
    expect(merges[1]! - merges[0]!).toBeGreaterThanOrEqual(30);
    expect(levels().slice(0, 2)).toEqual([1, 1]);
    one.seconds(5);
    // Level 2 is worth two plants of level 1 and level 4 is worth eight, which together use up the
    // ten from the start.
    expect(
      levels()
        .slice(5)
        .filter((level) => level > 0)
        .sort(),
    ).toEqual([2, 4]);
  });

  // The plant in the hand has no equal here. Holding it is still enough to stop the pair on 5 and
  // 6.
  it('waits while a plant is in the hand', () => {
    begin({ 5: 1, 6: 1, 7: 4 }, { autoComposeTick: 1e15 });
    tankOn(7).onTouchBegin({ x: 0, y: 0 });
    one.seconds(2);
    expect(levels().slice(5, 8)).toEqual([1, 1, 4]);
  });
});

it('shows two equal plants when nothing happens, also while the battle stands still', () => {
  begin({ 0: 2, 5: 3, 7: 1, 9: 2, 12: 1 });
  one.game.time.Pause();
  one.seconds(4.9);
  expect(one.game.field.hint.pair).toBeUndefined();
  one.seconds(0.2);
  // Level 2 stands on 0 and 9 as well, but pair looks at the bench only, so the first match is
  // level 1 on 7 and 12.
  expect(one.game.field.hint.pair).toEqual([7, 12]);
  // One of them moves to an empty place: nothing blinks where it was.
  drag(7, 145);
  expect(one.game.field.hint.pair).toBeUndefined();
});

it('counts new plants for achievements, not those that were here before', () => {
  begin({ 5: 4, 6: 3, 7: 3 });
  expect(one.game.data.GetCustomData('Achieve1')).toBe(0);
  drag(6, 145);
  settle();
  expect([1, 2, 3, 4].map((id) => one.game.data.GetCustomData(`Achieve${id}`))).toEqual([1, 1, 1, 0]);
});
