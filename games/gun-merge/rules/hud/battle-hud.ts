import type { GameManager } from '../game-manager';
import { Joystick } from './joystick';
import { Lessons } from './lessons';
import { SkillButton } from './skill-button';
import { WaveBar } from './wave-bar';

/** What the player sees and presses during a battle, without any picture: the battle page draws it. */
export class BattleHud {
  readonly joystick: Joystick;
  readonly skills: readonly SkillButton[];
  readonly waveBar = new WaveBar();
  readonly lessons: Lessons;

  constructor(game: GameManager) {
    this.joystick = new Joystick(game);
    this.skills = [1, 2, 3].map((skill) => new SkillButton(game, skill));
    this.lessons = new Lessons(game);
  }

  /** Every battle begins with all skills ready. */
  reset(): void {
    for (const skill of this.skills) skill.reset();
    this.lessons.stop();
  }

  /** Takes the hero out of the player's hands, until the next touch. */
  offControl(): void {
    this.joystick.release();
  }
}
