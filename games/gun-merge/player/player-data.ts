import type { Seams } from '#engine/seams/seams';
import type { Sound } from '#engine/sound/sound';
import type { Timers } from '#engine/time/timers';
import { Debts } from '#kit/record/debts';
import { CommonConfig } from '../shell/common-config';
import type { Day } from '../shell/days';
import type { PageCalls } from '../shell/page-calls';
import type { Growing } from '../shell/reward';
import type { ProgressRecord } from '../tables/owner';
import type { Tables } from '../tables/tables';
import * as actions from './actions';
import { type Owings, shelfIn } from './owed';
import { type OwnedList, ownedCharacters, ownedPets, ownedSkills } from './owned-list';
import { Saved } from './saved';

/** What the player's rules take from the world: the seams, the game's own timers and its sound. */
export interface World extends Seams {
  readonly timers: Timers;
  readonly sound: Sound;
}

/** What they must know of the battle. */
export interface RunningBattle {
  /** 0 the demonstration behind the main page, 1 a battle. */
  readonly gameStatus: number;
  /** The gun tried in this battle, 0 for none. */
  readonly tryGunId: number;
  /** It needs the player's thumb now. */
  readonly isFought: boolean;
}

/** Called after a merge, with the slot of the new gun. */
export type MergeCallback = (slot: number, level: number, isNewTop: boolean) => void;

const noDay: Day = { year: 0, month: 0, date: 0 };

/** A class whose methods are the functions of `actions.ts`. */
const Acting = class {} as new () => typeof actions;
Object.assign(Acting.prototype, actions);

/**
 * The player's whole state, group by group. Every change is saved at once under its own key and told to the listeners.
 * Two words mislead here and in all that is named after it: a car is a gun, and a driver a hero.
 */
export class PlayerData extends Acting {
  readonly saved: Saved;
  /** Rewards on their way to the player. */
  readonly owed: Debts<Owings>;
  /** `GameManager` sets it. */
  battle: RunningBattle = { gameStatus: 0, tryGunId: 0, isFought: false };
  /** What the operator has set, once its file has been read. */
  readonly settings = new CommonConfig();

  constructor(
    readonly world: World,
    readonly tables: Tables,
    readonly screens: PageCalls,
  ) {
    super();
    this.saved = new Saved(world.storage);
    this.owed = new Debts(shelfIn(this.saved));
    this.characters = ownedCharacters(this.saved, tables);
    this.pets = ownedPets(this.saved, tables);
    this.skills = ownedSkills(this.saved, tables);
  }

  /** The parts of the version that the settings page shows. */
  readonly version = '1.0.10';
  readonly resVersion = 3;
  readonly buildNum = 16;

  // Start
  /** Never owned a gun before this start. */
  isNewbiePlayer = true;
  /** Step of the tutorial: 0 none, 1 to 10 the first battles, 100 to 102 the first pet. */
  newbieGuideStep = 0;
  /** Seconds since the last run, and whether they were paid. */
  lastOfflineTime = 0;
  offlineRewardWasShown = false;
  /** The page was hidden for long, and what the park earned hasn't been told yet. */
  isBackFromAway = false;
  /** Seconds until the next save of the time. */
  lastSaveLogoutTime = 0;

  // Stage
  stageId = 1;
  /** 0 normal, 1 boss. */
  stageMode = 0;
  stageModeLast = 0;
  stageModeLastContCnt = 0;

  setStageId(id: number): void {
    this.stageId = id;
    this.saved.write('stageId', id);
  }

  saveStageModeData(): void {
    this.saved.write('stageMode', this.stageMode);
    this.saved.write('stageModeLast', this.stageModeLast);
    this.saved.write('stageModeLastContCnt', this.stageModeLastContCnt);
  }

  /** Reached in normal mode. */
  isStageUnlock(stage: number): boolean {
    return this.stageId > stage || (this.stageId === stage && this.stageMode === 0);
  }

  // Money
  coinNum = 0;
  diamondNum = 0;
  /** Percent on top of every gain of coins. */
  coinAddByDriver = 0;
  /** Free gifts of diamonds taken today. */
  todayGetFreeDiamondCnt = 0;
  readonly onCoinChange: ((total: number, amount: number) => void)[] = [];
  readonly onDiamondChange: ((total: number) => void)[] = [];

  // The park: ten slots for guns that earn coins
  /** The gun in each slot, 0 for none. */
  carParkList = this.emptyPark();
  /** 1 where a slot holds a gift box. */
  carParkBonusList = this.emptyPark();
  /** Seconds since each slot paid. */
  carLastOutputTi = this.emptyPark();
  /** How often each gun was ever placed. */
  readonly carBuyCountList = new Map<number, number>();
  /** Coins a second of the whole park. */
  currCarOutputPerSec = 0;
  /** The equipped gun. */
  carId = 0;
  /** The highest level so far. */
  carMaxLvl = 0;
  /** Merges so far. */
  carUpgradeCount = 0;
  /** What the main page sells, and what the shop gives for a video. */
  curRecommendCarId = 1;
  curFreeCarId = 0;
  readonly onAddCar: ((slot: number, gunId: number) => void)[] = [];
  readonly onCarOutput: ((coins: number, gunId: number, slot: number) => void)[] = [];
  readonly onCarUseChange: ((gunId: number, isTry: boolean) => void)[] = [];
  readonly onTotalOutputPerSecChange: ((coinsPerSecond: number) => void)[] = [];

  // Heroes, pets and skills
  readonly characters: OwnedList;
  /** The selected hero. */
  driverId = 0;
  hasCharacter = (id: number): boolean => this.characters.has(id);
  getCharacterLvl = (id: number): number => this.characters.level(id);
  giveCharacter = (id: number): void => this.characters.give(id);
  upgradeCharacter = (id: number, levels: number): boolean => this.characters.upgrade(id, levels);

  readonly pets: OwnedList;
  /** The pet at the hero's side, 0 for none. */
  petId = 0;
  hasPet = (id: number): boolean => this.pets.has(id);
  getPetLvl = (id: number): number => this.pets.level(id);
  givePet = (id: number): void => this.pets.give(id);
  upgradePet = (id: number, levels: number): boolean => this.pets.upgrade(id, levels);

  readonly skills: OwnedList;
  hasSkill = (id: number): boolean => this.skills.has(id);
  getSkillLvl = (id: number): number => this.skills.level(id);
  giveSkill = (id: number): void => this.skills.give(id);
  upgradeSkill = (id: number, levels: number): boolean => this.skills.upgrade(id, levels);

  ownedOf(kind: Growing): OwnedList {
    return { character: this.characters, pet: this.pets, skill: this.skills }[kind];
  }

  // Double output
  /** Seconds left. */
  doubleRemainTime = 0;
  doubleTimeFreeCnt = 0;
  /** Seconds until the time left is saved and told again. */
  ColdoubleSecTime = 0;
  readonly onDoubleRemainTimeChange: ((seconds: number) => void)[] = [];

  // Prizes for time spent in the game
  curOnlinePStep = 0;
  /** 1 when the step's prize is ready, or when all are taken. */
  isCanGetOnlinePrize = 0;
  onlinePrizeRemainTime = 0;
  readonly onOnlinePrizeRemainTimeChange: ((seconds: number) => void)[] = [];

  // The free gift and the air gift of the main page
  /** Seconds until the free gift is ready. */
  timeGetFree = 1;
  readonly ongetFreeTimeChange: ((seconds: number) => void)[] = [];
  /** The gift in the air, 0 for none; how long it stays, and when the next one comes. */
  airGiftId = 0;
  airGiftLeftTime = 0;
  airGiftNextTime = 0;
  readonly onCreateAirGift: ((id: number) => void)[] = [];
  readonly onDestroyAirGift: (() => void)[] = [];

  // The lucky wheel
  /** Spins left today, and spins before the big prize. */
  randomPrizeCnt = 0;
  lotteryYesBigCnt = 0;
  curRandomPrizeMul = 1;
  /** No time: 0 when the next spin is free. `isLotteryFree` answers, with spins that a video has paid for. */
  lotteryFreeTime = 0;

  // Check-in and login
  /** From this stage on the check-in opens by itself. */
  readonly SHOW_CHECKIN_PAGE_STATEID = 5;
  /** The day of the last one. */
  preCheckIn = noDay;
  totalCheckInDays = 0;
  /** The day of the last start. */
  preLogin = noDay;

  // Counters for a whole life
  watchAdCount = 0;
  shareCount = 0;
  /** One of the two has risen, and what it unlocks is the player's. */
  readonly onWatchedOrShared: (() => void)[] = [];
  killEnemyCount = 0;

  // Achievements and daily tasks
  achiList: ProgressRecord[] = [];
  taskList: ProgressRecord[] = [];

  // Sound and switches
  isSoundOpen = true;
  isMusicOn = true;
  /** The hero fires by itself. */
  autoShoot = true;
}
