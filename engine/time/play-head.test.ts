/*
 * Plays three small clips on a head and collects the labels and ends that it reports in one list,
 * so that their order can be checked as well as their number. Each test gets a new head and an
 * empty list. Step lengths run from a few milliseconds to several rounds of a clip, since what is
 * heard must not depend on them.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { PlayHead } from './play-head';

/**
 * The labels at 0 and at 700 lie on the seam of the walk, where one could easily be lost or told
 * twice.
 */
const clips = {
  idle: { ms: 1000, loop: true },
  walk: {
    ms: 700,
    loop: true,
    labels: [
      { at: 0, name: 'left' },
      { at: 336, name: 'right' },
      { at: 700, name: 'turn' },
    ],
  },
  attack: {
    ms: 500,
    labels: [
      { at: 200, name: 'shot' },
      { at: 500, name: 'last' },
    ],
  },
};

let head: PlayHead;
let heard: string[];
beforeEach(() => {
  head = new PlayHead(clips);
  heard = [];
  head.labelled.on(head, (label) => heard.push(label));
  head.ended.on(head, (clip) => heard.push(`${clip} ended`));
});

const steps = (count: number, ms: number): void => {
  for (let i = 0; i < count; i++) head.step(ms);
};

describe('a play head', () => {
  it.each([
    { ms: 1000 / 60, rate: 1 },
    { ms: 1000 / 60, rate: 0.37 },
    { ms: 7.3, rate: 2.5 },
    { ms: 335.9, rate: 1 },
    { ms: 700, rate: 1 },
    { ms: 4321, rate: 3 },
  ])('passes every label once a round, $ms ms a step at rate $rate', ({ ms, rate }) => {
    head.rate = rate;
    head.play('walk');
    const rounds = 40;
    steps(Math.ceil((rounds * 700) / (ms * rate)), ms);
    const inOrder = Array.from({ length: rounds }, () => ['left', 'right', 'turn']).flat();
    expect(heard.slice(0, inOrder.length)).toEqual(inOrder);
    const passed = Math.ceil((rounds * 700) / (ms * rate)) * ms * rate;
    // With steps of 4321 ms at rate 3, three steps pass 38889 ms, which is 55 whole rounds and 55
    // turns. The small addend keeps a rounding error from costing a round.
    expect(heard.filter((label) => label === 'turn')).toHaveLength(Math.floor(passed / 700 + 1e-6));
  });

  it.each([
    ['walk', true],
    ['attack', false],
  ])('that gets its clips late goes on with a loop, and with nothing that was over: %s', (clip, goesOn) => {
    // Without clips both names play a pause of 500 ms, which is over well before the 60 steps are.
    // Learning that the walk loops starts it again.
    head = new PlayHead({});
    head.play(clip);
    steps(60, 1000 / 60);
    head.learn(clips);
    expect(head.playing).toBe(goesOn);
  });

  it('tells the end once, when it is reached, after all labels', () => {
    head.play('attack');
    // 29 steps are about 483 ms, just short of the label and the end at 500.
    steps(29, 1000 / 60);
    expect(heard).toEqual(['shot']);
    steps(100, 1000 / 60);
    expect(heard).toEqual(['shot', 'last', 'attack ended']);
    expect(head.playing).toBe(false);
    head.play('attack');
    head.step(9999);
    expect(heard.filter((text) => text === 'attack ended')).toHaveLength(2);
  });

  it('says nothing more of a clip that was replaced, even by a listener in the middle of a long step', () => {
    head.play('attack');
    head.step(100);
    head.play('idle');
    steps(100, 50);
    expect(heard).toEqual([]);

    // The listener starts another clip at the shot. The rest of the 5000 ms must then neither tell
    // the old clip's last label nor move the new clip on.
    head.labelled.on(head, () => head.play('idle'));
    head.play('attack');
    head.step(5000);
    expect(heard).toEqual(['shot']);
    expect([head.clip, head.ms]).toEqual(['idle', 0]);
  });

  it('goes on when asked for the running clip, and starts anew when forced or over', () => {
    // A number picks a clip by its place among the keys, so 1 is the walk.
    head.play(1);
    head.step(300);
    expect([head.play('walk'), head.ms]).toEqual([false, 300]);
    // Starting at 300 skips the label at 0, so "left" isn't heard again, and 40 ms more pass
    // "right" at 336.
    expect([head.play('walk', { again: true, from: 300 }), head.ms]).toEqual([true, 300]);
    head.step(40);
    expect(heard).toEqual(['left', 'right']);

    head.play('attack');
    head.step(500);
    expect([head.play('attack'), head.ms]).toEqual([true, 0]);
  });

  it('stands frozen at rate 0 and obeys a loop that was asked for', () => {
    head.play('attack', { loop: true });
    head.rate = 0;
    steps(100, 50);
    expect([head.ms, head.playing, heard]).toEqual([0, true, []]);
    head.rate = 1;
    // 1500 ms are three whole rounds of 500, in a single step.
    head.step(1500);
    expect(heard).toEqual(['shot', 'last', 'shot', 'last', 'shot', 'last']);
  });

  it('comes to an end in a clip that does not exist', () => {
    head.play('dance');
    steps(60, 1000 / 60);
    expect(heard).toEqual(['dance ended']);
  });
});
