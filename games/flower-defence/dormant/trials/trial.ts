import type { Promotion } from '../platform/host';
import type { Rooms } from '../rooms';

const LEAST_MS = 15_000;
/** The check comes half a second after the return, less a step. */
const LATER_MS = 480;

/** The player goes to another game. A return within 15 s doesn't count. */
export function tryGame(
  { game, host }: Pick<Rooms, 'game' | 'host'>,
  promotion: Promotion,
  place: number,
  tried: () => void,
): void {
  const { common, notice } = game;
  host.Ad.clickSync(promotion, place, (hasGone) => {
    if (!hasGone) return;
    const start = common.servertime.now;
    common.platform.setTryPlayCallBack(() => {
      if (common.servertime.now - start >= LEAST_MS + LATER_MS) tried();
      else notice.show('游戏时间小于15秒,不能领奖');
    });
  });
}
