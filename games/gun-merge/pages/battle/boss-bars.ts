import type { Enemy } from '../../rules/enemies/enemy';
import type { GamingScreen } from '../gaming-layout';

/** Never more of them live at once. */
const bars = ['Boss1', 'Boss2'] as const;

/** How much life the bosses have left, at the upper edge: over their heads the damage numbers hide it. */
export class BossBars {
  constructor(private readonly page: GamingScreen) {}

  show(enemies: readonly Enemy[]): void {
    const { parts } = this.page;
    const bosses = enemies.filter(({ hasLargeBar, hp }) => hasLargeBar && hp > 0);
    for (const [i, bar] of bars.entries()) {
      const boss = bosses[i];
      parts[bar].visible = boss !== undefined;
      if (!boss) continue;
      parts[`${bar}/Name`].text = boss.config.name;
      parts[`${bar}/Life`].value = boss.hp / boss.hpMax;
    }
  }
}
