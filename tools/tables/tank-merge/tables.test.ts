/*
 * The JSON text that would go to disk is parsed and handed to SD_AllSeeds, and nearly every test
 * then looks at that one shared instance rather than at the generators. Exact figures are pinned
 * at the first levels, where a formula changes over, and at the last level. Ranks and dungeons are
 * also walked row by row for rules that hold across a whole table. The test of defaults builds a
 * small instance of its own, so changes to the generated figures don't touch it.
 */
import { describe, expect, it } from 'vitest';
import { SD_AllSeeds } from '../../../games/tank-merge/tables/sd-all-seeds';
import { tankMergeFiles } from './write';

/**
 * Runs as the module loads, so a missing path or broken JSON fails the whole file before a single
 * test starts.
 */
const seeds = new SD_AllSeeds(JSON.parse(tankMergeFiles().get('data/SD_AllSeeds.json')!));
/**
 * Object.values yields integer-like keys in ascending order, whatever order they were added in.
 * The rank test relies on this when it takes the next element for the next rank.
 */
const rows = <T>(table: Readonly<Record<string, T>>): T[] => Object.values(table);

describe('the figures of the tank game', () => {
  it('are complete', () => {
    const tables = [
      'tanks',
      'zombies',
      'playerRanks',
      'config',
      'privilegs',
      'buyStarLvs',
      'dungeons',
      'task',
    ] as const;
    expect(tables.map((name) => rows<unknown>(seeds[name]).length)).toEqual([50, 32, 40, 29, 2, 3, 50, 5]);
    expect(rows(seeds.achieve)).toHaveLength(48);
    expect([seeds.MaxTankLv, seeds.MaxRankLv, seeds.GameValue(6), seeds.GameValue(30)]).toEqual([50, 40, 5, 0]);
    expect(new Set(rows(seeds.tanks).map(({ name }) => name)).size).toBe(50);
  });

  it('let prices grow as far as they should', () => {
    // From level 3 on, each price is 3.1 times the last, rounded up to tens: 4650 * 3.1 = 14415
    // becomes 14420.
    expect([1, 2, 3, 4, 5, 6, 50].map((lv) => seeds.tanks[lv]!.price)).toEqual([
      100, 1500, 4650, 14420, 44710, 138610, 5.77721985838447e26,
    ]);
    expect([1, 2, 7, 8, 50].map((lv) => seeds.tanks[lv]!.rewardStars)).toEqual([0, 8, 8, 10, 94]);
    expect([18, 19, 50].map((lv) => seeds.tanks[lv]!.priceStars)).toEqual([30, 50, 670]);
  });

  it.each([
    [1, '青铜5', { 1: 9000, 2: 975, 15: 25 }, 22600],
    [3, '青铜3', { 1: 5770, 2: 2103, 3: 2103, 15: 24 }, 57500],
    [8, '白银3', { 1: 1910, 2: 2017, 3: 2017, 4: 2017, 5: 2017, 15: 22 }, 1506900],
    [15, '黄金1', { 1: 430, 4: 1909, 5: 1909, 6: 1909, 7: 1909, 8: 1909, 15: 25 }, 86740500],
    [40, '王者1', { 1: 50, 10: 1985, 11: 1985, 12: 1985, 13: 1985, 14: 1985, 15: 25 }, 9.18451108899122e16],
  ])('send the zombies of rank %i', (lv, name, enemyGroup, offlineMoney) => {
    expect(seeds.playerRanks[lv]).toMatchObject({ lv, name, enemyGroup, offlineMoney });
  });

  it('let ranks become harder without a leap', () => {
    const ranks = rows(seeds.playerRanks);
    for (const [index, rank] of ranks.entries()) {
      // Weights are shares of 10000, as in rank 1: 9000 + 975 + 25.
      expect(Object.values(rank.enemyGroup).reduce((sum, weight) => sum + weight)).toBe(10000);
      const next = ranks[index + 1];
      if (!next) continue;
      for (const column of ['enemyHpRate', 'rightPower', 'offlineMoney'] as const) {
        // A zero in the earlier rank would give Infinity or NaN, and either fails one of the two
        // bounds.
        const growth = next[column] / rank[column];
        expect(growth, `${column} after rank ${rank.lv}`).toBeGreaterThanOrEqual(1);
        expect(growth, `${column} after rank ${rank.lv}`).toBeLessThan(5);
      }
    }
  });

  it('keep bosses on the field, and never two in one place', () => {
    for (const { lvId, bossIds, bossSizes, bossX, bossY, rank } of rows(seeds.dungeons)) {
      // Joining column and row into a string lets the Set compare places by value; two bosses in
      // one place would leave it smaller than bossIds.
      expect(new Set(bossX.map((column, index) => `${column} ${bossY[index]}`)).size, `level ${lvId}`).toBe(
        bossIds.length,
      );
      for (const [index, id] of bossIds.entries()) {
        expect(seeds.zombies[id]?.exp, `boss ${id}`).toBe(0);
        if (bossSizes[index] === 3) expect([1, 2, 3, 4, 5, 6]).toContain(bossX[index]);
      }
      expect(rank).toBeLessThanOrEqual(lvId);
    }
    expect(seeds.dungeons[9]).toMatchObject({
      rank: 7,
      bossIds: [20, 19, 18, 18, 19, 20],
      bossY: [0, 0, 6, 6, 15, 15],
    });
    expect(seeds.dungeons[49]).toMatchObject({
      rank: 39,
      bossIds: [31, 31, 31, 31, 31, 31],
      bossX: [2, 5, 2, 5, 1, 6],
    });
  });

  it('take defaults for what a file lacks', () => {
    // MaxTankLv comes out as 60 from a single empty row, so it follows the key and not the number
    // of rows.
    const short = new SD_AllSeeds({ tanks: { 60: {} }, zombies: { 1: { hp: '7' } }, task: { 3: {} } });
    expect([short.MaxTankLv, short.MaxRankLv, short.GameValue(1)]).toEqual([60, 0, 0]);
    expect(short.zombies[1]).toMatchObject({ hp: 7, rewardType: 1, name: '' });
    expect(short.task[3]!.id).toBe(1);
  });
});
