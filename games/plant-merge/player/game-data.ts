import { Debts } from '#kit/record/debts';
import { SavedRecord } from '#kit/record/saved-record';
import { Amount } from '../shell/amount';
import type { SkillType } from '../shell/constant';
import { makeTime } from '../shell/make-time';
import type { Household } from './household';
import { type Owings, shelfIn } from './owed';
import type { PlantSlotVo } from './plant-slot-vo';
import { newPlayer, readUserData, type UserData } from './user-data';

/**
 * The player's record, and what the parts of the game share for as long as the page is open. The rules that change it
 * are plain functions, in the files around this one.
 */
export class GameData {
  readonly userData: UserData;
  /** What is between two places, until it has arrived. */
  readonly debts: Debts<Owings>;
  /** The plant that the buy button of each kind offers. */
  readonly lastUnlockIdByType = new Map<number, number>();
  /** Revives in this wave. Each makes the plants stronger. */
  turnRelifeCount = 0;
  /** The prize in the flying box until the player takes it: a skill, or `DIAMONDS`. */
  skillBoxId: number | undefined;
  readonly activeSkills = new Set<SkillType>();
  /** The player's name and points at the game server. No player is known there yet. */
  openid = '';
  jifen: number | undefined;
  /** Since when the player is known there, in seconds. */
  createTime: number | undefined;
  private readonly saved: SavedRecord<UserData>;

  constructor(readonly game: Household) {
    this.saved = new SavedRecord(game.engine, { key: 'udataCache', fresh: newPlayer, read: readUserData });
    this.userData = this.saved.data;
    this.debts = new Debts(shelfIn(this.userData));
  }

  /** Stores the record as it is now. Soon after each change it is also stored by itself. */
  upload(): void {
    this.saved.write();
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

  /** Below 0 to spend: the caller has asked before whether there is enough. */
  addGold(amount: Amount | number): void {
    this.gold = this.gold.plus(amount);
  }

  addDiamond(amount: Amount | number): void {
    this.diamond = this.diamond.plus(amount);
  }

  /** The first day is reported more closely. */
  get createToday(): boolean {
    const { createTime, game } = this;
    return createTime !== undefined && makeTime(1000 * createTime) === makeTime(game.engine.clock.now());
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
}
