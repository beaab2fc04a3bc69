/*
 * Steps a game and plays it by the hints it gives, noting defeats and the longest idle stretch.
 * The constructor's listeners keep the latest hint and count defeats while the game steps. Once at
 * least 900 ms of game time have passed, playTo answers the top dialog or, without one, lets act
 * follow the hint, merge or buy. watchUntilLost relies on the same defeat count but only answers
 * dialogs.
 */
import { takeTujianAward } from '../player/bestiary';
import { getBuyPlantByType, getBuyPlantCost } from '../player/prices';
import type { Dialog } from '../rules/dialogs/dialog';
import { LuckyHechengDialog } from '../rules/dialogs/lucky-hecheng-dialog';
import { LuckyPlantBoxDialog } from '../rules/dialogs/lucky-plant-box-dialog';
import { plantTypes } from '../shell/constant';
import { menuHandle, middleOf, type Point } from '../shell/places';
import type { PlantCfg } from '../tables/rows';
import type { SteppedGame } from './stepped-game';

const ACTS_EVERY_MS = 900;

/**
 * Does only what the lessons teach: buys and merges whenever that is possible. Opens pots and beds, sells, and carries
 * a plant elsewhere only where the hand shows it.
 */
export class Pupil {
  losses = 0;
  /** The longest time with nothing to do, in milliseconds. */
  longestWait = 0;
  private lastDeed = 0;
  private lastAct = 0;
  private shown: readonly [at: Point, to?: Point] | undefined;

  constructor(private readonly stepped: SteppedGame) {
    const { hints, layers } = stepped.game;
    hints.drawn.on(this, (...way) => {
      this.shown = way;
    });
    hints.pointed.on(this, (at) => {
      this.shown = [at];
    });
    layers.opened.on(this, (dialog) => {
      if (dialog.constructor.name === 'GuankaFailDialog') this.losses += 1;
    });
  }

  /** False when so many minutes don't suffice. */
  playTo(level: number, minutes: number): boolean {
    const { gameControl, gameData, hints, layers } = this.stepped.game;
    while (gameData.guanka < level) {
      // The limit applies to the game's online time as a whole, not to the time since this call: a
      // second call with the same minutes gets only what the first left over.
      if (gameControl.onlineTime > minutes * 60_000) return false;
      this.stepped.step();
      if (gameControl.onlineTime - this.lastAct < ACTS_EVERY_MS) continue;
      this.lastAct = gameControl.onlineTime;
      const dialog = layers.dialogs.at(-1);
      if (dialog) this.answer(dialog);
      else if (!this.act()) continue;
      hints.onStageClick();
      // Answering a dialog is no deed, so the wait runs on across it: deeds at 9 s and 18 s with a
      // dialog between them give 9000 ms.
      if (dialog) continue;
      this.longestWait = Math.max(this.longestWait, gameControl.onlineTime - this.lastDeed);
      this.lastDeed = gameControl.onlineTime;
    }
    return true;
  }

  /** Closes dialogs and does nothing else. Returns the level that is lost. */
  watchUntilLost(): number {
    const { gameData, layers } = this.stepped.game;
    for (const before = this.losses; this.losses === before; this.stepped.step()) {
      if (layers.dialogs.length > 0) this.answer(layers.dialogs.at(-1)!);
    }
    return gameData.currGuanka;
  }

  private act(): boolean {
    const { confings, gameData, grid, scene } = this.stepped.game;
    const way = this.shown ?? grid.getHechengPlants();
    // A hint is used up by one deed. If it stayed, the same drag would repeat until another hint
    // came, and buying would get no turn.
    this.shown = undefined;
    if (way?.[0].x === middleOf(menuHandle).x) {
      for (const entry of confings.tuJianCfg) takeTujianAward(gameData, entry);
      return true;
    }
    if (way) {
      grid.press(way[0]);
      if (way[1]) grid.move(way[1]);
      grid.release();
      return true;
    }
    const plants = plantTypes.flatMap((type) => getBuyPlantByType(gameData, type) ?? []);
    const canPay = ({ id }: PlantCfg): boolean => gameData.gold.gte(getBuyPlantCost(gameData, id)!);
    // The filter visits each plant found, so one act can buy several; gold is compared afresh
    // before each purchase.
    return plants.filter((plant) => canPay(plant) && scene.buy(plant)).length > 0;
  }

  private answer(dialog: Dialog): void {
    if (dialog instanceof LuckyHechengDialog) dialog.normalHencheng();
    else if (dialog instanceof LuckyPlantBoxDialog && !dialog.hasVideo) dialog.onFree();
    else if (dialog.canClose) dialog.close();
  }
}
