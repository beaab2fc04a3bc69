import { Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { GameConfig, groundRect } from '../places';
import type { PlantMerge } from '../plant-merge';

/** It goes on beside the stage, for windows that show more. */
const WIDE = 900;
const HIGH = 62;

const RED_MS = 200;
/** Seen from the garden it has come down towards us: low, and with the points below. */
const FALLEN = -0.45;

/** The fence: it reddens and shakes when it is hit, falls with the last blow, and is put up again. */
export class FenceView {
  readonly root = new Container({ label: 'ground' });
  private readonly posts = new Sprite({ anchor: { x: 0.5, y: 1 } });
  private fallen = false;

  constructor(
    private readonly engine: Engine,
    private readonly game: PlantMerge,
    /** What trembles when the fence falls. */
    private readonly field: Container,
  ) {
    this.root.position.set(GameConfig.width / 2, groundRect.y + groundRect.height);
    this.root.addChild(this.posts);
    game.ground.shaken.on(this, () => this.shake());
    game.messages.addListener('zhalan_use_update', this.updateUseZhaLan, this);
    this.updateUseZhaLan();
  }

  update(): void {
    const { isGameOver } = this.game.ground;
    if (isGameOver === this.fallen) return;
    this.fallen = isGameOver;
    const { motion, tweens } = this.engine;
    tweens.clear(this.root);
    if (isGameOver) {
      tweens.to(this.root.scale, { y: FALLEN }, 520, { owner: this.root, ease: 'bounceOut' });
      motion.play('quake', { scene: this.field });
    } else tweens.to(this.root.scale, { y: 1 }, 260, { owner: this.root, ease: 'backOut' });
  }

  private updateUseZhaLan(): void {
    this.posts.texture = this.engine.files.picture(`main/${this.game.ground.cfg?.pic}`);
    this.posts.setSize(WIDE, HIGH);
  }

  private shake(): void {
    this.posts.tint = '#ff9a80';
    this.engine.timers.after(this, RED_MS, () => (this.posts.tint = '#ffffff'), { name: 'red' });
    this.engine.motion.play('quake', { scene: this.root });
  }
}
