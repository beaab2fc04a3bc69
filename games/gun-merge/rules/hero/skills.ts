import type { Battle } from '../battle';
import { Bombs } from './bombs';

/** Seconds between two drops of four bombs. */
const DROP_EVERY = 0.25;

/** The three skills of the hero: rage, frost and bombs. Their buttons count the cooldowns. */
export class Skills {
  /** Seconds left of rage and of bombing. */
  skill1Time = 0;
  skill3Time = 0;
  private skill3Freq = 0;
  readonly bombs: Bombs;

  constructor(private readonly game: Battle) {
    this.bombs = new Bombs(game);
  }

  /** How much faster the hero fires. */
  get fireRate(): number {
    return this.skill1Time > 0 ? this.game.tables.skill.getSkill1FireRate() : 1;
  }

  countDown(dt: number): void {
    this.skill1Time -= dt;
    this.skill3Time -= dt;
  }

  playSkill1(): void {
    this.skill1Time = this.game.tables.skill.getSkill1Duration();
    this.game.effects.showRage(this.skill1Time);
  }

  playSkill2(): void {
    const { enemies, effects, tables } = this.game;
    enemies.iceAllEnemy(tables.skill.getSkill2Duration());
    effects.showFrost();
  }

  playSkill3(): void {
    this.skill3Time = this.game.tables.skill.getSkill3Duration();
  }

  skill3Update(dt: number): void {
    if (this.skill3Time > 0) {
      this.skill3Freq -= dt;
      if (this.skill3Freq < 0) {
        this.skill3Freq = DROP_EVERY;
        this.bombs.drop(this.skill3Time / this.game.tables.skill.getSkill3Duration());
      }
    }
    this.bombs.update(dt);
  }
}
