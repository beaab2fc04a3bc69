import type { SoundChannel } from '../screens';
import type { Tables } from '../tables/tables';

/** Progress of an achievement or a daily task. */
export interface ProgressRecord {
  id: number;
  finishNum: number;
  finish: boolean;
  got: boolean;
}

/** What the player's rules must know of the battle; the battle manager puts itself there. */
export interface RunningBattle {
  /** 0 the demonstration behind the main page, 1 a battle. */
  readonly gameStatus: number;
  /** The gun tried in this battle, 0 for none. */
  readonly tryGunId: number;
}

export type MergeCallback = (slot: number, level: number, isNewTop: boolean) => void;

/** The player's whole state. Every change is saved at once under its own key and told to the listeners. */
export interface PlayerData {
  readonly tables: Tables;
  battle: RunningBattle;

  // Stage
  stageId: number;
  /** 0 normal, 1 boss. */
  stageMode: number;
  getCurrStageMode(): number;
  setStageId(id: number): void;
  saveStageModeData(): void;
  isStageUnlock(stage: number): boolean;

  // Tutorial and switches
  newbieGuideStep: number;
  readonly isNewbiePlayer: boolean;
  readonly autoShoot: boolean;
  playSound(name: string, force?: boolean): void;
  playSoundSetVolum(name: string, volume: number, force?: boolean): void;
  playSoundLoop(name: string, force?: boolean): SoundChannel | undefined;
  tryMusicOn(): void;

  // Money
  readonly coinNum: number;
  readonly diamondNum: number;
  addCoinNum(amount: number, showFly?: boolean, adPos?: number): boolean;
  addDiamondNum(amount: number, from?: number, showFly?: boolean, adPos?: number): boolean;

  // Guns
  readonly carId: number;
  readonly carMaxLvl: number;
  readonly currCarOutputPerSec: number;
  getCurrCarMaxLvl(): number;
  changeUseCar(gunId: number, isTry?: boolean, force?: boolean): void;

  // Heroes, pets, skills
  readonly driverId: number;
  readonly petId: number;
  hasCharacter(id: number): boolean;
  getCharacterLvl(id: number): number;
  setCharacterId(id: number, isTry?: boolean, force?: boolean): boolean;
  hasPet(id: number): boolean;
  getPetLvl(id: number): number;
  hasSkill(id: number): boolean;
  getSkillLvl(id: number): number;

  // Counters and gates
  addKillEnemyCount(count: number): void;
  canShowLuckyBonusBeforeFinishPage(): boolean;

  /** The first thing in every frame of the battle manager, in seconds. */
  update(dt: number): void;
  /** Once the main page is up. */
  onEnterGame(): void;

  readonly onCarUseChange: ((gunId: number, isTry: boolean) => void)[];
}
