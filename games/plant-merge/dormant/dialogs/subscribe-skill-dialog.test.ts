/*
 * Plays through the subscription dialog with each answer of the host platform, with and without a
 * server. The helper opens the dialog in a stepped game and collects the tips shown and the
 * requests sent, so each test can compare both with what was paid.
 */
import { expect, it } from 'vitest';
import { SteppedGame } from '../../testing/stepped-game';
import { joinOperators } from '../operators';
import { openAny } from './all-dialogs';
import type { SubscribeSkillDialog } from './subscribe-skill-dialog';

function opened(server = '') {
  const stepped = new SteppedGame();
  const { game } = stepped;
  const tips: string[] = [];
  game.core.shown.on(tips, (text) => tips.push(text));
  const sent: object[] = [];
  const { httpNet } = joinOperators(game, server);
  // Takes the place of the network: it notes the request and answers with an empty object.
  httpNet.transport = async ({ method, param, url }) => {
    sent.push({ method, param, url });
    return '{}';
  };
  stepped.run(400);
  openAny(game, 'dialog/SubscribeSkillActivity.scene');
  stepped.run(20);
  const dialog = game.layers.dialogs.at(-1) as SubscribeSkillDialog;
  // The answers below are filed under this same id; under another one the dialog would find no
  // choice.
  dialog._tmplId = 'news';
  return { dialog, game, sent, stepped, tips };
}

it.each([
  { answer: undefined, tip: '订阅失败' },
  { answer: 'ban', tip: '订阅失败' },
  { answer: 'reject', tip: '订阅拒绝' },
  { answer: 'accept', tip: '订阅成功,所有技能+2。' },
])('the host platform answers $answer', ({ answer, tip }) => {
  const { dialog, game, sent, stepped, tips } = opened('https://play.test');
  game.gameData.openid = 'me';
  // Without an answer the game's own wxSDK stays in place, and the dialog is expected to report a
  // failure.
  if (answer) {
    game.wxSDK.requestSubscribeMessage = ([id], success) =>
      success({ errMsg: 'requestSubscribeMessage:ok', [id!]: answer });
  }
  dialog.onBtnClick();
  stepped.run(200);
  const { skills, subscribeIds } = game.gameData.userData;
  const uses = Object.values(skills).map(({ count }) => count);
  const accepted = answer === 'accept';
  expect([tips, dialog.isOpen]).toEqual([[tip], !accepted]);
  // Each of the three skills starts with one use, so the two for a subscription make three. A
  // refusal leaves both the uses and the list of subscriptions alone.
  expect([uses, subscribeIds]).toEqual(accepted ? [[3, 3, 3], ['news']] : [[1, 1, 1], []]);
  const post = { method: 'POST', param: { openid: 'me' }, url: 'https://play.test/telmoq/subscribe.action' };
  expect(sent).toEqual(accepted ? [post] : []);
});

it('keeps a subscription to itself where there is no server', () => {
  const { dialog, game, sent } = opened();
  game.wxSDK.requestSubscribeMessage = (_ids, success) =>
    success({ errMsg: 'requestSubscribeMessage:ok', news: 'accept' });
  // With no server address the subscription is still recorded with the player, but no request goes
  // out.
  dialog.onBtnClick();
  expect([game.gameData.userData.subscribeIds, sent]).toEqual([['news'], []]);
});
