/*
 * Draws an enemy's health as two bars in a frame. show() sets the new share at once and restarts
 * the time on show; update() then counts that time down, fades the whole and lets the pale bar
 * shrink after the green one.
 */
import { Container, Sprite, Texture } from 'pixi.js';
import type { GameManager } from '../game-manager';
import { SKY_ZORDER } from '../ground/depths';

const SHOWN_FOR = 2;
/** Nobody needs the bar of the dead. */
const DEAD_FOR = 0.3;
const FADE = 0.2;
const BORDER = 2;

/** An enemy's health, shown for a while after each hit. A pale bar behind it tells how much the last hits took. */
export class HealthBar extends Container {
  private readonly hpSprite: Sprite;
  private readonly hpShadowSprite: Sprite;
  private readonly full: number;
  private hpShowDuration = 0;
  private share = 1;
  private before = 1;

  constructor(game: GameManager) {
    super({ label: 'health', zIndex: SKY_ZORDER, visible: false });
    const frame = game.effects.picture('battle/health', 0, 0, 0, this);
    this.full = frame.width - 2 * BORDER;
    const bar = (tint: string, alpha: number): Sprite => {
      const sprite = new Sprite({ texture: Texture.WHITE, tint, alpha });
      sprite.position.set(BORDER - frame.width / 2, BORDER - frame.height / 2);
      sprite.setSize(this.full, frame.height - 2 * BORDER);
      return this.addChild(sprite);
    };
    // Added first, so the green bar covers it and only the lost part shows.
    this.hpShadowSprite = bar('#ccffff', 0.5);
    this.hpSprite = bar('#00ff00', 1);
    game.ground.map.addChild(this);
  }

  show(share: number): void {
    // A blow may take more than was left; a negative share would give a negative width.
    this.share = Math.max(0, share);
    this.hpSprite.width = this.full * this.share;
    this.hpShowDuration = SHOWN_FOR;
    this.visible = true;
  }

  update(dt: number, isDead: boolean): void {
    if (!this.visible) return;
    if (isDead) this.hpShowDuration = Math.min(this.hpShowDuration, DEAD_FOR);
    this.hpShowDuration -= dt;
    if (this.hpShowDuration < 0) this.visible = false;
    // Full until the last 0.2, then fading: 0.1 left gives 0.5.
    this.alpha = Math.min(1, this.hpShowDuration / FADE);
    // Falls by dt but never below the real share: from 1 to 0.4 takes 0.6. If health rises, it
    // jumps up with it.
    this.before = Math.max(this.share, this.before - dt);
    this.hpShadowSprite.width = this.full * this.before;
  }
}
