import type { GameData } from './game-data';

/** Remembers that the player takes these messages of the host platform. */
export function insertSubscribe({ game, userData }: GameData, tmplId: string): void {
  if (tmplId) userData.subscribeIds.push(tmplId);
  else game.engine.log.error('非法订阅模板id');
}

/** Tells the game server, if there is one. */
export function subscribe({ game, openid }: GameData): void {
  const { engine, httpNet, server } = game;
  if (!server) return;
  const answered = (answer: unknown): void => engine.log.note(`[request data]${JSON.stringify(answer)}`);
  httpNet.request(`${server}/telmoq/subscribe.action`, answered, game, { openid }, 'POST');
}
