import { numbers } from '../../../tables/numbers';
import type { BaseBullet, Shot } from './base-bullet';

/** Angles spread evenly over a fan. The first one is rounded away from the middle. */
export function fanAngles(angle: number, count: number): number[] {
  const first = Math.floor(-angle / 2);
  const step = count > 1 ? angle / (count - 1) : 0;
  return Array.from({ length: count }, (_, index) => first + step * index);
}

const straight = ({ shot }: BaseBullet): Shot => ({ ...shot, rotation: 0, laneOffset: 0 });

/** A hit may set off a blast, or leave a ring that goes on hurting. */
export function burst(bullet: BaseBullet): void {
  const { cfg, game, x, y } = bullet;
  const row = cfg.circular ? game.confings.getBulletById(cfg.circular) : undefined;
  if (!row) return;
  const [radius = 0, ...ring] = numbers(row.circularRadius);
  if (ring.length > 1) game.gameControl.addBulletByPos(row, straight(bullet), bullet);
  else {
    const square = { x: x - radius, y: y - radius, width: 2 * radius, height: 2 * radius };
    game.gameControl.doAOE(square, row.dps * bullet.strength);
  }
}

/** Bullets that a hit sends to both sides. They spare the monsters that their parent has hit. */
export function fan(bullet: BaseBullet): void {
  const { cfg, game } = bullet;
  const [angle = 0, count = 0, id] = numbers(cfg.towRay);
  const row = id === undefined ? undefined : game.confings.getBulletById(id);
  if (!row) return;
  for (const side of [1, -1]) {
    for (const degrees of fanAngles(angle, count)) {
      game.gameControl.addBulletByPos(row, straight(bullet), bullet, (child) => {
        const turn = (degrees * Math.PI) / 180;
        child.moveSpeedX = side * row.speed * Math.cos(turn);
        child.moveSpeedY = row.speed * Math.sin(turn);
        child.skinRotation = side > 0 ? 90 + degrees : 270 - degrees;
        for (const monster of bullet.behitList) child.behitList.add(monster);
      });
    }
  }
}

/** A bullet that bursts into fragments deals theirs in place of its own. Returns the damage. */
export function fragments({ cfg, game }: BaseBullet): number {
  const [count = 0, , id = 0] = numbers(cfg.split);
  const row = game.confings.getBulletById(id);
  return row ? row.dps * count * game.gameData.turnAddDpsFactor : 0;
}
