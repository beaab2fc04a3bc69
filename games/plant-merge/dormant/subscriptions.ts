import type { GameData } from '../player/game-data';

/** Remembers that the player takes these messages of the host platform. */
export function insertSubscribe({ game, userData }: GameData, tmplId: string): void {
  if (tmplId) userData.subscribeIds.push(tmplId);
  else game.engine.log.error('非法订阅模板id');
}
