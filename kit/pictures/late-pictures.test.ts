/*
 * Holds back each file's answer until the test gives it, so the order of requests can be checked
 * between answers.
 */
import { expect, it } from 'vitest';
import { Headless } from '#engine/headless';
import { EmptySource } from '#engine/headless/empty-source';
import { LatePictures } from './late-pictures';

it('brings what a screen needs ahead of all others, and asks again for what got lost', async () => {
  const asked: string[] = [];
  const lost = new Set(['second']);
  const answers: (() => void)[] = [];
  const source = new EmptySource();
  source.bytes = async (path) => {
    asked.push(path);
    await new Promise<void>((answer) => answers.push(answer));
    // Deleting the path makes only its first request fail.
    if (lost.delete(path)) throw new Error('lost');
    return new Uint8Array();
  };
  const engine = new Headless({
    design: { width: 100, height: 100, fit: 'whole' },
    source,
    log: { note() {}, error() {} },
  });
  const late = new LatePictures(engine);
  // A timeout runs after all pending promise callbacks, so the loader has gone as far as it can.
  const settle = () => new Promise((done) => setTimeout(done));
  const answer = async () => {
    for (const each of answers.splice(0)) each();
    await settle();
  };

  const all = late.load(['first', 'second', 'third']);
  await settle();
  const needed = late.need(['third', 'fourth']);
  // The urgent two are asked for while the first is still unanswered; the second has to wait for
  // them.
  expect(asked).toEqual(['first', 'third', 'fourth']);
  await answer();
  await needed;
  expect(asked.slice(3)).toEqual(['second']);
  await answer();
  expect(engine.files.isLoaded('second')).toBe(false);
  // 200 steps outlast the first pause of 3000 ms, which takes 180.
  for (let i = 0; i < 200; i++) engine.step();
  await settle();
  await answer();
  await all;
  expect(asked.slice(3)).toEqual(['second', 'second']);
});
