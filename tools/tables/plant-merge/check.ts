/*
 * Checks that the tables fit together, mostly that every id a row refers to exists. It first
 * collects the ids of each table that others point to, then goes through plants, bullets, monster
 * strengths, waves and the bestiary. Nothing is thrown for a broken rule: each one adds a sentence
 * to a shared list, so one run reports many.
 */
import { groups, numbers } from '../../../games/plant-merge/tables/numbers';
import type { Tables } from '../../../games/plant-merge/tables/rows';

/** Everything in the tables that would break the game while it runs. Empty when all is well. */
export function complaints(tables: Tables): string[] {
  const found: string[] = [];
  const expect = (good: boolean, complaint: string): void => {
    if (!good) found.push(complaint);
  };
  // A set drops repeated ids, so 1, 2, 2 leaves two ids for three rows and is reported.
  const idsOf = (rows: readonly { id: number }[], table: string): Set<number> => {
    const ids = new Set(rows.map((row) => row.id));
    expect(ids.size === rows.length, `${table}: an id comes twice`);
    return ids;
  };

  const bullets = idsOf(tables.Bullet, 'Bullet');
  const monsters = idsOf(tables.Monster, 'Monster');
  const plants = idsOf(tables.Plant, 'Plant');
  const waves = idsOf(tables.Guanka, 'Guanka');
  const strengths = idsOf(tables.ShuZhi, 'ShuZhi');
  const mutations = idsOf(tables.Bianyi, 'Bianyi');

  for (const [table, rows] of Object.entries(tables)) {
    for (const row of rows) {
      for (const [column, value] of Object.entries(row)) {
        // Zero and empty text count as values; undefined and NaN don't.
        expect(value !== undefined && !Number.isNaN(value), `${table} ${JSON.stringify(row)}: no value in ${column}`);
      }
    }
  }

  for (const plant of tables.Plant) {
    const name = `Plant ${plant.id}`;
    // The second number names a bullet only if the first is not negative. With nothing given, -1
    // means no special shot.
    const [after = -1, special = 0] = numbers(plant.others);
    expect(bullets.has(plant.shellid), `${name}: no bullet ${plant.shellid}`);
    expect(after < 0 || bullets.has(special), `${name}: no bullet ${special}`);
    expect(plants.has(plant.unlock), `${name}: unlocks ${plant.unlock}`);
    // Here 0 means that nothing is unlocked, while the unlock above must always name a plant.
    expect(plant.diamunlock === 0 || plants.has(plant.diamunlock), `${name}: unlocks ${plant.diamunlock}`);
    for (const [, id] of groups(plant.lucky)) expect(plants.has(id!), `${name}: no lucky plant ${id}`);
    for (const [, id] of groups(plant.bianyi)) expect(mutations.has(id!), `${name}: no mutation ${id}`);
  }

  for (const bullet of tables.Bullet) {
    // towRay and split hold a bullet's id as their third number. Shorter lists name none, which
    // counts as 0.
    const named = [bullet.circular, numbers(bullet.towRay)[2] ?? 0, numbers(bullet.split)[2] ?? 0];
    for (const id of named) expect(id === 0 || bullets.has(id), `Bullet ${bullet.id}: no bullet ${id}`);
  }

  for (const kind of tables.ShuZhi) {
    const name = `ShuZhi ${kind.id}`;
    expect(monsters.has(kind.monsterid), `${name}: no monster ${kind.monsterid}`);
    expect(kind.type >= 1 && kind.type <= 9, `${name}: nobody behaves like type ${kind.type}`);
    expect(kind.fission === 0 || strengths.has(kind.fissionID), `${name}: splits into nothing`);
  }

  // Waves name rows of strength, not monsters, so the bestiary check below needs this way back.
  const monsterOf = new Map(tables.ShuZhi.map((kind) => [kind.id, kind.monsterid]));
  for (const wave of tables.Guanka) {
    const name = `Guanka ${wave.id}`;
    const ids = numbers(wave.monsterId);
    const counts = numbers(wave.monstrCount);
    const sum = counts.reduce((all, count) => all + count, 0);
    expect(ids.length === counts.length, `${name}: ${ids.length} kinds, ${counts.length} counts`);
    expect(
      counts.every((count) => count > 0),
      `${name}: a kind of which none comes`,
    );
    expect(sum === wave.allCount, `${name}: ${sum} monsters, allCount ${wave.allCount}`);
    // Level 3, wave 2 must have the id 3 * 100 + 2 = 302.
    expect(wave.id === wave.guanka * 100 + wave.turn, `${name}: is wave ${wave.turn} of level ${wave.guanka}`);
    // This holds for the last wave as well, so it too has to point to a wave that exists.
    expect(waves.has(wave.nextId), `${name}: nothing follows`);
    for (const id of ids) expect(strengths.has(id), `${name}: no monster kind ${id}`);
    // Every wave is compared with the first of its level; if that one is missing, the comparison
    // fails and is reported.
    const first = tables.Guanka.find((each) => each.id === wave.guanka * 100 + 1);
    expect(first?.hp === wave.hp, `${name}: hit points differ within the level`);
  }

  for (const entry of tables.Tujian) {
    const wave = tables.Guanka.find((each) => each.id === entry.unlockid);
    // Looks for the monster itself, whatever its strength, among the kinds in the wave that
    // unlocks its entry.
    const comes = numbers(wave?.monsterId ?? '0').some((id) => monsterOf.get(id) === entry.monsterid);
    expect(comes, `Tujian ${entry.id}: monster ${entry.monsterid} is not in wave ${entry.unlockid}`);
  }
  return found;
}
