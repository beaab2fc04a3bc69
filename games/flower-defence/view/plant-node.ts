import { Container, Sprite } from 'pixi.js';
import { Digits } from '#engine/controls/digits';
import type { Engine } from '#engine/engine';
import type { Figure } from '#engine/figures/figure';
import type { FlipBook } from '#engine/figures/flip-book';
import { potClips } from '../rules/clips';
import type { Plant } from '../rules/plant';
import { GameDef } from '../shell/game-def';
import type { AnimMgr } from './anim-mgr';
import { groundShadow } from './ground-shadow';
import { picturedPlant } from './plant-figure';

/** So high above the finger, which would hide it, floats a carried plant. */
const HELD_UP = 30;
const HELD_SIZE = 1.12;
/** Put down, it comes nearer to its plot and its size by this share in each step. */
const SETTLE = 0.4;
/** From here on it stands there. */
const NEAR = 2;

/** From one side of its leaves to the other. */
const FOOT = 92;

/** Light around plants that would merge with the one in the hand: so often it swells. */
const GLOW_MS = 700;

/** From a plot to the one in front of it, or a little less. */
const NEXT_ROW = 130;

/** Flames come up behind a plant: this large, they are so high. They reach so far over the head of a tall one. */
const FLAMES = { y: -34, scale: 0.66, high: 102, over: 20 } as const;

/** The flash of a new plant, around its middle. */
const born = { y: -42, scale: 1.2 } as const;

/** Pots come down from above the screen. */
const DROP = { from: -760, ms: 200 } as const;
/** What is in them wants to get out: so long it knocks, and so far they lean, in degrees. */
const KNOCK = { ms: 500, lean: 9 } as const;

/** A plant on the board, with its level. */
export class PlantNode extends Container {
  /** Stands among all others: zombies in front hide it, but no plant of the next row does. */
  readonly level: Digits;
  private readonly glow = new Sprite({ label: 'glow', visible: false });
  private readonly shadow = groundShadow(FOOT);
  /** Everything that floats while the plant is carried. */
  private readonly held = new Container();
  private readonly figure: Figure;
  private readonly pot = new Sprite({ visible: false });
  private flames: FlipBook | undefined;
  private time = 0;

  constructor(
    private readonly engine: Engine,
    private readonly anims: AnimMgr,
    private readonly plant: Plant,
  ) {
    super({ label: 'plant' });
    this.figure = picturedPlant(engine, plant.level);
    this.level = new Digits({ size: 25, align: 'center' }, `lv.${plant.level}`);
    this.level.fit(0, 0);
    this.glow.texture = engine.files.picture('plot/glow');
    this.glow.anchor.set(0.5);
    if (plant.pot) this.pot.texture = engine.files.picture(`pot/${plant.pot.type}`);
    this.pot.anchor.copyFrom(this.pot.texture.defaultAnchor ?? { x: 0.5, y: 1 });
    this.held.addChild(this.figure, this.pot);
    this.addChild(this.glow, this.shadow, this.held);
    this.position.set(plant.x, plant.y);
    engine.between.add(this);
    // Neighbours don't breathe in step.
    this.figure.step((plant.mapData?.index ?? 0) * 410);
  }

  /** `carried` is in the player's hand. */
  update(carried: Plant | null, ms: number): void {
    const { figure, glow, held, level, plant, pot, shadow } = this;
    const isHeld = carried === plant;
    this.time += ms;
    const isHome = isHeld || plant.isMerge || this.glide();
    if (isHome) this.position.set(plant.x, plant.y);
    this.zIndex = isHome ? plant.zOrder : GameDef.PLANT_DRAGING_zOrder;
    const { clip, rate } = plant.head;
    figure.play(clip);
    figure.head.rate = rate;
    figure.scale.x = Math.abs(figure.scale.x) * plant.Orientation;
    figure.visible = !plant.pot;
    pot.visible = plant.pot !== null;
    if (pot.visible) pot.angle = this.knock();
    held.y += ((isHeld ? -HELD_UP : 0) - held.y) * SETTLE;
    held.scale.set(held.scale.x + ((isHeld ? HELD_SIZE : 1) - held.scale.x) * SETTLE);
    this.burn(plant.isViolent);
    glow.visible = carried?.level === plant.level && !isHeld && !plant.pot && !plant.isMerge;
    if (glow.visible) glow.scale.set(1 + 0.08 * Math.sin((2 * Math.PI * this.time) / GLOW_MS));
    level.position.set(this.x, this.y + held.y + 15);
    level.zIndex = Math.max(plant.y + NEXT_ROW, this.zIndex + 1);
    level.visible = !plant.pot && !plant.isMerge;
    shadow.visible = !plant.pot;
  }

  /** Out of the ground. */
  arrive(): void {
    const { pot } = this;
    if (this.plant.pot) {
      pot.y = DROP.from;
      this.engine.tweens.to(pot, { y: 0 }, DROP.ms, {
        done: () => this.engine.motion.play('squash', { thing: pot }),
      });
      return;
    }
    this.engine.motion.play('arrive', { thing: this.figure });
  }

  /** Put down. */
  land(): void {
    this.engine.motion.play('squash', { thing: this.figure });
  }

  /** Made of two others, or out of its pot. */
  appear(): void {
    this.engine.motion.clear(this.figure);
    this.figure.y = 0;
    this.engine.motion.play('born', { thing: this.figure, badge: this.level });
    this.anims.play('born', this, born);
  }

  override destroy(): void {
    this.burn(false);
    this.level.destroy({ children: true });
    super.destroy({ children: true });
  }

  /** Back from the hand, or to another's plot: above all others. Whether it is there. */
  private glide(): boolean {
    const { x, y } = this.plant;
    this.position.set(this.x + (x - this.x) * SETTLE, this.y + (y - this.y) * SETTLE);
    return Math.hypot(x - this.x, y - this.y) < NEAR;
  }

  /** A rest, and then to and fro, less and less. Neighbours take turns. */
  private knock(): number {
    const { ms } = potClips.idle;
    const rest = (this.time + 170 * (this.plant.mapData?.index ?? 0)) % ms;
    const left = (ms - rest) / KNOCK.ms;
    return left < 1 ? KNOCK.lean * left * Math.sin(6 * Math.PI * left) : 0;
  }

  /** It can't wait any longer. */
  private burn(isViolent: boolean): void {
    if (isViolent === Boolean(this.flames)) return;
    if (this.flames) this.anims.backAnim(this.flames);
    const { y, scale, high, over } = FLAMES;
    const size = Math.max(1, (over - this.figure.data.bounds.y) / high);
    const place = { y: size * y, scale: size * scale, loop: true };
    this.flames = isViolent ? this.anims.play('violent', this.held, place) : undefined;
    if (this.flames) this.held.setChildIndex(this.flames, 0);
  }
}
