import { Container, type PointData, Sprite } from 'pixi.js';
import type { Clockwork } from '#engine/time/clockwork';
import { ease } from '#engine/time/tweens';

/** A hand that shows what to do, over and over. Its fingertip is at its origin, so it can be put on what moves. */
export class Hand extends Container {
  private readonly hand: Sprite;
  private stop: () => void = () => {};

  constructor(private readonly clock: Clockwork) {
    super({ label: 'hand', eventMode: 'none', visible: false });
    const texture = clock.files.picture('ui/hand');
    this.hand = this.addChild(new Sprite({ texture, anchor: texture.defaultAnchor ?? 0 }));
  }

  tap({ x, y }: PointData): void {
    this.begin(x, y);
    this.stop = this.clock.motion.run(
      [
        ['hand', 'alpha', 0, 1, 0, 160, ease.linear],
        ['hand', 'y', 26, 0, 0, 300, ease.cubicOut],
        ['hand', 'scale', 1, 0.84, 300, 120, ease.sineInOut],
        ['hand', 'scale', 0.84, 1, 420, 160, ease.backOut],
        ['hand', 'y', 0, 26, 640, 260, ease.sineInOut],
        ['hand', 'alpha', 1, 1, 900, 1, ease.linear],
      ],
      { hand: this.hand },
      { loop: true },
    );
  }

  /** Takes something here and puts it down there. */
  drag(from: PointData, to: PointData): void {
    this.begin(from.x, from.y);
    this.stop = this.clock.motion.run(
      [
        ['hand', 'alpha', 0, 1, 0, 160, ease.linear],
        ['hand', 'scale', 1, 0.84, 160, 140, ease.sineInOut],
        ['hand', 'x', 0, to.x - from.x, 300, 900, ease.sineInOut],
        ['hand', 'y', 0, to.y - from.y, 300, 900, ease.sineInOut],
        ['hand', 'scale', 0.84, 1, 1200, 160, ease.backOut],
        ['hand', 'alpha', 1, 0, 1360, 200, ease.linear],
        ['hand', 'alpha', 0, 0, 1560, 300, ease.linear],
      ],
      { hand: this.hand },
      { loop: true },
    );
  }

  hide(): void {
    this.stop();
    this.visible = false;
  }

  private begin(x: number, y: number): void {
    this.hide();
    this.hand.position.set(0);
    this.hand.scale.set(1);
    this.position.set(x, y);
    this.visible = true;
  }
}
