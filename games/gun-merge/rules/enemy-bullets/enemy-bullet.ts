import { type Container, Sprite } from 'pixi.js';
import type { EnemyRecord, Point } from '../../tables/records';
import type { Enemy } from '../enemies/enemy';
import type { GameManager } from '../game-manager';
import { SKY_ZORDER } from '../ground/depths';
import { kinds } from './kinds';

const isPicture = (name: string): boolean => /\.(jpg|png)$/.test(name);

/** Something that an enemy has thrown or laid. What it does is told by its kind. */
export class EnemyBullet {
  readonly game: GameManager;
  readonly config: EnemyRecord;
  readonly s: Container;
  /** How high the picture is; figures stand on their place. */
  readonly height: number;
  /** Turns against the clock when its enemy faced left. */
  readonly rotaDir: 1 | -1;
  /** Where on the ground it is: it may fly above it. */
  readonly currLinePos: Point;
  readonly totalDisSqr: number;
  /** Seconds since it was made, now and at the step before. */
  currTime = 0;
  timeBefore = 0;
  shadow: Sprite | null = null;

  constructor(
    readonly id: number,
    readonly enemy: Enemy,
    start: Point,
    readonly target: Point,
  ) {
    const { game, config } = enemy;
    const { animations, files, between } = game.engine;
    this.game = game;
    this.config = config;
    this.currLinePos = { x: start.x, y: start.y };
    this.totalDisSqr = (start.x - target.x) ** 2 + (start.y - target.y) ** 2;
    this.rotaDir = enemy.s.scale.x > 0 ? -1 : 1;
    if (isPicture(config.bltRes)) {
      const sprite = new Sprite({ texture: files.picture(config.bltRes), anchor: 0.5 });
      this.s = sprite;
      this.height = sprite.texture.height;
    } else {
      const figure = animations.figure(config.bltRes).play(0, { loop: true });
      this.s = figure;
      this.height = 0;
    }
    this.s.position.copyFrom(start);
    this.s.zIndex = SKY_ZORDER;
    between.add(game.ground.map.addChild(this.s));
  }

  /** It flies: its shadow tells where. */
  castShadow(): void {
    const { x, y } = this.s;
    this.shadow = this.game.effects.picture('battle/shadow', x, y + this.height, y + this.height);
  }

  /** Whether its age passes this mark in this step. */
  passes(seconds: number): boolean {
    return this.timeBefore < seconds && this.currTime >= seconds;
  }

  /** Hurts the hero if he is near enough to that place, and tells whether he is. */
  hit({ x, y }: Point): boolean {
    const { hero } = this.game;
    const isNear = (hero.role.x - x) ** 2 + (hero.role.y - y) ** 2 <= this.config.bltDamageSizeSqr;
    if (isNear) hero.onBeAttack(this.config.damage);
    return isNear;
  }

  update(dt: number): void {
    this.timeBefore = this.currTime;
    this.currTime += dt;
    if (kinds[this.config.bltType]?.step(this, dt)) this.onDead();
  }

  /** Ends, and leaves behind what its kind leaves. */
  onDead(): void {
    kinds[this.config.bltType]?.end(this);
    this.game.enemyBullets.destroyEnemyBlt(this.id);
  }

  destroy(): void {
    this.shadow?.destroy();
    this.s.destroy({ children: true });
  }
}
