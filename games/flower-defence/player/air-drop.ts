import { EGEM_CONSUME, ReportDef } from '../shell/report-def';
import type { Household } from './household';

/** Gems for four plants. */
export const AIRDROP_GEMS = 30;

/** The honeybee's four plants. They come after a video, also when gems are paid. */
export class AirDrop {
  constructor(private readonly parts: Household) {}

  canPay(): boolean {
    const { common, notice, player } = this.parts;
    const isRich = player.Gem >= AIRDROP_GEMS;
    common.mpsdk.reportEvent(ReportDef.EVENT_DRONE_GEM, 'start');
    common.mpsdk.reportEvent(ReportDef.EVENT_DRONE_GEM, `${isRich}`);
    if (!isRich) notice.show('钻石不足');
    return isRich;
  }

  /** The gems go in the step that brings the plants. If they were spent meanwhile, the video alone pays. */
  deliver(forGems: boolean): void {
    const { common, events, notice, player } = this.parts;
    if (forGems && player.Gem >= AIRDROP_GEMS) {
      player.Gem -= AIRDROP_GEMS;
      const spent = `${AIRDROP_GEMS}_${player.Gem}`;
      common.mpsdk.reportEvent(ReportDef.GEM_CONSUME, `${EGEM_CONSUME.GEM_AIRDROP}`, spent);
    }
    notice.show('获得空投');
    events.event('GET_ONCE_DRONE');
  }
}
