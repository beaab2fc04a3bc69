import { Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { seeded } from '#engine/seams/random';
import type { Point } from '../shell/places';

interface Throw {
  readonly picture: string;
  readonly colours: readonly string[];
  readonly count: number;
  /** How far from the middle it begins. */
  readonly wide: number;
  /** The greatest speed to all sides, and upwards besides, in units a second. */
  readonly speed: number;
  readonly up: number;
  /** Pulls down, in units a second each second. */
  readonly weight: number;
  readonly lifeMs: number;
  readonly size: number;
}

const kinds = {
  /** Two plants have become one. */
  leaves: {
    picture: 'scrap/leaf',
    colours: ['#8fe05a', '#c8f07a', '#ffd23f', '#ff9ac0'],
    count: 12,
    wide: 44,
    speed: 300,
    up: 200,
    weight: 620,
    lifeMs: 720,
    size: 1,
  },
  sparks: {
    picture: 'scrap/spark',
    colours: ['#ffffff', '#fff3a0'],
    count: 9,
    wide: 46,
    speed: 250,
    up: 60,
    weight: 0,
    lifeMs: 520,
    size: 1.1,
  },
  /** A plant comes out of the ground, or is put down. */
  earth: {
    picture: 'scrap/clod',
    colours: ['#b0703f', '#8a5230'],
    count: 7,
    wide: 34,
    speed: 110,
    up: 170,
    weight: 900,
    lifeMs: 420,
    size: 0.8,
  },
  splinters: {
    picture: 'scrap/splinter',
    colours: ['#ffffff', '#e4dcf4', '#c9b8e0'],
    count: 7,
    wide: 34,
    speed: 200,
    up: 260,
    weight: 900,
    lifeMs: 620,
    size: 0.9,
  },
  dust: {
    picture: 'scrap/puff',
    colours: ['#fff2dc', '#ecd6b4'],
    count: 4,
    wide: 30,
    speed: 60,
    up: 40,
    weight: 0,
    lifeMs: 560,
    size: 0.8,
  },
  paper: {
    picture: 'scrap/splinter',
    colours: ['#ff6a8a', '#ffd23f', '#7be04a', '#59c0f5', '#b07aff'],
    count: 34,
    wide: 30,
    speed: 460,
    up: 620,
    weight: 760,
    lifeMs: 2000,
    size: 0.9,
  },
} satisfies Record<string, Throw>;

interface Scrap {
  readonly sprite: Sprite;
  readonly kind: Throw;
  readonly spin: number;
  vx: number;
  vy: number;
  age: number;
}

/** More would only cost: they can't be told apart. */
const MOST = 140;

/** Small pieces that fly about when something bursts, breaks or lands. */
export class Scraps {
  readonly layer = new Container({ label: 'scraps', eventMode: 'none' });
  private scraps: Scrap[] = [];
  /** Only for looks: the rules' chance is not touched by what is seen. */
  private readonly random = seeded(11);

  constructor(private readonly engine: Engine) {}

  burst(name: keyof typeof kinds, { x, y }: Point): void {
    const kind: Throw = kinds[name];
    const { random } = this;
    for (let i = 0; i < kind.count && this.scraps.length < MOST; i++) {
      const way = random() * 2 * Math.PI;
      const speed = kind.speed * (0.4 + 0.6 * random());
      const sprite = new Sprite({
        texture: this.engine.files.picture(kind.picture),
        x: x + Math.cos(way) * kind.wide,
        y: y + Math.sin(way) * kind.wide * 0.5,
        scale: kind.size * (0.7 + 0.5 * random()),
        tint: kind.colours[i % kind.colours.length]!,
      });
      this.layer.addChild(sprite);
      const [vx, vy] = [Math.cos(way) * speed, Math.sin(way) * speed - kind.up];
      this.scraps.push({ sprite, kind, spin: (random() - 0.5) * 14, vx, vy, age: 0 });
    }
  }

  update(ms: number): void {
    const seconds = ms / 1000;
    for (const scrap of this.scraps) {
      const { kind, spin, sprite } = scrap;
      scrap.age += ms;
      scrap.vy += kind.weight * seconds;
      sprite.x += scrap.vx * seconds;
      sprite.y += scrap.vy * seconds;
      if (kind.weight > 0) sprite.rotation += spin * seconds;
      // They are seen in full for the first half of their time.
      sprite.alpha = Math.min(1, 2 * (1 - scrap.age / kind.lifeMs));
    }
    if (!this.scraps.some(({ age, kind }) => age >= kind.lifeMs)) return;
    this.scraps = this.scraps.filter(({ age, kind, sprite }) => {
      if (age < kind.lifeMs) return true;
      sprite.destroy();
      return false;
    });
  }
}
