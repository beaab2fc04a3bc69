/** All sheets that the game knows. Their rows come as `<name>.json` in one archive; some were never delivered. */
export const sheetNames = [
  'AchievementConfig_Achivement',
  'AirDropConfig_Sheet1',
  'DressConfig_Sheet1',
  'FunctionUnlockConfig_Sheet1',
  'GardenBuff_Sheet1',
  'GardenDrop_Sheet1',
  'GardenLevel_Sheet1',
  'InvestConfig_Sheet1',
  'LevelConfig_Level',
  'MapUnlockConfig_Unlock',
  'moneyConfig_Sheet1',
  'NameConfig_Sheet1',
  'OrnamentConfig_Sheet1',
  'PlantsBook_Sheet1',
  'PlantsCard_Sheet1',
  'PlantsCardBuff_Sheet1',
  'PlantsConfig_Logic',
  'PlantsUpgrade_Sheet1',
  'ShopSort_Sheet1',
  'SigninConfig_sign',
  'TreasureDropConfig_Treasure',
  'TurnTableConfig_TurnTable',
  'ZombieBalance_Zombie',
  'ZombieConfig_Zombie',
  'WithdrawConfig_Sheet1',
  'NetWorkConfig_Sheet1',
  'TreeConfig_Sheet1',
] as const;

export type SheetName = (typeof sheetNames)[number];
export type SheetFile = `${SheetName}.json`;

export const fileOf = (sheet: SheetName): SheetFile => `${sheet}.json`;

/** Where the archive lies. */
export const ConfigUrl = 'res/conf/config.zip';
