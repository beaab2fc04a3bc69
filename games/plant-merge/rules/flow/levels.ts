import { getNewMonster } from '../../player/bestiary';
import { updataUnlockIds } from '../../player/fences';
import { isGoldGuanKa } from '../../player/gates';
import { winLevel } from '../../player/level-gold';
import { unlockPlantByGuanka, updateNewSlotsByGuanKa } from '../../player/open-level';
import { Amount } from '../../shell/amount';
import { numbers } from '../../tables/numbers';
import type { GuankaCfg } from '../../tables/rows';
import type { Fence } from '../battle/fence';
import type { MonsterManager } from '../battle/monster-manager';
import type { Garden } from '../garden';
import type { PlantBoxManager } from '../grid/plant-box-manager';
import type { Banners } from './banners';
import type { GuideView } from './guide-view';

/** From the last death, or from the fall of the fence, to the dialog. */
const BREATH_MS = 1000;
const WARNING_AFTER_MS = 500;

/** What the levels lead on. */
interface Course extends Garden {
  readonly banners: Banners;
  readonly ground: Fence;
  readonly guide: GuideView;
  readonly hints: { fenceFell(): void; newWave(): void };
  readonly pots: PlantBoxManager;
  /** Hears that a level has ended. */
  readonly portal: () => PortalApi | undefined;
  readonly scene: { checkSystemOpen(): void };
  readonly spawner: MonsterManager;
}

/** Leads through levels and waves: from the banner over the last death to the next level, and back after a loss. */
export class Levels {
  /** The level being played. It is still this one while its end is celebrated. */
  guanka = 1;
  /** The waves of this level. */
  guankaCfgs: readonly GuankaCfg[] = [];
  /** The number of this wave. */
  currTurn = 1;
  monsterDeadCount = 0;
  /** How much of the wave is over, from 0 to 1. It stays full while a won level is celebrated. */
  progress = 0;
  /** Deaths that a wave needs on top: the children of those that split. */
  fisionCount = 0;
  /** Strikes off what the game owes for this level. */
  private settle = (): unknown => undefined;

  constructor(private readonly game: Course) {
    game.messages.addListener('monster_dead_update', this.countDeath, this);
    game.messages.addListener('game_over', this.gameover, this);
  }

  get guankaCfg(): GuankaCfg | undefined {
    return this.guankaCfgs[this.currTurn - 1];
  }

  get maxTurn(): number {
    return this.guankaCfgs.length;
  }

  /** Once, before anything is played: the grid stands as the player left it. */
  prepareGame(): void {
    this.load();
    this.game.gameControl.initSlotPlants();
    this.game.pots.initPots();
  }

  /** Once, when the main screen is up. A new player learns to buy and to merge first. */
  startGame(): void {
    const { gameData, guide } = this.game;
    if (gameData.guanka === 0 && guide.checkGuideId(1)) guide.showGuide(1, 3, () => this.doStart());
    else this.doStart();
  }

  /** The level was won and its dialog is closed. */
  initNextGuanka(): void {
    this.settle();
    const last = this.guankaCfgs.at(-1);
    if (!last || !this.game.confings.getGuankaById(last.nextId)) return;
    this.resetGame();
  }

  /** A revive: the lost wave comes again, and the plants are angry. */
  fuhuo(): void {
    const { gameControl, gameData } = this.game;
    this.clear();
    gameData.turnRelifeCount += 1;
    gameControl.recoveryGame();
    this.initMonster();
  }

  /** A level begins on an empty field: the next one, or the lost one anew. */
  resetGame(): void {
    const { gameControl, gameData, scene } = this.game;
    this.clear();
    gameControl.recoveryGame();
    gameData.turnRelifeCount = 0;
    scene.checkSystemOpen();
    this.initGame();
    updataUnlockIds(gameData);
  }

  private doStart(): void {
    this.game.gameControl.start();
    this.announce();
  }

  private initGame(): void {
    this.load();
    this.announce();
  }

  private load(): void {
    const { confings, core, gameData } = this.game;
    const level = gameData.currGuanka;
    if (level > confings.lastGuanka) core.tipMsg('已是最后一关，再来一次吧');
    unlockPlantByGuanka(gameData, level);
    updateNewSlotsByGuanKa(gameData, level);
    this.guanka = level;
    this.guankaCfgs = confings.getGuankaTurns(level);
    this.currTurn = 1;
    this.progress = 0;
  }

  /** The banners of the level, then its first wave. */
  private announce(): void {
    const { banners, gameData } = this.game;
    const begin = (): void => {
      this.enterWave();
      this.initMonster();
    };
    banners.show('level', () => {
      if (isGoldGuanKa(gameData, gameData.currGuanka)) banners.show('gold', begin);
      else begin();
    });
  }

  /** Its number is seen, and its flower pots may come. */
  private enterWave(): void {
    this.progress = 0;
    this.game.banners.showBoShu(this.currTurn);
    if (this.guankaCfg) this.game.pots.init(this.guankaCfg);
  }

  /** The monsters of this wave come, after a revive all of them again. */
  private initMonster(): void {
    const { confings, gameData, messages, news, spawner } = this.game;
    const wave = this.guankaCfg;
    if (!wave) return;
    const counts = numbers(wave.monstrCount);
    const children = numbers(wave.monsterId).map(
      (id, kind) => (confings.getShuZhiById(id)?.fission ?? 0) * counts[kind]!,
    );
    this.fisionCount = children.reduce((sum, count) => sum + count, 0);
    this.monsterDeadCount = this.progress = 0;
    spawner.init(wave);
    const stranger = getNewMonster(gameData, wave.id);
    if (stranger) {
      const isDue = (): boolean => wave.guanka === gameData.currGuanka;
      news.tell('dialog/UnlockMonster.scene', [stranger], { isDue });
    }
    messages.dispatch('monster_init_complete');
  }

  private countDeath(): void {
    this.monsterDeadCount += 1;
    this.updateMonsterProggress();
  }

  /** Ends the wave with its last monster. Deaths after the fall of the fence win nothing. */
  private updateMonsterProggress(): void {
    if (!this.guankaCfg) return;
    const { gameData, ground, hints } = this.game;
    this.progress = Math.min(1, this.monsterDeadCount / (this.guankaCfg.allCount + this.fisionCount));
    if (this.progress < 1 || ground.isGameOver) return;
    this.currTurn += 1;
    this.monsterDeadCount = 0;
    this.fisionCount = 0;
    hints.newWave();
    gameData.turnRelifeCount = 0;
    this.checkNextTurn();
  }

  private checkNextTurn(): void {
    const { banners, engine, gameControl, gameData } = this.game;
    if (this.currTurn > this.maxTurn) {
      this.settle = gameData.debts.owe('level', { id: this.guankaCfgs.at(-1)!.guanka });
      gameControl.pauseGame();
      engine.timers.after(this, BREATH_MS, () => this.showWin());
      return;
    }
    this.enterWave();
    if (this.currTurn < this.maxTurn) this.initMonster();
    else {
      const warning = this.bringsBoss ? 'boss' : 'last';
      engine.timers.after(this, WARNING_AFTER_MS, () => banners.show(warning, () => this.initMonster()));
    }
  }

  private get bringsBoss(): boolean {
    const { confings } = this.game;
    return numbers(this.guankaCfg?.monsterId ?? '0').some((id) => confings.getShuZhiById(id)?.isBoss === 1);
  }

  private showWin(): void {
    const { gameData, layers, portal } = this.game;
    portal()?.showScreen?.();
    const gold = winLevel(gameData, this.guankaCfgs.at(-1)!.guanka);
    this.settle();
    this.settle = gameData.debts.owe('gold', { amount: new Amount(gold) });
    gameData.upload();
    layers.openScene('dialog/GuankaWin.scene', [gold]);
  }

  private gameover(): void {
    const { engine, gameControl, hints, layers } = this.game;
    gameControl.pauseGame();
    hints.fenceFell();
    engine.timers.after(this, BREATH_MS, () => layers.openScene('dialog/GuankaFail.scene'));
  }

  private clear(): void {
    this.monsterDeadCount = 0;
    this.game.ground.recover();
    this.game.gameControl.clear();
  }
}
