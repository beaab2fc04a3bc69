/*
 * Puts a bomb at a random point around the hero and takes it through two phases: 1.5 seconds of
 * appearing, in which nothing sets it off, then up to 30 seconds of waiting for an enemy. The pet
 * steps it along with its other bullets and drops it as soon as step returns false.
 */
import { Body } from '../body';
import type { Pet } from './pet';
import type { PetBullet } from './pet-bullet';

/** Seconds until it is armed, and until it goes off by itself. */
const SHOWS_FOR = 1.5;
const LIFE = 30;

/** Appears near the hero and goes off when an enemy comes near. */
export class CalledBomb implements PetBullet {
  readonly s: Body;
  readonly res: string;
  private castTime = SHOWS_FOR;
  private time = 0;

  constructor(private readonly pet: Pet) {
    const { game, config } = pet;
    this.res = config.res;
    const { x, y } = game.ground.getRandomPointAroundRole(config.disToMaster);
    this.s = new Body(x, y, config.scale);
    this.s.play('show', { loop: false });
  }

  step(dt: number): boolean {
    this.castTime -= dt;
    if (this.castTime > 0) return true;
    this.s.play('idle');
    this.time += dt;
    const { game, config } = this.pet;
    if (this.time < LIFE && !game.enemies.checkRangeTrigger(this.s.x, this.s.y, config.triggerRange)) return true;
    this.explode();
    return false;
  }

  private explode(): void {
    // mayHurt is read when the bomb goes off, not when it was called: if the hero has fallen
    // meanwhile, only the flash and the sound remain.
    const { game, config, mayHurt } = this.pet;
    const { x, y } = this.s;
    game.effects.play('d02_baozha', x, y, { scale: 1.5, ms: 500 });
    game.player.playSound('boom1');
    if (mayHurt) game.enemies.onRangeDamage_pet(x, y, this.pet.GetPetDamage(), config.damageRange, config.slowTime);
  }
}
