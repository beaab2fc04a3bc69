import { GameDef } from '../shell/game-def';
import { RandomBetweenInt } from '../shell/math-utils';
import type { PlantOnBoard } from '../shell/windows';
import { PlantsUpgradeConfig } from '../tables/records';
import type { Household } from './household';

/** For so long the player remembers the merge that an offer is about. */
const OFFER_MS = 20_000;

/** What comes up by itself from time to time. */
export class Offers {
  /** Merges since the last offer. */
  private checkSuperPlantLevelUpCount = 0;
  private checkInterstitialCount = 0;
  private lastShowInterstitialTime = 0;

  constructor(private readonly parts: Household) {}

  /** Some of the plants that a merge makes may grow by more than one level. */
  CheckShowPlantLevelupWin(level: number, fromPlant: PlantOnBoard): void {
    const { config, engine, player, windows } = this.parts;
    if (player.GetMaxUnlockPlantLevel() < GameDef.CheckSuperLevelUpMinPlantLevel) return;
    this.checkSuperPlantLevelUpCount += 1;
    if (this.checkSuperPlantLevelUpCount <= GameDef.CheckSuperLevelUpMergeCount) return;
    const video = this.parts.prices.GetADPlantLevel();
    const offer = config.GetDataList(PlantsUpgradeConfig).find(({ Level }) => level === video + Level);
    if (video <= 0 || !offer) return;
    const { id, Limit, LevelUp, probabilty } = offer;
    if (player.getDailySuperLevelUpCountByID(id) >= Limit || engine.random() >= probabilty) return;
    const [least, most] = LevelUp;
    const toLevel = level + RandomBetweenInt(engine.random, least, most + 1);
    this.checkSuperPlantLevelUpCount = 0;
    const until = this.parts.now + OFFER_MS;
    windows.showWhenCalm('WinSuperLevelUp', { fromPlant, toLevel, configId: id }, () => {
      const isDue = this.parts.now < until && fromPlant.mapData !== null && !fromPlant.isMerge;
      // It has never been made: the next merge may bring one.
      if (!isDue) this.checkSuperPlantLevelUpCount = GameDef.CheckSuperLevelUpMergeCount;
      return isDue;
    });
  }

  CheckShowInterstitial(): void {
    const { now } = this.parts;
    this.checkInterstitialCount += 1;
    if (this.checkInterstitialCount < GameDef.Interstitial_Interval_Count) return;
    if (now - this.lastShowInterstitialTime <= GameDef.Interstitial_Interval_Time) return;
    this.checkInterstitialCount = 0;
    this.lastShowInterstitialTime = now;
    this.parts.policy.ShowInterstitialAd('');
  }
}
