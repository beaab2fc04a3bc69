/*
 * Turns the game's calls into those of a web portal's own object. All calls to the portal hang on
 * one promise for that object, so what is asked before it arrives runs afterwards in the order of
 * asking. Callers get no promise for these; a video alone answers, through its callback. Login and
 * launch options use the page's query or fixed values and don't wait.
 */
import type { Kds } from './kds';
import { DebugPlatform } from './platform';
import type { LoginHost } from './ui-login';

/** The portal's own object. */
export interface QttGame {
  /** 0: there was none, 1: watched, 2: left early. */
  showVideo(
    answer: (result: number) => void,
    options: { readonly index: number; readonly callback: (result: number) => void },
  ): void;
  showBanner(): void;
  hideBanner(): void;
  reportData(report: Readonly<Record<string, string | number>>): void;
}

/**
 * Undefined is the answer for a video that was watched, so 1 must stay listed.
 */
const results: Readonly<Record<number, string | undefined>> = { 0: 'noAd', 1: undefined };

/** A web portal that reads how far players get. Its object comes late, so each call waits for it. */
export class QttPlatform extends DebugPlatform implements Kds {
  constructor(
    private readonly qttGame: Promise<QttGame>,
    /** The query of the page's address tells who plays. */
    private readonly search: string,
    private readonly settings: { readonly app_id: string; readonly game_name: string },
  ) {
    super();
  }

  override async login(): ReturnType<LoginHost['login']> {
    const value = (name: string): string => {
      const pair = this.search.slice(1).split('&');
      // With "?platform=a&ticket=b" the ticket is "a|b". Cutting by the name's length keeps later
      // equals signs in a value.
      return pair.find((text) => text.startsWith(`${name}=`))?.slice(name.length + 1) ?? '';
    };
    return { ticket: `${value('platform')}|${value('ticket')}` };
  }

  override async getLaunchOptions(): ReturnType<LoginHost['getLaunchOptions']> {
    return { scene: '0', query: 'qtt' };
  }

  QTTReportData(
    type: 'ready' | 'login' | 'load' | 'start' | 'upgrade',
    more: Readonly<Record<string, string | number>> = {},
  ): void {
    // A start goes out without app_id and game_name; what the caller adds is spread last and wins.
    const game = type === 'start' ? {} : this.settings;
    void this.qttGame.then((portal) => portal.reportData({ type, ...game, ...more }));
  }

  showVideo(index: number, answer: (result?: string) => void): void {
    // Testing with "in" tells 1, listed as undefined, from 2, which isn't listed and becomes
    // 'closed'.
    const hear = (result: number): void => answer(result in results ? results[result] : 'closed');
    void this.qttGame.then((portal) => portal.showVideo(hear, { index, callback: hear }));
  }

  showBanner(): void {
    void this.qttGame.then((portal) => portal.showBanner());
  }

  closeBanner(): void {
    void this.qttGame.then((portal) => portal.hideBanner());
  }

  getBlack(): number {
    return 0;
  }

  /** It has no other adverts. */
  checkShow(): boolean {
    return false;
  }
  showInter(): void {}
  loadNative(): void {}
  reportNativeShow(): void {}
  reportNativeClick(): void {}
}
