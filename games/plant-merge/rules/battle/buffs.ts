import type { GameData } from '../../player/game-data';
import { getSkillState } from '../../player/skills';
import { BuffType, SkillType } from '../../shell/constant';

/**
 * A timed effect on a plant or a monster. A carrier keeps one of each type. A second one of the type only starts the
 * first one's clock again; its own value and time don't count.
 */
export class BaseBuff {
  /** Milliseconds since it began or was begun anew. */
  passtime = 0;

  constructor(
    readonly type: BuffType,
    readonly value: number,
    public time: number,
    /** What bosses get in place of `value`. */
    readonly bossValue = 0,
  ) {}

  get active(): boolean {
    return this.passtime <= this.time;
  }

  plus(_second: BaseBuff): void {
    this.passtime = 0;
  }

  updateLogic(dt: number): void {
    if (this.active) this.passtime += dt;
  }

  /** Ends with the next step. */
  clear(): void {
    this.time = 0;
    this.passtime = 0;
  }
}

/** Changes a plant's gap between shots. It waits while the skill for all plants is on. */
export class AttackSpeedBuff extends BaseBuff {
  constructor(
    private readonly data: GameData,
    factor: number,
    time: number,
  ) {
    super(BuffType.AttackSpeed, factor, time);
  }

  override get active(): boolean {
    return !getSkillState(this.data, SkillType.AtkSpeedUp) && super.active;
  }
}

/** A kind that has only its numbers. */
const plain = (type: BuffType) =>
  class extends BaseBuff {
    constructor(value = 0, time = 0, bossValue = 0) {
      super(type, value, time, bossValue);
    }
  };

export const MoveSpeedBuff = plain(BuffType.MoveSpeed);
export const IceBuff = plain(BuffType.Ice);
export const HitBackBuff = plain(BuffType.HitBack);
/** Kills at once, but no boss. */
export const KillBuff = plain(BuffType.Kill);
/** A meteor: takes a share of the hit points at once. */
export const YunShiBuff = plain(BuffType.YunShi);

/** A shield: it takes the damage until it is used up. */
export class DefenseBuff extends BaseBuff {
  /** What is left of it. */
  defenseHp: number;

  constructor(private maxHp: number) {
    super(BuffType.Defense, 0, 0);
    this.defenseHp = maxHp;
  }

  /** A blow that is larger than what is left ends here too. */
  absorb(damage: number): void {
    this.defenseHp = Math.max(0, this.defenseHp - damage);
  }

  /** The same from 0 to 1. */
  get hpprogress(): number {
    return this.defenseHp / this.maxHp;
  }

  override get active(): boolean {
    return this.defenseHp > 0;
  }

  /** A shield that still holds stays as it is; a broken one is replaced. */
  override plus(second: BaseBuff): void {
    if (this.active || !(second instanceof DefenseBuff)) return;
    this.defenseHp = this.maxHp = second.defenseHp;
  }
}

/** Takes a share of the hit points every so often. */
export class PoisoningBuff extends BaseBuff {
  /** The clock time of the next tick. */
  private cdTime: number;

  constructor(
    share: number,
    bossShare: number,
    time: number,
    private readonly interval: number,
  ) {
    super(BuffType.Poisoning, share, time, bossShare);
    this.cdTime = interval;
  }

  override plus(second: BaseBuff): void {
    super.plus(second);
    this.cdTime = this.interval;
  }

  /** Asked once a step: whether a tick is due. */
  isActive(): boolean {
    if (!this.active || this.passtime <= this.cdTime) return false;
    this.cdTime = this.passtime + this.interval;
    return true;
  }
}

export interface Buffs {
  [BuffType.AttackSpeed]?: AttackSpeedBuff;
  [BuffType.MoveSpeed]?: BaseBuff;
  [BuffType.Ice]?: BaseBuff;
  [BuffType.Defense]?: DefenseBuff;
  [BuffType.Poisoning]?: PoisoningBuff;
}

/** Moves the clocks of all buffs, once a step and after all carriers have acted on them. */
export class BuffManager {
  private readonly buffs = new Set<BaseBuff>();

  give(carrier: Buffs, buff: BaseBuff): void {
    const held: Partial<Record<BuffType, BaseBuff>> = carrier;
    const first = held[buff.type];
    if (first) {
      first.plus(buff);
      return;
    }
    held[buff.type] = buff;
    this.buffs.add(buff);
  }

  /** A carrier has left, or begins anew. */
  forget(carrier: Buffs): void {
    const held: Partial<Record<BuffType, BaseBuff>> = carrier;
    for (const buff of Object.values(held)) this.buffs.delete(buff);
  }

  updateLogic(dt: number): void {
    for (const buff of this.buffs) buff.updateLogic(dt);
  }
}
