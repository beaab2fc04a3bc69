import { chooseFence, getUnlockZhaLanMaxId, isFenceOwned } from '../data/fences';
import type { ZhaLanCfg } from '../tables/rows';
import { Dialog } from './dialog';

/** All fences: one is in use, some can be chosen, the next one has a name, the others are a secret. */
export class ZhaLanSelectDialog extends Dialog {
  get rows(): readonly ZhaLanCfg[] {
    return this.game.confings.zhalanCfg;
  }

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
    return this.isOwned(fence) ? '' : `第${this.isSecret(fence) ? '?' : fence.num}关解锁`;
  }

  choose(fence: ZhaLanCfg): void {
    chooseFence(this.game.gameData, fence);
    this.game.layers.changed.send(this);
  }
}
