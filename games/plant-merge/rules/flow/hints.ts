import { Signal } from '#engine/signal';
import type { GameData } from '../../player/game-data';
import { getBuyCheapestPlant } from '../../player/prices';
import { PlantType } from '../../shell/constant';
import { laneOf, type Point } from '../../shell/places';
import type { GameControl } from '../battle/game-control';
import type { Grid } from '../grid/grid';
import { adviceFor, adviceForFight, adviceForPoor } from './advice';
import { wayToOpenLane } from './open-lane';

const LOOK_EVERY_MS = 2000;
const IDLE_MS = 3000;
/** Long enough for a line of words. */
const READ_MS = 4000;
/** A lane that stays open loses the game, so restless taps don't keep the way out from being shown. */
const LEAD_EVERY_MS = 6000;
/** Lanes without a plant are pointed out up to here, and the hand helps a level longer. */
const LAST_WARNED = 4;
const LAST_HELPED = 5;
/**
 * How a full garden grows on is shown until the player has seen it often enough, and now and then only. Who has lost a
 * later level sees it there again.
 */
const LAST_ADVISED = 22;
const ADVICE_EVERY_MS = 20_000;
/** From level 6 on an open lane costs the level. The way out is shown until most players have lost one or two. */
const LAST_LED = 8;

/** What a new kind of plant is good for, said once on the level that brings it. */
const lessons: Readonly<Record<number, { readonly type: PlantType; readonly text: string }>> = {
  3: { type: PlantType.Buff, text: '减速型植物会延缓敌人靠近栅栏' },
  5: { type: PlantType.Range, text: '群攻型植物会对一定范围内的僵尸造成范围伤害' },
};

/** Helps newcomers: a lane blinks, a hand points, a bubble explains. */
export class Hints {
  /** A lane with monsters and without a plant. */
  readonly warned = new Signal<[lane: number]>();
  /** The hand is to point at this buy button. */
  readonly offered = new Signal<[type: PlantType]>();
  /** The hand is to draw a plant from here to there: onto its equal, or to a lane that needs it. */
  readonly drawn = new Signal<[from: Point, to: Point]>();
  /** The hand is to tap here. */
  readonly pointed = new Signal<[at: Point]>();
  readonly said = new Signal<[text: string]>();
  readonly hidden = new Signal<[]>();
  private readonly learned = new Set<number>();
  private nextLook = 0;
  private lastHelp = 0;
  private lastLead = 0;
  private nextAdvice = 0;
  private readUntil = 0;
  /** The last level that was lost. */
  private lostLevel = 0;
  /** The way to a cheap plant was shown in this wave. */
  private offeredPlant = false;

  constructor(
    private readonly data: GameData,
    private readonly field: GameControl,
    private readonly grid: Grid,
  ) {}

  /** The player is reading what the hand shows. */
  get isBeingRead(): boolean {
    return this.field.onlineTime < this.readUntil;
  }

  /** The player knows what to do. */
  onStageClick(): void {
    this.lastHelp = this.field.onlineTime;
    this.readUntil = 0;
    this.hidden.send();
  }

  newWave(): void {
    this.offeredPlant = false;
  }

  fenceFell(): void {
    this.lostLevel = this.data.currGuanka;
  }

  updateLogic(): void {
    const now = this.field.onlineTime;
    const level = this.data.currGuanka;
    if (level <= LAST_WARNED && now >= this.nextLook) {
      this.nextLook = now + LOOK_EVERY_MS;
      this.checkPathNoPlantWarn();
    }
    const isIdle = now - this.lastHelp > IDLE_MS;
    const isLost = isIdle || now - this.lastLead > LEAD_EVERY_MS;
    if (isLost && level <= LAST_LED && this.leadToOpenLane()) this.lastHelp = this.lastLead = now;
    else if (isIdle && (level <= LAST_ADVISED || level === this.lostLevel)) {
      this.lastHelp = now;
      if (level > LAST_HELPED || !this.checkHandGuide()) this.advise(now);
    }
  }

  private say(text: string): void {
    this.readUntil = this.field.onlineTime + READ_MS;
    this.said.send(text);
  }

  private checkPathNoPlantWarn(): void {
    const { monsterList, plantList } = this.field;
    const guarded = new Set(plantList.map(({ index }) => laneOf(index)));
    const open = new Set(monsterList.map(({ path }) => path).filter((lane) => !guarded.has(lane)));
    for (const lane of open) this.warned.send(lane);
    if (open.size === 0 || this.offeredPlant) return;
    this.offeredPlant = true;
    const plant = getBuyCheapestPlant(this.data);
    if (plant) this.offered.send(plant.type);
  }

  /** A player who has spent all gold on another lane would wait for ever. */
  private leadToOpenLane(): boolean {
    const way = this.grid.isMoving ? undefined : wayToOpenLane(this.data, this.field);
    if (!way) return false;
    this.drawn.send(...way);
    this.say('植物可以拖动，把它移到有僵尸的路上');
    return true;
  }

  /** False when there is nothing to show. */
  private checkHandGuide(): boolean {
    const level = this.data.currGuanka;
    const lesson = lessons[level];
    if (lesson && !this.learned.has(level)) {
      this.learned.add(level);
      this.offered.send(lesson.type);
      this.say(lesson.text);
      return true;
    }
    const pair = this.grid.getHechengPlants();
    if (pair) this.drawn.send(...pair);
    return pair !== undefined;
  }

  private advise(now: number): void {
    const { data, field, grid } = this;
    if (now < this.nextAdvice || grid.isMoving || grid.getHechengPlants()) return;
    const advice = adviceFor(data, field.plantList) ?? adviceForPoor(data) ?? adviceForFight(data, field);
    if (!advice) return;
    this.nextAdvice = now + ADVICE_EVERY_MS;
    if (advice.to) this.drawn.send(advice.at, advice.to);
    else this.pointed.send(advice.at);
    this.say(advice.text);
  }
}
