import type { Texture } from 'pixi.js';
import { loadDormantLetters } from '#engine/browser/fonts';
import { Label } from '#engine/controls/label';
import type { Engine } from '#engine/engine';
import type { Screens } from '#engine/screens/screens';
import { keepUnreadable } from '#engine/seams/storage';
import { around } from '#kit/dormant/hear';
import { LoadingBar } from '#kit/pages/loading-bar';
import { type GD_Role, newRole, readRole } from '../../player/gd-role';
import { SAVE_KEY } from '../../player/main-data';
import type { TankMerge } from '../../tank-merge';
import type { TankMergePage } from '../../tank-merge-page';
import { COLOURS } from '../../view/loading';
import { openActivity } from '../activity/open-activity';
import type { Analytics } from '../analytics';
import { report } from '../report-play';
import { UILadder } from '../ui-ladder';
import { changeRules } from './channel-rules';
import { addToDisplay } from './display';
import { GSHttp, type Transport } from './gs-http';
import { giveHealthTips } from './health-tips';
import { HostFiles } from './host-files';
import { type AdUnits, type Kds, KitPlayer, type NativeAnswer } from './kds';
import { InitKdsAD, type KdsIds, type KdsStart } from './kds-config';
import { NetData } from './net-data';
import { PageAdverts } from './page-adverts';
import type { DebugPlatform } from './platform';
import { Promotion } from './promotion';
import { QttPlatform } from './qtt';
import { Recorder } from './recorder';
import { Resources } from './resources';
import { Shares } from './share';
import { download, UIDownload } from './ui-download';
import { type LoginReply, UILogin } from './ui-login';

const [VIVO, QQ, OPPO, BAIDU, WX, TOUTIAO, QTT] = [2, 3, 4, 5, 6, 7, 9];
const hasPromotion = (GameChannel: number): boolean => GameChannel === OPPO || GameChannel === BAIDU;

/** What the operator enters for a channel. */
export interface ChannelSettings {
  readonly GamePlatformServerURL: string;
  readonly DownloadURL: string;
  /** The list of other games. */
  readonly CPAHtURL: string;
  readonly units: AdUnits;
  readonly ids: KdsIds;
}

export interface Channel {
  readonly GameChannel: number;
  readonly platform: DebugPlatform;
  readonly kds: Kds & Partial<KdsStart>;
  /** From `playerOf`; the page was made with it. */
  readonly player: KitPlayer;
  readonly to: Analytics;
  readonly settings: ChannelSettings;
  /** Undefined: that is no picture. */
  readonly readPicture: (png: Uint8Array) => Promise<Texture | undefined>;
  /** Without them requests go over the web. */
  readonly transport?: Transport;
  readonly fetch?: (url: string) => Promise<Uint8Array>;
}

/** Channels that sell each point's videos by an id of its own. Elsewhere there is one for all, which the kit knows. */
const SOLD_BY_POINT = [VIVO, QQ, OPPO, WX];

/** Videos for the game's page. The portal's are reported by the game itself. */
export function playerOf(GameChannel: number, kds: Kds, { ids, units }: ChannelSettings, to: Analytics): KitPlayer {
  const known = SOLD_BY_POINT.includes(GameChannel) ? { ...ids, ...units } : ids;
  return new KitPlayer(kds, known, GameChannel === QTT ? () => {} : to.TaTrack.bind(to));
}

/** What the way into the game has brought. */
interface Entered {
  readonly login: LoginReply;
  readonly net: NetData;
  readonly promotion: Promotion;
  readonly downloadVer: string;
}

/**
 * The whole way into the game on any channel but its own page: login, the newer of two records, pictures, the game, and
 * around it what the host offers. False: there was no way in, and the player knows.
 */
export async function playOnChannel(
  engine: Engine,
  page: TankMergePage,
  channel: Channel,
  resources = new Resources(),
): Promise<boolean> {
  void loadDormantLetters(engine.log);
  const { GameChannel, kds, platform, player, settings, to } = channel;
  const http = new GSHttp(engine, channel.transport);
  const promotion = new Promotion(engine.clock, to.TaTrack.bind(to), (app_id, path) =>
    platform.navigateTo(app_id, path),
  );
  let adverts: PageAdverts | undefined;
  const hooks = (GameChannel === VIVO || GameChannel === OPPO) && {
    nativeOnLoad: (loaded: NativeAnswer) => GameChannel === VIVO && adverts?.NativeOnload(loaded),
    nativeOnError: () => adverts?.adverts.nativeOnError(),
  };
  InitKdsAD(GameChannel, kds, player, { ...settings.ids, ...hooks }, engine.log);
  if (hasPromotion(GameChannel)) void promotion.NewHtInit(http, settings.CPAHtURL);
  const qtt = platform instanceof QttPlatform ? platform : undefined;
  qtt?.QTTReportData('ready');

  const login = await new UILogin(engine, http, platform, GameChannel, settings.GamePlatformServerURL).Login();
  if (!login) return false;
  const { isNewUser, openid: open_id } = login;
  platform.TaLogin(open_id);
  qtt?.QTTReportData('login', { open_id });
  const net = new NetData(engine, http, login.GameServerURL);
  const { downloadVer } = await prepare(engine, channel, net, resources);

  qtt?.QTTReportData('load', { open_id });
  // Reports hear of shares and films as they do of videos, so those come first.
  around(page, 'start', async (go) => {
    await go();
    adverts = surround(engine, page, channel, { login, net, promotion, downloadVer });
  });
  await report(engine, page, to, { GameChannel, isNewUser });
  qtt?.QTTReportData('start', { open_id });
  return true;
}

/** All that the host has around a game that has just started. */
function surround(
  engine: Engine,
  page: TankMergePage,
  channel: Channel,
  { downloadVer, login, net, promotion }: Entered,
): PageAdverts {
  const { GameChannel, kds, platform, player, settings, to } = channel;
  const { game, Screens: screens } = page.classes as { game: TankMerge; Screens: Screens };
  const pages = { engine, game, screens };
  const { data, ranks, ui } = game;
  const TaTrack = to.TaTrack.bind(to);
  data.role.downloadVer = downloadVer;
  net.follow(data);
  const app = platform.GetToutiaoApp();
  const shares = new Shares(engine.clock, data, ui, (title, url) => platform.shareAppMessage(title, url));
  const films = GameChannel === TOUTIAO && app !== 'douyin_lite';
  const recorder = films ? new Recorder(platform, data, ui, TaTrack) : undefined;
  recorder?.follow(game);
  const adverts = new PageAdverts(pages, {
    GameChannel,
    kds,
    player,
    TaTrack,
    app,
    recorder,
    units: { ...settings.ids, ...settings.units },
    shares: GameChannel === QQ ? shares : undefined,
    promotion: GameChannel === OPPO ? promotion : undefined,
  });
  changeRules(pages, { GameChannel, kds, player, shares });
  openActivity(engine, { game, Screens: screens }, login);
  // A player who comes back may have shared.
  around(page, 'comeBack', (go) => {
    shares.ShareCallBack();
    go();
  });
  if (platform instanceof QttPlatform) {
    around(ranks, 'RankUp', (go) => {
      const isNew = go();
      if (isNew) platform.QTTReportData('upgrade', { open_id: login.openid, user_level: data.role.lv });
      return isNew;
    });
  }
  if (login.isNewUser && (GameChannel === QQ || GameChannel === OPPO)) void introduce(platform, GameChannel, login);
  if (GameChannel === BAIDU) {
    giveHealthTips(engine.timers, ui, () => {
      game.OnPauseGame();
      platform.exit();
    });
  }

  const openLadder = (): void => {
    const ladder = new UILadder(pages, platform);
    ladder.AddUI();
    ladder.UpDataView();
  };
  addToDisplay(engine, screens.layers.view, {
    ...((GameChannel === QQ || GameChannel === WX) && { ladder: openLadder }),
    ...(GameChannel === QQ && { moreGames: () => platform.ShowAppBox() }),
    ...(GameChannel === TOUTIAO && app !== 'XiGua' && { moreGames: () => platform.TuotiaoShowButton() }),
    ...((hasPromotion(GameChannel) || GameChannel === WX) && { promotion }),
    ...(recorder && { recorder }),
    hasComments: GameChannel === TOUTIAO,
  });
  return adverts;
}

/** Before the game reads its record: the newer one of two, and pictures that the package hasn't. */
async function prepare(
  engine: Engine,
  { fetch, GameChannel, readPicture, settings }: Channel,
  net: NetData,
  resources: Resources,
): Promise<GD_Role> {
  const { stage, storage } = engine;
  const stored = storage.get(SAVE_KEY);
  const own = stored === null ? undefined : readRole(stored);
  const role = await net.LoadNetData(own ?? newRole(engine.clock.now()));
  // A new player's record, and one that can't be read, are for the game to deal with.
  const save = (): void => {
    if (own || role.saveCount > 0) storage.set(SAVE_KEY, JSON.stringify(role));
  };
  if (stored !== null && !own && role.saveCount > 0) keepUnreadable(storage, SAVE_KEY, stored);
  save();
  if (GameChannel === QTT) return role;
  const bar = stage.root.addChild(new LoadingBar(engine, COLOURS, ''));
  const patience = bar.addChild(new Label({ size: 28, face: 'plain' }, '首次加载需要较长时间，请耐心等待...'));
  patience.y = 60;
  bar.position.set(stage.width / 2, stage.height - 200);
  const loading = new UIDownload(engine, {
    files: new HostFiles(storage),
    resources,
    read: readPicture,
    DownloadURL: settings.DownloadURL,
    fetch: fetch ?? download,
    tell: (lp, progress) => {
      bar.showTips(lp);
      bar.setProgress(progress);
    },
  });
  await loading.DownLoadAllRes(role, save);
  bar.destroy({ children: true });
  return role;
}

/** Where a new player comes from, for statistics. */
async function introduce(platform: DebugPlatform, channel: number, login: LoginReply): Promise<void> {
  const { query = '' } = await platform.getLaunchOptions();
  const twtraceid = new URLSearchParams(query).get('twtraceid') ?? '';
  const { openid, playerStartTime: tracetime } = login;
  platform.TaUser_Set({ twtraceid, tracetime, channel, openid, gameId: 0 });
}
