/*
 * Holds the enemies and can list them without those that another enemy releases on its death.
 */
import { type EnemyRecord, enemyLayout } from './records';
import { appendNames, Table } from './table';

export class EnemyConfig extends Table<EnemyRecord> {
  constructor(text: string) {
    super(text, enemyLayout);
  }

  /** Enemies that only come out of others can be left out. */
  override getAllConfig(leaveOutChildren = false): EnemyRecord[] {
    const enemies = super.getAllConfig();
    if (!leaveOutChildren) return enemies;
    // Enemies without children put 0 in this set, which leaves out nobody as long as no enemy has
    // the id 0.
    const children = new Set(enemies.map((enemy) => enemy.childId));
    return enemies.filter((enemy) => !children.has(enemy.id));
  }

  appendSKNameToArr(names: string[]): void {
    appendNames(this.configMap.values(), names);
  }
}
