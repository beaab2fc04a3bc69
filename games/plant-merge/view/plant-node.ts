import { Container, Graphics, GraphicsContext, Sprite } from 'pixi.js';
import { Digits } from '#engine/controls/digits';
import type { Engine } from '#engine/engine';
import { badges } from '../pages/pieces';
import { getSkillState } from '../player/skills';
import type { BasePlant } from '../rules/battle/plants/base-plant';
import type { Grid } from '../rules/grid/grid';
import { SkillType } from '../shell/constant';
import { Marks } from './marks';

/** A carried plant floats above the finger, which would hide it. Its shadow tells where it is. */
const HELD_UP = 38;

/** The best of a family shines. */
const FAMILY = 4;
/** Its young are drawn small. Beside the best of the family before them they would look like less. */
const YOUNG = [1.2, 1.12, 1.05, 1] as const;
const SHINE = 0.6;
const AURA_Y = -34;

/** A breath, and how far a plant leans and stretches with it. */
const BREATH_MS = 1900;
const LEAN = 0.05;
const STRETCH = 0.022;
const MUTATION = 0.8;
/** Marks leave the face free. */
const beside = { x: 36, y: -50, scale: 0.55 } as const;
/** One that could be merged with the plant in the hand hops: so often and so high. */
const HOP_MS = 520;
const HOP = 13;

const shade = new GraphicsContext().ellipse(0, 24, 38, 15).fill('#1a2a1a55');

/** A plant with its level and its mutation: it draws itself together and shoots, floats in the hand, and grows. */
export class PlantNode extends Container {
  private readonly shadow = new Graphics({ context: shade, visible: false });
  /** Everything that floats while the plant is carried. */
  private readonly held = new Container();
  private readonly aura = new Sprite({ tint: '#fff29a', visible: false });
  /** Sways in the wind, apart from what the body does. */
  private readonly stalk = new Container();
  private readonly body = new Sprite({ label: 'icon', y: 8 });
  private readonly badge = new Container({ x: 34, y: 2 });
  private readonly shield = new Sprite({ scale: 0.78 });
  private readonly level = new Digits({ size: 20 });
  private readonly mutation = new Sprite({ x: -34, y: -2 });
  /** Arrows up or down: it shoots more often than usual, or less. */
  private readonly marks: Marks;
  private shots = 0;
  /** The plant as it is seen, 0 before the first time. */
  id = 0;
  private ms = 0;
  /** Each hop begins on the ground. */
  private hopMs = 0;
  private size = 1;
  private inHand = false;
  /** Two plants run into each other here: what they are now is about to change. */
  private merging = false;
  /** Nothing disturbs a plant that grows, not even its first shot. */
  private growing = false;

  constructor(
    private readonly engine: Engine,
    readonly plant: BasePlant,
    private readonly grid: Grid,
  ) {
    super({ label: 'plant' });
    this.level.y = -2;
    this.badge.addChild(this.shield, this.level);
    this.stalk.addChild(this.body);
    this.held.addChild(this.aura, this.stalk, this.mutation, this.badge);
    this.addChild(this.shadow, this.held);
    this.marks = new Marks(engine, plant.game.framePlayers, this.held);
    engine.between.add(this);
  }

  update(ms: number): void {
    const { bianyiId, data, game, index, shots, speedBuff, x, y } = this.plant;
    const carried = this.grid.carried?.plant === this.plant;
    this.position.set(x, y);
    // Two that merge run up from beside their slot, in front of a neighbour.
    this.zIndex = this.merging ? y + 1 : y;
    this.float(carried && this.grid.inHand);
    if (data.id !== this.id) this.dress();
    this.badge.visible = !carried && !this.merging;
    const mark = game.confings.getBianyiById(bianyiId);
    this.mutation.visible = mark !== undefined && !carried && !this.merging;
    if (mark) wear(this.mutation, this.engine, `plant/${mark.icon}`);
    // It comes out with the level.
    this.mutation.scale.set(MUTATION * this.badge.scale.x);
    const angry = getSkillState(game.gameData, SkillType.AtkSpeedUp) || game.gameData.turnRelifeCount > 0;
    const isSlow = speedBuff !== undefined && speedBuff.value > 1;
    const isFast = !isSlow && (angry || speedBuff !== undefined);
    this.body.tint = isSlow ? '#9ccbff' : isFast ? '#fff0a0' : '#ffffff';
    this.marks.set('jiansuice', isSlow, beside);
    this.marks.set('qianghua', isFast, beside);
    this.marks.update();
    if (shots !== this.shots && index >= 0) this.recoil();
    this.shots = shots;
    this.live(ms);
  }

  /** Each sways in its own time, and hops when its equal is in the hand. */
  private live(ms: number): void {
    const { grid, plant, stalk } = this;
    this.ms += ms;
    const breath = (2 * Math.PI * this.ms) / BREATH_MS + plant.x / 90 + plant.y / 70;
    stalk.skew.x = LEAN * Math.sin(breath);
    stalk.scale.set(this.size, this.size * (1 + STRETCH * Math.sin(2 * breath)));
    if (this.aura.visible) {
      this.aura.alpha = SHINE + 0.25 * Math.sin(breath);
      // It comes out of the ground with the plant, not before.
      const size = this.growing ? Math.min(1, this.body.scale.x) : 1;
      this.aura.scale.set(size);
      this.aura.y = AURA_Y * size;
    }
    const held = grid.inHand ? grid.carried?.plant : undefined;
    const isEqual = held !== undefined && held !== plant && held.data.id === plant.data.id;
    this.hopMs = isEqual ? this.hopMs + ms : 0;
    stalk.y = isEqual ? -HOP * Math.abs(Math.sin((Math.PI * this.hopMs) / HOP_MS)) : stalk.y * 0.7;
  }

  arrive(): void {
    this.calm();
    this.growing = true;
    this.body.scale.set(0);
    const legs = [{ to: { x: 1.29, y: 1.29 }, ms: 250, ease: 'backOut' } as const, { to: { x: 1, y: 1 }, ms: 50 }];
    this.engine.tweens.line(this.body.scale, legs, {
      owner: this.body,
      done: () => {
        this.growing = false;
      },
    });
    this.engine.motion.play('born', { badge: this.badge });
  }

  land(): void {
    if (this.growing) return;
    this.calm();
    this.engine.motion.play('squash', { thing: this.body });
  }

  /** Its level goes out: a better plant will stand here in a moment. */
  merge(): void {
    this.merging = true;
  }

  /** Two plants have become this one. It pushes its neighbours aside. */
  grow(left: PlantNode | undefined, right: PlantNode | undefined): void {
    this.calm();
    this.growing = true;
    const { motion } = this.engine;
    motion.play('born', { thing: this.body, badge: this.badge }, () => {
      this.growing = false;
    });
    // Apart from it: a neighbour that shoots meanwhile ends its own part only.
    motion.play('born', { left: left?.body, right: right?.body });
  }

  cheer(): void {
    if (this.growing || this.inHand) return;
    this.calm();
    this.engine.motion.play('cheer', { figure: this.body });
  }

  private dress(): void {
    const { id, level, pic, type } = this.plant.data;
    this.id = id;
    this.merging = false;
    wear(this.body, this.engine, `plant/${pic}`);
    wear(this.shield, this.engine, badges[type]);
    this.size = level > FAMILY ? YOUNG[(level - 1) % FAMILY]! : 1;
    this.aura.visible = level % FAMILY === 0;
    if (this.aura.visible) wear(this.aura, this.engine, 'main/aura');
    this.level.text = `${level}`;
    this.level.fit(0, 0);
  }

  /** Up into the hand, or down again. */
  private float(inHand: boolean): void {
    const { held, shadow } = this;
    held.y += ((inHand ? -HELD_UP : 0) - held.y) * 0.4;
    if (inHand === this.inHand) return;
    this.inHand = shadow.visible = inHand;
    this.engine.motion.play(inHand ? 'lift' : 'lower', { thing: held });
  }

  /** Draws itself together, leaps up as the bullet leaves, and settles. */
  private recoil(): void {
    if (this.growing) return;
    this.calm();
    const legs = [
      { to: { x: 1.12, y: 0.78 }, ms: 120 },
      { to: { x: 0.92, y: 1.14 }, ms: 50 },
      { to: { x: 1, y: 1 }, ms: 150, ease: 'backOut' } as const,
    ];
    this.engine.tweens.line(this.body.scale, legs, { owner: this.body });
  }

  /** Ends what the body is doing. */
  private calm(): void {
    const { body, engine } = this;
    engine.tweens.clear(body);
    engine.motion.clear(body);
    this.growing = false;
    body.scale.set(1);
    body.position.set(0, 8);
  }
}

/** Shows a picture by name, around its own anchor. */
export function wear(sprite: Sprite, { files }: Engine, name: string): void {
  const texture = files.picture(name);
  if (sprite.texture === texture) return;
  sprite.texture = texture;
  sprite.anchor.copyFrom(texture.defaultAnchor ?? { x: 0.5, y: 0.5 });
}
