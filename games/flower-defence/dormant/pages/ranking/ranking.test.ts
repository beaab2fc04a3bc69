/*
 * Checks the ranking window against a host held in memory: what it lists, what it posts to the
 * context of friends, and how it treats late answers and unknown players. Each test starts from
 * ranking(), which fills the host, opens the window once and hands back helpers for that opening.
 * To hold answers back a test sets isSlow before the request, then calls host.answer() and
 * settled() so that results can reach the rows.
 */
import { createCanvas } from '@napi-rs/canvas';
import { expect, it } from 'vitest';
import type { Built } from '#engine/layout/build';
import { openedRooms } from '../../../testing/opened-rooms';
import type { fui_Rank, fui_rankItem } from '../../components/ranking';
import { type Easel, StandInHost } from '../../platform/stand-in-host';

const easel = { createCanvas: () => createCanvas(1, 1), createImage: () => ({}) } as unknown as Easel;

const entry = (openId: string, dataValue: number, show = JSON.stringify({ nickName: openId, avatarUrl: '' })) => ({
  openId,
  dataValue,
  show,
});

async function ranking(isKnown = true) {
  const host = new StandInHost(easel);
  const opened = await openedRooms({ host });
  const { engine, game, view } = opened;
  const { openid } = game.common.mpsdk;
  // Two show texts hold no usable name: one breaks off, the other parses to null. Both rows must
  // still be listed, with an empty name.
  host.world = [entry('a', 30), entry('b', 12, '{"half'), entry('c', 9), entry(openid!, 7), entry('d', 5, 'null')];
  if (!isKnown) game.common.platform.userInfo = undefined;
  const open = async (): Promise<void> => {
    view.showWindow('RankView');
    await settled();
  };
  const settled = async (): Promise<void> => {
    // Chained promises need several microtask turns; only then does the engine step, so that it
    // sees their results.
    for (let turn = 0; turn < 5; turn++) await Promise.resolve();
    engine.drive.step(30);
  };
  await open();
  const parts = view.getWindow('RankView')!.parts as unknown as fui_Rank;
  const rows = () =>
    [0, 1, 2, 3, 4].map((index) => {
      const row = parts.listRank.rowAt(index) as Built<typeof fui_rankItem> | null;
      return row && [row.parts.tfRank.text, row.parts.tfName.text, row.parts.tfEarn.text];
    });
  return { ...opened, host, parts, rows, open, settled };
}

it('tells the context of friends when it opens and closes, and lists all players whatever others have stored', async () => {
  const { game, host, parts, rows, tap, view } = await ranking();
  const { y } = view.getWindow('RankView')!.root.toLocal({ x: 0, y: 0 }, parts.boxRank);
  tap(parts.btnArea);
  expect(parts.boxRank.visible).toBe(true);
  expect(rows()).toEqual([
    ['', 'a', '第30关'],
    ['', '', '第12关'],
    ['', 'c', '第9关'],
    ['4', game.common.mpsdk.openid, '第7关'],
    ['5', '', '第5关'],
  ]);
  tap(parts.btnFriends);
  tap(parts.btn_close);
  // The whole list is compared, so the tap on btnArea must not add a message of its own.
  expect(host.asked('postMessage')).toEqual([[{ command: 'openrank', top: Math.round(y) }], [{ command: 'close' }]]);
});

it('shows nothing of an answer that comes after it has closed', async () => {
  const { host, open, parts, rows, settled, tap } = await ranking();
  tap(parts.btn_close);
  host.isSlow = true;
  await open();
  tap(parts.btn_close);
  host.answer();
  await settled();
  expect(rows()).toEqual([null, null, null, null, null]);
});

it('asks players who aren’t known yet before they see the others', async () => {
  const { host, parts, rows, settled, tap, view } = await ranking(false);
  host.isSlow = true;
  host.user = { nickName: '我', avatarUrl: '' };
  tap(parts.btnArea);
  expect([parts.boxRank.visible, view.isWindowShow('WinGetAuthor')]).toEqual([false, true]);
  // Cleared before the answer, because a request that follows it would otherwise be held back too
  // and the list would stay empty.
  host.isSlow = false;
  host.answer();
  await settled();
  expect([parts.boxRank.visible, view.isWindowShow('WinGetAuthor'), rows()[0]![1]]).toEqual([true, false, 'a']);
  expect(host.asked('setAccountInfo')).toHaveLength(1);
});
