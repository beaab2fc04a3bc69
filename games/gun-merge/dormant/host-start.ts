import { loadDormantLetters } from '#engine/browser/fonts';
import { around, watch } from '#kit/dormant/hear';
import type { GunMerge } from '../gun-merge';
import type { PageBase } from '../pages/page-base';
import type { PageName } from '../pages/page-names';
import { AD_POS } from '../platform/ad-positions';
import { Adverts } from './adverts';
import type { Analytics, Host, HostSettings } from './host';
import { addHostButtons } from './host-buttons';
import { HostPlatform } from './host-platform';
import { reportOffer, reportPlay } from './report-play';
import { type Reports, reportsTo } from './reports';
import { SoundCaps } from './sound-caps';

/** What a mini-game host reads of the game before it runs it. */
export const gameJson = {
  deviceOrientation: 'portrait',
  showStatusBar: false,
  networkTimeout: { request: 5000, connectSocket: 5000, uploadFile: 5000, downloadFile: 5000 },
} as const;

/** What lies in the game's package; all else comes from the operator's server. */
const packed = [
  'wxlocal',
  'uipage',
  'loading',
  'res/audio',
  'res/txt',
  'res/atlas/s2.atlas',
  'res/atlas/s2.png',
  'res/atlas/ani.atlas',
  'res/atlas/ani.png',
  'particles',
  'ps_coin.png',
];

export const resourcePath = (path: string, { resources }: HostSettings, resVersion: number): string =>
  packed.some((known) => path === known || path.startsWith(`${known}/`))
    ? path
    : `${resources}/release/qqminigame/res/korvane_v${resVersion}/${path}`;

/** Popups over a banner, and lists that begin with an advert. */
const withBanner: ReadonlySet<PageName> = new Set<PageName>([
  'PageRewardItem',
  'PageOfflineReward',
  'PageLvUp',
  'PageGunUpLvPro',
  'PageParkBonus',
  'PageNewZombie',
  'PageSkill',
  'PageFeeTry',
  'PageFinish',
  'PageSetting',
  'PageRandomPrize',
  'PageAirGift',
  'PageDoubleProfit',
]);
const beginWithAdvert: ReadonlySet<PageName> = new Set<PageName>(['PageDailyTask', 'PageAchi']);
/** The lucky box may show other games once it is so full. */
const ALMOST_OPEN = 0.6;
/** They end with one, unless the player has got something there, or has seen a video at the wheel. The shop always does. */
const endWithAdvert: { readonly [N in PageName]?: (platform: HostPlatform) => number } = {
  PageShop: () => 0,
  PageRandomPrize: ({ videoAnswers }) => videoAnswers,
  PageAirGift: ({ rewards }) => rewards,
  PageAdReward: ({ rewards }) => rewards,
};

export interface OnHost {
  readonly platform: HostPlatform;
  readonly adverts: Adverts;
  readonly reports: Reports;
  readonly sounds: SoundCaps;
}

/** A mini-game host runs the game: starts it and tells how far it gets. Videos, shares and adverts are the host's. */
export async function startOnHost(
  game: GunMerge,
  host: Host,
  client: Analytics,
  settings: HostSettings,
): Promise<OnHost> {
  const { engine } = game;
  void loadDormantLetters(engine.log);
  const reports = reportsTo(client, engine.clock, settings);
  let adverts!: Adverts;
  let onHost!: OnHost;
  // The player is known before the pictures come: so the operator sees who leaves meanwhile.
  watch(game, 'platformManager', (before) => {
    if (before) return;
    adverts = new Adverts(game.playerData, settings, reports, engine, host);
    adverts.createAppBox();
    adverts.createInterstitial();
    introduce(game, host, client, settings, reports);
  });
  // All is loaded, and no page is open yet: the first popups have their banners, too.
  watch(game, 'battleView', () => {
    reports.trackLoading(2);
    const platform = new HostPlatform(engine, game.playerData, host, settings, reports);
    onHost = { platform, adverts, reports, sounds: new SoundCaps(engine.sound) };
    join(game, host, onHost);
  });
  await game.start();
  return onHost;
}

/** Hears of everything in the game that the host takes part in. */
function join(game: GunMerge, host: Host, { platform, adverts, reports, sounds }: OnHost): void {
  const { gameManager: battle } = game;
  game.platformManager = platform;
  reportPlay(game, reports);
  followPages(game, { platform, adverts, reports });
  around(battle, 'autoHandle', (go) => {
    sounds.setSoundParam1();
    go();
  });
  around(battle, 'startBattle', (go) => {
    sounds.resetSoundPlayLimit();
    sounds.setSoundParam2();
    go();
  });
  host.onShow(() => sounds.resetSoundPlayLimit());
  addHostButtons(game, adverts);
  advertiseOverBox(game, adverts);
}

/** While the player taps on a lucky box, once for each. */
function advertiseOverBox({ pages, playerData: player }: GunMerge, adverts: Adverts): void {
  const box = pages.page('PageLuckyBonus');
  let mayShow: (() => boolean) | undefined;
  around(box, 'showWith', (go, from) => {
    mayShow = () =>
      from === 0 ? player.canShowLuckyBonusAdBeforeAirGift() : player.canShowLuckyBonusAdBeforeFinishPage();
    go();
  });
  around(box, 'setProgress', (go, value) => {
    go();
    if (!mayShow || value < ALMOST_OPEN) return;
    const isShown = mayShow();
    mayShow = undefined;
    if (isShown) adverts.showAppBox();
  });
}

/** Hands the player's profile to the client, a new one as such. */
function introduce(game: GunMerge, host: Host, client: Analytics, settings: HostSettings, reports: Reports): void {
  const { playerData: player, engine } = game;
  const { gameid } = settings;
  const gameversion = `${player.version}_r${player.resVersion}`;
  const belongings = () => ({
    level: player.stageId,
    coins: player.coinNum,
    gems: player.diamondNum,
    heroid: player.driverId,
    herolevel: player.getCharacterLvl(player.driverId),
    channel: 'qq',
    gameversion,
    gameid,
  });
  const isNew = player.saved.number('ta_used') === 0;
  if (isNew) player.saved.write('ta_used', 1);
  const { query, referrerInfo } = host.getLaunchOptionsSync();
  client.setDynamicSuperProperties(() => ({
    ...belongings(),
    gunmaxlvl: player.carMaxLvl,
    sdkversion: host.getSystemInfoSync().SDKVersion,
  }));
  const who = {
    twtraceid: referrerInfo?.appId ?? '',
    tracetime: new Date(engine.clock.now()),
    ...belongings(),
    gunmaxlevel: player.carMaxLvl,
    petid: player.petId,
    petlevel: player.getPetLvl(player.petId),
    ...query,
  };
  if (isNew) client.userSetOnce(who);
  else client.userSet(who);
  client.init();
  reports.trackLogin(isNew);
  reports.trackLoading(1);
}

/** Banners, adverts between pages and the offers that a player sees follow from the pages that open and close. */
function followPages(game: GunMerge, { platform, adverts, reports }: Omit<OnHost, 'sounds'>): void {
  const { pages, playerData: player, engine } = game;
  const countedBefore = new Map<PageBase, number>();
  const hasBanner = new Set<PageBase>();
  let position = 0;
  around(pages.page('PageAdReward'), 'showWith', (go, offer) => {
    position = offer.adPos;
    go();
  });
  /** An offer at an empty purse has one only now and then. */
  const wantsBanner = ({ pageName }: PageBase): boolean => {
    if (pageName !== 'PageAdReward') return withBanner.has(pageName);
    return position !== AD_POS.mainBuyLacksMoney || engine.random() < player.settings.mainBuyLackCoinShowBannerOdds;
  };
  around(pages, 'open', (go, page) => {
    const isOpening = !page.visible;
    // Before the popups that home opens at once.
    if (page.pageName === 'PageMain') adverts.tryInitBannerAd();
    go();
    if (!isOpening) return;
    const count = endWithAdvert[page.pageName];
    if (count) countedBefore.set(page, count(platform));
    if (page.pageName === 'PageAdReward') reports.trackAdsExposure(position);
    reportOffer(game, page.pageName, reports);
    if (beginWithAdvert.has(page.pageName)) adverts.tryShowInterstitialAd();
    if (!wantsBanner(page)) return;
    hasBanner.add(page);
    adverts.showBannerAd();
  });
  around(pages, 'close', (go, page) => {
    const wasOpen = page.visible;
    go();
    if (!wasOpen) return;
    if (hasBanner.delete(page)) adverts.hideBannerAd();
    const count = endWithAdvert[page.pageName];
    if (count && count(platform) === countedBefore.get(page)) adverts.tryShowInterstitialAd();
  });
}
