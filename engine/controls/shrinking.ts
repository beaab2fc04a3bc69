import { Area } from './area';

/** Drawn for one size. Where there is less room it shrinks as a whole, so that nothing in it moves apart. */
export class Shrinking extends Area {
  private readonly content = new Area();

  constructor(private readonly design: readonly [wide: number, high: number]) {
    super();
    this.addChild(this.content);
    this.content.fit(...design);
  }

  override get holder(): Area {
    return this.content;
  }

  override fit(wide: number, high: number): void {
    super.fit(wide, high);
    const [ownWide, ownHigh] = this.design;
    this.content.scale.set(Math.min(1, wide / ownWide, high / ownHigh));
    this.content.position.set(wide / 2, high / 2);
  }
}
