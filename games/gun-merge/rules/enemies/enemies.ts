import type { Point } from '../../tables/records';
import type { Battlefield } from '../battlefield';
import { behave } from './behave';
import { comeFrom } from './behaviours/flyer';
import { giveRoom } from './elbow-room';
import { Enemy } from './enemy';
import { ENEMY_TYPE } from './enemy-type';
import { breatheOut } from './last-breath';
import { ACTIVE, BURIED, EMERGING } from './status';

const BURIED_MS = 500;
/** Growth of a riser in every frame. */
const RISE = 0.02;
/** Enemies closer than this on both axes push each other away. */
const TOO_CLOSE = 20;
/** After a revive enemies are thrown back to this distance, in so many milliseconds. */
const ROOM_TO_STAND_UP = 300;
const THROWN_MS = 350;
/** Each stage adds this share to the health of all enemies. */
const TOUGHER = 0.142;
/** Enemies grow no stronger after this stage. */
const TOUGHEST_STAGE = 150;
/** Key enemies have so many times the health of their kind. */
const KEY_HEALTH = 3;

/** All enemies on the map: how they come, and what befalls many of them at once. */
export class Enemies {
  /** In the order in which they came. The dead stay until they are gone. */
  readonly enemyArr: Enemy[] = [];
  /** Where the hero and the pet aim. */
  ENEMY_NEAREST: Enemy | null = null;
  ENEMY_NEAREST_FROM_PET: Enemy | null = null;
  /** Set during the first lessons. */
  ENEMY_NOT_BE_HURT = false;
  /** What each kind does, and what it leaves behind. Enemies ask here, so that one needn't know all kinds. */
  readonly behave = behave;
  readonly breatheOut = breatheOut;
  private ID_SEED = 0;

  constructor(private readonly game: Battlefield) {}

  getEnemyCnt(): number {
    return this.enemyArr.length;
  }

  createEnemy(id: number, x: number, y: number, isKeyEnemy = false, isBoss = false): Enemy | null {
    const { game } = this;
    const config = game.tables.enemy.getConfig(id);
    if (!config) return null;
    const strength = 1 + TOUGHER * Math.min(game.player.stageId, TOUGHEST_STAGE);
    const hp = config.hp * strength * (isKeyEnemy ? KEY_HEALTH : 1);
    const enemy = new Enemy(game, config, ++this.ID_SEED, hp, isKeyEnemy, isBoss);
    const { s, size } = enemy;
    s.put(x, y);
    s.resize(size);
    if (x <= game.hero.role.x) s.scale.x = -size;
    if (config.type === ENEMY_TYPE.flyer) {
      enemy.attackState = game.randomInteger(0, 1);
      comeFrom(enemy, enemy.attackState === 0 ? 1 : -1, 300);
      game.player.playSound('planeFly');
    }
    if (config.type === ENEMY_TYPE.sprinter) enemy.basePlayBackRate = 2;
    enemy.s.play(enemy.wearsArmour ? 'walk_e' : 'walk');
    if (config.type === ENEMY_TYPE.riser) this.bury(enemy);
    this.enemyArr.push(enemy);
    return enemy;
  }

  /** One enemy that comes by itself. */
  createAutoEnemy(id: number, isKeyEnemy = false, isBoss = false): Enemy | null {
    const { x, y } = this.spawnPoint(id);
    return this.createEnemy(id, x, y, isKeyEnemy, isBoss);
  }

  /** Risers come out of the ground near the hero, all others from the edges of the screen. */
  private spawnPoint(id: number): Point {
    const { ground, tables, enemyOutManager: waves } = this.game;
    if (tables.enemy.getConfig(id)?.type === ENEMY_TYPE.riser) return ground.getRandomPointAroundRole(180);
    return ground.getRandomPointAroundStage(waves.OUT_WIDTH, waves.OUT_HEIGHT_BOTTOM, waves.OUT_HEIGHT_TOP);
  }

  update(dt: number): void {
    let nearest: Enemy | null = null;
    let nearestFromPet: Enemy | null = null;
    // From the last to the first: children that come meanwhile wait for the next frame.
    for (let i = this.enemyArr.length - 1; i >= 0; i--) {
      const enemy = this.enemyArr[i];
      if (!enemy) continue;
      enemy.update(dt);
      if (enemy.isActive) this.pushApart(enemy, i);
      if (enemy.config.type === ENEMY_TYPE.riser && enemy.status === EMERGING) this.rise(enemy);
      if (enemy.hp <= 0) continue;
      const { disSqrFromRole, disSqrFromPet } = enemy;
      if (disSqrFromRole >= 0 && (!nearest || disSqrFromRole < nearest.disSqrFromRole)) nearest = enemy;
      if (disSqrFromPet >= 0 && (!nearestFromPet || disSqrFromPet < nearestFromPet.disSqrFromPet))
        nearestFromPet = enemy;
    }
    this.ENEMY_NEAREST = nearest;
    this.ENEMY_NEAREST_FROM_PET = nearestFromPet;
    giveRoom(this.enemyArr, this.game.hero.role);
  }

  /** Bombs from the sky take a share of each enemy's health; key enemies bear them better. */
  onRangeDamage_skill3(x: number, y: number, share: number, range: number, slowTime = 0): void {
    this.blast(x, y, range, slowTime, ({ hpMax, isKeyEnemy }) => hpMax * share * (isKeyEnemy ? 0.33 : 1));
  }

  onRangeDamage_pet(x: number, y: number, damage: number, range: number, slowTime = 0): void {
    this.blast(x, y, range, slowTime, () => damage);
  }

  checkRangeTrigger(x: number, y: number, range: number): boolean {
    return this.enemyArr.some((enemy) => isWithin(enemy, x, y, range));
  }

  iceAllEnemy(duration: number, showEffect = true): void {
    for (const enemy of this.enemyArr) enemy.ice(duration, showEffect);
  }

  stopIceAllEnemy(): void {
    for (const enemy of this.enemyArr) enemy.stopIce();
  }

  /** The hero is revived: enemies around him are thrown back. */
  throwBack(): void {
    const { hero, ground, engine } = this.game;
    for (const { s, hp, drawn } of this.enemyArr) {
      if (hp <= 0) continue;
      // One right on the hero is thrown to where it can be seen.
      const x = drawn.x - hero.role.x || 1;
      const y = drawn.y - hero.role.y;
      const far = Math.hypot(x, y);
      if (far >= ROOM_TO_STAND_UP) continue;
      const way = { x: x * (ROOM_TO_STAND_UP / far - 1), y: y * (ROOM_TO_STAND_UP / far - 1) };
      ground.calMoveBlockInfo(s, way);
      engine.tweens.to(s, { x: s.x + way.x, y: s.y + way.y }, THROWN_MS, { ease: 'cubicOut' });
    }
  }

  /** The stage is decided: all enemies fall but the children of key enemies. */
  onAllKeyEnemyDead(): void {
    const { enemyBullets, effects } = this.game;
    enemyBullets.destroyAllEnemyBullet();
    effects.shake('quake');
    effects.stretch();
    for (const enemy of [...this.enemyArr].reverse()) if (enemy.hp > 0 && !enemy.isKeyEnemyChild) enemy.onDead();
  }

  destroyEnemy(id: number): void {
    const index = this.enemyArr.findIndex((enemy) => enemy.id === id);
    if (index < 0) return;
    const [enemy] = this.enemyArr.splice(index, 1);
    enemy!.destroy();
    // A removed enemy is no target.
    if (this.ENEMY_NEAREST === enemy) this.ENEMY_NEAREST = null;
    if (this.ENEMY_NEAREST_FROM_PET === enemy) this.ENEMY_NEAREST_FROM_PET = null;
  }

  destroyOneEnemy(): void {
    const [first] = this.enemyArr;
    if (first) this.destroyEnemy(first.id);
  }

  destroyAllEnemy(): void {
    for (const enemy of this.enemyArr.splice(0)) enemy.destroy();
    this.ENEMY_NEAREST = null;
    this.ENEMY_NEAREST_FROM_PET = null;
  }

  private blast(x: number, y: number, range: number, slowTime: number, damageOf: (enemy: Enemy) => number): void {
    for (const enemy of [...this.enemyArr].reverse()) {
      if (!isWithin(enemy, x, y, range)) continue;
      enemy.iceSlow(slowTime);
      enemy.onBeAttack(damageOf(enemy));
    }
  }

  private bury(enemy: Enemy): void {
    enemy.s.scale.y = 0;
    enemy.status = BURIED;
    this.game.engine.timers.after(enemy, BURIED_MS, () => {
      enemy.status = EMERGING;
    });
  }

  private rise(enemy: Enemy): void {
    const { s, size } = enemy;
    s.scale.y = Math.min(size, s.scale.y + RISE);
    if (s.scale.y === size) enemy.status = ACTIVE;
  }

  private pushApart(enemy: Enemy, index: number): void {
    for (let i = 0; i < index; i++) {
      const other = this.enemyArr[i]!;
      const dx = enemy.s.x - other.s.x;
      const dy = enemy.s.y - other.s.y;
      if (Math.abs(dx) >= TOO_CLOSE || Math.abs(dy) >= TOO_CLOSE) continue;
      const x = 0.2 * ((dx > 0 ? TOO_CLOSE : -TOO_CLOSE) - dx);
      const y = 0.2 * ((dy > 0 ? TOO_CLOSE : -TOO_CLOSE) - dy);
      enemy.moveBTDelta.x += x;
      enemy.moveBTDelta.y += y;
      other.moveBTDelta.x -= x;
      other.moveBTDelta.y -= y;
    }
  }
}

const isWithin = ({ hp, s }: Enemy, x: number, y: number, range: number): boolean =>
  hp > 0 && (s.x - x) ** 2 + (s.y - y) ** 2 <= range * range;
