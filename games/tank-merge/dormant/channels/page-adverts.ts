/*
 * Wraps the calls by which pages open, close and ask for videos, so that adverts appear without
 * those pages taking part. A page that opens is matched with what its channel asks for and handed
 * to `ask`, which places banners, strips and full pages and holds back the way out. Moments in
 * play, such as a new rank, reach `ask` as well, with whatever page is then on top. Video requests
 * are diverted to `MYAD`, which can settle them by a share or a film. Answers may come late, so
 * callbacks that add to a page or a fight check first that it is still there.
 */
import type { Container } from 'pixi.js';
import type { Area } from '#engine/controls/area';
import { Button } from '#engine/controls/button';
import type { Screen } from '#engine/screens/screen';
import { around } from '#kit/dormant/hear';
import { comeLate } from '#kit/moments/come-late';
import { GUIDE_DATANAME } from '../../pages/guide/guide-stage';
import type { Pages } from '../../pages/ui-base';
import { UIFlyBoxReward } from '../../pages/ui-fly-box-reward';
import { offering, placeOf } from '../places';
import { type AdvertNeeds, Adverts } from './adverts';
import type { KitPlayer, NativeAdvert, NativeAnswer } from './kds';
import { MYAD } from './my-ad';
import { UIAD_Top, UIBannerAd, UINative_1_Ad, UIPageAd } from './native-views';
import { type Promotion, UIHts_Top } from './promotion';
import type { Recorder } from './recorder';
import { type Asks, asksOf, hasBanner, interDelay, lateness, moments, nativeDelay } from './screen-adverts';
import type { Shares } from './share';

const [VIVO, OPPO, QTT] = [2, 4, 9];
/** Position of the advert in a boss fight. */
const FIGHT = 9;
/** A way out that has made room for a banner is back after this. */
const ASIDE_MS = 2000;
/** The ways out that pages hold back, by the order in which they are looked for. */
const ways = ['btnClose', 'btnBack', 'btnCancel', 'btnOK'] as const;

/** What the switch of a box that flies says. */
const CONDITIONS = { share: '分享好友后领取', film: '录屏分享后领取' } as const;

interface Needs extends AdvertNeeds {
  readonly player: KitPlayer;
  readonly shares?: Shares | undefined;
  readonly recorder?: Recorder | undefined;
  readonly promotion?: Promotion | undefined;
}

/**
 * Depth first, the node itself included. The children of a button are searched too.
 */
const buttonsIn = (node: Container): Button[] => [
  ...(node instanceof Button ? [node] : []),
  ...node.children.flatMap(buttonsIn),
];

/** Sees pages open and close, and asks for the adverts that belong to them. The pages needn't know. */
export class PageAdverts {
  readonly adverts: Adverts;

  constructor(
    private readonly pages: Pages,
    private readonly needs: Needs,
  ) {
    const { engine, game, screens } = pages;
    this.adverts = new Adverts(engine, game.data, needs);
    this.lendVideos();
    // `isOpen` has to be read before `go`, which opens the screen. A page shown again while it is
    // open gets no second set of adverts.
    around(screens, 'show', (go, screen) => {
      const isNew = !screen.isOpen;
      go();
      const asks = asksOf(screen, needs.GameChannel);
      if (isNew && asks) this.ask(screen, asks);
    });
    around(screens, 'drop', (go, screen) => {
      go();
      if (asksOf(screen, needs.GameChannel)) this.adverts.HideBannerAd();
    });
    this.followMoments();
  }

  /** Each video is asked for at the point of the page that is on top. */
  private lendVideos(): void {
    const { engine, game, screens } = this.pages;
    const { GameChannel, player } = this.needs;
    // Bound before the wrapper below goes in. `MYAD` needs the game's own call; through the
    // wrapped one each request would come back here without end.
    const ShowVideoAD_KDS = game.ads.ShowVideoAD_KDS.bind(game.ads);
    const videos = new MYAD({ ShowVideoAD_KDS }, player, game.data, engine.random, this.needs);
    if (this.needs.shares || this.needs.recorder) this.showWays(videos);
    around(game.ads, 'ShowVideoAD_KDS', (_go, onSucc, onFail) => {
      const { adPoint = 0 } = placeOf(offering(screens));
      videos.Video(adPoint, onSucc, () => {
        onFail?.();
        // On this channel one request can call both: `onFail` has run already, and `onSucc`
        // follows if a native advert comes.
        if (GameChannel === OPPO) this.VideoChangeNative(adPoint, onSucc);
      });
    });
  }

  /** Where a share or a film pays, the button says so. That changes with each one of the day. */
  private showWays(videos: MYAD): void {
    const { engine, screens } = this.pages;
    around(screens, 'show', (go, screen) => {
      go();
      if (screen instanceof UIFlyBoxReward) videos.drawFlyBox();
      const { adPoint } = placeOf(screen);
      if (adPoint === undefined) return;
      // Collected once, before `show` changes any skin: afterwards a button that says 'share'
      // would no longer pass this filter.
      const buttons = buttonsIn(screen.root).filter(({ skin }) => skin === 'video');
      const show = (): void => {
        const way = videos.shown(adPoint);
        const skin = way === 'video' ? 'video' : 'share';
        for (const button of buttons) if (button.skin !== skin) button.skin = skin;
        if (screen instanceof UIFlyBoxReward && way !== 'video') screen.parts.toggleText.text = CONDITIONS[way];
      };
      show();
      // The day's counts can change while the page is open, so the way is read again at each step.
      engine.timers.everySteps(screen, 1, show);
    });
  }

  /** There was no video: a player who looks at another advert has the reward as well. */
  private VideoChangeNative(adPoint: number, onSucc: () => void): void {
    // The reward is paid as the advert opens, not when it is clicked or closed.
    this.adverts.ShowNative('video', adPoint, (advert) => {
      this.openPage(advert);
      onSucc();
    });
  }

  /** One kit also sends adverts that it has loaded by itself. */
  NativeOnload(loaded: NativeAnswer): void {
    this.adverts.take('page', loaded, (advert) => this.openPage(advert));
  }

  private openPage(advert: NativeAdvert): void {
    new UIPageAd(this.pages, this.needs.kds, advert).AddUI();
  }

  private followMoments(): void {
    const { game, screens } = this.pages;
    const { GameChannel, kds } = this.needs;
    // Does nothing where the channel has no entry for the moment. The topmost dialog goes before
    // the topmost view; `wayOut` names the button to hold back when the usual search would not do.
    const at = (moment: keyof typeof moments, wayOut?: string): void => {
      const asks = (moments[moment] as Readonly<Record<number, Asks>>)[GameChannel];
      const screen = screens.in('dialog').at(-1) ?? screens.in('view').at(-1);
      if (asks && screen) this.ask(screen, asks, wayOut);
    };
    // The result is handed on, since the callers of `RankUp` and later wrappers rely on it.
    around(game.ranks, 'RankUp', (go) => {
      const isNew = go();
      if (isNew) at('newRank', 'btnGetReward');
      return isNew;
    });
    game.ranks.reached.on(this, () => at('rankReward'));
    // `offer` returns the function that takes the reward, so it is that one which gets wrapped.
    // Only a take with `times` 1 asks for adverts, and it does so before the reward is taken.
    around(game.returns.day, 'offer', (go) => {
      const take = go();
      return (times, from) => {
        if (times === 1) at('signed');
        take(times, from);
      };
    });
    let shown: Container | undefined;
    // Each change removes the small advert first, so at most one is on the stage and none outlives
    // its fight.
    game.dungeons.changed.on(this, () => {
      const { fight } = game.dungeons;
      shown?.destroy({ children: true });
      shown = undefined;
      if (!fight) return;
      fight.battle.breached.on(this, () => fight.result === 'lost' && at('bossesWin'));
      if (GameChannel !== VIVO && GameChannel !== OPPO) return;
      this.adverts.ShowNative('fight', FIGHT, (advert) => {
        // The answer may come after this fight has ended or another has begun.
        if (game.dungeons.fight !== fight) return;
        shown = screens.layers.top.addChild(new UINative_1_Ad(this.pages.engine, kds, advert));
        shown.y = this.pages.engine.stage.height / 2;
      });
    });
  }

  private ask(screen: Screen, asks: Asks, wayOut?: string): void {
    const { adverts, needs, pages } = this;
    const { GameChannel, kds, promotion } = needs;
    const { engine, game } = pages;
    const { data } = game;
    // First lessons are spared.
    if (data.GetCustomData(GUIDE_DATANAME) < 1 && GameChannel !== QTT) return;
    const level = kds.getBlack();
    // Without a delay `act` runs at once, within this call. Otherwise the timer is tied to the
    // screen.
    const later = (ms: number, act: () => void): void => (ms > 0 ? engine.timers.after(screen, ms, act) : act());
    // From the top down: the ways out lie at the bottom.
    let top = 0;
    // Parts stack in the order in which their answers arrive. If a banner 220 high comes first,
    // the next part starts at 220.
    const add = (build: () => Area): void => {
      if (!screen.isOpen) return;
      const part = build();
      screen.root.lay(part, { cx: 0, t: top });
      top += part.extent.high;
    };

    // `aside` holds a least level and a delay. With [2, 1000] and level 2 the banner waits 1000 ms
    // and the way out 2000; at level 1 the banner comes at once and `lateness` decides about the
    // way out.
    const isAside = asks.aside !== undefined && level >= asks.aside[0];
    if (hasBanner(asks, level)) later(isAside ? asks.aside![1] : 0, () => adverts.ShowBannerAd());
    else if (asks.else) {
      const closed = (): void => data.AddRefreshDataValue('oppoNativeBannerCount', 1);
      adverts.ShowNativeBanner(asks.else, (advert) => add(() => new UIBannerAd(engine, kds, advert, closed)));
    }
    if (asks.strip) {
      adverts.ShowNative('strip', asks.strip, (advert) => add(() => new UIAD_Top(engine, kds, advert)));
    }
    // Full pages and inters wait until the player's highest tank reaches `fromPlant`; without that
    // value nobody is held back.
    if (data.role.highestTank >= (asks.fromPlant ?? 0)) {
      const { inter, native } = asks;
      const page = (position: number): void => adverts.ShowNativePage(position, (advert) => this.openPage(advert));
      if (native) later(nativeDelay(GameChannel, level), () => page(native));
      // Undefined means no inter at this level, while 0 means one at once, hence the explicit
      // comparison.
      const delay = interDelay(GameChannel, level);
      if (inter && delay !== undefined) later(delay, () => adverts.ShowInterAd(inter));
    }
    const { htId } = asks;
    if (htId && promotion) add(() => new UIHts_Top(engine, promotion, htId));

    const parts = screen.parts as Partial<Record<string, Area>>;
    const out = parts[wayOut ?? ways.find((way) => parts[way]) ?? ''];
    if (out) comeLate(screen, out, isAside ? ASIDE_MS : lateness(asks, level));
  }
}
