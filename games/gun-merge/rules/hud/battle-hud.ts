import type { Skills } from '../hero/skills';
import type { Steering } from '../hero/steering';
import { Joystick } from './joystick';
import { Lessons, type PausableBattle } from './lessons';
import { SkillButton } from './skill-button';
import { WaveBar } from './wave-bar';

/** What the player sees and presses during a battle, without any picture: the battle page draws it. */
export class BattleHud {
  readonly joystick: Joystick;
  readonly skills: readonly SkillButton[];
  readonly waveBar = new WaveBar();
  readonly lessons: Lessons;

  constructor(game: PausableBattle, steering: Steering, skills: Skills) {
    this.lessons = new Lessons(game);
    this.joystick = new Joystick(game, steering, this.lessons);
    this.skills = ([1, 2, 3] as const).map((skill) => new SkillButton(game, skills, this.lessons, skill));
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
