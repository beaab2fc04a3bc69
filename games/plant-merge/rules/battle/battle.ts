/*
 * Describes the battle as types, so that plants, monsters and bullets can act on it without
 * knowing the classes behind it. They reach everything through one Battle object: Field holds the
 * monsters and takes in bullets and damage, and Beds answers for the plants' slots.
 */
import type { GameData } from '../../player/game-data';
import type { Household } from '../../player/household';
import type { Point, Rect } from '../../shell/places';
import type { BulletCfg, PlantCfg, ShuZhiCfg } from '../../tables/rows';
import type { BaseBuff, BuffManager, DefenseBuff } from './buffs';
import type { BaseBullet, Shot } from './bullets/base-bullet';
import type { FramePlayerManager } from './frame-player';
import type { Happenings } from './happenings';
import type { BaseMonster } from './monsters/base-monster';
import type { BasePlant } from './plants/base-plant';

/** What plants, monsters and bullets see of the battle, and what they change in it. */
export interface Battle extends Household {
  readonly gameData: GameData;
  readonly gameControl: Field;
  readonly grid: Beds;
  readonly buffs: BuffManager;
  readonly framePlayers: FramePlayerManager;
  readonly effects: Happenings;
}

export interface Field {
  /**
   * Milliseconds. It runs on during a pause, so a ring that measures its life by it ages then too.
   */
  readonly onlineTime: number;
  readonly monsterList: readonly BaseMonster[];
  createMonster(cfg: ShuZhiCfg | undefined, lane: number, bornY?: number): BaseMonster | undefined;
  removeMonster(monster: BaseMonster): void;
  addBuffMonster(shields: readonly DefenseBuff[]): void;
  addBullet(cfg: BulletCfg, shot: Shot, from: Point): void;
  /**
   * The callback gets the new bullet to adjust; fan() uses it to turn the bullet sideways and to
   * pass on the monsters to spare.
   */
  addBulletByPos(cfg: BulletCfg, shot: Shot, from: Point, change?: (bullet: BaseBullet) => void): void;
  /**
   * Bullets call this on themselves in the middle of a hit; meet() stops as soon as it finds
   * active false.
   */
  removeBullet(bullet: BaseBullet): void;
  doAOE(area: Rect, damage: number): void;
  doAOEByPath(lane: number, damage: number): void;
}

/** The slots on which the plants stand. */
export interface Beds {
  getEmptyPos(): number | undefined;
  hasRoom(slot: number): boolean;
  getMaxLvPos(): number | undefined;
  plantAt(slot: number): BasePlant | undefined;
  createItem(plant: BasePlant, cfg: PlantCfg, slot: number, bianyiId: number): void;
  /**
   * The slot may be empty: an aura checks only that its neighbours lie within the beds.
   */
  addBuffByIndex(slot: number, buff: BaseBuff): void;
}
