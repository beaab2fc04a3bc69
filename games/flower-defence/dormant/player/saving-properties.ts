/*
 * Builds an object whose properties stand for fields of the player's save. Reading one goes
 * straight to the current data, and assigning one changes the field and then saves the game.
 */
import type { GameMgr } from '../../player/game-mgr';
import type { PlayerDataVO } from '../../player/player-data';

/** Fields of the save under names that write them at once. The game changes the fields themselves. */
const names = {
  lastAwardTime: 'lastAwardTime',
  getAwardTime: 'getawardtime',
  lastRestFreeEardDate: 'lastRestFreeEardDate',
  freeEardData: 'freeEardData',
  killCnt: 'killCnt',
  HamstekillCnt: 'hamstekillCnt',
  TreasureGuide: 'treasureGuide',
  HamsetGuide: 'hamsetGuide',
  TreasureAppearTimes: 'treasureAppearTimes',
  TreasureLastTime: 'treasureLastTime',
  HamsetAppearTimes: 'hamsetAppearTimes',
  HamsetLastTime: 'hamsetLastTime',
  PlantUnlock: 'plantUnlock',
  ZombieUnlock: 'zombieUnlock',
  DemoIdAward: 'demo_id_award',
  LoadDays: 'loadDays',
  LoadTime: 'loadTime',
  VideoNum: 'videoNum',
  profitRefreshTime: 'profitRefreshTime',
  today_num: 'today_num',
  total_num: 'total_num',
  old_profit: 'old_profit',
  yesterday_profit: 'yesterday_profit',
  shop_Discount: 'shop_Discount',
  LastAdLotteyTime: 'LastAdLotteyTime',
  LastGetLeaveCoinTime: 'lastGetLeaveCoinTime',
  lastMissionTime: 'lastMissionTime',
} as const satisfies Record<string, keyof PlayerDataVO>;

/**
 * The properties are made without an enumerable flag, so Object.keys and spreading find none of
 * them.
 */
export function savingProperties(game: GameMgr): object {
  const properties = Object.entries(names).map(([name, field]) => [
    name,
    {
      // The path is followed anew on each read, so a playerData object that has been replaced is
      // picked up.
      get: () => game.data.playerData[field],
      set: (value: never) => {
        game.data.playerData[field] = value;
        // Only assignment leads here. Changing something inside an object that was read from a
        // property doesn't save.
        game.SaveData();
      },
    },
  ]);
  return Object.defineProperties({}, Object.fromEntries(properties));
}
