import type { PlayerData } from '../player/player-data';
import type { CharacterRecord } from '../tables/records';
import type { Tables } from '../tables/tables';
import type { BattleEngine } from './battle-engine';
import type { Body } from './body';
import type { Effects } from './effects';
import type { Enemies } from './enemies/enemies';
import type { Enemy } from './enemies/enemy';
import type { EnemyBullets } from './enemy-bullets/enemy-bullets';
import type { Ground } from './ground/ground';
import type { HeroBullets } from './hero/hero-bullets';

/** What enemies, bullets and pets know of the battle around them. */
export interface Battlefield {
  readonly engine: BattleEngine;
  readonly player: PlayerData;
  readonly tables: Tables;
  readonly effects: Effects;
  /** 0 the demonstration, 1 a battle. */
  readonly gameStatus: number;
  readonly isFinish: boolean;
  readonly ground: Ground;
  readonly hero: Target;
  readonly pet: { readonly s: Body } | null;
  readonly bullets: HeroBullets;
  readonly enemies: Enemies;
  readonly enemyBullets: EnemyBullets;
  readonly outcome: { readonly lastStageMode: number; readonly comfort: number; onEnemyDead(enemy: Enemy): void };
  readonly enemyOutManager: Readonly<Record<'OUT_WIDTH' | 'OUT_HEIGHT_BOTTOM' | 'OUT_HEIGHT_TOP', number>>;
  randomInteger(low: number, high: number): number;
}

/** The hero, as enemies see him. */
interface Target {
  readonly role: Body;
  readonly hp: number;
  readonly characterConfig: CharacterRecord | null;
  onBeAttack(damage: number): void;
}
