import type { PlantMerge } from '../plant-merge';

/** Questions about the host. */
export const coreTools = (game: PlantMerge) => ({
  /** The host's testers are looking. */
  isTishen: () => game.confings.getAppCfg()?.model === 1,
  isTallScreen: () => false,
  /** By what a mini-game host says of its system. Without such a host there is nothing to go by. */
  isIOS: (system = '') => system.includes('iOS'),
});
