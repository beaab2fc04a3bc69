import { UNTIL_CLEARED } from '../../shell/page-calls';
import type { Battle } from '../battle';

/** Steps of the tutorial that belong to the battle. */
const TOUCH = 2;
const WALK = 3;
const SKILL = 4;
const DONE = 5;

const WALK_MS = 6000;

/** A battle that can wait for the player. */
export interface PausableBattle extends Battle {
  stopUpdate: boolean;
  pauseBattle(isPaused: boolean): void;
}

/** A new player's first battle: first walking, then a skill. No hit counts meanwhile. */
export class Lessons {
  constructor(private readonly game: PausableBattle) {}

  /** The fight has waited for a touch of the joystick. */
  onFirstTouch(): void {
    const { game } = this;
    if (game.player.newbieGuideStep !== TOUCH) return;
    game.player.newbieGuideStep = WALK;
    game.stopUpdate = false;
    this.protect(true);
    game.screens.guide.clearGuideMask();
    game.engine.timers.after(this, WALK_MS, () => {
      game.pauseBattle(true);
      game.screens.block.showBlock(UNTIL_CLEARED);
      game.engine.timers.after(this, 500, () => {
        game.player.newbieGuideStep = SKILL;
        game.screens.guide.showSkillLesson();
      });
    });
  }

  onSkillUsed(): void {
    const { game } = this;
    if (game.player.newbieGuideStep !== SKILL) return;
    game.player.newbieGuideStep = DONE;
    game.pauseBattle(false);
    game.screens.guide.clearGuideMask();
    this.protect(false);
  }

  stop(): void {
    this.game.engine.timers.clear(this);
  }

  private protect(isOn: boolean): void {
    this.game.enemies.ENEMY_NOT_BE_HURT = isOn;
    this.game.hero.HERO_NOT_BE_HURT = isOn;
  }
}
