/*
 * Sets the limits of what an enemy can read and do in a fight: its behaviour reads the hero, the
 * ground and the crowd through `enemy.game`, and acts back through calls such as `onBeAttack` and
 * `createEnemyBullet`. The fields are readonly and mostly narrow views, so an enemy cannot replace
 * a part of the fight.
 */
import type { PlayerData } from '../player/player-data';
import type { CharacterRecord } from '../tables/records';
import type { Tables } from '../tables/tables';
import type { BattleEngine } from './battle-engine';
import type { Body } from './body';
import type { Effects } from './effects';
import type { Enemy } from './enemies/enemy';
import type { Ground } from './ground/ground';
import type { HeroBullet } from './hero/hero-bullet';

/** What an enemy knows of the battle around it, and what it throws. `Battle` knows more. */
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
  /**
   * Null while there is no pet; `behave` then sets the enemy's distance to it to -1.
   */
  readonly pet: { readonly s: Body } | null;
  readonly bullets: { readonly bltArray: readonly HeroBullet[] };
  readonly enemies: Crowd;
  readonly enemyBullets: {
    /**
     * The first point is where it starts, the second its aim. A bomb or fire that stays in place
     * gets the same point twice.
     */
    createEnemyBullet(enemy: Enemy, x: number, y: number, targetX: number, targetY: number): void;
    destroyEnemyBlt(id: number): void;
    destroyAllEnemyBullet(): void;
  };
  readonly outcome: {
    readonly lastStageMode: number;
    readonly comfort: number;
    onEnemyDead(enemy: Enemy): void;
    onFinish(isWin: boolean): void;
  };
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

/** All enemies, as one of them sees them. */
interface Crowd {
  readonly ENEMY_NOT_BE_HURT: boolean;
  getEnemyCnt(): number;
  /**
   * Can give null instead of an enemy, so a caller has to check before using it.
   */
  createEnemy(id: number, x: number, y: number, isKeyEnemy: boolean): Enemy | null;
  destroyEnemy(id: number): void;
  behave(enemy: Enemy, dt: number): void;
  breatheOut(enemy: Enemy): void;
}
