/*
 * Chooses the class for a bullet by its type number, with BaseBullet as the fallback.
 */
import { BulletType } from '../../../shell/constant';
import { BaseBullet } from './base-bullet';
import { CircularBullet } from './circular-bullet';
import { JiGuangBullet } from './ji-guang-bullet';
import { JiTuiBullet } from './ji-tui-bullet';
import { JiaSuBullet } from './jia-su-bullet';
import { JianSuBullet } from './jian-su-bullet';

/**
 * None of these classes changes the constructor of BaseBullet, so a caller can create any of them
 * with the same arguments.
 */
const kinds: Readonly<Record<number, typeof BaseBullet>> = {
  [BulletType.Bullet1]: JianSuBullet,
  [BulletType.Bullet2]: JiTuiBullet,
  [BulletType.Bullet3]: JiaSuBullet,
  [BulletType.Bullet4]: CircularBullet,
  [BulletType.Bullet5]: JiGuangBullet,
};

/** Types without a kind of their own simply fly. */
export const bulletKind = (type: number): typeof BaseBullet => kinds[type] ?? BaseBullet;
