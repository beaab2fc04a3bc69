import type { SkillType } from '../constant';
import { Amount } from '../core/amount';
import type { PlantMerge } from '../plant-merge';
import { initTuJian } from './bestiary';
import { initZhaLan } from './fences';
import { startDay } from './new-day';
import { initLastUnlock } from './open-level';
import { type Owed, payOwed } from './owed';
import { initSlotPlants, type PlantSlotVo } from './plant-slot-vo';
import { Saver } from './saver';
import { initSkills } from './skills';
import { newPlayer, type UserData } from './user-data';

/**
 * The player's record, and what the parts of the game share for as long as the page is open. The rules that change it
 * are plain functions, in the files around this one.
 */
export class GameData {
  userData: UserData = newPlayer();
  /** The plant that the buy button of each kind offers. */
  readonly lastUnlockIdByType = new Map<number, number>();
  /** Revives in this wave. Each makes the plants stronger. */
  turnRelifeCount = 0;
  /** The prize in the flying box until the player takes it: a skill, or `DIAMONDS`. */
  skillBoxId: number | undefined;
  /** Skills that are on. */
  readonly activeSkills = new Set<SkillType>();
  /** The player's name and points at the game server. Nobody is known there yet. */
  openid = '';
  jifen: number | undefined;
  private readonly saver: Saver;

  constructor(readonly game: PlantMerge) {
    this.saver = new Saver(this);
  }

  /** Loads the record and brings it up to this day and these tables. */
  login(): void {
    this.userData = this.saver.load();
    this.initData();
    initLastUnlock(this);
    initZhaLan(this);
    initTuJian(this);
    payOwed(this);
    this.saver.start();
  }

  /** What is due at each start, also on another day. */
  initData(): void {
    startDay(this);
    initSlotPlants(this);
    initSkills(this);
  }

  /** Stores the record as it is now. Soon after each change it is also stored by itself. */
  upload(): void {
    this.saver.save();
  }

  get gold(): Amount {
    return this.userData.gold;
  }

  set gold(gold: Amount | number) {
    this.userData.gold = new Amount(gold);
    this.game.messages.dispatch('gold_update');
  }

  get diamond(): Amount {
    return this.userData.diamond;
  }

  set diamond(diamond: Amount | number) {
    this.userData.diamond = new Amount(diamond);
    this.game.messages.dispatch('diamond_update');
  }

  /** Below 0 to spend: whoever spends has asked before whether there is enough. */
  addGold(amount: Amount | number): void {
    this.gold = this.gold.plus(amount);
  }

  addDiamond(amount: Amount | number): void {
    this.diamond = this.diamond.plus(amount);
  }

  /** Levels won. */
  get guanka(): number {
    return this.userData.guanka;
  }

  set guanka(level: number) {
    this.userData.guanka = level;
  }

  /** The level being played. */
  get currGuanka(): number {
    return this.userData.guanka + 1;
  }

  /** The grid, slot by slot. */
  get slots(): readonly PlantSlotVo[] {
    return Object.values(this.userData.slotPlants);
  }

  /** Plants are angry after a revive: a factor on all that they deal. */
  get turnAddDpsFactor(): number {
    return Math.min(1.5, 1 + 0.3 * this.turnRelifeCount);
  }

  /** Remembers something that is between two places, until `settle`. */
  owe(debt: Owed): Owed {
    this.userData.owed.push(debt);
    return debt;
  }

  /** The player has it, or it is back where it came from. */
  settle(debt: Owed): void {
    this.userData.owed = this.userData.owed.filter((each) => each !== debt);
  }
}
