import { EnumLvModel } from '../shell/enums';
import { isAwardScore } from '../shell/game-define';
import type { GameModule } from '../shell/game-module';
import type { MathUtil } from '../shell/math-util';
import type { Course, Road } from './road';

/** Rows of five lanes, the nearest first. */
const formations: readonly (readonly string[])[] = [
  ['.X.X.', '.X.X.', '.X.X.', '.X.X.', '.X.X.', '.X.X.'],
  ['XX.XX', 'XX.XX', '.XXX.', '.XXX.', 'XX.XX', 'XX.XX'],
  ['XX...', '.XX..', '..XX.', '...XX', '..XX.', '.XX..'],
  ['...XX', '..XX.', '.XX..', 'XX...', '.XX..', '..XX.'],
  ['..XX.', '.XX..', '..XX.', 'XX...', '.XX..', '..XX.'],
];
/** A field of diamonds is one formation so many times over. */
const REPEATS = 4;
const RowDis = 3;
/** Free road before and behind a field, and behind a single diamond. */
const GAP = 10;

/** Lays the diamonds of a diamond run: a field for an award score, a single one for every other fifth point. */
export class DiamondControl {
  /** The highest scores that have been judged in this run: nothing is laid twice. */
  private lastExceed = 0;
  private lastSingleExc = 0;

  constructor(
    private readonly road: Road,
    private readonly course: Course,
    private readonly dice: MathUtil,
    private readonly hub: GameModule,
  ) {}

  /** Whether a field is due. Two points may come in one step, so every score since the last look counts. */
  isDiamonds(score: number): boolean {
    if (score <= this.lastExceed || this.hub.lvModel !== EnumLvModel.Diamond) return false;
    const due = anyScore(this.lastExceed, score, isAwardScore);
    this.lastExceed = score;
    return due;
  }

  /** Lays a field. */
  update(): void {
    const { course } = this;
    course.blockPosZ -= GAP;
    const formation = this.dice.randomInt(0, formations.length - 1);
    for (let i = 0; i < REPEATS; i++) this.creatDiamonds(formation);
    course.blockPosZ -= GAP;
  }

  /** Lays one of the formations once. */
  creatDiamonds(formation: number): void {
    for (const row of formations[formation]!) {
      for (const [column, mark] of [...row].entries()) if (mark === 'X') this.createDiamond(column - 2);
      this.course.blockPosZ -= RowDis;
    }
  }

  singleDiamonds(score: number): void {
    if (score <= this.lastSingleExc || this.hub.lvModel !== EnumLvModel.Diamond || isAwardScore(score)) return;
    const due = anyScore(this.lastSingleExc, score, (each) => each % 5 === 0 && !isAwardScore(each));
    this.lastSingleExc = score;
    if (!due) return;
    this.createDiamond(this.dice.randomInt(-1, 1));
    this.course.blockPosZ -= GAP;
  }

  onReset(): void {
    this.lastExceed = 0;
    this.lastSingleExc = 0;
  }

  private createDiamond(x: number): void {
    this.road.diamonds.push({ kind: 'diamond', x, y: 0.2, z: this.course.blockPosZ });
  }
}

/** Whether one of the scores after `from`, up to `to`, is of this kind. */
function anyScore(from: number, to: number, kind: (score: number) => boolean): boolean {
  for (let score = from + 1; score <= to; score++) if (kind(score)) return true;
  return false;
}
