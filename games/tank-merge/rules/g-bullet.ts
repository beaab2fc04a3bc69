import type { Point } from '../shell/point';
import { Setting } from '../tables/game-value';
import { FIELD, SPAWN_Y } from '../tables/places';
import { Math_Deg2Rad, Math_Rad2Deg } from './angles';
import { GameFPS } from './delayed-calls';
import type { GBattle } from './g-battle';
import { GPoolItem } from './g-pool';
import type { GTails } from './g-tails';
import type { GTank } from './g-tank';
import type { GZombie } from './g-zombie';
import { IsLineMeet } from './line-meet';
import type { World } from './world';

/** Where a shot leaves, and its share of the attack's damage. */
export interface Shot extends Point {
  readonly r: number;
}

const FAST = 1.5;
/** Steps of flight that a hit test looks back, since it comes in every second step only. */
const LOOK_BACK = 2.2;
const TAIL_S = 0.2;

/** A shot: it leaps from zombie to zombie and off the walls until it has turned often enough. */
export class GBullet extends GPoolItem {
  x = 0;
  y = 0;
  /** Degrees, 0 flies up. */
  rotation = 0;
  private dmg = 0;
  private dmgRate = 1;
  private speed = 0;
  private dirX = 0;
  private dirY = 0;
  private _prevDX = 0;
  private _prevDY = 0;
  private hitCount = 0;
  /** The zombie that it came off last can't be hit again before another one was. */
  private passHit: GZombie | undefined;
  private tails: GTails | undefined;
  private readonly most: number;

  constructor(
    private readonly battle: GBattle,
    private readonly data: World['data'],
    readonly bulletId: number,
  ) {
    super();
    this.most = data.GameValue(Setting.bulletBounces);
  }

  SetTarget(tank: GTank, { x, y, r }: Shot): void {
    const angle = (tank.atank.rotation + 270) * Math_Deg2Rad;
    this.dmg = tank.sd.atk;
    this.dmgRate = r;
    this.dirX = this._prevDX = Math.cos(angle);
    this.dirY = this._prevDY = Math.sin(angle);
    this.speed = this.data.GameValue(Setting.bulletSpeed) * (this.battle.isFast ? FAST : 1);
    this.x = x;
    this.y = y;
    this.hitCount = 0;
    this.CalcRotation();
    this.NewTails();
  }

  /** Rates count as they are when it hits. */
  GetDamage(): number {
    return this.dmg * this.dmgRate * this.data.GetAtkRate();
  }

  UpdatePosition(bottom: number): void {
    this.x += this.dirX * this.speed * GameFPS;
    this.y += this.dirY * this.speed * GameFPS;
    if (this.y > bottom) this.RemoveMe();
    else this.tails?.UpdateDestPos(this.x, this.y);
  }

  /** Hits one zombie at most. `step` is how far all zombies have walked meanwhile. */
  CheckHit(near: readonly GZombie[], step: number): void {
    const margin = GameFPS * this.speed * LOOK_BACK;
    const tail = { x: this.x - this.dirX * margin, y: this.y - this.dirY * margin - this.dirY * step };
    for (const zombie of near) {
      if (zombie === this.passHit || zombie.isDead || !this.bounce(zombie, tail, margin)) continue;
      this.passHit = zombie;
      this.battle.bounced.send(this);
      zombie.BeHurt(this);
      break;
    }
    if (this.x < 0 ? this.dirX < 0 : this.x > FIELD.width && this.dirX > 0) this.dirX = -this.dirX;
    else if (this.y < SPAWN_Y && this.dirY < 0) this.dirY = -this.dirY;
  }

  /** A change of direction counts; the last one ends the flight. */
  UpdateRotation(): void {
    if (this.dirX === this._prevDX && this.dirY === this._prevDY) return;
    this._prevDX = this.dirX;
    this._prevDY = this.dirY;
    this.CalcRotation();
    this.hitCount++;
    if (this.hitCount >= this.most) {
      this.RemoveMe();
      return;
    }
    this.tails?.stop();
    this.tails = undefined;
    this.NewTails();
  }

  RemoveMe(): void {
    this.tails?.stop();
    this.tails = undefined;
    this.passHit = undefined;
    this.Release2Pool();
  }

  /** Off the first edge of the zombie's box that the last stretch of flight has crossed. */
  private bounce({ x, y, width, height, scale }: GZombie, tail: Point, margin: number): boolean {
    const half = (width * scale) / 2;
    const [left, right, top] = [x - half, x + half, y - height * scale];
    if (this.x < left - margin || this.x > right + margin || this.y < top - margin || this.y > y + margin) return false;
    const meets = (x1: number, y1: number, x2: number, y2: number): boolean =>
      IsLineMeet({ x: x1, y: y1 }, { x: x2, y: y2 }, tail, this);
    if (tail.y < top && meets(left, top, right, top)) this.offHorizontal(top);
    else if (tail.y > y && meets(left, y, right, y)) this.offHorizontal(y);
    else if (tail.x < left && meets(left, top, left, y)) this.offVertical(left);
    else if (tail.x > right && meets(right, top, right, y)) this.offVertical(right);
    else return false;
    return true;
  }

  private offHorizontal(edge: number): void {
    this.dirY = -this.dirY;
    this.y = 2 * edge - this.y;
  }

  private offVertical(edge: number): void {
    this.dirX = -this.dirX;
    this.x = 2 * edge - this.x;
  }

  private CalcRotation(): void {
    this.rotation = Math.atan2(this.dirY, this.dirX) * Math_Rad2Deg + 90;
  }

  /** Only double speed draws streaks. */
  private NewTails(): void {
    if (!this.battle.isFast) return;
    this.tails = this.battle.pools.GetTails();
    this.tails.SetRotation(this.rotation, this.speed, TAIL_S);
    this.tails.UpdateDestPos(this.x, this.y);
  }
}
