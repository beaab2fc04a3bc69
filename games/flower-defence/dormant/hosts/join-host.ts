/*
 * Fits a game to the page it runs on, before anyone logs in. Cloud copies and the money service
 * are put in place only where the settings hold https addresses; otherwise the game keeps what it
 * came with. Then the kind of host decides: with one, moveIn swaps the sdk, the player, the
 * storage writes and the sharing; without one, only the login is replaced. One id per device, read
 * at the start, serves both paths.
 */
import { loadDormantLetters } from '#engine/browser/fonts';
import type { Engine } from '#engine/engine';
import { around } from '#kit/dormant/hear';
import { HostPlayer } from '#kit/videos/host-player';
import type { FlowerDefence } from '../../flower-defence';
import { hostOf } from '../../platform/elsewhere';
import type { Mpsdk } from '../../platform/mpsdk';
import { zk_common_def } from '../platform/zk-common-def';
import { CloudCopies } from './cloud-copies';
import { CloudService } from './cloud-service';
import { installation } from './installation';
import type { MiniGame } from './mini-game';
import { NetMgr } from './net-mgr';
import { askPage, discreet, isSecure } from './requests';
import { Shares } from './shares';
import { zk_common_share } from './zk-common-share';
import { zk_platform_mini } from './zk-platform-mini';
import { type NativeShell, type Replies, zk_platform_native } from './zk-platform-native';
import { zk_sound_wx } from './zk-sound-wx';

/** What a host may put on its page. */
interface Found {
  readonly wx: MiniGame;
  readonly qq: MiniGame;
  readonly nativeShell: NativeShell;
  /** The services of mini-game hosts. */
  readonly mpsdk?: Mpsdk;
}

/** Before the login: the game gets the host that was found, and the services that the settings name. */
export function joinHost(engine: Engine, game: FlowerDefence, page: object, ask = askPage): void {
  const { common } = game;
  const { platform, serverdata, settings } = common;
  const openid = installation(engine);
  void loadDormantLetters(engine.log);
  // Both services ask through this one wrapper, so each request is held to https and logged
  // without its query or its text.
  const request = discreet(ask, engine.log);
  if (isSecure(settings.saveURL)) {
    serverdata.cloud = new CloudCopies(common, engine.storage, new CloudService(common, request));
  }
  if (isSecure(settings.serverURL)) game.redService = new NetMgr(common, request);
  const kind = hostOf(page);
  if (kind) {
    platform.iswxgame = kind === 'wx';
    platform.isqqgame = kind === 'qq';
    platform.isAndroid = kind === 'android';
    moveIn(engine, game, kind, page as Found, openid);
    return;
  }
  // All players of a plain page would be one to the services.
  around(platform.host, 'login', async () => {
    // The spread comes first, so this player's own ids replace any in the shared record, which
    // itself stays unchanged.
    platform.userInfo = { ...zk_common_def.DEBUG_USERINFO_WX, openid, unionid: openid };
    common.mpsdk._initWithAccount(openid);
  });
}

function moveIn(
  engine: Engine,
  game: FlowerDefence,
  kind: NonNullable<ReturnType<typeof hostOf>>,
  page: Found,
  openid: string,
): void {
  const { common, share } = game;
  const { log, storage, timers } = engine;
  // A page without an mpsdk leaves the present sdk in place, so the next line silences whichever
  // of the two is in use.
  common.sdk = page.mpsdk ?? common.sdk;
  common.sdk.Env.showLog = false;
  if (kind === 'android') {
    const shell = new zk_platform_native(common, page.nativeShell, page as unknown as Replies, { log, timers });
    common.platform.host = share.player = shell;
  } else {
    const mini = page[kind];
    const box = new HostPlayer(page as object);
    common.platform.host = share.player = new zk_platform_mini(common, mini, kind, { log, timers, box, openid });
    // On qq, or on a wx too old to have createInnerAudioContext, the game keeps the sound it
    // already has.
    if (kind === 'wx' && mini.createInnerAudioContext) common.sound = new zk_sound_wx(mini, log);
    mini.onAudioInterruptionEnd?.(() => game.policy.playMusic());
    // What the browser stores there may be gone at the next start. The host keeps it.
    around(storage, 'set', (go, key, data) => {
      // The browser's own write comes first, and a host without setStorage simply gets no copy.
      go();
      mini.setStorage?.({ key, data });
    });
  }
  share.heldMs = 0;
  share.counts = false;
  const shares = new Shares(engine, common);
  // The gate must exist before forceVideo is wrapped below, because gateOf binds the function it
  // finds at that moment. It also gets the same shares that hear of each share id through tell.
  const gate = gateOf(engine, game, shares);
  common.share = gate;
  around(share, 'forceVideo', (_go, info) => gate.videoGet(info));
  around(share, 'forceShare', (_go, info) => gate.shareGet(info));
  around(share, 'tell', (_go, shareid) => void shares._share(shareid));
}

/** Lets the game's videos and the host's shares take turns. */
export function gateOf(
  engine: Engine,
  { common, notice, share }: FlowerDefence,
  shares = new Shares(engine, common),
): zk_common_share {
  // Bound here, this stays the game's own way to a video. Looked up later, it would be the wrapped
  // one, and the gate would end up calling itself.
  const videos = { forceVideo: share.forceVideo.bind(share) };
  return new zk_common_share(common, shares, videos, share.cycles, notice);
}
