import { chooseFence } from '../player/fences';
import { getBuyCheapestPlant, getBuyPlantCost } from '../player/prices';
import type { BasePlant } from '../rules/battle/plants/base-plant';
import type { Dialog } from '../rules/dialogs/dialog';
import { GuankaFailDialog } from '../rules/dialogs/guanka-fail-dialog';
import { LuckyHechengDialog } from '../rules/dialogs/lucky-hecheng-dialog';
import { LuckyPlantBoxDialog } from '../rules/dialogs/lucky-plant-box-dialog';
import { UnlockZhaLanDialog } from '../rules/dialogs/unlock-zha-lan-dialog';
import { ZhuanPanDialog } from '../rules/dialogs/zhuan-pan-dialog';
import { adviceFor } from '../rules/flow/advice';
import { wayToOpenLane } from '../rules/flow/open-lane';
import { PlantType } from '../shell/constant';
import { laneOf, MaxPath, type Point, slotPlace } from '../shell/places';
import type { SteppedGame } from './stepped-game';

/** A calm thumb: so often it does something. */
const ACTS_EVERY_MS = 700;
/** Videos for the same wave. */
const REVIVES = 2;

/** Helpers hold no lane alone. */
const force = ({ data }: BasePlant): number => (data.type === PlantType.Buff ? 0 : data.level);

/**
 * Plays as most people do: buys the cheapest plant, merges what is equal, and brings a plant to a lane where monsters
 * come and no plant stands. A defeat makes it think about its weakest lane. With videos it watches those that dialogs
 * offer.
 */
export class Player {
  losses = 0;
  videos = 0;
  private lastAct = 0;
  /** Defeats that it has learnt from. */
  private lessons = 0;

  constructor(private readonly stepped: Pick<SteppedGame, 'game' | 'portal' | 'step'>) {
    const { layers } = stepped.game;
    layers.opened.on(this, (dialog) => {
      if (dialog.constructor.name === 'GuankaFailDialog') this.losses += 1;
    });
  }

  /** Plays until so many levels are won. Returns false when it takes too long. */
  playTo(level: number, minutes = 600): boolean {
    const { game } = this.stepped;
    const end = game.gameControl.onlineTime + minutes * 60_000;
    while (game.gameData.guanka < level) {
      if (game.gameControl.onlineTime > end) return false;
      this.stepped.step();
      if (game.gameControl.onlineTime - this.lastAct < ACTS_EVERY_MS) continue;
      this.lastAct = game.gameControl.onlineTime;
      this.act();
    }
    return true;
  }

  /** One deed: the most urgent one. */
  act(): void {
    const { game } = this.stepped;
    const dialog = game.layers.dialogs.at(-1);
    if (dialog) this.answer(dialog);
    else if (!(this.learn() || this.guard() || this.merge() || this.catchBox() || this.makeRoom())) this.buy();
  }

  private answer(dialog: Dialog): void {
    const isLost = dialog instanceof GuankaFailDialog && this.stepped.game.gameData.turnRelifeCount >= REVIVES;
    // The wheel would keep it for a dozen turns.
    const isWheel = dialog instanceof ZhuanPanDialog;
    if (dialog.hasVideo && 'onShare' in dialog && !isLost && !isWheel) {
      this.watch(() => (dialog as unknown as { onShare(): void }).onShare());
    } else if (dialog instanceof LuckyHechengDialog) dialog.normalHencheng();
    else if (dialog instanceof LuckyPlantBoxDialog) {
      if (dialog.hasVideo) this.watch(() => dialog.onGet());
      else dialog.onFree();
    } else {
      if (dialog instanceof UnlockZhaLanDialog) chooseFence(this.stepped.game.gameData, dialog.fence);
      if (dialog.canClose) dialog.close();
    }
  }

  private watch(ask: () => void): void {
    this.videos += 1;
    ask();
    this.stepped.portal.answer();
  }

  /** After a defeat the weakest lane gets the best plant that isn't its own lane's first, for its own worst. */
  private learn(): boolean {
    if (this.lessons === this.losses) return false;
    this.lessons = this.losses;
    const plants = [...this.stepped.game.gameControl.plantList].sort((a, b) => force(b) - force(a));
    const lanes = Array.from({ length: MaxPath }, (_, lane) => plants.filter(({ index }) => laneOf(index) === lane));
    const weakest = lanes.filter((lane) => lane.length > 0).sort(([a], [b]) => force(a!) - force(b!))[0];
    const spare = plants.find((plant) => lanes.every(([first]) => first !== plant));
    if (!weakest || !spare || force(spare) <= force(weakest[0]!)) return false;
    this.drag(slotPlace(spare.index), slotPlace(weakest.at(-1)!.index));
    return true;
  }

  /** A lane with monsters and without a plant gets the best one of a lane that has several or no monsters. */
  private guard(): boolean {
    const { gameControl, gameData } = this.stepped.game;
    const way = wayToOpenLane(gameData, gameControl);
    if (way) this.drag(...way);
    return way !== undefined;
  }

  private merge(): boolean {
    const { confings, gameControl } = this.stepped.game;
    for (const { data, index } of gameControl.plantList) {
      const other = gameControl.plantList.find((plant) => plant.data === data && plant.index !== index);
      if (!other || !confings.getPlantById(data.id + 1)) continue;
      this.drag(slotPlace(other.index), slotPlace(index));
      return true;
    }
    return false;
  }

  private catchBox(): boolean {
    const { layers, scene } = this.stepped.game;
    if (scene.boxVisible) layers.openScene('dialog/FlySkillBox.scene');
    return scene.boxVisible;
  }

  /** The same that the hand shows to newcomers. */
  private makeRoom(): boolean {
    const { gameControl, gameData, grid } = this.stepped.game;
    const advice = adviceFor(gameData, gameControl.plantList);
    if (advice?.to) this.drag(advice.at, advice.to);
    else if (advice) grid.press(advice.at);
    return advice !== undefined;
  }

  private buy(): void {
    const { gameData, grid, scene } = this.stepped.game;
    const plant = getBuyCheapestPlant(gameData);
    if (!plant || grid.getEmptyPos() === undefined) return;
    if (gameData.gold.gte(getBuyPlantCost(gameData, plant.id)!)) scene.onBuyPlant(plant.type);
  }

  private drag(from: Point, to: Point): void {
    const { grid } = this.stepped.game;
    grid.press(from);
    grid.move(to);
    grid.release();
  }
}
