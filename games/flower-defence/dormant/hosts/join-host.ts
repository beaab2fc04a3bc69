import type { Engine } from '#engine/engine';
import { around } from '#kit/dormant/hear';
import { HostPlayer } from '#kit/videos/host-player';
import type { FlowerDefence } from '../../flower-defence';
import { hostOf } from '../../platform/elsewhere';
import { zk_common_def } from '../../platform/zk-common-def';
import { CloudCopies } from './cloud-copies';
import { CloudService } from './cloud-service';
import { installation } from './installation';
import type { MiniGame } from './mini-game';
import { NetMgr } from './net-mgr';
import { askPage, discreet, isSecure } from './requests';
import { Shares } from './shares';
import { zk_common_share } from './zk-common-share';
import { zk_platform_mini } from './zk-platform-mini';
import { type NativeShell, zk_platform_native } from './zk-platform-native';

/** Before the login: the game gets the host that was found, and the services that the settings name. */
export function joinHost(
  engine: Engine,
  game: FlowerDefence,
  page: object,
  ask = askPage,
): zk_common_share | undefined {
  const { common, notice, share } = game;
  const { platform, serverdata, settings } = common;
  const openid = installation(engine);
  const request = discreet(ask, engine.log);
  if (isSecure(settings.saveURL)) {
    serverdata.cloud = new CloudCopies(common, engine.storage, new CloudService(common, request));
  }
  if (isSecure(settings.serverURL)) game.redService = new NetMgr(common, request);
  const kind = hostOf(page);
  if (!kind) {
    // All players of a plain page would be one to the services.
    around(platform.host, 'login', async () => {
      platform.userInfo = { ...zk_common_def.DEBUG_USERINFO_WX, openid, unionid: openid };
      common.mpsdk._initWithAccount(openid);
    });
    return undefined;
  }
  const host =
    kind === 'android'
      ? new zk_platform_native(
          common,
          (page as { nativeShell: NativeShell }).nativeShell,
          page as ConstructorParameters<typeof zk_platform_native>[2],
          engine.log,
        )
      : new zk_platform_mini(common, (page as Record<typeof kind, MiniGame>)[kind], kind, {
          log: engine.log,
          timers: engine.timers,
          box: new HostPlayer(page),
          openid,
        });
  platform.host = host;
  platform.iswxgame = kind === 'wx';
  platform.isqqgame = kind === 'qq';
  platform.isAndroid = kind === 'android';
  share.player = host;
  share.heldMs = 0;
  const videos = { forceVideo: share.forceVideo.bind(share) };
  const gate = new zk_common_share(engine, common, new Shares(engine, common), videos, notice, host);
  around(share, 'forceVideo', (_go, info) => gate.videoGet(info));
  around(share, 'forceShare', (_go, info) => gate.shareGet(info));
  return gate;
}
