import type { EnemySpawnInfo } from '../shell/events';
import { defs, GameDef } from '../shell/game-def';
import { RandomBetweenInt } from '../shell/math-utils';
import { ReportDef } from '../shell/report-def';
import { TreasureDropConfigConfig } from '../tables/records';
import type { Loot } from '../tables/rows';
import { EEnemyState, Enemy, EnumHitType, type Path } from './enemy';
import type { DropItemData } from './loot/drop-item';
import type { DropItemMgr } from './loot/drop-item-mgr';

/** Taps don't hurt it before it has walked for so long. */
const GATE_MS = 300;
const TAP = 0.013;
/** After so long without a tap a hand shows again that it can be tapped. */
const HINT_MS = 4000;
/** Something falls each time it has lost such a share of its life, but not for ever. */
const STEP = 0.01;
const MOST_DROPS = 100;
/** Its sack is heavy: its legs move so much slower than those of others. */
const PACE = 0.8;
const SHOWER_MS = 100;

/** It stops the waves, and leaves its loot beside the path. */
export interface TreasurePath extends Path {
  readonly drops: DropItemMgr;
  readonly enemies: Path['enemies'] & {
    CanCreatnTreasure: boolean;
    readonly isBossNext: boolean;
    announceBoss(): void;
  };
}

/** A thief with a sack: it loses coins with every blow, and all of them in the end. */
export class Enemy_Treasure extends Enemy {
  private readonly drops: readonly DropItemData[];
  /** How many things fall when it dies. */
  private readonly most: number;
  /** What gold is worth. */
  private base = 1;
  /** Since the last tap. */
  private untouched = HINT_MS;
  private walked = 0;
  private lost = 0;
  private dropped = 0;

  constructor(
    id: number,
    info: EnemySpawnInfo,
    isBoss: boolean,
    protected override readonly parts: TreasurePath,
  ) {
    super(id, info, isBoss, parts, defs.Enemy_Treasure);
    const { StunGroup = [], Num = 2 } = parts.config.GetData(TreasureDropConfigConfig, id) ?? {};
    this.most = Num;
    this.drops = StunGroup.map((loot) => this.dropOf(loot));
    this.head.rate = PACE;
    // If the page closed while it was here, it comes back with the life that it had left.
    this.CurHp *= parts.owed.get('treasure') ?? 1;
    parts.gameMgr.isTreasure = true;
  }

  override UpdateFrame(ms: number): void {
    super.UpdateFrame(ms);
    this.walked += ms;
    this.untouched += ms;
    if (this.EnemyState === EEnemyState.Move && this.walked >= GATE_MS) this.EnemyState = EEnemyState.MoveClick;
  }

  /** A hand shows that it can be tapped. */
  get hasHint(): boolean {
    return this.untouched >= HINT_MS;
  }

  onClick(): void {
    this.untouched = 0;
    this.parts.policy.playSound('HAMMERHIT');
    if (this.EnemyState === EEnemyState.MoveClick) this.reduceHp(TAP * this.TotalHp, false, EnumHitType.Max);
  }

  override reduceHp(damage: number, isCrit = false, type: EnumHitType = EnumHitType.Normal): void {
    if (!(damage > 0) || this.CurHp <= 0) return;
    super.reduceHp(damage, isCrit, type);
    this.lost += damage;
    const isDue = this.lost >= STEP * this.TotalHp && this.dropped < MOST_DROPS;
    if (this.CurHp <= 0 || !isDue) return;
    this.lost = 0;
    this.dropped += 1;
    const { drops, owed } = this.parts;
    // What has fallen is no longer in the sack.
    owed.keep('treasure', this.CurHp / this.TotalHp);
    const place = { x: this.x, y: this.y - this.height / 3 };
    drops.CreateDropItem(this, place, this.rolled(this.drops[0]!), { deep: 100, rise: 80 });
  }

  // Nothing slows it.
  override SetSlowBuff(): void {}
  override SetFrozenBuff(): void {}
  override SetStunBuff(): void {}

  /** It has got away with what was left. */
  protected override arrive(): void {
    const { common, enemies } = this.parts;
    const left = `${Math.floor(this.CurHp / this.TotalHp)}`;
    common.mpsdk.reportEvent(ReportDef.TREASURE_KILL, 'false', left);
    enemies.RemoveEntityFromView(this);
    enemies.died.send(this);
    this.leave();
  }

  protected override die(): void {
    const { common, enemies, events } = this.parts;
    enemies.RemoveEntityFromView(this);
    enemies.died.send(this);
    this.shower();
    this.leave();
    common.mpsdk.reportEvent(ReportDef.TREASURE_KILL, 'true');
    events.event('GAME_TREASURE_TIPS', 1);
  }

  /** The waves go on. When only the boss is left, it is announced, whichever way this one has gone. */
  private leave(): void {
    const { enemies, gameMgr, owed, own } = this.parts;
    own.treasureGuide ||= 1;
    owed.settle('treasure');
    enemies.CanCreatnTreasure = false;
    if (enemies.isBossNext) enemies.announceBoss();
    gameMgr.isTreasure = false;
  }

  /** All that it still carries, one thing after another. It is owed from the start. */
  private shower(): void {
    const { drops, engine } = this.parts;
    const [each, last] = this.drops;
    for (let n = 1; n <= this.most; n++) {
      const data = n < this.most ? this.rolled(each!) : last!;
      if (data.type === 'red_packets' && !this.hasRed) continue;
      const settle = drops.owe(data);
      engine.timers.after(this, SHOWER_MS * n, () => this.scatter(data, Math.min(n, this.most - 1), settle));
    }
  }

  private scatter(data: DropItemData, n: number, settle: () => boolean): void {
    const { drops, engine } = this.parts;
    const spread = (most: number): number => RandomBetweenInt(engine.random, -most, most);
    const how = {
      aside: spread(this.width / 100 + 0.1 * n),
      deep: spread(this.height / 10 + 2 * n) - 30,
      rise: 100,
      sooner: 130 * n,
    };
    drops.CreateDropItem(this, { x: this.x, y: this.y - 200 }, data, how, settle);
  }

  /** Packets are opened in a window, ten in all. */
  private get hasRed(): boolean {
    const { player, windows } = this.parts;
    return windows.knows('WinRedOpen') && player.redReceiveCount < GameDef.Red_Receive_Count_Max;
  }

  private rolled(data: DropItemData): DropItemData {
    if (data.type !== 'gold_big') return data;
    return { ...data, count: (this.base * RandomBetweenInt(this.parts.engine.random, 70, 130)) / 100 };
  }

  private dropOf({ type, num }: Loot): DropItemData {
    const { config, gameMgr } = this.parts;
    if (type === 'gold' || type === 'gold_big') {
      this.base = config.GetZombieBalanceConfigByLevel(gameMgr.level)?.Coin2 ?? 0;
      return { type, count: this.base };
    }
    return { type, count: type === 'diamond' ? num / 5 : 0 };
  }
}
