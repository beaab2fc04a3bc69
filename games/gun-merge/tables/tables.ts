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
import { enemyLayout, onlinePrizeLayout } from './records';
import { SkillConfig } from './skill-config';
import { Table } from './table';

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
  const gun = new GunConfig(texts.gun, random, player);
  return {
    gun,
    enemy: new Table(texts.enemy, enemyLayout),
    character: new CharacterConfig(texts.character, gun),
    pet: new PetConfig(texts.pet, gun, player),
    skill: new SkillConfig(gun, player),
    map: new MapConfig(texts),
    achievement: new AchievementConfig(texts.achievement, player),
    dailyTask: new DailyTaskConfig(texts.dailytask, player),
    prize: new PrizeConfig(texts.prize, random),
    checkIn: new CheckInConfig(texts.check_in),
    airGift: new AirGiftConfig(texts.airgift, random),
    /** For time spent in the game, one step after another. */
    onlinePrize: new Table(texts.onlineprize, onlinePrizeLayout),
  };
}

export type Tables = ReturnType<typeof tablesOf>;
