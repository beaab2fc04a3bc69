/*
 * Turns the table texts into the one set of objects that the game asks for prices, draws and
 * goals. Each text goes to its table together with the layout that tells how to read its columns,
 * and tables that depend on chance or progress also share one random source and one way to the
 * player. The list of names is also the source of the text type, so a new name without a text
 * fails to compile.
 */
import type { Random } from '#engine/seams/random';
import { AchievementConfig } from './achievement-config';
import { AirGiftConfig } from './air-gift-config';
import { CharacterConfig } from './character-config';
import { CheckInConfig } from './check-in-config';
import { DailyTaskConfig } from './daily-task-config';
import { GunConfig } from './gun-config';
import { MapConfig } from './map-config';
import type { Owner } from './owner';
import { PetConfig } from './pet-config';
import { PrizeConfig } from './prize-config';
import * as records from './records';
import { SkillConfig } from './skill-config';
import { type Around, Table } from './table';

/** Every table file. */
export const tableNames = [
  'gun',
  'enemy',
  'character',
  'pet',
  'dailytask',
  'achievement',
  'onlineprize',
  'airgift',
  'prize',
  'check_in',
  'map_all',
  'tiles_all',
  'blocks_all',
] as const;

/** Their texts. */
export type TableTexts = Readonly<Record<(typeof tableNames)[number], string>>;

/** All tables of one game. Their prices, draws and goals follow its player. */
export function tablesOf(texts: TableTexts, random: Random, player: () => Owner) {
  // The player comes as a function because it is itself built with these tables and doesn't exist
  // yet. It may be called only once the player is there, not while the tables are built.
  const around: Around = { random, player };
  const gun = new GunConfig(texts.gun, records.gunLayout, around);
  return {
    gun,
    enemy: new Table(texts.enemy, records.enemyLayout),
    character: new CharacterConfig(texts.character, records.characterLayout, around, gun),
    pet: new PetConfig(texts.pet, records.petLayout, around, gun),
    skill: new SkillConfig(gun, player),
    map: new MapConfig(texts),
    achievement: new AchievementConfig(texts.achievement, records.achievementLayout, around),
    dailyTask: new DailyTaskConfig(texts.dailytask, records.dailyTaskLayout, around),
    prize: new PrizeConfig(texts.prize, records.prizeLayout, around),
    checkIn: new CheckInConfig(texts.check_in, records.checkInLayout),
    airGift: new AirGiftConfig(texts.airgift, records.airGiftLayout, around),
    /** For time spent in the game, one step after another. */
    onlinePrize: new Table(texts.onlineprize, records.onlinePrizeLayout),
  };
}

/**
 * Follows the returned object, so a table added there is known here too.
 */
export type Tables = ReturnType<typeof tablesOf>;
