import { together } from '#kit/dormant/together';
import type { EnemyRecord } from '../tables/records';
import type { Table } from '../tables/table';
import type { Tables } from '../tables/tables';

/** Enemies that only come out of others can be left out. */
export function enemiesOf(table: Table<EnemyRecord>, leaveOutChildren = false): EnemyRecord[] {
  const enemies = table.getAllConfig();
  if (!leaveOutChildren) return enemies;
  const children = new Set(enemies.map((enemy) => enemy.childId));
  return enemies.filter((enemy) => !children.has(enemy.id));
}

/** A table that also adds each of its figures to a list that doesn't hold it yet. */
const withFigures = (table: Table<{ res: string }>, ...more: readonly object[]): object => {
  const appendSKNameToArr = (names: string[]): void => {
    for (const { res } of table.getAllConfig()) if (!names.includes(res)) names.push(res);
  };
  return together({ appendSKNameToArr }, ...more, table);
};

/** The tables that have figures. */
export const figureTables = ({ enemy, character, pet }: Tables): Readonly<Record<string, object>> => ({
  EnemyConfig: withFigures(enemy, { getAllConfig: (leaveOut?: boolean) => enemiesOf(enemy, leaveOut) }),
  CharacterConfig: withFigures(character),
  PetConfig: withFigures(pet),
});
