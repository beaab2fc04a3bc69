import { chooseFence, FenceType, getUnlockZhaLanMaxId, isFenceOwned } from '../../player/fences';
import type { ZhaLanCfg } from '../../tables/rows';
import { Dialog } from './dialog';

const progress: Readonly<Record<number, (goal: string) => string>> = {
  [FenceType.Friends]: (goal) => `邀请(    /${goal})`,
  [FenceType.Videos]: (goal) => `看广告(    /${goal})`,
  [FenceType.Days]: (goal) => `登录(    /${goal})`,
  [FenceType.Level]: (goal) => `第${goal}关解锁`,
};

const helps: Readonly<Record<number, string>> = {
  [FenceType.Friends]: '邀请新人',
  [FenceType.Videos]: '观看广告',
};

/** All fences: one is in use, some can be chosen, the next one has a name, the others are a secret. */
export class ZhaLanSelectDialog extends Dialog {
  readonly rows = this.game.confings.zhalanCfg;

  isInUse({ id }: ZhaLanCfg): boolean {
    return id === this.game.gameData.userData.useZhaLanId;
  }

  isOwned(fence: ZhaLanCfg): boolean {
    return isFenceOwned(this.game.gameData, fence);
  }

  isSecret({ id }: ZhaLanCfg): boolean {
    return id > getUnlockZhaLanMaxId(this.game.gameData) + 1;
  }

  /** When it can be used. */
  progressOf(fence: ZhaLanCfg): string {
    if (this.isOwned(fence)) return '';
    const goal = this.isSecret(fence) ? '?' : `${fence.num}`;
    return progress[fence.type]?.(goal) ?? '';
  }

  /** What brings a fence nearer at once. Days and levels take their time. */
  helpWith({ type }: ZhaLanCfg): string | undefined {
    return helps[type];
  }

  help({ type }: ZhaLanCfg): void {
    if (type === FenceType.Friends) this.game.host.share();
  }

  choose(fence: ZhaLanCfg): void {
    chooseFence(this.game.gameData, fence);
    this.game.layers.changed.send(this);
  }
}
