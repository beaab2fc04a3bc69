import { DIAMOND_FROM } from '../../platform/ad-positions';
import type { ProgressRecord } from '../../tables/owner';
import type { AchievementRecord } from '../../tables/records';
import type { Around } from '../page-base';
import { type Goal, GoalPage } from './goal-page';

/** Goals for a whole life: each row shows the present stage of its chain. */
export class PageAchi extends GoalPage {
  constructor(game: Around) {
    super(game, { title: '成就', guest: 'jogger', rows: 5 });
  }

  protected goals(): readonly Goal[] {
    return this.game.tables.achievement.getAllConfigPrevNull().map((first) => this.presentOf(first));
  }

  protected progress(id: number): ProgressRecord | null {
    return this.game.playerData.getAchi(id);
  }

  protected claim({ award }: Goal): void {
    const { playerData } = this.game;
    playerData.saveAchi();
    playerData.addDiamondNum(award, DIAMOND_FROM.achievement);
  }

  /** The first stage of a chain that hasn't been paid; the last one stays when all have. */
  private presentOf(first: AchievementRecord): Goal {
    const { playerData, tables } = this.game;
    let stage = first;
    while (playerData.getAchi(stage.id)?.got) {
      const next = tables.achievement.getConfig(stage.nextId);
      if (!next) break;
      stage = next;
    }
    return { ...stage, inCoins: false };
  }
}
