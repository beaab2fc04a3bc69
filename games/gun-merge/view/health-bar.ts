/*
 * A hit sets the share and restarts a countdown, which each update then runs down, fading and at
 * last hiding the bar; whoever owns it places it.
 */
import { Texture } from 'pixi.js';
import { LifeBar } from '#kit/field/life-bar';
import { SKY_ZORDER } from '../rules/ground/depths';
import type { Scene } from './scene';

const SHOWN_FOR = 2;
/** The dead have no bar. */
const DEAD_FOR = 0.3;
const FADE = 0.2;
const BORDER = 2;

/** An enemy's health, shown for a while after each hit. */
export class HealthBar extends LifeBar {
  private hpShowDuration = 0;
  private share = 1;

  constructor({ engine, map }: Scene) {
    const back = engine.files.picture('battle/health');
    const size = [back.width - 2 * BORDER, back.height - 2 * BORDER] as const;
    super({ back, fill: Texture.WHITE, size, colour: '#00ff00', lost: '#9ba5b5' });
    this.zIndex = SKY_ZORDER;
    this.visible = false;
    map.addChild(this);
  }

  show(share: number): void {
    this.share = share;
    this.hpShowDuration = SHOWN_FOR;
    this.visible = true;
  }

  update(dt: number, isDead: boolean): void {
    if (!this.visible) return;
    // Runs at every update of a dead enemy, so it may only shorten the time: setting 0.3 afresh
    // would keep the bar up.
    if (isDead) this.hpShowDuration = Math.min(this.hpShowDuration, DEAD_FOR);
    this.hpShowDuration -= dt;
    if (this.hpShowDuration < 0) this.visible = false;
    // Full until 0.2 seconds are left, then fading: 0.1 left gives 0.5.
    this.alpha = Math.min(1, this.hpShowDuration / FADE);
    this.follow(this.share);
  }
}
