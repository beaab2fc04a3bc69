import { PlantsConfigConfig } from '../tables/records';
import type { Household } from './household';

/** Beyond this level zombies are stronger than when the first records were written. */
const SAME = 10;
/** With each hit, the best plant of players who win a level takes at least this share of a zombie's life. */
const SHARE = 0.6;

/** Players with a record from before get the plant that others on their level have now: once, at the first start. */
export function catchUp({ config, events, gameMgr, own, player }: Household): void {
  if (own.hasCaughtUp) return;
  own.hasCaughtUp = true;
  gameMgr.SaveData();
  if (gameMgr.level <= SAME) return;
  const { HP } = config.GetZombieBalanceConfigByLevel(gameMgr.level) ?? { HP: 0 };
  const plants = config.GetDataList(PlantsConfigConfig);
  const { Level: level } = plants.find(({ Atk }) => Atk >= SHARE * HP) ?? plants.at(-1)!;
  if (level <= player.GetMaxUnlockPlantLevel()) return;
  // It waits for a free plot like one that was bought.
  events.event('SHOP_ADDPLANT', { level });
  gameMgr.CheckUpdateMaxUnlockLevel(level);
}
