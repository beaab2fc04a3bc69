import type { Seams } from '#engine/seams/seams';
import type { Timers } from '#engine/time/timers';
import { Debts } from '#kit/record/debts';
import { CommonConfig } from '../shell/common-config';
import type { Day } from '../shell/days';
import type { PageCalls } from '../shell/page-calls';
import type { Growing } from '../shell/reward';
import type { Tables } from '../tables/tables';
import { airGiftUpdate, openAirGift } from './air-gift';
import * as collection from './collection';
import * as counters from './counters';
import * as daily from './daily';
import * as double from './double-time';
import { hasOfflineReward, onComeBack, onComeHome, onEnterGame } from './enter-game';
import * as park from './gun-park';
import { initLocalData } from './load';
import * as money from './money';
import * as online from './online-prize';
import { type Owings, shelfIn } from './owed';
import type { OwnedList } from './owned-list';
import * as progress from './progress';
import { Saved } from './saved';
import * as sounds from './sounds';
import { saveLogoutTime, update } from './update';

/** What the player's rules take from the world: the seams and the game's own timers. */
export interface World extends Seams {
  readonly timers: Timers;
}

/** What they must know of the battle. */
export interface RunningBattle {
  /** 0 the demonstration behind the main page, 1 a battle. */
  readonly gameStatus: number;
  /** The gun tried in this battle, 0 for none. */
  readonly tryGunId: number;
}

/** Told where two guns merged, into which level, and whether it is the highest so far. */
export type MergeCallback = (slot: number, level: number, isNewTop: boolean) => void;

const noDay: Day = { year: 0, month: 0, date: 0 };

/**
 * The player's whole state, and what can be done with it, group by group. Every change is saved at once under its own
 * key and told to the listeners.
 */
export class PlayerData {
  readonly saved: Saved;
  /** Rewards on their way to the player. */
  readonly owed: Debts<Owings>;
  /** The battle manager puts itself here. */
  battle: RunningBattle = { gameStatus: 0, tryGunId: 0 };
  /** What the operator has set, once its file has been read. */
  readonly settings = new CommonConfig();

  constructor(
    readonly world: World,
    readonly tables: Tables,
    readonly screens: PageCalls,
  ) {
    this.saved = new Saved(world.storage);
    this.owed = new Debts(shelfIn(this.saved));
    this.characters = collection.ownedCharacters(this.saved, tables);
    this.pets = collection.ownedPets(this.saved, tables);
    this.skills = collection.ownedSkills(this.saved, tables);
  }

  /** The parts of the version that the settings page shows. */
  readonly version = '1.0.10';
  readonly resVersion = 3;
  readonly buildNum = 16;

  // Start
  initLocalData = initLocalData;
  onEnterGame = onEnterGame;
  onComeBack = onComeBack;
  onComeHome = onComeHome;
  /** Never owned a gun before this start. */
  isNewbiePlayer = true;
  /** Step of the tutorial: 0 none, 1 to 10 the first battles, 100 to 102 the first pet. */
  newbieGuideStep = 0;
  /** Seconds since the last run, and whether they were paid. */
  lastOfflineTime = 0;
  offlineRewardWasShown = false;
  /** The page was hidden for long, and what the park earned hasn't been told yet. */
  isBackFromAway = false;
  hasOfflineReward = hasOfflineReward;

  // Every frame
  update = update;
  saveLogoutTime = saveLogoutTime;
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
  todayGetFreeDiamondCnt = 0;
  addCoinNum = money.addCoinNum;
  addDiamondNum = money.addDiamondNum;
  payForGun = money.payForGun;
  countFreeDiamondGift = money.countFreeDiamondGift;
  readonly onCoinChange: ((total: number, amount: number) => void)[] = [];
  readonly onDiamondChange: ((total: number) => void)[] = [];

  // The park: ten slots for guns that earn coins
  readonly MAX_CAR_NUM = park.MAX_CAR_NUM;
  /** The gun in each slot, 0 for none. */
  carParkList = park.emptyPark();
  /** 1 where a slot holds a gift box. */
  carParkBonusList = park.emptyPark();
  /** Seconds since each slot paid. */
  carLastOutputTi = park.emptyPark();
  /** How often each gun was ever placed. */
  readonly carBuyCountList = new Map<number, number>();
  /** Coins a second of the whole park. */
  currCarOutputPerSec = 0;
  /** The equipped gun. */
  carId = 0;
  /** The highest level so far. */
  carMaxLvl = 0;
  carUpgradeCount = 0;
  /** What the main page sells, and what the shop gives for a video. */
  curRecommendCarId = 1;
  curFreeCarId = 0;
  getCarIdByIdx = park.getCarIdByIdx;
  isBonusPark = park.isBonusPark;
  getEmptyParkIdx = park.getEmptyParkIdx;
  getEmptyParkCount = park.getEmptyParkCount;
  getBonusParkCount = park.getBonusParkCount;
  haveCarCountInPark = park.haveCarCountInPark;
  GetCarHasBuyCount = park.GetCarHasBuyCount;
  getCurrCarMaxLvl = park.getCurrCarMaxLvl;
  reCalCarOutputPerSec = park.reCalCarOutputPerSec;
  refreshOutput = park.refreshOutput;
  offlineCarsProfit = park.offlineCarsProfit;
  AddCar = park.AddCar;
  MoveCar = park.MoveCar;
  MoveOrUpgradeCar = park.MoveOrUpgradeCar;
  UpgradeCar = park.UpgradeCar;
  UpgradeCarLvl = park.UpgradeCarLvl;
  deleteCar = park.deleteCar;
  giveParkBonus = park.giveParkBonus;
  deleteParkBonus = park.deleteParkBonus;
  changeUseCar = park.changeUseCar;
  setRecommendCar = park.setRecommendCar;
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
  setCharacterId = collection.setCharacterId;

  readonly pets: OwnedList;
  /** The pet at the hero's side, 0 for none. */
  petId = 0;
  hasPet = (id: number): boolean => this.pets.has(id);
  getPetLvl = (id: number): number => this.pets.level(id);
  givePet = (id: number): void => this.pets.give(id);
  upgradePet = (id: number, levels: number): boolean => this.pets.upgrade(id, levels);
  setPetId = collection.setPetId;
  unEquipPet = collection.unEquipPet;

  readonly skills: OwnedList;
  hasSkill = (id: number): boolean => this.skills.has(id);
  getSkillLvl = (id: number): number => this.skills.level(id);
  giveSkill = (id: number): void => this.skills.give(id);
  upgradeSkill = (id: number, levels: number): boolean => this.skills.upgrade(id, levels);
  canAnyUpgrade = collection.canAnyUpgrade;

  ownedOf(kind: Growing): OwnedList {
    return { character: this.characters, pet: this.pets, skill: this.skills }[kind];
  }

  // Double output
  /** Seconds left. */
  doubleRemainTime = 0;
  doubleTimeFreeCnt = 0;
  /** Seconds until the time left is saved and told again. */
  ColdoubleSecTime = 0;
  getDoubleTimeData = double.getDoubleTimeData;
  GiveDoubleTime = double.GiveDoubleTime;
  saveDoubleRemainTime = double.saveDoubleRemainTime;
  saveDoubleTimeFreeCnt = double.saveDoubleTimeFreeCnt;
  readonly onDoubleRemainTimeChange: ((seconds: number) => void)[] = [];

  // Prizes for time spent in the game
  curOnlinePStep = 0;
  /** 1 when the step's prize is ready, or when all are taken. */
  isCanGetOnlinePrize = 0;
  onlinePrizeRemainTime = 0;
  initOnlinePrize = online.initOnlinePrize;
  nextOnlinePrize = online.nextOnlinePrize;
  saveOnlinePrizeRemainTime = online.saveOnlinePrizeRemainTime;
  readonly onOnlinePrizeRemainTimeChange: ((seconds: number) => void)[] = [];

  // The free gift and the air gift of the main page
  /** Seconds until the free gift is ready. */
  timeGetFree = 1;
  readonly ongetFreeTimeChange: ((seconds: number) => void)[] = [];
  /** The gift in the air, 0 for none; how long it stays, and when the next one comes. */
  airGiftId = 0;
  airGiftLeftTime = 0;
  airGiftNextTime = 0;
  airGiftUpdate = airGiftUpdate;
  openAirGift = openAirGift;
  readonly onCreateAirGift: ((id: number) => void)[] = [];
  readonly onDestroyAirGift: (() => void)[] = [];

  // The lucky wheel
  /** Spins left today, and spins before the big prize. */
  randomPrizeCnt = 0;
  lotteryYesBigCnt = 0;
  curRandomPrizeMul = 1;
  /** 0 when the next spin is free. */
  lotteryFreeTime = 0;
  getLotteryData = daily.getLotteryData;
  cutLotteryCnt = daily.cutLotteryCnt;
  refreshLotteryTime = daily.refreshLotteryTime;
  isLotteryFree = daily.isLotteryFree;
  resetRandomPrizeMul = daily.resetRandomPrizeMul;

  // Check-in and login
  /** From this stage on the check-in opens by itself. */
  readonly SHOW_CHECKIN_PAGE_STATEID = 5;
  preCheckIn = noDay;
  totalCheckInDays = 0;
  getCheckInData = daily.getCheckInData;
  hasCheckInReward = daily.hasCheckInReward;
  isCheckInDue = daily.isCheckInDue;
  saveCheckInData = daily.saveCheckInData;
  preLogin = noDay;
  getLoginData = daily.getLoginData;
  saveLoginDate = daily.saveLoginDate;

  // The lucky box, before an air gift or a battle's result
  canShowLuckyBonusBeforeAirGift = daily.canShowLuckyBonusBeforeAirGift;
  canShowLuckyBonusAdBeforeAirGift = daily.canShowLuckyBonusAdBeforeAirGift;
  canShowLuckyBonusBeforeFinishPage = daily.canShowLuckyBonusBeforeFinishPage;
  canShowLuckyBonusAdBeforeFinishPage = daily.canShowLuckyBonusAdBeforeFinishPage;

  // Counters for a whole life
  watchAdCount = 0;
  shareCount = 0;
  killEnemyCount = 0;
  addWatchAdCount = counters.addWatchAdCount;
  addShareCount = counters.addShareCount;
  addKillEnemyCount = counters.addKillEnemyCount;

  // Achievements and daily tasks
  achiList: progress.ProgressRecord[] = [];
  taskList: progress.ProgressRecord[] = [];
  initAchi = progress.initAchi;
  getAchi = progress.getAchi;
  newAchi = progress.newAchi;
  saveAchi = progress.saveAchi;
  notGotAchiAward = progress.notGotAchiAward;
  initTask = progress.initTask;
  getTask = progress.getTask;
  saveTask = progress.saveTask;
  notGotTaskAward = progress.notGotTaskAward;

  // Sound and switches
  isSoundOpen = true;
  isMusicOn = true;
  /** The hero fires by itself. */
  autoShoot = true;
  soundOn = sounds.soundOn;
  soundOff = sounds.soundOff;
  musicOn = sounds.musicOn;
  musicOff = sounds.musicOff;
  tryMusicOn = sounds.tryMusicOn;
  playSound = sounds.playSound;
  playSoundSetVolum = sounds.playSoundSetVolum;
  playSoundLoop = sounds.playSoundLoop;
}
