import type {
  AchievementRecord,
  AirGiftRecord,
  CharacterRecord,
  CheckInRecord,
  DailyTaskRecord,
  EnemyRecord,
  GunPrice,
  GunRecord,
  MapBlock,
  MapPiece,
  MapTile,
  OnlinePrizeRecord,
  PetRecord,
  PrizeRecord,
  UpgradePrice,
} from './records';

export interface GunConfig {
  readonly MAX_GUN_LVL: number;
  readonly DEFAULT_GUN_ID: number;
  getConfig(id: number): GunRecord | null;
  getConfigByLv(level: number): GunRecord | null;
  getAllConfig(): GunRecord[];
  getPrice(level: number): GunPrice;
  GetFreeCoinByCarLvMax(): number;
  GetFreeDiamondByCarLvMax(): number;
  RandomOneFreeCar(): number;
  RandomOneBuyCar(): number;
}

export interface EnemyConfig {
  getConfig(id: number): EnemyRecord | null;
  getAllConfig(leaveOutChildren?: boolean): EnemyRecord[];
  appendSKNameToArr(names: string[]): void;
}

export interface CharacterConfig {
  readonly DEFAULT_CHARACTER_ID: number;
  getConfig(id: number): CharacterRecord | null;
  getBaseConfig(id: number): CharacterRecord | null;
  getAllConfig(): CharacterRecord[];
  getUpgradePrice(id: number, level: number): UpgradePrice;
  CalUpgradeValues(id: number): void;
  appendSKNameToArr(names: string[]): void;
}

export interface PetConfig {
  readonly FIRST_PET: number;
  getConfig(id: number): PetRecord | null;
  getBaseConfig(id: number): PetRecord | null;
  getAllConfig(): PetRecord[];
  getUpgradePrice(id: number, level: number): UpgradePrice;
  CalUpgradeValues(id: number): void;
  checkUnlockPet(): PetRecord[];
  appendSKNameToArr(names: string[]): void;
}

export interface MapConfig {
  getConfigMap(id: number): { id: number; maps: MapPiece[] } | null;
  getConfigTile(id: number): { id: number; tiles: MapTile[] } | null;
  getConfigBlock(id: number): { id: number; blocks: MapBlock[] } | null;
  getAllConfigMap(): { id: number; maps: MapPiece[] }[];
  /** The map that a stage is played on. */
  clamMapId(stageId: number): number;
  getMapImageList(mapId: number): string[];
}

export interface SkillConfig {
  readonly SKILL_COUNT: number;
  getSkillName(skill: number): string;
  getSkillIcon(skill: number): string;
  getSkillMaxLvl(skill: number): number;
  getSkillUnlockStage(skill: number): number;
  getSkill1Duration(): number;
  getSkill1FireRate(): number;
  getSkill1CDTime(): number;
  getSkill2Duration(): number;
  getSkill2CDTime(): number;
  getSkill3Duration(): number;
  getSkill3CDTime(): number;
  getSkill3Damage(): number;
  getSkill3DamageRange(): number;
  getUpgradePrice(skill: number, level: number): UpgradePrice;
  checkUnlockSkill(): number[];
}

export interface AchievementConfig {
  achiFinishTips: string[];
  getConfig(id: number): AchievementRecord | null;
  getAllConfig(): AchievementRecord[];
  getAllConfigPrevNull(): AchievementRecord[];
  checkStageUnlock(showTipNow?: boolean): void;
  checkCheckInDays(showTipNow?: boolean): void;
  checkWatchAdCnt(showTipNow?: boolean): void;
  checkGunUnlock(showTipNow?: boolean): void;
  checkKillEnemyCnt(showTipNow?: boolean): void;
}

export interface DailyTaskConfig {
  taskFinishTips: string[];
  getConfig(id: number): DailyTaskRecord | null;
  getAllConfig(): DailyTaskRecord[];
  checkTask(id: number, add?: number, showTipNow?: boolean): void;
}

export interface PrizeConfig {
  getConfigById(id: number): PrizeRecord | null;
  getAllConfig(): PrizeRecord[];
  getRandomPrize(): PrizeRecord | null;
}

export interface CheckInConfig {
  readonly MAX_DAY: number;
  getAllConfig(): CheckInRecord[];
  getConfigByDay(day: number, clamp?: boolean): CheckInRecord | null;
}

export interface AirGiftConfig {
  getConfig(id: number): AirGiftRecord | null;
  getAllConfig(): AirGiftRecord[];
  getRandomConfig(): AirGiftRecord | null;
}

export interface OnlinePrizeConfig {
  getConfigById(step: number): OnlinePrizeRecord | null;
}

/** All tables of one game. */
export interface Tables {
  readonly gun: GunConfig;
  readonly enemy: EnemyConfig;
  readonly character: CharacterConfig;
  readonly pet: PetConfig;
  readonly map: MapConfig;
  readonly skill: SkillConfig;
  readonly achievement: AchievementConfig;
  readonly dailyTask: DailyTaskConfig;
  readonly prize: PrizeConfig;
  readonly checkIn: CheckInConfig;
  readonly airGift: AirGiftConfig;
  readonly onlinePrize: OnlinePrizeConfig;
}
