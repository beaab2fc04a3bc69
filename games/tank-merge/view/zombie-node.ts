import { Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { Figure } from '#engine/figures/figure';
import type { Clockwork } from '#engine/time/clockwork';
import { LifeBar } from '#kit/field/life-bar';
import type { GZombie } from '../rules/g-zombie';
import type { SD_Zombie } from '../tables/sd-rows';

/** Figures are drawn larger than they walk: a column is 90 wide. */
const SIZE = 0.53;
const FLASH_MS = 60;
/** Steps between two jerks: under steady fire a boss would be a white shape for seconds. */
const JERK_EVERY = 24;
const [STRONG, WEAK] = ['#7fe04a', '#ff5a4a'];
const JERK = 10;

/** From this row of their table on they are bosses, with figures of their own. */
const FIRST_BOSS = 16;
/** How a boss walks with so much of its strength left: one sees it before the bar tells it. */
const GAITS = [
  [0.66, 'walk'],
  [0.33, 'sore'],
  [0, 'worn'],
] as const;

export const isBoss = ({ id }: SD_Zombie): boolean => id >= FIRST_BOSS;

export const figureOf = (zombie: SD_Zombie): string => `${isBoss(zombie) ? 'Boss' : 'Zombie'}${zombie.skin}`;

/** So many steps a node waits for its zombie's next life. */
const FRESH = 600;

/** A zombie as it is seen. It stays with its zombie through its lives, as long as they follow one another. */
export class ZombieNode extends Container {
  private readonly figure: Figure;
  private readonly shadow: Sprite;
  private readonly life: LifeBar;
  private wasDead = true;
  private readonly isBoss: boolean;
  private gait = 'walk';
  private rested = 0;
  private jerkedAt = Number.NEGATIVE_INFINITY;

  constructor(
    private readonly engine: Engine,
    private readonly clock: Clockwork,
    private readonly zombie: GZombie,
  ) {
    super({ label: 'zombie', eventMode: 'none' });
    const { files, between } = engine;
    this.isBoss = isBoss(zombie.sd);
    this.figure = clock.animations.figure(figureOf(zombie.sd));
    this.figure.scale.set(SIZE);
    this.shadow = new Sprite({ texture: files.picture('field/shadow'), anchor: 0.5, y: -2 });
    this.life = new LifeBar({
      back: files.picture('field/life-back'),
      fill: files.picture('field/life'),
      colour: STRONG,
    });
    this.addChild(this.shadow, this.figure, this.life);
    this.zIndex = zombie.y;
    between.add(this);
  }

  get isFresh(): boolean {
    return this.rested < FRESH;
  }

  update(): void {
    const { zombie } = this;
    this.visible = zombie.used;
    if (!zombie.used) {
      this.wasDead = true;
      this.rested += 1;
      return;
    }
    this.rested = 0;
    this.position.set(zombie.x, zombie.y);
    this.scale.set(zombie.scale);
    if (this.wasDead && !zombie.isDead) this.arise();
    const share = zombie.hp / zombie.hpMax;
    this.life.visible = share < 1 && !zombie.isDead;
    this.life.follow(share);
    this.life.colour = share > 0.5 ? STRONG : WEAK;
    if (this.isBoss && !zombie.isDead) this.limp(share);
  }

  /** Jumps, and is white for a moment. */
  hurt(): void {
    const { clock, engine, figure } = this;
    if (engine.steps - this.jerkedAt < JERK_EVERY) return;
    this.jerkedAt = engine.steps;
    figure.flash(FLASH_MS);
    clock.tweens.clear(figure);
    figure.y = -JERK;
    clock.tweens.to<{ y: number }>(figure, { y: 0 }, 100);
  }

  die(): void {
    this.wasDead = true;
    this.shadow.visible = false;
    this.figure.play('dead', { loop: false });
  }

  private limp(share: number): void {
    const [, gait] = GAITS.find(([from]) => share > from) ?? GAITS[2];
    if (gait === this.gait) return;
    this.gait = gait;
    this.figure.play(gait);
  }

  private arise(): void {
    const { figure, zombie } = this;
    this.wasDead = false;
    // Behind all that have come before it.
    this.parent?.addChildAt(this, 0);
    this.shadow.visible = true;
    figure.y = 0;
    const length = figure.head.lengthOf('walk');
    figure.play('walk', { loop: true, again: true, from: (zombie.phase * 1000) % length });
  }
}
