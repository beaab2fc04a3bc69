import { PortalPlayer } from '#kit/videos/portal-player';
import { Videos } from '#kit/videos/videos';
import type { GameData } from '../player/game-data';

export const NO_VIDEO = '没有广告资源可播放';

export function makeVideos(gameData: GameData, portal: () => PortalApi | undefined): Videos {
  const { engine, messages } = gameData.game;
  const videos = new Videos(engine, new PortalPlayer(portal, engine.clock), (pay) => {
    pay();
    // The page may be hidden, and closed before there is another step.
    gameData.upload();
    if (!videos.canPlay) messages.dispatch('no_ad');
  });
  return videos;
}
