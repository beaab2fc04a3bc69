/*
 * Passes adverts and sounds on to the host, and decides which kind of advert is shown, when a
 * banner is renewed and which sounds are dropped. A timer counts seconds, each shown banner is
 * counted, and hiding a banner checks both counts against the configured limits. init has to run
 * first: it starts that timer and loads the day's count of renewals. The scene set from outside
 * decides which sounds are muted.
 */
import type { Random } from '#engine/seams/random';
import { GameDef } from '../shell/game-def';
import { SoundDef, type SoundName } from '../shell/sound-def';
import { TimeBindType, type TimeMgr } from '../shell/time-mgr';
import type { ZkCommon } from './zk-common';

/** Heard everywhere. */
const ALWAYS: ReadonlySet<SoundName> = new Set<SoundName>(['CLICK', 'CLICK2', 'OPEN', 'ERROR', 'CLICK3']);

/** Not heard while the battle is shown. */
const ELSEWHERE: ReadonlySet<SoundName> = new Set<SoundName>(['BGM', 'GARDEN_BGM', 'SHOW_TREASURE']);

/** How often banners were renewed today. */
interface BannerCounts {
  GetDailyBannerRefreshCount(): number;
  SetDailyBannerRefreshCount(): void;
}

/** When which advert and which sound comes. */
export class ZKCommonMgr {
  private isBanner = true;
  private sinceRefresh = 0;
  private bannersShown = 0;
  /**
   * Read from the player once, in init, then counted up beside the player's own count.
   */
  private refreshesToday = 0;
  private isBattle = true;

  constructor(
    private readonly parts: {
      readonly common: ZkCommon;
      readonly engine: { readonly random: Random };
      readonly player: BannerCounts;
      readonly timer: TimeMgr;
    },
  ) {}

  init(): void {
    this.parts.timer.addTimeEvent(1000, TimeBindType.Loop, this.Update, this);
    this.refreshesToday = this.parts.player.GetDailyBannerRefreshCount();
  }

  Update(): void {
    this.sinceRefresh += 1;
  }

  // Adverts.

  /** A banner, or another kind of advert in its place. */
  showBannerAd(show: boolean): void {
    const { config, platform } = this.parts.common;
    // Drawn only on showing, so that hiding reaches the same kind of advert that was shown. With
    // showBlockBanner at 30, a draw of 0.2 gives 20 and the other kind, 0.5 gives 50 and a banner.
    if (show) this.isBanner = 100 * this.parts.engine.random() > config.showBlockBanner;
    if (!this.isBanner) {
      this.showBlockAd(show, false);
      return;
    }
    platform.host.showBannerAd(show);
    if (show) this.bannersShown += 1;
    else this.checkRefresh();
  }

  /**
   * A call from outside also uses up one of the day's renewals, but only checkRefresh sets the
   * seconds and the shown banners back to 0.
   */
  refreshBanner(): void {
    const { common, player } = this.parts;
    common.platform.host.refreshBanner();
    this.refreshesToday += 1;
    player.SetDailyBannerRefreshCount();
  }

  getBannerRefreshTime(): number {
    return this.parts.common.config.number('BannerRefreshTime', 60);
  }

  getBannerRefreshCount(): number {
    return this.parts.common.config.number('BannerRefreshCount', 2);
  }

  ShowInterstitialAd(id: string): void {
    this.parts.common.platform.host.showInterstitialAd(id);
  }

  showBlockAd(show: boolean, main: boolean): void {
    const { host } = this.parts.common.platform;
    if (main) host.showBlockMainAd(show);
    else host.showBlockBannerAd(show);
  }

  // Sounds.

  playSound(name: SoundName, steps = 0): void {
    // A name in neither set is heard in both scenes.
    if (this.isBattle && !ALWAYS.has(name) && ELSEWHERE.has(name)) return;
    this.parts.common.sound.playSound(SoundDef[name], false, 1, steps);
  }

  stopSound(name: SoundName): void {
    this.parts.common.sound.stopSound(SoundDef[name]);
  }

  playMusic(): void {
    // Goes past the check in playSound, so the battle doesn't mute it.
    this.parts.common.sound.playMusic(SoundDef.BGM);
  }

  stopMusic(): void {
    this.parts.common.sound.stopMusic();
  }

  playButton(): void {
    this.playSound('CLICK3');
  }

  /** Whether the battle is shown, and not the garden. */
  isMain(): boolean {
    return this.isBattle;
  }

  setScene(isMain: boolean): void {
    this.isBattle = isMain;
  }

  private checkRefresh(): void {
    // All three must hold. With the defaults of 60 seconds and 2 banners, hiding the second banner
    // after 45 seconds renews nothing; the next one hidden after 60 does, if the day's limit
    // allows.
    const isDue =
      this.refreshesToday < GameDef.DailyBanner_refresh_MaxCount &&
      this.sinceRefresh >= this.getBannerRefreshTime() &&
      this.bannersShown >= this.getBannerRefreshCount();
    if (!isDue) return;
    this.refreshBanner();
    this.sinceRefresh = 0;
    this.bannersShown = 0;
  }
}
