import type { Random } from '#engine/seams/random';
import type { PlayerData } from '../player/player-data';
import { AchievementConfig } from './achievement-config';
import { AirGiftConfig } from './air-gift-config';
import { CharacterConfig } from './character-config';
import { CheckInConfig } from './check-in-config';
import { DailyTaskConfig } from './daily-task-config';
import { EnemyConfig } from './enemy-config';
import { GunConfig } from './gun-config';
import { MapConfig, type MapTexts } from './map-config';
import { OnlinePrizeConfig } from './online-prize-config';
import { PetConfig } from './pet-config';
import { PrizeConfig } from './prize-config';
import { SkillConfig } from './skill-config';

/** The texts of all table files, by file name. */
export interface TableTexts extends MapTexts {
  gun: string;
  enemy: string;
  character: string;
  pet: string;
  dailytask: string;
  achievement: string;
  onlineprize: string;
  airgift: string;
  prize: string;
  check_in: string;
}

/** All tables of one game. Their prices, draws and goals follow its player. */
export class Tables {
  readonly gun: GunConfig;
  readonly enemy: EnemyConfig;
  readonly character: CharacterConfig;
  readonly pet: PetConfig;
  readonly skill: SkillConfig;
  readonly map: MapConfig;
  readonly achievement: AchievementConfig;
  readonly dailyTask: DailyTaskConfig;
  readonly prize: PrizeConfig;
  readonly checkIn: CheckInConfig;
  readonly airGift: AirGiftConfig;
  readonly onlinePrize: OnlinePrizeConfig;

  constructor(texts: TableTexts, random: Random, player: () => PlayerData) {
    this.gun = new GunConfig(texts.gun, random, player);
    this.enemy = new EnemyConfig(texts.enemy);
    this.character = new CharacterConfig(texts.character, this.gun);
    this.pet = new PetConfig(texts.pet, this.gun, player);
    this.skill = new SkillConfig(this.gun, player);
    this.map = new MapConfig(texts);
    this.achievement = new AchievementConfig(texts.achievement, player);
    this.dailyTask = new DailyTaskConfig(texts.dailytask, player);
    this.prize = new PrizeConfig(texts.prize, random);
    this.checkIn = new CheckInConfig(texts.check_in);
    this.airGift = new AirGiftConfig(texts.airgift, random);
    this.onlinePrize = new OnlinePrizeConfig(texts.onlineprize);
  }
}
