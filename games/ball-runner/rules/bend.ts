import type { MathUtil } from '../shell/math-util';

/** Where the far road swings to, and how long it takes. */
export const targets = [
  { x: -150, y: 0, ms: 10000 },
  { x: 150, y: 0, ms: 10000 },
  { x: 0, y: 150, ms: 7000 },
  { x: 0, y: 0, ms: 10000 },
  { x: -150, y: 150, ms: 11500 },
  { x: 150, y: 150, ms: 10000 },
  { x: -150, y: 0, ms: 11500 },
  { x: 150, y: 0, ms: 10000 },
] as const;

const FLAT = 3;
/** The bend's clock runs at real time at this speed of the player's ball. */
const EVEN_SPEED = 24;

/** The road is straight by the rules; what lies far away is only drawn aside, by this much at a distance of 100. */
export class Bend {
  x = 0;
  y = 0;
  private dstIndex = FLAT;
  private curBendTime = 0;

  /** The first stretch is flat and `changeTime` long. */
  constructor(
    private readonly dice: MathUtil,
    private changeTime: number,
  ) {}

  updateBendAngle(speed: number, ms: number): void {
    this.curBendTime += (speed / EVEN_SPEED) * ms;
    if (this.curBendTime >= this.changeTime) {
      this.dstIndex = this.randomAngle();
      this.changeTime = targets[this.dstIndex]!.ms;
      this.curBendTime = 0;
    }
    const share = this.curBendTime / this.changeTime / 20;
    const target = targets[this.dstIndex]!;
    this.x += (target.x - this.x) * share;
    this.y += (target.y - this.y) * share;
  }

  /** Any target but the present one. */
  private randomAngle(): number {
    const others = this.dice.randomInt(0, targets.length - 2);
    return others < this.dstIndex ? others : others + 1;
  }
}
