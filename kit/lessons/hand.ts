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

  /** Where it stands. */
  tap(): void {
    this.begin();
    this.stop = this.clock.motion.run(
      [
        ['hand', 'y', 26, 0, 0, 300, ease.cubicOut],
        ['hand', 'scale', 1, 0.84, 300, 120, ease.sineInOut],
        ['hand', 'scale', 0.84, 1, 420, 160, ease.backOut],
        ['hand', 'y', 0, 26, 640, 260, ease.sineInOut],
      ],
      { hand: this.hand },
      { loop: true },
    );
  }

  /** Takes something here and puts it down there. */
  drag(from: PointData, to: PointData): void {
    this.begin();
    this.position.copyFrom(from);
    // It may have tapped with its other side.
    this.scale.x = this.scale.y;
    const x = (to.x - from.x) / this.scale.x;
    const y = (to.y - from.y) / this.scale.y;
    this.stop = this.clock.motion.run(
      [
        ['hand', 'alpha', 0, 1, 0, 160, ease.linear],
        ['hand', 'scale', 1, 0.84, 160, 140, ease.sineInOut],
        ['hand', 'x', 0, x, 300, 900, ease.sineInOut],
        ['hand', 'y', 0, y, 300, 900, ease.sineInOut],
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

  private begin(): void {
    this.hide();
    this.hand.position.set(0);
    this.hand.scale.set(1);
    this.hand.alpha = 1;
    this.visible = true;
  }
}
