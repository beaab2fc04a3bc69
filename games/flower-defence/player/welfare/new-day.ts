/*
 * Compares the server's day with that of the last check, once at the start and then every minute,
 * and resets the daily counters in the shared save when the two differ.
 */
import { TimeBindType } from '../../shell/time-mgr';
import { IsSameDay } from '../../shell/time-utils';
import type { Household } from '../household';
import type { Wheel } from './wheel';

const MINUTE = 60_000;
const RAINS = 3;

/** What comes back every day, also in a page that stays open. */
export class NewDay {
  constructor(
    private readonly parts: Pick<Household, 'events' | 'gameMgr' | 'own' | 'timer'>,
    private readonly wheel: Wheel,
  ) {}

  init(): void {
    this.check();
    this.parts.timer.addTimeEvent(MINUTE, TimeBindType.Loop, this.check, this);
  }

  check(): void {
    const { events, gameMgr, own, timer } = this.parts;
    if (!IsSameDay(timer.ServerTime, own.lastGetLeaveCoinTime)) {
      own.exchangeGoldCount = 0;
      own.lotterySigned = false;
      own.fallRed_count = RAINS;
      own.treasureAppearTimes = 0;
      events.event('MAIN_PHONE_UPDATE');
    }
    this.wheel.refresh();
    // Stamped after the comparison. Set before it, each check would find the same day and reset
    // nothing.
    own.lastGetLeaveCoinTime = timer.ServerTime;
    gameMgr.SaveData();
  }
}
