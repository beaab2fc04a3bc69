import { STEP_MS } from '#engine/time/step';
import { getSkillState } from '../../../player/skills';
import { SkillType } from '../../../shell/constant';
import { GameConfig, type Point, pathWidth } from '../../../shell/places';
import { numbers } from '../../../tables/numbers';
import type { BianyiCfg, BulletCfg } from '../../../tables/rows';
import type { Battle } from '../battle';
import type { BaseBuff } from '../buffs';
import type { BaseMonster, Collider } from '../monsters/base-monster';
import { getBianyiBuff } from './bianyi-buff';
import { burst, fan, fragments } from './on-impact';

/** How a bullet leaves its plant. */
export interface Shot {
  /** Degrees; 0 is straight up, positive turns right. */
  readonly rotation: number;
  /** The slot of the plant. */
  readonly index: number;
  /** Lanes beside the plant's own. */
  readonly laneOffset: number;
  readonly bianyiId: number;
}

/** So long a bullet takes to reach the lane beside its plant. */
const SLIDE_MS = 200;
const RADIUS = 20;
/** Bullets meet the feet first, but a hit is seen on the body. */
const BELLY = 28;
/** What the skill for all plants does to their bullets. */
const FAST = 1.5;

const radians = (degrees: number): number => (degrees * Math.PI) / 180;

/** Flies straight on and hits the monsters that it meets. */
export class BaseBullet {
  /** Where it is on the stage. */
  x: number;
  y: number;
  /** Pixels a step. */
  moveSpeedX: number;
  moveSpeedY: number;
  /** The picture's turn in degrees. */
  skinRotation: number;
  /** False once it has left the field. */
  active = true;
  readonly radius: number;
  readonly bianyi: BianyiCfg | undefined;
  /** Monsters that it has hit. Its children don't hit them again. */
  readonly behitList = new Set<BaseMonster>();
  protected flying = true;
  private readonly touching = new Set<Collider>();
  private baseDamage: number;
  /** Monsters that it has passed through. */
  private chuantouNum = 0;

  constructor(
    readonly game: Battle,
    readonly cfg: BulletCfg,
    readonly shot: Shot,
    from: Point,
  ) {
    const { confings, gameData } = game;
    this.x = from.x;
    this.y = from.y;
    const speed = cfg.speed * (getSkillState(gameData, SkillType.AtkSpeedUp) ? FAST : 1);
    this.moveSpeedX = speed * Math.sin(radians(shot.rotation));
    this.moveSpeedY = -speed * Math.cos(radians(shot.rotation));
    this.skinRotation = shot.rotation;
    this.radius = numbers(cfg.circularRadius)[0] || RADIUS;
    const bianyi = confings.getBianyiById(shot.bianyiId);
    this.bianyi = bianyi?.type === 1 ? bianyi : undefined;
    this.baseDamage = cfg.dps * this.strength;
  }

  /** What revives and a mutation make of its damage. */
  get strength(): number {
    return (this.bianyi?.attack || 1) * this.game.gameData.turnAddDpsFactor;
  }

  /** Less for each monster that it has passed through. */
  get damage(): number {
    return this.baseDamage * (this.pierces ? this.pierces ** this.chuantouNum : 1);
  }

  /** The share of damage left after each monster; 0 for those that end at the first. */
  protected get pierces(): number {
    return this.cfg.chuantou;
  }

  /** Comes onto the field. Those for the lanes beside the plant slide over first. */
  startMove(): void {
    const { laneOffset } = this.shot;
    if (laneOffset === 0) return;
    this.flying = false;
    const to = { x: this.x + laneOffset * pathWidth, y: this.y + (SLIDE_MS * this.moveSpeedY) / 13 };
    this.game.engine.tweens.to(this, to, SLIDE_MS, {
      done: () => {
        this.flying = true;
      },
    });
  }

  updateLogic(dt: number): void {
    if (this.isOut) {
      if (this.cfg.huili === 0 || this.y > 0) this.game.gameControl.removeBullet(this);
      else {
        this.moveSpeedY = Math.abs(this.moveSpeedY);
        this.y += this.moveSpeedY;
      }
      return;
    }
    if (!this.flying) return;
    this.x += (this.moveSpeedX * dt) / STEP_MS;
    this.y += (this.moveSpeedY * dt) / STEP_MS;
    this.skinRotation += this.cfg.spin;
  }

  /** Hits the monsters that it has run into since the last step. Each contact counts once, when it begins. */
  meet(monsters: readonly BaseMonster[]): void {
    for (const monster of monsters) {
      for (const collider of monster.colliders) {
        if (!this.active) return;
        if (!this.touches(monster, collider)) this.touching.delete(collider);
        else if (!this.touching.has(collider)) {
          this.touching.add(collider);
          this.onHit(monster, collider);
        }
      }
    }
  }

  /** What a hit does besides the damage. */
  protected createBuff(): BaseBuff | undefined {
    return undefined;
  }

  private get isOut(): boolean {
    return this.x > GameConfig.width || this.x < 0 || this.y > GameConfig.height || this.y < 0;
  }

  private touches(monster: BaseMonster, { x, y, width, height }: Collider): boolean {
    const left = monster.x + x;
    const top = monster.y + y;
    const dx = this.x - Math.min(left + width, Math.max(left, this.x));
    const dy = this.y - Math.min(top + height, Math.max(top, this.y));
    return dx * dx + dy * dy < this.radius * this.radius;
  }

  private onHit(target: BaseMonster, collider: Collider): void {
    const { cfg, game } = this;
    if (target.transparent || (this.behitList.has(target) && cfg.huili === 0)) return;
    this.behitList.add(target);
    game.sounds.playName(cfg.boomVoice);
    burst(this);
    game.effects.play(cfg.effect_Hit, { x: this.x, y: this.y - BELLY }, { scale: cfg.bili });
    const bianyiBuff = getBianyiBuff(this);
    if (cfg.split !== '0') target.beHit(collider, fragments(this), undefined, bianyiBuff);
    else target.beHit(collider, this.damage, this.createBuff(), bianyiBuff);
    fan(this);
    if (this.pierces) this.chuantouNum += 1;
    else game.gameControl.removeBullet(this);
  }
}
