import { distanceSqr } from '../../shell/geometry';
import type { GunRecord, PetRecord, Point } from '../../tables/records';
import type { Battle } from '../battle';
import { Body } from '../body';
import type { Enemy } from '../enemies/enemy';
import type { PetBullet } from './pet-bullet';
import { IDLE, SUMMON, states } from './states';

/** Only its bombs appear. */
const SUMMONER = 2;

/** Farther from the hero it is hardly seen any more. */
const SIGHT_SQR = 250 ** 2;

/** The hero's companion. It strolls beside him and fights by itself; enemies ignore it. */
export class Pet {
  readonly s: Body;
  /** What it has thrown or called and what is still there. */
  bltArr: PetBullet[] = [];
  status: number;
  /** Seconds left in this state, and to the next attack. */
  statusTime = 0;
  attackTime = 0;
  /** Where it strolls to. */
  targetPos: Point = { x: 0, y: 0 };
  targetEnemy: Enemy | null = null;

  constructor(
    readonly game: Battle,
    readonly config: PetRecord,
    x: number,
    y: number,
  ) {
    this.s = new Body(x, y, config.scale);
    this.s.play('idle');
    this.s.shadow = this.s;
    this.s.isSeen = config.type !== SUMMONER;
    this.status = this.s.isSeen ? IDLE : SUMMON;
  }

  /** A dead hero's pet goes on, but does no damage. */
  get mayHurt(): boolean {
    return this.game.gameStatus === 0 || this.game.hero.hp > 0;
  }

  /** Of one bite, throw or bomb: it grows with the hero's gun. */
  GetPetDamage(): number {
    const { tables, player } = this.game;
    const growth = damagePerSecond(tables.gun.getConfig(player.carId)!) / damagePerSecond(tables.gun.getConfig(1)!);
    return 0.2 * (this.config.damage / this.config.attackFreq) * growth;
  }

  update(dt: number): void {
    states[this.status]!(this, dt);
    this.bltUpdate(dt);
  }

  bltUpdate(dt: number): void {
    this.bltArr = this.bltArr.filter((bullet) => bullet.step(dt));
  }

  /**
   * Takes out of a step what stands in the pet's way, and returns whether anything does. Far from the hero it climbs
   * over everything: else it would stay behind a fence for as long as he stands on the other side.
   */
  isHeldUp(step: Point): boolean {
    const { hero, ground } = this.game;
    const climbs = distanceSqr(hero.role, this.s) > SIGHT_SQR || ground.isPointInBlockArea(this.s.x, this.s.y);
    return !climbs && ground.calMoveBlockInfo(this.s, step);
  }

  isNear(enemy: Enemy): boolean {
    return distanceSqr(enemy.s, this.s) <= this.config.closeToSqr;
  }

  /** Bites, or meets an enemy with what it threw. */
  hit(enemy: Enemy): void {
    const { slowTime } = this.config;
    if (slowTime > 0 && this.game.randomInteger(1, 100) < 50) enemy.iceSlow(slowTime);
    if (this.mayHurt) enemy.onBeAttack(this.GetPetDamage());
  }

  /** Pets are drawn facing right. */
  face(isRight: boolean): void {
    this.s.scale.x = isRight ? this.config.scale : -this.config.scale;
  }
}

const damagePerSecond = ({ damage, bltFreq, bltCnt }: GunRecord): number => (damage / bltFreq) * bltCnt;
