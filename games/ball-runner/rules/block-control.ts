import { EnumLvModel } from '../shell/enums';
import type { GameModule } from '../shell/game-module';
import type { MathUtil } from '../shell/math-util';
import type { LevelRow, PatternType } from '../tables/levels';
import { ResConfigData } from '../tables/res-config-data';
import { type Cube, type Pattern, patterns } from './patterns';
import type { Block, Course, Road } from './road';

/** What each row of obstacles adds to the patience for a roof, and how much a roof needs. */
const DIP_PER_ROW = 0.25;
const DIP_NEEDED = 3;

/** What comes in place of a roof that is not due yet, by score. */
const instead: readonly { readonly upTo: number; readonly types: readonly PatternType[] }[] = [
  { upTo: 40, types: [0, 2] },
  { upTo: 80, types: [0, 2, 3] },
  { upTo: 120, types: [0, 2, 3, 4] },
  { upTo: Number.POSITIVE_INFINITY, types: [0, 2, 3, 4, 7, 8] },
];

/** A slider's way in one step. */
const SLIDE = 0.051;

/** Lays the obstacles, a group of like rows at a time, and moves those that slide. */
export class BlockControl {
  /** Grows with each row; only at 3 may a roof come. It is kept from one run to the next. */
  downTemp = 0;

  constructor(
    private readonly road: Road,
    private readonly course: Course,
    private readonly dice: MathUtil,
    private readonly hub: GameModule,
  ) {}

  /** One more group from the course's mark on. */
  updateBlock(score: number): void {
    const level = this.levelAt(score);
    const type = this.chooseType(level, score);
    const rows = patterns[type].rows + this.dice.randomInt(0, 1);
    this.downTemp += DIP_PER_ROW * rows;
    this.creatBlockByType(rows, type, level.space);
  }

  /** So many like rows, this far apart. */
  creatBlockByType(rows: number, type: PatternType, space: number): void {
    const { course } = this;
    const pattern = patterns[type];
    for (let left = rows; left > 0; left--) {
      this.layRow(pattern);
      if (left === pattern.roofRow) course.cameraDownPosZ = course.blockPosZ - (rows === pattern.rows ? 4 : 0);
      course.blockPosZ -= space;
    }
  }

  /** Sliders never rest, whatever becomes of the run. */
  slide(): void {
    for (const block of this.road.blocks) {
      const { slides, rider } = block;
      if (!slides) continue;
      block.x += slides.right ? SLIDE : -SLIDE;
      if (block.x >= slides.to) slides.right = false;
      else if (block.x <= slides.from) slides.right = true;
      if (rider) rider.x = block.x + 1;
    }
  }

  /** The crates that lie on the road put on the look of the run that begins. */
  dress(): void {
    for (const block of this.road.blocks) block.look = this.look;
  }

  private get look(): number {
    return this.hub.lvModel === EnumLvModel.Normal ? 0 : 1;
  }

  private levelAt(score: number): LevelRow {
    return this.hub.lvModel === EnumLvModel.Normal
      ? ResConfigData.getNormalLvBlockByExceed(score)
      : ResConfigData.getDiamondLvBlockByExceed(score);
  }

  private chooseType(level: LevelRow, score: number): PatternType {
    const type = this.dice.pick(level.block);
    if (patterns[type].roofRow === undefined) return type;
    if (this.downTemp < DIP_NEEDED) return this.dice.pick(instead.find(({ upTo }) => score <= upTo)!.types);
    this.downTemp = 0;
    return type;
  }

  private layRow(pattern: Pattern): void {
    for (const cube of pattern.lay(this.dice)) {
      const rider = cube.double ? this.createBlock({ lane: cube.lane + 1, level: cube.level }, null) : null;
      this.road.blocks.push(this.createBlock(cube, rider));
    }
  }

  private createBlock({ lane, level, slides }: Cube, rider: Block | null): Block {
    return {
      kind: 'block',
      x: lane,
      y: level + 0.5,
      z: this.course.blockPosZ,
      slides: slides ? { from: slides[0], to: slides[1], right: this.dice.randomInt(0, 1) === 1 } : null,
      rider,
      look: this.look,
    };
  }
}
