/*
 * Draws one zombie of the rules with shadow, life bar and effects. update() copies the enemy's
 * state and starts or ends the lasting effects to match it, while strike() adds a short effect for
 * a single blow. Flip books come from the shared AnimMgr and go back to it, so destroy() returns
 * them before the rest is destroyed.
 */
import { Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { Figure } from '#engine/figures/figure';
import { FlipBook } from '#engine/figures/flip-book';
import { LifeBar } from '#kit/field/life-bar';
import { type Blow, EBuffType, type Enemy } from '../rules/enemy';
import { ZOMBIE_FIGURE, ZOMBIE_SCALE } from '../rules/measures';
import { defs } from '../shell/game-def';
import type { AnimMgr, AnimPlace } from './anim-mgr';
import type { FlipBookName } from './flip-books';
import { groundShadow } from './ground-shadow';

/** Slowed zombies are blue with cold. */
const COLD = '#8fc4ff';
const LIFE_SIZE = [80, 8] as const;
const LIFE = { ordinary: '#12a85c', boss: '#ff5a5a', treasure: '#ffc42e' } as const;

/** So far apart, by turns, blows on the same zombie are seen. */
const SPREAD = 16;
const BLOW = 0.72;
const GOLDEN = 2.4;

/** From foot to foot, and a little more. */
const STANCE = 84;

/** A zombie with the bar of its life, and all effects on it. */
export class ZombieNode extends Container {
  private readonly figure: Figure;
  private readonly life: LifeBar;
  /**
   * The book that is running for each lasting effect. An entry here means that the effect is on
   * show.
   */
  private readonly lasting = new Map<EBuffType, FlipBook>();
  private readonly body: number;
  private readonly sign: Sprite | undefined;
  private blows = 0;

  constructor(
    engine: Engine,
    private readonly anims: AnimMgr,
    private readonly enemy: Enemy,
  ) {
    super({ label: 'zombie' });
    const { Config, entityName, isBoss } = enemy;
    const isTreasure = entityName === defs.Enemy_Treasure;
    this.figure = engine.animations.figure(Config.Skin);
    this.figure.scale.set(ZOMBIE_FIGURE * ZOMBIE_SCALE * Config.Scale);
    this.figure.play('move');
    // No two walk in step.
    this.figure.step(enemy.x + 37 * (enemy.TotalHp % 29));
    this.body = enemy.height * ZOMBIE_SCALE;
    this.life = new LifeBar({
      back: engine.files.picture('life/back'),
      fill: engine.files.picture('life/fill'),
      size: LIFE_SIZE,
      colour: isTreasure ? LIFE.treasure : isBoss ? LIFE.boss : LIFE.ordinary,
    });
    this.life.y = -this.body - 12;
    this.life.scale.set(isBoss || isTreasure ? 1.15 : 0.8);
    // Added before the others, the rays lie behind shadow and figure.
    if (isTreasure) this.addChild(this.shine(engine));
    this.addChild(groundShadow(STANCE * Config.Scale), this.figure, this.life);
    // As a child of the bone, the placard moves with it and is also mirrored along with the
    // figure.
    if (isBoss) this.sign = this.figure.bone('foreF').addChild(this.placard(engine));
    engine.between.add(this);
  }

  update(): void {
    const { enemy, figure, life } = this;
    this.position.set(enemy.x, enemy.y);
    this.zIndex = enemy.zOrder;
    // The size is kept and only the sign is replaced, so repeated updates don't flip the figure
    // back and forth.
    figure.scale.x = Math.abs(figure.scale.x) * enemy.Orientation;
    figure.head.rate = enemy.head.rate;
    // It can be read from both sides.
    if (this.sign) this.sign.scale.x = Math.abs(this.sign.scale.x) * enemy.Orientation;
    figure.tint = enemy.has(EBuffType.Slow) ? COLD : '#ffffff';
    life.follow(enemy.CurHp / enemy.TotalHp);
    this.last(EBuffType.Frozen, 'ice', { y: -40, scale: 0.62 * enemy.Config.Scale });
    this.last(EBuffType.Stun, 'circ', { y: -this.body + 4, scale: 0.7 });
  }

  strike(blow: Blow): void {
    // 2.4 radians are close to the golden angle, so successive blows spread around the body
    // without soon meeting again. The first lies at x = 16 and the second at about x = -12, 11
    // below the middle.
    const turn = GOLDEN * this.blows++;
    const place = { x: SPREAD * Math.cos(turn), y: -this.body / 2 + SPREAD * Math.sin(turn), scale: BLOW };
    this.anims.play(blow, this, place);
    if (blow !== 'hit') this.figure.flash();
  }

  /** The last effect is over: its pictures go, and so do the blows. */
  calm(): void {
    // Books of single blows aren't in the map, so the children themselves are searched. The list
    // is copied first, because giving a book back may take it out of the children during the loop.
    for (const child of [...this.children]) if (child instanceof FlipBook) this.anims.backAnim(child);
    // Without this, last() would take the returned books for running ones and give them back
    // again.
    this.lasting.clear();
  }

  override destroy(): void {
    this.calm();
    super.destroy({ children: true });
  }

  /** Seen for as long as it works. */
  private last(type: EBuffType, name: FlipBookName, place: AnimPlace): void {
    const book = this.lasting.get(type);
    // Nothing to do while rules and picture agree: the effect works and has its book, or neither
    // is there.
    if (this.enemy.has(type) === Boolean(book)) return;
    if (book) {
      this.anims.backAnim(book);
      this.lasting.delete(type);
    } else this.lasting.set(type, this.anims.play(name, this, { ...place, loop: true }));
  }

  /** Seen on the light ground, too. */
  private shine(engine: Engine): Sprite {
    const rays = new Sprite({
      texture: engine.files.picture('thief/shine'),
      anchor: 0.5,
      scale: 1.45,
      y: -this.body / 2,
    });
    // A full turn ends looking as it began, so the loop has no visible jump.
    engine.tweens.line(rays, [{ to: { rotation: Math.PI * 2 }, ms: 9000 }], { loop: true });
    return rays;
  }

  private placard(engine: Engine): Sprite {
    const sprite = new Sprite({ texture: engine.files.picture('boss/placard'), scale: 1, x: 0, y: 34, angle: -112 });
    sprite.anchor.copyFrom(sprite.texture.defaultAnchor ?? { x: 0.5, y: 1 });
    return sprite;
  }
}
