/*
 * Announces the boss with its own figure. The base class plays the entry; this one supplies the
 * parts and picks the figure.
 */
import { fui_winShowBoss } from '../components/rewards';
import { Announcement, type Around } from './announcement';

/** The boss of the level comes. */
export class WinShowBoss extends Announcement<typeof fui_winShowBoss> {
  protected readonly stage = {
    band: this.parts.showBossComp,
    word: this.parts.showBossComp.n17,
    runner: this.parts.ani_parent,
  };

  constructor(around: Around) {
    super(around, fui_winShowBoss);
  }

  protected get skin(): string {
    const { enemies } = this.game;
    // The last emitter's enemy comes first, then the first enemy already in the list, then id 0.
    // An id without a config ends as 'sleeper'.
    const boss = enemies.GroupEmitterList.at(-1)?.EnemyID ?? enemies.EnemyList[0]?.Config.ID ?? 0;
    return enemies.GetEmemyConfigByID(boss)?.Skin ?? 'sleeper';
  }
}
