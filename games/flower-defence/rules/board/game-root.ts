import { Signal } from '#engine/signal';
import { mergeSteps } from '#kit/sounds/merge-steps';
import type { Household } from '../../player/household';
import type { Offers } from '../../player/offers';
import type { AddPlantRequest, EnemySpawnInfo } from '../../shell/events';
import { GameDef, type Point } from '../../shell/game-def';
import { ReportDef } from '../../shell/report-def';
import { TimeBindType } from '../../shell/time-mgr';
import type { PlantOnBoard } from '../../shell/windows';
import { MapUnlockConfigConfig } from '../../tables/records';
import type { Battery } from '../battery';
import type { BulletMgr } from '../bullet-mgr';
import type { EnemyMgr } from '../enemy-mgr';
import { ExtraGuideType, type GuideMgr } from '../lessons/guide-mgr';
import { EnumPlantState, type MapData, type Plant } from '../plant';
import type { PlantMgr } from '../plant-mgr';
import { EnumPot } from '../pot';
import { plotOf } from './map-data';

/** A pointer reaches a plot from nearer than this, squared. It aims a little above the ground. */
const NEAR = 7200;
const AIM = 40;

/** Two plants part, then stand still for a moment. */
const PART = 50;
const PART_MS = 150;
const MERGE_MS = 200;

/** Before a lost level begins anew. */
const RESTART_MS = 2000;

/** All that moves on it. */
interface Field extends Household {
  readonly bullets: BulletMgr;
  readonly enemies: EnemyMgr;
  readonly plants: PlantMgr;
}

/** The board: fourteen plots on which plants are carried, swapped and merged. */
export class GameRoot {
  /** All plots by their numbers. */
  plantMap: readonly MapData[] = [];
  /** The plant in the player's hand. */
  DraggingPlant: Plant | null = null;
  /** Where the board's picture begins on the stage. Set by the view. */
  move_x = 0;
  move_y = 0;
  /** Sent when a plant comes to stand on a plot, or is back on it. */
  readonly placed = new Signal<[plant: Plant]>();
  /** Sent when a merge begins. */
  readonly merging = new Signal<[plant: Plant, into: Plant]>();
  /** Sent with a plant that came out of a merge or a pot. */
  readonly born = new Signal<[plant: Plant]>();

  constructor(
    private readonly parts: Field,
    private readonly guide: GuideMgr,
    private readonly offers: Offers,
    private readonly batteries: readonly Battery[],
  ) {}

  /** All plants stand where they stood when the page closed. */
  Init(): void {
    const { config, enemies, events, gameMgr, plants } = this.parts;
    const saved = gameMgr.data.levelData.plantMapData;
    this.plantMap = config
      .GetDataList(MapUnlockConfigConfig)
      .map((row, index) => plotOf(row, saved[index]?.isLock ?? true));
    for (const { index, isLock } of this.plantMap) {
      const plot = saved[index]!;
      // A treasure box that is still closed doesn't come back.
      if (plot.type === EnumPot.BOX) plot.level = 0;
      if (!isLock && plot.level > 0) this.AddPlant(plants.CreatePlantInViewByLevel(plot.level), index);
    }
    this.unlockPlots();
    this.unlockBatteries();
    events.on('GAME_CREATE_ONEENEMY', this, this.letIn);
    events.on('ENEMY_REACH_END', this, this.gameFail);
    events.on('GUIDE_ALL_OVER', this, () => enemies.Start());
    events.on('GAME_ADDPLANT_INMAIN', this, this.deliver);
    events.on('GAME_PASSLEVEL', this, this.unlockBatteries);
    events.on('UNLOCK_NEW_PLANT', this, this.unlockPlots);
    events.on('REMOVE_LUCKYBOX', this, this.RemovePlant);
  }

  /** During the first lessons no zombies come. */
  Start(): void {
    const { enemies, timer } = this.parts;
    if (!this.guide.IsGuide) enemies.Start();
    timer.addTimeEvent(0, TimeBindType.Loop, this.Update, this);
  }

  /** One step of the battle. Lists shrink while their entities take their turns. */
  Update(ms: number): void {
    const { bullets, enemies, gameMgr, plants } = this.parts;
    if (gameMgr.IsPause) return;
    enemies.Update(ms);
    for (const list of [enemies.EnemyList, plants.PlantListInView, bullets.BulletListInView]) {
      for (const entity of [...list]) if (entity.isInViewList) entity.UpdateFrame(ms);
    }
    for (const battery of this.batteries) battery.UpdateFrame(ms);
  }

  /** A zombie was in the house: all go, and the level begins anew. */
  gameFail(): void {
    const { enemies, engine } = this.parts;
    enemies.ClearListInViewByType();
    enemies.CanCreateNextWave = false;
    engine.timers.after(
      this,
      RESTART_MS,
      () => {
        enemies.CanCreateNextWave = true;
        enemies.Start();
      },
      { name: 'restart' },
    );
  }

  /** What stands beside this plot. */
  batteryAt(index: number): Battery | undefined {
    return this.batteries.find(({ kind }) => kind.plot === index);
  }

  // Plots.

  AddPlant(plant: Plant, index: number): void {
    const plot = this.plantMap[index]!;
    plot.plant = plant;
    plot.plantLevel = plant.level;
    plant.mapData = plot;
    plant.RefreshPosition();
    if (index === GameDef.Special_Map_Index1) this.guide.SetExtraGudieByType(ExtraGuideType.FireHydrant);
    this.batteryAt(index)?.put(plant);
    this.ChangePlantData(plant, index);
    this.placed.send(plant);
  }

  /** Takes it off its plot, and off the board unless it shall stand elsewhere. Without a plot nothing happens. */
  RemovePlant({ mapData }: PlantOnBoard, isGone = true): void {
    const plot = mapData && this.plantMap[mapData.index];
    if (!plot?.plant) return;
    const { plant } = plot;
    this.ChangePlantData(null, plot.index);
    plot.plant = null;
    plot.plantLevel = 0;
    plant.mapData = null;
    this.batteryAt(plot.index)?.put(null);
    if (isGone) this.parts.plants.RemoveEntityFromView(plant);
  }

  /** What the save knows of a plot. */
  ChangePlantData(plant: Plant | null, index: number): void {
    const { gameMgr } = this.parts;
    const plot = gameMgr.data.levelData.plantMapData[index]!;
    plot.level = plant?.level ?? 0;
    if (plant) plot.type = plant.pot?.type ?? EnumPot.NONE;
    gameMgr.SaveData();
  }

  UnLockPlantGround(index: number): void {
    const { gameMgr, notice, player } = this.parts;
    notice.show('成功解锁地块');
    this.plantMap[index]!.isLock = false;
    gameMgr.data.levelData.plantMapData[index]!.isLock = false;
    player.reportOnce(ReportDef.EVENT_NEW_PLAYER_UNLOCKBLOCK);
    gameMgr.SaveData();
  }

  // The hand.

  /** A press on a plant opens its pot or picks it up. */
  press(plant: Plant): void {
    if (plant.state === EnumPlantState.Pot) plant.removePot();
    else if (!this.DraggingPlant && !plant.isMerge && plant.mapData) {
      this.DraggingPlant = plant;
      this.parts.events.event('DRAGSTART');
    }
  }

  carry({ x, y }: Point): void {
    if (this.DraggingPlant) Object.assign(this.DraggingPlant, { x, y });
  }

  /** The touch has ended here on the stage. Only the pointer counts, not what the plant covers. */
  drop(pointer: Point): void {
    const plant = this.DraggingPlant;
    if (!plant) return;
    this.DraggingPlant = null;
    const { guide } = this;
    const { events } = this.parts;
    const to = this.nearest(pointer);
    const isRefused = guide.onlyMerges && to?.plant?.level !== plant.level;
    if (!to || to.isLock || to === plant.mapData || isRefused) this.putBack(plant);
    else if (to.plant) this.dropOn(plant, to.plant);
    else {
      this.RemovePlant(plant, false);
      this.AddPlant(plant, to.index);
      if (guide.IsGuide) events.event('GUIDE_STEP_OVER', GameDef.GUIDE_MAX - 1);
    }
    events.event('DRAGEND', { plant, at: pointer });
  }

  /** The touch was cancelled: the plant goes back. */
  cancel(): void {
    const plant = this.DraggingPlant;
    if (!plant) return;
    this.DraggingPlant = null;
    this.putBack(plant);
    this.parts.events.event('DRAGEND', { plant });
  }

  private putBack(plant: Plant): void {
    plant.RefreshPosition();
    this.placed.send(plant);
  }

  private nearest({ x, y }: Point): MapData | undefined {
    let best: MapData | undefined;
    let least = NEAR;
    for (const plot of this.plantMap) {
      const distance = (plot.pos.x - x) ** 2 + (plot.pos.y + this.move_y - AIM - y) ** 2;
      if (distance >= least) continue;
      least = distance;
      best = plot;
    }
    return best;
  }

  private dropOn(plant: Plant, other: Plant): void {
    if (other.state === EnumPlantState.Pot || other.isMerge) this.putBack(plant);
    else if (plant.level === other.level && plant.level < GameDef.PLANTS_CONFIG_LEVELMAX) this.merge(plant, other);
    else {
      const from = plant.mapData!.index;
      const to = other.mapData!.index;
      this.RemovePlant(plant, false);
      this.RemovePlant(other, false);
      this.AddPlant(plant, to);
      this.AddPlant(other, from);
    }
  }

  /** Both keep their plots until the new one is there: a page that closes meanwhile loses neither. */
  private merge(plant: Plant, other: Plant): void {
    const { timers, tweens } = this.parts.engine;
    plant.isMerge = other.isMerge = true;
    tweens.to(other, { x: other.x + PART }, PART_MS);
    tweens.to(plant, { x: plant.x - PART }, PART_MS);
    this.merging.send(plant, other);
    timers.after(this, MERGE_MS, () => this.merged(plant, other));
  }

  private merged(plant: Plant, other: Plant): void {
    const { guide, offers } = this;
    const { events, gameMgr, plants, player, policy } = this.parts;
    const plot = other.mapData;
    if (!plot || !plant.mapData) return;
    this.RemovePlant(plant);
    this.RemovePlant(other);
    const level = other.level + 1;
    const grown = plants.CreatePlantInViewByLevel(level);
    this.AddPlant(grown, plot.index);
    this.born.send(grown);
    events.event('MERGE_PLANTS', { level });
    gameMgr.CheckUpdateMaxUnlockLevel(level);
    offers.CheckShowPlantLevelupWin(level, grown);
    policy.playSound('MERGE', mergeSteps(level));
    if (level === 3) player.reportOnce(ReportDef.EVENT_NEW_PLAYER_PLANTLEVELUP);
    if (guide.IsGuide) events.event('GUIDE_STEP_OVER', guide.curStep);
  }

  /** A zombie comes up the path. */
  private letIn(info: EnemySpawnInfo): void {
    if (!info.ID || !info.HP || !info.HpMulti) return;
    const enemy = this.parts.enemies.GetEnemy(info.ID, info, info.IsBoss);
    enemy.PathPoint = GameDef.PathPointList;
    enemy.mapIndex = 1;
    Object.assign(enemy, GameDef.PathPointList[0]);
  }

  /** The first free plot takes it. */
  private deliver({ level, pot = EnumPot.NORMAL }: AddPlantRequest): void {
    const free = this.plantMap.find(({ isLock, plant }) => !isLock && !plant);
    if (!free || level <= 0) return;
    this.AddPlant(this.parts.plants.CreatePlantInViewByLevel(level, pot as EnumPot), free.index);
  }

  private unlockPlots(): void {
    const best = this.parts.player.GetMaxUnlockPlantLevel();
    for (const { index, isLock, unLockLevel } of this.plantMap) {
      if (isLock && index < GameDef.Special_Map_Index1 && unLockLevel <= best) this.UnLockPlantGround(index);
    }
  }

  private unlockBatteries(): void {
    const { Batter_Special1_Level, Batter_Special2_Level, Special_Map_Index1, Special_Map_Index2 } = GameDef;
    const { level } = this.parts.gameMgr;
    for (const [index, from] of [
      [Special_Map_Index1, Batter_Special1_Level],
      [Special_Map_Index2, Batter_Special2_Level],
    ] as const) {
      if (this.plantMap[index]?.isLock && level >= from) this.UnLockPlantGround(index);
    }
  }
}
