/*
 * Checks when a drawn talent is saved and when it is shown, and that the tip for returning players
 * ends with its dialog. Time passes only as the stepped game is run.
 */
import { expect, it } from 'vitest';
import { SteppedGame } from '../../testing/stepped-game';
import { openAny } from './all-dialogs';
import type { TianFuAlertDialog } from './notices';
import type { TianFuDialog } from './tian-fu-dialog';

it('the first talent of the day is free, and a light finds it among all nine', () => {
  const stepped = new SteppedGame({ record: { guideIds: [1] } });
  const { game, storage } = stepped;
  const top = <D>(): D => game.layers.dialogs.at(-1) as D;
  stepped.run(400);
  openAny(game, 'dialog/TianFu.scene');
  stepped.run(20);
  const talents = top<TianFuDialog>();
  const lit: number[] = [];
  talents.selected.on(lit, (id) => lit.push(id));
  talents.onFree();
  talents.onFree();
  // The second onFree found no free draw left, so there is one talent. A new game on the same
  // storage already has it, though the light still runs.
  expect(new SteppedGame({ storage }).game.gameData.userData.tianfuIds).toEqual([8]);
  // It isn't shown before the light has stopped.
  stepped.run(1700);
  // Nine stops of 200 ms make 1800 ms: at 1700 the talent is still hidden, at 1900 it is shown.
  expect(talents.isDrawn(8)).toBe(false);
  stepped.run(200);
  expect(talents.isDrawn(8)).toBe(true);
  // Nine stops on nine different talents, the drawn one last.
  expect([lit.length, new Set(lit).size, lit.at(-1)]).toEqual([9, 9, 8]);
  expect(top<TianFuAlertDialog>().value).toBe('+30%');
});

it.each([
  ['dialog/InviteNewPlayer.scene', '成功邀请好友后激活效果'],
  ['dialog/TianFu.scene', '成功邀请好友后获得抽奖次数'],
] as const)('%s has a word for a player who comes back from inviting friends', (path, tip) => {
  const stepped = new SteppedGame({ record: { guideIds: [1] } });
  const { game } = stepped;
  const tips: string[] = [];
  game.core.shown.on(tips, (text) => tips.push(text));
  stepped.run(400);
  openAny(game, path);
  stepped.run(20);
  game.messages.dispatch('notice_wx_onshow');
  game.layers.dialogs[0]!.close();
  // The dialog is closed by now, so this second return must not add a tip.
  game.messages.dispatch('notice_wx_onshow');
  stepped.run(2000);
  expect(tips).toEqual([tip]);
});
