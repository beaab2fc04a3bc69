import { EGEM_CONSUME, ReportDef } from '../shell/report-def';
import type { Household } from './household';

/** Gems for four plants. */
export const AIRDROP_GEMS = 30;

/** The honeybee's four plants. They come after a video, also when gems are paid. */
export class AirDrop {
  constructor(private readonly parts: Pick<Household, 'common' | 'events' | 'notice' | 'player'>) {}

  canPay(): boolean {
    const { common, player } = this.parts;
    const isRich = player.CheckGemEnough(AIRDROP_GEMS);
    common.mpsdk.reportEvent(ReportDef.EVENT_DRONE_GEM, 'start');
    common.mpsdk.reportEvent(ReportDef.EVENT_DRONE_GEM, `${isRich}`);
    return isRich;
  }

  /** The gems go in the step that brings the plants. If they were spent meanwhile, the video alone pays. */
  deliver(forGems: boolean): void {
    const { events, notice, player } = this.parts;
    if (forGems && player.Gem >= AIRDROP_GEMS) player.moveGems(-AIRDROP_GEMS, EGEM_CONSUME.GEM_AIRDROP);
    notice.show('获得空投');
    events.event('GET_ONCE_DRONE');
  }
}
