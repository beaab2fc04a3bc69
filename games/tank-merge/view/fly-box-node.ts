/*
 * Shows the flying box of the rules and passes taps on it back to them. The node keeps no state of
 * the flight: at each update it copies visibility, place and direction from the box.
 */
import { Container, Rectangle } from 'pixi.js';
import { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';
import { onTouch } from '#engine/touch/touch';
import type { FlyBox } from '../rules/fly-box';

const [WIDE, HIGH] = [150, 230];
/** A finger may miss it by so much: it moves. */
const AROUND = 20;
const BOB = 10;

/** The box that crosses the field, under its balloon. */
export class FlyBoxNode extends Container {
  private readonly picture: Picture;

  constructor(
    engine: Engine,
    private readonly box: FlyBox,
  ) {
    super({ label: 'flyBox', visible: false });
    this.picture = this.addChild(new Picture(engine.files, 'ui/none'));
    this.picture.fit(WIDE, HIGH);
    this.picture.eventMode = 'none';
    // Measured from the node itself, 190 by 270 in all, so the area stays steady while the picture
    // in it bobs and leans.
    this.hitArea = new Rectangle(-AROUND, -AROUND, WIDE + 2 * AROUND, HIGH + 2 * AROUND);
    engine.between.add(this);
    onTouch(this, {
      press: (touch) => touch.stop(),
      tap: (touch) => {
        touch.stop();
        engine.click();
        box.OnClick();
      },
    });
  }

  update(): void {
    const { box, picture } = this;
    this.visible = box.isFlying;
    if (!box.isFlying) return;
    picture.src = 'hud/fly-box';
    this.position.set(box.x, box.y - HIGH / 2);
    // The bob follows the way flown, not time: one full wave takes about 126 units of x, and y
    // swings between 105 and 125.
    picture.y = HIGH / 2 + BOB * Math.sin(box.x / 20);
    // It leans into the wind.
    picture.angle = box.isReturning ? -5 : 5;
  }
}
