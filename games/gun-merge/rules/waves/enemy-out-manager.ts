import { CLOSE } from '#engine/time/step';
import type { Battle } from '../battle';
import type { WaveBar, WaveProgressInfo } from '../hud/wave-bar';
import { demoEnemyIds } from './demo-enemies';
import { ENDLESS, type OutRule, OutUnit } from './out-unit';
import { stageRule } from './stage-rules';

/** Releases the enemies of a battle, ten times a second, and ends it as won. */
export class EnemyOutManager {
  enemyOutList: OutUnit[] = [];
  /** The battle's clock in seconds. It runs only while enemies may come. */
  currTime = 0;
  currTimeLast = 0;
  timeToUpdate = 0;
  readonly UPDATE_FREQ = 0.1;
  /** How far outside the edges of the screen enemies start; below 0 they start inside. */
  readonly OUT_WIDTH = 0;
  readonly OUT_HEIGHT_BOTTOM = -100;
  readonly OUT_HEIGHT_TOP = -20;
  /** Milliseconds of their fade-in. */
  readonly OUT_FADEIN_TIME = 400;
  /** Enemies that the demonstration may send. */
  AUTO_HANDLING_OUT_ENMEY: readonly number[] = [];
  private OUT_SEED_ID = 0;

  constructor(
    private readonly game: Battle,
    private readonly waveBar: WaveBar,
  ) {}

  /** Gets the groups of a stage ready. */
  initRule(stage: number): void {
    this.currTime = 0;
    this.currTimeLast = 0;
    const isBossMode = this.game.player.stageMode !== 0;
    this.enemyOutList = [];
    for (const rule of stageRule(stage, isBossMode)) this.createOutUnit(rule);
    this.waveBar.initProgress(this.getProgressInfo());
  }

  /** Adds a group after all others. */
  createOutUnit(rule: OutRule = {}): OutUnit {
    const unit = new OutUnit(++this.OUT_SEED_ID, rule);
    this.enemyOutList.push(unit);
    return unit;
  }

  refreshAutoHandlingEnemyIdList(stage: number): void {
    this.AUTO_HANDLING_OUT_ENMEY = demoEnemyIds(stage, this.game.player.stageMode !== 0);
  }

  getProgressInfo(): WaveProgressInfo {
    const counts: number[] = [];
    let sum = 0;
    for (const unit of this.enemyOutList) {
      if (unit.enemyNumInner >= ENDLESS) continue;
      sum += unit.enemyNumInner;
      if (!unit.isNewWave) continue;
      counts.push(sum);
      sum = 0;
    }
    return [0, ...counts.flatMap((count, wave) => [count, (wave + 1) / (counts.length + 1)])];
  }

  update(dt: number): void {
    const { game } = this;
    if (game.gameStatus === 0 || game.isFinish) return;
    this.currTime += dt;
    this.timeToUpdate -= dt;
    if (this.timeToUpdate > CLOSE) return;
    this.timeToUpdate = this.UPDATE_FREQ;
    const step = this.currTime - this.currTimeLast;
    this.currTimeLast = this.currTime;

    const alive = game.enemies.getEnemyCnt();
    let allDead = true;
    for (const [index, unit] of this.enemyOutList.entries()) {
      const prevAllDead = allDead;
      // Asked before the group may finish: it counts as dead one tick later at the earliest.
      allDead &&= unit.isAllDead();
      if (unit.enemyNum <= 0) unit.isFinish = true;
      if (!unit.isFinish && this.mayCome(unit, index, alive, prevAllDead)) this.send(unit, index, step);
    }
    if (alive <= 0 && allDead) game.outcome.onFinish(true);
  }

  /** A key enemy has left the field. After the last one no more enemies come, and the others fall. */
  onKeyEnemyDead(): void {
    const keyUnits = this.enemyOutList.filter((unit) => unit.isKeyEnemy);
    if (keyUnits.length === 0 || !keyUnits.every((unit) => unit.isAllDead())) return;
    this.timeToUpdate = 0;
    for (const unit of this.enemyOutList) unit.isFinish = true;
    this.game.enemies.onAllKeyEnemyDead();
  }

  private mayCome(unit: OutUnit, index: number, alive: number, prevAllDead: boolean): boolean {
    if (alive >= unit.enemyMaxActiveNum) return false;
    if (unit.needPrevBegin && !this.enemyOutList[index - 1]?.isBegin) return false;
    if (this.currTime < unit.startTime - CLOSE) return false;
    return !unit.needPrevAllDead || prevAllDead;
  }

  private send(unit: OutUnit, index: number, step: number): void {
    // The first enemy of a group never waits for the interval.
    if (!unit.isBegin) unit.intervalTimeAdd = unit.intervalTime;
    unit.intervalTimeAdd += step;
    // Just the interval isn't enough yet: else rounding would decide.
    if (unit.intervalTimeAdd < unit.intervalTime + CLOSE) return;
    if (!unit.isBegin) this.announce(unit);
    if (unit.delayTime > 0) {
      unit.startTime = this.currTime + unit.delayTime;
      unit.delayTime = 0;
      return;
    }
    unit.isBegin = true;
    unit.intervalTimeAdd -= unit.intervalTime;
    unit.enemyNum -= 1;
    const { enemyIds, isKeyEnemy, isBoss } = unit;
    const id = enemyIds[this.game.randomInteger(0, enemyIds.length - 1)]!;
    const enemy = this.game.enemies.createAutoEnemy(id, isKeyEnemy, isBoss);
    if (enemy) unit.enemyList.push(enemy);
    const isLast = index === this.enemyOutList.length - 1;
    if (isLast || unit.enemyNumInner < ENDLESS) this.waveBar.onNotInfiniteEnemyOut();
  }

  private announce(unit: OutUnit): void {
    const { player, screens } = this.game;
    const isBossMode = player.stageMode !== 0;
    if (unit.isBeginWave && !unit.showBeginTip) {
      unit.showBeginTip = true;
      screens.tip.showWarningTip(isBossMode ? 'Boss即将来袭！！！' : '嘿嘿，我来了~~~~');
      player.playSound('Icoming');
    }
    if (unit.isNewWave && !unit.showWaveTip) {
      unit.showWaveTip = true;
      if (isBossMode && unit.isBoss) screens.gaming.showBossComing();
      else screens.tip.showWarningTip('僵尸大军正在靠近...');
      player.playSound('Icoming');
    }
  }
}
