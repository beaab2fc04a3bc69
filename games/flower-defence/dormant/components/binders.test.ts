/*
 * Checks the address registry against the engine without a screen. The first test creates and lays
 * out the components of each package, so a missing class or a broken layout fails it. The second
 * replaces one class and looks for the replacement in all three ways a component comes into being:
 * by its own createInstance, as a part of a parent, and as a row of a list.
 */
import { expect, it } from 'vitest';
import { List } from '#engine/controls/list';
import { Headless } from '#engine/headless';
import { fui_leve_3, fui_level_item } from '../../pages/components/main-scene';
import { Binders, type PackageName } from './binders';
import { packages } from './urls';

const newEngine = () =>
  new Headless({ design: { width: 720, height: 1280, fit: 'width' }, log: { note() {}, error() {} } });

// The number is the size of the registry, which has one entry per address.
it.each<[PackageName, number]>([
  ['game', 269],
  ['garden', 66],
  ['loading', 1],
])('%s has %i components, and each can be created', (name, count) => {
  const engine = newEngine();
  const binders = new Binders(engine);
  binders.bindAll(name);
  expect(binders.count).toBe(count);
  const { id, items } = packages[name];
  for (const item of Object.values(items)) binders.create(`ui://${id}${item}`).fit(720, 1280);
});

// Substitutes are kept per module, not per Binders, so the last bindAll both proves that the
// class's own registration returns and leaves none behind for other tests.
it('builds a class that was registered for another also inside parents and lists', () => {
  const engine = newEngine();
  const binders = new Binders(engine);
  binders.bindAll('game');
  // Both members are attached by bindAll at run time and are unknown to the types, hence the cast.
  const { URL, createInstance } = fui_level_item as unknown as { URL: string; createInstance(): object };
  class Wave extends fui_level_item {}
  binders.register(URL, Wave);
  const list = new List(engine, 50);
  list.fit(50, 50);
  list.show(fui_level_item, 1, () => {});
  const made = [createInstance(), new fui_leve_3(engine).level_item_0, list.rowAt(0)!.root];
  expect(made.map((each) => each instanceof Wave)).toEqual([true, true, true]);
  binders.bindAll('game');
  expect(new fui_leve_3(engine).level_item_0).not.toBeInstanceOf(Wave);
});
