import { Container, type DestroyOptions, type PointData, type Rectangle, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { Row } from '#engine/motion/recipes';
import { ease } from '#engine/time/tweens';

// Of a stage 750 wide, as all that the kit shows.
const WIDE = 110;
const HIGH = 120;
/** Where it taps, as a share of the target. */
const CORNER = 0.87;

const taps: readonly Row<'hand'>[] = [
  ['hand', 'y', 26, 0, 0, 300, ease.cubicOut],
  ['hand', 'scale', 1, 0.84, 300, 120, ease.sineInOut],
  ['hand', 'scale', 0.84, 1, 420, 160, ease.backOut],
  ['hand', 'y', 0, 26, 640, 260, ease.sineInOut],
];

/**
 * A hand that shows what to do, over and over. Its fingertip is at its origin, so it can be put on what moves. When the
 * phone is turned it asks anew where things lie.
 */
export class Hand extends Container {
  private readonly hand = this.addChild(new Sprite());
  private stop: () => void = () => {};

  constructor(private readonly engine: Engine) {
    super({ label: 'hand', eventMode: 'none', visible: false, scale: engine.stage.width / 750 });
  }

  /**
   * Goes to a lower corner of a place, from where there is room: it hides neither name nor price. At the lower edge it
   * stays as high as it takes to be seen.
   */
  aim({ x, y, width, height }: Rectangle): void {
    const size = this.scale.y;
    const { right, bottom } = this.engine.stage.view;
    const isRight = x + CORNER * width + WIDE * size < right;
    this.scale.x = isRight ? size : -size;
    const low = Math.min(y + height * CORNER, bottom - HIGH * size);
    this.position.set(x + width * (isRight ? CORNER : 1 - CORNER), low);
  }

  /** Taps on a place, or where it stands. */
  tap(place?: () => Rectangle): void {
    this.show(() => {
      if (place) this.aim(place());
      return taps;
    });
  }

  /** Takes something here and puts it down there. */
  drag(way: () => readonly [from: PointData, to: PointData]): void {
    this.show(() => {
      const [from, to] = way();
      this.position.copyFrom(from);
      // It may have tapped with its other side.
      this.scale.x = this.scale.y;
      const x = (to.x - from.x) / this.scale.x;
      const y = (to.y - from.y) / this.scale.y;
      return [
        ['hand', 'alpha', 0, 1, 0, 160, ease.linear],
        ['hand', 'scale', 1, 0.84, 160, 140, ease.sineInOut],
        ['hand', 'x', 0, x, 300, 900, ease.sineInOut],
        ['hand', 'y', 0, y, 300, 900, ease.sineInOut],
        ['hand', 'scale', 0.84, 1, 1200, 160, ease.backOut],
        ['hand', 'alpha', 1, 0, 1360, 200, ease.linear],
        ['hand', 'alpha', 0, 0, 1560, 300, ease.linear],
      ];
    });
  }

  hide(): void {
    this.engine.stage.resized.off(this);
    this.stop();
    this.visible = false;
  }

  override destroy(options?: DestroyOptions): void {
    this.hide();
    super.destroy(options);
  }

  private show(plan: () => readonly Row<'hand'>[]): void {
    this.hide();
    // Its picture may have come after it was made.
    this.hand.texture = this.engine.files.picture('ui/hand');
    this.hand.anchor.copyFrom(this.hand.texture.defaultAnchor ?? { x: 0, y: 0 });
    this.hand.position.set(0);
    this.hand.scale.set(1);
    this.hand.alpha = 1;
    this.visible = true;
    const { motion, stage } = this.engine;
    this.stop = motion.run(plan(), { hand: this.hand }, { loop: true });
    stage.resized.on(this, () => this.show(plan));
  }
}
