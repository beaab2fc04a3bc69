/*
 * Gathers the rows from the other modules under the names of their sheets. The writer checks this
 * object first and then turns each key into the name of a JSON file in the archive, so a renamed
 * key renames a file. Some sheets get empty rows at their end, others go in as they are.
 */
import type { SheetName } from '../../../games/flower-defence/tables/sheets';
import { balance, deliveries, levelWaves } from './battle';
import { functionUnlock, mapUnlock } from './board';
import { cards, dress } from './garden';
import { ledger, levelPackets, withdraw } from './money';
import { nicknames } from './names';
import { plants } from './plants';
import { missions, signIn, treasures, tree, wheel } from './rewards';
import { shopSort, upgrades } from './shop';
import { zombies } from './zombies';

/** So many empty rows end a sheet, as readers of the format expect. */
const endBlank = <R extends object>(rows: readonly R[], count: number): readonly Partial<R>[] => [
  ...rows,
  ...Array.from({ length: count }, () => ({})),
];

/**
 * With satisfies, a name that SheetName lacks doesn't compile, while each sheet keeps its exact
 * row type. Partial lets a sheet be left out without an error here.
 */
export const sheets = {
  AchievementConfig_Achivement: missions,
  AirDropConfig_Sheet1: endBlank(deliveries, 16),
  DressConfig_Sheet1: endBlank(dress, 53),
  FunctionUnlockConfig_Sheet1: functionUnlock,
  LevelConfig_Level: levelWaves,
  MapUnlockConfig_Unlock: mapUnlock,
  moneyConfig_Sheet1: endBlank(levelPackets, 1),
  NameConfig_Sheet1: nicknames,
  NetWorkConfig_Sheet1: ledger,
  PlantsCard_Sheet1: cards,
  PlantsConfig_Logic: plants,
  PlantsUpgrade_Sheet1: upgrades,
  ShopSort_Sheet1: endBlank(shopSort, 16),
  SigninConfig_sign: signIn,
  TreasureDropConfig_Treasure: treasures,
  TreeConfig_Sheet1: endBlank(tree, 16),
  TurnTableConfig_TurnTable: endBlank(wheel, 2),
  WithdrawConfig_Sheet1: withdraw,
  ZombieBalance_Zombie: balance,
  ZombieConfig_Zombie: zombies,
} satisfies Partial<Record<SheetName, readonly object[]>>;
