import { Signal } from '#engine/signal';
import { CLOSE } from '#engine/time/step';
import type { CharacterRecord } from '../../tables/records';
import type { Battlefield } from '../battlefield';
import { Body } from '../body';

/** Battle seconds after a hit in which no other one counts. */
const HURT_PAUSE = 2;
const REVIVE_PROTECTION = 3;

/** The figures' animations by number. */
export const STAND = 0;
export const WALK = 1;

/** The hero: who he is, his hearts, and what hits do to him. */
export class Hero {
  /** His feet are at its place. */
  readonly role = new Body(0, 0, 0.7);
  characterConfig: CharacterRecord | null = null;
  hp = 4;
  hpMax = 4;
  invincibleTime = 0;
  /** Set during the first lessons. */
  HERO_NOT_BE_HURT = false;
  /** The pace of his animations; 0 while the fight is paused. */
  playbackRate = 1;
  readonly won = new Signal<[]>();
  private hurtPause = 0;

  constructor(private readonly game: Battlefield) {}

  /** Another character takes over, with full hearts. */
  setRole(id: number): void {
    const record = this.game.tables.character.getConfig(id);
    if (!record || this.characterConfig?.id === id) return;
    this.characterConfig = record;
    this.hpMax = record.hp;
    this.hp = record.hp;
  }

  /** He lies on the ground. */
  get isDown(): boolean {
    return this.game.gameStatus === 1 && this.hp <= 0;
  }

  update(dt: number): void {
    this.invincibleTime -= dt;
    this.hurtPause -= dt;
  }

  /** Takes a hit that costs this many hearts. Protection, a dodge or an earlier hit may void it. */
  onBeAttack(damage: number): void {
    const { game, role } = this;
    if (game.gameStatus === 0 || game.isFinish || this.hp <= 0) return;
    if (this.invincibleTime > 0 || this.HERO_NOT_BE_HURT) return;
    // The first lessons can't be lost.
    if (game.player.newbieGuideStep > 0 && game.player.stageId <= 2 && this.hp - damage <= 0) return;
    if (this.hurtPause > CLOSE) return;
    const { miss } = this.characterConfig!;
    if (miss > 0 && game.engine.random() <= miss) {
      game.effects.pop('battle/dodge', role.x, role.y - 50);
      return;
    }
    this.hurtPause = HURT_PAUSE;
    this.hp = Math.max(0, this.hp - damage);
    game.player.playSound('man_hurt');
    if (this.hp === 0) game.outcome.onFinish(false);
    game.effects.shake('jolt');
  }

  /** Back on his feet, with full hearts. */
  standUp(): void {
    this.hp = this.hpMax;
    this.invincibleTime = REVIVE_PROTECTION;
  }
}
