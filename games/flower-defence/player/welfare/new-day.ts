import type { FlowerDefence } from '../../flower-defence';
import { TimeBindType } from '../../shell/time-mgr';
import { IsSameDay } from '../../shell/time-utils';

const MINUTE = 60_000;
const RAINS = 3;

/** What comes back every day, also in a page that stays open. */
export class NewDay {
  constructor(private readonly parts: Pick<FlowerDefence, 'events' | 'gameMgr' | 'player' | 'timer' | 'welfare'>) {}

  init(): void {
    this.check();
    this.parts.timer.addTimeEvent(MINUTE, TimeBindType.Loop, this.check, this);
  }

  check(): void {
    const { events, gameMgr, player, timer, welfare } = this.parts;
    const { playerData } = gameMgr.data;
    if (!IsSameDay(timer.ServerTime, player.GetLastGetLeaveCoinTime())) {
      playerData.exchangeGoldCount = 0;
      playerData.lotterySigned = false;
      playerData.fallRed_count = RAINS;
      playerData.treasureAppearTimes = 0;
      events.event('MAIN_PHONE_UPDATE');
    }
    welfare.wheel.refresh();
    player.LastGetLeaveCoinTime = timer.ServerTime;
  }
}
