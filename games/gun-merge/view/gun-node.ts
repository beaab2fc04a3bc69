import { Container, Sprite } from 'pixi.js';
import { SKY_ZORDER } from '../rules/ground/depths';
import { FLAME, GRIP } from '../rules/hero/hero-gun';
import type { GunRecord } from '../tables/records';
import { ParticleEmitter } from './particle-emitter';
import type { Scene } from './scene';

/** None looks smaller than this in his hands: they are what all the merging was for. Larger ones would hide his face. */
const LEAST_WIDTH = 126;
/** The barrel runs from the grip to the picture's upper left corner, the muzzle. */
const BARREL = 145;
const FLAME_TURN = -55;
/** Pixels that a shot kicks it back. */
const KICK = 5;

/** The gun in the hero's hands. */
export class GunNode {
  private record: GunRecord | null = null;
  private gun = new Container();
  /** Fire at the muzzle, for as long as the gun is kicked back. */
  private flash = new Sprite();
  private bltParticlePlay: ParticleEmitter | null = null;

  constructor(
    private readonly scene: Scene,
    private readonly hands: Container,
  ) {}

  /** The hands sway with the chest, which leans by so many degrees; the gun doesn't. */
  update(lean: number): void {
    const { hero, heroGun } = this.scene.game;
    const { gunConfig, gunOriPos, bltBackTime, kickDir, isFiring, pitch } = heroGun;
    if (gunConfig && gunConfig !== this.record) this.take(gunConfig);
    const isKicked = bltBackTime > 0;
    const way = isKicked ? KICK : 0;
    this.gun.position.set(gunOriPos.x - way * kickDir.x * Math.sign(hero.role.scale.x), gunOriPos.y - way * kickDir.y);
    this.flash.visible = isKicked;
    // He is drawn facing left, and mirrored with all that he holds when he looks to the right.
    if (!hero.isDown) this.gun.angle = 180 - pitch + BARREL - lean;
    if (isFiring) this.bltParticlePlay?.play();
    else this.bltParticlePlay?.stop();
  }

  private take(record: GunRecord): void {
    const { engine } = this.scene;
    this.record = record;
    this.bltParticlePlay?.doDestroy();
    this.bltParticlePlay = null;
    this.gun.destroy({ children: true });
    const picture = engine.files.picture(record.res);
    const gun = new Container({ label: 'gun', scale: Math.max(1, LEAST_WIDTH / picture.width) });
    gun.pivot.set(picture.width * GRIP, picture.height * GRIP);
    this.flash = new Sprite({ texture: engine.files.picture('bullet/flash'), anchor: 0.5 });
    gun.addChild(new Sprite({ texture: picture, anchor: { x: 0, y: 0 } }), this.flash);
    this.gun = this.hands.addChild(gun);
    if (record.type !== FLAME) return;
    this.bltParticlePlay = ParticleEmitter.create(engine, gun, record.bltRes, this.scene.map, SKY_ZORDER);
    this.bltParticlePlay.thisOwner.angle = FLAME_TURN;
  }
}
