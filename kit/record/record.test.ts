/*
 * Runs a saved record, and debts kept inside it, on a headless engine whose steps drive the
 * timers. `start` builds a new engine and record on each call; given an earlier storage, it plays
 * the next visit of the same player. A changed record reaches storage only while steps run, so the
 * tests call `run` before they look there.
 */
import { describe, expect, it } from 'vitest';
import { Headless } from '#engine/headless';
import { MemoryStorage } from '#engine/seams/storage';
import { Debts, type Shelf } from './debts';
import { field, newRecord, readRecord } from './fields';
import { dictionary, list, number, whole } from './readers';
import { SavedRecord } from './saved-record';
import { fromSums, toSums } from './sums';

/**
 * Each `fresh` builds its array or object anew, so a test that pushes to `plants` can't change
 * what the next record starts with.
 */
const fields = {
  gold: field({ read: number, fresh: () => 100 }),
  saves: field({ read: whole(), fresh: () => 0 }),
  plants: field<number[]>({ read: list(whole(1)), fresh: () => [1] }),
  custom: field<Record<string, number>>({ read: dictionary(number), fresh: () => ({}) }),
};

const start = (storage = new MemoryStorage()) => {
  const engine = new Headless({
    design: { width: 100, height: 100, fit: 'width' },
    storage,
    log: { note() {}, error() {} },
  });
  const record = new SavedRecord(engine, {
    key: 'save',
    fresh: () => newRecord(fields),
    read: (text) => readRecord(fields, text),
    // `write` compares texts before this runs and remembers the one made after it, so the higher
    // count isn't taken for a change next time.
    stamp: (data) => {
      data.saves += 1;
    },
  });
  const run = (steps: number): void => {
    for (let i = 0; i < steps; i++) engine.step();
  };
  return { record, storage, run, stored: () => JSON.parse(storage.get('save') ?? '{}') };
};

describe('a record', () => {
  it('mends the fields that make no sense and keeps the others, also those of a newer version', () => {
    // The gold is a string, so it falls back to 100. Of the plants, "x" is no number and 0 is
    // below the lowest allowed, 1, which leaves [3].
    const storage = new MemoryStorage({ save: '{"gold":"5","plants":[3,"x",0],"hats":2}' });
    expect(start(storage).record.data).toEqual({ gold: 100, saves: 0, plants: [3], custom: {}, hats: 2 });
  });

  it.each(['{"gold":5', 'null', '[1]'])('keeps %s under a second key and starts anew', (save) => {
    const { storage, record } = start(new MemoryStorage({ save }));
    expect([record.data.gold, storage.get('save.unreadable')]).toEqual([100, save]);
  });

  it('is written within a second of a change, at the end of a step that asks for it, and never for its count', () => {
    const { record, run, stored } = start();
    run(60);
    expect(stored()).toMatchObject({ gold: 100, saves: 1 });
    run(600);
    expect(stored().saves).toBe(1);
    record.data.gold = 7;
    run(60);
    expect(stored()).toMatchObject({ gold: 7, saves: 2 });
    record.data.gold = 8;
    record.save();
    // Changed after `save` but before the step, so the one delayed write takes it along with the
    // gold, and `saves` rises only to 3.
    record.data.plants.push(4);
    expect(stored().gold).toBe(7);
    run(1);
    expect(stored()).toMatchObject({ gold: 8, plants: [1, 4], saves: 3 });
  });
});

interface Owings {
  gold: number;
  plant: number;
}
const kinds = ['gold', 'plant'] as const;

describe('debts', () => {
  const open = (storage?: MemoryStorage) => {
    const { record, run } = start(storage);
    const shelf: Shelf<Owings> = {
      read: () => fromSums<Owings>(kinds, record.data.custom),
      // `toSums` gives every kind a number, so the old sum of a paid debt is overwritten with 0.
      write: (all) => Object.assign(record.data.custom, toSums<Owings>(kinds, all)),
      owned: () => JSON.stringify(record.data),
    };
    return { data: record.data, run, debts: new Debts<Owings>(shelf) };
  };
  const log = { note() {}, error() {} };

  it('are paid once, by the page or by the next start', () => {
    const storage = new MemoryStorage();
    const { debts, run } = open(storage);
    const arrived = debts.owe('gold', 5);
    // Beyond the safe integers: `whole` would turn such a sum down when it is read again, `number`
    // takes it.
    debts.owe('gold', 2 ** 53);
    debts.owe('gold', 3);
    expect([arrived(), arrived()]).toEqual([true, false]);
    run(60);
    // The first visit is paid and stores a sum of 0, which `fromSums` reads as nothing owed, so
    // the second must find the same gold.
    for (let visit = 0; visit < 2; visit++) {
      const next = open(storage);
      next.debts.payAll({ gold: (gold) => Object.assign(next.data, { gold: next.data.gold + gold }) }, log);
      next.run(60);
      expect([next.data.gold, next.data.custom.gold]).toEqual([100 + (2 ** 53 + 3), 0]);
    }
  });

  it('of a kind that is owed once take the place of each other', () => {
    const { debts, data } = open();
    debts.keep('plant', 3);
    debts.keep('plant', 4);
    expect([debts.get('plant'), data.custom]).toEqual([4, { gold: 0, plant: 4 }]);
    expect([debts.settle('plant'), debts.settle('plant'), debts.get('plant')]).toEqual([true, false, undefined]);
  });

  it('stay when their payment fails, unless it has given something', () => {
    const { debts, data } = open();
    debts.owe('gold', 5);
    debts.owe('plant', 3);
    const fail = (): never => {
      throw new Error('nobody hears of it');
    };
    const payments = {
      gold: fail,
      // It gives the plant before it throws. Were this debt kept, the second `payAll` would push
      // another 3.
      plant: (level: number) => {
        data.plants.push(level);
        fail();
      },
    };
    debts.payAll(payments, log);
    debts.payAll(payments, log);
    expect([data.plants, debts.all]).toEqual([[1, 3], [{ kind: 'gold', what: 5 }]]);
  });
});
