import type { Playing } from '#engine/sound/sound';
import type { EffectName } from '../../shell/sound-names';
import type { GunRecord, Point } from '../../tables/records';
import type { Battle } from '../battle';
import type { Skills } from './skills';
import type { Steering } from './steering';

const RANGE_SQR = 350 ** 2;
const RADIANS = Math.PI / 180;
/** Where the hand holds a gun, as shares of its picture. */
export const GRIP = 0.66;

/** Guns of this type blow a flame; their bullets aren't seen. */
export const FLAME = 1;
const SCATTERED = 2;
/** Seconds in which a gun comes back after a shot. */
const KICK_TIME = 0.05;

/** The gun in the hero's hands. It aims at the nearest enemy and fires by itself. */
export class HeroGun {
  gunConfig: GunRecord | null = null;
  readonly gunOriPos: Point = { x: 0, y: -70 };
  /** Countdowns in seconds: to the next volley, and until the recoil is over. */
  bltFreq = 0;
  bltBackTime = 0;
  /** Direction of the last shot. The recoil goes against it. */
  kickDir: Point = { x: 0, y: 0 };
  isFiring = false;
  /** How far the hero looks up or down from straight ahead, in degrees. */
  pitch = 0;
  gunSoundLoop: Playing | undefined;
  /** From grip to muzzle. */
  private barrel = 0;

  constructor(
    private readonly game: Battle,
    private readonly steering: Steering,
    private readonly skills: Skills,
  ) {}

  setGun(id: number): void {
    const { engine, tables } = this.game;
    const record = tables.gun.getConfig(id);
    if (!record || this.gunConfig?.id === id) return;
    this.hush();
    this.gunConfig = record;
    const { width, height } = engine.files.picture(record.res);
    this.barrel = GRIP * Math.hypot(width, height);
  }

  update(dt: number): void {
    const { game, steering } = this;
    const { role } = game.hero;
    const target = game.enemies.ENEMY_NEAREST;
    const inRange = target !== null && target.disSqrFromRole < RANGE_SQR;
    const aim = inRange ? { x: target.s.x - role.x, y: target.s.y - role.y } : steering.draggingDir;
    const angle = this.lookDir(aim.x, aim.y);
    const mayFire = steering.downing || game.player.autoShoot;
    this.isFiring = inRange && mayFire && (game.gameStatus === 0 || game.hero.hp > 0);
    if (this.isFiring) {
      this.bltFreq -= dt * this.skills.fireRate;
      if (this.bltFreq <= 0) this.fire(aim, angle);
    } else this.hush();
    this.bltBackTime -= dt;
  }

  /** Ends the roar of a flame gun. */
  hush(): void {
    this.gunSoundLoop?.stop();
    this.gunSoundLoop = undefined;
  }

  /** Turns the hero towards a direction, and returns its angle in degrees. */
  lookDir(dx: number, dy: number): number {
    const { role, isDown } = this.game.hero;
    if (!isDown) {
      // He is drawn facing left.
      role.scale.x = dx > 0 ? -role.scale.y : role.scale.y;
      this.pitch = Math.atan2(dy, Math.abs(dx)) / RADIANS;
    }
    return Math.atan2(dy, dx) / RADIANS;
  }

  private fire(aim: Point, angle: number): void {
    const { game } = this;
    const gun = this.gunConfig!;
    this.bltFreq = gun.bltFreq;
    this.bltBackTime = KICK_TIME;
    const muzzle = this.muzzle(aim);
    for (let i = 0; i < gun.bltCnt; i++) {
      // 0, -10, +10, -20, +20 degrees and so on.
      const fan = (i % 2 === 1 ? -1 : 1) * 10 * Math.ceil(i / 2);
      const dir = turned(aim, fan);
      if (i === 0) this.kickDir = dir;
      game.bullets.shoot(gun, this.startOf(gun, muzzle, dir), dir, angle + fan);
    }
    if (gun.type !== FLAME) game.player.playSoundSetVolum(gun.sound, 0.4);
    else this.gunSoundLoop ??= this.roar(gun.sound);
  }

  /** Where bullets leave the barrel. It neither sways as the drawn gun does nor counts that one larger. */
  private muzzle(aim: Point): Point {
    const { role } = this.game.hero;
    const barrel = this.barrel / (Math.hypot(aim.x, aim.y) || 1);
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

  private roar(sound: EffectName): Playing | undefined {
    const channel = this.game.player.playSoundLoop(sound);
    if (channel) channel.volume = 0.4;
    return channel;
  }
}

/** The direction turned by degrees, with a length of 1. */
function turned({ x, y }: Point, degrees: number): Point {
  const cos = Math.cos(degrees * RADIANS);
  const sin = Math.sin(degrees * RADIANS);
  const length = Math.hypot(x, y) || 1;
  return { x: (x * cos - y * sin) / length, y: (x * sin + y * cos) / length };
}
