import type { EnemyRecord } from './records';
import { appendNames, Table } from './table';
import type { Layout } from './table-text';

export const enemyLayout: Layout<EnemyRecord> = {
  blank: {
    id: 0,
    name: '',
    type: 0,
    res: '',
    isEquip: 0,
    scale: 0,
    speed: 0,
    hp: 0,
    damage: 0,
    closeToSqr: 0,
    closeOffsetX: 0,
    closeOffsetY: 0,
    attackFreq: 0,
    colliderW: 0,
    colliderH: 0,
    childId: 0,
    childNum: 0,
    bltType: 0,
    bltSpeed: 0,
    bltRes: '',
    bltDeadResName: '',
    bltDamageSizeSqr: 0,
    desc: '',
    descHp: 0,
    descSpeed: 0,
  },
  special: { closeToSqr: 'squared', closeOffsetX: 'pair', bltDamageSizeSqr: 'squared' },
};

export class EnemyConfig extends Table<EnemyRecord> {
  constructor(text: string) {
    super(text, enemyLayout, (enemy) => enemy.id);
  }

  /** Enemies that only come out of others can be left out. */
  override getAllConfig(leaveOutChildren = false): EnemyRecord[] {
    const enemies = super.getAllConfig();
    if (!leaveOutChildren) return enemies;
    const children = new Set(enemies.map((enemy) => enemy.childId));
    return enemies.filter((enemy) => !children.has(enemy.id));
  }

  appendSKNameToArr(names: string[]): void {
    appendNames(this.configMap.values(), names);
  }
}
