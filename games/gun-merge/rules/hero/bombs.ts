import type { Battle } from '../battle';

export interface SkillBomb {
  readonly x: number;
  readonly fromY: number;
  readonly toY: number;
  /** Where it is by the rules. It is drawn above that: things that fall grow faster. */
  y: number;
  /** Seconds of the fall, and those that have passed. */
  readonly duration: number;
  t: number;
}

const FALL_SPEED = 300;

/** Bombs that fall from the sky onto the whole screen. */
export class Bombs {
  skill3BombList: SkillBomb[] = [];
  /** Explosions get quieter towards the end of a strike. */
  private volume = 1;

  constructor(private readonly game: Battle) {}

  /** One into each quarter of the screen. `left` is the share of the strike that is still to come. */
  drop(left: number): void {
    const { random, stage } = this.game.engine;
    this.volume = 0.3 + 0.6 * left;
    for (const column of [0, 1]) {
      for (const row of [0, 1]) {
        this.release(((column + random()) / 2) * stage.width, ((row + random()) / 2) * stage.height);
      }
    }
  }

  update(dt: number): void {
    this.skill3BombList = this.skill3BombList.filter((falling) => this.fall(falling, dt));
  }

  private release(stageX: number, stageY: number): void {
    const { engine, ground } = this.game;
    const { x, y: toY } = ground.fromStage(stageX, stageY);
    const height = 250 + 50 * engine.random();
    const fromY = toY - height;
    this.skill3BombList.push({ x, fromY, toY, y: fromY, duration: height / FALL_SPEED, t: 0 });
  }

  /** Returns whether it is still in the air. */
  private fall(falling: SkillBomb, dt: number): boolean {
    const { x, fromY, toY, duration } = falling;
    falling.t += dt;
    if (falling.t > duration) {
      this.explode(x, falling.y, toY);
      return false;
    }
    falling.y = fromY + (toY - fromY) * (falling.t / duration);
    return true;
  }

  private explode(x: number, y: number, groundY: number): void {
    const { effects, player, enemies, tables } = this.game;
    effects.play('d02_baozha', x, groundY, { scale: 1.5, ms: 500 });
    player.playSoundSetVolum('boom1', this.volume);
    effects.shake('quake');
    enemies.onRangeDamage_skill3(x, y, tables.skill.getSkill3Damage(), tables.skill.getSkill3DamageRange());
  }
}
