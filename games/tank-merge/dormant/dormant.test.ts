/*
 * Tests for `SkinRegistry` and `SimpleStateMachine`, which share nothing with each other: a fresh
 * instance is made in each test.
 */
import { expect, it } from 'vitest';
import { SimpleStateMachine } from './simple-state-machine';
import { SkinRegistry } from './skin-registry';

// `skins` and `names` are separate maps and may disagree: `UIPopDialog` leads to its own layout,
// `UIPopDialogSkin` to that of `UISellPopDialog`.
it('finds layouts by class, by ancestor and by name', () => {
  const { skins, names } = new SkinRegistry();
  expect([skins.size, names.size]).toEqual([65, 108]);
  class UIBank {}
  class RichBank extends UIBank {}
  const registry = new SkinRegistry();
  expect(registry.pathOf(new RichBank())).toBe('resource/UI/UIBank/UIBank');
  expect(registry.pathOf({})).toBeUndefined();
  expect(skins.get('UIPopDialog')).toBe('resource/UI/UICommon/UIPopDialog');
  expect(names.get('UIPopDialogSkin')).toBe('resource/UI/UICommon/UISellPopDialog');
  expect(names.get('UI.BtnGreenStar')).toBe('resource/field_skins/BtnGreenStar');
});

it('leaves one state before it enters the next', () => {
  const machine = new SimpleStateMachine();
  const heard: string[] = [];
  // The mark is added when the callback runs, so `!` shows that `firstUpdate` was still set at
  // that moment.
  const say = (text: string) => (): void => void heard.push(`${text}${machine.firstUpdate ? '!' : ''}`);
  machine.Register(heard, 1, say('in 1'), say('out 1'), say('at 1'));
  machine.Register(heard, 2, say('in 2'));
  machine.ChangeState(1);
  for (let i = 0; i < 2; i++) machine.Update();
  machine.ChangeState(2);
  // State 3 was never registered. The machine moves to it all the same and calls nothing.
  machine.ChangeState(3);
  machine.Update();
  expect(heard).toEqual(['in 1!', 'at 1!', 'at 1', 'out 1', 'in 2!']);
  expect([machine.curState, machine.preState]).toEqual([3, 2]);
});
