import { Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { BaseBullet } from '../rules/battle/bullets/base-bullet';
import { JiGuangBullet } from '../rules/battle/bullets/ji-guang-bullet';
import type { FramePlayer } from '../rules/battle/frame-player';
import { BulletType } from '../shell/constant';
import { numbers } from '../tables/numbers';
import { showFrame } from './marks';
import { wear } from './plant-node';

/** The beam reaches from the plant to the far end of the lane. */
const BEAM_HIGH = 700 / 64;
/** The picture of a ring is this much smaller than what the ring strikes. */
const RING = 1.2;

/** A bullet as its row has it: a picture, an effect, or a beam of light. */
export class BulletNode extends Container {
  private readonly skin = this.addChild(new Sprite());
  private readonly player: FramePlayer | undefined;

  constructor(
    private readonly engine: Engine,
    readonly bullet: BaseBullet,
  ) {
    super({ label: 'Bullet' });
    const { cfg, game } = bullet;
    const hidden = cfg.pic === '0' || cfg.type === BulletType.Bullet3;
    if (cfg.pictype !== 0) this.player = game.framePlayers.create(cfg.pic)?.play();
    else if (!hidden) wear(this.skin, engine, cfg.type === BulletType.Bullet5 ? 'main/beam' : `plant/${cfg.pic}`);
    this.skin.visible = !hidden;
    if (cfg.type === BulletType.Bullet4) this.scale.set(RING);
    const [size, seconds = 0] = numbers(cfg.scale);
    if (size) engine.tweens.breathe(this, [size, 1], seconds * 1000);
    this.once('destroyed', () => game.framePlayers.release(this.player));
    engine.between.add(this);
  }

  update(): void {
    const { bullet, player, skin } = this;
    this.position.set(bullet.x, bullet.y);
    skin.angle = bullet.skinRotation;
    if (player) showFrame(this.engine, skin, player);
    if (bullet instanceof JiGuangBullet) skin.scale.set(bullet.beamWidth, bullet.beamLength * BEAM_HIGH);
  }
}
