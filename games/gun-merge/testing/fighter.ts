import type { EnemyBullet } from '../rules/enemy-bullets/enemy-bullet';
import type { GameManager } from '../rules/game-manager';
import type { Point } from '../shell/geometry';

/** Steps from one decision to the next: of an average player, and of a small child. */
export const REACTION = { average: 30, child: 60 };
/** How far ahead the player looks. */
const LOOK = 70;
/** Enemies nearer than this are dangerous. */
const FEAR = 230;
/** At least one enemy stays within the gun's reach. */
const REACH = 320;

/** By `bltType`: what lies where it is, and what flies straight on. */
const LYING = [3, 6];
const MISSILE = 8;

const WAYS: readonly Point[] = Array.from({ length: 16 }, (_, i) => ({
  x: Math.cos((i * Math.PI) / 8),
  y: Math.sin((i * Math.PI) / 8),
}));

/** Plays a battle about as well as a player on a bus: runs from the crowd, sees most mines, uses what is ready. */
export class Fighter {
  private steps = 0;
  /** Where the thumb came down. */
  private readonly thumb: Point = { x: 281, y: 1068 };

  constructor(
    private readonly game: GameManager,
    private readonly reaction = REACTION.average,
  ) {}

  /** Before each step of the game. */
  play(): void {
    if (this.steps++ % this.reaction !== 0 || this.game.isFinish) return;
    this.walk();
    this.useSkills();
  }

  private walk(): void {
    const { ground, hero, hud } = this.game;
    const { x, y } = hero.role;
    let best: Point = { x: 0, y: 0 };
    let least = this.danger(x, y);
    for (const way of WAYS) {
      const [toX, toY] = [x + way.x * LOOK, y + way.y * LOOK];
      if (ground.isPointInBlockArea(toX, toY)) continue;
      const danger = this.danger(toX, toY);
      if (danger >= least) continue;
      least = danger;
      best = way;
    }
    if (best.x === 0 && best.y === 0) {
      if (hud.joystick.knob) hud.joystick.release();
      return;
    }
    if (!hud.joystick.knob) hud.joystick.press(this.thumb);
    hud.joystick.move({ x: this.thumb.x + 60 * best.x, y: this.thumb.y + 60 * best.y });
  }

  /** How dangerous a place is. */
  private danger(x: number, y: number): number {
    const { enemies, enemyBullets } = this.game;
    let danger = 0;
    let nearest = Number.POSITIVE_INFINITY;
    for (const { s, hp } of enemies.enemyArr) {
      if (hp <= 0) continue;
      const distance = Math.hypot(s.x - x, s.y - y);
      nearest = Math.min(nearest, distance);
      danger += Math.max(0, 1 - distance / FEAR) ** 2;
    }
    for (const bullet of enemyBullets.bltArr) danger += Math.max(0, 1 - missDistance(bullet, x, y) / 120);
    if (nearest !== Number.POSITIVE_INFINITY) danger += Math.max(0, nearest - REACH) / 400;
    return danger + (Math.hypot(x, y + 70) / 3000) ** 2;
  }

  private useSkills(): void {
    const { enemies, hud, steering } = this.game;
    const near = enemies.enemyArr.filter(({ hp, disSqrFromRole: far }) => hp > 0 && far >= 0 && far < REACH ** 2);
    if (near.length < 3 || !steering) return;
    const ready = hud.skills.find(({ isOwned, cooldown }) => isOwned && cooldown === 0);
    ready?.press();
  }
}

/** How far from a place a bullet will do its harm. */
function missDistance({ config, s, target, currLinePos: start }: EnemyBullet, x: number, y: number): number {
  if (LYING.includes(config.bltType)) return Math.hypot(s.x - x, s.y - y);
  if (config.bltType !== MISSILE) return Math.hypot(target.x - x, target.y - y);
  const length = Math.hypot(target.x - start.x, target.y - start.y) || 1;
  const [dx, dy] = [(target.x - start.x) / length, (target.y - start.y) / length];
  const ahead = Math.max(0, (x - s.x) * dx + (y - s.y) * dy);
  return Math.hypot(s.x + dx * ahead - x, s.y + dy * ahead - y);
}
