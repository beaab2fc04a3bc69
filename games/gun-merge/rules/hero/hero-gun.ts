import { Container, Sprite } from 'pixi.js';
import type { SoundChannel } from '../../shell/page-calls';
import type { EffectName } from '../../shell/sound-names';
import type { GunRecord, Point } from '../../tables/records';
import { ParticleEmitter } from '../../view/particle-emitter';
import type { GameManager } from '../game-manager';
import { SKY_ZORDER } from '../ground/depths';

const RANGE_SQR = 350 ** 2;
const RADIANS = Math.PI / 180;
/** Where the hand holds a gun, as shares of its picture. */
const GRIP = 0.66;
/** None looks smaller than this in his hands: they are what all the merging was for. Larger ones would hide his face. */
const LEAST_WIDTH = 126;
/** The barrel runs from the grip to the picture's upper left corner, the muzzle. */
const BARREL = 145;
const FLAME_TURN = -55;
/** So far his head turns up and down. */
const NECK = 25;
/** He looks at the ground before him rather than at the sky. */
const NOD = 10;

const FLAME = 1;
const SCATTERED = 2;

/** The gun in the hero's hands. It aims at the nearest enemy and fires by itself. */
export class HeroGun {
  gunConfig: GunRecord | null = null;
  gun: Container | null = null;
  readonly gunOriPos: Point = { x: 0, y: -70 };
  /** Time to the next volley, and until a kicked gun is back. */
  bltFreq = 0;
  bltBackTime = 0;
  bltParticlePlay: ParticleEmitter | null = null;
  gunSoundLoop: SoundChannel | undefined;

  /** Fire at the muzzle, for as long as the gun is kicked back. */
  private flash: Sprite | null = null;

  constructor(private readonly game: GameManager) {}

  setGun(id: number): void {
    const { engine, tables, hero, ground } = this.game;
    const record = tables.gun.getConfig(id);
    if (!record || this.gunConfig?.id === id) return;
    this.hush();
    this.bltParticlePlay?.doDestroy();
    this.bltParticlePlay = null;
    this.gun?.destroy({ children: true });
    this.gunConfig = record;
    const picture = engine.files.picture(record.res);
    const gun = new Container({ label: 'gun', position: this.gunOriPos });
    gun.pivot.set(picture.width * GRIP, picture.height * GRIP);
    gun.scale.set(Math.max(1, LEAST_WIDTH / picture.width));
    this.flash = new Sprite({ texture: engine.files.picture('bullet/flash'), anchor: 0.5, visible: false });
    gun.addChild(new Sprite({ texture: picture, anchor: { x: 0, y: 0 } }), this.flash);
    this.gun = hero.hands.addChild(gun);
    if (record.type !== FLAME) return;
    this.bltParticlePlay = ParticleEmitter.create(engine, gun, record.bltRes, ground.map, SKY_ZORDER);
    this.bltParticlePlay.thisOwner.angle = FLAME_TURN;
  }

  update(dt: number): void {
    const { game } = this;
    const { role } = game.hero;
    const target = game.enemies.ENEMY_NEAREST;
    const inRange = target !== null && target.disSqrFromRole < RANGE_SQR;
    const aim = inRange ? { x: target.s.x - role.x, y: target.s.y - role.y } : game.steering.draggingDir;
    const angle = this.lookDir(aim.x, aim.y);
    const mayFire = game.steering.downing || game.player.autoShoot;
    if (inRange && mayFire && (game.gameStatus === 0 || game.hero.hp > 0)) {
      this.bltFreq -= dt * game.skills.fireRate;
      if (this.bltFreq <= 0) this.fire(aim, angle);
      this.bltParticlePlay?.play();
    } else {
      this.hush();
      this.bltParticlePlay?.stop();
    }
    this.comeBack(dt);
  }

  /** Ends the roar of a flame gun. */
  hush(): void {
    this.gunSoundLoop?.stop();
    this.gunSoundLoop = undefined;
  }

  /** Turns hero, head and gun towards a direction, and returns its angle in degrees. */
  lookDir(dx: number, dy: number): number {
    const { role, roleHead } = this.game.hero;
    const angle = Math.atan2(dy, dx) / RADIANS;
    if (this.game.hero.isDown) return angle;
    const isRight = dx > 0;
    // How far he looks up or down from straight ahead.
    const ahead = isRight ? angle : angle >= 0 ? 180 - angle : -180 - angle;
    role.scale.x = isRight ? -Math.abs(role.scale.y) : Math.abs(role.scale.y);
    roleHead.angle = -Math.max(-NECK, Math.min(NECK, ahead)) - NOD;
    // He is drawn facing left, and mirrored with all that he holds when he looks to the right.
    if (this.gun) this.gun.angle = Math.atan2(dy, -Math.abs(dx)) / RADIANS + BARREL - this.game.hero.lean;
    return angle;
  }

  private fire(aim: Point, angle: number): void {
    const { game } = this;
    const gun = this.gunConfig!;
    this.bltFreq = gun.bltFreq;
    const muzzle = this.muzzle(aim);
    for (let i = 0; i < gun.bltCnt; i++) {
      // 0, -10, +10, -20, +20 degrees and so on.
      const fan = (i % 2 === 1 ? -1 : 1) * 10 * Math.ceil(i / 2);
      const dir = turned(aim, fan);
      if (i === 0) this.kick(dir);
      game.bullets.shoot(gun, this.startOf(gun, muzzle, dir), dir, angle + fan);
    }
    if (gun.type !== FLAME) game.player.playSoundSetVolum(gun.sound, 0.4);
    else this.gunSoundLoop ??= this.roar(gun.sound);
  }

  /** Where bullets leave the barrel. It neither sways as the drawn gun does nor counts that one larger. */
  private muzzle(aim: Point): Point {
    const { role } = this.game.hero;
    const { pivot } = this.gun!;
    const barrel = Math.hypot(pivot.x, pivot.y) / (Math.hypot(aim.x, aim.y) || 1);
    const size = role.scale.y;
    return {
      x: role.x + size * (this.gunOriPos.x + aim.x * barrel),
      y: role.y + size * (this.gunOriPos.y + aim.y * barrel),
    };
  }

  private startOf({ type }: GunRecord, { x, y }: Point, dir: Point): Point {
    if (type !== SCATTERED) return { x, y };
    return { x: x - dir.x * this.game.randomInteger(-30, 50), y: y - dir.y * this.game.randomInteger(-10, 10) };
  }

  private roar(sound: EffectName): SoundChannel | undefined {
    const channel = this.game.player.playSoundLoop(sound);
    if (channel) channel.volume = 0.4;
    return channel;
  }

  private kick({ x, y }: Point): void {
    const side = Math.sign(this.game.hero.role.scale.x);
    this.gun!.position.set(this.gunOriPos.x - 5 * x * side, this.gunOriPos.y - 5 * y);
    this.bltBackTime = 0.05;
    this.flash!.visible = true;
  }

  private comeBack(dt: number): void {
    if (this.bltBackTime <= 0) return;
    this.bltBackTime -= dt;
    if (this.bltBackTime > 0) return;
    this.gun?.position.copyFrom(this.gunOriPos);
    if (this.flash) this.flash.visible = false;
  }
}

/** The direction turned by degrees, with a length of 1. */
function turned({ x, y }: Point, degrees: number): Point {
  const cos = Math.cos(degrees * RADIANS);
  const sin = Math.sin(degrees * RADIANS);
  const length = Math.hypot(x, y) || 1;
  return { x: (x * cos - y * sin) / length, y: (x * sin + y * cos) / length };
}
