/*
 * Types only: the narrow view of the game that GameData and the rules around it work through, so
 * that they need not import PlantMerge, which passes itself in.
 */
import type { RulesEngine } from '#engine/engine';
import type { Videos } from '#kit/videos/videos';
import type { CoreFunction } from '../shell/core-function';
import type { MessageCenter } from '../shell/message-center';
import type { Reports } from '../shell/reports';
import type { SoundManager } from '../shell/sound-manager';
import type { Confings } from '../tables/confings';
import type { PlantCfg, ZhaLanCfg } from '../tables/rows';

/** What the rules of buying and earning use beyond the player's record. All rules of play stand on the same. */
export interface Household {
  /**
   * GameData's constructor already reads this one; videos, core, sounds, layers, guide and news
   * are made after GameData and are still undefined there.
   */
  readonly engine: RulesEngine;
  readonly confings: Confings;
  readonly messages: MessageCenter;
  readonly reports: Reports;
  readonly core: CoreFunction;
  readonly sounds: SoundManager;
  readonly videos: Videos;
  readonly guide: { hideGuide(): void };
  readonly layers: { openScene(path: 'dialog/FreeGold.scene'): void };
  readonly news: {
    /**
     * Each path is tied to its own arguments; for a mutation, isDue checks that the slot still
     * holds that plant with that mutation.
     */
    tell(
      ...what:
        | ['dialog/UnlockZhaLan.scene', [fence: ZhaLanCfg]]
        | ['dialog/UnlockPlant.scene', [[plant: PlantCfg]], { readonly about: number }]
        | ['dialog/PlantBianyi.scene', [[slot: number, mutation: number]], { readonly isDue: () => boolean }]
    ): void;
  };
}
