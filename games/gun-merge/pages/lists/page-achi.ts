import type { GunMerge } from '../../gun-merge';
import { DIAMOND_FROM } from '../../platform/ad-positions';
import { PageBase } from '../../shell/page-base';
import type { AchievementRecord } from '../../tables/records';
import { type Goal, GoalList } from './goal-list';
import { listPage } from './list-page';

const achievements = listPage('成就', 'jogger', 132, 5);

/** Goals for a whole life: each row shows the present stage of its chain. */
export class PageAchi extends PageBase<typeof achievements> {
  override readonly entrance = 'page';
  private readonly goals: GoalList;

  constructor(game: GunMerge) {
    super(game, 'PageAchi', achievements);
    const { playerData, tables } = game;
    this.goals = new GoalList(this, {
      list: this.parts['ImgBg/ItemList'],
      goals: () => tables.achievement.getAllConfigPrevNull().map((first) => this.presentOf(first)),
      progress: (id) => playerData.getAchi(id),
      claim: ({ award }, progress) => {
        progress.got = true;
        playerData.saveAchi();
        playerData.addDiamondNum(award, DIAMOND_FROM.achievement);
      },
    });
    this.parts.ImgClose.onTap(() => this.hide());
  }

  override onEnable(): void {
    this.goals.open();
  }

  override onDisable(): void {
    this.game.screens.main.RefreshAllRedPoint();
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
