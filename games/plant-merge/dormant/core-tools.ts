import { PlayHead } from '#engine/time/play-head';
import type { PlantMerge } from '../plant-merge';
import { monsterClips } from '../rules/battle/monsters/base-monster';
import { ObjectPool } from './pools';

class Skeleton extends PlayHead {
  constructor() {
    super(monsterClips);
  }

  onPickUp(): void {
    this.rate = 1;
  }
}

/** Figures that are used again, and questions about the host. */
export function coreTools(game: PlantMerge) {
  const skeletons = new ObjectPool();
  return {
    getSkeleton: () => skeletons.pickUp(Skeleton),
    releaseSkeleton: (skeleton?: Skeleton) => {
      if (skeleton) skeletons.putDown(skeleton);
    },
    /** The host's testers are looking. */
    isTishen: () => game.confings.getAppCfg()?.model === 1,
    isTallScreen: () => false,
    isIOS: (system: string) => system.includes('iOS'),
  };
}
