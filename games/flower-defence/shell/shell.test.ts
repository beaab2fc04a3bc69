/*
 * Checks the timers, events, number texts, weighted draws and text filling of this folder by what
 * they return or record. The timers run on a headless engine that moves only when a test steps it,
 * so a minute passes without waiting. For events and timers the listeners push into lists, and the
 * order in those lists is part of what is checked.
 */
import { describe, expect, it } from 'vitest';
import { Headless } from '#engine/headless';
import { eventCalls } from '../dormant/shell/event-calls';
import { EventMgr } from './event-mgr';
import { fmt } from './fmt';
import { changeCompanyNumber, getRDFromStr_1 } from './math-utils';
import { TimeBindType, TimeMgr } from './time-mgr';

describe('timers', () => {
  const errors: string[] = [];
  const start = () => {
    const log = { note() {}, error: (text: string) => void errors.push(text) };
    const engine = new Headless({ design: { width: 720, height: 1280, fit: 'width' }, log });
    return { engine, timer: new TimeMgr(engine) };
  };

  it('keep their pace for a minute, the newer first, past one that throws', () => {
    const { engine, timer } = start();
    const counts = { fast: 0, slow: 0 };
    const heard: string[] = [];
    timer.addTimeEvent(200, TimeBindType.Loop, () => counts.fast++);
    timer.addTimeEvent(1000, TimeBindType.Loop, () => counts.slow++);
    timer.addTimeEvent(500, TimeBindType.Delay, () => heard.push('old'));
    timer.addTimeEvent(500, TimeBindType.Delay, () => {
      throw new Error('no');
    });
    timer.addTimeEvent(500, TimeBindType.Delay, () => heard.push('new'));
    for (let i = 0; i < 3600; i++) engine.step();
    // One minute holds 300 calls at 200 ms and 60 at 1000 ms. The throwing timer stands between
    // the two others, so "old" after "new" shows that its error was caught and logged without
    // ending the round.
    expect([counts, heard, errors]).toEqual([{ fast: 300, slow: 60 }, ['new', 'old'], ['A timer failed']]);
  });

  it('never make up for a call, and are known by function and owner', () => {
    const { engine, timer } = start();
    const heard: number[] = [];
    const tick = (elapsed: number): void => {
      heard.push(Math.round(elapsed));
      if (heard.length === 3) timer.removeTimeEvent(tick);
    };
    timer.addTimeEvent(5000, TimeBindType.Loop, tick);
    // Same function and owner as above, so only the delay changes: the timer stays a loop although
    // Delay is asked for here.
    timer.addTimeEvent(100, TimeBindType.Delay, tick);
    // At 60 ms nothing is due. The step of 1000 brings one call with 1060, not ten, and counting
    // starts anew from there. The third call removes the timer, so the last step is silent.
    for (const ms of [60, 1000, 100, 100, 100]) engine.step(ms);
    expect(heard).toEqual([1060, 100, 100]);
  });
});

it('events carry a list as arguments, nothing as none, and 0 as 0, to one listener under both names of the shop', () => {
  const events = new EventMgr();
  const heard: unknown[][] = [];
  const hear = (...told: unknown[]): void => void heard.push(told);
  const owner = {};
  const calls = eventCalls(events);
  events.on('GAME_TREASURE_TIPS', owner, hear);
  events.event('GAME_TREASURE_TIPS', [2]);
  events.event('GAME_TREASURE_TIPS', 0);
  calls.RemoveListener('GAME_TREASURE_TIPS', hear, owner);
  events.event('GAME_TREASURE_TIPS', 1);
  events.on('SHOP_UPDATE', owner, hear);
  // Both names have the same text, so this registers the same function and owner again; each of
  // the two sends must still be heard once.
  calls.AddListener('SHOP_UPDATE_ONLYLIST', hear, owner);
  events.event('SHOP_UPDATE');
  events.event('SHOP_UPDATE_ONLYLIST');
  expect(heard).toEqual([[2], [0], [], []]);
});

it('a listener that goes during an event hears nothing of it, and one that comes waits for the next', () => {
  const events = new EventMgr();
  const heard: string[] = [];
  const late = (): void => void heard.push('late');
  const gone = (): void => void heard.push('gone');
  // It runs first because it was added first, and so can remove "gone" before its turn.
  events.once('UPDATE_GOLD', null, () => {
    heard.push('first');
    events.off('UPDATE_GOLD', null, gone);
    events.on('UPDATE_GOLD', null, late);
  });
  events.on('UPDATE_GOLD', null, gone);
  events.event('UPDATE_GOLD');
  events.event('UPDATE_GOLD');
  expect(heard).toEqual(['first', 'late']);
});

// 1000 itself gets no unit. 999,950 is divided once to 999.95 and only then rounded, hence
// 1000.0K. 5.26e32 is divided ten times; five units are named, so the pair at index 5 is "af".
it.each([
  [undefined, '0'],
  [999.9, '999'],
  [1000, '1000'],
  [1001, '1.0K'],
  [1250, '1.3K'],
  [999_950, '1000.0K'],
  [1_234_567, '1.2M'],
  [5.26e32, '526.0af'],
])('%s is written as %s', (amount, text) => {
  expect(changeCompanyNumber(amount)).toBe(text);
});

it('draws by weight, and fills texts', () => {
  expect(getRDFromStr_1(() => 0.99, 'a:1,b:0')).toBe('a');
  // Entries without a number weigh 0, so there is nothing to draw.
  expect(getRDFromStr_1(() => 0, 'a,b')).toBeNull();
  expect(getRDFromStr_1(() => 0, '101|102')).toBe('101|102');
  expect([fmt('第%d关\n解锁', 10), fmt('100%')]).toEqual(['第10关\n解锁', '100%']);
});
