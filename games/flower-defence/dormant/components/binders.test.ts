import { expect, it } from 'vitest';
import { Headless } from '#engine/headless';
import { Binders, type PackageName } from './binders';
import { packages } from './urls';

it.each<[PackageName, number]>([
  ['game', 269],
  ['garden', 66],
  ['loading', 1],
])('%s has %i components, and each can be created', (name, count) => {
  const engine = new Headless({ design: { width: 720, height: 1280, fit: 'width' }, log: { note() {}, error() {} } });
  const binders = new Binders(engine);
  binders.bindAll(name);
  expect(binders.count).toBe(count);
  const { id, items } = packages[name];
  for (const item of Object.values(items)) binders.create(`ui://${id}${item}`).fit(720, 1280);
});
