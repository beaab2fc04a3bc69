/*
 * Builds the request queue and the share and video managers, then replaces game.host with one that
 * uses them. The managers are returned so that the caller can reach them too.
 */
import type { PlantMerge } from '../plant-merge';
import { HttpNet } from './http-net';
import { ShareManager } from './share-manager';
import { VideoManager } from './video-manager';

/** A host with operators that set what offers cost, and a server that hears of subscriptions. */
export function joinOperators(game: PlantMerge, server = '') {
  const httpNet = new HttpNet(game.engine.log);
  const videoManager = new VideoManager();
  const shareManager = new ShareManager(game, videoManager);
  game.host = {
    server,
    // Without an app config the answer is the missing config itself, which is falsy.
    costsVideo: (feature) => {
      const cfg = game.confings.getAppCfg();
      return cfg && shareManager.isVideo(cfg[feature], feature);
    },
    share: () => shareManager.doShareMessage(undefined, true),
    subscribed: () => {
      if (!server) return;
      const answered = (answer: unknown): void => game.engine.log.note(`[request data]${JSON.stringify(answer)}`);
      // The game is passed as caller because HttpNet drops the answer of a request without one.
      httpNet.request(`${server}/telmoq/subscribe.action`, answered, game, { openid: game.gameData.openid }, 'POST');
    },
  };
  return { httpNet, shareManager, videoManager };
}
