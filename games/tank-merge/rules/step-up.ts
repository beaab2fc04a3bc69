import { Setting } from '../tables/game-value';
import type { GBattle } from './g-battle';
import type { World } from './world';

/** Offered are only levels above this one, and none as high as the player's best plants. */
const ABOVE = 4;
const BELOW_BEST = 4;
const MOST_UP = 3;

/** The level that a player with such plants may get instead of this one; the same when there is none. */
export const higherLevel = (level: number, highestTank: number): number =>
  level + Math.min(Math.max(highestTank - BELOW_BEST - level, 0), MOST_UP);

/** Milliseconds until the next such offer. */
export const offerPause = (level: number): number => Math.min(5000 * level, 30000);

/**
 * Gives a plant that is due. Now and then the player may have a higher one for a video. `key` is where the record keeps
 * the time of the next offer.
 */
export function giveOrStepUp(
  { boxes }: Pick<GBattle, 'boxes'>,
  { data, util, ui }: Pick<World, 'data' | 'util' | 'ui'>,
  key: 'freeLvTick' | 'Compose_freeLvTick',
  level: number,
  give: (level: number) => void,
): void {
  const higher = higherLevel(level, data.role.highestTank);
  const now = util.SystemMillionSecond();
  const isOffered =
    higher > level &&
    higher > ABOVE &&
    higher < data.allSeeds.MaxTankLv &&
    now >= data.GetCustomData(key) &&
    util.RandomRangeFloat(0, 100) < data.GameValue(Setting.freeLvPercent);
  if (!isOffered) {
    give(level);
    return;
  }
  /** The level that the player has already. */
  let given = 0;
  const accept = (): void => {
    // A second video for the same plant.
    if (given === higher) return;
    data.SetCustomData(key, now + offerPause(level));
    const isLate = given > 0;
    given = higher;
    // The plain one is given already: the video ended late.
    if (isLate) boxes.add(1, { level: higher });
    else give(higher);
  };
  const decline = (): void => {
    given = level;
    give(level);
  };
  ui.UIFreeTankUp.Show(accept, decline, level, higher);
}
