import { Container, type PointData, Sprite, type Texture } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { Animated } from '#engine/figures/animations';
import { seeded } from '#engine/seams/random';

interface EmitterParticle {
  readonly s: Sprite;
  readonly dir: PointData;
  /** Seconds of life left. */
  time: number;
}

const LIFE = 0.5;
/** Seconds of fading in after birth, and of fading out before the end. */
const FADE_IN = 0.1;
const FADE_OUT = 0.2;
const START_SIZE = 0.5;
const END_SIZE = 1.1;
const GROWTH = 5;
/** Pixels a step, whatever the step's length. */
const SPEED = 20;
/** Radians to each side. */
const SPREAD = 0.32;

/** The flame of a flame gun: one puff after the other, which stays where it was blown while the gun moves on. */
export class ParticleEmitter implements Animated {
  playing = true;
  /** Seconds between two puffs. */
  interval = 0.015;
  /** Turn it to aim the flame: that way is up. */
  readonly thisOwner = new Container();
  private wait = 0;
  /** Its own: a battle takes the same course with and without a view. */
  private readonly random = seeded(3);
  private particleList: EmitterParticle[] = [];
  private readonly from: PointData = { x: 0, y: 0 };
  private readonly ahead: PointData = { x: 0, y: 0 };

  private constructor(
    private readonly picture: Texture,
    private readonly root: Container,
    private readonly zIndex: number,
  ) {}

  static create(engine: Engine, owner: Container, res: string, root: Container, zIndex: number): ParticleEmitter {
    const emitter = new ParticleEmitter(engine.files.picture(res), root, zIndex);
    owner.addChild(emitter.thisOwner);
    return engine.animations.add(emitter);
  }

  get destroyed(): boolean {
    return this.thisOwner.destroyed;
  }

  play(): void {
    this.playing = true;
  }

  /** Puffs that are out already live on. */
  stop(): void {
    this.playing = false;
  }

  doDestroy(): void {
    for (const { s } of this.particleList) s.destroy();
    this.particleList = [];
    this.thisOwner.destroy();
  }

  step(ms: number): void {
    const dt = ms / 1000;
    this.particleList = this.particleList.filter((particle) => this.move(particle, dt));
    this.wait -= dt;
    if (this.wait > 0) return;
    this.wait = this.interval;
    if (this.playing) this.blow();
  }

  /** Returns whether the puff lives on. */
  private move(particle: EmitterParticle, dt: number): boolean {
    const { s, dir } = particle;
    particle.time -= dt;
    const { time } = particle;
    if (time <= 0) {
      s.destroy();
      return false;
    }
    if (s.scale.x < END_SIZE) s.scale.set(s.scale.x + GROWTH * dt);
    if (time > LIFE - FADE_IN) s.alpha = (LIFE - time) / FADE_IN;
    else if (time <= FADE_OUT) s.alpha = time / FADE_OUT;
    s.position.set(s.x + dir.x * SPEED, s.y + dir.y * SPEED);
    return true;
  }

  private blow(): void {
    const { random } = this;
    const from = this.root.toLocal({ x: 0, y: 0 }, this.thisOwner, this.from);
    const ahead = this.root.toLocal({ x: 0, y: -1 }, this.thisOwner, this.ahead);
    const x = ahead.x - from.x;
    const y = ahead.y - from.y;
    const turn = (2 * random() - 1) * SPREAD;
    const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
    const s = new Sprite({ texture: this.picture, anchor: 0.5, alpha: 0, scale: START_SIZE, zIndex: this.zIndex });
    s.position.copyFrom(from);
    s.angle = random() * 360;
    this.particleList.push({
      s: this.root.addChild(s),
      dir: { x: sin * y + cos * x, y: cos * y - sin * x },
      time: LIFE,
    });
  }
}
