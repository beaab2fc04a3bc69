import { GameDef } from '../shell/game-def';
import { EGEM_CONSUME, ReportDef } from '../shell/report-def';
import type { Household } from './household';

/** 30 s in which all plants shoot twice as fast and zombies pay double. */
export class SpeedUp {
  constructor(
    private readonly parts: Household,
    private readonly plants: { readonly violentCD: number; startViolent(): void },
  ) {}

  /** Seconds. */
  get left(): number {
    return this.plants.violentCD;
  }

  /** Asked before anything is paid or watched. */
  hasRoom(): boolean {
    const hasRoom = this.left <= GameDef.VIOLENT_MAX - GameDef.VIOLENT;
    if (!hasRoom) this.parts.notice.show('已达加速上限');
    return hasRoom;
  }

  buy(): boolean {
    const { common, player } = this.parts;
    if (!this.hasRoom()) return false;
    const isRich = player.CheckGemEnough(GameDef.GemViolent);
    common.mpsdk.reportEvent(ReportDef.EVENT_VIOLENT_GEM, 'start');
    common.mpsdk.reportEvent(ReportDef.EVENT_VIOLENT_GEM, `${isRich}`);
    if (!isRich) return false;
    player.moveGems(-GameDef.GemViolent, EGEM_CONSUME.GEM_ACCELERATE);
    this.start();
    return true;
  }

  /** The player has watched a video for it. It counts, however much is left by now. */
  watched(): void {
    this.start();
    this.parts.notice.show('加速成功！');
  }

  private start(): void {
    const { gameMgr, policy } = this.parts;
    gameMgr.isAddBuffInThisLevel = true;
    gameMgr.isBuffRed = true;
    this.plants.startViolent();
    policy.playSound('SPEEDUP');
  }
}
