/*
 * Draws one prize, shows it, and hands it out after a watched video. The prize id stays in
 * gameData.skillBoxId from the draw until pay clears it, so a box closed without the video holds
 * the same prize when it is opened again.
 */
import { addSkillCount } from '../../player/skills';
import { percentDraw } from '../../shell/chance';
import { SkillType } from '../../shell/constant';
import { Dialog } from './dialog';

/** The prize that is no skill. */
export const DIAMONDS = 9999;

/**
 * Shares in percent, 100 in all: 25 + 10 + 25 + 40.
 */
const prizes = [
  [25, SkillType.Ice],
  [10, SkillType.YunShi],
  [25, SkillType.AtkSpeedUp],
  [40, DIAMONDS],
] as const;

const USES = 2;
const DIAMOND_COUNT = 80;

/** What the flying box holds, for a video. It keeps its prize until the player takes it. */
export class FlySkillBoxAlertDialog extends Dialog {
  prize: number = DIAMONDS;

  override onOpened(): void {
    const { engine, gameData } = this.game;
    // A stored id wins; percentDraw runs only while there is none, and its result is stored at
    // once.
    this.prize = gameData.skillBoxId ??= percentDraw(engine.random, prizes) ?? DIAMONDS;
    this.offerVideo('flybox');
  }

  get awardName(): string {
    return this.game.confings.getSkillById(this.prize)?.name ?? '钻石';
  }

  get awardCount(): number {
    return this.prize === DIAMONDS ? DIAMOND_COUNT : USES;
  }

  onShare(): void {
    this.watch(() => {
      this.pay();
      this.close();
    });
  }

  private pay(): void {
    const { core, gameData, messages, scene } = this.game;
    if (this.prize === DIAMONDS) {
      gameData.addDiamond(DIAMOND_COUNT);
      core.tipMsg(`恭喜获得钻石${DIAMOND_COUNT}`);
    } else {
      addSkillCount(gameData, this.prize as SkillType, USES);
      messages.dispatch('update_skill_count');
      core.tipMsg(`${this.awardName}技能 +${USES}`);
    }
    gameData.skillBoxId = undefined;
    scene.hideSkillBox();
  }
}
