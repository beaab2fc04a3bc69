/*
 * Shows one GRewardBox and follows its position at each update. The first update that finds the
 * box landed hangs on the touch handlers, squashes the picture and starts the shaking. A tap is
 * passed to the box's OnClick; the node doesn't remove itself, which is left to its owner.
 */
import { Container, Rectangle, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { Ease } from '#engine/time/tweens';
import { onTouch } from '#engine/touch/touch';
import type { BoxKind, GRewardBox } from '../rules/g-reward-box';
import { PLACE_SIZE } from '../tables/places';

const pictures: Readonly<Record<BoxKind, string>> = {
  plain: 'field/box',
  high: 'field/box-high',
  advert: 'field/box-advert',
};

/** A box that falls onto the bench, shakes, and can be opened. */
export class BoxNode extends Container {
  private readonly picture: Sprite;
  private hasLanded = false;

  constructor(
    private readonly engine: Engine,
    private readonly box: GRewardBox,
  ) {
    super({ label: 'box' });
    this.picture = new Sprite({ texture: engine.files.picture(pictures[box.kind]), anchor: { x: 0.5, y: 0.9 } });
    // The anchor is near the picture's foot, so squashing and tilting happen about the ground and
    // not about the middle.
    this.picture.position.set(PLACE_SIZE / 2, PLACE_SIZE * 0.86);
    this.addChild(this.picture);
    this.hitArea = new Rectangle(0, 0, PLACE_SIZE, PLACE_SIZE);
    // It falls past buttons.
    this.eventMode = 'none';
  }

  update(): void {
    const { box, engine, picture } = this;
    this.position.set(box.x, box.y);
    // Lets the rest run once only: otherwise each update would start one more endless shake.
    if (!box.hasLanded || this.hasLanded) return;
    this.hasLanded = true;
    onTouch(this, {
      press: (touch) => touch.stop(),
      tap: (touch) => {
        touch.stop();
        box.OnClick();
      },
    });
    engine.motion.play('squash', { thing: picture });
    this.shake();
  }

  private shake(): void {
    const turn = (angle: number, ms: number, ease?: Ease) => ({ to: { angle }, ms, ease });
    const jolt = (angle: number, ms: number) => turn(angle, ms, 'quadIn');
    // A round lasts 1400 ms, the first 500 at rest, and ends upright, so the loop joins without a
    // jump.
    this.engine.tweens.line<{ angle: number }>(
      this.picture,
      [turn(0, 500), jolt(4, 100), jolt(-4, 150), jolt(0, 100), turn(4, 150), turn(-4, 250), turn(0, 150)],
      { loop: true },
    );
  }
}
