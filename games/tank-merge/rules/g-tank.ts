import type { Engine } from '#engine/engine';
import type { Point } from '../shell/point';
import { type Attack, attacks } from '../tables/attacks';
import { muzzlesOf } from '../tables/muzzles';
import { JOINT, PLACE_SIZE } from '../tables/places';
import type { SD_Tank } from '../tables/sd-rows';
import { Math_Deg2Rad, Math_Rad2Deg } from './angles';
import { GameFPS } from './delayed-calls';
import { type Anim, GActor } from './g-actor';
import type { GBattle } from './g-battle';
import { GPoolItem } from './g-pool';
import type { GZombie } from './g-zombie';

const TWEEN_MS = 200;
/** Plants ignore zombies that have hardly come down, and look at so many at most. */
const TARGET_BELOW = 400;
const MOST_TARGETS = 16;

/** A plant on its place: it is carried and merged, and in the firing row it aims and shoots. */
export class GTank extends GPoolItem {
  /** The upper left corner, seen from the deck's. */
  x = 0;
  y = 0;
  readonly atank: GActor;
  /** Moves by itself, or is asked about: it can be neither taken nor merged. */
  lockTouch = false;
  /** Off while the player holds it. */
  enableAI = true;
  /** Where it goes back to. */
  storeX = 0;
  storeY = 0;
  private offsetX = 0;
  private offsetY = 0;
  private readonly attack: Attack;
  private _shotCD = 0;

  constructor(
    private readonly battle: GBattle,
    private readonly engine: Pick<Engine, 'tweens'>,
    readonly sd: SD_Tank,
  ) {
    super();
    this.attack = attacks[sd.id - 1]!;
    this.atank = new GActor(this.attack, {
      fire: (shot) => this.shoot(shot),
      complete: (anim) => this.onComplete(anim),
    });
  }

  get lv(): number {
    return this.sd.id;
  }

  override NewFromPool(): void {
    this.lockTouch = false;
    this.enableAI = true;
    this._shotCD = 0;
    this.atank.rotation = 0;
    this.atank.PlayAnim('idle');
  }

  RemoveMe(): void {
    this.engine.tweens.clear(this);
    this.Release2Pool();
  }

  /** One step of a plant in the firing row. */
  UpdateAI(): void {
    const { battle, atank, sd } = this;
    if (!this.enableAI || this.lockTouch) return;
    const pace = battle.isFast ? 2 : 1;
    atank.SetTimeScale(pace);
    this._shotCD -= GameFPS * pace;
    const centre = { x: this.x + PLACE_SIZE / 2, y: this.y + battle.deckY + PLACE_SIZE / 2 };
    const target = battle.aim ?? this.nearest(centre, battle.waves._enemys);
    if (!target) return;
    const wanted = Math.atan2(target.y - centre.y, target.x - centre.x) * Math_Rad2Deg + 90;
    const most = sd.rotSpd * GameFPS;
    atank.rotation += Math.min(most, Math.max(-most, wanted - atank.rotation));
    if (this._shotCD > 0) return;
    this._shotCD = sd.atkCD;
    atank.PlayAnim('atk1');
  }

  onTouchBegin({ x, y }: Point): boolean {
    if (this.lockTouch || !this.enableAI) return false;
    this.enableAI = false;
    this.storeX = this.x;
    this.storeY = this.y;
    this.offsetX = x - this.x;
    this.offsetY = y - this.y;
    this.battle.take(this);
    return true;
  }

  onTouchMove({ x, y }: Point): void {
    this.x = x - this.offsetX;
    this.y = y - this.offsetY;
  }

  onTouchEnd(): void {
    this.letGo();
    this.battle.TankMove(this);
  }

  /** The finger was taken away; its last place doesn't count. */
  onTouchCancel(): void {
    this.letGo();
    this.TweenBack();
  }

  /** Moves there and belongs there. */
  TweenTo(x: number, y: number, done?: () => void): void {
    this.storeX = x;
    this.storeY = y;
    this.lockTouch = true;
    this.engine.tweens.clear(this);
    this.engine.tweens.to<{ x: number; y: number }>(this, { x, y }, TWEEN_MS, {
      ease: 'cubicOut',
      done: () => {
        this.lockTouch = false;
        done?.();
      },
    });
  }

  TweenBack(): void {
    this.TweenTo(this.storeX, this.storeY);
  }

  private letGo(): void {
    this.battle.release(this);
    this.enableAI = true;
  }

  /** Shots leave from the mouth of their barrel. */
  private shoot(index: number): void {
    const { atank, attack, battle } = this;
    const { muzzle, share } = attack.shots[index]!;
    const [x, y] = muzzlesOf(this.lv)[muzzle]!;
    const angle = atank.rotation * Math_Deg2Rad;
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    battle.AddBullet(this, {
      x: this.x + JOINT.x + x * cos - y * sin,
      y: this.y + battle.deckY + JOINT.y + x * sin + y * cos,
      r: share * battle.force,
    });
  }

  private onComplete(anim: Anim): void {
    this.atank.PlayAnim(anim === 'atk1' ? 'atk2' : 'idle', this.atank.timeScale);
  }

  /** Of two that are as near, the one that came first. */
  private nearest(centre: Point, enemys: readonly GZombie[]): GZombie | undefined {
    let found: GZombie | undefined;
    let least = Number.POSITIVE_INFINITY;
    for (let at = 0; at < Math.min(MOST_TARGETS, enemys.length); at++) {
      const zombie = enemys[at]!;
      const way = Math.abs(zombie.x - centre.x) + Math.abs(zombie.y - centre.y);
      if (zombie.y <= TARGET_BELOW || way >= least) continue;
      found = zombie;
      least = way;
    }
    return found;
  }
}
