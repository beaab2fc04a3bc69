/*
 * Checks what trying other games pays, in the strip of the main scene and on the page WinFreeEarn,
 * and how the drawer and the full page send players on. A trial is played out without another
 * game: the host accepts the jump at once, the clock is moved on, and EVT_PLATFORM_ONSHOW reports
 * the return. The cases stay close to the limit on both sides, with 14 s as too short and 15 s as
 * enough.
 */
import { expect, it } from 'vitest';
import type { Built } from '#engine/layout/build';
import { MemoryStorage } from '#engine/seams/storage';
import { openedRooms } from '../../../testing/opened-rooms';
import { saved } from '../../../testing/stepped-game';
import type { fui_FreeEarnCell, fui_FreeEarnForm, fui_recommendItem } from '../../components/promotion';
import { type Host, noHost, type Promotion } from '../../platform/host';

/**
 * The title equals the appid, so the name in a row tells which game it holds.
 */
const games: readonly Promotion[] = ['a', 'b', 'c'].map((appid) => ({ appid, title: appid, icon: 'icon/gift' }));

/** A player who goes to another game arrives there. */
const Ad: Host['Ad'] = {
  ...noHost.Ad,
  // A new array for each caller, so that sorting it leaves the shared games in order.
  getExcitationList: async () => [...games],
  clickSync: (_game, _place, answer) => answer(true),
};

type Opened = Awaited<ReturnType<typeof openedRooms>>;

/** The player taps, is away for so long, and comes back. */
function comeBack({ engine, game }: Opened, ms: number, tap: () => void): void {
  // The tap must come before the clock moves, because the time away counts from the jump.
  tap();
  engine.clock.pass(ms);
  game.common.event.event('EVT_PLATFORM_ONSHOW');
  engine.drive.step(60);
}

it('pays for a game of the strip that was tried for 15 s, though the page closes before the player takes it', async () => {
  // Both visits use this storage, so the second one starts from what the first has saved.
  const storage = new MemoryStorage(saved({ level: 7 }));
  const visit = async () => {
    const opened = await openedRooms({ storage, host: { Ad: { ...Ad, getExcitationList: async () => [games[0]!] } } });
    const { engine, game, rooms, view } = opened;
    const tap = (): void => {
      // The strip is hit at a point inside it, 80 to the right and 60 below the position found,
      // with a press and a release reported by hand.
      const { x, y } = engine.drive.find('list_Game')!;
      for (const kind of ['down', 'up'] as const) {
        engine.touches.report({ kind, id: 1, x: x + 80, y: y + 60, isSure: true });
      }
      engine.drive.step(2);
    };
    /** Whether a reward follows. */
    const tryFor = async (ms: number): Promise<boolean> => {
      rooms.guessYouLike.showGuessYouLike(true);
      await Promise.resolve();
      engine.drive.step(30);
      comeBack(opened, ms, tap);
      return view.isWindowShow('WinGuessReward');
    };
    return { ...opened, tryFor, gems: () => game.player.Gem };
  };
  const first = await visit();
  const before = first.gems();
  // The entries are evaluated from left to right, so the gems are read after both trials. They are
  // unchanged, for the reward is on show but not yet taken.
  expect([await first.tryFor(14_000), await first.tryFor(15_000), first.gems()]).toEqual([false, true, before]);

  const second = await visit();
  // The 100 gems have arrived although btn_get was never tapped in the first visit, and a second
  // trial on the same day brings no reward.
  expect([second.gems(), await second.tryFor(15_000)]).toEqual([before + 100, false]);
  // A day later the game pays again, this time 50: the sum is then 100 + 50 above the start.
  second.engine.clock.pass(86_400_000);
  expect(await second.tryFor(15_000)).toBe(true);
  second.engine.drive.tap('btn_get');
  second.engine.drive.step(2);
  expect(second.gems()).toBe(before + 150);
});

it('lists a game that was tried first, pays for it, and offers it to be played from then on', async () => {
  const opened = await openedRooms({ host: { Ad } });
  const { engine, game, tap, view } = opened;
  const { Gem } = game.player;
  const open = async (): Promise<void> => {
    view.showWindow('WinFreeEarn');
    await Promise.resolve();
    engine.drive.step(30);
  };
  await open();
  const { list_game } = view.getWindow('WinFreeEarn')!.parts as unknown as fui_FreeEarnForm;
  const row = (index: number) => (list_game.rowAt(index) as Built<typeof fui_FreeEarnCell>).parts;
  const shown = () => [0, 1, 2].map((index) => [row(index).txtGameName.text, row(index).txtGoldCost.text]);
  // After 14 s the row still offers the trial, so the same button can be tapped again below.
  comeBack(opened, 14_000, () => tap(row(1).go));
  expect(row(1).go.visible).toBe(true);
  comeBack(opened, 15_000, () => tap(row(1).go));
  // Once its trial counts, b moves from the second row to the first and shows the button for the
  // reward.
  expect([shown()[0], row(0).get.visible]).toEqual([['b', '+100'], true]);
  tap(row(0).get);
  expect([view.isWindowShow('WinFreeEarn'), view.isWindowShow('WinGetReward')]).toEqual([false, true]);
  // Closing the window is enough to be paid; no button of it is tapped.
  view.getWindow('WinGetReward')!.Hide();
  expect(game.player.Gem).toBe(Gem + 100);
  await open();
  // After payment b has gone to the last row, promises 50 where it had 100, and offers to be
  // played.
  expect([shown()[2], row(2).startGame.visible]).toEqual([['b', '+50'], true]);
});

it('shows other games in a drawer, and on a page that stops the battle and outlasts a change of scene', async () => {
  const gone: unknown[] = [];
  // The first game has a title of ten characters and a count of exactly 100, so it tests both the
  // cut to six and the lowest count with a red point. The second has no count.
  const many = [{ appid: 'a', title: '一二三四五六七八九十', icon: 'icon/gift', count: 100 }, games[1]!];
  const host: Host['Ad'] = {
    ...Ad,
    getSuggestList: async () => many,
    getExcitationList: async () => many,
    click: ({ appid }, place) => void gone.push([appid, place]),
  };
  const { engine, game, rooms, tap, view } = await openedRooms({ host: { Ad: host } });
  const { View } = rooms.sideDoors!.recommended!;
  engine.drive.tap('btn_Recommend');
  engine.drive.step(2);
  await Promise.resolve();
  engine.drive.step(30);
  const { list_Recommend } = View.RPanel;
  const cells = [0, 1].map((index) => (list_Recommend.rowAt(index) as Built<typeof fui_recommendItem>).parts);
  expect(cells.map(({ redPoint, t_Name }) => [t_Name.text, redPoint.visible])).toEqual([
    ['一二三四五六', true],
    ['b', false],
  ]);
  tap(cells[1]!);
  view.showWindow('WinRecommendMax');
  await Promise.resolve();
  // Stands for a change of scene: the page has to stay and the battle has to remain paused until
  // btn_Continue is tapped.
  view.hideAllShowingWindow();
  engine.drive.step(30);
  expect([view.isWindowShow('WinRecommendMax'), game.gameMgr.IsPause]).toEqual([true, true]);
  engine.drive.tap('btn_Continue');
  engine.drive.step(2);
  expect([view.isWindowShow('WinRecommendMax'), game.gameMgr.IsPause]).toEqual([false, false]);
  expect(gone).toEqual([
    ['b', 0],
    ['b', 0],
  ]);
});
