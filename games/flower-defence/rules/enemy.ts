import type { Signal } from '#engine/signal';
import type { Buffs } from '../player/buffs';
import type { Household } from '../player/household';
import type { EnemySpawnInfo } from '../shell/events';
import { defs, type EntityName, GameDef, type Point } from '../shell/game-def';
import type { ZombieRow } from '../tables/rows';
import { zombieClips } from './clips';
import { Entity } from './entity';
import { ZOMBIE_SCALE, zombieSize } from './measures';

export const EEnemyState = { None: 0, Move: 1, MoveClick: 2, Hit: 3, Vertigo: 4, Max: 5 } as const;
export type EEnemyState = (typeof EEnemyState)[keyof typeof EEnemyState];

/** What hits: a plant's bullet, the hydrant, the popcorn machine, or a tap. */
export const EnumHitType = { Normal: 0, Special1: 1, Special2: 2, Max: 3 } as const;
export type EnumHitType = (typeof EnumHitType)[keyof typeof EnumHitType];

export const EBuffType = { Slow: 0, Frozen: 1, Stun: 2 } as const;
export type EBuffType = (typeof EBuffType)[keyof typeof EBuffType];

export interface EnemyBuff {
  /** Milliseconds that are left. */
  time: number;
  readonly type: EBuffType;
  /** What remains of the speed. */
  value: number;
}

/** What an effect on a zombie is called. */
export type Blow = 'hit' | 'crit' | 'specialHit1' | 'specialHit2';
export type Word = '减速' | '冰冻' | '眩晕' | '暴击';

/** All zombies together, as one of them sees them. */
interface Horde {
  DieEnemy: number;
  readonly bossFell: Signal<[coins: number]>;
  readonly nearHydrant: Signal<[]>;
  readonly struck: Signal<[enemy: Enemy, blow: Blow]>;
  readonly said: Signal<[enemy: Enemy, word: Word]>;
  readonly calmed: Signal<[enemy: Enemy]>;
  readonly died: Signal<[enemy: Enemy]>;
  GetEmemyConfigByID(id: number): ZombieRow | undefined;
  RemoveEntityFromView(enemy: Enemy): void;
}

export interface Path extends Household {
  readonly buffs: Buffs;
  readonly enemies: Horde;
}

/** The path's second point: from there one sees the fire hydrant. */
const BEFORE_HYDRANT = 2;

/** A zombie walks along the path to the house. Its place is that of its feet. */
export class Enemy extends Entity {
  readonly Config: ZombieRow;
  readonly TotalHp: number;
  CurHp: number;
  EnemyState: EEnemyState = EEnemyState.Move;
  /** The number of the path's point to which it walks. */
  mapIndex = -1;
  PathPoint: readonly Point[] = [];
  /** As drawn, before the board makes it smaller. */
  readonly width: number;
  readonly height: number;
  readonly buffs: EnemyBuff[] = [];
  protected coins: number;
  private readonly speed: number;
  /** What remains of it. */
  private share = 1;
  private hasHinted = false;
  private readonly box: readonly { x: number; y: number }[] = Array.from({ length: 4 }, () => ({ x: 0, y: 0 }));

  constructor(
    id: number,
    info: EnemySpawnInfo,
    readonly isBoss: boolean,
    protected readonly parts: Path,
    name: EntityName = defs.Enemy,
  ) {
    super(name, zombieClips);
    this.Config = parts.enemies.GetEmemyConfigByID(id)!;
    const { HP, Coin } = parts.config.GetZombieBalanceConfigByLevel(info.HP)!;
    this.TotalHp = this.CurHp = HP * info.HpMulti;
    this.coins = Coin * info.SPMulti * (1 + parts.buffs.getGoldIncreases());
    this.speed = this.Config.Speed * info.Speed;
    this.width = zombieSize.wide * this.Config.Scale;
    this.height = zombieSize.high * this.Config.Scale;
    this.PlayAnimation('move');
  }

  override UpdateFrame(ms: number): void {
    if (this.mapIndex < 0 || this.EnemyState === EEnemyState.Hit) return;
    this.zOrder = this.y;
    this.updateBuffs(ms);
    const goal = this.PathPoint[this.mapIndex];
    if (goal) this.walk(goal, ms);
    else this.arrive();
  }

  // Damage.

  reduceHp(damage: number, isCrit = false, type: EnumHitType = EnumHitType.Normal): void {
    if (!(damage > 0) || this.CurHp <= 0) return;
    const { enemies, gameMgr, policy } = this.parts;
    if (type === EnumHitType.Normal) policy.playSound(isCrit ? 'CRIT' : 'ATTACK');
    const blow = blowOf(type, isCrit);
    if (blow) enemies.struck.send(this, blow);
    this.CurHp -= gameMgr.isDoubleAtk ? 2 * damage : damage;
    if (this.CurHp <= 0) this.die();
  }

  SetCrit(): void {
    this.parts.enemies.said.send(this, '暴击');
  }

  SetSlowBuff(ms: number, value: number, isHeard = true): void {
    this.parts.enemies.said.send(this, '减速');
    if (isHeard) this.parts.policy.playSound('SLOWDOWN');
    this.setBuff(EBuffType.Slow, ms, value);
  }

  SetFrozenBuff(ms: number, isHeard = true): void {
    this.parts.enemies.said.send(this, '冰冻');
    if (isHeard) this.parts.policy.playSound('FREEZE');
    this.setBuff(EBuffType.Frozen, ms);
  }

  SetStunBuff(ms: number, isHeard = true): void {
    this.parts.enemies.said.send(this, '眩晕');
    if (isHeard) this.parts.policy.playSound('STUN');
    this.setBuff(EBuffType.Stun, ms);
  }

  /** Takes the place of the first of its kind that would end sooner; else it joins them, and the slowest counts. */
  setBuff(type: EBuffType, time: number, value = 0): void {
    if (this.CurHp <= 0) return;
    const shorter = this.buffs.find((buff) => buff.type === type && buff.time < time);
    if (shorter) Object.assign(shorter, { time, value });
    else this.buffs.push({ type, time, value });
  }

  has(type: EBuffType): boolean {
    return this.buffs.some((buff) => buff.type === type);
  }

  /** The corners of its body, clockwise from the upper left. The list is the same every time. */
  GetBoxList(): readonly Point[] {
    const { box, x, y } = this;
    const left = x - (ZOMBIE_SCALE * this.width - 30) / 2;
    const top = y - (ZOMBIE_SCALE * this.height - 20);
    const right = 2 * x - left;
    for (const [index, corner] of box.entries()) {
      corner.x = index === 0 || index === 3 ? left : right;
      corner.y = index < 2 ? top : y;
    }
    return box;
  }

  /** It has come to the end of the path. The board takes all zombies away at once. */
  protected arrive(): void {
    const { isBoss: IsBoss, CurHp, TotalHp, coins: amount } = this;
    this.parts.events.event('ENEMY_REACH_END', { IsBoss, multi: (TotalHp - CurHp) / TotalHp, amount });
  }

  /** Killed. The level may have been passed before it pays. */
  protected die(): void {
    const { enemies, gameMgr } = this.parts;
    enemies.RemoveEntityFromView(this);
    if (gameMgr.isBuffRed) this.coins *= 2;
    this.pay();
    enemies.died.send(this);
    this.count();
    this.parts.events.event('GAME_TREASURE_TIPS', 1);
  }

  protected pay(): void {
    const { enemies, events, player } = this.parts;
    if (this.isBoss) {
      enemies.bossFell.send(this.coins);
      return;
    }
    player.AddCoin(this.coins);
    events.event('ENEMY_DIE', { x: this.x, y: this.y - this.height + 50, coin: Math.floor(this.coins) });
  }

  /** Kills bring the treasure zombie and the hamster nearer. */
  protected count(): void {
    const { enemies, gameMgr, own } = this.parts;
    enemies.DieEnemy += 1;
    const { level } = gameMgr;
    const isTreasure =
      level >= GameDef.UnlockTreasure && own.treasureGuide === 1 && own.treasureAppearTimes < GameDef.TreasureCount;
    if (isTreasure) own.killCnt += 1;
    const isHamster = level >= GameDef.UnlockHamste && own.hamsetAppearTimes < GameDef.HamsteCount;
    if (isHamster) own.hamstekillCnt += 1;
    gameMgr.SaveData();
  }

  private walk(goal: Point, ms: number): void {
    const [dx, dy] = [goal.x - this.x, goal.y - this.y];
    const far = Math.hypot(dx, dy);
    const step = this.speed * ms * this.share;
    this.Orientation = dx >= 0 ? -1 : 1;
    if (step < far) {
      this.x += (dx / far) * step;
      this.y += (dy / far) * step;
      return;
    }
    this.x = goal.x;
    this.y = goal.y;
    this.mapIndex += 1;
    if (this.mapIndex !== BEFORE_HYDRANT || this.hasHinted) return;
    this.hasHinted = true;
    this.parts.enemies.nearHydrant.send();
  }

  /** The slowest of all counts. */
  private updateBuffs(ms: number): void {
    const { buffs, head } = this;
    if (buffs.length === 0) return;
    for (let i = buffs.length - 1; i >= 0; i--) {
      buffs[i]!.time -= ms;
      if (buffs[i]!.time <= 0) buffs.splice(i, 1);
    }
    this.share = head.rate = buffs.reduce((least, { value }) => Math.min(least, value), 1);
    // Removes the picture of a last blow, too.
    if (buffs.length === 0) this.parts.enemies.calmed.send(this);
  }
}

function blowOf(type: EnumHitType, isCrit: boolean): Blow | null {
  if (type === EnumHitType.Normal) return isCrit ? 'crit' : 'hit';
  if (type === EnumHitType.Special1) return 'specialHit1';
  return type === EnumHitType.Special2 ? 'specialHit2' : null;
}
