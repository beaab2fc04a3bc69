/*
 * Goes through the finished tables and returns a sentence for each broken rule, instead of
 * stopping at the first. A general pass looks for empty values, then come rules for single sheets
 * and for the links between them. Several totals are fixed numbers, so a deliberate change to the
 * tables has to change them here too.
 */
import type { sheets } from './sheets';

type Sheets = typeof sheets;

/** Everything in the sheets that would break the game while it runs. Empty when all is well. */
export function complaints(all: Sheets): string[] {
  const found: string[] = [];
  const expect = (good: boolean, complaint: string): void => {
    if (!good) found.push(complaint);
  };

  // Catches keys that are there but hold undefined or NaN. A key that a row leaves out is not
  // seen.
  for (const [sheet, rows] of Object.entries(all)) {
    for (const row of rows) {
      for (const [column, value] of Object.entries(row)) {
        expect(value !== undefined && !Number.isNaN(value), `${sheet} ${JSON.stringify(row)}: no value in ${column}`);
      }
    }
  }

  const plants = all.PlantsConfig_Logic;
  const ids = new Set(plants.map(({ ID }) => ID));
  // 71 is the figure number of level 64, as figures run seven ahead of levels above 8.
  expect(ids.size === 64 && Math.max(...ids) <= 71, 'PlantsConfig: two plants share a figure');
  expect(new Set(plants.map(({ Name }) => Name)).size === 64, 'PlantsConfig: two plants share a name');
  for (const [index, plant] of plants.entries()) {
    // Each plant must have exactly one of the three effects.
    const effects = [plant.Crit, plant.SlowChance, plant.StunChance].filter((chance) => chance !== undefined);
    expect(plant.Level === index + 1, `PlantsConfig ${plant.Level}: not in its place`);
    expect(effects.length === 1, `PlantsConfig ${plant.Level}: ${effects.length} effects`);
    expect(plant.Coin > (plants[index - 1]?.Coin ?? 0), `PlantsConfig ${plant.Level}: cheaper than the one before`);
  }

  for (const row of all.ShopSort_Sheet1) {
    // Rows without a level are passed over.
    if (row.level === undefined) continue;
    const types = [1, 2, 3, 4, 5, 6, 7].map((below) => row[`MAX_${below}`]);
    const videos = types.filter((type) => type === 'AD').length;
    const buyable = types.findIndex((type) => type === 'M' || type === 'AD');
    expect(videos === (row.level < 8 ? 0 : 1), `ShopSort ${row.level}: ${videos} videos`);
    expect(row.level === 1 || buyable >= 0, `ShopSort ${row.level}: nothing can be bought`);
  }

  const waves = all.LevelConfig_Level;
  const known = new Set(all.ZombieConfig_Zombie.map(({ ID }) => ID));
  const strengths = new Set(all.ZombieBalance_Zombie.map(({ Level }) => Level));
  // 531 is 5 levels of 3 waves, 4 of 4 and 100 of 5, bosses included.
  expect(waves.length === 531 && known.size === 332, `LevelConfig: ${waves.length} waves, ${known.size} zombies`);
  for (const [index, { Level, Wave, Enemy1, Enemy2, HP1, HP2 = 1 }] of waves.entries()) {
    const before = waves[index - 1];
    // Within a level the wave goes up by one; otherwise a new level starts at wave 1. The first
    // row has none before it and must be level 1, wave 1.
    const isNext =
      before?.Level === Level ? Wave === before.Wave + 1 : Wave === 1 && Level === (before?.Level ?? 0) + 1;
    expect(isNext, `LevelConfig ${Level}-${Wave}: not in its place`);
    expect(known.has(Enemy1) && (!Enemy2 || known.has(Enemy2)), `LevelConfig ${Level}-${Wave}: an unknown zombie`);
    // A boss row has no `HP2`, so it counts as 1. Level 109 asks for strength 110 in its
    // companions.
    expect(strengths.has(HP1) && strengths.has(HP2), `LevelConfig ${Level}-${Wave}: an unknown strength`);
  }
  for (const { ID } of all.ZombieConfig_Zombie.filter(({ Weight }) => Weight)) {
    // A missing row counts as an empty group and is reported as well.
    const groups = all.TreasureDropConfig_Treasure.find((row) => row.ID === ID)?.StunGroup ?? [];
    expect(groups.length > 1, `TreasureDropConfig: nothing for ${ID}`);
  }

  // Added in whole cents, so that the comparison can be exact.
  const cents = all.moneyConfig_Sheet1.reduce((sum, { Moneynum = 0 }) => sum + Math.round(100 * Moneynum), 0);
  expect(cents === 6582, `moneyConfig: all packets together hold ${cents / 100} yuan`);
  const steps = all.TreeConfig_Sheet1.reduce((sum, { addProgressValue = 0 }) => sum + addProgressValue, 0);
  // Fractions rarely add up exactly, hence the small tolerance.
  expect(Math.abs(steps - 60) < 1e-6, `TreeConfig: the steps add ${steps}`);
  return found;
}
