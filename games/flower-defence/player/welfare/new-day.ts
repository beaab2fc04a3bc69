import { TimeBindType } from '../../shell/time-mgr';
import { IsSameDay } from '../../shell/time-utils';
import type { Household } from '../household';
import type { Wheel } from './wheel';

const MINUTE = 60_000;
const RAINS = 3;

/** What comes back every day, also in a page that stays open. */
export class NewDay {
  constructor(
    private readonly parts: Household,
    private readonly wheel: Wheel,
  ) {}

  init(): void {
    this.check();
    this.parts.timer.addTimeEvent(MINUTE, TimeBindType.Loop, this.check, this);
  }

  check(): void {
    const { events, gameMgr, player, timer } = this.parts;
    const { playerData } = gameMgr.data;
    if (!IsSameDay(timer.ServerTime, player.GetLastGetLeaveCoinTime())) {
      playerData.exchangeGoldCount = 0;
      playerData.lotterySigned = false;
      playerData.fallRed_count = RAINS;
      playerData.treasureAppearTimes = 0;
      events.event('MAIN_PHONE_UPDATE');
    }
    this.wheel.refresh();
    player.LastGetLeaveCoinTime = timer.ServerTime;
  }
}
