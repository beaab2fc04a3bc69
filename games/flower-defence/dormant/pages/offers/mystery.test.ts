/*
 * Plays the window of three boxes from the first tap to the payment, and then once more with the
 * page closed halfway. `boxes` opens the window and gives back ways to count closed boxes and what
 * the player owns, so each test compares the state before and after.
 */
import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { openedRooms } from '../../../testing/opened-rooms';
import { saved } from '../../../testing/stepped-game';
import type { fui_winmystery } from '../../components/offers';

/** The window, and what the player owns. */
async function boxes(level: number, storage = new MemoryStorage(saved({ level, player: { maxPlantLevel: 9 } }))) {
  const opened = await openedRooms({ storage });
  const { game, rooms, view } = opened;
  rooms.rules.cards.init();
  view.showWindow('WinMystery');
  opened.engine.drive.step(30);
  const parts = view.getWindow('WinMystery')!.parts as unknown as fui_winmystery;
  const all = [parts.mystery1, parts.mystery2, parts.mystery3];
  const owned = (): number[] => [game.player.Coin, game.player.Gem, game.gameMgr.data.playerData.plantCards.length];
  return { ...opened, parts, all, owned, closed: () => all.filter(({ state }) => state.page === 1).length, storage };
}

// Each row says whether coins, gems and cards have grown: levels 1 and 4 bring no card, level 5
// does.
it.each([
  [1, [true, true, false]],
  [4, [true, true, false]],
  [5, [true, true, true]],
])('opens one box and then the others, and pays all three on level %i', async (level, grown) => {
  const { all, closed, engine, owned, parts, tap, rooms, view } = await boxes(level);
  const before = owned();
  tap(all[1]!);
  const { mysteryType } = rooms.rules.mystery;
  // A second tap must neither open another box nor change the prize that was chosen.
  tap(all[2]!);
  // 20 steps outlast the rattle of the chosen box while the other two are still closed; 90 more
  // open those, and the buttons come later still.
  engine.drive.step(20);
  expect([closed(), rooms.rules.mystery.mysteryType, parts.btn_group.visible]).toEqual([2, mysteryType, false]);
  engine.drive.step(90);
  expect([closed(), parts.btn_group.visible]).toEqual([0, false]);
  engine.drive.step(60);
  tap(parts.btn_all_award);
  expect(owned().map((amount, index) => amount > before[index]!)).toEqual(grown);
  expect(view.isWindowShow('WinMystery')).toBe(false);
});

it('keeps what was in the chosen box, though the page closes before it is taken', async () => {
  const { all, engine, owned, rooms, storage, tap } = await boxes(4);
  const before = owned();
  tap(all[0]!);
  const { mysteryType, Reward } = rooms.rules.mystery;
  engine.drive.step(60);
  expect(owned()).toEqual(before);
  const { player } = (await openedRooms({ storage })).game;
  // Type 2 is looked for among the gems and anything else among the coins; a card needs no case,
  // as level 4 brings none.
  const won = mysteryType === 2 ? player.Gem - before[1]! : player.Coin - before[0]!;
  expect(won).toBeCloseTo(Reward);
});
