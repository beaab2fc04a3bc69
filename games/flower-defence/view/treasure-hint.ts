import { Container, Rectangle, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { Hand } from '#kit/lessons/hand';
import type { Enemy_Treasure } from '../rules/enemy-treasure';
import { ZOMBIE_SCALE } from '../rules/measures';

/** A hand that walks with the thief and taps him, until the player does. */
export class TreasureHint extends Container {
  private readonly hand: Hand;
  private readonly words: Sprite;

  constructor(engine: Engine) {
    super({ label: 'treasure hint', visible: false });
    this.hand = new Hand(engine);
    this.hand.scale.set(0.8);
    this.hand.aim(new Rectangle(-30, -50, 60, 60));
    this.words = new Sprite({ texture: engine.files.picture('dianta'), anchor: 0.5, scale: 0.8 });
    this.addChild(this.words, this.hand);
  }

  follow(thief: Enemy_Treasure | undefined): void {
    const isShown = thief?.hasHint ?? false;
    if (isShown !== this.visible) {
      if (isShown) this.hand.tap();
      else this.hand.hide();
    }
    this.visible = isShown;
    if (!thief) return;
    const body = thief.height * ZOMBIE_SCALE;
    this.position.set(thief.x, thief.y - body / 2);
    this.words.y = -body / 2 - 76;
  }
}
