import { Container, Rectangle } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { Hand } from '#kit/lessons/hand';
import { fui_Gesture_1 } from '../pages/components/board';
import type { GameRoot } from '../rules/board/game-root';
import type { Enemy_Treasure } from '../rules/enemy-treasure';
import { ZOMBIE_SCALE } from '../rules/measures';

/** From the middle of its words to their ends, and a little more. */
const ROOM = 92;

/** A hand that walks with the thief and taps it, until the player does. */
export class TreasureHint extends Container {
  private readonly hand: Hand;
  private readonly words: fui_Gesture_1;

  constructor(private readonly engine: Engine) {
    super({ label: 'treasure hint', visible: false });
    this.hand = new Hand(engine);
    this.hand.scale.set(0.8);
    this.hand.aim(new Rectangle(-30, -50, 60, 60));
    this.words = new fui_Gesture_1(engine);
    this.words.tip.tips.src = 'dianta';
    this.words.fit(134, 90);
    this.addChild(this.words, this.hand);
  }

  follow(thief: Enemy_Treasure | undefined, { move_x, move_y }: GameRoot): void {
    const { width } = this.engine.stage;
    const x = thief ? thief.x + move_x : 0;
    // Its way leads beyond the edges of a narrow stage.
    const isShown = x > 0 && x < width && (thief?.hasHint ?? false);
    if (isShown !== this.visible) {
      if (isShown) this.hand.tap();
      else this.hand.hide();
    }
    this.visible = isShown;
    if (!thief) return;
    const body = thief.height * ZOMBIE_SCALE;
    this.position.set(x, thief.y + move_y - body / 2);
    this.words.position.set(Math.min(Math.max(x, ROOM), width - ROOM) - x, -body / 2 - 76);
  }
}
