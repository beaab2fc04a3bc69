import { Container, Rectangle, Sprite } from 'pixi.js';
import { Digits } from '#engine/controls/digits';
import type { Engine } from '#engine/engine';
import type { Figure } from '#engine/figures/figure';
import type { Clockwork } from '#engine/time/clockwork';
import { carry } from '#kit/field/carry';
import type { GTank } from '../rules/g-tank';
import { JOINT, PLACE_SIZE } from '../tables/places';

/** One in the hand is larger, and floats above the finger that would hide it. */
const HELD_SIZE = 1.16;
const HELD_UP = 15;
const IN_FRONT = 1000;
/** So high above its foot a plant's barrel turns. */
export const STEM = 68;
/** On the bench barrels turn back to where they point by themselves. */
const SETTLE = 0.15;

/** The two figures of a plant, so many milliseconds into their rest: one stays upright, the other one is its barrel. */
export function plantFigures({ animations }: Pick<Clockwork, 'animations'>, level: number, from = 0): [Figure, Figure] {
  const figures: [Figure, Figure] = [animations.figure(`Tank${level}A`), animations.figure(`Tank${level}`)];
  for (const figure of figures) figure.play('idle', { from: from % figure.head.lengthOf('idle') });
  return figures;
}

/** What its badge tells: that no plant is better, or that it could be merged. */
export type Badge = 'usual' | 'best' | 'pair';

/** A plant as it is seen, and as it is taken. It stays with its plant for good. */
export class TankNode extends Container {
  private readonly body = new Container({ label: 'body' });
  private readonly figures: [Figure, Figure];
  private readonly shadow: Sprite;
  private readonly badge: Sprite;
  private told: Badge = 'usual';
  private starts = 0;
  private isHeld = false;

  constructor(
    private readonly engine: Engine,
    clock: Clockwork,
    private readonly tank: GTank,
  ) {
    super({ label: `tank${tank.lv}` });
    const { files, between } = engine;
    // Neighbours don't blink at the same moment.
    this.figures = plantFigures(clock, tank.lv, 5 * tank.x + 4 * tank.y);
    this.shadow = new Sprite({ texture: files.picture('field/shadow'), anchor: 0.5, y: 40, visible: false });
    const badge = new Container({ x: 40, y: 44 });
    // Two digits would hide the badge, and its colour tells something.
    const [size, scale] = tank.lv < 10 ? [24, 0.72] : [22, 0.8];
    const level = new Digits({ size, align: 'center' }, `${tank.lv}`);
    level.fit(0, 0);
    this.badge = new Sprite({ texture: files.picture('badge/usual'), anchor: 0.5, scale });
    badge.addChild(this.badge, level);
    this.body.addChild(...this.figures, badge);
    // It grows out of its dish.
    this.body.origin.y = STEM;
    this.body.eventMode = 'none';
    this.addChild(this.shadow, this.body);
    this.hitArea = new Rectangle(-JOINT.x, -JOINT.y, PLACE_SIZE, PLACE_SIZE);
    between.add(this);
    this.hearTouches();
  }

  update(isFiring: boolean, isHeld: boolean, told: Badge): void {
    const { tank, figures } = this;
    const [, barrel] = figures;
    this.visible = tank.used;
    if (!tank.used) return;
    this.position.set(tank.x + JOINT.x, tank.y + JOINT.y);
    barrel.angle = isFiring ? tank.atank.rotation : barrel.angle * (1 - SETTLE);
    const { atank } = tank;
    // Double speed begins and ends also during a movement. The bench knows none.
    for (const figure of figures) figure.head.rate = isFiring ? atank.timeScale : 1;
    if (atank.starts !== this.starts) {
      this.starts = atank.starts;
      const isAttack = atank.anim === 'atk1';
      for (const figure of figures) figure.play(isAttack ? 'attack' : 'idle', { again: isAttack });
    }
    if (isHeld !== this.isHeld) this.hold(isHeld);
    // It may be anywhere by now, also above a button.
    const isAway = isHeld || tank.lockTouch;
    this.eventMode = isAway ? 'none' : 'static';
    // At home its head stands before the row above, whoever came first.
    this.zIndex = isAway ? IN_FRONT : tank.y + tank.x / PLACE_SIZE;
    if (told === this.told) return;
    this.told = told;
    this.badge.texture = this.engine.files.picture(`badge/${told}`);
  }

  /** Springs up out of the earth. */
  pop(): void {
    const { body, engine, figures } = this;
    // It may still look to where it shot last, before it was merged or sold.
    figures[1].angle = 0;
    engine.tweens.clear(body.scale);
    body.scale.set(0.5);
    engine.tweens.to(body.scale, { x: 1, y: 1 }, 800, { ease: 'elasticOut', owner: body });
  }

  private hold(isHeld: boolean): void {
    const { body, engine, shadow } = this;
    this.isHeld = isHeld;
    shadow.visible = isHeld;
    const size = isHeld ? HELD_SIZE : 1;
    engine.tweens.clear(body);
    engine.tweens.to(body.scale, { x: size, y: size }, 140, { ease: 'backOut', owner: body });
    engine.tweens.to<{ y: number }>(body, { y: isHeld ? -HELD_UP : 0 }, 140, { ease: 'cubicOut' });
  }

  private hearTouches(): void {
    const { tank } = this;
    carry(this, {
      take: (touch) => {
        touch.stop();
        return tank.onTouchBegin(touch);
      },
      move: (touch) => tank.onTouchMove(touch),
      drop: () => tank.onTouchEnd(),
      cancel: () => tank.onTouchCancel(),
    });
  }
}
