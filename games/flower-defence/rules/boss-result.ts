import { Signal } from '#engine/signal';
import type { Household } from '../player/household';
import type { Welfare } from '../player/welfare/welfare';
import { GameDef, type Point } from '../shell/game-def';
import { TimeBindType } from '../shell/time-mgr';
import type { Windows } from '../shell/windows';
import type { EnemyMgr } from './enemy-mgr';
import type { FunctionUnlockMgr } from './lessons/function-unlock-mgr';

const TIMECOUNT = 5;
/** Checks so often whether a window covers it. */
const LOOK_MS = 300;

/** What a boss has brought. It pays at a tap, or by itself after five seconds. */
export class BossResult {
  isOpen = false;
  isSuccess = false;
  amount = 0;
  /** Seconds that have passed. */
  private cd = 0;
  private settle: () => boolean = () => false;
  /** For the view. */
  readonly changed = new Signal<[]>();

  constructor(
    private readonly parts: Household,
    private readonly welfare: Welfare,
    private readonly functions: FunctionUnlockMgr,
    enemies: EnemyMgr,
  ) {
    enemies.bossFell.on(this, (amount) => {
      welfare.lottery.lotteryCount += 1;
      this.show({ success: true, amount });
    });
  }

  get secondsLeft(): number {
    return TIMECOUNT - this.cd;
  }

  /** The level has been passed already: the boss was of the one before. */
  show(param: Windows['winFinishBoss']): void {
    if (this.isOpen) this.collect();
    const { events, gameMgr, owed, timer } = this.parts;
    const { success, amount, multi } = param;
    this.isOpen = true;
    this.isSuccess = success;
    this.amount = Math.floor(amount * (Number(multi) || 1));
    this.cd = 0;
    this.settle = owed.owe('coin', this.amount);
    events.event('ZOMBIEUNLOCK', success ? gameMgr.level - 1 : gameMgr.level);
    events.event('GAME_TREASURE_TIPS', 2);
    timer.addTimeEvent(1000, TimeBindType.Loop, this.count, this);
    this.reveal(param);
    events.event('ENEMY_BOSS_END');
  }

  /** The coins fly from there. */
  collect(point?: Point): void {
    if (!this.isOpen) return;
    const { engine, events, policy, timer } = this.parts;
    engine.timers.clear(this, 'reveal');
    policy.playButton();
    timer.removeTimeEvent(this.count, this);
    this.isOpen = false;
    if (this.settle()) events.event('GET_MANY_COIN', { amount: this.amount, ...(point && { point }) });
    this.changed.send();
    events.event('GAME_BOSSWIN_CLOSE');
    this.lead();
  }

  /** It comes over no other window: when that has closed, or never. It pays all the same. */
  private reveal(param: Windows['winFinishBoss']): void {
    const { engine, windows } = this.parts;
    if (!windows.isCovered) windows.showWindow('winFinishBoss', param);
    else engine.timers.after(this, LOOK_MS, () => this.isOpen && this.reveal(param), { name: 'reveal' });
  }

  private count(): void {
    this.cd += 1;
    this.changed.send();
    if (this.secondsLeft <= 0) this.collect();
  }

  /** What a won level opens. Of two packets that wait, the other lies in the list of packets. */
  private lead(): void {
    const { gameMgr, windows } = this.parts;
    const { functions, welfare } = this;
    const { level } = gameMgr;
    if (this.isSuccess) functions.onUnlockTesting();
    if (level === GameDef.SIGNLEVEL) {
      windows.showWhenCalm('WinSign', undefined, () => !gameMgr.signRecommend && !welfare.signIn.isTaken);
    }
    if (!this.isSuccess) return;
    windows.showWhenCalm('WinRedPacket', level - 1, () => !welfare.levelPackets.hasGotRed(level - 1));
  }
}
