/*
 * Draws the road to the next boss and the start button from the player's stage and mode. `open`
 * sets everything anew each time, and after a victory it also lets the newest check mark and,
 * before a boss battle, the boss icon spring up. A tap on the road tells how many stages are still
 * to go.
 */
import { onTouch } from '#engine/touch/touch';
import { type Home, marks } from './main-layout';
import { newEnemyOf } from './new-enemy';

const BOSS_SIZE = 1.25;

/** Three stages lead to a boss: how far the player is, and which enemy is new in the next battle. */
export class StageRoad {
  constructor(private readonly page: Home) {
    onTouch(page.parts.ImgModeBg, { tap: () => this.onClickBonusIcon() });
  }

  /** Stages behind the player on the way to the next boss. */
  private get done(): number {
    // Stages count from 1. With three marks, stage 5 gives (5 - 1) % 3 = 1, and stage 7 starts a
    // new road with 0.
    return (this.page.game.playerData.stageId - 1) % marks.length;
  }

  open(justWon: boolean): void {
    const { parts, game } = this.page;
    const { stageId, stageMode } = game.playerData;
    const boss = stageMode === 1;
    // The remainder never reaches the full number of marks, so a boss battle sets it here.
    const done = boss ? marks.length : this.done;
    parts['ImgStartGame/LabelTip'].visible = boss;
    for (const word of ['ImgDi', 'fcStage', 'ImgGuan'] as const) parts[`ImgStartGame/${word}`].visible = !boss;
    parts['ImgStartGame/fcStage'].text = String(stageId);
    for (const [index, mark] of marks.entries()) {
      parts[`ImgModeBg/${mark}/ImgStatus`].visible = index < done;
      parts[`ImgModeBg/${mark}/ImgCheck`].visible = index < done;
      // The mark of the stage to be played next is bright, too, though it has no check yet.
      parts[`ImgModeBg/${mark}`].alpha = index <= done ? 1 : 0.7;
    }
    // The last check is the one just earned. With 0 done there is none to pop.
    if (justWon && done > 0) this.popCheck(done - 1);
    this.growBoss(boss, justWon);
    this.showNewEnemy();
  }

  private popCheck(index: number): void {
    const { scale } = this.page.parts[`ImgModeBg/${marks[index]!}/ImgCheck`];
    scale.set(0);
    this.page.engine.tweens.to(scale, { x: 1, y: 1 }, 1000, { ease: 'bounceOut' });
  }

  private growBoss(boss: boolean, justWon: boolean): void {
    const { scale } = this.page.parts['ImgModeBg/ImgBonus'];
    // After a victory the icon starts at its normal size and grows half a second later, when the
    // check mark is already springing. Otherwise it has its final size at once.
    scale.set(boss && !justWon ? BOSS_SIZE : 1);
    if (!boss || !justWon) return;
    this.page.engine.tweens.to(scale, { x: BOSS_SIZE, y: BOSS_SIZE }, 1000, { delay: 500, ease: 'bounceOut' });
  }

  private showNewEnemy(): void {
    const { parts, engine, game } = this.page;
    const { stageId, stageMode } = game.playerData;
    const enemy = game.tables.enemy.getConfig(newEnemyOf(stageId, stageMode));
    const badge = parts['ImgStartGame/ImgNewZombie'];
    const slot = parts['ImgStartGame/ImgNewZombie/Enemy'];
    badge.visible = enemy !== null;
    // The badge may still be breathing from the last time, and the old figure must go even when no
    // new enemy follows.
    engine.tweens.clear(badge.scale);
    slot.figure = null;
    if (!enemy) return;
    slot.figure = engine.animations.figure(enemy.res).play(enemy.isEquip === 1 ? 'walk_e' : 'walk', { loop: true });
    badge.scale.set(0.95);
    engine.tweens.breathe(badge, [1.05, 0.95], 500);
  }

  private onClickBonusIcon(): void {
    const { playerData, tip } = this.page.game;
    // In stage 5, with three marks, 3 - 1 = 2 stages are left.
    const toGo = marks.length - this.done;
    tip.showTipAndClearOtherTips(playerData.stageMode === 1 ? 'BOSS关已开启' : `再通过${toGo}关即可到达BOSS关`);
  }
}
