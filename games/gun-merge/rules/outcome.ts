import { DAILY_TASK } from '../tables/daily-task-config';
import type { Battle } from './battle';
import type { Enemy } from './enemies/enemy';
import type { BattleHud } from './hud/battle-hud';
import type { EnemyOutManager } from './waves/enemy-out-manager';

/** Damage of a hero who was beaten: revived in this battle, or lost the last one. */
const CONSOLATION = 1.5;
/** Every so many stages a boss comes. */
const BOSS_EVERY = 3;

export interface Spoils {
  readonly coins: number;
  readonly diamonds: number;
}

/** A battle that can be decided. */
interface OpenBattle extends Battle {
  isFinish: boolean;
  readonly hud: BattleHud;
  readonly enemyOutManager: EnemyOutManager;
  readonly drops: { leave(enemy: Enemy): void };
  autoHandle(): void;
  undoTry(): void;
}

/** What a battle has earned so far, and how it ends: won, lost, or on the hero's feet again. */
export class Outcome {
  readonly MAX_REVIVE_NUM = 2;
  reviveCntLeft = this.MAX_REVIVE_NUM;
  /** Won in this battle and not yet paid. */
  coinGot = 0;
  diamondGot = 0;
  /** Drops that still fly to their counters. */
  private readonly flying = new Set<Spoils>();
  /** All coins of this battle are shares of this amount. */
  gunCoinReward = 0;
  killEnemyCount = 0;
  /** The player's counters include this battle. */
  private isCounted = false;
  /** The battle's stage and mode; the player's own have moved on once it is won. */
  lastStageId = 0;
  lastStageMode = 0;
  /** Whether the previous battle was won. */
  isPreWin = true;

  constructor(private readonly game: OpenBattle) {}

  begin(): void {
    const { player, tables } = this.game;
    this.lastStageId = player.stageId;
    this.lastStageMode = player.stageMode;
    this.reviveCntLeft = this.MAX_REVIVE_NUM;
    this.coinGot = 0;
    this.diamondGot = 0;
    this.flying.clear();
    this.killEnemyCount = 0;
    this.isCounted = false;
    this.gunCoinReward = Math.ceil(tables.gun.GetFreeCoinByCarLvMax());
  }

  /** The hero hits harder after a defeat. */
  get comfort(): number {
    const wasBeaten = this.reviveCntLeft < this.MAX_REVIVE_NUM || !this.isPreWin;
    return this.game.gameStatus === 1 && wasBeaten ? CONSOLATION : 1;
  }

  /** An enemy has left the field for good. */
  onEnemyDead(enemy: Enemy): void {
    const { game } = this;
    if (enemy.isKeyEnemy) game.enemyOutManager.onKeyEnemyDead();
    game.drops.leave(enemy);
    if (game.gameStatus !== 1) return;
    this.killEnemyCount += 1;
    this.owe();
  }

  earn(coins: number, diamonds: number): void {
    const { game } = this;
    // A coin may land after the result has been claimed.
    if (game.gameStatus === 0) {
      if (coins > 0) game.player.addCoinNum(coins);
      if (diamonds > 0) game.player.addDiamondNum(diamonds);
      return;
    }
    this.coinGot += coins;
    this.diamondGot += diamonds;
    this.owe();
  }

  /** Drops count once they have landed, but a page closed before that has won them too. */
  promise(drops: readonly Spoils[]): void {
    if (this.game.gameStatus === 0) return;
    for (const drop of drops) this.flying.add(drop);
    this.owe();
  }

  /** A drop has landed. The stage may have been won meanwhile, and with it the worth of a diamond changed. */
  fulfil(drop: Spoils, { coins, diamonds }: Spoils): void {
    this.flying.delete(drop);
    this.earn(coins, diamonds);
  }

  private owe(): void {
    let { coinGot, diamondGot } = this;
    for (const { coins, diamonds } of this.flying) {
      coinGot += coins;
      diamondGot += diamonds;
    }
    const { player, isFinish } = this.game;
    const fought = this.isCounted ? undefined : { kills: this.killEnemyCount, isOver: isFinish };
    player.owed.keep('battle', { coins: coinGot, diamonds: diamondGot, fought });
  }

  onFinish(isWin: boolean): void {
    const { game } = this;
    if (game.isFinish) return;
    if (isWin) {
      game.hud.waveBar.onEnemyOutFinish();
      this.advance();
      game.screens.main.updateBonusStage();
    }
    game.isFinish = true;
    this.owe();
    game.hud.offControl();
    const { timers } = game.engine;
    if (isWin) {
      this.earn(this.prize(), 0);
      game.hero.won.send();
      timers.after(this, 2000, () => this.showFinishPage(true));
    } else if (this.reviveCntLeft > 0) {
      const offer = { revive: () => this.revive(), noRevive: () => this.noRevive() };
      timers.after(this, 1000, () => game.screens.offers.showRevive(offer));
    } else {
      timers.after(this, 2000, () => this.showFinishPage(false));
    }
  }

  revive(): void {
    if (!this.game.isFinish) return;
    this.reviveCntLeft -= 1;
    this.game.isFinish = false;
    this.game.hero.standUp();
    this.game.enemies.throwBack();
  }

  noRevive(): void {
    this.showFinishPage(false);
  }

  /** Wins at once. */
  finishTest(): void {
    if (this.game.hero.hp <= 0) return;
    this.game.enemies.destroyAllEnemy();
    this.onFinish(true);
  }

  showFinishPage(isWin: boolean): void {
    const { player, screens, hud } = this.game;
    this.isPreWin = isWin;
    hud.reset();
    screens.gaming.hide();
    player.countBattle({ kills: this.killEnemyCount, isOver: false });
    this.isCounted = true;
    this.owe();
    const showResult = (): void => this.showResult(isWin);
    if (this.lastStageId >= 3 && player.canShowLuckyBonusBeforeFinishPage()) screens.offers.showLuckyBox(showResult);
    else showResult();
    // Its toast lies over the result, not below it.
    player.tables.dailyTask.checkTask(DAILY_TASK.battle);
  }

  /** The next stage, or first the boss that guards it. */
  private advance(): void {
    const { player } = this.game;
    const { stageId } = player;
    const wasNormal = player.stageMode === 0;
    if (!wasNormal || stageId % BOSS_EVERY === 0) {
      player.stageMode = wasNormal ? 1 : 0;
      player.saveStageModeData();
    }
    if (wasNormal) player.setStageId(stageId + 1);
  }

  /** Some seconds of the park's income. The way to a boss pays more. */
  private prize(): number {
    const { player, tables } = this.game;
    const factor = player.stageMode === 0 ? 1.5 : 3;
    return Math.floor(factor * player.currCarOutputPerSec * 15 + 0.1 * tables.gun.GetFreeCoinByCarLvMax());
  }

  showResult(isWin: boolean): void {
    this.game.undoTry();
    const { coinGot: coins, diamondGot: diamonds } = this;
    let isClaimed = false;
    const collect = (times: 1 | 4): void => {
      if (!isClaimed) this.collect(times);
      isClaimed = true;
    };
    this.game.screens.offers.showResult({ isWin, coins, diamonds, collect });
  }

  private collect(times: number): void {
    const { game, coinGot, diamondGot } = this;
    const { player, engine } = game;
    this.coinGot = 0;
    this.diamondGot = 0;
    game.autoHandle();
    player.owed.keep('claimed', { diamonds: diamondGot * times });
    player.owed.settle('battle');
    player.addCoinNum(coinGot * times);
    engine.timers.after(this, 400, () => {
      player.owed.settle('claimed');
      player.addDiamondNum(diamondGot * times);
    });
  }
}
