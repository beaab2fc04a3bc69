import { Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { MathUtil } from '../../shell/math-util';

const MAX_CHIP = 50;
const FLUTTER = 0.05;
const SPIN = 5;
const BOTTOM = 2000;

/** One piece of confetti: it comes in from a side and curves down. */
class Ribbon extends Sprite {
  private readonly directionX: number;
  private readonly speed: number;
  private readonly size: number;
  private readonly maxLift: number;
  /** Steps until it flies. */
  private lift: number;
  private heading = 0;
  private flutter = FLUTTER;

  constructor(engine: Engine, dice: MathUtil) {
    super({ texture: engine.files.picture(dice.pick(['run/chip0', 'run/chip1'])), anchor: 0.5 });
    this.size = dice.random(0.1, 1);
    this.scale.set(this.size);
    this.speed = dice.randomInt(20, 25);
    this.lift = this.maxLift = dice.randomInt(1, 3);
    this.directionX = dice.pick([-1, 1]);
    this.position.set(dice.randomInt(-50, 50) + (this.directionX === 1 ? 0 : 750), dice.randomInt(-250, 1000));
    this.alpha = 0;
  }

  /** Whether it flies already. */
  step(): boolean {
    if (this.lift > 0) {
      this.alpha = (this.maxLift - this.lift) / this.maxLift;
      this.lift -= 1;
      return false;
    }
    const heading = (this.heading * Math.PI) / 180;
    this.alpha = 1;
    this.x += (this.directionX * Math.cos(heading) * this.speed) / 2;
    this.y += Math.sin(heading) * this.speed;
    this.heading = Math.min(90, this.heading + 1);
    if (this.scale.x < 0 || this.scale.x > this.size) this.flutter = -this.flutter;
    this.scale.x -= this.flutter;
    this.angle += SPIN;
    return true;
  }
}

/** Confetti over a screen. The chips set off one after another; when the last has fallen, nothing is left. */
export class WinRibbon extends Container {
  private constructor(
    private readonly engine: Engine,
    count: number,
  ) {
    super({ label: 'confetti' });
    const dice = new MathUtil(engine.random);
    this.eventMode = 'none';
    for (let i = 0; i < Math.min(count, MAX_CHIP); i++) this.addChild(new Ribbon(engine, dice));
    engine.timers.everySteps(this, 1, () => this.onLoop());
  }

  static playRibbon(engine: Engine, count: number, parent: Container): void {
    parent.addChild(new WinRibbon(engine, count));
  }

  override destroy(): void {
    this.engine.timers.clear(this);
    super.destroy({ children: true });
  }

  private onLoop(): void {
    for (const chip of [...this.children]) {
      // Those behind one that has not set off wait for it.
      if (!(chip as Ribbon).step()) break;
      if (chip.y > BOTTOM) chip.destroy();
    }
    if (this.children.length === 0) this.destroy();
  }
}
