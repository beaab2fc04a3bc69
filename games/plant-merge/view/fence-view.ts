import { Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { Field } from '../rules/battle/battle';
import type { Fence } from '../rules/battle/fence';
import { contains, GameConfig, groundRect, laneX, MaxPath } from '../shell/places';
import type { Scraps } from './scraps';

/** It goes on beside the stage, for windows that show more. */
const WIDE = 900;
const HIGH = 76;

const RED_MS = 200;
/** What is left of it when it has fallen. */
const STUMPS = 0.2;

/** The fence: splinters fly where it is hit, it breaks down with the last blow, and is put up again. */
export class FenceView {
  readonly root = new Container({ label: 'ground' });
  private readonly posts = new Sprite({ anchor: { x: 0.5, y: 1 } });
  private fallen = false;

  constructor(
    private readonly engine: Engine,
    private readonly fence: Fence,
    private readonly field: Field,
    /** What trembles when the fence falls. */
    private readonly scene: Container,
    private readonly scraps: Scraps,
  ) {
    this.root.position.set(GameConfig.width / 2, groundRect.y + groundRect.height);
    this.root.addChild(this.posts);
    fence.shaken.on(this, () => this.shake());
    fence.data.game.messages.addListener('zhalan_use_update', this.updateUseZhaLan, this);
    this.updateUseZhaLan();
  }

  update(): void {
    const { data, isGameOver } = this.fence;
    if (isGameOver === this.fallen) return;
    this.fallen = isGameOver;
    const { motion, tweens } = this.engine;
    tweens.clear(this.root);
    if (isGameOver) {
      tweens.to(this.root.scale, { y: STUMPS }, 160, { owner: this.root, ease: 'quadIn' });
      motion.play('quake', { scene: this.scene });
      data.game.sounds.playName('crack');
      for (let lane = 0; lane < MaxPath; lane++) this.crack(laneX(lane));
    } else tweens.to(this.root.scale, { y: 1 }, 260, { owner: this.root, ease: 'backOut' });
  }

  private updateUseZhaLan(): void {
    this.posts.texture = this.engine.files.picture(`main/${this.fence.cfg?.pic}`);
    this.posts.setSize(WIDE, HIGH);
  }

  private shake(): void {
    const { engine, fence, field, root, scene } = this;
    this.redden();
    engine.motion.play('quake', { scene: root });
    engine.motion.play('jolt', { scene });
    fence.data.game.sounds.playName('crack');
    // A monster that has just struck begins to walk again.
    for (const { Rectangle: body, skeleton, x } of field.monsterList) {
      const atFence = contains(groundRect, { x: body.x, y: body.y + body.height });
      if (atFence && skeleton.clip === 'walk' && skeleton.way === 0) this.crack(x);
    }
  }

  /** Between the blows of a crowd it is seen as it is. */
  private redden(): void {
    const { engine, posts } = this;
    if (posts.alpha < 1) return;
    Object.assign(posts, { tint: '#fb341a', alpha: 0.7 });
    engine.timers.after(this, RED_MS, () => Object.assign(posts, { tint: '#ffffff', alpha: 1 }));
  }

  private crack(x: number): void {
    const place = { x, y: groundRect.y + 26 };
    this.scraps.burst('dust', place);
    this.scraps.burst('splinters', place);
  }
}
