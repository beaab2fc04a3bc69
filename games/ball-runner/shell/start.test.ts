/*
 * Checks how the state holder moves between states and how the start ends when pictures are
 * missing. The first test writes errors, entries and leavings into one list, so their order counts
 * too.
 */
import { expect, it } from 'vitest';
import { Headless } from '#engine/headless';
import { BallRunner, design } from '../ball-runner';
import { StateHolder } from './state-holder';

it('goes on from state to state and keeps the first of two that share a name', () => {
  const told: string[] = [];
  const log = { note: () => {}, error: (text: string) => told.push(text) };
  const holder = new StateHolder(log);
  const state = (name: string, next?: string) => ({
    getName: () => name,
    onEnter: () => {
      told.push(`+${name}`);
      // Changing on from inside onEnter nests the calls: a is left and b entered before the outer
      // changeState('a') returns.
      if (next) holder.changeState(next);
    },
    onLeave: () => told.push(`-${name}`),
  });
  const first = state('a', 'b');
  holder.registerState(first);
  holder.registerState(state('b'));
  holder.registerState(state('a'));
  expect(holder.getState('a')).toBe(first);
  holder.changeState('a');
  expect(holder.curStateName).toBe('b');
  // An unknown name still leaves b, hence the last '-b'.
  holder.changeState('nowhere');
  expect(holder.curStateName).toBe('');
  expect(told).toEqual(['state a repeat', '+a', '-a', '+b', '-b']);
});

it('says so when the first pictures cannot be loaded', async () => {
  const engine = new Headless({ design, log: { note: () => {}, error: () => {} } });
  await expect(new BallRunner(engine).start()).rejects.toThrow('资源加载失败');
  expect(engine.storage.get('packData')).toBeNull();
});
